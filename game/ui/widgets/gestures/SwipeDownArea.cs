using System.Numerics;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Wants no other drags, so that a finger that trembles sideways still presses what lies on the surface.</summary>
public sealed class SwipeDownArea : TouchArea
{
    protected override bool WantsDrag(Vector2 direction) => direction.Y < -MathF.Abs(direction.X);
}
