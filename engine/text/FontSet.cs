using Sizzlecrest.Engine.Resources;
using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>
/// The fonts by their path below the assets folder, each loaded once. Players write in any letters: what a font lacks comes
/// from another one.
/// </summary>
public sealed class FontSet(Func<Assets> assets)
{
    /// <summary>Equally bold, with Latin, Greek and Cyrillic letters. Their Asian ones were left out: 3 MB each, and systems have them.</summary>
    private static readonly Dictionary<string, string> StandIns = new(StringComparer.Ordinal)
    {
        ["Fonts/Fredoka-SemiBold"] = "Fonts/MPLUSRounded1c-ExtraBold",
        ["Fonts/Fredoka-Bold"] = "Fonts/MPLUSRounded1c-Black",
    };

    private readonly Dictionary<string, Font> fonts = new(StringComparer.Ordinal);
    private readonly List<Font> systemFonts = [];

    /// <summary>The font of a path; its absence is a mistake of the style.</summary>
    public Font this[string path]
    {
        get
        {
            if (fonts.TryGetValue(path, out var font))
                return font;
            using var file = assets().Open(path, "ttf") ?? throw new FileNotFoundException($"The font '{path}' is missing.");
            var typeface = SKTypeface.FromStream(file) ?? throw new InvalidDataException($"'{path}' is no font.");
            return fonts[path] = new(typeface, StandIns.TryGetValue(path, out var standIn) ? _ => this[standIn] : FindInSystem);
        }
    }

    /// <summary>Growing texts and changing windows leave letters of many sizes behind. Called now and then, this clears them away.</summary>
    internal void ForgetUnused()
    {
        foreach (var font in fonts.Values)
            font.ForgetUnused();
        foreach (var font in systemFonts)
            font.ForgetUnused();
    }

    private Font? FindInSystem(int rune)
    {
        if (systemFonts.Find(font => font.Has(rune)) is { } known)
            return known;
        if (SystemFonts.Find(rune) is not { } typeface)
            return null;
        var found = new Font(typeface, static _ => null);
        systemFonts.Add(found);
        return found;
    }
}
