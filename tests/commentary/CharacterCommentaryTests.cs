/*
 * Checks when the chef's words are shown, put off, dropped or repeated while other things claim
 * the restaurant. Each test runs a whole game, and the constructor subscribes to the commentary
 * view model, so that the list of what was said grows in the order the lines were set. Tests read
 * from that list what he said, and from the stage what can be seen of it. Game time is moved on
 * with Run, so the seconds passed to it are the limits under test. Dispose also asserts that no
 * error was reported, so a test can still fail there.
 */
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Commentary;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Ui.Restaurant.Occupant;

namespace Sizzlecrest.Tests.Commentary;

public sealed class CharacterCommentaryTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance for each case, so each starts with its own game and
    /// an empty list.
    /// </summary>
    private readonly TestGame game = TestGame.New();
    private readonly List<string> said = [];

    public CharacterCommentaryTests()
    {
        var popup = game.Get<CommentaryPopupViewModel>();
        popup.NewModelStream.Subscribe(_ => said.Add(popup.TextToDisplay));
    }

    public void Dispose()
    {
        Assert.Empty(game.Reports.Errors);
        game.Dispose();
    }

    /// <summary>What he is saying already, what he says for fun, and what he has to say about something.</summary>
    [Theory]
    [InlineData(Nobody, "goes on", "is said", "is said")]
    [InlineData(Popup, "steps aside", "isn't said", "is said later")]
    [InlineData(Card, "steps aside", "isn't said", "is said later")]
    [InlineData(Mirror, "ends", "isn't said", "isn't said")]
    [InlineData(Pots, "ends", "isn't said", "is said later")]
    [InlineData(Sky, "ends", "isn't said", "is said later")]
    [InlineData(Chops, "ends", "isn't said", "is said later")]
    [InlineData(Breakfast, "goes on", "is said", "is said")]
    [InlineData(Ticket, "ends", "isn't said", "is said later")]
    [InlineData(Order, "ends", "isn't said", "is said later")]
    [InlineData(Income, "goes on", "isn't said", "is said")]
    [InlineData(Guide, "goes on", "isn't said", "isn't said")]
    [InlineData(Elsewhere, "goes on", "isn't said", "is said later")]
    public void Whoever_has_the_restaurant_goes_before_his_words(Occupant column, string bubble, string joke, string remark)
    {
        var (restaurant, popup) = (game.Get<Occupancy>(), game.Get<CommentaryPopupViewModel>());
        // Set before the place is claimed, to see what becomes of a line that is under way.
        popup.SetNewModel("Two years in the dark.");
        restaurant.Set(column, true);
        // An inactive popup means the line has ended. If it is active without a bubble on the
        // stage, the line waits out of sight; with one, it goes on.
        Assert.Equal(bubble, !popup.IsActive ? "ends" : game.Stage.Find("Bubble") is null ? "steps aside" : "goes on");

        // Ends the line from above, so that it can't stand in the way of the next one.
        popup.SetActive(false);
        Assert.Equal(joke, Say(() => game.TapWorld(new(0, 0))));
        popup.SetActive(false);
        // A first investment is the occasion for a remark, as the tap before was for a joke.
        Assert.Equal(remark, Say(() => game.Get<IInvestmentsManager>().InvestmentsDataSource.ChangeInvestmentOnlineCount(0, 1)));

        // Tries to make him speak while the place is taken. If nothing comes within half a second,
        // the place is freed for another half: words that come now were waiting, otherwise they
        // were dropped. The place is then claimed again, so the next call finds the same state.
        string Say(Action what)
        {
            said.Clear();
            what();
            game.Run(.5);
            if (said.Count > 0)
                return "is said";
            restaurant.Set(column, false);
            game.Run(.5);
            restaurant.Set(column, true);
            return said.Count > 0 ? "is said later" : "isn't said";
        }
    }

    [Fact]
    public void The_last_new_investment_is_worth_a_word_once_the_menu_is_closed()
    {
        var investments = game.Get<IInvestmentsManager>().InvestmentsDataSource;
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);

        investments.ChangeInvestmentOnlineCount(0, 1);
        // Both investments are new and the menu is open, so he keeps silent; once it is closed,
        // only the later one gets its line.
        investments.ChangeInvestmentOnlineCount(1, 1);
        game.Run(2);
        Assert.Empty(said);

        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(2);
        // More of an investment he already has brings no further remark, and the list keeps its
        // single line.
        investments.ChangeInvestmentOnlineCount(1, 1);
        game.Run(2);
        Assert.Equal([ScriptLocalization.COMMENTARY_INVESTMENTS_ITALY.HERB_GARDENING], said);
    }

    [Fact]
    public void A_boost_that_is_prolonged_is_over_once()
    {
        var modifiers = game.Get<IModifiersManager>();
        foreach (var _ in new[] { 1, 2 })
        {
            modifiers.AddModifier(game.Get<IModifiersFactory>().CreateModifier(RewardRows.InvestmentsIncome(10, MultiplicationSource.Phone))!, InGameEvent.Phone, startModifierInManager: false);
            game.Run(5);
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
        }
        // The boosts start at 0 and at 5 seconds and their times add up. At 19 seconds nothing has
        // been said, and by 21 the one remark has come; had the second merely replaced the first,
        // it would have ended at 15.
        game.Run(9);
        Assert.Empty(said);
        game.Run(2);
        // The line is one of nine, so any of them will do, but there must be exactly one.
        Assert.Contains(Assert.Single(said), Enumerable.Range(1, 9).Select(number => Translations.Get($"COMMENTARY/GOOD_INVESTMENT_INCOME_MODIFIER_END/RANDOM_{number}")));
    }

    [Fact]
    public void A_new_beginning_is_worth_a_word_once_the_player_has_read_what_it_brings()
    {
        // Opened before the restoration, so that the popup already has the place when the remark
        // arises.
        game.Get<YouHaveRestoredPopupViewModel>().OpenPopup(hasStartedOver: true);
        game.Get<IRestorationManager>().Restore(startOver: true);
        game.Run(2);
        Assert.Empty(said);
        game.Tap("YayButton");
        game.Run(1);
        game.TapText("LATER");
        game.Run(2);
        Assert.Contains(Assert.Single(said), Enumerable.Range(1, 7).Select(number => Translations.Get($"COMMENTARY/REINVESTMENT/RANDOM_{number}")));
    }

    [Fact]
    public void He_types_his_line_and_a_tap_finishes_it_and_another_one_closes_the_bubble()
    {
        const string Line = "Two years in the dark, and it comes out better.";
        var popup = game.Get<CommentaryPopupViewModel>();
        // An empty text isn't passed on to the subscribers.
        popup.SetNewModel("");
        Assert.Empty(said);

        popup.SetNewModel(Line);
        game.Run(.3);
        var letters = game.Find("Bubble").GetInChildren<Label>()!.VisibleLetters;
        // VisibleLetters is null once the whole line shows, and ?? 0 puts that outside the range.
        // So after .3 seconds 12 to 24 of the 47 characters must be out, and he is still typing.
        Assert.InRange(letters ?? 0, 12, 24);

        game.Tap("Bubble");
        game.Run(.1);
        Assert.Null(game.Find("Bubble").GetInChildren<Label>()!.VisibleLetters);
        game.Tap("Bubble");
        game.Run(.5);
        Assert.DoesNotContain(Line, game.Texts);
    }

    [Theory]
    [InlineData(640, 1136)]
    [InlineData(1000, 700)]
    public void His_bubble_leaves_the_buttons_at_the_top_free(int width, int height)
    {
        game.Stage.Screen.Resize(width, height);
        game.Run(.5);
        game.Get<CommentaryPopupViewModel>().SetNewModel("Two years in the dark, and it comes out better.");
        game.Run(1);
        // Y grows upwards: the top of the bubble has to lie above the chef's position and below
        // the lower edge of the travel button, on a tall screen and on a wide one.
        Assert.InRange(game.Find("Bubble").Require<UiRect>().WorldCorners.UpperLeft.Y, game.Find("Chef").Position.Y, game.Find("TravelButton").Require<UiRect>().WorldCorners.LowerLeft.Y);
    }

    [Fact]
    public void What_he_says_behind_a_popup_he_says_again()
    {
        const string Line = "Two years in the dark, and it comes out better.";
        var settings = game.Get<SettingsPopupViewModel>();
        settings.OpenPopup();
        game.Get<CommentaryPopupViewModel>().SetNewModel(Line);
        // Longer than a line stays in sight, so it would be over by now if the time behind the
        // popup counted.
        game.Run(15);

        settings.HidePopup();
        game.Run(.6);
        // A small number of letters shows that he types the line from its start and doesn't go on
        // with a finished one.
        Assert.InRange(game.Find("Bubble").GetInChildren<Label>()!.VisibleLetters ?? 0, 1, 30);
        // Its time runs from the closing of the popup: the line is still there after 9.6 seconds
        // and gone after 12.6.
        game.Run(9);
        Assert.Contains(Line, game.Texts);
        game.Run(3);
        Assert.DoesNotContain(Line, game.Texts);
    }

    [Fact]
    public void What_he_has_said_stays_as_long_as_if_no_popup_had_come()
    {
        var (popup, settings) = (game.Get<CommentaryPopupViewModel>(), game.Get<SettingsPopupViewModel>());
        popup.SetNewModel("Two years in the dark.");
        game.Run(4);
        settings.OpenPopup();
        game.Run(15);
        settings.HidePopup();
        // Four seconds before the popup and five after it make nine in sight, and he is still
        // speaking; at eleven he is done. The 15 seconds behind the popup don't count.
        game.Run(5);
        Assert.True(popup.IsActive);
        game.Run(2);
        Assert.False(popup.IsActive);
        Assert.Single(said);
    }

    [Fact]
    public void An_achievement_doesnt_cover_his_words()
    {
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        game.Get<IInvestmentsManager>().InvestmentsDataSource.ChangeInvestmentOnlineCount(0, 1);
        game.Run(.5);
        game.Tap("InvestmentsTabBarItem/Button");
        // Reported right after the menu is closed, so that the waiting remark and the achievement
        // are in sight together.
        game.Get<AchievementManager>().ReportEvent(new(InternalEventType.DidTravelToAnotherCountry, 1, Country.italy));
        game.Run(1.5);
        Assert.True(game.Find("Bubble").Require<UiRect>().WorldCorners.LowerLeft.Y > game.Find("AchievementUnlockedPopup/Pan").Require<UiRect>().WorldCorners.UpperLeft.Y);
    }

    [Fact]
    public void He_never_says_the_same_twice_in_a_row()
    {
        for (var i = 0; i < 40; i++)
        {
            game.Stage.Fingers.Press(new(640, 1136));
            game.Run(.1);
            game.Stage.Fingers.Release();
            game.Run(1.5);
            // Cuts each line short to make room for the next, so that 40 taps give exactly 40
            // lines.
            game.Get<CommentaryPopupViewModel>().SetActive(false);
        }
        Assert.Equal(40, said.Count);
        // Pairs each line with its successor, which makes 39 pairs to compare.
        Assert.DoesNotContain(said.Zip(said.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void He_stops_talking_when_a_ticket_needs_the_place()
    {
        var (restaurant, chefery, popups) = (game.Get<Occupancy>(), game.Get<ICheferyManager>(), game.Get<IPopupsManager>());
        while (chefery.CheferyLevel < 6)
            chefery.UpgradeCheferyLevel();
        // Waits up to 90 seconds for a ticket and gives him a new line each second, so that he is
        // talking when it comes.
        for (var second = 0; second < 90 && !restaurant.Has(Ticket); second++)
        {
            // What the levels have unlocked is shown first.
            if (popups.IsPopupsStackPopulated)
                popups.CloseAllActivePopups(null);
            game.Get<CommentaryPopupViewModel>().SetNewModel("Two years in the dark.");
            game.Run(1);
        }
        Assert.True(restaurant.Has(Ticket));
        Assert.Null(game.Stage.Find("Bubble"));
    }

    [Fact]
    public void Whoever_does_nothing_hears_from_him_every_25_seconds()
    {
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        // The waiting is counted from this tap, the last thing the player does.
        game.Tap("InvestmentsTabBarItem/Button");

        game.Run(24);
        Assert.Empty(said);
        // Nothing at 24 seconds, one line by 27 and the second by 53, which fits lines at 25 and
        // 50.
        game.Run(3);
        Assert.Single(said);
        game.Run(26);
        Assert.Equal(2, said.Count);
    }
}
