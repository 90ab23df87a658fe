using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>A picture in the world.</summary>
public class PictureDrawing : Drawable
{
    /// <summary>Pictures are drawn in units of the interface's canvas, two of which make one unit of the world.</summary>
    public const float WorldScale = .5f;

    /// <summary>What is shown; null for nothing.</summary>
    public Raster? Picture { get; set; }

    /// <summary>The point of the picture that lies on the object: 0,0 is its lower left corner, 1,1 the upper right one.</summary>
    public Vector2 Pivot { get; set; } = new(.5f);

    /// <summary>World units for one unit of the picture.</summary>
    public float Scale { get; set; } = WorldScale;

    /// <summary>Swaps left and right, around the object.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>Adds its light to what lies below, instead of covering it.</summary>
    public bool Glows { get; set; }

    /// <summary>The area that the picture covers, in the object's own units.</summary>
    public Rect Area
    {
        get
        {
            var size = (Picture?.Size ?? Vector2.Zero) * Scale;
            return new(-size * Pivot, size);
        }
    }

    protected internal override void Draw(DrawList list)
    {
        if (Picture is null)
            return;
        list.Glows = Glows;
        var area = Area;
        list.Add(Picture, IsMirrored ? new(-area.X, area.Y, -area.Width, area.Height) : area);
    }
}
