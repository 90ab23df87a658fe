using System.Collections;

namespace Sizzlecrest.Core.Clock;

/// <summary>A countdown on game time.</summary>
public interface ITimer
{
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
    private ITimeManager timeManager = null!;
    private Action? onCountdownFinish;
    private double timeToCountdown;
    private Routine? countdown;
    private bool isGamePaused;

    public double TimeLeft { get; private set; }

    public bool IsPaused { get; private set; }

    public new bool IsRunning { get; private set; }

    /// <summary>It also counts while the player works in another window.</summary>
    public bool RunsUnattended { private get; set; }

    /// <summary>Its end has to wait, however much time has passed.</summary>
    protected virtual bool IsDelayed => false;

    /// <summary>Its time stands still.</summary>
    protected virtual bool IsHeld => false;

    private bool IsCountdownAllowed => (Stage.HasFocus || RunsUnattended) && !isGamePaused && !IsPaused && !IsHeld;

    public void Initialize(ITimeManager timeManager, double timeToCountdown, Action? onCountdownFinish)
    {
        this.timeManager = timeManager;
        this.timeToCountdown = timeToCountdown;
        this.onCountdownFinish = onCountdownFinish;
        DisableCountdown();
    }

    public void TriggerPause(bool isPaused) => IsPaused = isPaused;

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

    protected override void OnApplication(ApplicationEvent happened)
    {
        base.OnApplication(happened);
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
        while (TimeLeft > 0 || IsDelayed)
        {
            if (IsCountdownAllowed)
                TimeLeft = Math.Max(0, TimeLeft - timeManager.DeltaTime);
            yield return null;
        }
        IsRunning = false;
        onCountdownFinish?.Invoke();
    }
}
