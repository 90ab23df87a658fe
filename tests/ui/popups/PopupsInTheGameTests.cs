using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Popups as a player meets them, by taps.</summary>
public sealed class PopupsInTheGameTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public void Dispose() => game.Dispose();

    private bool IsShown(string popup) => game.Stage.Find(popup) is not null;

    [Fact]
    public void What_was_earned_meanwhile_is_collected_with_a_tap()
    {
        game.Get<ICreditBank>().AddCoins(30);
        game.Get<IInvestmentsDataSource>().BuyOnlineInvestment(0);
        game.Run(1);
        game.Leave(600);
        game.Run(1);
        var coins = game.Get<IBank>().Coins;
        Assert.Contains("243", game.TextOf("OfflineInvestmentCollectPopup/Amount"));

        game.Tap("OfflineInvestmentCollectPopup/CollectButton");
        Assert.False(IsShown("OfflineInvestmentCollectPopup"));
        Assert.Equal(coins + 243, game.Get<IBank>().Coins, 1.0);
    }

    [Fact]
    public void Behind_a_popup_only_one_finger_counts()
    {
        Assert.Equal(3, FingersThatCount());
        game.Get<OfflinePopupViewModel>().OpenPopup();
        Assert.Equal(1, FingersThatCount());
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        Assert.Equal(3, FingersThatCount());

        int FingersThatCount()
        {
            game.Run(1);
            for (var finger = 0; finger < 3; finger++)
                game.Stage.Fingers.Press(default, finger);
            game.Run(.02);
            var count = game.Stage.Fingers.Down.Count;
            for (var finger = 0; finger < 3; finger++)
                game.Stage.Fingers.Release(finger);
            return count;
        }
    }

    [Fact]
    public void Who_lacks_stars_is_not_sent_to_a_store_that_is_not_there()
    {
        game.Get<NotEnoughStarsPopupViewModel>().OpenPopup();
        game.Run(1);
        Assert.Equal("BACK", game.TextOf("NotEnoughStarsPopup/Button"));
        Assert.Single(game.Find("NotEnoughStarsPopup").GetAllInChildren<Button>());
    }

    [Fact]
    public void The_restaurant_can_be_looked_at_and_the_popups_come_back()
    {
        game.Get<OfflinePopupViewModel>().OpenPopup();
        game.Get<AdUnavailablePopupViewModel>().OpenPopup();
        game.Get<RestaurantViewPopupViewModel>().ShowRestaurantView(1);
        game.Run(1);
        Assert.Equal((false, false, false), (IsShown("HUD"), IsShown("OfflinePopup"), IsShown("AdUnavailablePopup")));

        game.Tap("RestaurantViewPopup/Button");
        game.Run(1);
        Assert.Equal((true, true, false), (IsShown("HUD"), IsShown("OfflinePopup"), IsShown("AdUnavailablePopup")));
    }
}
