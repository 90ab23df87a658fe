using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Commentary;

/// <summary>Tells, again and again, that nothing has happened for a while: no finger, nothing over the restaurant, and nothing said.</summary>
public sealed class IdleDetector : IDisposable
{
    private const double IdleSeconds = 25;
    private readonly Subject<Unit> idleTriggerSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ITimer idleTimer;

    public IdleDetector(
        Occupancy restaurant, ITimeManager timeManager, IUpdateBroadcaster updateBroadcaster, ICommentaryPopupViewModel commentaryPopup)
    {
        idleTimer = timeManager.TimersHolder.CharacterCommentaryIdleTimer;
        idleTimer.Initialize(timeManager, IdleSeconds, OnCountdownFinish);
        updateBroadcaster.UpdateStream
            .Where(_ => restaurant.Has(Occupant.Covers) || Stage.Current.Fingers.Down.Count > 0)
            .Merge(commentaryPopup.PopupActiveStream.Where(isActive => isActive).Select(_ => Unit.Default))
            .Subscribe(_ => idleTimer.StartCountdown())
            .AddToDisposeBag(disposeBag);
    }

    public IObservable<Unit> IdleTriggerStream => idleTriggerSubject.AsObservable();

    public void Dispose() => disposeBag.ClearDisposables();

    private void OnCountdownFinish()
    {
        idleTriggerSubject.OnNext(Unit.Default);
        idleTimer.StartCountdown();
    }
}
