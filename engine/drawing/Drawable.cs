namespace Sizzlecrest.Engine.Drawing;

/// <summary>A component that can be seen.</summary>
public abstract class Drawable : Component
{
    /// <summary>Tints everything that the component draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The component's opacity from 0 to 1, on top of the colour's.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>What the drawing is tinted with: the colour, unless the component puts it on by itself.</summary>
    protected internal virtual Color Tint => Color;

    /// <summary>Draws in the object's own units, y upwards. The list already knows the object's place, tint and clip.</summary>
    protected internal abstract void Draw(DrawList list);
}
