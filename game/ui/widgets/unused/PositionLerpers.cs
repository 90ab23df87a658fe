using System.Numerics;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Moves an object through its scene.</summary>
public class PositionLerper : VectorLerper
{
    protected override Vector2 Value { get => Owner.Position; set => Owner.Position = value; }
}

/// <summary>Moves an object through its scene.</summary>
public class Vector3Lerper : PositionLerper;

/// <summary>Gives a widget another size.</summary>
public class UiSizeLerper : VectorLerper
{
    private UiRect UiRect => field ??= Owner.Require<UiRect>();

    protected override Vector2 Value { get => UiRect.SizeDelta; set => UiRect.SizeDelta = value; }
}
