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

    /// <summary>The pictures that will be needed: they are made ready when the component is created, even on a hidden object.</summary>
    protected virtual IEnumerable<Raster?> Pictures => [];

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var picture in Pictures)
        {
            if (picture is not null)
                Stage.Screen.Prepare(picture);
        }
    }

    /// <summary>Draws in the object's own units, y upwards. The list already knows the object's place, tint and clip.</summary>
    protected internal abstract void Draw(DrawList list);
}
