namespace Sizzlecrest.Engine.Drawing;

/// <summary>Tints, fades or clips everything that is drawn by its object and all below it.</summary>
public class Group : Component
{
    /// <summary>Tints all below.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The opacity of all below, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>In the object's own units: nothing below is drawn outside it.</summary>
    protected internal virtual Rect? ClipArea => null;
}
