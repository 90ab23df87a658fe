using System.Text.RegularExpressions;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Localization;

/// <summary>What a reader of 1,800 texts would overlook.</summary>
public sealed partial class EnglishTextsTests
{
    private static readonly IReadOnlyDictionary<string, string> Texts = English.Language.Texts;

    /// <summary>The marks that the game fills in, and the texts that must have them. All others have none.</summary>
    private const string Marks = """
        #1 GENERAL/ IN LEFT_2 TRAVEL_INFO UNLOCKED_NEW UNLOCK/RESTORATION
        #1 MISSIONS/DESCRIPTIONS/ CHOP REACH TAP
        #1 MISSIONS/HUD_INFOS/ CHOP OBTAIN_STARS OPEN_PLATTERS TAP
        #1 REWARDS/ NAMES_WITH_VALUES/BOILING_COINS NAMES_WITH_VALUES/CHOP_VALUE NAMES_WITH_VALUES/INVESTMENTS_INCOME
        #1 REWARDS/DESCRIPTIONS/ BOILING_COINS STARS
        #1 WHATS_COOKING/WHATS_COOKING_BUTTON_LABEL/ DOUBLE_EVERY_TIME DOUBLE_FOR_FREE DOUBLE_NINJA SKIP_NINJA
        #1 WHATS_COOKING/PEEK/ BOOST
        #1 MICROWAVE/ CONGRATULATIONS/DESCRIPTION POPUP/ODDS/INFO POPUP/ODDS/INCOME
        #1 COF/CELL/SUBTITLE/ LOCKED UNAVAILABLE WAITING
        #1 COF/COOKIE/DESCRIPTION/ BOILING_COINS BOILING_COINS_MINUTES INVESTMENT_INCOME INVESTMENT PUZZLE_PET PUZZLE_CITY
        #1 KITCHEN_UPS/DESCRIPTIONS/ STARS COFFEE_BOOST VIP_BREAKFAST VIP_BREAKFAST_WITHOUT_STARS BLENDER
        #1 RESTORATION/ CELL_INFO_2
        #1 ACHIEVEMENTS/ALL/UNLOCKS/ CHEFERY_LEVEL COINS EVERY_INVESTMENT REINVESTMENT
        #1 ACHIEVEMENTS/ ITALY/UNLOCKS/MICROWAVE_PLAY ITALY/UNLOCKS/MISSIONS ITALY/UNLOCKS/ONE_HASH_COM USA/UNLOCKS/LOSE_COINS
        #1 ACHIEVEMENTS/ USA/UNLOCKS/MISSIONS CHINA/UNLOCKS/BOILING_POTS CHINA/UNLOCKS/MISSIONS
        #1 ACHIEVEMENTS/GENERAL/UNLOCKS/ CLOCHES COIN_CHOPPED COOKIES_PLAY COOKIE_MONSTER SOCIAL_PAGE FINGER_HERO GOD INNER_SILENCE
        #1 ACHIEVEMENTS/GENERAL/UNLOCKS/ INVESTMENTS_OFFLINE INVESTMENT_LOSE OWN_GLOVES OWN_HATS OWN_KNIVES OWN_PETS TAPS TRAVEL
        #1 POPUP/ AUTHENTICATION/ERROR/PASSWORD_SHORT TITLE/YOU_NEED_COINS BLENDER_POPUP/MODEL_INFO PINIATA/SUMMARY
        #1 POPUP/AUTHENTICATION/INFO/ RESET_PASSWORD_CONFIRMATION_HERE
        #1 POPUP/DESCRIPTION/ COFFEE_TIME PURCHASE_IN_PROGRESS
        #1 POPUP/ SETTINGS/VERSION SAVING_FAILED/DESCRIPTION OPENING_FAILED/LOCKED_FILE SAVES_DAMAGED/NEW_GAME SAVES_DAMAGED/PART
        #1 PRETEND_ADVERT/ COUNTDOWN
        #1 NOTIFICATIONS/ OFFLINE_INCOME_TITLE OFFLINE_INCOME_MESSAGE
        #1#2 GENERAL/UNLOCK/ CHEFERY
        #1#2 POPUP/AUTHENTICATION/INFO/ THIS_RESTAURANT
        #1#2 MISSIONS/ DESCRIPTIONS/BUY_INVESTMENTS DESCRIPTIONS/OBTAIN_STARS DESCRIPTIONS/OPEN_PLATTERS DESCRIPTIONS/OWN_INVESTMENTS
        #2 MISSIONS/DESCRIPTIONS/ RAISE_OFFLINE_LEVEL
        #1#2 REWARDS/ NAMES/STARS NAMES_WITH_VALUES/STARS DESCRIPTIONS/CHOP_VALUE DESCRIPTIONS/INVESTMENTS_INCOME
        #1#2 WHATS_COOKING/WHATS_COOKING_BUTTON_LABEL/ DOUBLE_FOR_STARS REVEAL_ALL_INFO SKIP_FOR_STARS
        #1#2 KITCHEN_UPS/DESCRIPTIONS/ BETTER_BLENDER POWER_BLENDER SLICE_AND_DICE HORN_OF_PLENTY HORN_WITHOUT_INVESTMENT
        #1#2 RESTORATION/ LOCKED_RESTORE_BUTTON_INFO RESTORE_FOR_STARS_POPUP_INFO YOU_HAVE_RESTORED_INFO
        #1#2 ACHIEVEMENTS/GENERAL/UNLOCKS/ INVESTMENT
        #1#2 CUSTOMIZATION/ APPLY
        #1#2#3 DECORATIONS/CELL/INFO/ CUSTOMIZATION
        #1#2#3 POPUP/TITLE/BEST_DEAL/ TITLE
        #2 COF/CLAIM/ YOU_WON
        #1#2 COF/CLAIM/ INVESTMENT_INCOME
        #1 COF/ WELCOME/DESCRIPTION4 ROACH/STARS
        {1{}1} TUTORIAL/SECTION/TAPPING/ CHEF_SAD_COMMENT_TAP_TO_EARN
        {1{}1} TUTORIAL/SECTION/INVESTMENT_ONLINE/ OPEN_INVESTMENTS_MENU_CONTENT OPEN_COFFE_INVESTMENT_CELL_CONTENT
        {1{}1} TUTORIAL/SECTION/INVESTMENT_ONLINE/ BUY_INVESTMENT_ONLINE_CONTENT CHEF_SHOW_ONLINE_INVESTMENT_CONTENT
        {1{}1} TUTORIAL/SECTION/INVESTMENT_OFFLINE/ BUY_INVESTMENT_OFFLINE_CONTENT SHOW_OFFLINE_INVESTMENT_COMPLETED_CONTENT
        {1{}1} TUTORIAL/SECTION/RAISE_CHEFERY/ OPEN_UPGRADES_MENU_CONTENT OPEN_CHEFERY_CELL_CONTENT
        {1{}1} TUTORIAL/SECTION/RAISE_CHEFERY/ BUY_CHEFERY_LEVEL_CONTENT CHEF_SHOW_CHEFERY_LEVEL_CONTENT
        {1{}1} TUTORIAL/SECTION/FIRST_COOKING/ SHOW_HOW_TO_COOK_CONTENT
        {1{}1} POPUP/ RESTORE/DESCRIPTION RESTORE/DESCRIPTION_LASTING CHEFERY_MAX/DESCRIPTION OFFLINE_INVESTMENT_CONSTANT/DESCRIPTION PINIATA/INFO
        {1{}1} RESTORATION/ RESTORE_NOW
        {1{}1}#1 POPUP/VIDEO_SKIP/ DESCRIPTION
        {1{}1}{2{}2} MICROWAVE/CELL/ DESCRIPTION
        {1{}1}{2{}2}{3{}3} POPUP/TRAVEL_UNLOCKED/ DESCRIPTION
        {1{}1}{2{}2}{3{}3}{4{}4}#1#2 POPUP/TRAVEL_LOCKED/ DESCRIPTION
        {1{}1}{2{}2}{3{}3}{4{}4}#1#2 POPUP/DESCRIPTION/ BUY_STARS_DOUBLER
        """;

    /// <summary>Where texts stand; the first row that matches a term counts.</summary>
    private static readonly Place[] Places =
    [
        new("^(DECORATIONS/(ITALY|USA|CHINA)|SPECIAL_ORDERS/[A-Z]+/NAMES)/[^/]+$", 24, 52),
        new("^SPECIAL_ORDERS/.+/NOTES/", 90, 36, 3, 650),
        new("^POPUP/.+/(ACCEPT|DECLINE)$|/HANG_UP$|^PLATTER/|TURN_O", 10, 44, Capitals: true),
        // On a card, below "Earned by" or "Comes with". A country takes the second line of most hints.
        new("^GENERAL/(HINT/(CHOPPING|CLOCHES|COCKROACHES|SECRET|TRAVELING)$|INVESTING_STARS|BUY_NOW|UNLOCK/)", 26, 34, 2, 222, Number: "China"),
        new("^GENERAL/HINT/", 14, 34, Width: 222),
        new("^DECORATIONS/PLACEMENT/", 20, 34, 2, 280),
        new("^CKG/BONUS/(GLOVES|HATS|KNIVES|PETS)$", 32, 42, 2, 372),
        new("^MICROWAVE/POPUP/ODDS/(FREE_OR_CHEF|GILDED|ODDS)$", 12, 50, Width: 330),
        new("^(INVESTMENTS/[^/]+|STORE|KITCHEN_UPS/NAMES|PURCHASABLES/NAMES|CKG/RECIPES)/[^/]+$|^ACHIEVEMENTS/.+/NAMES/", 24, 52),
        new("^CKG/(HATS|KNIVES|GLOVES|PETS)/[^/]+$", 18, 52, Capitals: true),
        new("^ACHIEVEMENTS/.+/(UNLOCKS|SECRET)/", 60, 36, 2, 650),
        new("^COMMENTARY/|CHEF_SAD_COMMENT_CONTENT$", 70, 46, 2, 900),
        new("^WHATS_COOKING/PEEK/", 10, 36, Width: 200, Number: "120"),
        new("^WHATS_COOKING/STORY/", 80, 42, 2, 960),
        new("^(CKG/RECIPES|KITCHEN_UPS)/DESCRIPTIONS/|^(MICROWAVE|COF|DECORATIONS)/CELL/|^RESTORATION/CELL|^CKG/COOKBOOK/|^MENU/SOON/", 90, 36, 3, 650),
        new("^TUTORIAL/SECTION/.+CONTENT$|TAP_TO_EARN$|^PHONE/.+(DESCRIPTION|/NEWS/)", 100, 48, 3, 900),
        new("^PHONE/.+(NAME|CALLERS)", 20, 44),
        new("^GENERAL/(ACTIVE|BACK|BUY|CLAIM|COLLECT|DOUBLE|FREE|HIDE|INVITE|LAST_ONE|LEFT_2|LOCKED|OK|OKAY|OWNED|RETRY|SHARE|SHOW|VIEW|WATCH|YAY)$", 10, 44, Capitals: true, Number: "12"),
        new("BUTTON(_LABEL)?/|/BUTTON$|^PHONE/LABELS/|^TUTORIAL/(LOCKED|NO_SECTION)|/SPIN$|^POPUP/AUTHENTICATION/LOG_|/(DIS)?CONNECT$", 10, 44, Capitals: true, Number: "3"),
        new("BADGE_INFO$|FREE_HAMSTER$|^MENU/TITLES/|^POPUP/SETTINGS/(SETTINGS|STATISTICS|CREDITS)$", 12, 34, Width: 225),
        new("^MISSIONS/(HUD_INFOS|MISSION_COMPLETED)", 26, 36, Number: "12"),
        new("^NOTIFICATIONS/.+TITLE$", 40, 1),
        new("^NOTIFICATIONS/", 100, 1),
        new("/BEST_DEAL/TITLE$", 44, 60, 2, 690),
        new("/(TITLE[12]?|WELCOME_CHEF_TITLE|ACHIEVEMENT_UNLOCKED)$|^POPUP/TITLE/", 22, 60),
        // Whoever gives all this up reads a little longer.
        new("^POPUP/(RESTORE|SETTINGS/RESET_COUNTRY)", 220, 44, 7, 960),
        new("^(POPUP|RESTORATION|COF|PURCHASABLES/DESCRIPTIONS)/", 140, 44, 4, 960),
        new("^PRETEND_SHOP/(NOTE|CANCELLED)$", 110, 44, 3, 960),
        new("^MENU/SECTIONS/|SECTION_HEADER/", 24, 52),
        new("^HUD/", 70, 50, 4, 560),
        // Short lines, and words that are put into others.
        new("", 44, 36, 2, 650),
    ];

    /// <param name="Terms">A pattern of the terms whose texts stand here.</param>
    /// <param name="Most">The most characters, with everything filled in.</param>
    /// <param name="Size">The size of the letters.</param>
    /// <param name="Lines">How many lines there are.</param>
    /// <param name="Width">How wide a line is; without it, as wide as that many average letters.</param>
    /// <param name="Capitals">Whether the game sets it in capitals.</param>
    /// <param name="Number">The longest number that is filled in.</param>
    private sealed record Place(string Terms, int Most, int Size, int Lines = 1, int Width = 0, bool Capitals = false, string Number = "123.4K")
    {
        public bool Fits(string text, Font font)
        {
            layout.Read(Capitals ? text.ToUpperInvariant() : text, font, Size);
            layout.Break(Width > 0 ? Width : Most * Size * (Capitals ? .65f : .52f));
            return text.Length <= Most && layout.LineCount <= Lines;
        }

        private readonly TextLayout layout = new();
    }

    [Fact]
    public void Each_text_has_the_marks_that_the_game_fills_in()
    {
        var needed = Marks.Split('\n').Select(row => row.Split(' '))
            .SelectMany(row => row[2..].Select(name => (Term: row[1] + name, Marks: row[0]))).ToDictionary(row => row.Term, row => row.Marks);

        None(needed.Keys.Except(Texts.Keys));
        None(Terms(text => Sorted(text.Value) != Sorted(needed.GetValueOrDefault(text.Key, ""))));

        static string Sorted(string text) => string.Concat(Mark().Matches(text).Select(mark => mark.Value).Distinct().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Colored_words_begin_and_end() =>
        None(Terms(text => Span().Replace(text.Value, "$2").AsSpan().ContainsAny('{', '}')));

    [Fact]
    public void Only_plain_signs_are_used() =>
        None(Terms(text => !PlainText().IsMatch(Mark().Replace(text.Value, ""))));

    [Fact]
    public void No_joke_and_no_name_is_told_twice()
    {
        var once = Texts.Where(text => OnlyOnce().IsMatch(text.Key)).ToList();
        Assert.True(once.Count > 1000);
        None(once.GroupBy(text => text.Value.ToUpperInvariant()).Where(same => same.Count() > 1).Select(same => same.Key));
    }

    [Fact]
    public void Texts_fit_their_places()
    {
        var font = new FontSet(() => new Assets(Assets.FindFolder()))[new TextStyle().Font];
        var longestInvestment = Texts.Where(text => text.Key.StartsWith("INVESTMENTS/", StringComparison.Ordinal)).MaxBy(text => text.Value.Length).Value;
        var tooLong =
            from text in Texts
            let place = Places.First(place => Regex.IsMatch(text.Key, place.Terms))
            let second = text.Key.EndsWith("UNLOCKS/INVESTMENT", StringComparison.Ordinal) ? longestInvestment : "*"
            let filled = Mark().Replace(text.Value.Replace("#1", place.Number).Replace("#2", second), "")
            where !place.Fits(filled, font)
            select $"{text.Key}: {filled} ({filled.Length} of {place.Most})";
        None(tooLong);
    }

    [Fact]
    public void Articles_belong_to_investments_and_fit_their_names()
    {
        var articles = Texts.Where(text => text.Key.StartsWith("ARTICLES/", StringComparison.Ordinal)).ToList();
        Assert.True(articles.Count > 40);
        None(articles.Where(article => Texts.GetValueOrDefault(article.Key["ARTICLES/".Length..]) is not { } name
            || article.Value != ("AEIO".Contains(name[0]) || name.StartsWith("Herb ", StringComparison.Ordinal) ? "an" : "a")
            || name.EndsWith('s')).Select(article => article.Key));
    }

    [Fact]
    public void Whatever_can_be_owned_has_a_remark_of_the_chef()
    {
        var owned = Texts.Keys.Where(term => Ownable().IsMatch(term)).ToList();
        Assert.InRange(owned.Count, 75 + 106, int.MaxValue);
        None(owned.Where(term => !Texts.ContainsKey("COMMENTARY/" + term)));
    }

    private static IEnumerable<string> Terms(Func<KeyValuePair<string, string>, bool> choice) => Texts.Where(choice).Select(text => text.Key);

    /// <summary>Names all faults at once, so that a writer can mend them in one go.</summary>
    private static void None(IEnumerable<string> faults)
    {
        var all = string.Join('\n', faults);
        Assert.True(all.Length == 0, all);
    }

    [GeneratedRegex(@"#\d|\{\d\{|\}\d\}")]
    private static partial Regex Mark();

    [GeneratedRegex(@"\{(\d)\{([^{}]+)\}\1\}")]
    private static partial Regex Span();

    [GeneratedRegex(@"^[A-Za-z0-9 .,:;?!'""%+\-/()]*$")]
    private static partial Regex PlainText();

    [GeneratedRegex("^COMMENTARY/|^INVESTMENTS/|^WHATS_COOKING/STORY/|^ACHIEVEMENTS/.+/(NAMES|SECRET)/|^PHONE/.+/|^CKG/RECIPES/|^STORE/")]
    private static partial Regex OnlyOnce();

    [GeneratedRegex("^INVESTMENTS/|^CKG/(HATS|KNIVES|GLOVES|PETS|RECIPES)/(?!TITLE$)[^/]+$")]
    private static partial Regex Ownable();
}
