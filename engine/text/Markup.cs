using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Text;

/// <summary>
/// Takes a text with tags apart. Tags may be closed in any order or not at all; what is no tag of ours is shown as it stands.
/// </summary>
internal sealed class Markup
{
    private readonly List<float> sizes = [];
    private readonly List<Color> colors = [];
    private readonly List<float> lifts = [];
    private readonly List<float> pitches = [];
    private int together;
    private int upper;

    public void Read(string text, float baseSize, bool hasTags, List<TextPiece> pieces)
    {
        sizes.Clear();
        colors.Clear();
        lifts.Clear();
        pitches.Clear();
        together = upper = 0;
        pieces.Clear();
        for (var at = 0; at < text.Length;)
        {
            if (hasTags && text[at] == '<' && text.AsSpan(at).IndexOf('>') is > 0 and var length
                && ReadTag(text.AsSpan(at + 1, length - 1), baseSize, pieces))
            {
                at += length + 1;
                continue;
            }
            if (Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var used) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            at += used;
            var kind = Rune.GetUnicodeCategory(rune);
            // Joiners and the like say how others look; by themselves they are nothing to see.
            if (rune.Value is '\r' or >= 0xFE00 and <= 0xFE0F || kind == UnicodeCategory.Format)
                continue;
            // Some keyboards type an accent behind its letter; most fonts have both as one.
            if (kind == UnicodeCategory.NonSpacingMark && pieces is [.., { Sprite: null } last]
                && TryCompose((uint)last.Rune, (uint)rune.Value, out var whole))
            {
                CollectionsMarshal.AsSpan(pieces)[^1].Rune = (int)whole;
                continue;
            }
            if (upper > 0)
                rune = Rune.ToUpperInvariant(rune);
            // A space that must not break stands for itself and holds its neighbours together.
            var isHard = rune.Value == '\u00a0';
            Add(pieces, isHard ? ' ' : rune.Value, null, baseSize);
            if (isHard)
                CollectionsMarshal.AsSpan(pieces)[^1].HoldsTogether = true;
        }
    }

    /// <summary>Also where the letter has an accent already, whichever of the two comes first in Unicode's own order.</summary>
    private static bool TryCompose(uint letter, uint mark, out uint whole)
    {
        var unicode = UnicodeFunctions.Default;
        return unicode.TryCompose(letter, mark, out whole)
            || (unicode.TryDecompose(letter, out var plain, out var first) && unicode.TryCompose(plain, mark, out var marked) && unicode.TryCompose(marked, first, out whole));
    }

    private void Add(List<TextPiece> pieces, int rune, string? sprite, float baseSize) => pieces.Add(new()
    {
        Rune = rune,
        Sprite = sprite,
        Size = sizes.Count > 0 ? sizes[^1] : baseSize,
        Color = colors.Count > 0 ? colors[^1] : null,
        Lift = lifts.Count > 0 ? lifts[^1] : 0,
        // Only figures change while a number grows; points and letters would stand alone.
        Pitch = pitches.Count > 0 && rune is >= '0' and <= '9' ? pitches[^1] : null,
        HoldsTogether = together > 0,
    });

    /// <summary>False for what is no tag. A tag of ours with a value that can't be read changes nothing.</summary>
    private bool ReadTag(ReadOnlySpan<char> tag, float baseSize, List<TextPiece> pieces)
    {
        if (tag is ['/', .. var closed])
            return Close(closed);
        var split = tag.IndexOfAny('=', ' ');
        var name = split < 0 ? tag : tag[..split];
        var value = split < 0 ? [] : tag[(split + 1)..].Trim();
        if (Is(name, "size"))
            Push(sizes, Size(value, baseSize));
        else if (Is(name, "color"))
            Push(colors, Color.TryParse(value.Trim('"'), out var color) ? color : null);
        else if (Is(name, "voffset"))
            Push(lifts, Length(value, baseSize));
        else if (Is(name, "mspace"))
            Push(pitches, Length(value, baseSize));
        else if (Is(name, "nobr"))
            together++;
        else if (Is(name, "uppercase"))
            upper++;
        else if (Is(name, "sprite"))
        {
            var from = value.IndexOf("name=", StringComparison.OrdinalIgnoreCase);
            if (from >= 0)
                Add(pieces, 0, value[(from + 5)..].Trim(" \"").ToString(), baseSize);
        }
        else
            return false;
        return true;
    }

    private bool Close(ReadOnlySpan<char> name)
    {
        if (Is(name, "size"))
            Pop(sizes);
        else if (Is(name, "color"))
            Pop(colors);
        else if (Is(name, "voffset"))
            Pop(lifts);
        else if (Is(name, "mspace"))
            Pop(pitches);
        else if (Is(name, "nobr"))
            together = Math.Max(0, together - 1);
        else if (Is(name, "uppercase"))
            upper = Math.Max(0, upper - 1);
        else
            return false;
        return true;
    }

    private static void Push<T>(List<T> stack, T? value) where T : struct
    {
        // An unreadable value repeats the one in force, so that its closing tag takes nothing else away.
        if (value is { } read)
            stack.Add(read);
        else if (stack.Count > 0)
            stack.Add(stack[^1]);
    }

    private static void Pop<T>(List<T> stack)
    {
        if (stack.Count > 0)
            stack.RemoveAt(stack.Count - 1);
    }

    /// <summary>"50", "+10", "-20px", "80%" or "1.2em".</summary>
    private static float? Size(ReadOnlySpan<char> text, float baseSize)
    {
        if (Length(text, baseSize) is not { } length)
            return null;
        return Math.Max(1, text[0] is '+' or '-' ? baseSize + length : length);
    }

    private static float? Length(ReadOnlySpan<char> text, float baseSize)
    {
        text = text.Trim("\" ");
        var unit = 1f;
        if (text.EndsWith("%"))
            unit = baseSize / 100;
        else if (text.EndsWith("em"))
            unit = baseSize;
        return float.TryParse(text.TrimEnd("%empx"), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number * unit : null;
    }

    private static bool Is(ReadOnlySpan<char> one, string other) => one.Equals(other, StringComparison.OrdinalIgnoreCase);
}
