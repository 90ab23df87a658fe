/*
 * Turns the stage's swipes into one of four direction events. It listens only while enabled, as
 * OnEnable and OnDisable add and remove the same handler. The handler first checks where the
 * finger started, then which way it went.
 */
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A swipe that began on the object or on something below it in the tree. An exact diagonal is none.</summary>
public sealed class SwipeDetector : FingerDetector
{
    public bool CanStartOverGui { get; set; }

    public event Action? OnSwipeLeft;

    public event Action? OnSwipeRight;

    public event Action? OnSwipeUp;

    public event Action? OnSwipeDown;

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Fingers.Swiped += OnFingerSwipe;
    }

    protected override void OnDisable()
    {
        Stage.Fingers.Swiped -= OnFingerSwipe;
        base.OnDisable();
    }

    private void OnFingerSwipe(Finger finger)
    {
        if ((finger.StartedOverInterface && !CanStartOverGui) || !StartedHere(finger))
            return;
        var (x, y) = (finger.Way.X, finger.Way.Y);
        // The larger component decides: a way of (30, -50) is a swipe down, since -50 < -30. The
        // comparisons are strict, so a finger that ends where it began raises nothing either.
        if (y > Math.Abs(x))
            OnSwipeUp?.Invoke();
        else if (y < -Math.Abs(x))
            OnSwipeDown?.Invoke();
        else if (x < -Math.Abs(y))
            OnSwipeLeft?.Invoke();
        else if (x > Math.Abs(y))
            OnSwipeRight?.Invoke();
    }

    private bool StartedHere(Finger finger)
    {
        // Climbs from the object under the starting point towards the root. If nothing was hit,
        // the loop is skipped and the swipe is ignored.
        for (var at = ObjectAt(finger.StartPosition); at is not null; at = at.Parent)
        {
            if (at == Owner)
                return true;
        }
        return false;
    }
}
