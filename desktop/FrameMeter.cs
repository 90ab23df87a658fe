using System.Diagnostics;
using System.Runtime;

namespace Sizzlecrest.Desktop;

/// <summary>What one frame cost, in milliseconds, and what of it went where.</summary>
/// <param name="Taken">From the end of the frame before until the picture was handed over.</param>
/// <param name="Showing">Of it, for handing the picture over: the graphics driver draws, and waits for the screen.</param>
/// <param name="Processor">Of the game's own thread.</param>
/// <param name="Waiting">For pictures that others paint, as they are shown for the first time.</param>
/// <param name="Compiling">Code that ran for the first time.</param>
/// <param name="Methods">How many were compiled.</param>
/// <param name="Collecting">The memory was being cleaned up.</param>
/// <param name="Allocated">In bytes.</param>
public readonly record struct FrameCost(double Taken, double Showing, double Processor, double Waiting, double Compiling, int Methods, double Collecting, long Allocated)
{
    /// <summary>The player sees a stutter when a picture stays longer than this.</summary>
    public const double Limit = 33;

    /// <summary>
    /// What the player waits for, however busy the machine and its driver are with other things. Memory is mostly cleaned up by the
    /// game's own thread, whose work counts that already.
    /// </summary>
    public double Own => Waiting + Math.Max(Processor, Collecting);

    public override string ToString() => FormattableString.Invariant(
        $"{Taken:0.0} ms: showing {Showing:0.0}, processor {Processor:0.0}, waiting for pictures {Waiting:0.0}, compiling {Compiling:0.0} for {Methods} methods, collecting {Collecting:0.0}, {Allocated / 1e6:0.0} MB allocated");
}

/// <summary>Measures frames. All calls come from the game's own thread.</summary>
/// <param name="awaited">How long all frames have waited for pictures so far.</param>
internal sealed class FrameMeter(Func<TimeSpan> awaited)
{
    private Reading start;
    private double showStart;

    private readonly record struct Reading(double Time, double Processor, TimeSpan Awaited, TimeSpan Compiling, long Methods, TimeSpan Collecting, long Allocated);

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public void Begin() => start = Read();

    public void BeginShowing() => showStart = Now;

    public FrameCost End()
    {
        var end = Read();
        return new(
            (end.Time - start.Time) * 1000, (end.Time - showStart) * 1000, (end.Processor - start.Processor) * 1000, (end.Awaited - start.Awaited).TotalMilliseconds, (end.Compiling - start.Compiling).TotalMilliseconds,
            (int)(end.Methods - start.Methods), (end.Collecting - start.Collecting).TotalMilliseconds, end.Allocated - start.Allocated);
    }

    private Reading Read() => new(
        Now, SystemClock.ThreadWork, awaited(), JitInfo.GetCompilationTime(currentThread: true), JitInfo.GetCompiledMethodCount(currentThread: true),
        GC.GetTotalPauseDuration(), GC.GetAllocatedBytesForCurrentThread());
}
