using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Fades all below it together, or makes it deaf to fingers.</summary>
public class UiGroup : Group
{
    /// <summary>When off, fingers go through everything below.</summary>
    public bool IsTouchable { get; set; } = true;
}

/// <summary>Cuts off everything here and below at the edges of its rectangle, for the eye and for fingers. A panel with a frame holds it.</summary>
public sealed class Mask : UiGroup
{
    private UiRect? rect;

    protected internal override Rect? ClipArea => (rect ??= Owner.Require<UiRect>()).Area;
}
