using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>A slice that tumbles along its way and fades where it lands.</summary>
public sealed class VegetableSlice : Component
{
    private const float FadeFrom = .7f;

    /// <summary>It grows while the knife is still falling.</summary>
    private const float GrownAt = .2f;

    public void Fly(Vector2[] way, float duration, Action onEnd)
    {
        Owner.Require<OnSplineMovement>().Move(way, duration, onEnd);
        StartRoutine(Tumble(duration, (way[^1].X - way[0].X) * -3));
    }

    private IEnumerator Tumble(float duration, float turn)
    {
        var drawing = Owner.Require<PictureDrawing>();
        for (var elapsed = 0f; elapsed < duration; elapsed += Stage.Time.Delta)
        {
            var share = elapsed / duration;
            Owner.LocalTurn = turn * share;
            Owner.LocalScale = new(Math.Min(1, share / GrownAt));
            drawing.Alpha = Math.Min(1, (1 - share) / (1 - FadeFrom));
            yield return null;
        }
    }
}
