/*
 * Checks the tutorial's missions in a restaurant whose mission generator and tutorial progress are
 * bound by NewRestaurant. One test follows the target of a coin mission through earning and
 * spending. The other plays six missions in a row: Finish fulfils the current one, Restart carries
 * the saved missions into a new restaurant, and the reward is collected there.
 */
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Missions;

namespace Sizzlecrest.Tests.Tutorial;

public sealed class TutorialMissionsTests : IDisposable
{
    private readonly TestRestaurant restaurant = NewRestaurant();

    private MissionsManager Missions => restaurant.Get<MissionsManager>();

    /// <summary>
    /// Each call binds fresh progress data, so two restaurants share nothing but what a test hands
    /// over.
    /// </summary>
    private static TestRestaurant NewRestaurant() => new(replace: bind =>
    {
        bind.Instance(new TutorialProgressDataV1());
        bind.New<TutorialProgressManager>();
        bind.New<TutorialMissionGenerator>();
    });

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// The target is the sum rounded to tens, and a half goes to the even ten: 125 + 100 = 225
    /// becomes 220, while 135 + 100 = 235 becomes 240.
    /// </summary>
    [Theory]
    [InlineData(1234, 100, 1330)]
    [InlineData(125, 100, 220)]
    [InlineData(135, 100, 240)]
    [InlineData(0, 120, 120)]
    public void Targets_are_round_and_spent_coins_are_earned_again(double coins, double coinsToGain, double target)
    {
        restaurant.Open(coins);
        var mission = new TutorialReachCoinsMission(coinsToGain, 0, restaurant.Bank);
        mission.StartMission();
        Assert.Equal(target, mission.MissionTarget);
        restaurant.Bank.AddCoins(50);
        // With 1234 coins and a target of 1330, 96 are missing at first, 46 after earning 50, and
        // 66 after spending 20.
        Assert.Equal(target - coins - 50, mission.MissionProgressLeft, 6);
        restaurant.Bank.RemoveCoins(20);
        Assert.Equal(target - coins - 30, mission.MissionProgressLeft, 6);
        restaurant.Bank.AddCoins(mission.MissionProgressLeft);
        Assert.Equal(0, mission.MissionProgressLeft);
    }

    [Fact]
    public void Six_missions_follow_each_other_over_every_restart_and_pay_a_star_each()
    {
        restaurant.Open();
        var (current, kinds, told, stars) = (restaurant, new List<string>(), new List<string>(), 0d);
        for (var count = 0; count < 6; count++)
        {
            kinds.Add(current.Get<MissionsManager>().CurrentMission.GetType().Name);
            told.Add(current.Get<MissionsManager>().CurrentMission.GetDescription());
            Finish(current);
            Assert.True(current.Get<MissionsManager>().IsMissionCompleted, kinds[^1]);
            var next = Restart(current);
            // The first restaurant belongs to the field and goes in Dispose; the later ones have
            // to be disposed of here, after their missions have been saved.
            if (current != restaurant)
                current.Dispose();
            current = next;
            Assert.True(current.Get<MissionsManager>().IsMissionCompleted, $"{kinds[^1]} is forgotten");
            // Read after the restart, because the stars of the old bank do not come along.
            stars = current.Bank.Stars;
            current.Get<MissionsManager>().CollectReward();
            Assert.Equal(stars + 1, current.Bank.Stars);
        }
        Assert.Equal(
            [
                nameof(TutorialChopCoinsMission), nameof(TutorialOwnInvestmentOnlineMission), nameof(TutorialReachCoinsMission),
                nameof(OwnInvestmentsOfflineMission), nameof(TutorialReachCoinsMission), nameof(TutorialRaiseCheferyLevelMission),
            ], kinds);
        Assert.Equal(["Own an Espresso Machine", "Raise the offline level of your Espresso Machine"], told.Where(text => text.Contains("Espresso", StringComparison.Ordinal)));
        // After the sixth, the current mission comes from the list of MissionsGenerator.
        Assert.Contains(current.Get<MissionsManager>().CurrentMission, current.Get<MissionsGenerator>().GetMissionsList());
        Assert.Equal(1, current.Get<MissionsManager>().CurrentReward.Value);
        current.Dispose();
    }

    /// <summary>
    /// A kind of mission without a case is left unfinished, and the caller's check for completion
    /// then fails with its name.
    /// </summary>
    private static void Finish(TestRestaurant restaurant)
    {
        switch (restaurant.Get<MissionsManager>().CurrentMission)
        {
            case TutorialReachCoinsMission mission: restaurant.Bank.AddCoins(mission.MissionProgressLeft); break;
            case TutorialOwnInvestmentOnlineMission: restaurant.Investments.ChangeInvestmentOnlineCount(0, 1); break;
            case OwnInvestmentsOfflineMission:
                // Restart hands over missions only, so the investment is given anew before its
                // offline level is bought.
                restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
                restaurant.Investments.BuyOfflineInvestment(0);
                break;
            case TutorialRaiseCheferyLevelMission: restaurant.Chefery.UpgradeCheferyLevel(); break;
        }
    }

    private static TestRestaurant Restart(TestRestaurant restaurant)
    {
        var later = NewRestaurant();
        // Loaded before Open, so the restaurant already opens with the saved missions.
        later.Get<MissionsManager>().LoadMissionsData(restaurant.Get<MissionsManager>().SaveMissionsData());
        // All coins have been spent meanwhile.
        return later.Open();
    }
}
