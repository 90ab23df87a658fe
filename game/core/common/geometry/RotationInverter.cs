namespace Sizzlecrest.Core.Common;

/// <summary>Mirrors what an animation turned, so that it looks right on a mirrored figure.</summary>
public sealed class RotationInverter : Component
{
    private bool invert;

    public void SetInverted(bool inverted) => invert = inverted;

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (invert)
            Owner.LocalTurn = -Owner.LocalTurn;
    }
}
