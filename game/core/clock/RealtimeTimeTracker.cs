using System.Reactive.Disposables;

namespace Sizzlecrest.Core.Clock;

/// <summary>A countdown in real seconds: time in the background counts. Everyone who needs one gets their own.</summary>
public interface IRealtimeTimeTracker
{
    /// <summary>Starts over. The stream completes when the time is up; the streams of earlier starts fall silent.</summary>
    IObservable<Unit> StartCountdown(double timeToElapse);

    /// <summary>In seconds; goes on below zero.</summary>
    double TimeLeft { get; }
}

/// <summary>The machine's uptime alone says what has passed, with frames and without: nothing counts twice, and nothing is lost.</summary>
public sealed class RealtimeTimeTracker(IInternalTimer internalTimer) : IRealtimeTimeTracker, IDisposable
{
    private static readonly TimeSpan Look = TimeSpan.FromSeconds(1);
    private readonly SerialDisposable looking = new();
    private double end;

    public double TimeLeft => end - internalTimer.KernelTime;

    public IObservable<Unit> StartCountdown(double timeToElapse)
    {
        end = internalTimer.KernelTime + timeToElapse;
        var elapsed = new Subject<Unit>();
        looking.Disposable = Observable.Interval(Look, Stage.Current.Scheduler)
            .Where(_ => TimeLeft < 0).Take(1).Subscribe(_ => elapsed.OnCompleted());
        return elapsed.AsObservable();
    }

    public void Dispose() => looking.Dispose();
}
