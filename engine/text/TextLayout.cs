using System.Numerics;
using System.Runtime.InteropServices;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Engine.Text;

/// <summary>Breaks a text into lines and places its letters. Reads a text once and can then be laid out at any width.</summary>
public sealed class TextLayout
{
    /// <summary>Pictures between the letters, by the name in their tag.</summary>
    private const string SpriteFolder = "TextSprites/";

    private const float SpriteGap = .05f;
    private const float TabStop = 2;

    /// <summary>Next to the other line, before it looks lost.</summary>
    private const float ShortestSentence = .3f;

    private readonly Markup markup = new();
    private readonly List<TextPiece> pieces = [];
    private readonly List<Line> lines = [];
    private Font font = null!;
    private float spacing;
    private float baseSize;

    private readonly record struct Line(int From, int To, float Width, float Height);

    /// <summary>The longest line without breaks other than the text's own.</summary>
    public float NaturalWidth { get; private set; }

    /// <summary>Of the longest line.</summary>
    public float Width { get; private set; }

    /// <summary>Of all lines.</summary>
    public float Height { get; private set; }

    /// <summary>How many lines are shown.</summary>
    public int LineCount => lines.Count;

    /// <summary>Whether lines had to be left out.</summary>
    public bool IsCut { get; private set; }

    /// <summary>The pieces of all lines that are shown.</summary>
    internal ReadOnlySpan<TextPiece> Shown => lines.Count == 0 ? [] : Pieces[..lines[^1].To];

    private ReadOnlySpan<TextPiece> Pieces => CollectionsMarshal.AsSpan(pieces);

    /// <summary>Whether a word was too long for its line.</summary>
    public bool HasBrokenWord { get; private set; }

    /// <summary>The lines' texts, for tests and tools.</summary>
    public IEnumerable<string> Lines => lines.Select(line => string.Concat(pieces.GetRange(line.From, line.To - line.From)
        .Select(piece => piece.Sprite is null ? char.ConvertFromUtf32(piece.Rune) : $"[{piece.Sprite}]")));

    /// <summary>Takes in a text.</summary>
    /// <param name="text">What to lay out.</param>
    /// <param name="font">Measures the letters.</param>
    /// <param name="size">Of letters without a size of their own.</param>
    /// <param name="lineSpacing">The distance of lines, as a share of what the font asks for.</param>
    /// <param name="hasTags">Off for what players write: their text stands as it is.</param>
    public void Read(string text, Font font, float size, float lineSpacing = 1, bool hasTags = true)
    {
        (this.font, spacing, baseSize) = (font, lineSpacing, size);
        markup.Read(text, size, hasTags, pieces);
        var all = CollectionsMarshal.AsSpan(pieces);
        for (var i = 0; i < all.Length; i++)
        {
            ref var piece = ref all[i];
            if (piece.Sprite is not null)
                piece.Advance = (PictureSize + 2 * SpriteGap) * piece.Size;
            else if (piece.Rune is not ('\n' or '\t'))
            {
                piece.Letter = font[piece.Rune];
                piece.Advance = piece.Letter.Advance * piece.Size;
                if (i > 0 && all[i - 1] is { Sprite: null, Rune: > ' ', Pitch: null } before && before.Letter.Font == font && piece.Letter.Font == font)
                    all[i - 1].Advance += font.KerningOf(before.Letter.Glyph, piece.Letter.Glyph) * before.Size;
            }
            if (piece.Pitch is { } pitch && piece.Rune != '\n')
                piece.Advance = pitch;
        }
        NaturalWidth = 0;
        var width = 0f;
        foreach (ref readonly var piece in all)
        {
            width = piece.Rune == '\n' ? 0 : width + AdvanceAt(piece, width);
            NaturalWidth = Math.Max(NaturalWidth, width);
        }
    }

    /// <summary>The height of pictures as a share of the letters'; they stand centred on the capitals.</summary>
    public float PictureSize { get; set; } = TextStyle.UsualPictureSize;

    /// <summary>Finds the pictures that the text names, first in a folder of this name where there is one.</summary>
    internal void FindPictures(Assets assets, string? special)
    {
        foreach (ref var piece in CollectionsMarshal.AsSpan(pieces))
        {
            if (piece.Sprite is { } name)
                piece.Picture = assets.Picture(special is not null && assets.Has($"{SpriteFolder}{special}/{name}", "svg") ? $"{SpriteFolder}{special}/{name}" : SpriteFolder + name);
        }
    }

    /// <summary>Breaks the text into lines of at most this width, and places them from the top left, y upwards.</summary>
    /// <param name="maxWidth">The room that a line has.</param>
    /// <param name="alignment">Where short lines stand: 0 left, 1 right.</param>
    /// <param name="maxLines">More lines are left out; 0 allows any number.</param>
    public void Break(float maxWidth, float alignment = 0, int maxLines = 0)
    {
        lines.Clear();
        IsCut = HasBrokenWord = false;
        Width = Height = 0;
        // What was measured before must fit into its own measure.
        maxWidth += .01f;
        for (var from = 0; from < pieces.Count || (from == pieces.Count && from > 0 && pieces[^1].Rune == '\n');)
        {
            if (maxLines > 0 && lines.Count == maxLines)
            {
                IsCut = true;
                break;
            }
            var line = NextLine(from, maxWidth, out var next);
            lines.Add(line);
            Width = Math.Max(Width, line.Width);
            Height += line.Height;
            if (next == from)
                break;
            from = next;
        }
        Place(alignment);
    }

    /// <summary>
    /// Breaks the lines that <see cref="Break"/> has found anew, paragraph by paragraph: two between their sentences where that fits,
    /// others so that they are about equally long.
    /// </summary>
    public void Balance(float alignment, float maxWidth)
    {
        if (lines.Count < 2 || IsCut || HasBrokenWord)
            return;
        for (var (first, last) = (0, 0); last < lines.Count; last++)
        {
            if (last < lines.Count - 1 && pieces[lines[last].To].Rune != '\n')
                continue;
            if (last > first)
                BalanceParagraph(first, last, maxWidth);
            first = last + 1;
        }
        Width = lines.Max(line => line.Width);
        Height = lines.Sum(line => line.Height);
        Place(alignment);
    }

    private void BalanceParagraph(int first, int last, float maxWidth)
    {
        var (from, to) = (lines[first].From, lines[last].To);
        var pause = last == first + 1 ? FindPause(from, to, maxWidth) : -1;
        var (tooNarrow, wideEnough) = (0f, maxWidth + .01f);
        while (pause < 0 && wideEnough - tooNarrow > baseSize / 4)
        {
            var middle = (tooNarrow + wideEnough) / 2;
            if (EndsAfter(last - first + 1, from, middle) < to || HasBrokenWord)
                tooNarrow = middle;
            else
                wideEnough = middle;
            HasBrokenWord = false;
        }
        for (var i = first; i <= last; i++)
            lines[i] = NextLine(from, wideEnough, out from, pause);
    }

    private int EndsAfter(int count, int from, float maxWidth)
    {
        for (; count > 0; count--)
            NextLine(from, maxWidth, out from);
        return from;
    }

    /// <summary>The end of a sentence near the middle, with room for what stands before it and after it.</summary>
    private int FindPause(int from, int to, float maxWidth)
    {
        var all = Pieces[..to];
        var whole = 0f;
        foreach (ref readonly var piece in all[from..])
            whole += AdvanceAt(piece, whole);
        var (found, longest, width) = (-1, maxWidth, 0f);
        for (var i = from; i < to; i++)
        {
            if (i > from && all[i].IsSpace && all[i - 1].Rune is '.' or '?' or '!')
            {
                var rest = whole - width - all[i].Advance;
                if (Math.Max(width, rest) < longest && Math.Min(width, rest) > ShortestSentence * Math.Max(width, rest))
                    (found, longest) = (i, Math.Max(width, rest));
            }
            width += AdvanceAt(all[i], width);
        }
        return found;
    }

    /// <param name="from">Its first letter.</param>
    /// <param name="maxWidth">Its room.</param>
    /// <param name="next">Where the line behind it begins.</param>
    /// <param name="pause">A space that ends it in any case, if there is one.</param>
    private Line NextLine(int from, float maxWidth, out int next, int pause = -1)
    {
        var all = Pieces;
        var (width, inked) = (0f, 0f);
        var (breakAt, breakWidth) = (-1, 0f);
        var (slashEnd, slashWidth) = (-1, 0f);
        var at = from;
        for (; at < all.Length && all[at].Rune != '\n' && at != pause; at++)
        {
            ref readonly var piece = ref all[at];
            if (piece.IsSpace && !piece.HoldsTogether)
                (breakAt, breakWidth) = (at, inked);
            width += AdvanceAt(piece, width);
            if (piece.IsSpace)
                continue;
            if (width > maxWidth && at > from)
            {
                // A word that is too long for any line is broken where the line ends, but a path between two folders.
                if (breakAt < 0)
                    (breakAt, breakWidth) = (slashEnd, slashWidth);
                HasBrokenWord |= breakAt < 0;
                var to = breakAt >= 0 ? breakAt : at;
                next = to;
                while (next < all.Length && all[next].IsSpace)
                    next++;
                return new(from, to, breakAt >= 0 ? breakWidth : inked, HeightOf(from, to));
            }
            inked = width;
            if (piece.Rune is '/' or '\\')
                (slashEnd, slashWidth) = (at + 1, inked);
        }
        next = at < all.Length ? at + 1 : at;
        return new(from, at, inked, HeightOf(from, Math.Max(at, Math.Min(from + 1, all.Length))));
    }

    private float HeightOf(int from, int to)
    {
        var (letters, sprites) = (0f, 0f);
        foreach (ref readonly var piece in Pieces[from..to])
        {
            if (piece.Sprite is null)
                letters = Math.Max(letters, piece.Size);
            else
                sprites = Math.Max(sprites, piece.Size);
        }
        // Pictures between letters don't push the lines apart.
        var size = letters > 0 ? letters : sprites > 0 ? sprites : baseSize;
        return size * (font.Ascent + font.Descent) * spacing;
    }

    private void Place(float alignment)
    {
        var all = CollectionsMarshal.AsSpan(pieces);
        var top = 0f;
        foreach (var line in lines)
        {
            var x = (Width - line.Width) * alignment;
            var start = x;
            var middle = top - line.Height / 2;
            // The letters' ascent and descent lie around the middle of their line.
            var baseline = middle - (font.Ascent - font.Descent) / 2 * (line.Height / spacing / (font.Ascent + font.Descent));
            for (var i = line.From; i < line.To; i++)
            {
                ref var piece = ref all[i];
                var advance = AdvanceAt(piece, x - start);
                piece.X = x;
                if (piece is { Pitch: { } pitch, Sprite: null } && piece.IsVisible)
                    piece.X += (pitch - font[piece.Rune].Advance * piece.Size) / 2;
                piece.Y = baseline + piece.Lift;
                x += advance;
            }
            top -= line.Height;
        }
    }

    /// <summary>The square that a picture in the text fills, for a piece of it.</summary>
    internal Rect SpriteArea(in TextPiece piece) =>
        Rect.Around(new Vector2(piece.X + piece.Advance / 2, piece.Y + Font.CapHeight / 2 * piece.Size), new Vector2(PictureSize * piece.Size));

    private float AdvanceAt(in TextPiece piece, float x)
    {
        if (piece.Rune != '\t' || piece.Pitch is not null)
            return piece.Advance;
        var stop = TabStop * baseSize;
        return (MathF.Floor(x / stop + .001f) + 1) * stop - x;
    }
}
