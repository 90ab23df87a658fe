/*
 * Clicks several times on one spot and checks that the later clicks do not act on what the first
 * has opened or changed. Click does the pressing, with a pause chosen by each test, and stays on
 * its spot even when something else appears there. The results are read from the bank, the reports
 * and the popups. Prices in coins are the exception: there every click is meant to buy.
 */
using System.Numerics;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui;

/// <summary>With a mouse, many click twice. The second click is never meant for what the first one has brought to light.</summary>
public sealed class DoubleClickTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public void Dispose() => game.Dispose();

    private void Click(string path, int times, float beside = 0, double pause = .08)
    {
        game.Run(1);
        // Found once, before the first press, so the later clicks hit whatever lies there by then.
        // With the default pause, a press follows the last one after .06 + .08 = .14 seconds.
        var place = game.Stage.PointOn(game.Find(path)) + new Vector2(beside, 0);
        for (; times > 0; times--)
        {
            game.Stage.Fingers.Press(place);
            game.Run(.06);
            game.Stage.Fingers.Release();
            game.Run(pause);
        }
        game.Run(1);
    }

    [Fact]
    public void Yay_after_a_restoration_buys_no_further_one()
    {
        game.Get<IBank>().AddReportedStars(500, "test");
        game.Get<IRestorationManager>().Restore(startOver: true);
        game.Get<RestoreWithStarsPopupViewModel>().OpenPopup();
        game.Tap("RestoreWithStarsPopup/RestoreButton");
        game.Run(1);
        // One restoration costs 150 of the 500 stars; a second one would leave fewer than 350.
        Assert.Equal(350, game.Get<IBank>().Stars);
        // Also not when the second click comes a second later.
        Click("YayButton", times: 2, beside: 100, pause: .9f);
        Assert.Equal(350, game.Get<IBank>().Stars);
        Assert.False(game.Get<RestoreWithStarsPopupViewModel>().IsActive);
    }

    [Theory]
    [InlineData("offline level")]
    [InlineData("Coffee Money")]
    [InlineData("spin")]
    [InlineData("restoration")]
    [InlineData("clothes")]
    public void A_price_in_stars_is_paid_once(string goods)
    {
        game.Get<IBank>().AddReportedStars(500, "test");
        // An investment has to be owned before its offline level can be bought.
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 1);
        // Drops what the preparations have reported, so that only the purchase is counted below.
        game.Reports.Events.Clear();
        Click(FindPriceOf(goods), times: 2, pause: .3);
        // Each payment is reported once, so two reports in stars would mean that the second click,
        // .36 seconds after the first, has paid again.
        Assert.Single(game.Reports.Resources, told => told.CurrencyName == nameof(Currency.stars));
    }

    /// <summary>
    /// Brings the goods on the screen and returns the path of the button that takes the stars,
    /// without pressing it. It runs before Click, which gets the path as its argument.
    /// </summary>
    private string FindPriceOf(string goods)
    {
        var shops = new ShoppingTour(game);
        switch (goods)
        {
            case "offline level":
                shops.Show(FocusableElementType.Section, FocusableMenuSection.Investments, (int)FocusableMenuSection.Investments);
                return "InvestmentCell0/ButtonOffline";
            case "Coffee Money":
                return shops.Show(KitchenUpType.coffee_boost);
            case "spin":
                // The price is not in the cell itself: its play button first leads to the screen
                // with the paying button.
                shops.TapIn(FocusableMenuSection.Bonuses, "MicrowaveCell/PlayButton");
                return "Spinstars/Button";
            case "restoration":
                game.Get<RestoreWithStarsPopupViewModel>().OpenPopup();
                return "RestoreWithStarsPopup/RestoreButton";
            default:
                game.Get<CustomizationCanvasViewModel>().ShowCustomization();
                game.Run(1);
                // Picks another figure first, so that there is something to apply and pay for.
                game.Tap("GenderSwitch/man");
                return "ApplyButton";
        }
    }

    [Fact]
    public void What_was_bought_is_neither_shown_nor_hidden_by_the_same_tap()
    {
        game.Get<IBank>().AddReportedStars(500, "test");
        var hats = game.Get<ICKGManager>().PopupModels.First(kind => kind.Type == CkgType.Hat);
        game.Get<CkgPopups>().Open(hats.Type);
        game.Run(1);
        Click("CkgButton", times: 2);
        // The second click must neither buy another hat nor open the view of the restaurant.
        Assert.Single(hats.CkgObjects, hat => hat.IsUnlocked);
        Assert.False(game.Get<RestaurantViewPopupViewModel>().IsActive);
    }

    [Fact]
    public void A_card_opens_and_closes_by_two_clicks_as_by_one_and_a_price_in_coins_takes_every_tap()
    {
        game.Get<IBank>().AddReportedCoins(1e5, "test");
        Click("InvestmentsTabBarItem/Button", times: 2);
        // Needs the card open, so the two clicks on the tab must not have shut it again. The eight
        // presses come .14 seconds apart, and each has to buy one.
        Click("InvestmentCell0/ButtonOnline", times: 8);
        Assert.Equal(8, game.Get<IInvestmentsDataSource>().GetOnlineInvestmentsCount(0));
        Click("InvestmentsCard/close", times: 2, pause: .4);
        // The second click on the closing cross must not open anything that lies behind it.
        Assert.False(game.Get<IPopupsManager>().IsPopupsStackPopulated);
    }
}
