using System.Numerics;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>The stick behind each tap: its tip is already there when the finger is, and bounces back.</summary>
public sealed class PiniataStick : Component
{
    private const float Slant = 28;
    private float side = -1;

    public required Animator Animator { get; init; }

    /// <summary>Hits a point, from the side on which it lies; in the middle from either in turn. Tells where to: 1 is right.</summary>
    public float Strike(Vector2 point, float toMiddle)
    {
        side = MathF.Abs(toMiddle) < 60 ? -side : MathF.Sign(toMiddle);
        Owner.LocalPosition = point;
        Owner.LocalScale = new(side, 1);
        Owner.LocalTurn = side * (Slant + 16 * (Stage.Random.NextSingle() - .5f));
        Owner.SetActive(true);
        Animator.Play("strike");
        return side;
    }
}
