/*
 * Tests the decoration lists, the slots they fill and what survives levels, restorations and
 * restarts, using a restaurant without the full game. Reopen replaces the restaurant with a new
 * one loaded from saved data, so the properties look up their manager and lists at each use, and
 * anything held in a local from before is out of date. The class also plays the tutorial's
 * progress itself, which lets one test decide when the guided player becomes free. Show and Climb
 * are the short ways to put a decoration up and to gain levels.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Collection.Decorations.DecorationPlacement;

namespace Sizzlecrest.Tests.Collection;

public sealed class DecorationsTests : IDisposable, ITutorialProgress
{
    private const int Flower = 101, HerbPots = 115, Rome = 124, LemonTiles = 126, PizzaRug = 132, Eggplant = 150;

    private TestRestaurant restaurant = Restaurant();

    /// <summary>
    /// The only tutorial event a test can send. The other streams are Never, which neither emits
    /// nor completes.
    /// </summary>
    private readonly Subject<Unit> free = new();

    public bool IsTutorialCompleted => false;

    /// <summary>
    /// Stays false even after the free stream has fired, so a listener learns of free mode from the
    /// stream and not from this flag.
    /// </summary>
    public bool IsTutorialInFreeMode => false;

    public bool AreMissionsOver => false;

    public IObservable<Unit> TutorialAfterMissionStream => Observable.Never<Unit>();

    public IObservable<Unit> TutorialFreeModeStream => free;

    public IObservable<Unit> TutorialCompletedStream => Observable.Never<Unit>();

    public IObservable<Unit> OnStepEndStream => Observable.Never<Unit>();

    private DecorationManager Decorations => restaurant.Get<DecorationManager>();

    private RestaurantDecorsDataSource Decors => Decorations.RestaurantDecors;

    private RestorationItemsDataSource Items => restaurant.Get<RestorationItemsDataSource>();

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(Country.italy)]
    [InlineData(Country.usa)]
    [InlineData(Country.china)]
    public void Each_country_has_pictures_names_and_remarks_for_all_its_places(Country country)
    {
        // The country is set before the restaurant opens, so that the lists counted below are
        // those of the country under test.
        restaurant.TravelAgency.LoadTravelAgencyData(new(country, country, Country.italy, Country.italy, true));
        restaurant.Open();
        // Drawable holds ten items, one more than the nine restoration items that the Italian list
        // gives when it is read by itself below.
        Assert.Equal((43, 10, 2), (Decors.Decorations.Count, Items.Drawable.Count, Decorations.ExtraSceneries.Decorations.Count));
        var all = Decors.Decorations.Concat<DecorationData>(Items.Drawable).Concat(Decorations.ExtraSceneries.Decorations).ToList();
        // Compares with all enum values, so a placement for which a country has no decoration
        // fails here.
        Assert.Equal(Enum.GetValues<DecorationPlacement>(), all.Select(decoration => decoration.Placement).Distinct().Order());
        Assert.DoesNotContain(all.SelectMany(decoration => new[] { decoration.NameTag, "COMMENTARY/" + decoration.NameTag }), term => Translations.Find(term) is null);
        var skins = restaurant.Stage.Assets.Rig("Rigs/Chef/chef").Skins.ToList();
        // Pets are left out of the checks on pictures and places.
        foreach (var decoration in all.Where(decoration => decoration.Placement != Pet))
        {
            var name = Assets.NameOf(decoration.PicturePath);
            Assert.All([decoration.PicturePath, decoration.CardPath], path => Assert.True(restaurant.Stage.Assets.Has(path, "svg"), path));
            // A vegetable is worn by the chef, so its picture name in capitals must be one of his
            // skins. Anything else needs its name in the places file beside the picture; the
            // quotes keep a name from matching part of a longer one.
            if (decoration.Placement == Vegetable)
                Assert.Contains(name.ToUpperInvariant(), skins);
            else
                Assert.Contains($"\"{name}\"", restaurant.Stage.Assets.Text(Assets.FolderOf(decoration.PicturePath) + "places"));
        }
        while (!restaurant.Chefery.CheferyLevelMaxed)
            restaurant.Chefery.UpgradeCheferyLevel();
        // At the top level every decoration must be earned, which catches an unlock level set
        // higher than the chefery can go.
        Assert.All(Decors.Decorations, decor => Assert.True(Decors.IsEarned(decor), $"Nobody reaches level {decor.UnlockLevel}."));
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void The_list_may_have_the_line_ends_of_any_system()
    {
        const string file = "DataFiles/Italy/decorations";
        // The text is read before the assets are swapped for the device's folder, which holds
        // nothing but the copy written below.
        var list = restaurant.Stage.Assets.Text(file);
        using var device = new FakeDevice();
        Directory.CreateDirectory(Path.Combine(device.DataFolder, "DataFiles/Italy"));
        File.WriteAllText(Path.Combine(device.DataFolder, file + ".txt"), list.ReplaceLineEndings("\r\n"));
        restaurant.Stage.Assets = new(device.DataFolder);

        var read = new CountryDecorations(file, restaurant.Get<IResourcesLoader>(), restaurant.Get<IScriptLocalization>());

        Assert.Equal((43, 9, 2), (read.RestaurantDecors.Count, read.RestorationItems.Count, read.ExtraSceneries.Count));
        // Splitting at the line feed alone would leave a carriage return at the end of the last
        // field, and a path ending in one finds no picture.
        Assert.All(read.RestaurantDecors, decor => Assert.DoesNotContain('\r', decor.CardPath + decor.PicturePath));
    }

    [Fact]
    public void A_level_brings_a_decoration_which_is_claimed_shown_and_replaced()
    {
        restaurant.Open();
        // Four streams write into one list, so the order between them is checked as well as what
        // each one says.
        var told = new List<string>();
        Decors.DecorationUnlockedStream.Subscribe(decor => told.Add($"earned {decor.Id}"));
        Decorations.DecorationEnableStream.Subscribe(id => told.Add($"on {id}"));
        Decorations.ChangeRegionStream.Subscribe(id => told.Add($"city {id}"));
        Decorations.DecorationDisableStream.Subscribe(id => told.Add($"off {id}"));

        Climb(5);
        Assert.Equal([Flower, Rome], Decors.ClaimableIds);
        Decors.ClaimDecoration(Flower);
        Assert.Equal([Rome], Decors.ClaimableIds);
        // The herb pots were not earned at level 5 and still go up, since the manager does not ask
        // for that. They share the flower's place, so 101 goes off before 115 comes on, while Rome
        // is announced on the city stream instead.
        foreach (var id in new[] { Flower, HerbPots, Rome })
            Show(id);
        Assert.Equal(["earned 101", "earned 124", "on 101", "off 101", "on 115", "city 124"], told);
    }

    /// <summary>What is shown, and what is left of it after the next start: as it was, hidden, and as on the first day.</summary>
    [Theory]
    [InlineData(PizzaRug, false)]
    [InlineData(LemonTiles, true)]
    [InlineData(Rome, true)]
    [InlineData(Eggplant, true)]
    public void A_place_stays_as_the_player_left_it(int id, bool isNeverEmpty)
    {
        restaurant.Open();
        Show(id);
        Reopen();
        Assert.True(Decorations.IsDecorationActive(id));

        Decorations.HideDecorationElement(Decorations.FindDecorationById(id)!);
        Reopen();
        // Slots are indexed by the number of the placement, so their order must follow the enum.
        // The slot is fetched after reopening because the earlier ones belong to the disposed
        // restaurant.
        var slot = Decorations.Slots[(int)Decorations.FindDecorationById(id)!.Placement];
        // Hiding leaves no current decoration in any case, but tiles, city and vegetable keep a
        // visible slot while the rug's vanishes.
        Assert.Equal((null, isNeverEmpty), (slot.Current, slot.IsVisible));
    }

    [Fact]
    public void A_restored_restaurant_keeps_what_levels_did_not_bring()
    {
        restaurant.Open();
        Climb(20);
        Show(Flower);
        var drawn = Items.Drawable.First(item => item.Placement == FloorCenter);
        Decorations.ChangeDecorationElement(drawn);
        restaurant.Get<CKGManager>().FindCkgById(301)!.SetDisplayed(true);

        restaurant.ProgressReset.ResetProgress();
        // Three origins are compared: the flower came by level, the second by restoration and the
        // third from the collection. Only the flower is lost here; ResetDecors below takes the
        // restoration item too, and the pet outlasts both.
        Assert.Equal([false, true, true], new[] { Flower, drawn.Id, 301 }.Select(Decorations.IsDecorationActive));
        Assert.Empty(Decors.ClaimableIds);
        // The reset took the level as well, so climbing to 2 earns the flower a second time.
        Climb(2);
        Assert.Equal([Flower], Decors.ClaimableIds);

        Decorations.ResetDecors();
        Assert.Equal([false, true], new[] { drawn.Id, 301 }.Select(Decorations.IsDecorationActive));
    }

    [Fact]
    public void Each_restoration_brings_one_thing_that_was_not_there()
    {
        restaurant.Open();
        // No restoration has happened yet, so there is no draw to spend and nothing is unlocked.
        Items.UnlockRandomRestorationItem();
        Assert.Empty(Items.UnlockedIds);

        var restorations = restaurant.Get<RestorationManager>();
        for (var i = 0; i < 12; i++)
        {
            restorations.Restore(startOver: false);
            // In the sixth round five items are unlocked and the sixth draw is earned but not
            // spent. Claiming and reopening at this point shows that the claim, the unlocked items
            // and the waiting draw are all saved.
            if (i == 5)
            {
                Items.RemoveClaimedItem(Items.UnlockedIds[0]);
                Reopen();
            }
            Items.UnlockRandomRestorationItem();
            // Reopen may have disposed the restaurant this manager came from, so it is fetched
            // again for the next round.
            restorations = restaurant.Get<RestorationManager>();
        }
        // Twelve restorations meet ten items: each is drawn exactly once, and the last two calls
        // find nothing left, which leaves two draws unspent.
        Assert.Equal(Items.Drawable.Select(item => item.Id).Order(), Items.UnlockedIds.Order());
        Assert.Equal(Items.UnlockedIds.Skip(1), Items.ClaimableIds);
        // The pet among them has moved in already.
        Assert.True(restaurant.Get<CKGManager>().FindCkgById(307)!.IsUnlocked);
        Assert.Equal(2, Items.Save().AvailableRestorationItemDraws);
    }

    [Fact]
    public void Whoever_is_guided_hears_of_a_decoration_when_the_guide_says_so()
    {
        restaurant.Open();
        // The test itself is passed as the tutorial's progress, unfinished and not yet free, so
        // the delayer holds back what the levels bring.
        using var delayer = new RestaurantDecorUnlockDelayer(Decors, this);
        var told = new List<int>();
        delayer.DecorationUnlockedStream.Subscribe(decor => told.Add(decor.Id));
        Climb(5);
        Assert.Empty(told);
        delayer.ForceShowingDecoration(Flower);
        delayer.ShowNextDecoration();
        Assert.Equal([Flower], told);

        // Told once, it can be told again, after those that still wait.
        delayer.ForceShowingDecoration(Flower);
        delayer.ShowNextDecoration();
        // The flower was asked for again, but Rome had been waiting since level 5 and goes first.
        Assert.Equal([Flower, Rome], told);

        // From here news passes without ShowNextDecoration: the rug is told of as soon as its
        // level is reached. The flower is not told a second time, though asking for it again has
        // moved it behind Rome among the claimable ids.
        free.OnNext(default);
        Climb(7);
        Assert.Equal([Flower, Rome, PizzaRug], told);
        Assert.Equal([Rome, Flower, PizzaRug], Decors.ClaimableIds);
    }

    [Fact]
    public void A_city_whose_puzzle_nobody_made_stays_locked()
    {
        restaurant.Open();
        var city = new ExtraSceneryData(999, "DECORATIONS/ITALY/HARBOR", City, puzzleId: 99, "", "Decorations/Italy/harbor", restaurant.Get<IScriptLocalization>());
        // Loading a city with a puzzle id that no puzzle has reports one error and goes on, so the
        // cell can still be made.
        Decorations.ExtraSceneries.Load([city], null);
        Assert.Contains("wants puzzle 99", Assert.Single(restaurant.Reports.Errors));
        var services = new DecorationCellServices(Decorations, restaurant.Get<RestaurantViewPopupViewModel>(), restaurant.Get<FocusingCenter>(), restaurant.Audio);
        var cell = new ExtraSceneryCellViewModel(city, 0, restaurant.Get<PuzzlePopupViewModel>(), services);
        // The tap must neither unlock the city nor throw, and the button stays without text.
        cell.HandleEventOnButtonTap();
        Assert.Equal((DecorationCellState.Locked, ""), (cell.CurrentState, cell.ButtonText));
    }

    /// <summary>
    /// Static because the field initializer calls it, and an initializer cannot use instance
    /// members. Reopen calls it too, so both restaurants get the same rules.
    /// </summary>
    private static TestRestaurant Restaurant() => new(replace: bind => bind.Instance(CollectionTests.Rules()));

    private void Show(int id) => Decorations.ChangeDecorationElement(Decorations.FindDecorationById(id)!);

    /// <summary>
    /// Only ever raises the level. After Climb(20), Climb(2) would do nothing unless the progress
    /// had been reset in between.
    /// </summary>
    private void Climb(int level)
    {
        while (restaurant.Chefery.CheferyLevel < level)
            restaurant.Chefery.UpgradeCheferyLevel();
    }

    private void Reopen()
    {
        // Everything is saved before the old restaurant is disposed and loaded before the new one
        // opens, so that opening finds it in place. The chefery level is not carried over; a test
        // that needs it must climb again.
        var (shared, country) = (Decorations.SaveSharedDecorationsData(), Decorations.SaveDecorationsCountryData());
        var collection = restaurant.Get<CKGManager>().SaveCkgProgress();
        restaurant.Dispose();
        restaurant = Restaurant();
        restaurant.Get<CKGManager>().LoadCkgProgressData(collection);
        Decorations.LoadSharedDecorationsData(shared);
        Decorations.LoadCountryDecorationsData(country);
        restaurant.Open();
    }
}
