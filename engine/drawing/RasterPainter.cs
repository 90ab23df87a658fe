using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>A raster on its way into the texture pages.</summary>
internal sealed class PaintJob(AtlasEntry entry, float scale, bool isLargest) : IDisposable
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
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(Border, Border);
        canvas.Scale(scale);
        try
        {
            entry.Raster.Paint(canvas);
        }
        catch (Exception fault)
        {
            // One broken picture is told and stays empty; the others are painted.
            Fault = fault;
        }
    }

    public void Dispose() => bitmap?.Dispose();
}

/// <summary>Paints on worker threads, what is missing on the screen before what is only made ready.</summary>
internal sealed class RasterPainter
{
    private readonly int workers = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);
    private readonly ConcurrentQueue<PaintJob> urgent = [];
    private readonly ConcurrentQueue<PaintJob> later = [];
    private readonly ConcurrentQueue<PaintJob> done = [];
    private int running;

    /// <summary>Adds a job; one that was added for later may be added again as urgent.</summary>
    public void Add(PaintJob job, bool isUrgent)
    {
        (isUrgent ? urgent : later).Enqueue(job);
        if (Interlocked.Increment(ref running) <= workers)
            ThreadPool.UnsafeQueueUserWorkItem(static painter => painter.Work(), this, preferLocal: false);
        else
            Interlocked.Decrement(ref running);
    }

    public bool TryTake(out PaintJob? job) => done.TryDequeue(out job);

    /// <summary>Helps painting until all these are done, or the time is over.</summary>
    public void Finish(List<PaintJob> jobs, TimeSpan atMost)
    {
        var start = Stopwatch.GetTimestamp();
        foreach (var job in jobs)
        {
            if (Stopwatch.GetElapsedTime(start) > atMost)
                return;
            Paint(job);
        }
        foreach (var job in jobs)
        {
            while (!job.IsDone && Stopwatch.GetElapsedTime(start) < atMost)
                Thread.Sleep(0);
        }
    }

    private void Work()
    {
        while (urgent.TryDequeue(out var job) || later.TryDequeue(out job))
            Paint(job);
        Interlocked.Decrement(ref running);
    }

    private void Paint(PaintJob job)
    {
        if (job.TryRun())
            done.Enqueue(job);
    }
}
