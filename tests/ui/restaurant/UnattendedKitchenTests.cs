using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Ui.Restaurant;

/// <summary>The player works in another window, and the restaurant lies in view beside it.</summary>
public sealed class UnattendedKitchenTests : IDisposable
{
    private const double Income = 90;
    private readonly FakeDevice device = new();
    private TestGame game;

    public UnattendedKitchenTests() => game = TestGame.New(device);

    private double Coins => game.Get<IBank>().Coins;

    public void Dispose()
    {
        game.Dispose();
        device.Dispose();
    }

    [Theory]
    [InlineData(Occupant.Nobody)]
    [InlineData(Occupant.Ticket)]
    public void A_minute_there_earns_what_it_earns_at_the_table_and_brings_nothing_else(Occupant waiting)
    {
        game.Get<Occupancy>().Set(waiting, true);
        var investments = Invest();
        var coming = game.Get<Occupancy>().Countdowns.Where(countdown => countdown.Label is "SP" or "PC" or "SO" or "WC").ToList();
        coming.ForEach(countdown => countdown.TriggerPause(false));
        game.Run(5);
        game.Stage.SetFocus(false);
        var left = coming.ConvertAll(countdown => countdown.TimeLeft);
        var coins = Coins;
        var timeAway = investments.GetOfflineInvestmentsAccumulatedDurationLeft();
        game.Run(60);
        Assert.Equal(coins + 60 * Income, Coins, tolerance: Income / 10);
        Assert.Equal(left, coming.ConvertAll(countdown => countdown.TimeLeft));

        coins = Coins;
        game.Stage.SetFocus(true);
        game.Run(2);
        Assert.Equal(coins + 2 * Income, Coins, tolerance: Income / 10);
        Assert.Equal(timeAway, investments.GetOfflineInvestmentsAccumulatedDurationLeft());
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void A_window_that_was_put_away_and_comes_back_beside_another_one_has_earned_like_one_left_alone()
    {
        var investments = Invest();
        game.Run(1);
        game.Stage.SetFocus(false);
        game.Run(5);
        var timeAway = investments.GetOfflineInvestmentsAccumulatedDurationLeft();
        game.Stage.SetMinimised(true);
        game.Run(40);
        game.Stage.SetMinimised(false);
        game.Run(5);
        game.Stage.SetFocus(true);
        game.Run(1);
        Assert.Equal(timeAway - 40, investments.GetOfflineInvestmentsAccumulatedDurationLeft());
    }

    [Theory]
    [InlineData("a card")]
    [InlineData(nameof(SliceAndDice))]
    [InlineData(nameof(PowerBlender))]
    [InlineData(nameof(HornOfPlenty))]
    [InlineData(nameof(VipBreakfast))]
    [InlineData("the guide")]
    [InlineData("the window is put away")]
    public void Whatever_needs_the_player_stands_still_until_they_are_back(string what)
    {
        if (what == "the guide")
        {
            game.Dispose();
            game = TestGame.Unstarted();
            game.IsGuided = true;
            game.Open();
            game.RunUntil(() => game.IsReady);
        }
        Invest();
        game.Run(1);
        if (what == "a card")
            game.Tap("UpgradesTabBarItem/Button");
        else
            game.Get<IKitchenUpsManager>().KitchenUps.FirstOrDefault(kitchenUp => kitchenUp.GetType().Name == what)?.ActivateKitchenUp();
        game.Run(1);
        game.Stage.SetFocus(false);
        game.Stage.SetMinimised(what == "the window is put away");
        var before = (game.Stage.Time.UnscaledNow, Coins);
        game.Run(30, .1);
        Assert.Equal(before, (game.Stage.Time.UnscaledNow, Coins));
        game.Stage.SetMinimised(false);
        Assert.True(game.Get<Occupancy>().Has(Occupant.Elsewhere));
        game.Stage.SetFocus(true);
        game.Run(1);
        Assert.True(Coins > before.Coins);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void The_nap_is_seen_to_open_before_all_stands_still()
    {
        game.Stage.SetFocus(false);
        game.Run(200, .1);
        Assert.All(game.Find("SleepModePopup").GetAllInChildren<Group>(), group => Assert.Equal(1, group.Alpha));
        var now = game.Stage.Time.UnscaledNow;
        game.Run(10, .1);
        Assert.Equal(now, game.Stage.Time.UnscaledNow);
        Assert.Empty(game.Reports.Errors);
    }

    private IInvestmentsDataSource Invest()
    {
        var investments = game.Get<IInvestmentsDataSource>();
        investments.ChangeInvestmentOnlineCount(0, 100);
        return investments;
    }
}
