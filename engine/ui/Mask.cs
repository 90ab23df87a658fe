namespace Sizzlecrest.Engine.Ui;

/// <summary>Cuts off everything here and below at the edges of its rectangle, for the eye and for fingers. A panel with a frame holds it.</summary>
public sealed class Mask : UiGroup
{
    private UiRect? rect;

    protected internal override Rect? ClipArea => (rect ??= Owner.Require<UiRect>()).Area;
}
