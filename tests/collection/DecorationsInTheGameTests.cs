using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Collection;

public sealed class DecorationsInTheGameTests
{
    [Fact]
    public void A_new_decoration_is_told_of_once_the_menu_is_closed_and_leads_to_its_cell()
    {
        using var game = TestGame.New();
        game.Get<IBank>().AddReportedCoins(1e7, "test");
        game.Tap("UpgradesTabBarItem");
        game.Run(1);
        while (game.Get<ICheferyManager>().CheferyLevel < 5)
            game.Tap("CheferyCell/BuyButton");
        game.Run(1);
        Assert.DoesNotContain("New decoration", game.Texts);
        game.Tap("UpgradesCard/close");
        game.Run(1);
        Assert.Contains("New decoration", game.Texts);

        game.Tap("UnlockedPopupGoButton");
        game.Run(1);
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
}
