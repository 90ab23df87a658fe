/*
 * Checks how missions choose their targets, follow progress, pay, survive a save and give way to
 * the next one. The class takes the place of the chef and the serving platters, so tests push
 * chops, coins, cloches and stars through its subjects. Tests of a single kind bring the
 * restaurant to a state with Reach and begin a mission with Start. The others play through the
 * MissionsManager, often with Finish, which does what the current mission wants. Saved missions
 * are loaded into a second restaurant before it opens.
 */
using System.Globalization;
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Progress;

public sealed class MissionsTests : IChef, IServingPlatterManager, IDisposable
{
    private readonly Subject<Unit> chops = new();
    private readonly Subject<double> earnedCoins = new();
    private readonly Subject<Unit> cloches = new();
    private readonly Subject<double> stars = new();
    private readonly TestRestaurant restaurant;

    public MissionsTests() => restaurant = new(replace: bind =>
    {
        bind.Instance<IChef>(this);
        bind.Instance<IServingPlatterManager>(this);
        // The limit of 20 stars decides the target in the test of targets: with 19 already earned,
        // only 1 can still be asked for.
        bind.Instance(new Rules { dailyStarsLimit = 20, sleepModeCooldown = 600 });
    });

    public IObservable<Unit> ClocheOpenedStream => cloches;

    public IObservable<double> StarsFromClocheStream => stars;

    public Vector2 CurrentPlatterPosition => default;

    public bool VipBreakfastInProgress => false;

    public IObservable<double> MoneyFromTapAddedStream => earnedCoins;

    public IObservable<Unit> ChopStream => chops;

    public IObservable<int> TapOnChefStream => Observable.Never<int>();

    public IObservable<bool> ChopFastStream => Observable.Never<bool>();

    private MissionsManager Missions => restaurant.Get<MissionsManager>();

    /// <summary>
    /// These are the generator's own missions, so a history changed through this list also changes
    /// what the generator draws next.
    /// </summary>
    private IReadOnlyList<Mission> Kinds => restaurant.Get<MissionsGenerator>().GetMissionsList();

    void IServingPlatterManager.CommenceVipBreakfast(int numberOfCloches) { }

    public void Dispose() => restaurant.Dispose();

    /// <summary>What the current mission is about.</summary>
    private int Investment => (Missions.CurrentMission as BuyInvestmentsMission)?.InvestmentToBuyID ?? ((OwnInvestmentsMission)Missions.CurrentMission).InvestmentToOwnID;

    /// <summary>
    /// Levels are only ever raised, so a lower level than the present one does nothing. Units are
    /// added on each call: a second call with the same number gives a second unit of each, and 0
    /// leaves the investments alone.
    /// </summary>
    private void Reach(int cheferyLevel, int investments)
    {
        while (restaurant.Chefery.CheferyLevel < cheferyLevel)
            restaurant.Chefery.UpgradeCheferyLevel();
        for (var id = 0; id < investments; id++)
            restaurant.Investments.ChangeInvestmentOnlineCount(id, 1);
    }

    /// <summary>
    /// Starts the generator's mission directly, past the MissionsManager, so it doesn't become the
    /// current mission there. Single makes the test fail when a kind is missing or there twice.
    /// </summary>
    private T Start<T>() where T : Mission
    {
        var mission = Kinds.OfType<T>().Single();
        Assert.True(mission.MissionIsPossible());
        mission.StartMission();
        return mission;
    }

    [Theory]
    [InlineData(1, 1, 210)]
    [InlineData(5, 2, 483)]
    [InlineData(11, 2, 904)]
    [InlineData(5, 5, 840)]
    public void Better_chefs_are_asked_for_more_taps(int level, int investments, double taps)
    {
        restaurant.Open();
        Reach(level, investments);
        // The larger demand counts. Level 5 with two investments asks for 483 taps, but five
        // investments ask for 210 * (5 - 1) = 840 and win over the level.
        Assert.Equal(taps, Start<TapMission>().MissionTarget);
        // The chefery level enters here only through the coins for one tap. With one or two
        // investments the factor stays at 1, so the target never falls below 210 chops.
        Assert.Equal(restaurant.Chefery.CoinsPerTapWithOnlyConstantMultipliers * 210 * Math.Max(1, investments - 1), Start<ChopMission>().MissionTarget);
    }

    [Fact]
    public void A_mission_for_coins_ends_with_the_last_chop_that_it_asks_for()
    {
        restaurant.Open();
        // Eight investments make the factor 7, hence the 210 * 7 = 1470 chops in the loop below.
        Reach(1, 8);
        for (var level = 1; level <= 75; level += 2)
        {
            Reach(level, 0);
            // Read again in each round, since the level and the restorations added below change
            // what a chop brings.
            var chop = restaurant.Chefery.CoinsPerTapWithOnlyConstantMultipliers;
            var mission = Start<ChopMission>();
            for (var left = 210 * 7; left > 0; left--)
            {
                // Adding up 1470 values of type double can end slightly beside the exact product.
                // The mission may neither be over one chop early nor stay open after the last one
                // because of that.
                Assert.True(mission.MissionProgressLeft > 0, $"level {level}: over, with {left} chops to go");
                earnedCoins.OnNext(chop);
            }
            Assert.True(mission.MissionProgressLeft == 0 && mission.Share >= 1, $"level {level}: goes on after the last chop");
            // The next round starts the same mission object again, so this one has to be stopped
            // first.
            mission.AbortMission();
            // One more restoration for each level.
            restaurant.Multipliers.AddMultiplier(new(.2, MultiplicationSource.Restoration, MultiplicationTarget.OnlineIncomeAndCutValue, MultiplicatorType.Permanent));
        }
    }

    [Fact]
    public void Targets_stay_within_reach()
    {
        restaurant.Open();
        Reach(11, 3);
        // Targets are drawn at random, so a single draw would prove little.
        for (var draw = 0; draw < 200; draw++)
        {
            var owned = restaurant.Investments.GetOnlineInvestmentsCount(2);
            var own = Start<OwnInvestmentsMission>();
            Assert.Contains(own.InvestmentToOwnCount, new[] { 2, 4, 6, 8 });
            // The mission names the count to own, while its target is what is still missing. With
            // 1 owned and 4 asked for, the target is 3. It concerns investment 2, the last of the
            // three owned.
            Assert.Equal((2, own.InvestmentToOwnCount - owned), (own.InvestmentToOwnID, own.MissionTarget));
            // Range takes a count, so this allows 7 to 18.
            Assert.Contains(Start<OpenPlattersMission>().MissionTarget, Enumerable.Range(7, 12).Select(count => (double)count));
            Assert.Contains(Start<RaiseCheferyLevelMission>().MissionTarget, new[] { 1d, 2 });
            Assert.Contains(Start<BuyInvestmentsMission>().MissionTarget, new[] { 2d, 4, 6 });
        }
        // Of the investments 0 to 2 there is one each, so the one to buy is the next in line.
        Assert.Equal(3, Start<BuyInvestmentsMission>().InvestmentToBuyID);
        stars.OnNext(19);
        Assert.Equal(1, Start<UnclocheStarsMission>().MissionTarget);
        // Together with the one already owned this makes 8, the highest count the mission ever
        // asks for, so nothing is left to demand.
        restaurant.Investments.ChangeInvestmentOnlineCount(2, 7);
        Assert.False(Kinds.OfType<OwnInvestmentsMission>().Single().MissionIsPossible());
    }

    [Fact]
    public void Units_count_however_many_come_at_once()
    {
        restaurant.Open();
        var mission = Start<BuyInvestmentsMission>();
        // Two units in one change count as two. The unit of another investment that follows counts
        // for nothing.
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 2);
        restaurant.Investments.ChangeInvestmentOnlineCount(1, 1);
        Assert.Equal(2, mission.MissionProgress);
        // Losing a unit doesn't take back progress that was made.
        restaurant.Investments.ChangeInvestmentOnlineCount(0, -1);
        Assert.Equal(2, mission.MissionProgress);
    }

    /// <summary>The strip, the popup's text and bar, and the card of what is bought.</summary>
    [Theory]
    [InlineData(MissionType.OwnInvestments, 3, "Own Free-Range Chicken Farm x{0}")]
    [InlineData(MissionType.BuyInvestments, 3, "Buy Breadstick Factory x{0}")]
    [InlineData(MissionType.BuyInvestments, 25, "Own Truffle Company x{0}")]
    [InlineData(MissionType.RaiseCheferyLevel, 3, "Raise your chefery to level {0}")]
    public void A_mission_has_one_number_wherever_it_is_told(MissionType type, int investments, string text)
    {
        restaurant.Open();
        Reach(4, investments);
        // A target below 2 is passed over, because the single step taken further down would
        // complete the mission before the second check.
        while (Missions.CurrentMission.MissionType != type || Missions.CurrentMission.MissionTarget < 2)
        {
            // The way to the next level opens when all else is done.
            if (type == MissionType.RaiseCheferyLevel)
                Missions.CurrentMission.UpdateMissionHistory();
            Missions.SkipMission();
        }
        // The goal is the number to be reached on the card, not the number still missing. At level
        // 4 with a target of 2 it is 6, and the bar goes from 4 / 6 to 5 / 6. It is worked out
        // once, before the step, since it must not move with the progress.
        var goal = OnCard(restaurant) + Missions.CurrentMission.MissionTarget;
        Check(restaurant);
        if (type == MissionType.RaiseCheferyLevel)
            restaurant.Chefery.UpgradeCheferyLevel();
        else
            restaurant.Investments.ChangeInvestmentOnlineCount(Investment, 1);
        Check(restaurant);

        using var later = new TestRestaurant();
        // The mission alone isn't enough: its texts and bar depend on the counts and the level, so
        // all three are loaded, and all before the opening.
        later.Get<MissionsManager>().LoadMissionsData(Missions.SaveMissionsData());
        later.InvestmentsManager.LoadInvestmentsData(restaurant.InvestmentsManager.SaveInvestmentsData());
        later.Chefery.LoadCheferyData(restaurant.Chefery.Save());
        later.Open();
        Check(later);

        void Check(TestRestaurant restaurant)
        {
            // The parameter hides the field of the same name, which lets the same checks run on
            // the restaurant that was loaded.
            var mission = restaurant.Get<MissionsManager>().CurrentMission;
            Assert.Equal(string.Format(CultureInfo.InvariantCulture, text, goal), mission.GetDescription());
            Assert.EndsWith($"{goal}", mission.GetInfoHUD());
            Assert.Equal($"{OnCard(restaurant)} / {goal}", restaurant.Get<MissionPopupViewModel>().ProgressText);
            Assert.Equal(OnCard(restaurant) / goal, mission.Share);
        }

        // The investment is taken from the mission of the first restaurant, also when the count is
        // read from the later one.
        double OnCard(TestRestaurant restaurant) =>
            type == MissionType.RaiseCheferyLevel ? restaurant.Chefery.CheferyLevel : restaurant.Investments.GetOnlineInvestmentsCount(Investment);
    }

    [Fact]
    public void The_bar_gets_on_while_the_balance_grows_with_every_frame()
    {
        var bar = new SceneObject("Bar").With<Slider>(out var slider).With<MissionSliderController>(out var mover);
        mover.FillSlider = slider;
        restaurant.Stage.Scenes.Lasting.Add(bar);
        // A new value arrives with every frame, before the bar can have finished moving to the
        // last one.
        for (var progress = .5f; progress < .6f; progress += .01f)
        {
            mover.SetProgress(progress);
            restaurant.Run(.02);
        }
        // The last progress set is close to .6. A bar that began its movement anew with each value
        // would hang further behind than .02.
        Assert.InRange(slider.Value, .58f, .61f);
    }

    [Fact]
    public void A_mission_pays_what_it_promised_and_the_next_one_follows()
    {
        restaurant.Open();
        var told = new List<double>();
        Missions.MissionProgressChangeStream.Subscribe(told.Add);
        // The first mission is there from the opening on, but isn't reported as started. The
        // starts counted below therefore come from the missions that follow a reward.
        Assert.DoesNotContain(restaurant.Reports.Events, told => told is MissionStartAnalyticsEvent);
        for (var count = 1; count <= 30; count++)
        {
            var mission = Missions.CurrentMission;
            Assert.InRange(mission.MissionTarget, 1, double.MaxValue);
            Assert.NotEqual("", mission.GetDescription() + mission.GetInfoHUD());
            Finish();
            // The last share told must be full as well, otherwise the bar would stop short of its
            // end.
            Assert.True(Missions.IsMissionCompleted && told[^1] >= 1, $"{mission.MissionType} isn't completed");
            var reward = Missions.CurrentReward;
            restaurant.Run(.1);
            // Sounds from finishing the mission are dropped, so the count below covers the
            // collecting alone.
            restaurant.Audio.Effects.Clear();
            Missions.CollectReward();
            // Boiling coins and stars are paid with one platter sound, other rewards with none.
            Assert.Equal(
                reward.ModifierType is ModifierType.BoilingCoins or ModifierType.StarsReward ? 1 : 0, restaurant.Audio.Effects.Count(path => path.Contains("platter_")));
            Assert.False(Missions.IsMissionCompleted);
            Assert.NotSame(reward, Missions.CurrentReward);
            Assert.NotEqual(mission.MissionType, Missions.CurrentMission.MissionType);
            // Nobody collects twice.
            Missions.CollectReward();
            // Still the number of rounds after the second call, so that call claimed nothing.
            Assert.Equal(count, restaurant.Reports.Events.Count(told => told is MissionRewardClaimAnalyticsEvent));
            Assert.Equal(count, restaurant.Reports.Events.Count(told => told is MissionStartAnalyticsEvent));
        }
        Assert.Equal(30, restaurant.Reports.Events.Count(told => told is MissionCompleteAnalyticsEvent));
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_finished_mission_that_waits_is_told_of_once()
    {
        restaurant.Open();
        Finish();
        using var later = new TestRestaurant();
        // The completion is saved with the mission. The later restaurant finds it finished and
        // must not report it a second time.
        later.Get<MissionsManager>().LoadMissionsData(Missions.SaveMissionsData());
        later.Open();
        Assert.True(later.Get<MissionsManager>().IsMissionCompleted);
        Assert.Single(restaurant.Reports.Events.OfType<MissionCompleteAnalyticsEvent>());
        Assert.Empty(later.Reports.Events.OfType<MissionCompleteAnalyticsEvent>());
    }

    /// <summary>Does what the current mission asks for.</summary>
    private void Finish()
    {
        // The limit ends the loop when a mission makes no progress, and the caller's check then
        // fails instead of the test hanging.
        for (var step = 0; !Missions.IsMissionCompleted && step < 5000; step++)
        {
            // Read again at each step. A kind of mission without a case here does nothing and runs
            // into the limit.
            switch (Missions.CurrentMission)
            {
                case TapMission: chops.OnNext(Unit.Default); break;
                // A third of the target for each step, so the mission passes through partial
                // progress before it ends.
                case ChopMission mission: earnedCoins.OnNext(mission.MissionTarget / 3); break;
                case BuyInvestmentsMission mission: restaurant.Investments.ChangeInvestmentOnlineCount(mission.InvestmentToBuyID, 1); break;
                case OwnInvestmentsMission mission: restaurant.Investments.ChangeInvestmentOnlineCount(mission.InvestmentToOwnID, 1); break;
                case RaiseCheferyLevelMission: restaurant.Chefery.UpgradeCheferyLevel(); break;
                case OpenPlattersMission: cloches.OnNext(Unit.Default); break;
                case UnclocheStarsMission: stars.OnNext(1); break;
                case RestoreMission: restaurant.Get<IRestorationManager>().Restore(startOver: false); break;
            }
        }
    }

    [Fact]
    public void The_way_to_the_next_level_opens_when_all_else_is_done()
    {
        restaurant.Open();
        var generator = restaurant.Get<MissionsGenerator>();
        var others = Kinds.Where(mission => mission is not RaiseCheferyLevelMission).ToList();
        // The chance grows with what the other missions have behind them: 0 at first, .5 when each
        // was finished once, 1 after three times each.
        Assert.Equal(0, generator.CheferyMissionChance);
        others.ForEach(mission => mission.UpdateMissionHistory());
        Assert.Equal(.5f, generator.CheferyMissionChance, 1e-5f);
        others.ForEach(mission => mission.UpdateMissionHistory());
        others.ForEach(mission => mission.UpdateMissionHistory());
        Assert.Equal(1, generator.CheferyMissionChance, 1e-5f);
        // With a chance of 1 no luck is involved. Null stands for no mission before this one.
        Assert.IsType<RaiseCheferyLevelMission>(generator.GetNextMission(null));

        // Nothing is left but what the mission before forbids.
        others.ForEach(mission => mission.SetNewMissionHistory());
        // OwnInvestments is the one kind left unfinished, and it may not follow the BuyInvestments
        // mission passed in below. The chefery mission is then the only one to give.
        foreach (var mission in others.Where(mission => mission is not OwnInvestmentsMission))
            for (var finish = 0; finish < 3; finish++)
                mission.UpdateMissionHistory();
        Assert.IsType<RaiseCheferyLevelMission>(generator.GetNextMission(others.OfType<BuyInvestmentsMission>().Single()));
    }

    [Fact]
    public void On_the_last_level_restorations_are_asked_for_again_and_again()
    {
        restaurant.Open();
        Reach(75, 25);
        var generator = restaurant.Get<MissionsGenerator>();
        var drawn = new List<Mission>();
        for (var draw = 0; draw < 300; draw++)
        {
            // The list is empty at the first draw, so LastOrDefault gives null, as for a player
            // without a mission before.
            drawn.Add(generator.GetNextMission(drawn.LastOrDefault()));
            // Counts each drawn mission as finished, so the histories fill up and the generator
            // has to start over with them.
            drawn[^1].UpdateMissionHistory();
        }
        Assert.DoesNotContain(drawn, mission => mission is RaiseCheferyLevelMission);
        // Across 300 draws, 150 would be every second mission. The lower bound shows that
        // restorations come back instead of being used up after a few.
        Assert.InRange(drawn.Count(mission => mission is RestoreMission), 20, 150);
    }

    [Fact]
    public void Whoever_starts_over_is_still_paid_for_a_finished_mission_and_any_other_begins_anew()
    {
        restaurant.Open();
        Reach(75, 3);
        while (Missions.CurrentMission is not RestoreMission)
            Missions.SkipMission();
        // Starting over is itself a restoration, so it completes this mission instead of replacing
        // it.
        restaurant.Get<IRestorationManager>().Restore(startOver: true);
        Assert.True(Missions.CurrentMission is RestoreMission && Missions.IsMissionCompleted);
        Assert.InRange(Missions.CurrentReward.Value, 3, 5);
        Missions.CollectReward();

        Finish();
        // The mission is finished but its reward isn't collected yet. Both must be the same after
        // the restart and the reset.
        var (finished, reward) = (Missions.CurrentMission, Missions.CurrentReward);
        restaurant.Get<IRestorationManager>().Restore(startOver: true);
        restaurant.ProgressReset.ResetProgress();
        Assert.Equal((finished, reward, true), (Missions.CurrentMission, Missions.CurrentReward, Missions.IsMissionCompleted));
        Missions.CollectReward();

        // This mission isn't finished, so the restart drops it. The old object is left with a
        // target of 0.
        var before = Missions.CurrentMission;
        restaurant.Get<IRestorationManager>().Restore(startOver: true);
        Assert.NotSame(before, Missions.CurrentMission);
        Assert.Equal((0, 4), (before.MissionTarget, Missions.AvailableMissionSkips));
    }

    [Fact]
    public void Saved_missions_go_on_and_what_cannot_be_read_is_replaced()
    {
        restaurant.Open();
        while (Missions.CurrentMission is not BuyInvestmentsMission)
            Missions.SkipMission();
        // One unit of progress, so that the save holds a mission under way and not one just begun.
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
        var saved = Missions.SaveMissionsData();
        var (text, left, reward) = (Missions.CurrentMission.GetDescription(), Missions.CurrentMission.MissionProgressLeft, Missions.CurrentReward);

        using (var later = new TestRestaurant())
        {
            later.Get<MissionsManager>().LoadMissionsData(saved);
            later.Open();
            var missions = later.Get<MissionsManager>();
            Assert.Equal((text, left), (missions.CurrentMission.GetDescription(), missions.CurrentMission.MissionProgressLeft));
            // The loaded reward is another object, so its kind and value are compared.
            Assert.Equal((reward.ModifierType, reward.Value), (missions.CurrentReward.ModifierType, missions.CurrentReward.Value));
        }

        // A mission of another set, and one without a target.
        var country = saved.CountryMissionsData[Country.italy];
        var broken = country.MissionsData.Select(mission =>
            new MissionSaveLoadDataV1(mission.MissionTarget, 0, mission.MissionType, [0, 0, 0], 0, [1, 2, 3, 4])).ToList();
        using var other = new TestRestaurant();
        // The reward is taken over as it was, and only the missions can't be used.
        other.Get<MissionsManager>().LoadMissionsData(new(new() { [Country.italy] = new(country.RewardData, broken) }, 0));
        other.Open();
        // Loading must not fail on such data, and the mission in its place needs a target that can
        // be worked for.
        Assert.InRange(other.Get<MissionsManager>().CurrentMission.MissionTarget, 1, double.MaxValue);
    }

    [Fact]
    public void Stars_count_for_the_missions_of_all_countries_and_other_missions_wait()
    {
        // Five stars to earn, one of them already there. This local hides the subject of the same
        // name, hence the this.stars further down.
        var stars = new MissionSaveLoadDataV1(5, 1, MissionType.UnclocheStars, [0, 0, 0], 0, []);
        var taps = new MissionSaveLoadDataV1(300, 20, MissionType.Tap, [1, 0, 0], 1, []);
        var reward = new ModifierSaveLoadData("", "", "", "", 30, 1, ModifierType.BoilingCoins, false);
        // Neither country is the one that opens. Italy has no entry, so it gets its own mission
        // and makes the third country in the save.
        Missions.LoadMissionsData(new(new() { [Country.usa] = new(reward, [stars]), [Country.china] = new(reward, [taps]) }, 0));
        restaurant.Open();
        this.stars.OnNext(2);
        chops.OnNext(Unit.Default);
        var saved = Missions.SaveMissionsData().CountryMissionsData;
        Assert.Equal(3, saved.Count);
        // The saved 1 plus the 2 stars just earned, although the restaurant in the USA isn't open.
        Assert.Equal(3, saved[Country.usa].MissionsData.Single().MissionProgress);
        // The chop happened in Italy, so the 20 taps saved for China stay as they were.
        Assert.Equal(20, saved[Country.china].MissionsData.Single().MissionProgress);
    }
}
