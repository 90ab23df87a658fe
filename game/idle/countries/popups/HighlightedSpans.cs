using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Gives each span of a text, "{1{" to "}1}" and so on, letters of its own.</summary>
internal static class HighlightedSpans
{
    public static string Write(string text, int[] sizes, Color[] colors)
    {
        for (var i = 0; i < sizes.Length; i++)
            text = text.Replace($"{{{i + 1}{{", $"<size={sizes[i]}><color={colors[i]}>").Replace($"}}{i + 1}}}", "</color></size>");
        return text;
    }
}
