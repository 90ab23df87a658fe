using System.IO.Compression;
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

    /// <summary>Was at hand, though maybe for another size than it is shown at.</summary>
    public bool IsStopgap { get; init; }

    /// <summary>Premultiplied RGBA; nothing until the job has run.</summary>
    public SKBitmap Pixels => bitmap!;

    /// <summary>For when its page has gone; nothing for what is painted quickly.</summary>
    public PackedPixels? Packed { get; private set; } = packed;

    public Exception? Fault { get; private set; }

    public bool IsDone { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>The room that a raster takes with its border.</summary>
    public static SKBitmap RoomFor(Raster raster, float scale) => new(new SKImageInfo(
        (int)MathF.Ceiling(raster.Size.X * scale) + 2 * Border, (int)MathF.Ceiling(raster.Size.Y * scale) + 2 * Border, SKColorType.Rgba8888, SKAlphaType.Premul));

    public static void Paint(Raster raster, float scale, SKBitmap room)
    {
        using var canvas = new SKCanvas(room);
        canvas.Clear();
        canvas.Translate(Border, Border);
        canvas.Scale(scale);
        raster.Paint(canvas);
    }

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
        bitmap = RoomFor(entry.Raster, scale);
        try
        {
            if (Packed?.TryUnpack(bitmap.GetPixelSpan()) != true)
            {
                Paint(entry.Raster, scale, bitmap);
                if (entry.Raster.IsSlow)
                    Packed = new(scale, isLargest, PackedPixels.Pack(bitmap.GetPixelSpan(), CompressionLevel.Fastest));
            }
            entry.Raster.Finish(bitmap.GetPixelSpan());
        }
        catch (Exception fault)
        {
            // One broken picture is told and stays empty; the others are painted.
            Fault = fault;
        }
    }

    public void Dispose() => bitmap?.Dispose();
}
