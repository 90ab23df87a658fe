using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Events;

public sealed class MicrowaveTests : IDisposable
{
    private const double Cooldown = 14400;
    private readonly MicrowaveData rules = new()
    {
        Odds = [.3f, .4f, 0],
        SpinsData =
        [
            Spin("Free", new() { Id = "free", Currency = "time", Amount = Cooldown }, ("StarsReward", 2), ("StarsReward", 2), ("BoilingCoins", 5)),
            Spin("Chef", new() { Id = "chef", Currency = "stars", Amount = 3 }, ("StarsReward", 7.9f)),
        ],
    };

    private TestRestaurant? opened;

    private TestRestaurant Restaurant => opened ??= new TestRestaurant(replace: bind => bind.Instance(rules));

    private MicrowaveManager Manager => Restaurant.Get<MicrowaveManager>();

    private MicrowavePopupViewModel Popup => Restaurant.Get<MicrowavePopupViewModel>();

    public void Dispose() => opened?.Dispose();

    private static MicrowaveSpinData Spin(string type, PriceData price, params (string Type, float Value)[] rewards) => new()
    {
        NameTag = "MICROWAVE/SPINS/FREE",
        IconPath = "Menu/Upgrades/Microwave/spin_free",
        SpinType = type,
        PriceData = price,
        RewardsData = [.. rewards.Select(reward => new MicrowaveRewardData { RewardType = reward.Type, Value = reward.Value, IconName = "icon_star" })],
    };

    private MicrowaveSpinCellViewModel Cell(MicrowaveSpinType type) => Popup.CreateSpinCellViewModels()[(int)type];

    [Fact]
    public void A_spin_ends_with_its_reward_which_is_paid_once()
    {
        Restaurant.Open(stars: 10);
        Popup.OpenPopup();
        var (free, chef) = (Cell(MicrowaveSpinType.Free), Cell(MicrowaveSpinType.Chef));
        free.OnTap();
        Assert.Equal(["x2", "x2", "5s", "x2"], Popup.Reel.Take(4).Select(slot => slot.Amount));
        Assert.Equal((22, "x2"), (Popup.Reel.Count, Popup.Reel[^1].Amount));
        chef.OnTap();
        Popup.HidePopup();
        Assert.Equal((10, true), (Restaurant.Bank.Stars, Popup.IsActive));

        Popup.ApplyModifier();
        Popup.ApplyModifier();
        Assert.Equal(12, Restaurant.Bank.Stars);
        free.OnTap();
        Assert.False(Popup.IsLocked);
        Assert.EndsWith("4h 0m", free.ButtonLabelText.Value);
        chef.OnTap();
        Assert.Equal(9, Restaurant.Bank.Stars);
        Restaurant.Popups.CloseAllActivePopups(null);
        Assert.Equal((11, false), (Restaurant.Bank.Stars, Popup.IsActive));
        Assert.Equal(["Microwave:Spin:Free", "Microwave:Spin:Chef"], Restaurant.Reports.Events.OfType<MicrowaveSpinAnalyticsEvent>().Select(told => told.EventName));
        Assert.Empty(Restaurant.Reports.Errors);
    }

    [Fact]
    public void A_paid_spin_that_is_delivered_late_takes_nothing_away()
    {
        Restaurant.Open(stars: 3);
        Popup.Spin(MicrowaveSpinType.Free);
        Restaurant.Transactions.MakeTransaction(new TransactionItemData(Manager.Spins[1].Price, "", "", TransactionSource.Menu));
        Assert.Equal((2, true, true), (Restaurant.Bank.Stars, Popup.IsActive, Popup.SpinInProgress));
        Popup.ApplyModifier();
        Assert.Equal(4, Restaurant.Bank.Stars);
    }

    [Fact]
    public void A_reward_that_was_not_collected_is_there_after_a_restart()
    {
        var reward = Restaurant.ModifiersFactory.CreateModifier(RewardRows.Stars(5))!;
        Manager.LoadMicrowaveData(new(100, MicrowaveInProgress: true, reward.Save()));
        Restaurant.Open();
        Restaurant.Run(.9);
        Assert.False(Popup.IsActive);
        Restaurant.Run(.2);
        Assert.Equal((true, false), (Popup.IsActive, Popup.SpinInProgress));
        Popup.Spin(MicrowaveSpinType.Free);
        Popup.HidePopup();
        Assert.Equal((0, 5), (Restaurant.Bank.Stars, Manager.SaveMicrowaveData().ChosenModifier!.Value));
        Popup.OpenPopup();
        Popup.ApplyModifier();
        Assert.Equal((5, "Audio/SFXMedium/platter_stars"), (Restaurant.Bank.Stars, Restaurant.Audio.Effects[^1]));
        Assert.Null(Manager.SaveMicrowaveData().ChosenModifier);
    }

    [Theory]
    [InlineData(30, 70)]
    [InlineData(150, 0)]
    public void The_free_spin_comes_back_while_the_player_is_away(double away, double left)
    {
        var now = Restaurant.InternalTimer.CurrentDateTime;
        Manager.LoadMicrowaveData(new(100, MicrowaveInProgress: false, null));
        Restaurant.Clock.LoadSharedTimeData(new(0, now.AddSeconds(-away)));
        Restaurant.Open();
        Assert.Equal(left, Manager.TimeLeftToFreeSpin, 1d);
        var asked = Restaurant.Get<MicrowaveNotificationsProvider>().GetRequestedNotifications();
        Assert.Equal(left > 0 ? 1 : 0, asked.Count);
        Assert.All(asked, request => Assert.Equal(left, (request.DeliveryTime - now).TotalSeconds, 1d));
    }

    [Fact]
    public void The_table_says_what_may_come_and_bad_rules_leave_only_their_spin_out()
    {
        rules.SpinsData[0].RewardsData[1] = Spin("", new(), ("CutValue", 20)).RewardsData[0];
        rules.SpinsData.Add(Spin("Gilded", new() { Id = "gilded", Currency = "pebbles" }, ("StarsReward", 1)));
        var odds = Restaurant.Open().Get<MicrowaveOddsViewModel>();
        Assert.Equal(["1:3 2 star", "1:2 x20 cut_value", "- 5s boiling_coins"], odds.Rows.Select(row => $"{row.Odds} {row.Free.Replace("<sprite name=", "").Replace(">", "")}"));
        Assert.Equal(4, odds.HoursToFreeSpin);
        Assert.Equal(2, Manager.Spins.Count);
        Assert.Single(Restaurant.Reports.Errors, error => error.StartsWith("Spin left out"));
    }

    [Fact]
    public void In_the_game_the_reel_stops_after_three_seconds_and_a_restart_brings_the_reward_back()
    {
        using var device = new FakeDevice();
        using (var game = TestGame.Unstarted(device))
        {
            // A spin without a picture opens, too.
            var sound = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "microwave.json"));
            game.Backend.Answer = path => path == "api/v1/rules/microwave" ? sound.Replace("\"IconPath\": \"Menu/Upgrades/Microwave/spin_free\",", "") : null;
            game.Open();
            game.RunUntil(() => game.IsReady);
            Assert.Null(game.Get<IMicrowaveManager>().Spins[0].Icon);
            game.Get<MicrowavePopupViewModel>().OpenPopup();
            game.Run(1);
            game.Tap("Spintime/Button");
            game.Run(2.9);
            Assert.DoesNotContain("PING", game.Texts);
            game.Run(.3);
            Assert.Contains("PING", game.Texts);
            Assert.True(game.Get<IGameSaving>().Save());
        }
        using var again = TestGame.New(device);
        again.Run(2);
        Assert.Contains("PING", again.Texts);
        again.Tap("Claim");
        again.Run(.5);
        Assert.DoesNotContain("PING", again.Texts);
        Assert.False(again.Get<MicrowavePopupViewModel>().IsLocked);
        Assert.Empty(again.Reports.Errors);
    }
}
