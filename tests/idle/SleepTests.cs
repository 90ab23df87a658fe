using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Tests.Idle;

public sealed class SleepTests : IDisposable
{
    private readonly TestRestaurant restaurant = new(replace: bind =>
    {
        bind.Instance(new Rules { sleepModeCooldown = 60 });
        bind.New<SizzlecrestSettings>();
    });

    private readonly List<bool> music = [];

    public SleepTests() => ((Subject<bool>)restaurant.Audio.MusicActivationObserver).Subscribe(music.Add);

    private ISleepModeSystem Sleep => restaurant.Get<ISleepModeSystem>();

    public void Dispose() => restaurant.Dispose();

    [Fact]
    public void While_nobody_plays_time_income_and_boosts_stand_still()
    {
        restaurant.Open(coins: 30);
        restaurant.Investments.BuyOnlineInvestment(0);
        restaurant.Stage.Fingers.Press(new(10, 10));
        restaurant.Run(100);
        Assert.False(Sleep.SleepModeActive);
        restaurant.Stage.Fingers.Release();
        restaurant.Run(59);
        restaurant.Modifiers.AddModifier(
            restaurant.ModifiersFactory.CreateModifier(new PeriodicalModifierSaveLoadData(
                "", "", "", "", 2, 1, ModifierType.InvestmentsIncome, false, 30, 30, MultiplicationSource.Phone))!, InGameEvent.None, true);
        restaurant.Run(2);
        Assert.True(Sleep.SleepModeActive);

        var coins = restaurant.Bank.Coins;
        restaurant.Tap(0, 0);
        restaurant.Run(300);
        Assert.Equal((true, coins, 0f), (Sleep.SleepModeActive, restaurant.Bank.Coins, restaurant.Clock.DeltaTime));
        Assert.True(restaurant.Modifiers.IsPeriodicalModifierActive);

        Sleep.DisableSleepMode();
        restaurant.Run(20);
        Assert.True(restaurant.Bank.Coins > coins && restaurant.Modifiers.IsPeriodicalModifierActive);
        restaurant.Run(39);
        Assert.False(Sleep.SleepModeActive || restaurant.Modifiers.IsPeriodicalModifierActive);
        restaurant.Run(2);
        Assert.True(Sleep.SleepModeActive);
        Assert.Equal([false, true, false], music);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void Waking_leaves_the_music_off_for_whoever_wants_none()
    {
        restaurant.Open();
        restaurant.Get<ISizzlecrestSettings>().ChangeOptionValue(SettingsOption.Music, false);
        restaurant.Run(61);
        Sleep.DisableSleepMode();
        Assert.Equal([false, false], music);
    }

    [Fact]
    public void He_is_up_again_when_a_long_purchase_is_done()
    {
        using var game = TestGame.New();
        game.Run(181, .1);
        Assert.Contains("napping", game.Texts);
        var piniata = game.Get<PiniataPopupViewModel>();
        piniata.PrepareFor(new TransactionItemData(new SimplifiedPrice("", Currency.real), "", "UI/Icons/star", TransactionSource.Menu));
        piniata.OpenPopup();
        game.Run(2);
        Assert.DoesNotContain("napping", game.Texts);
        Assert.False(game.Get<ISleepModeSystem>().SleepModeActive);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_nap_pays_like_a_closed_game(bool isBesideWork, bool endsMeanwhile)
    {
        using var device = new FakeDevice();
        var game = TestGame.New(device);
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 100);
        game.Stage.SetFocus(!isBesideWork);
        game.Run(181, .1);
        Assert.Contains("napping", game.Texts);
        var coins = game.Get<IBank>().Coins;
        device.Uptime += 600;
        game.Leave(300);
        game.Run(300, .1);
        if (endsMeanwhile)
        {
            var end = game.Get<IInternalTimer>().CurrentDateTime;
            game.Stage.Quit();
            game.Dispose();
            game = TestGame.Unstarted(device);
            game.Backend.Date = end;
            game.Open();
            game.RunUntil(() => game.IsReady);
        }
        else
            game.Tap("SleepModePopup/Buttons/Button");
        using var awake = game;
        game.Run(3);
        Assert.Contains("Welcome back!", game.Texts, StringComparison.OrdinalIgnoreCase);
        game.Tap("OfflineInvestmentCollectPopup/CollectButton");
        game.Run(3);
        // 20 minutes at 45 % of 90 coins a second, and what came in the seconds since.
        Assert.InRange(game.Get<IBank>().Coins - coins, 1200 * 40.5, 1220 * 40.5 + 10 * 90);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData("SleepModePopup/Buttons/Button")]
    [InlineData("SleepModePopup/SleepingChef")]
    public void A_tap_on_the_chef_or_the_button_wakes_him_and_he_needs_a_moment(string tapped)
    {
        using var game = TestGame.New();
        game.Run(181, .1);
        Assert.Contains("napping", game.Texts);
        Assert.Null(game.Stage.Find("Bubble"));
        game.Stage.Fingers.Press(new(20, 20));
        game.Run(30, .1);
        game.Stage.Fingers.Release();
        Assert.True(game.Get<ISleepModeSystem>().SleepModeActive);
        game.Tap(tapped);
        Assert.False(game.Get<ISleepModeSystem>().SleepModeActive);
        Assert.Contains("napping", game.Texts);
        game.Run(2);
        Assert.DoesNotContain("napping", game.Texts);
        Assert.Empty(game.Reports.Errors);
    }
}
