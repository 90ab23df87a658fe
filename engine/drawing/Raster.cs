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

    /// <summary>The same in pale, warm greys, for things that can't be had.</summary>
    public virtual Raster Greyed => greyed ??= new GreyedRaster(this);

    /// <summary>Paints it with its upper left corner at 0,0, y downwards, in its own units. Slow ones are painted on worker threads.</summary>
    protected internal abstract void Paint(SKCanvas canvas);

    /// <summary>Takes longer than a frame can spare, and so is painted in the background.</summary>
    protected internal virtual bool IsSlow => false;

    /// <summary>Has no sharp edges. However large it is shown, it is stretched: a light as large as the screen would fill a texture page.</summary>
    protected internal virtual bool IsSoft => false;

    /// <summary>What was painted when the game was built: at hand at once, though it may have another size.</summary>
    internal virtual PackedPixels? Painted => null;

    /// <summary>Has the last word on what was painted or unpacked: premultiplied RGBA.</summary>
    internal virtual void Finish(Span<byte> pixels) { }

    /// <summary>Where the texture pages keep it.</summary>
    internal AtlasEntry? Entry { get; set; }

    private sealed class GreyedRaster(Raster original) : Raster
    {
        private static readonly byte[] Reds = Tones(0x80, 0xC2, 0xF6), Greens = Tones(0x6B, 0xAF, 0xEE), Blues = Tones(0x56, 0x98, 0xE2);

        public override Vector2 Size => original.Size;

        public override Slice Slice => original.Slice;

        protected internal override bool IsSlow => original.IsSlow;

        protected internal override bool IsSoft => original.IsSoft;

        internal override PackedPixels? Painted => original.Painted;

        protected internal override void Paint(SKCanvas canvas) => original.Paint(canvas);

        internal override void Finish(Span<byte> pixels)
        {
            for (var i = 0; i < pixels.Length; i += 4)
            {
                var alpha = pixels[i + 3];
                if (alpha == 0)
                    continue;
                var light = Math.Min(255, (77 * pixels[i] + 141 * pixels[i + 1] + 38 * pixels[i + 2]) * 255 / (256 * alpha));
                pixels[i] = (byte)(Reds[light] * alpha / 255);
                pixels[i + 1] = (byte)(Greens[light] * alpha / 255);
                pixels[i + 2] = (byte)(Blues[light] * alpha / 255);
            }
        }

        /// <summary>Warm greys, paler than the original: from a dark one by a middle one to a light one.</summary>
        private static byte[] Tones(int dark, int middle, int light)
        {
            var tones = new byte[256];
            for (var i = 0; i < 256; i++)
            {
                var share = i / 255f;
                tones[i] = (byte)(share < .6f
                    ? dark + (middle - dark) * Math.Max(0, share - .18f) / .42f
                    : middle + (light - middle) * (share - .6f) / .4f);
            }
            return tones;
        }
    }
}

/// <summary>Borders of a picture, in its own units from the edges.</summary>
public readonly record struct Slice(float Left, float Top, float Right, float Bottom)
{
    /// <summary>Whether the picture is stretched as a whole.</summary>
    public bool IsEmpty => this == default;
}
