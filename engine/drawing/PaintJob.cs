using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>A raster on its way into the texture pages: it is painted, or unpacked if it was painted before.</summary>
internal sealed class PaintJob(AtlasEntry entry, float scale, bool isLargest, PackedPixels? packed = null) : IDisposable
{
    /// <summary>Transparent pixels around the picture, against bleeding.</summary>
    public const int Border = 1;

    private SKBitmap? bitmap;
    private int isTaken;

    public AtlasEntry Entry => entry;

    public float Scale => scale;

    public bool IsLargest => isLargest;

    public int Width { get; } = (int)MathF.Ceiling(entry.Raster.Size.X * scale) + 2 * Border;

    public int Height { get; } = (int)MathF.Ceiling(entry.Raster.Size.Y * scale) + 2 * Border;

    /// <summary>Premultiplied RGBA; empty until the job has run.</summary>
    public ReadOnlySpan<byte> Pixels => bitmap is null ? default : bitmap.GetPixelSpan();

    /// <summary>For when its page has gone; nothing for what is painted quickly.</summary>
    public PackedPixels? Packed { get; private set; } = packed;

    /// <summary>Whether it is drawn already, and not only made ready.</summary>
    public bool IsDrawn { get; set; }

    public Exception? Fault { get; private set; }

    public bool IsDone { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>Paints, unless another thread has already begun to.</summary>
    public bool TryRun()
    {
        if (Interlocked.Exchange(ref isTaken, 1) == 1)
            return false;
        Run();
        IsDone = true;
        return true;
    }

    private void Run()
    {
        bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (Packed is not null)
        {
            Packed.Unpack(bitmap.GetPixelSpan());
            return;
        }
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(Border, Border);
        canvas.Scale(scale);
        try
        {
            entry.Raster.Paint(canvas);
            if (entry.Raster.IsSlow)
                Packed = new(this);
        }
        catch (Exception fault)
        {
            // One broken picture is told and stays empty; the others are painted.
            Fault = fault;
        }
    }

    public void Dispose() => bitmap?.Dispose();
}
