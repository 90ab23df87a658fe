/*
 * Reports idleness when a timer of IdleSeconds runs out, and its end at the next touch. The frame
 * check keeps putting the timer back while a finger is down or the restaurant is covered, so the
 * wait counts from the last such frame.
 */
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Notices that nobody has touched the restaurant for a while.</summary>
public sealed class ChefIdleDetector : IDisposable
{
    private const double IdleSeconds = 25;
    private readonly Subject<bool> idleSubject = new();
    private readonly ITimer idleTimer;
    private readonly Occupancy restaurant;
    private readonly IDisposable updateDisposable;
    private bool isIdle;

    public ChefIdleDetector(ITimeManager timeManager, IUpdateBroadcaster updateBroadcaster, Occupancy restaurant)
    {
        this.restaurant = restaurant;
        idleTimer = timeManager.TimersHolder.CharacterIdleTimer;
        idleTimer.Initialize(timeManager, IdleSeconds, () => SetIdle(true));
        updateDisposable = updateBroadcaster.UpdateStream.Subscribe(Check);
        idleTimer.StartCountdown();
    }

    /// <summary>Changes only.</summary>
    public IObservable<bool> IdleStream => idleSubject.AsObservable();

    public void Dispose() => updateDisposable.Dispose();

    private void Check(Unit frame)
    {
        // Covers count as activity: time spent behind them does not make the chef idle, and their
        // appearance ends an idle spell.
        if (!restaurant.Has(Occupant.Covers) && Stage.Current.Fingers.Down.Count == 0)
            return;
        idleTimer.StartCountdown();
        // This runs on each busy frame; without the test subscribers would get false every time.
        if (isIdle)
            SetIdle(false);
    }

    private void SetIdle(bool idle)
    {
        isIdle = idle;
        idleSubject.OnNext(idle);
    }
}
