using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>A TrueType font: measures letters and keeps them as pictures. All lengths are shares of the letter size.</summary>
public sealed class Font
{
    private const int Unit = 1000;
    private readonly SKFont font;
    private readonly Kerning kerning;
    private readonly Dictionary<int, Letter> letters = [];
    private readonly Dictionary<(float Pixels, int Stroke), GlyphSet> sets = [];

    /// <summary>Reads the file as a whole.</summary>
    public Font(Stream file)
    {
        Typeface = SKTypeface.FromStream(file) ?? throw new InvalidDataException("This is no font.");
        font = new(Typeface, Unit) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        kerning = new(Typeface);
        Ascent = -font.Metrics.Ascent / Unit;
        Descent = font.Metrics.Descent / Unit;
        CapHeight = font.Metrics.CapHeight / Unit;
    }

    /// <summary>A letter's number in the font and how far it moves the pen.</summary>
    public readonly record struct Letter(ushort Glyph, float Advance);

    /// <summary>From the baseline to the top of a line.</summary>
    public float Ascent { get; }

    /// <summary>From the baseline to the bottom of a line.</summary>
    public float Descent { get; }

    /// <summary>The height of capital letters.</summary>
    public float CapHeight { get; }

    /// <summary>For how many sizes on the screen there are pictures of its letters.</summary>
    public int PaintedSizes => sets.Count;

    internal SKTypeface Typeface { get; }

    /// <summary>The letter for a character; one that the font lacks gives its empty box.</summary>
    public Letter this[int rune]
    {
        get
        {
            if (letters.TryGetValue(rune, out var letter))
                return letter;
            var glyph = font.GetGlyph(rune);
            return letters[rune] = new(glyph, font.GetGlyphWidths([glyph])[0] / Unit);
        }
    }

    /// <summary>How much closer (below 0) or farther two letters stand.</summary>
    public float KerningOf(ushort left, ushort right) => kerning[left, right];

    /// <summary>The pictures of the letters at one size.</summary>
    /// <param name="pixels">The letter size on the screen.</param>
    /// <param name="stroke">How far the letters are thickened, in hundredths of their size.</param>
    internal GlyphSet Glyphs(float pixels, int stroke)
    {
        if (!sets.TryGetValue((pixels, stroke), out var set))
            sets[(pixels, stroke)] = set = new(Typeface, pixels, stroke / 100f);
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
