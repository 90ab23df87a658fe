using System.Reactive.Concurrency;
using System.Reactive.Disposables;

namespace Sizzlecrest.Engine;

/// <summary>Runs timed streams (intervals, timers) on the stage's own frames, so that they stand still when there are none.</summary>
public sealed class StageScheduler : LocalScheduler
{
    private static readonly DateTimeOffset Start = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
    private readonly PriorityQueue<Action, (long Due, long Number)> queue = new();
    private long number;
    private long now;

    internal StageScheduler() { }

    /// <summary>Frame time, counted from an arbitrary date: only differences mean anything.</summary>
    public override DateTimeOffset Now => Start.AddTicks(now);

    /// <summary>Runs an action in the frame in which its time has come.</summary>
    public override IDisposable Schedule<TState>(TState state, TimeSpan dueTime, Func<IScheduler, TState, IDisposable> action)
    {
        var scheduled = new SingleAssignmentDisposable();
        queue.Enqueue(
            () =>
            {
                if (!scheduled.IsDisposed)
                    scheduled.Disposable = action(this, state);
            },
            (now + Math.Max(0, dueTime.Ticks), number++));
        return scheduled;
    }

    /// <summary>Intervals correct themselves by this watch, so it has to follow the frames as well.</summary>
    public override IStopwatch StartStopwatch() => new FrameStopwatch(this, now);

    internal void Advance(Stage stage, double seconds)
    {
        var end = now + (long)(seconds * TimeSpan.TicksPerSecond);
        while (queue.TryPeek(out var action, out var place) && place.Due <= end)
        {
            queue.Dequeue();
            now = Math.Max(now, place.Due);
            stage.Guard(action, static due => due());
        }
        now = end;
    }

    private sealed class FrameStopwatch(StageScheduler scheduler, long start) : IStopwatch
    {
        public TimeSpan Elapsed => TimeSpan.FromTicks(scheduler.now - start);
    }
}
