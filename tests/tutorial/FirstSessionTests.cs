/*
 * Plays the guided first session from start to end and checks that it can be neither blocked nor
 * broken. Start opens a game on the shared fake device, and a Newcomer follows the guide until it
 * reaches a named step or is done. The tests then interfere at that point: they open the settings,
 * leave, rename objects, buy early, linger or tap at random, and expect the next steps to come all
 * the same. Saves stay on the device, so a second Start within a test continues the earlier game.
 * Most tests end by asserting that no errors were reported.
 */
using System.Numerics;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Tutorial;

/// <summary>The guided first session, from the first look in the mirror to the first pot.</summary>
public sealed class FirstSessionTests : IDisposable
{
    /// <summary>Saves and analytics know the steps by these names.</summary>
    private static readonly string[] Steps = [.. """
        Welcome WelcomeChef CloseCustomization
        Tapping ChefSadComment TapToEarn ShowTapMission StartTapMission ClaimTapMission
        InvestmentOnline ShowPopupInvestmentOnlineMission OpenInvestmentsMenu OpenCoffeeInvestmentCell BuyInvestmentOnline ShowPopupOnlineInvestmentCompleted ChefShowOnlineInvestment
        FirstTutorialEarning ClearUIBeforeEarning ShowPopupEarnCoinsMission EarnCoins ShowPopupEarnCoinsMissionCompleted
        InvestmentOffline ShowPopupInvestmentOfflineMission OpenInvestmentsMenu OpenCoffeeInvestmentCell BuyInvestmentOffline ShowPopupOfflineInvestmentCompleted ChefShowOfflineInvestment
        SecondTutorialEarning ClearUIBeforeEarning ShowPopupEarnCoinsMission EarnCoins ShowPopupEarnCoinsMissionCompleted
        RaiseChefery ShowPopupRaiseCheferyMission OpenUpgradesMenu OpenCheferyCell BuyCheferyLevel
        RaiseCheferyRewards ShowCheferyLevelRaiseCompleted ChefShowCheferyLevel ShowFlowerDecorEarnedPopup ClaimFlowerDecor PlaceFlowerInRestaurant
        FirstCooking WaitForWhatsCooking ShowHowToCook WaitForCookingOver
        """.Split('\n').Select(section => section.Split(' ')).SelectMany(names => names.Skip(1).Select(step => $"{names[0]}_{step}"))];

    /// <summary>
    /// Outlives the single game: whatever one game saves here is found by the next one in the same
    /// test.
    /// </summary>
    private readonly FakeDevice device = new();

    public static TheoryData<string> EachStep => [.. Steps];

    /// <summary>Of players who tap wherever they like.</summary>
    public static TheoryData<int> FiftySeeds => [.. Enumerable.Range(1, 50)];

    public void Dispose() => device.Dispose();

    /// <summary>A new game, or the one that was left on this device.</summary>
    private TestGame Start(int width = 640, int height = 1136, Country? country = null)
    {
        // The game is created but not opened, so that guide, pots, first look and screen size are
        // settled before anything loads.
        var game = TestGame.Unstarted(device);
        (game.IsGuided, game.HasPots, game.HasFirstLook) = (true, true, true);
        game.Stage.Screen.Resize(width, height);
        game.Open(country);
        // Callers get a game that is already playable, so they need not wait for the loading
        // themselves.
        game.RunUntil(() => game.IsReady);
        return game;
    }

    /// <summary>
    /// The sizes cover tall, very narrow, square and wide screens, so no step may depend on one
    /// layout.
    /// </summary>
    [Theory]
    [InlineData(640, 1136, Country.italy)]
    [InlineData(500, 1200, Country.usa)]
    [InlineData(1000, 1000, Country.china)]
    [InlineData(1920, 1080, Country.italy)]
    public void A_newcomer_is_led_through_all_steps_without_waiting(int width, int height, Country country)
    {
        using var game = Start(width, height, country);
        var player = new Newcomer(game) { ReadingTime = 4 };
        var start = game.Stage.Time.UnscaledNow;
        player.PlayUntil(() => player.IsDone);
        Assert.Equal(Steps, player.Seen);
        // Each step must report its start and then its end, in order and without repeats. The last
        // end is replaced: FirstCooking_WaitForCookingOver gives its StepStart and then
        // "Tutorial:End".
        Assert.Equal(
            [.. Steps.SelectMany(step => (string[])[$"Tutorial:StepStart:{step}", $"Tutorial:StepEnd:{step}"]).SkipLast(1), "Tutorial:End"],
            game.Reports.Events.OfType<TutorialAnalyticsEvent>().Select(told => told.EventName));
        // Measured in unscaled time, the whole session has to take between one and eight minutes.
        Assert.InRange(game.Stage.Time.UnscaledNow - start, 60, 480);
        // The player may never be left for more than 3 seconds with nothing to do. The text names
        // the wait if it fails.
        Assert.True(player.LongestWait.Seconds <= 3, $"{player.LongestWait}");
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void From_the_first_sight_of_the_restaurant_on_the_settings_can_be_reached_while_the_guide_waits()
    {
        using var game = Start();
        var (player, settings, restaurant) = (new Newcomer(game), game.Get<SettingsPopupViewModel>(), game.Get<Occupancy>());
        foreach (var next in Steps)
        {
            // A step may be skipped over by the time the player is done, so both conditions end
            // the play.
            player.PlayUntil(() => player.IsDone || player.Step == next);
            // Also while the guide is still on his way.
            game.Run(game.Stage.Random.NextDouble());
            var (step, gear) = (player.Step, game.Stage.Find("SettingsButton"));
            // The gear must be usable exactly when none of these three is in front of the
            // restaurant.
            var isCovered = restaurant.Has(Occupant.Popup | Occupant.Mirror | Occupant.Pots);
            // Being interactable is not enough: the gear must also be what a finger at its place
            // would hit. The step is part of the pair only so that a failure tells where it
            // happened.
            Assert.Equal((step, !isCovered), (step, gear?.Require<Button>().IsInteractable == true && game.Stage.Touches.At(game.Stage.PointOn(gear))?.Owner == gear));
            if (isCovered)
                continue;
            // The guide's words may be absent, but where they are shown they must leave the gear
            // free.
            if (game.Stage.TryToSee("TutorialPopup/Panel") is { } words)
                Assert.False(AreaOf(words).Overlaps(AreaOf(gear!)), step);
            game.Tap("SettingsButton");
            // What the guide was about to open may have come under the finger.
            if (game.Get<MissionCompletedPopupViewModel>().IsActive)
                continue;
            // Five seconds with the settings open must not move the guide on, and his layer has to
            // be invisible meanwhile. After closing, the same step is back in full view.
            game.Run(5);
            Assert.Equal((step, true), (player.Step, settings.IsActive));
            Assert.Equal(0, game.Find("Tutorial").Require<UiGroup>().Alpha);
            game.Tap("SettingsPopup/close");
            game.Run(1);
            Assert.Equal((step, false, 1), (player.Step, settings.IsActive, game.Find("Tutorial").Require<UiGroup>().Alpha));
        }
        player.PlayUntil(() => player.IsDone);
        // One start for each step shows that opening the settings did not make any of them begin
        // again.
        Assert.Equal(Steps.Length, game.Reports.Events.OfType<TutorialAnalyticsEvent>().Count(told => told.EventName.StartsWith("Tutorial:StepStart", StringComparison.Ordinal)));
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void What_is_lit_can_be_used_at_once_and_the_first_star_flies_in_full_light()
    {
        using var game = Start();
        var player = new Newcomer(game);
        // Catches the moment between claiming and arrival: the reward is collected, so the mission
        // no longer counts as completed, but the star is not yet in the bank.
        player.PlayUntil(() => player.Step == "Tapping_ClaimTapMission" && game.Get<IBank>().Stars == 0 && !game.Get<MissionsManager>().IsMissionCompleted);
        game.RunUntil(() => game.Get<IBank>().Stars > 0);
        Assert.False(game.Get<Occupancy>().Has(Occupant.Popup));

        player.PlayUntil(() => player.Step == "InvestmentOnline_BuyInvestmentOnline");
        // The chef is there but his words are not. The tap has to count this early, and the next
        // step must follow within 2 seconds.
        game.RunUntil(() => game.Stage.Find("TutorialChef") is not null);
        Assert.Null(game.Stage.Find("TutorialPopup"));
        game.Tap("InvestmentCell0/ButtonOnline");
        Assert.Equal(1, game.Get<IInvestmentsDataSource>().GetOnlineInvestmentsCount(0));
        player.PlayUntil(() => player.Step == "InvestmentOnline_ShowPopupOnlineInvestmentCompleted", atMost: 2);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>
    /// Two opposite corners are enough for an upright rectangle.
    /// </summary>
    private static Rect AreaOf(SceneObject thing)
    {
        var corners = thing.Require<UiRect>().WorldCorners;
        return Rect.Between(corners.LowerLeft, corners.UpperRight);
    }

    [Theory]
    [InlineData("quits")]
    [InlineData("is killed")]
    [InlineData("looks elsewhere")]
    public void Whoever_leaves_at_every_step_comes_to_the_end_all_the_same(string how) => LeaveAt([.. Steps], how);

    /// <summary>
    /// Runs only on request. It is the slower way to find out which step and which way of leaving
    /// is at fault, as each pair starts from an empty device.
    /// </summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(EachStep))]
    public void Whoever_leaves_at_one_step_comes_to_the_end_all_the_same(string step)
    {
        foreach (var how in (string[])["quits", "is killed", "looks elsewhere"])
        {
            LeaveAt([step], how);
            // Without this the next way of leaving would continue a finished tutorial and never
            // meet the step.
            Directory.Delete(device.DataFolder, recursive: true);
            Directory.CreateDirectory(device.DataFolder);
        }
    }

    /// <summary>
    /// Leaves once at each of the given steps and plays on to the end. The set is used up on the
    /// way, so callers pass one of their own. "quits" and "is killed" end the game and start
    /// another on the same device, while "looks elsewhere" returns to the same game.
    /// </summary>
    private void LeaveAt(HashSet<string?> steps, string how)
    {
        var (game, afterTheEnd) = (Start(), new List<string>());
        try
        {
            // A new Newcomer for each round, because the game he plays may have been replaced.
            for (var player = new Newcomer(game); !player.IsDone; player = new Newcomer(game))
            {
                player.PlayUntil(() => player.IsDone || steps.Contains(player.Step));
                if (player.IsDone)
                    break;
                // The step can come up again after the restart. Were it still in the set, the
                // player would leave there again and again.
                steps.Remove(player.Step);
                // Somewhere between the first and the last thing that is shown.
                game.Run(game.Stage.Random.NextDouble() * 2);
                Assert.Empty(game.Reports.Errors);
                if (how == "looks elsewhere")
                {
                    game.Leave(700);
                    continue;
                }
                // Remembers how many events there were, so that only what is reported while the
                // game shuts down is looked at below.
                var told = game.Reports.Events.Count;
                if (how == "quits")
                    game.Stage.Quit();
                // A killed game gets here without Quit. The stage goes first and the reports are
                // read before the game itself is disposed.
                game.Stage.Dispose();
                afterTheEnd.AddRange([.. game.Reports.Events.Skip(told).OfType<TutorialAnalyticsEvent>().Select(late => late.EventName), .. game.Reports.Errors]);
                game.Dispose();
                game = Start();
            }
            // An empty set proves that each step was really reached and left.
            Assert.Empty(steps);
            // A game that is ending must neither report tutorial steps nor errors.
            Assert.Empty(afterTheEnd);
            // Inactive objects are searched as well, so a cover that is merely hidden also counts
            // as left behind.
            Assert.DoesNotContain(game.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<UiRect>(alsoInactive: true)), rect => rect.Name == "BlockingCover");
            Assert.Empty(game.Reports.Errors);
        }
        finally
        {
            // The variable holds the latest game by now. The earlier ones were disposed before
            // they were replaced.
            game.Dispose();
        }
    }

    [Fact]
    public void A_step_that_fails_leaves_the_player_free_and_is_tried_again_at_the_next_start()
    {
        var game = Start();
        var player = new Newcomer(game);
        player.PlayUntil(() => player.Step == "InvestmentOnline_ShowPopupInvestmentOnlineMission");
        // Under another name the tab cannot be found, which makes the next step fail. Only this
        // game is affected, since the later one builds its own scene.
        game.Find("InvestmentsTabBarItem").Name = "Somebody else";
        player.PlayUntil(() => game.Reports.Errors.Count > 0);
        Assert.StartsWith("Tutorial failed: InvestmentOnline_OpenInvestmentsMenu: ", Assert.Single(game.Reports.Errors));
        game.Run(1);
        // The tap must earn coins again, which shows that the failed guide no longer holds back
        // the input.
        var coins = game.Get<IBank>().Coins;
        game.TapWorld(new(0, 0));
        game.Run(2);
        Assert.True(game.Get<IBank>().Coins > coins);
        game.Stage.Quit();
        game.Dispose();

        using var later = Start();
        player = new(later);
        // Reaching the step after the failed one shows that the failed one was repeated and
        // succeeded.
        player.PlayUntil(() => player.Step == "InvestmentOnline_OpenCoffeeInvestmentCell");
        Assert.Empty(later.Reports.Errors);
    }

    [Fact]
    public void When_the_pots_cannot_be_explained_the_restaurant_goes_on()
    {
        using var game = Start();
        new Newcomer(game).PlayUntil(() => game.Stage.Find("Pots") is not null);
        // Takes away what the explanation looks for, after the pots have appeared.
        game.Find("Pots").Name = "Somebody else";
        game.RunUntil(() => game.Reports.Errors.Count > 0);
        Assert.StartsWith("Tutorial failed: FirstCooking_ShowHowToCook: ", Assert.Single(game.Reports.Errors));
        var regular = new Regular(game);
        // Gives a regular player up to 60 rounds to reach the platter. The loop ends either way,
        // and the lookup after it decides the test.
        for (var second = 0; second < 60 && game.Stage.Find("ServingPlatter") is null; second++)
            regular.PlayOn();
        game.Find("ServingPlatter");
    }

    [Fact]
    public void Whoever_has_bought_all_offline_levels_already_goes_on()
    {
        using var game = Start();
        var player = new Newcomer(game);
        player.PlayUntil(() => player.Step == "FirstTutorialEarning_EarnCoins");
        var investments = game.Get<IInvestmentsDataSource>();
        // The stars are topped up before each purchase, so that money is not what ends the loop.
        // With nothing left to buy, the offline mission cannot be met by buying, and the guide has
        // to pass it within 120 seconds.
        while (!investments.OfflineInvestmentMaxed(0))
        {
            game.Get<IBank>().AddReportedStars(100, "test");
            investments.BuyOfflineInvestment(0);
            game.Run(1);
        }
        player.PlayUntil(() => player.Step == "SecondTutorialEarning_EarnCoins", atMost: 120);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void Whoever_buys_before_being_told_to_is_not_told_to_and_gets_no_coins_for_it_again()
    {
        using var game = Start();
        var player = new Newcomer(game);
        player.PlayUntil(() => player.Step == "RaiseChefery_OpenCheferyCell");
        // Waits for the coins for the upgrade while the guide is still asking for the cell to be
        // opened.
        game.RunUntil(() => game.Get<IBank>().Coins >= 400);
        game.Run(3);
        game.Tap("CheferyCellUpgradeButton");
        // What comes next opens in the light.
        game.RunUntil(() => game.Get<MissionCompletedPopupViewModel>().IsActive);
        // No layer of the dimmer may still darken the screen when the popup opens.
        Assert.All(game.Find("ScreenDimmer").Children, layer => Assert.Equal(0, layer.Require<Group>().Alpha));
        game.Run(3);
        Assert.Equal(2, game.Get<ICheferyManager>().CheferyLevel);
        // RaiseChefery_BuyCheferyLevel lies between the two steps and is passed over, since the
        // level is bought already.
        Assert.Equal("RaiseCheferyRewards_ShowCheferyLevelRaiseCompleted", player.Step);
        // There were at least 400 coins before the tap, so no more than 100 now means that the
        // price was not given back.
        Assert.InRange(game.Get<IBank>().Coins, 0, 100);
    }

    [Fact]
    public void Whoever_lingers_still_hears_what_is_waited_for_and_is_paid_at_once_for_what_is_done_meanwhile()
    {
        using var game = Start();
        var (player, isToldToSave) = (new Newcomer(game), false);
        player.PlayUntil(() => player.Step == "Tapping_ChefSadComment");
        // A minute without a tap must not make the chef's words disappear.
        game.Run(60);
        Assert.Contains(ScriptLocalization.TUTORIAL_SECTION_TAPPING.CHEF_SAD_COMMENT_CONTENT, game.Texts);

        player.PlayUntil(() => player.Step == "InvestmentOnline_ChefShowOnlineInvestment");
        game.Run(300);
        // The flag stays true once the popup has been open, however briefly. After 300 seconds of
        // earning, the mission to earn coins should be met from the start and its popup never
        // appear.
        game.Get<MissionPopupViewModel>().PopupActiveStream.Subscribe(isActive => isToldToSave |= isActive);
        player.PlayUntil(() => player.Step == "FirstTutorialEarning_ShowPopupEarnCoinsMissionCompleted");
        Assert.False(isToldToSave);
    }

    /// <summary>
    /// One investment or one level is enough for an old game to count as past the tutorial. Only an
    /// untouched one is still guided.
    /// </summary>
    [Theory]
    [InlineData("nothing", false)]
    [InlineData("an investment", true)]
    [InlineData("a level", true)]
    public void A_game_older_than_the_tutorial_is_only_guided_when_it_has_hardly_begun(string what, bool isOver)
    {
        using (var before = TestGame.New(device))
        {
            if (what == "an investment")
                before.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 1);
            if (what == "a level")
                before.Get<ICheferyManager>().UpgradeCheferyLevel();
            before.Stage.Quit();
            // Without its tutorial file the save looks like one from before the tutorial. The
            // deletion follows Quit, so that nothing written on closing can bring the file back.
            File.Delete(SavePaths.InSaves(SavePaths.TutorialFile));
            // Counted after the deletion, so that the number of files agrees with the folder and
            // the missing one is not taken for damage.
            BinarySerializer.Save(SavePaths.InSaves(SavePaths.CountFile), new SaveFilesData(Directory.GetFiles(SavePaths.Saves).Length));
        }
        using var game = Start();
        Assert.Equal(isOver, game.Get<ITutorialProgress>().IsTutorialCompleted);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>
    /// Runs only on request. After 3600 seconds of blind tapping a Newcomer must still be able to
    /// finish from wherever that led.
    /// </summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(FiftySeeds))]
    public void Whoever_taps_at_random_for_an_hour_never_gets_stuck(int seed)
    {
        using var game = Start();
        TapAnywhere(game, 3600, new(seed));
        var player = new Newcomer(game);
        player.PlayUntil(() => player.IsDone);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData(18)]
    [InlineData(47)]
    public void Whatever_is_tapped_in_between_the_next_step_comes(int seed)
    {
        using var game = Start();
        var (player, random) = (new Newcomer(game), new Random(seed));
        while (!player.IsDone)
        {
            TapAnywhere(game, 10, random);
            // Read after the tapping, which may have moved the guide on by itself. From here the
            // next step has 300 seconds to come.
            var step = player.Step;
            player.PlayUntil(() => player.IsDone || player.Step != step, atMost: 300);
        }
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>
    /// The same test with all fifty seeds, only on request.
    /// </summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(FiftySeeds))]
    public void Whatever_anybody_taps_in_between_the_next_step_comes(int seed) => Whatever_is_tapped_in_between_the_next_step_comes(seed);

    /// <summary>
    /// Taps at random points of the screen until the given unscaled time has passed. A tap takes
    /// .06 seconds and the pause after it up to .6, so .36 on average and about 10,000 taps in an
    /// hour. The caller's random source goes on from call to call, so rounds differ but a seed
    /// repeats the whole run.
    /// </summary>
    private static void TapAnywhere(TestGame game, double seconds, Random random)
    {
        // The time is only checked between taps, so the last one may end a little late, but its
        // finger is lifted.
        for (var start = game.Stage.Time.UnscaledNow; game.Stage.Time.UnscaledNow < start + seconds;)
        {
            game.Stage.Fingers.Press(new Vector2(random.NextSingle(), random.NextSingle()) * game.Stage.Screen.Size);
            game.Run(.06, .06);
            game.Stage.Fingers.Release();
            game.Run(random.NextDouble() * .6, .06);
        }
    }
}
