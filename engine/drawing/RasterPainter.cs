using System.Collections.Concurrent;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Paints on worker threads, what is missing on the screen before what only gets sharper.</summary>
internal sealed class RasterPainter
{
    private readonly int workers = Math.Clamp(Environment.ProcessorCount - 1, 1, 4);
    private readonly ConcurrentQueue<PaintJob> urgent = [];
    private readonly ConcurrentQueue<PaintJob> later = [];
    private readonly ConcurrentQueue<PaintJob> done = [];
    private int running;

    /// <summary>Adds a job; one that was added for later may be added again as urgent.</summary>
    public void Add(PaintJob job, bool isUrgent)
    {
        (isUrgent ? urgent : later).Enqueue(job);
        if (TryBegin())
            ThreadPool.UnsafeQueueUserWorkItem(static painter => painter.Work(), this, preferLocal: false);
    }

    public bool TryTake(out PaintJob? job) => done.TryDequeue(out job);

    private void Work()
    {
        do
        {
            while (urgent.TryDequeue(out var job) || later.TryDequeue(out job))
                Paint(job);
            Interlocked.Decrement(ref running);
        }
        // Whoever added a job in this moment may have counted on this worker.
        while (!(urgent.IsEmpty && later.IsEmpty) && TryBegin());
    }

    private bool TryBegin()
    {
        for (var now = Volatile.Read(ref running); now < workers; now = Volatile.Read(ref running))
        {
            if (Interlocked.CompareExchange(ref running, now + 1, now) == now)
                return true;
        }
        return false;
    }

    private void Paint(PaintJob job)
    {
        if (job.TryRun())
            done.Enqueue(job);
    }
}
