using System.Numerics;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Recognises one gesture from where and when a finger came down and went up. Points are pixels of the screen.</summary>
public abstract class ReactiveActionViewModel(float timeThreshold, float dragThreshold)
{
    protected Vector2 resultVector;

    public Vector2 StartPoint { get; set; }

    public float StartTime { get; set; }

    public Vector2 EndPoint { get; private set; }

    public float EndTime { get; private set; }

    public void OnPointerDown(Touch pointerEvent, float time) => (StartPoint, StartTime) = (pointerEvent.Position, time);

    public void OnPointerUp(Touch pointerEvent, float time)
    {
        (EndPoint, EndTime) = (pointerEvent.Position, time);
        CheckAndNotify();
    }

    public void CheckAndNotify()
    {
        if (CheckConstraints())
            NotifyListeneres();
    }

    /// <summary>Whether the finger has moved farther than twice the threshold.</summary>
    protected bool DidSwipeOccured()
    {
        resultVector = EndPoint - StartPoint;
        return resultVector.LengthSquared() > 4 * dragThreshold * dragThreshold;
    }

    protected bool IsTimedOut() => EndTime - StartTime > timeThreshold;

    protected abstract bool CheckConstraints();

    protected abstract void NotifyListeneres();
}

/// <summary>Short, and on the spot.</summary>
public class ReactiveTapViewModel(float timeThreshold, float dragThreshold) : ReactiveActionViewModel(timeThreshold, dragThreshold)
{
    private readonly Subject<Unit> elementTapSubject = new();

    public IObservable<Unit> ElelementTapStream => elementTapSubject.AsObservable();

    protected override bool CheckConstraints() => !IsTimedOut() && !DidSwipeOccured();

    protected override void NotifyListeneres() => elementTapSubject.OnNext(Unit.Default);
}

public enum SwipeDirection
{
    Up,
    Down,
    Left,
    Right,
}

/// <summary>Short, and away in one direction. What lies exactly between two counts as up or down.</summary>
public class ReactiveSwipeViewModel(float timeThreshold, float dragThreshold) : ReactiveActionViewModel(timeThreshold, dragThreshold)
{
    private readonly Subject<SwipeDirection> elementSwipeSubject = new();

    public IObservable<SwipeDirection> ElementSwipeStream => elementSwipeSubject.AsObservable();

    protected override bool CheckConstraints() => !IsTimedOut() && DidSwipeOccured();

    protected override void NotifyListeneres() => elementSwipeSubject.OnNext(
        Math.Abs(resultVector.X) > Math.Abs(resultVector.Y)
            ? resultVector.X > 0 ? SwipeDirection.Right : SwipeDirection.Left
            : resultVector.Y > 0 ? SwipeDirection.Up : SwipeDirection.Down);
}
