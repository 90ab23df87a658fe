using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>The corners of a rectangle in the scene, which may be turned.</summary>
public readonly record struct Corners(Vector2 LowerLeft, Vector2 UpperLeft, Vector2 UpperRight, Vector2 LowerRight)
{
    /// <summary>Where the diagonals meet.</summary>
    public Vector2 Centre => (LowerLeft + UpperRight) / 2;
}
