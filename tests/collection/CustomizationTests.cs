/*
 * Tests the chef's looks by driving a fake customization screen and comparing skin names. The
 * constructor opens a restaurant and subscribes to the clothes stream, so the shared list of worn
 * skins is replaced at each emission and the tests read it straight after an action. An action
 * sequence starts with Show, goes on with Turn or Choose, and ends with Hide, whose result decides
 * what is kept. The last test needs saving and travelling, so it plays a whole game instead and
 * reads the skins from the chef's rig.
 */
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Collection.Customization.CustomizablePreviewPart;

namespace Sizzlecrest.Tests.Collection;

public sealed class CustomizationTests : IDisposable
{
    private const int WoollyCap = 402, RedJelly = 609;

    private readonly FakeCustomizationScreen screen;
    private readonly TestRestaurant restaurant;
    private IReadOnlyList<string> worn = [];

    public CustomizationTests()
    {
        // The screen has to exist before the restaurant it is bound into, so it gets its manager
        // through a lambda. The field is still null here; running the lambda before the next
        // assignment is done would throw.
        screen = new() { Manager = () => restaurant!.Get<ICustomizationManager>() };
        restaurant = new(replace: bind =>
        {
            bind.Instance(screen);
            bind.Instance(CollectionTests.Rules());
        });
        restaurant.Open();
        restaurant.Get<ChefOutfit>().ClothesStream.Subscribe(clothes => worn = clothes.Skins);
    }

    private CustomizationManager Manager => restaurant.Get<CustomizationManager>();

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(CustomizationExitResult.Restore, "Player", Gender.Female, true, "hair_female_3")]
    [InlineData(CustomizationExitResult.Apply, "Rosa", Gender.Male, false, "hair_male_2")]
    [InlineData(CustomizationExitResult.Initial, "Rosa", Gender.Male, false, "hair_male_2")]
    public void What_is_tried_on_is_seen_at_once_and_stays_if_it_is_kept(CustomizationExitResult result, string name, Gender gender, bool isDefault, string hair)
    {
        screen.Show();
        screen.Turn(Gender.Male);
        Assert.Contains("hair_male_3", worn);
        screen.Choose(Hair, "hair_male_2", "17");
        Assert.Contains("hair_male_2", worn);
        Assert.Contains("cloth_male_8", worn);
        // Trying on changes the skins but not the manager's own gender, which stays female until
        // the screen is hidden with a result that keeps the look.
        Assert.Equal(Gender.Female, Manager.Gender);

        screen.Hide(result);
        Assert.Equal((name, gender, isDefault), (Manager.PlayerName, Manager.Gender, Manager.IsDefault));
        Assert.Contains(hair, worn);
        Assert.Equal(hair, Manager.ActiveElementsData[CustomizablePart.HairBottom].ElementId);

        // What comes next begins with the first looks again.
        screen.Show();
        // Turns to the gender that was not kept. After Restore that is male, and hair_male_3 must
        // be back although hair_male_2 was tried on before; after a kept male look it is female
        // with hair_female_3.
        screen.Turn(gender == Gender.Male ? Gender.Female : Gender.Male);
        Assert.Contains(gender == Gender.Male ? "hair_female_3" : "hair_male_3", worn);
    }

    /// <summary>
    /// The cap comes back unless Apply keeps a change to the hair or the hat. Earrings do not touch
    /// it, and both Restore and Initial put it back even though a new hair was chosen.
    /// </summary>
    [Theory]
    [InlineData(Hair, "hair_female_1", CustomizationExitResult.Restore, true)]
    [InlineData(Hair, "hair_female_1", CustomizationExitResult.Apply, false)]
    [InlineData(Hat, "hat_none", CustomizationExitResult.Apply, false)]
    [InlineData(Earrings, "earrings_none", CustomizationExitResult.Apply, true)]
    [InlineData(Hair, "hair_female_1", CustomizationExitResult.Initial, true)]
    public void A_collected_hat_is_taken_off_before_the_mirror_and_hides_nothing_that_was_paid_for(
        CustomizablePreviewPart part, string item, CustomizationExitResult result, bool isBackOn)
    {
        var collection = restaurant.Get<ICKGManager>();
        foreach (var id in new[] { WoollyCap, RedJelly })
            collection.FindCkgById(id)!.SetDisplayed(true);
        // While the collected cap is displayed, the chef's own hat is left out of the skins; it
        // shows again once the screen takes the cap off.
        Assert.DoesNotContain("hat_unisex_1", worn);

        screen.Show();
        Assert.DoesNotContain("WOOL-KNIT_CAP", worn);
        Assert.Contains("hat_unisex_1", worn);
        Assert.Contains("RED_JELLY", worn);

        screen.Choose(part, item, "17");
        screen.Hide(result);
        Assert.Equal(isBackOn, worn.Contains("WOOL-KNIT_CAP"));
        // The flag in the collection must agree with the skins, or the collection would call a cap
        // displayed that nobody sees.
        Assert.Equal(isBackOn, collection.FindCkgById(WoollyCap)!.IsDisplayed);
        Assert.Contains("RED_JELLY", worn);
    }

    [Fact]
    public void A_look_by_chance_is_one_of_the_gender_and_whole()
    {
        screen.Show();
        screen.Turn(Gender.Male);
        var seen = new HashSet<string>();
        // The last assertion wants every male hair to have turned up, so there must be many more
        // draws than hairs. A much longer list of hairs would need more rounds.
        for (var i = 0; i < 60; i++)
        {
            var look = Manager.RandomizeCharacter();
            Assert.Equal(Manager.ActiveElementsData.Keys.Order(), look.Keys.Order());
            // Skip(1) leaves out the lowest enum value. One preview part can cover several layers,
            // such as the top and bottom of the hair, and these must share one element and one
            // colour pack, so only one distinct pair may remain.
            foreach (var part in Enum.GetValues<CustomizablePreviewPart>().Skip(1))
                Assert.Single(CustomizationDataSource.GetCustomizablePartsForCustomizablePreviewPart(part).Select(layer => (look[layer].ElementId, look[layer].ColorPackId)).Distinct());
            seen.Add(look[CustomizablePart.HairTop].ElementId);
            Assert.Contains(look[CustomizablePart.HairTop].ElementId, worn);
        }
        Assert.Equal(Manager.GetAllImagesDataForPart(Gender.Male, Hair).Select(image => image.Id).Order(), seen.Order());
    }

    [Theory]
    [InlineData("a restart")]
    [InlineData("a restoration")]
    [InlineData("a journey")]
    public void The_chef_still_looks_like_himself_after(string change)
    {
        using var device = new FakeDevice();
        using var game = TestGame.New(device, Country.italy);
        var mirror = new FakeCustomizationScreen { Manager = game.Get<ICustomizationManager> };
        // This game is already built, so the fake screen is handed to the manager afterwards
        // instead of being bound beforehand as in the constructor.
        game.Get<CustomizationManager>().ConstructWithInjection(mirror);
        mirror.Show();
        mirror.Turn(Gender.Male);
        mirror.Choose(Cloth, "cloth_unisex_3", "9");
        mirror.Choose(Hat, "hat_none", "0");
        mirror.Hide(CustomizationExitResult.Initial);
        game.Get<ICKGManager>().FindCkgById(RedJelly)!.SetDisplayed(true);
        // Taken after both the customization and the collected jelly are on. The later comparison
        // is of whole lists, so the order of the skins counts too.
        var before = Skins(game);
        Assert.Contains("cloth_unisex_3", before);
        Assert.Contains("RED_JELLY", before);

        switch (change)
        {
            case "a restart":
                // The first game quits before a second one starts on the same device, which is all
                // that the two share. The case returns early because the common check below would
                // look at the game that has ended.
                game.Stage.Quit();
                using (var again = TestGame.New(device))
                    AssertSame(again);
                return;
            case "a restoration":
                while (!game.Get<ICheferyManager>().CheferyLevelMaxed)
                    game.Get<ICheferyManager>().UpgradeCheferyLevel();
                game.Get<IRestorationManager>().Restore(startOver: false);
                break;
            default:
                game.Get<ITravelAgency>().TravelToCountry(Country.usa);
                game.Run(1);
                // Waits for the new country as well as for readiness, since a game that is ready
                // may still be in the country it is leaving.
                game.RunUntil(() => game.IsReady && game.Get<ITravelAgency>().CurrentCountry == Country.usa);
                break;
        }
        game.Run(1);
        AssertSame(game);

        // Takes the game as a parameter because after a restart the looks are read from another
        // game than the one that gave the expected skins.
        void AssertSame(TestGame now)
        {
            Assert.Equal(before, Skins(now));
            Assert.Equal(("Rosa", false), (now.Get<ICustomizationManager>().PlayerName, now.Get<ICustomizationManager>().IsDefault));
            Assert.Empty(now.Reports.Errors);
        }
    }

    private static List<string> Skins(TestGame game) => [.. game.Get<Chef>().Owner.Require<RigDrawing>().Skins];
}
