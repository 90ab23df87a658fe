using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>White pictures of a font's letters for one size on the screen, made when they are first needed.</summary>
internal sealed class GlyphSet(SKTypeface typeface, float pixels, float scale, float stroke) : IDisposable
{
    private readonly Dictionary<ushort, GlyphPicture> pictures = [];
    private readonly SKFont font = new(typeface, pixels * scale) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };

    public float Pixels => pixels;

    /// <summary>Since the last look for unused ones.</summary>
    public bool WasUsed { get; set; }

    public GlyphPicture this[ushort glyph] =>
        pictures.TryGetValue(glyph, out var picture) ? picture : pictures[glyph] = new(font, glyph, stroke * pixels);

    public void Dispose() => font.Dispose();
}

/// <summary>One letter as a picture, which the texture pages keep. Its outline is fetched when it is painted, as there are thousands.</summary>
internal sealed class GlyphPicture : Raster
{
    private readonly SKFont font;
    private readonly ushort glyph;
    private readonly float stroke;

    public GlyphPicture(SKFont font, ushort glyph, float stroke)
    {
        (this.font, this.glyph, this.stroke) = (font, glyph, stroke);
        using var path = font.GetGlyphPath(glyph);
        var bounds = path?.TightBounds ?? default;
        if (bounds.IsEmpty)
        {
            font.GetGlyphWidths([glyph], out var painted);
            bounds = painted[0];
            HasColors = !bounds.IsEmpty;
        }
        if (bounds.IsEmpty)
            return;
        bounds.Inflate(stroke, stroke);
        // Whole pixels around the pen: a letter that stands on a whole pixel is then as sharp as it was painted.
        Corner = new(MathF.Floor(bounds.Left), -MathF.Ceiling(bounds.Bottom));
        Size = new Vector2(MathF.Ceiling(bounds.Right), -MathF.Floor(bounds.Top)) - Corner;
    }

    /// <summary>From the pen's place on the baseline to the picture's lower left corner, in pixels.</summary>
    public Vector2 Corner { get; }

    /// <summary>Has no outline, as most emoji.</summary>
    public bool HasColors { get; }

    /// <inheritdoc/>
    public override Vector2 Size { get; }

    protected internal override void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            IsAntialias = true,
            Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            StrokeWidth = stroke * 2,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.Translate(-Corner.X, Corner.Y + Size.Y);
        if (HasColors)
        {
            using var text = new SKTextBlobBuilder();
            text.AddRun([glyph], font, SKPoint.Empty);
            using var blob = text.Build();
            canvas.DrawText(blob, 0, 0, paint);
            return;
        }
        using var path = font.GetGlyphPath(glyph);
        canvas.DrawPath(path, paint);
    }
}
