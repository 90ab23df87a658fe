using System.Numerics;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>What the window has shown, or a picture made of that: can be shown like any other, and kept as a file.</summary>
public sealed class Photo(SKBitmap pixels) : Raster
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="rgba">Top row first. The window has nothing behind it, so its opacity says nothing.</param>
    public Photo(int width, int height, ReadOnlySpan<byte> rgba) : this(new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque)) =>
        rgba.CopyTo(Pixels.GetPixelSpan());

    public SKBitmap Pixels => pixels;

    public override Vector2 Size => new(pixels.Width, pixels.Height);

    /// <summary>Puts it behind a frame, as large as that was drawn. It fills the opening; what doesn't fit is cut off on both sides.</summary>
    /// <param name="frame">Drawn around a hole.</param>
    /// <param name="opening">In the frame's units, from its lower left corner.</param>
    public Photo Framed(Raster frame, Rect opening)
    {
        var framed = new SKBitmap((int)frame.Size.X, (int)frame.Size.Y, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(framed);
        using var image = SKImage.FromBitmap(pixels);
        var shown = opening.Size * Math.Min(Size.X / opening.Width, Size.Y / opening.Height);
        var corner = (Size - shown) / 2;
        canvas.DrawImage(
            image,
            SKRect.Create(corner.X, corner.Y, shown.X, shown.Y),
            SKRect.Create(opening.X, frame.Size.Y - opening.Top, opening.Width, opening.Height),
            Smooth);
        frame.Paint(canvas);
        return new(framed);
    }

    public byte[] ToPng()
    {
        using var file = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    protected internal override void Paint(SKCanvas canvas)
    {
        using var image = SKImage.FromBitmap(pixels);
        canvas.DrawImage(image, 0, 0, Smooth);
    }
}
