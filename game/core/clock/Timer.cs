using System.Collections;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Core.Clock;

/// <summary>A countdown on game time.</summary>
public interface ITimer
{
    IObservable<bool> TimerPausedStream { get; }

    double TimeLeft { get; }

    bool IsPaused { get; }

    bool IsRunning { get; }

    /// <summary>Sets the length and what happens at its end. A running countdown is dropped without that.</summary>
    void Initialize(ITimeManager timeManager, double timeToCountdown, Action? onCountdownFinish);

    void TriggerPause(bool isPaused);

    /// <summary>Starts from the full length, also when it is running.</summary>
    void StartCountdown();

    void DisableCountdown();
}

public class Timer : Component, ITimer
{
    private readonly Subject<bool> timerPausedSubject = new();
    private ITimeManager timeManager = null!;
    private Action? onCountdownFinish;
    private double timeToCountdown;
    private Routine? countdown;
    private bool isGameFocused = true;
    private bool isGamePaused;

    public IObservable<bool> TimerPausedStream => timerPausedSubject.AsObservable();

    public double TimeLeft { get; private set; }

    public bool IsPaused { get; private set; }

    public new bool IsRunning { get; private set; }

    private bool IsCountdownAllowed => isGameFocused && !isGamePaused && !IsPaused;

    public virtual void Initialize(ITimeManager timeManager, double timeToCountdown, Action? onCountdownFinish)
    {
        this.timeManager = timeManager;
        this.timeToCountdown = timeToCountdown;
        this.onCountdownFinish = onCountdownFinish;
        DisableCountdown();
    }

    public void TriggerPause(bool isPaused) => SetPaused(isPaused);

    public void StartCountdown()
    {
        TimeLeft = timeToCountdown;
        if (IsRunning)
            return;
        var started = StartRoutine(Countdown());
        // The first step may have finished already, and its action may have started the next round.
        if (!started.IsOver)
            countdown = started;
    }

    public void DisableCountdown()
    {
        countdown?.Stop();
        countdown = null;
        IsRunning = false;
    }

    protected virtual void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        timerPausedSubject.OnNext(paused);
    }

    /// <summary>Runs at every step of the countdown, also while it stands still.</summary>
    protected virtual void OnCountdown() { }

    protected override void OnApplication(ApplicationEvent happened)
    {
        base.OnApplication(happened);
        isGameFocused = happened switch
        {
            ApplicationEvent.FocusGained => true,
            ApplicationEvent.FocusLost => false,
            _ => isGameFocused,
        };
        isGamePaused = happened switch
        {
            ApplicationEvent.Minimised => true,
            ApplicationEvent.Restored => false,
            _ => isGamePaused,
        };
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        DisableCountdown();
    }

    private IEnumerator Countdown()
    {
        IsRunning = true;
        while (TimeLeft > 0)
        {
            if (IsCountdownAllowed)
                TimeLeft -= timeManager.DeltaTime;
            OnCountdown();
            yield return null;
        }
        IsRunning = false;
        onCountdownFinish?.Invoke();
    }
}

/// <summary>Stays paused while anybody wants it to: each request counts, each release takes one back.</summary>
public class PauseCountingTimer : Timer
{
    private int pauseCountingPausingElementsCount;

    protected override void SetPaused(bool paused)
    {
        pauseCountingPausingElementsCount = Math.Max(0, pauseCountingPausingElementsCount + (paused ? 1 : -1));
        base.SetPaused(pauseCountingPausingElementsCount > 0);
    }
}
