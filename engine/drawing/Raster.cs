using System.Numerics;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// Anything that can be painted at any size: a picture, a glyph. It is painted once for the size at which it is shown
/// and kept in a texture page, so keep the object and draw it again instead of making a new one for each frame.
/// </summary>
public abstract class Raster
{
    private Raster? greyed;

    /// <summary>Width and height in its own units (for pictures, units of the interface's canvas).</summary>
    public abstract Vector2 Size { get; }

    /// <summary>The borders that keep their size when the picture is stretched.</summary>
    public virtual Slice Slice => default;

    /// <summary>The same without its colours, for things that can't be had.</summary>
    public Raster Greyed => greyed ??= new GreyedRaster(this);

    /// <summary>Paints it with its upper left corner at 0,0, y downwards, in its own units. Slow ones are painted on worker threads.</summary>
    protected internal abstract void Paint(SKCanvas canvas);

    /// <summary>Takes longer than a frame can spare, and so is painted in the background.</summary>
    protected internal virtual bool IsSlow => false;

    /// <summary>Where the texture pages keep it.</summary>
    internal AtlasEntry? Entry { get; set; }

    private sealed class GreyedRaster(Raster original) : Raster
    {
        public override Vector2 Size => original.Size;

        public override Slice Slice => original.Slice;

        protected internal override bool IsSlow => original.IsSlow;

        protected internal override void Paint(SKCanvas canvas)
        {
            using var filter = SKColorFilter.CreateColorMatrix(
            [
                .25f, .55f, .1f, 0, .06f,
                .24f, .54f, .1f, 0, .05f,
                .23f, .52f, .1f, 0, .04f,
                0, 0, 0, 1, 0,
            ]);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            original.Paint(canvas);
            canvas.Restore();
        }
    }
}

/// <summary>Borders of a picture, in its own units from the edges.</summary>
public readonly record struct Slice(float Left, float Top, float Right, float Bottom)
{
    public bool IsEmpty => this == default;
}
