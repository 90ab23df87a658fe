/*
 * Drives the AchievementManager with reported events and checks what it announces, lets be
 * claimed, saves and shows. Tell builds an event and hands it straight to the manager of a
 * TestRestaurant, so no test has to play for its progress. xUnit makes a new instance of the class
 * for each test case, and with it a new restaurant, so nothing carries over from one to the next.
 * Tests of saving load the data into a second restaurant before it is opened. The tests of the
 * popup run a whole TestGame instead, where time passes with Run and taps go to the screen or the
 * world.
 */
using System.Numerics;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Tutorial;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Tests.Progress;

public sealed class AchievementsTests : IDisposable
{
    /// <summary>
    /// The countries with investments and achievements of their own. Achievements that belong to no
    /// country carry Country.none and are counted apart.
    /// </summary>
    private static readonly Country[] Countries = [Country.italy, Country.usa, Country.china];
    private static readonly Vector2 Floor = new(0, -400);
    private readonly TestRestaurant restaurant = new();

    private AchievementManager Achievements => restaurant.Get<AchievementManager>();

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// An identifier that the tables don't have would give null here and fail at the caller's first
    /// use of it.
    /// </summary>
    private Achievement Find(int identifier) => Achievements.Find(identifier)!;

    /// <summary>
    /// Counts the rows of the country's own table, so the loops over investments follow the data
    /// when it grows. A country that is missing from the data makes First throw.
    /// </summary>
    private int InvestmentsOf(Country country) => restaurant.Get<IInvestmentsCsvReader>().ReadCsv(
        restaurant.Stage.Assets.Text(restaurant.TravelAgency.CountriesData.Countries.First(data => data.Country == country).InvestmentsDataFilePath), null).Count;

    /// <summary>
    /// The defaults stand for one unit in Italy, so Tell(Tap) is a single tap. The investment and
    /// the region stay null unless given. The value of InvestmentPurchase is the number owned by
    /// then and not the number just bought, so a smaller value later on means that units were lost.
    /// </summary>
    private void Tell(InternalEventType type, double value = 1, Country country = Country.italy, int? investment = null, int? region = null) =>
        Achievements.ReportEvent(new(type, value, country) { InvestmentIndex = investment, RegionId = region });

    [Fact]
    public void The_tables_are_whole()
    {
        restaurant.Open();
        var all = Achievements.AllAchievements;
        // That makes 168 achievements, 35 of them tied to no country.
        Assert.Equal((35, 43, 44, 46), (Of(Country.none), Of(Country.italy), Of(Country.usa), Of(Country.china)));
        var identifiers = all.SelectMany(achievement => achievement.Identifiers).ToList();
        Assert.Equal(identifiers.Distinct().Count(), identifiers.Count);
        // The second argument of Range is a count, not an end: the blocks are 1 to 48 without 43,
        // 100 to 254, 300 to 455 and 500 to 657. An identifier added to the tables has to be added
        // here too.
        Assert.Equal(
            [.. Enumerable.Range(1, 48).Except([43]), .. Enumerable.Range(100, 155), .. Enumerable.Range(300, 156), .. Enumerable.Range(500, 158)],
            identifiers.Order());
        foreach (var achievement in all)
        {
            // Levels are claimed from the first on, so a target below the one before it would be
            // reached too early. Two equal neighbours pass this check.
            Assert.Equal(achievement.Targets.Order(), achievement.Targets);
            Assert.DoesNotContain("#", achievement.UnlockDescription);
            Assert.True(restaurant.Stage.Assets.Has(achievement.IconName, "svg"), achievement.IconName);
            // Holds both ways: a secret needs its description, and whatever isn't secret must have
            // none.
            Assert.Equal(achievement.IsSecret, achievement.SecretDescription != "");
            Assert.All(Enumerable.Range(0, achievement.MaxLevel), level => Assert.NotEqual("", achievement.NameForLevel(level)));
        }
        Assert.Distinct(all.Where(achievement => achievement.IsSecret).Select(achievement => achievement.SecretDescription));
        Assert.Empty(restaurant.Reports.Errors);

        int Of(Country country) => all.Count(achievement => achievement.Country == country);
    }

    [Fact]
    public void Everything_that_the_game_tells_of_is_enough_for_all_that_it_asks_for()
    {
        restaurant.Open();
        // Has to be in place before the first event, so that a draw made while events are handled
        // comes out the same in each run.
        restaurant.Stage.Random = new OneInAMillion();
        var claimed = 0;
        // Counts one for each level claimed, not for each achievement.
        Achievements.AchievementClaimedStream.Subscribe(_ => claimed++);
        foreach (var country in Countries)
        {
            // The challenges come before what spoils them.
            Tell(RegionChange, country: country, region: country switch { Country.italy => 124, Country.usa => 125, _ => 131 });
            // Comes after the region change and before the chefery level, so the challenges of
            // this country start unspoiled. Achievements of the other countries keep their
            // progress.
            Achievements.AllAchievements.Where(achievement => achievement.Country == country).ToList().ForEach(achievement => achievement.Reset());
            Tell(CheferyLevelUpgrade, 75, country);
            for (var id = 0; id < InvestmentsOf(country); id++)
            {
                // The loop passes through every investment because some achievements look at the
                // whole set, and a single one left out would hold them back.
                Tell(InvestmentPurchase, 50, country, id);
                Tell(InvestmentOfflineLevelUpgrade, 20, country, id);
            }
            foreach (var type in new[] { MoneyStatement, ChopCoins, MoneyLoss })
                Tell(type, 1e24, country);
            foreach (var type in new[] { InvestmentLoss, ClocheOpen, WhatsCookingPotOpened, MissionCompleted, DidTravelToAnotherCountry, Restoration, MicrowavePlay, CookiesOfFortunePlay })
                Tell(type, 12345, country);
        }
        Tell(Update);
        Tell(Tap, 500_000);
        Tell(TapFastEnd, 3600);
        Tell(CookiesOfFortuneLevel, 99);
        Tell(CookiesOfFortuneRoachKill, 1);
        Tell(CharacterCustomizationApplied);
        Tell(ShareRestaurant);
        Tell(RestorationPetUnlock, 306, Country.china);
        // Taking the values from the enum lets a kind that is added later take part without a
        // change here.
        foreach (var kind in Enum.GetValues<CkgType>())
            Achievements.ReportEvent(new(CkgOwn, 21, Country.italy) { CkgType = kind });
        foreach (var kind in Enum.GetValues<CofPuzzleType>())
            Achievements.ReportEvent(new(PuzzleUnlock, 1, Country.italy) { PuzzleType = kind });

        foreach (var achievement in Achievements.AllAchievements)
        {
            // One claim takes one level, and the next may have been reached long ago, so this goes
            // on until nothing is left to take.
            while (achievement.CanBeClaimed)
                achievement.Claim();
        }
        // First identifiers of the achievements that these events can't finish. With 168 in the
        // tables, the one that counts the others must ask for 168 - 5 - 1 = 162.
        int[] outOfReach = [17, 18, 19, 25, 455];
        Assert.Equal(outOfReach, Achievements.AllAchievements.Where(achievement => achievement.State != AchievementState.Done).Select(achievement => achievement.Identifiers.First()));
        // The one that counts the others doesn't count itself.
        Assert.Equal(Achievements.AllAchievements.Count - outOfReach.Length - 1, Find(23).CurrentTarget);
        // The five unfinished achievements lack five levels together. As each lacks at least one,
        // it is exactly one for each of them.
        Assert.Equal(Achievements.AllAchievements.Sum(achievement => achievement.MaxLevel) - outOfReach.Length, claimed);

        // They are nowhere to be seen, and still saved.
        var general = Achievements.AllAchievements.Where(achievement => achievement.Country == Country.none).Select(achievement => achievement.Identifiers.First()).ToList();
        // Except keeps the order of the list, so the order in which achievements are shown is
        // compared as well. The saved data still has an entry for all 35.
        Assert.Equal(general.Except(outOfReach), Achievements.GeneralAchievements.Select(achievement => achievement.Identifiers.First()));
        Assert.Equal(general.Count, Achievements.SaveGeneralAchievementProgress().Count);
    }

    [Fact]
    public void Levels_are_announced_once_and_claimed_in_order()
    {
        restaurant.Open();
        var (announced, claimed) = (new List<int>(), new List<int>());
        Achievements.AchievementUnlockedStream.Subscribe(unlocked => announced.Add(unlocked.Identifier));
        Achievements.AchievementClaimedStream.Subscribe(claimed.Add);
        var cookies = Find(40);
        Tell(CookiesOfFortunePlay, 12);
        // One event with the value 12 passes several levels at once, in two achievements. Each
        // level is announced under its own identifier, the lower ones first.
        Assert.Equal([40, 41, 252, 253], announced);
        Assert.Equal((AchievementState.VirginAchieved, "Play Cookies of Fortune"), (cookies.State, cookies.UnlockDescription));
        cookies.Claim();
        Assert.Equal((AchievementState.InProgressAchieved, "Play Cookies of Fortune x10"), (cookies.State, cookies.UnlockDescription));
        // The first of these two claims takes the level for 10 plays. The other finds nothing,
        // since 12 plays don't reach the third level, and must change neither the level nor the
        // stream.
        cookies.Claim();
        cookies.Claim();
        Assert.Equal((AchievementState.InProgress, 2), (cookies.State, cookies.CurrentLevel));
        Assert.Equal([40, 41], claimed);

        // Sums may end a hair below. What was reached stays, also when the money is gone.
        Tell(MoneyStatement, Find(234).CurrentTarget * (1 - 1e-14));
        // This event carries the balance and not a gain, so 3 is a drop and not three coins more.
        Tell(MoneyStatement, 3);
        Assert.True(Find(234).CanBeClaimed);
        // The balance was told for Italy, so an achievement that doesn't count Italy must not
        // move.
        Assert.False(Find(434).CanBeClaimed);
        Assert.Equal([40, 41, 252, 253, 234], announced);
    }

    [Fact]
    public void Every_investment_counts_and_none_for_another()
    {
        restaurant.Open();
        var all = InvestmentsOf(Country.italy);
        for (var id = 0; id < all; id++)
        {
            // Investment 7 lags behind with 2 instead of 3. Among the offline levels, 3 is ahead
            // with 9 and 4 is behind with 4.
            Tell(InvestmentPurchase, id == 7 ? 2 : 3, investment: id);
            Tell(InvestmentOfflineLevelUpgrade, id switch { 3 => 9, 4 => 4, _ => 5 }, investment: id);
        }
        // The two count differently. For 229 the lowest count holds for all: with a 2 among the 3s
        // it has 2 for each investment. For 228 each investment adds its own level up to 5, so the
        // 9 counts as 5 and can't make up for the 4, which leaves one missing.
        Assert.Equal((2 * all, 5 * all - 1), (Find(229).CurrentValue, Find(228).CurrentValue));
        Assert.Equal("Own 3 of every investment", Find(229).UnlockDescription);
        Tell(InvestmentPurchase, 3, investment: 7);
        Tell(InvestmentOfflineLevelUpgrade, 5, investment: 4);
        Assert.Equal((3 * all, 5 * all), (Find(229).CurrentValue, Find(228).CurrentValue));
        Assert.True(Find(229).CanBeClaimed && Find(228).CanBeClaimed);
        Assert.Equal(0, Find(429).CurrentValue);
    }

    [Fact]
    public void The_badge_counts_what_the_line_beside_it_names_and_what_was_reached_stays_reached()
    {
        restaurant.Open();
        for (var id = 0; id < InvestmentsOf(Country.italy); id++)
            Tell(InvestmentPurchase, 5, investment: id);
        Find(229).Claim();
        // Everything stands at 5, and the badge shows that lowest count instead of a sum over all
        // investments.
        Assert.Equal(("Next: Own 6 of every investment", "5/6"), Shown(229));
        Tell(InvestmentPurchase, 1, investment: 7);
        // Investment 7 falls from 5 to 1, and the lowest count falls with it, though all the
        // others still have 5.
        Assert.Equal("1/6", Shown(229).Badge);

        // The country has started over, and the second level is still to be claimed.
        Find(100).Claim();
        Tell(InvestmentPurchase, 1, investment: 0);
        // Only 1 is owned now, but the level for 5 was reached before and waits to be claimed, so
        // the badge shows it as full. Once it is claimed, the next level shows the true count, 1
        // of 10.
        Assert.Equal(("Next: Invest in Espresso Machine x5", "5/5"), Shown(100));
        Find(100).Claim();
        Assert.Equal(("Next: Invest in Espresso Machine x10", "1/10"), Shown(100));

        (string Line, string Badge) Shown(int identifier)
        {
            // A new cell for each call reads the achievement as it stands now, so no text from an
            // earlier look can slip in.
            var cell = new AchievementCellViewModel(
                0, Find(identifier), restaurant.Get<IAchievementPrizes>(), restaurant.Get<IResourcesLoader>(), new FocusingCenter(), restaurant.Get<IAudioManager>());
            return (cell.Description, cell.ProgressString);
        }
    }

    [Fact]
    public void A_spoiled_challenge_can_be_tried_again_in_the_next_restaurant()
    {
        restaurant.Open();
        // The purchase, the region change and the hundred taps all come before level 75, and
        // together they leave none of the three challenges to be claimed.
        Tell(InvestmentPurchase, 1, investment: 0);
        Tell(RegionChange, region: 124);
        for (var tap = 0; tap < 100; tap++)
            Tell(Tap);
        Tell(CheferyLevelUpgrade, 75);
        Assert.False(Find(249).CanBeClaimed || Find(250).CanBeClaimed || Find(251).CanBeClaimed);
        restaurant.ProgressReset.ResetProgress();
        // After the reset the level comes first. The region changes only when the challenges are
        // already won, too late to spoil them.
        Tell(CheferyLevelUpgrade, 75);
        Tell(RegionChange, region: 124);
        Assert.True(Find(249).CanBeClaimed && Find(250).CanBeClaimed && Find(251).CanBeClaimed);
    }

    [Fact]
    public void Saved_achievements_find_their_place_in_any_order_and_announce_nothing_twice()
    {
        restaurant.Open();
        Tell(DidTravelToAnotherCountry, 30);
        Find(1).Claim();
        // Gives the country data something to carry, while the tap and the levels in China below
        // are kept in the general data or elsewhere.
        Tell(InvestmentPurchase, 5, investment: 24);
        Tell(Tap, 7);
        for (var id = 0; id < 25; id++)
            Tell(InvestmentOfflineLevelUpgrade, 20, Country.china, id);
        var (general, country) = (Achievements.SaveGeneralAchievementProgress(), Achievements.SaveCountryAchievementProgress());
        Assert.Equal(20, general.Single(data => data["AchievementIdentifierTag"] == 24)["224"]);
        Assert.Equal(0, general[^1]["AchievementIdentifierTag"]);
        // With the order turned round and an unknown identifier in front, the loader has to match
        // entries by their tag and step over those that fit nothing. Matching by position would
        // fail here.
        general.Reverse();
        general.Insert(0, new() { ["AchievementIdentifierTag"] = 999 });

        using var later = new TestRestaurant();
        var loaded = later.Get<AchievementManager>();
        // Subscribed before loading, so an announcement made by the load or by the opening is
        // caught too.
        loaded.AchievementUnlockedStream.Subscribe(unlocked => Assert.Fail($"{unlocked.Identifier} was announced before."));
        loaded.LoadGeneralAchievementProgress(general);
        loaded.LoadCountryAchievementProgress(country);
        later.Open();
        // One level was claimed, and the 30 travels reach the next one as well, so it can be
        // claimed at once after loading.
        Assert.Equal((1, 30, true), (loaded.Find(1)!.CurrentLevel, loaded.Find(1)!.CurrentValue, loaded.Find(1)!.CanBeClaimed));
        Assert.Equal(country, loaded.SaveCountryAchievementProgress());
    }

    [Fact]
    public void Medals_for_investments_count_none_that_went_with_the_restaurant()
    {
        restaurant.Open();
        for (var id = 0; id < InvestmentsOf(Country.italy); id++)
            Tell(InvestmentPurchase, 5, investment: id);
        Tell(InvestmentPurchase, 49, investment: 7);
        restaurant.ProgressReset.ResetProgress();
        // The counts go with the restaurant, while the levels reached by them stay claimable.
        Assert.Equal((0, 0), (Find(229).CurrentValue, Find(100).CurrentValue));
        Assert.True(Find(229).CanBeClaimed && Find(100).CanBeClaimed);

        // A single new one isn't one of each, also after the next start.
        using var later = new TestRestaurant();
        later.Get<AchievementManager>().LoadCountryAchievementProgress(Achievements.SaveCountryAchievementProgress());
        later.Open();
        // If the old counts had come back with the save, every investment would have at least 1
        // and the value would be above zero.
        later.Get<AchievementManager>().ReportEvent(new(InvestmentPurchase, 1, Country.italy) { InvestmentIndex = 7 });
        Assert.Equal(0, later.Get<AchievementManager>().Find(229)!.CurrentValue);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_reached_in_the_first_session_is_told_after_it_unless_it_is_claimed_by_then(bool isClaimed)
    {
        restaurant.Open();
        Tell(DidTravelToAnotherCountry);
        // Takes the place of the real tutorial progress, so the test decides when the first
        // session ends.
        var tutorial = new GuidedPlay();
        using var later = new TestRestaurant(replace: bind => bind.Instance<ITutorialProgress>(tutorial));
        // The banner is inactive until it has something to tell, so a search among active objects
        // would miss it.
        var banner = later.AddInterface().Owner.GetInChildren<AchievementUnlockedPopupController>(alsoInactive: true)!;
        later.Get<AchievementManager>().LoadGeneralAchievementProgress(Achievements.SaveGeneralAchievementProgress());
        later.Open();
        later.Run(1);
        Assert.False(banner.Owner.IsActive);
        if (isClaimed)
            later.Get<AchievementManager>().Find(1)!.Claim();
        tutorial.EnterFreeMode();
        later.Run(.4);
        Assert.Equal(!isClaimed, banner.Owner.IsActive);
        // A claimed achievement has no banner, so there is no text left to check.
        if (isClaimed)
            return;
        Assert.Contains(Find(1).NameForLevel(0), banner.Owner.GetAllInChildren<Label>().Select(label => label.Text));
        later.Run(5);
        Assert.False(banner.Owner.IsActive);
        Assert.Empty(later.Reports.Errors);
    }

    [Fact]
    public void Fingers_that_chop_are_not_led_away_by_an_achievement()
    {
        using var game = TestGame.New();
        var menu = game.Get<IGuiController>().MenuViewModel!;
        game.Get<AchievementManager>().ReportEvent(new(DidTravelToAnotherCountry, 1, Country.italy));
        // The taps come .3 seconds apart while the popup arrives, and none of them may open a
        // card.
        for (var tap = 0; tap < 5; tap++)
        {
            game.Run(.3);
            game.TapWorld(Floor);
        }
        Assert.Equal(MenuIds.None, menu.EnabledCardTabBarItemPairId);
        // The same point is tapped after a second of rest, and now the tap opens a card. Only the
        // pause makes the difference.
        game.Run(1);
        game.TapWorld(Floor);
        game.Run(1);
        Assert.NotEqual(MenuIds.None, menu.EnabledCardTabBarItemPairId);
    }

    [Fact]
    public void A_popup_that_comes_before_anybody_has_read_it_lets_it_come_once_more()
    {
        using var game = TestGame.New();
        game.Get<AchievementManager>().ReportEvent(new(DidTravelToAnotherCountry, 1, Country.italy));
        game.Run(1);
        // Opened one second after the achievement, while its popup is still new. The popup has to
        // leave, wait for the settings to close and then run its full time.
        game.Get<SettingsPopupViewModel>().OpenPopup();
        game.Run(1);
        Assert.Null(game.Stage.Find("AchievementUnlockedPopup"));
        game.Get<SettingsPopupViewModel>().HidePopup();
        game.Run(1);
        Assert.NotNull(game.Stage.Find("AchievementUnlockedPopup"));
        game.Run(4);
        Assert.Null(game.Stage.Find("AchievementUnlockedPopup"));
    }

    /// <summary>It covers nothing that can be bought, and the tab below it answers.</summary>
    [Fact]
    public void Before_an_open_card_only_the_medal_comes_onto_its_tab()
    {
        using var game = TestGame.New();
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        game.Get<AchievementManager>().ReportEvent(new(DidTravelToAnotherCountry, 1, Country.italy));
        game.Run(.6);
        // Only the wide part stays out of sight. The medal is there and sits exactly on the icon
        // of the tab.
        Assert.Null(game.Stage.TryToSee("AchievementUnlockedPopup/Pan"));
        Assert.Equal(game.Find("AchievementsTabBarItem/Icon").Position, game.Find("AchievementUnlockedPopup/Tab").Position);
        // The medal lies over the tab at this moment, so the tap shows that it doesn't swallow
        // input.
        game.Tap("AchievementsTabBarItem/Button");
        game.Run(.5);
        Assert.Equal(2, game.Get<IGuiController>().MenuViewModel!.EnabledCardTabBarItemPairId);
    }

    /// <summary>
    /// Achievement 234 counts the balance in Italy, yet its hint names no country, because the hint
    /// for a secret gives nothing away.
    /// </summary>
    [Theory]
    [InlineData(225, "CHEFERY", true)]
    [InlineData(1, "TRAVELING", false)]
    [InlineData(11, "ONE_IN_A_MILLION", false)]
    [InlineData(44, "PET_PUZZLE", false)]
    [InlineData(46, "COCKROACHES", false)]
    [InlineData(234, "SECRET", false)]
    public void A_hint_says_how_and_where(int identifier, string hint, bool isInItaly)
    {
        restaurant.Open();
        Assert.Equal(
            Translations.Get("GENERAL/HINT/" + hint) + (isInItaly ? " in Italy" : ""), restaurant.Get<AchievementsHintBuilder>().GetHintBasedOnAchievementID(identifier));
    }

    private sealed class OneInAMillion : Random
    {
        /// <summary>
        /// Gives the middle of the range each time: 500,000 for a maxValue of a million, 0 for 1.
        /// Other overloads keep the behaviour of Random.
        /// </summary>
        public override int Next(int maxValue) => maxValue / 2;
    }
}
