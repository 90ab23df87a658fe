/*
 * Gives its base class the condition for a long tap, which is timed out and without a swipe, and
 * passes the notification on to the stream's subscribers.
 */
namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Long, and on the spot.</summary>
public class ReactiveLongTapViewModel(float timeThreshold, float dragThreshold) : ReactiveActionViewModel(timeThreshold, dragThreshold)
{
    private readonly Subject<Unit> elementLongTapSubject = new();

    public IObservable<Unit> ElementLongTapStream => elementLongTapSubject.AsObservable();

    protected override bool CheckConstraints() => IsTimedOut() && !DidSwipeOccured();

    protected override void NotifyListeneres() => elementLongTapSubject.OnNext(Unit.Default);
}
