using System.Collections;
using System.Numerics;

namespace Sizzlecrest.Core.Common;

/// <summary>Moves its object along a curve.</summary>
public sealed class OnSplineMovement : Component
{
    /// <summary>
    /// The end action is called once the time is over, or as soon as the flight is cut short: what it brings must not get lost.
    /// The object isn't put on the last point.
    /// </summary>
    public void Move(Vector2[] splinePoints, float duration, Action? onMovementEndAction)
    {
        if (Owner.IsActive)
            StartRoutine(MoveAlong(new CatmullRomSpline(splinePoints, duration), duration, onMovementEndAction));
        else
            onMovementEndAction?.Invoke();
    }

    private IEnumerator MoveAlong(CatmullRomSpline spline, float duration, Action? onMovementEnd)
    {
        try
        {
            for (var timeElapsed = 0f; timeElapsed < duration; timeElapsed += Stage.Time.Delta)
            {
                Owner.Position = spline.GetPosition(timeElapsed);
                yield return null;
            }
        }
        finally
        {
            onMovementEnd?.Invoke();
        }
    }
}
