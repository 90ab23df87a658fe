using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Core.Common;

/// <summary>Moves its object along a curve.</summary>
public sealed class OnSplineMovement : Component
{
    /// <summary>The end action is called once the time is over; the object isn't put on the last point.</summary>
    public void Move(Vector2[] splinePoints, float duration, Action? onMovementEndAction) =>
        StartRoutine(MoveAlong(new CatmullRomSpline(splinePoints, duration), duration, onMovementEndAction));

    private IEnumerator MoveAlong(CatmullRomSpline spline, float duration, Action? onMovementEnd)
    {
        for (var timeElapsed = 0f; timeElapsed < duration; timeElapsed += Stage.Time.Delta)
        {
            Owner.Position = spline.GetPosition(timeElapsed);
            yield return null;
        }
        onMovementEnd?.Invoke();
    }
}
