using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>A TrueType font: measures letters and keeps them as pictures. All lengths are shares of the letter size.</summary>
public sealed class Font
{
    /// <summary>The height of capital letters, so that those of several fonts go together.</summary>
    public const float CapHeight = .7f;

    private const int Unit = 1000;
    private readonly SKFont font;
    private readonly float scale;
    private readonly Func<int, Font?> findStandIn;
    private readonly Dictionary<int, Letter> letters = [];
    private readonly Dictionary<(float Pixels, int Stroke), GlyphSet> sets = [];

    /// <param name="typeface">The letters.</param>
    /// <param name="findStandIn">Finds a font that has a character which this one lacks.</param>
    internal Font(SKTypeface typeface, Func<int, Font?> findStandIn)
    {
        (Typeface, this.findStandIn) = (typeface, findStandIn);
        font = new(typeface, Unit) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        // A font of other letters or pictures has no capitals, whatever it says.
        scale = font.ContainsGlyph('H') ? CapHeight * Unit / font.Metrics.CapHeight : 1;
        font.Size *= scale;
        Ascent = -font.Metrics.Ascent / Unit;
        Descent = font.Metrics.Descent / Unit;
    }

    /// <summary>A letter's number in the font that has it, and how far it moves the pen.</summary>
    public readonly record struct Letter(Font Font, ushort Glyph, float Advance);

    /// <summary>From the baseline to the top of a line.</summary>
    public float Ascent { get; }

    /// <summary>From the baseline to the bottom of a line.</summary>
    public float Descent { get; }

    /// <summary>For how many sizes on the screen there are pictures of its letters.</summary>
    public int PaintedSizes => sets.Count;

    internal SKTypeface Typeface { get; }

    private Kerning Kerning => field ??= new(Typeface);

    /// <summary>Whether a character has a letter here.</summary>
    internal bool Has(int rune) => font.ContainsGlyph(rune);

    /// <summary>The letter for a character, of another font if this one lacks it. One that no font has gives an empty box.</summary>
    public Letter this[int rune]
    {
        get
        {
            if (letters.TryGetValue(rune, out var letter))
                return letter;
            var glyph = font.GetGlyph(rune);
            if (glyph == 0 && findStandIn(rune)?[rune] is { Glyph: > 0 } other)
                return letters[rune] = other;
            return letters[rune] = new(this, glyph, font.GetGlyphWidths([glyph])[0] / Unit);
        }
    }

    /// <summary>How much closer (below 0) or farther two letters stand.</summary>
    public float KerningOf(ushort left, ushort right) => Kerning[left, right];

    /// <summary>The pictures of the letters at one size.</summary>
    /// <param name="pixels">The letter size on the screen.</param>
    /// <param name="stroke">How far the letters are thickened, in hundredths of their size.</param>
    internal GlyphSet Glyphs(float pixels, int stroke)
    {
        if (!sets.TryGetValue((pixels, stroke), out var set))
            sets[(pixels, stroke)] = set = new(Typeface, pixels, scale, stroke / 100f);
        set.WasUsed = true;
        return set;
    }

    /// <summary>Gives up the sizes that nobody has drawn since the last call.</summary>
    internal void ForgetUnused()
    {
        foreach (var (size, set) in sets)
        {
            if (!set.WasUsed)
            {
                sets.Remove(size);
                set.Dispose();
            }
            set.WasUsed = false;
        }
    }
}
