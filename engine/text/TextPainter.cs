using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Text;

/// <summary>Draws a text from pictures of its letters: what stands out first, then the outlines, then the letters.</summary>
internal sealed class TextPainter
{
    /// <summary>Letters are painted for sizes that lie this far apart on the screen: fine enough to stay sharp.</summary>
    private const float Steps = 8;

    /// <summary>From this size on, a letter may stand half a pixel beside its place without being noticed.</summary>
    private const float LargeLetter = 26;

    private Matrix3x2 lastPlace;
    private float paintedScale;
    private bool rests;
    private float arch;
    private float middle;

    /// <param name="list">Where to.</param>
    /// <param name="layout">The placed letters.</param>
    /// <param name="style">The outline.</param>
    /// <param name="color">Of letters without a colour of their own.</param>
    /// <param name="corner">The upper left corner of the text.</param>
    /// <param name="shrink">How much smaller than laid out.</param>
    /// <param name="visible">How many letters to draw.</param>
    public void Draw(DrawList list, TextLayout layout, TextStyle style, Color color, Vector2 corner, float shrink, int visible)
    {
        var shown = layout.Shown;
        if (shown.Length > visible)
            shown = shown[..visible];
        Follow(list, shrink);
        (arch, middle) = (style.Arch, corner.X + layout.Width * shrink / 2);
        // The letters of a fading text let their outline through: it has to be gone before them.
        var (whole, rest) = (list.Color, list.Color.Alpha);
        list.Color = whole.WithAlpha(rest * rest * rest);
        if (style is { Outline: > 0, Drop: > 0 })
            DrawLetters(list, shown, corner, shrink, style.DropColor, style.Outline, style.Drop);
        if (style.Outline > 0)
            DrawLetters(list, shown, corner, shrink, style.OutlineColor, style.Outline, 0);
        else if (style.Drop > 0)
            DrawLetters(list, shown, corner, shrink, style.DropColor, 0, style.Drop);
        list.Color = whole;
        DrawLetters(list, shown, corner, shrink, null, 0, 0, color);

        foreach (ref readonly var piece in shown)
        {
            if (piece.Picture is not { } picture)
                continue;
            var area = layout.SpriteArea(piece);
            var tint = Color.White.WithAlpha(piece.Color?.Alpha ?? 1);
            list.Add(style.HasGreyPictures ? picture.Greyed : picture, new(corner + area.Corner * shrink, area.Size * shrink), tint);
        }
    }

    private void DrawLetters(
        DrawList list, ReadOnlySpan<TextPiece> shown, Vector2 corner, float shrink, Color? over, float stroke, float lower, Color own = default)
    {
        GlyphSet? set = null;
        Font? font = null;
        var size = 0f;
        foreach (ref readonly var piece in shown)
        {
            if (piece.Sprite is not null || !piece.IsVisible)
                continue;
            if (set is null || size != piece.Size || font != piece.Letter.Font)
            {
                (font, size) = (piece.Letter.Font, piece.Size);
                set = font.Glyphs(Math.Clamp(MathF.Round(size * paintedScale * Steps) / Steps, 4, 600), (int)MathF.Round(stroke * 100));
            }
            var picture = set[piece.Letter.Glyph];
            if (picture.Size.X <= 0 || (picture.HasColors && over is not null))
                continue;
            var unit = piece.Size * shrink / set.Pixels;
            var pen = Sharpen(list, corner + new Vector2(piece.X, piece.Y - lower * piece.Size) * shrink, set.Pixels);
            // An invisible letter has no outline either.
            var color = over is { } one ? piece.Color is { A: < 255 } faint ? one.WithAlpha(one.Alpha * faint.Alpha) : one : piece.Color ?? own;
            if (color.A == 0)
                continue;
            if (picture.HasColors)
                color = Color.White.WithAlpha(color.Alpha);
            var area = new Rect(pen + picture.Corner * unit, picture.Size * unit);
            if (arch == 0)
                list.Add(picture, area, color);
            else
                AddOnArch(list, picture, area, color);
        }
    }

    private void AddOnArch(DrawList list, Raster picture, in Rect area, Color color)
    {
        var away = (area.Centre.X - middle) / TextStyle.ArchSpan;
        var place = Matrix3x2.CreateRotation(MathF.Atan(-2 * arch * away / TextStyle.ArchSpan), area.Centre)
            * Matrix3x2.CreateTranslation(0, -arch * away * away);
        list.Add(picture, Vector2.Transform(area.Corner, place), Vector2.Transform(new(area.Right, area.Y), place),
            Vector2.Transform(new(area.Right, area.Top), place), Vector2.Transform(new(area.X, area.Top), place), color);
    }

    /// <summary>Letters are painted anew for another size only when it has come to rest, so that nothing stalls while a text grows.</summary>
    private void Follow(DrawList list, float shrink)
    {
        rests = list.Matrix == lastPlace;
        lastPlace = list.Matrix;
        var scale = list.PixelsPerUnit * shrink;
        if (rests || paintedScale == 0 || scale > paintedScale * 1.6f || scale < paintedScale * .5f)
            paintedScale = scale;
    }

    /// <summary>Moves the pen of an upright, resting text onto whole pixels.</summary>
    private Vector2 Sharpen(DrawList list, Vector2 pen, float pixels)
    {
        var matrix = list.Matrix;
        if (!rests || matrix.M12 != 0 || matrix.M21 != 0 || matrix.M11 <= 0 || matrix.M22 <= 0)
            return pen;
        var place = Vector2.Transform(pen, matrix);
        var way = Vector2.Round(place) - place;
        return pen + new Vector2(pixels < LargeLetter ? 0 : way.X, way.Y) / new Vector2(matrix.M11, matrix.M22);
    }
}
