/*
 * Plays whole games to check that a reward counted in seconds of income pays the coins its button
 * names, and that travelling doesn't lose the reward of a call. The constructor opens a game with
 * a fixed pot reward and a thousand investments. Offer leads up to the collect button of one giver
 * and returns the reward's seconds; the test multiplies them by Income, switches a boost, taps and
 * compares with Paid. Await comes before any waiting, as it pauses the countdowns of the other
 * events. WatchAdvert and TapPhone bring the calls for both tests.
 */
using System.Numerics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

/// <summary>Seconds of income, which a button names in coins.</summary>
public sealed class NamedRewardsTests : IDisposable
{
    private readonly TestGame game = TestGame.Unstarted();

    public NamedRewardsTests()
    {
        // The smallest and the largest multiplier are both 30, so a pot holds 30 seconds of
        // income, which the bonus of 2 makes 60. Other paths are answered with null.
        game.Backend.Answer = path => path.EndsWith("whatscooking", StringComparison.Ordinal)
            ? """{"doubleSkipCostInStars": 2, "bonusMultiplier": 2, "modifiersData": {"boilingCoinsData": {"chance": 1, "minMultiplier": 30, "maxMultiplier": 30, "multiplierStep": 30}}}"""
            : null;
        game.HasPots = true;
        game.Open();
        game.RunUntil(() => game.IsReady);
        // With no income, worth and Paid would both be zero and the comparisons would prove
        // nothing.
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 1000);
    }

    /// <summary>
    /// Read anew at each use, so it moves when a boost begins or ends. A worth that has to outlast
    /// such a change must be kept in a variable.
    /// </summary>
    private double Income => game.Get<IInvestmentsDataSource>().RealOnlineInvestmentsIncome;

    /// <summary>
    /// Adds up what was reported under the name of boiling coins instead of reading the bank, so
    /// coins told under another name don't count.
    /// </summary>
    private double Paid => game.Reports.Resources.Where(told => told.ItemId == nameof(ModifierType.BoilingCoins)).Sum(told => told.Amount);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("mission", "MissionCompletedPopup/CollectButton")]
    [InlineData("call", "PhoneCallRewardPopup/CollectButton")]
    [InlineData("microwave", "Congratulations/Claim")]
    [InlineData("doubled pot", "DoubledRewardPopup/CollectButton")]
    public void What_is_named_is_paid_also_if_a_boost_begins_or_ends_meanwhile(string giver, string button)
    {
        foreach (var isBoosted in (bool[])[false, true])
        {
            var boost = game.Get<IModifiersFactory>().CreateModifier(RewardRows.InvestmentsIncome(600, MultiplicationSource.Cloche))!;
            var seconds = Offer(giver, () =>
            {
                if (isBoosted)
                    boost.StartUsingModifier();
            });
            game.Run(1);
            // Income still has the state in which the button was named. If 60 seconds meet an
            // income of 5, worth is 300 and has to stay 300 after the switch below.
            var worth = seconds * Income;
            Assert.Contains(InlineButtonRewardDescription.GetInlineTagForModifier(ModifierType.BoilingCoins, worth), game.TextOf(button));
            // Switch the boost between naming and tapping. A payment worked out only at the tap
            // would use the changed income and miss worth.
            if (isBoosted)
                boost.EndUsingModifier();
            else
                boost.StartUsingModifier();
            game.Reports.Events.Clear();
            game.Tap(button);
            game.Run(4);
            // The third argument is a double and so a tolerance, here a millionth of the worth.
            Assert.Equal(worth, Paid, worth / 1e6);
            // Ends what the unboosted pass began above, or the next pass would start with it. In
            // the boosted pass the boost has been ended before, so ending has to bear repetition.
            boost.EndUsingModifier();
            game.Run(1);
        }
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData(ModifierType.BoilingCoins)]
    [InlineData(ModifierType.CutValue)]
    public void A_call_whose_advert_was_watched_is_paid_before_the_plane_leaves(ModifierType kind)
    {
        Await("PC");
        game.Get<TravelAgency>().UnlockTraveling();
        game.Tap("TravelUnlockedPopup/Button");
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        var reward = WatchAdvert(kind);
        game.Tap("TravelButton");
        game.Run(1);
        game.Reports.Events.Clear();
        game.TapText("USA");
        // No time runs between the tap on the country and this check, so the tap itself has to
        // pay. The 1 is an int and asks for equality to one decimal place, not for a tolerance.
        if (kind == ModifierType.BoilingCoins)
            Assert.Equal(reward.Value * Income, Paid, 1);
        // Nobody begins a boost that stays behind.
        Assert.False(game.Get<CoffeeTimePopupViewModel>().IsActive);
        // The scene has to come before its absence means anything; waiting only for it to be gone
        // would end before the flight.
        game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is not null);
        game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is null);
        game.Run(1);
        game.TapWorld(default);
        game.Run(1);
        // A chop boost shows its popup only now, after the journey. Coins were paid before it and
        // open none.
        Assert.Equal(kind == ModifierType.CutValue, game.Get<CoffeeTimePopupViewModel>().IsActive);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>Plays until something is to be collected that is worth some seconds of income.</summary>
    /// <param name="giver">Who hands it out.</param>
    /// <param name="begin">What happens just before its worth is named.</param>
    /// <returns>The seconds.</returns>
    private double Offer(string giver, Action begin)
    {
        // Missions and the microwave wait for no countdown, so they pass an empty label.
        Await(giver switch { "call" => "PC", "doubled pot" => "WC", _ => "" });
        switch (giver)
        {
            case "mission":
                var missions = game.Get<MissionsManager>();
                while (missions is not { CurrentMission: BuyInvestmentsMission, CurrentReward: BoilingCoinsModifier })
                    missions.SkipMission();
                // This meets the mission and raises the income too. The caller reads Income after
                // Offer has returned, so the worth takes that in.
                game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(((BuyInvestmentsMission)missions.CurrentMission).InvestmentToBuyID, 1000);
                begin();
                game.Get<MissionCompletedPopupViewModel>().OpenPopup();
                return missions.CurrentReward.Value;
            case "call":
                var reward = WatchAdvert(ModifierType.BoilingCoins);
                begin();
                TapPhone();
                return reward.Value;
            case "microwave":
                var microwave = game.Get<MicrowavePopupViewModel>();
                // Which spin brings coins isn't known beforehand, so begin runs before each one
                // and may start the same boost repeatedly. An unwanted reward is applied and its
                // popups closed before the next spin.
                while (microwave.ChosenReward is not BoilingCoinsModifier)
                {
                    microwave.ApplyModifier();
                    game.ClosePopups();
                    begin();
                    microwave.OpenPopup();
                    microwave.Spin(MicrowaveSpinType.Free);
                }
                game.Run(4);
                return microwave.ChosenReward.Value;
            default:
                game.RunUntil(() => game.Stage.Find("Pots") is not null, atMost: 250);
                game.Run(1.5);
                begin();
                game.StrokePot(0, new(10, 90));
                game.RunUntil(() => game.Stage.Find("Bonus") is not null);
                game.Run(2);
                game.Tap("FreeButton");
                game.RunUntil(() => game.Stage.Find("DoubledRewardPopup") is not null);
                // The backend's 30 seconds times its bonusMultiplier of 2.
                return 60;
        }
    }

    /// <summary>Nothing else comes by itself.</summary>
    private void Await(string label)
    {
        // The named countdown gets false and so runs again even if an earlier Await had paused it.
        foreach (var countdown in game.Get<Occupancy>().Countdowns)
            countdown.TriggerPause(countdown.Label != label);
    }

    /// <summary>Answers calls until one offers this, whose reward waits at the phone afterwards.</summary>
    private Modifier WatchAdvert(ModifierType wish)
    {
        var call = game.Get<PhoneCallPopupViewModel>();
        // A reward counts only while its call is open. Calls with another reward are closed, and
        // the phone is awaited again.
        while (!call.IsActive || call.Reward.ModifierType != wish)
        {
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
            game.Run(2);
            TapPhone();
        }
        call.CreateViewModelForAcceptButton().OnTap();
        // The card must be seen first, or its absence before the advert would pass for the end of
        // it.
        game.RunUntil(() => game.Stage.Find("PretendAdvertCard") is not null);
        game.RunUntil(() => game.Stage.Find("PretendAdvertCard") is null);
        game.Run(1);
        return call.Reward;
    }

    /// <summary>
    /// A watched call needs this twice: once to answer, and once after the advert to open the
    /// reward.
    /// </summary>
    private void TapPhone()
    {
        game.RunUntil(() => game.Stage.Find("Telephone") is not null, atMost: 120);
        game.Run(1.2);
        game.TapWorld(game.Find("Telephone").Position + new Vector2(0, 70));
        game.Run(1);
    }
}
