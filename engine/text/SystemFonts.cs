using System.Runtime.InteropServices;
using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>The fonts of the player's computer, for what players write in letters that the game has none of.</summary>
internal static partial class SystemFonts
{
    private const string Library = "libfontconfig.so.1";

    // The graphics library comes without its own way to the fonts of Linux, as it wouldn't start where this one is missing.
    private static readonly bool HasLibrary = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _);

    /// <summary>A bold font that has the character; null where there is none.</summary>
    public static SKTypeface? Find(int rune)
    {
        var found = !OperatingSystem.IsLinux() ? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, rune)
            : HasLibrary ? Match($"sans:bold:charset={rune:x}")
            : null;
        using var letters = new SKFont(found);
        return letters.ContainsGlyph(rune) ? found : null;
    }

    private static SKTypeface? Match(string wish)
    {
        var pattern = Parse(wish);
        Substitute(0, pattern, 0);
        SubstituteDefaults(pattern);
        var match = Match(0, pattern, out _);
        var typeface = match != 0 && GetString(match, "file", 0, out var file) == 0 && GetInteger(match, "index", 0, out var index) == 0
            ? SKTypeface.FromFile(Marshal.PtrToStringUTF8(file), index)
            : null;
        Destroy(match);
        Destroy(pattern);
        return typeface;
    }

    [LibraryImport(Library, EntryPoint = "FcNameParse", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Parse(string pattern);

    [LibraryImport(Library, EntryPoint = "FcConfigSubstitute")]
    private static partial int Substitute(nint config, nint pattern, int kind);

    [LibraryImport(Library, EntryPoint = "FcDefaultSubstitute")]
    private static partial void SubstituteDefaults(nint pattern);

    [LibraryImport(Library, EntryPoint = "FcFontMatch")]
    private static partial nint Match(nint config, nint pattern, out int result);

    [LibraryImport(Library, EntryPoint = "FcPatternGetString", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int GetString(nint pattern, string name, int which, out nint value);

    [LibraryImport(Library, EntryPoint = "FcPatternGetInteger", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int GetInteger(nint pattern, string name, int which, out int value);

    /// <summary>Does nothing to one that isn't there.</summary>
    [LibraryImport(Library, EntryPoint = "FcPatternDestroy")]
    private static partial void Destroy(nint pattern);
}
