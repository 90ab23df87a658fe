/*
 * Plays whole games by tapping and letting time run, to see decorations, pets and deliveries as a
 * player meets them. Each test makes its own game; the travel test makes two on one device, so the
 * second starts from what the first saved. Helpers put decorations up through the manager, fly by
 * way of the travel popup and compare the filled slots. Time has to run after an action before its
 * popups, cells or animations are checked, and most tests end by asserting that no error was
 * reported.
 */
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Collection;

public sealed class DecorationsInTheGameTests
{
    [Fact]
    public void A_new_decoration_is_told_of_once_the_menu_is_closed_and_leads_to_its_cell()
    {
        using var game = TestGame.New();
        // The coins pay for the upgrades below. The loop ends only when the level rises, so a
        // purchase that could not be paid would keep it tapping.
        game.Get<IBank>().AddReportedCoins(1e7, "test");
        game.Tap("UpgradesTabBarItem");
        game.Run(1);
        while (game.Get<ICheferyManager>().CheferyLevel < 5)
            game.Tap("CheferyCell/BuyButton");
        game.Run(1);
        // The level is reached but the menu is still open, so the news has to wait; closing the
        // card lets it out.
        Assert.DoesNotContain("New decoration", game.Texts);
        game.Tap("UpgradesCard/close");
        game.Run(1);
        Assert.Contains("New decoration", game.Texts);

        game.Tap("UnlockedPopupGoButton");
        game.Run(1);
        // The same button is tapped twice: a new decoration is claimed first and put up after
        // that.
        game.Tap("RestaurantDecorCell3/RestaurantDecorButton");
        game.Tap("RestaurantDecorCell3/RestaurantDecorButton");
        game.Run(1);
        Assert.True(game.Get<IDecorationManager>().IsDecorationActive(101));
        game.TapText("OKAY");
        game.Run(1);
        // The other one has its turn.
        Assert.Contains("New decoration", game.Texts);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>What is shown, and whether it is still there in another country and after a restoration.</summary>
    [Fact]
    public void Pets_travel_with_the_chef_and_everything_else_waits_at_home()
    {
        const int Rome = 124, PizzaRug = 132, Corn = 449, Bunny = 301;
        using var device = new FakeDevice();
        using (var game = TestGame.New(device, Country.italy))
        {
            Show(game, Rome, PizzaRug);
            game.Get<CKGManager>().FindCkgById(Bunny)!.SetDisplayed(true);
            // Unlocking travel brings up a popup of its own, which is tapped away before the slots
            // are checked and the flight begins.
            game.Get<TravelAgency>().UnlockTraveling();
            game.Tap("TravelUnlockedPopup/Button");
            AssertShown(game, Rome, PizzaRug, Bunny);
            Fly(game, "USA");
            // The bunny belongs to the collection and goes along, while the two Italian
            // decorations do not count in the USA.
            AssertShown(game, Bunny);
            Show(game, Corn);
            Assert.Contains("food.CORN", Chef(game));
            game.Stage.Quit();
        }
        // No country is given, so the game opens where the first one quit. The corn in its slot
        // shows that this is the USA.
        using var tomorrow = TestGame.New(device);
        AssertShown(tomorrow, Corn, Bunny);
        Assert.Contains("food.CORN", Chef(tomorrow));
        Fly(tomorrow, "Italy");
        // The second game never put Rome or the rug up itself; they come from the save, kept while
        // the chef was abroad.
        AssertShown(tomorrow, Rome, PizzaRug, Bunny);

        // Starting over empties Rome and the rug, but the pet stays.
        tomorrow.Get<IRestorationManager>().Restore(startOver: true);
        AssertShown(tomorrow, Bunny);
        Assert.Empty(tomorrow.Reports.Errors);
    }

    [Fact]
    public void A_pet_grows_when_it_comes_and_shrinks_where_it_is()
    {
        const int Bunny = 301;
        using var game = TestGame.New();
        var bunny = game.Get<CKGManager>().FindCkgById(Bunny)!;
        bunny.SetDisplayed(true);
        game.Run(.03);
        var pet = Pets().Single();
        // M22 is the vertical scale. After .03 seconds the pet must be part of the way up, and
        // after two seconds at exactly 1.
        Assert.InRange(pet.Owner.Matrix.M22, .1f, .9f);
        game.Run(2);
        Assert.Equal(1, pet.Owner.Matrix.M22);
        var place = pet.X;
        bunny.SetDisplayed(false);
        game.Run(.08);
        Assert.InRange(pet.Owner.Matrix.M22, .1f, .9f);
        // The pet may move by at most 10 while it shrinks, so it does not walk off or jump
        // elsewhere first.
        Assert.Equal(place, pet.X, 10f);
        game.Run(.2);
        Assert.Empty(Pets());

        // Searches the stage anew at each call, so the empty result at the end means the pet has
        // really left it and is not just too small to see.
        IEnumerable<PetController> Pets() => game.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<PetController>());
    }

    [Fact]
    public void A_truck_brings_what_a_restoration_has_earned_unless_the_player_leaves_before_it_stops()
    {
        using var game = TestGame.New(startCountry: Country.italy);
        var items = game.Get<IRestorationItemsDataSource>();
        game.Get<IRestorationManager>().Restore(startOver: false);
        game.Get<YouHaveRestoredPopupViewModel>().OpenPopup(hasStartedOver: false);
        game.Run(1);
        game.Tap("YouHaveRestoredPopup/YayButton");
        game.Run(1);
        game.Tap("DeliveryPopup/AcceptButton");
        game.Run(1);
        // Closes the popups one second after the delivery was accepted. The eight seconds that
        // follow would be enough for the truck, yet nothing may be unlocked and the tab must still
        // show its mark.
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(8);
        Assert.Empty(items.UnlockedIds);
        Assert.Contains("!", game.TextOf("DecorationTabBarItem/Icon"));

        game.Tap("DecorationTabBarItem");
        game.Run(1);
        game.Tap("DeliveryCell/UnlockButton");
        game.Run(8);
        // The item is drawn by chance, so its name and cell are worked out from the single
        // unlocked id instead of being written down.
        var drawn = game.Get<IDecorationManager>().FindDecorationById(items.UnlockedIds.Single())!;
        Assert.Contains(drawn.Name, game.Texts);
        // Cells are numbered by position in Drawable from zero: if the third item is drawn, its
        // cell is RestorationCell2.
        var cell = "RestorationCell" + items.Drawable.Index().First(item => item.Item.Id == drawn.Id).Index;
        Assert.Equal(0, game.Find(cell).SiblingIndex);
        game.Tap("RestorationItemDrawingPopup/AcceptButton");
        game.Run(1);
        // The one delivery is used up, so both its cell and the label on the tab icon must be
        // gone.
        Assert.Null(game.Stage.Find("DeliveryCell"));
        Assert.Null(game.Find("DecorationTabBarItem/Icon").GetInChildren<Label>());
        game.Tap(cell + "/RestaurantDecorButton");
        game.Tap(cell + "/RestaurantDecorButton");
        game.Run(1);
        Assert.True(game.Get<IDecorationManager>().IsDecorationActive(drawn.Id));
        Assert.Empty(game.Reports.Errors);
    }

    private static void Show(TestGame game, params int[] ids)
    {
        var decorations = game.Get<IDecorationManager>();
        foreach (var id in ids)
            decorations.ChangeDecorationElement(decorations.FindDecorationById(id)!);
        game.Run(1);
    }

    /// <summary>
    /// Empty slots give null and drop out. The rest are sorted by their place in the expected ids,
    /// so the order of the slots does not matter: 301, 124, 132 matches the expected 124, 132, 301.
    /// An id that was not expected gets -1, sorts first and fails the comparison.
    /// </summary>
    private static void AssertShown(TestGame game, params int[] ids) =>
        Assert.Equal(ids, game.Get<DecorationManager>().Slots.Select(slot => slot.Current?.Id).OfType<int>().OrderBy(id => Array.IndexOf(ids, id)));

    private static void Fly(TestGame game, string country)
    {
        game.Get<TravelPopupViewModel>().OpenPopup();
        game.Run(1);
        game.TapText(country);
        // Waits for the travel scene to come before waiting for it to go. Without this step the
        // next condition could be true before departure, and the check would run in the old
        // country.
        game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is not null);
        game.RunUntil(() => game.IsReady && game.Stage.Scenes.Find(Scenes.TravelSceneName) is null);
    }

    private static IEnumerable<string> Chef(TestGame game) => game.Get<Chef>().Owner.Require<RigDrawing>().Parts().Select(part => part.Name);
}
