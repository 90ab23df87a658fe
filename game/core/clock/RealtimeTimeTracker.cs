using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Core.Clock;

/// <summary>A countdown in real seconds: time in the background counts. Everyone who needs one gets their own.</summary>
public interface IRealtimeTimeTracker
{
    /// <summary>Starts over. The stream completes when the time is up; the streams of earlier starts fall silent.</summary>
    IObservable<Unit> StartCountdown(double timeToElapse);

    double TimeLeft { get; }
}

public sealed class RealtimeTimeTracker(IApplicationEventsManager applicationEventsManager, IInternalTimer internalTimer)
    : IRealtimeTimeTracker, IDisposable
{
    private const double Tick = 1;
    private readonly DisposeBag timingDisposeBag = new();
    private Subject<Unit>? timeElapsedSubject;
    private double cachedInternalTimer;
    private double timeLeft;

    /// <summary>Also without the time that nobody has looked at yet: the game may be saved and end before the player returns.</summary>
    public double TimeLeft => timingDisposeBag.Empty ? timeLeft : timeLeft - Away(internalTimer.KernelTime - cachedInternalTimer);

    public IObservable<Unit> StartCountdown(double timeToElapse)
    {
        timeLeft = timeToElapse;
        timeElapsedSubject = new Subject<Unit>();
        if (timingDisposeBag.Empty)
        {
            cachedInternalTimer = internalTimer.KernelTime;
            Observable.Interval(TimeSpan.FromSeconds(Tick), Stage.Current.Scheduler).Subscribe(_ => OnTick()).AddToDisposeBag(timingDisposeBag);
            applicationEventsManager.ApplicationFocusStream.Subscribe(OnFocusChange).AddToDisposeBag(timingDisposeBag);
        }
        return timeElapsedSubject.AsObservable();
    }

    public void Dispose() => timingDisposeBag.ClearDisposables();

    private void OnTick()
    {
        var away = Away(TakeSecondsSinceLastLook());
        Pass(away > 0 ? away : Tick);
    }

    private void OnFocusChange(bool hasFocus)
    {
        var seconds = TakeSecondsSinceLastLook();
        if (hasFocus)
            Pass(seconds);
    }

    /// <summary>Ticks and seconds don't quite keep step, which is no absence.</summary>
    private static double Away(double seconds) => seconds > TimeManager.LongestStandstill ? seconds : 0;

    private double TakeSecondsSinceLastLook()
    {
        var seconds = internalTimer.KernelTime - cachedInternalTimer;
        cachedInternalTimer += seconds;
        return seconds;
    }

    private void Pass(double seconds)
    {
        var isOver = timeLeft <= 0;
        timeLeft -= seconds;
        if (!isOver || timeElapsedSubject is not { } finished)
            return;
        // Cleared first: whoever hears of the end may start the next countdown.
        timeElapsedSubject = null;
        timingDisposeBag.ClearDisposables();
        finished.OnCompleted();
    }
}
