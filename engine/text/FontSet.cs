using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Engine.Text;

/// <summary>The fonts by their path below the assets folder, each loaded once.</summary>
public sealed class FontSet(Func<Assets> assets)
{
    private readonly Dictionary<string, Font> fonts = new(StringComparer.Ordinal);

    /// <summary>The font of a path; its absence is a mistake of the style.</summary>
    public Font this[string path]
    {
        get
        {
            if (fonts.TryGetValue(path, out var font))
                return font;
            using var file = assets().Open(path, "ttf") ?? throw new FileNotFoundException($"The font '{path}' is missing.");
            return fonts[path] = new(file);
        }
    }

    /// <summary>Growing texts and changing windows leave letters of many sizes behind. Called now and then, this clears them away.</summary>
    internal void ForgetUnused()
    {
        foreach (var font in fonts.Values)
            font.ForgetUnused();
    }
}
