using System.Numerics;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>What lerpers of points share.</summary>
public abstract class VectorLerper : Lerper<Vector2>
{
    protected abstract Vector2 Value { get; set; }

    protected override void SetStart() => start = Value;

    protected override void LerpValue(float progress) => Value = Vector2.Lerp(start, target, Math.Clamp(progress, 0, 1));
}

/// <summary>Lets an object grow or shrink.</summary>
public class ScaleLerper : VectorLerper
{
    protected override Vector2 Value { get => Owner.LocalScale; set => Owner.LocalScale = value; }
}

/// <summary>Lets a widget grow or shrink.</summary>
public class UIScaleController : ScaleLerper;

/// <summary>Moves a widget away from its anchors.</summary>
public class UIMovementController : VectorLerper
{
    private UiRect UiRect => field ??= Owner.Require<UiRect>();

    protected override Vector2 Value { get => UiRect.AnchoredPosition; set => UiRect.AnchoredPosition = value; }
}

/// <summary>Turns an object the shorter way round, in degrees.</summary>
public class UIRotationController : Lerper<float>
{
    protected override void SetStart() => start = Owner.LocalTurn;

    protected override void LerpValue(float progress) =>
        Owner.LocalTurn = progress >= 1 ? target : start + MathF.IEEERemainder(target - start, 360) * Math.Max(0, progress);
}
