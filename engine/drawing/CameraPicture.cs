using System.Numerics;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>A picture that a camera draws: set it as the camera's target, and show it like any other picture.</summary>
public sealed class CameraPicture(Vector2 size) : Raster
{
    /// <inheritdoc/>
    public override Vector2 Size => size;

    /// <summary>The same: only the camera could draw it otherwise.</summary>
    public override Raster Greyed => this;

    /// <summary>The graphics card may have lost it. A camera that is off has to draw again.</summary>
    public event Action? Lost;

    /// <summary>The page that holds it; none until the camera has drawn.</summary>
    internal AtlasRegion? Region { get; set; }

    internal void Lose()
    {
        Region = null;
        Lost?.Invoke();
    }

    protected internal override void Paint(SKCanvas canvas) { }
}
