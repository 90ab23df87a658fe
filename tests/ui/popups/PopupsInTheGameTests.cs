using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Popups as a player meets them, by taps.</summary>
public sealed class PopupsInTheGameTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public void Dispose() => game.Dispose();

    private bool IsShown(string popup) => game.Stage.Find(popup) is not null;

    [Theory]
    [InlineData("level", "250 coins short", "Back", "card")]
    [InlineData("level", "250 coins short", "nothing", "")]
    [InlineData("boost", "x3 for a short while", "It's ready", "boost")]
    [InlineData("boost", "x3 for a short while", "Skip it", "")]
    public void Popups_say_what_they_are_for_and_do_what_their_buttons_say(string wish, string text, string tapped, string left)
    {
        game.Get<ICreditBank>().AddCoins(150);
        if (wish == "level")
            BuyLevel();
        else
            OfferBoost();
        game.Run(1);
        Assert.Contains(text, game.Texts);
        if (tapped == "nothing")
            game.Run(60, .1);
        else
            game.TapText(tapped);
        game.Run(1);
        Assert.DoesNotContain(text, game.Texts);
        Assert.Equal(left, IsShown("CheferyCell") ? "card" : game.Get<ICheferyManager>().CoinsPerTapWithAllMultipliers == 3 ? "boost" : "");
    }

    [Fact]
    public void The_last_level_is_congratulated_and_none_before()
    {
        game.Get<ICreditBank>().AddCoins(1e40);
        while (game.Get<ICheferyManager>().CheferyLevel < 74)
            BuyLevel();
        game.Run(1);
        Assert.DoesNotContain("Level 75", game.Texts);
        BuyLevel();
        game.Run(1);
        game.TapText("Yay");
        game.Run(1);
        Assert.DoesNotContain("Level 75", game.Texts);
    }

    private void BuyLevel()
    {
        if (!IsShown("CheferyCell"))
        {
            game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Business, 0);
            game.Run(1);
        }
        game.Tap("CheferyCell/BuyButton");
    }

    private void OfferBoost() => game.Get<IModifiersManager>().AddModifier(
        game.Get<ModifiersFactory>().CreateModifier(new PeriodicalModifierSaveLoadData(
            "", "", "", "", 3, 1, ModifierType.CutValue, false, 60, 60, MultiplicationSource.Microwave))!,
        InGameEvent.None, startModifierInManager: true);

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

        var shown = game.TextOf("Coins/Amount");
        game.Tap("OfflineInvestmentCollectPopup/CollectButton");
        Assert.False(IsShown("OfflineInvestmentCollectPopup"));
        Assert.Equal(coins + 243, game.Get<IBank>().Coins, 1.0);
        // The player counts the coins when they land.
        Assert.Equal(shown, game.TextOf("Coins/Amount"));
        game.Run(2);
        Assert.Equal((0, $"<mspace=33>{Math.Floor(game.Get<IBank>().Coins)}</mspace>"), (game.Get<IEffectsManager>().CoinsInTheAir, game.TextOf("Coins/Amount")));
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
    public void An_open_popup_shows_what_it_is_given_next()
    {
        var popup = game.Get<OfflinePopupViewModel>();
        popup.OpenPopup("one", () => { });
        game.Run(.5);
        popup.OpenPopup("two", () => { });
        Assert.Equal("TWO", game.TextOf("OfflinePopup/Button"));
    }

    [Fact]
    public void Taps_in_haste_do_not_answer_a_popup_that_has_just_come_up()
    {
        var popup = game.Get<OfflinePopupViewModel>();
        popup.OpenPopup("okay", () => { });
        game.Run(.1);
        var button = game.Find("OfflinePopup/Button");
        var point = game.Stage.Screen.Cameras.Last(camera => camera.Shows(button)).ToScreen(button.Position);
        foreach (var isOpen in (bool[])[true, false])
        {
            game.Stage.Fingers.Press(point);
            game.Run(.05);
            game.Stage.Fingers.Release();
            game.Run(.5);
            Assert.Equal(isOpen, popup.IsActive);
        }
    }

    [Fact]
    public void Who_lacks_stars_is_led_to_the_star_store()
    {
        game.Get<NotEnoughStarsPopupViewModel>().OpenPopup();
        game.Run(1);
        game.TapText("Star store");
        game.Run(1);
        game.Tap("StoreItemCell0/BuyButton");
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

    [Fact]
    public void Nobody_comes_between_a_list_and_the_look_at_the_restaurant()
    {
        game.Get<ICreditBank>().AddCoins(30);
        game.Get<IInvestmentsDataSource>().BuyOnlineInvestment(0);
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        var list = game.Get<OfflinePopupViewModel>();
        list.OpenPopup();
        game.Leave(600);
        game.FramePassed = () => Assert.False(IsShown("OfflineInvestmentCollectPopup"));
        game.Get<RestaurantViewPopupViewModel>().ShowRestaurantView(0);
        game.Run(2);
        game.Tap("RestaurantViewPopup/Button");
        game.Run(2);
        Assert.True(IsShown("OfflinePopup"));

        game.FramePassed = null;
        list.HidePopup();
        game.Run(1);
        Assert.True(IsShown("OfflineInvestmentCollectPopup"));
    }

    [Fact]
    public void The_restaurant_stays_alone_when_it_is_shown_once_more()
    {
        var view = game.Get<RestaurantViewPopupViewModel>();
        for (var time = 0; time < 2; time++)
        {
            view.ShowRestaurantView(0);
            game.Run(1);
            Assert.Equal((false, true), (IsShown("HUD"), IsShown("RestaurantViewPopup")));
        }
        game.Tap("RestaurantViewPopup/Button");
        game.Run(1);
        Assert.Equal((true, false), (IsShown("HUD"), IsShown("RestaurantViewPopup")));
    }

    [Fact]
    public void Popups_on_their_way_out_may_go_with_the_scene()
    {
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(.02);
        game.Get<IScenesManagementCenter>().UnloadSceneAsync(Scenes.MainSceneName);
        game.Run(5);
        Assert.Empty(game.Reports.Errors);
    }
}
