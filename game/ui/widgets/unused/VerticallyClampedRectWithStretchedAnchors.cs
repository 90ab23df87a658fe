using System.Numerics;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Keeps the height of a stretched rectangle between two limits, by moving its lower edge, its upper edge or both.</summary>
public sealed class VerticallyClampedRectWithStretchedAnchors : Component
{
    private UiRect UiRect => field ??= Owner.Require<UiRect>();

    /// <summary>The smallest height and the largest.</summary>
    public Vector2 HeightConstraints { get; set; }

    public bool UseMinOffset { get; set; }

    public bool UseMaxOffset { get; set; }

    public void AdjustRect()
    {
        Move(0, 0);
        if (UiRect.Height > HeightConstraints.Y)
            SetOffset(HeightConstraints.Y - UiRect.Height);
        if (UiRect.Height < HeightConstraints.X)
            SetOffset(HeightConstraints.X - UiRect.Height);
    }

    /// <summary>Makes the rectangle so much higher than its anchors are apart.</summary>
    public void SetOffset(float offset)
    {
        if (UseMinOffset && UseMaxOffset)
            offset /= 2;
        Move(UseMinOffset ? -offset : UiRect.LowerLeftOffset.Y, UseMaxOffset ? offset : UiRect.UpperRightOffset.Y);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AdjustRect();
        Stage.Screen.Resized += AdjustRect;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Stage.Screen.Resized -= AdjustRect;
    }

    private void Move(float bottom, float top)
    {
        UiRect.LowerLeftOffset = UiRect.LowerLeftOffset with { Y = bottom };
        UiRect.UpperRightOffset = UiRect.UpperRightOffset with { Y = top };
    }
}
