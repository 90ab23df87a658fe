/*
 * Reads texts with tags in a font of size 100 and checks which letters remain, where lines break
 * and how much room they take. The helper Read first lets the layout read the text and then breaks
 * it into lines, and the tests of balanced lines call Balance after that. Lines are joined with
 * "|", so each "|" in an expected text is a line break.
 */
using System.Globalization;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Tests.Engine.Text;

public sealed class TextLayoutTests
{
    // A font learns its letters as it goes, and these cases run side by side.
    private static readonly ThreadLocal<Font> Fonts = new(() => new FontSet(() => new Assets(Assets.FindFolder()))["Fonts/Fredoka-SemiBold"]);

    private static Font Fredoka => Fonts.Value!;

    /// <summary>
    /// By default a line breaks only where the text says so, and a maxLines of 0 sets no limit.
    /// </summary>
    private static TextLayout Read(string text, float width = float.MaxValue, int maxLines = 0)
    {
        var layout = new TextLayout();
        layout.Read(text, Fredoka, 100);
        layout.Break(width, 0, maxLines);
        return layout;
    }

    /// <summary>
    /// Tags may close in any order, and an end without a beginning is dropped. Unknown tags such as
    /// &lt;b&gt; and unfinished ones stay as text. A sprite is shown as its name in brackets,
    /// untouched by &lt;uppercase&gt;, and is left out without a name. "\r\n" is one break, and a
    /// break at the end leaves an empty last line.
    /// </summary>
    [Theory]
    [InlineData("a<color=#ff0000>b</color>c", "abc")]
    [InlineData("<size=50>a<color=#ff0000>b</size>c</color>d", "abcd")]
    [InlineData("</size></color>a</nobr><size=50>", "a")]
    [InlineData("<size=big>a</size> <color=red>b", "a b")]
    [InlineData("1 < 2 > 0 <3 <b>x</b> <", "1 < 2 > 0 <3 <b>x</b> <")]
    [InlineData("<uppercase>crème <sprite name=coin></uppercase>x", "CRÈME [coin]x")]
    [InlineData("<sprite name=\"star\"><sprite>", "[star]")]
    [InlineData("<nobr>a<mspace=9>b</nobr><voffset=2>c</mspace></voffset></voffset>d", "abcd")]
    [InlineData("<color=#112233", "<color=#112233")]
    [InlineData("one\r\ntwo\n", "one|two|")]
    public void Tags_are_taken_out_and_anything_else_stays(string text, string expected) =>
        Assert.Equal(expected, string.Join("|", Read(text).Lines));

    [Fact]
    public void Capitals_are_those_of_the_text_wherever_the_player_lives()
    {
        // In Turkish, the capital of i has a dot, so capitals made by the player's culture would
        // give CLAİM.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("tr-TR");
        Assert.Equal("CLAIM", Read("<uppercase>claim").Lines.Single().ToString());
    }

    [Theory]
    [InlineData("Łucja Gęś, Jiří Čeněk, Şule İğdır")]
    [InlineData("Нина Борщёва, Γιώργος, Nguyễn Việt")]
    public void Names_from_all_of_Europe_have_their_letters(string names)
    {
        var bold = new FontSet(() => new Assets(Assets.FindFolder()))["Fonts/Fredoka-Bold"];
        // Glyph 0 is what a font shows for a letter that it lacks. Runes are used so that a letter
        // of two chars is looked up whole.
        Assert.All(names.EnumerateRunes(), letter => Assert.True(Fredoka[letter.Value].Glyph > 0 && bold[letter.Value].Glyph > 0, $"{letter} is an empty box."));
    }

    /// <summary>
    /// Letters and the marks after them become one letter where there is one, in either order of
    /// the marks. An x with an accent and an accent on its own stay as they are. The invisible
    /// joiner and variation selector between pictures are dropped.
    /// </summary>
    [Theory]
    [InlineData("Nguye\u0302\u0303n Vi\u00ea\u0323t", "Nguyễn Việt")]
    [InlineData("x\u0301", "x\u0301")]
    [InlineData("\u0301", "\u0301")]
    [InlineData("👩‍🍳❤️\U0010FFFF", "👩🍳❤\U0010FFFF")]
    public void Whatever_players_write_has_a_place(string text, string expected)
    {
        Assert.Equal(expected, Read(text).Lines.Single());
        Assert.InRange(Read(text).Width, 0, 100 * text.Length);
    }

    /// <summary>
    /// A line may break at a space or after a slash, but not at a no-break space or within
    /// &lt;nobr&gt;, even an unclosed one. The break takes one space away: of the three in "one
    /// two", two stay on the first line. A word that is too wide is cut anywhere, and words beyond
    /// maxLines are left out.
    /// </summary>
    [Theory]
    [InlineData("one two three", 450, 0, "one two|three")]
    [InlineData("one <nobr>two three</nobr>", 450, 0, "one|two three")]
    [InlineData("one <nobr>two three", 450, 0, "one|two three")]
    [InlineData("one   two", 200, 0, "one  |two")]
    [InlineData("one two\u00a0x", 420, 0, "one|two x")]
    [InlineData("immeasurable", 300, 0, "immea|surabl|e")]
    [InlineData("/one/two/three", 450, 0, "/one/|two/|three")]
    [InlineData("one two three four", 300, 2, "one|two")]
    [InlineData("", 300, 0, "")]
    public void Lines_are_broken_where_they_may_be(string text, float width, int maxLines, string expected) =>
        Assert.Equal(expected, string.Join("|", Read(text, width, maxLines).Lines));

    /// <summary>
    /// Each paragraph is balanced by itself. The end of a sentence is preferred: "three." closes
    /// its line, where the same words without the full stop break after "two". The early "one."
    /// does not, as its line would be much too short.
    /// </summary>
    [Theory]
    [InlineData("one two three four x", 900, "one two|three four x")]
    [InlineData("one two\nthree", 900, "one two|three")]
    [InlineData("one two three four x\none two three four", 900, "one two|three four x|one two three four")]
    [InlineData("one two three. four x", 900, "one two three.|four x")]
    [InlineData("one. two three four five", 900, "one. two three|four five")]
    [InlineData("immeasurable", 300, "immea|surabl|e")]
    public void Lines_are_about_equally_long_or_a_sentence_each(string text, float width, string expected)
    {
        var layout = Read(text, width);
        layout.Balance(.5f, width);
        Assert.Equal(expected, string.Join("|", layout.Lines));
    }

    /// <summary>
    /// A plain number is a size, so 50 is half of 100. A sign makes it a change, so -20px gives 80.
    /// The innermost size counts, and &lt;voffset&gt; changes neither width nor height.
    /// </summary>
    [Theory]
    [InlineData("<size=50>ab</size>", .5f)]
    [InlineData("<size=50%>ab</size>", .5f)]
    [InlineData("<size=-20px>ab</size>", .8f)]
    [InlineData("<size=+20>ab</size>", 1.2f)]
    [InlineData("<size=20><size=50>ab</size></size>", .5f)]
    [InlineData("<voffset=30>ab</voffset>", 1)]
    public void Sizes_scale_the_text(string text, float scale)
    {
        var (plain, sized) = (Read("ab"), Read(text));
        Assert.Equal(plain.Width * scale, sized.Width, .01);
        Assert.Equal(plain.Height * scale, sized.Height, .01);
    }

    [Fact]
    public void Letters_stand_as_the_font_and_the_tags_say()
    {
        // Each figure of a fixed width, whatever the font thinks.
        Assert.Equal(3 * 60 + Read(".").Width, Read("<mspace=60>1.11</mspace>").Width, .01);
        // At a size of 100, 0.6em is 60, and wide and narrow figures get the same room.
        Assert.Equal(Read("<mspace=0.6em>888</mspace>").Width, Read("<mspace=60>111</mspace>").Width, .01);
        // Some pairs stand closer together.
        Assert.True(Read("AV").Width < Read("A").Width + Read("V").Width - 2);
        // A tab leads to a fixed stop, so a narrow letter before it doesn't move what follows.
        Assert.Equal(Read("\tx").Width, Read("i\tx").Width, .01);
        // A text fits into the width that it asked for.
        var natural = Read("as wide as it says it is").NaturalWidth;
        // The limit is exactly the width of the text, so the slightest difference in rounding
        // would push the last word down.
        Assert.Equal(1, Read("as wide as it says it is", natural).LineCount);
    }
}
