using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Where a raster lies in the texture pages, and for which size it was painted.</summary>
internal sealed class AtlasRegion
{
    public required AtlasPage Page { get; init; }

    public required float PixelsPerUnit { get; init; }

    /// <summary>Upper left corner, as a share of the page.</summary>
    public required Vector2 From { get; init; }

    /// <summary>Lower right corner.</summary>
    public required Vector2 To { get; init; }

    /// <summary>Half a pixel, as a share of the page.</summary>
    public required Vector2 HalfPixel { get; init; }

    /// <summary>Whose it is; what a camera draws has none.</summary>
    public AtlasEntry? Entry { get; init; }

    /// <inheritdoc cref="PaintJob.IsStopgap"/>
    public bool IsStopgap { get; init; }

    /// <summary>The frame in which it came onto the page.</summary>
    public long Since { get; init; }

    /// <summary>The frame in which it was last drawn.</summary>
    public long LastUsed { get; set; }

    /// <summary>As a share of the page.</summary>
    public float Area => (To.X - From.X) * (To.Y - From.Y);

    /// <summary>Painted as large as it may get.</summary>
    public bool IsLargest { get; init; }

    /// <summary>Painted in play, and not when the game was built.</summary>
    public bool IsForThisWindow { get; init; }

    /// <summary>Whether it was painted for that many pixels per unit.</summary>
    public bool IsRightFor(float pixelsPerUnit) =>
        !Page.IsOld && (Atlas.IsSame(PixelsPerUnit, pixelsPerUnit, IsForThisWindow) || (IsLargest && pixelsPerUnit > PixelsPerUnit));
}
