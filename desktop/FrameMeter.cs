using System.Diagnostics;
using System.Runtime;

namespace Sizzlecrest.Desktop;

/// <summary>What one frame cost, in milliseconds, and what of it went where.</summary>
/// <param name="Taken">From the end of the frame before until the picture was handed over.</param>
/// <param name="Showing">Of it, for handing the picture over: the graphics driver draws, and waits for the screen.</param>
/// <param name="Processor">Of the game's own thread.</param>
/// <param name="Compiling">Code that ran for the first time.</param>
/// <param name="Methods">How many were compiled.</param>
/// <param name="Collecting">The memory was being cleaned up.</param>
/// <param name="Allocated">In bytes.</param>
public readonly record struct FrameCost(double Taken, double Showing, double Processor, double Compiling, int Methods, double Collecting, long Allocated)
{
    /// <summary>The player sees a stutter when a picture stays longer than this.</summary>
    public const double Limit = 33;

    public override string ToString() => FormattableString.Invariant(
        $"{Taken:0.0} ms: showing {Showing:0.0}, processor {Processor:0.0}, compiling {Compiling:0.0} for {Methods} methods, collecting {Collecting:0.0}, {Allocated / 1e6:0.0} MB allocated");
}

/// <summary>Measures frames. All calls come from the game's own thread.</summary>
internal sealed class FrameMeter
{
    private Reading start = Read();
    private double showStart;

    private readonly record struct Reading(double Time, double Processor, TimeSpan Compiling, long Methods, TimeSpan Collecting, long Allocated);

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public void Begin() => start = Read();

    public void BeginShowing() => showStart = Now;

    public FrameCost End()
    {
        var end = Read();
        return new(
            (end.Time - start.Time) * 1000, (end.Time - showStart) * 1000, (end.Processor - start.Processor) * 1000, (end.Compiling - start.Compiling).TotalMilliseconds,
            (int)(end.Methods - start.Methods), (end.Collecting - start.Collecting).TotalMilliseconds, end.Allocated - start.Allocated);
    }

    private static Reading Read() => new(
        Now, SystemClock.ThreadWork, JitInfo.GetCompilationTime(currentThread: true), JitInfo.GetCompiledMethodCount(currentThread: true),
        GC.GetTotalPauseDuration(), GC.GetAllocatedBytesForCurrentThread());
}
