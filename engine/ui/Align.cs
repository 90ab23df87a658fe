using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>The nine places in a rectangle: for anchors, pivots, and for what lies within.</summary>
public static class Align
{
    public static readonly Vector2 UpperLeft = new(0, 1);
    public static readonly Vector2 Top = new(.5f, 1);
    public static readonly Vector2 UpperRight = new(1, 1);
    public static readonly Vector2 Left = new(0, .5f);
    public static readonly Vector2 Centre = new(.5f, .5f);
    public static readonly Vector2 Right = new(1, .5f);
    public static readonly Vector2 LowerLeft = new(0, 0);
    public static readonly Vector2 Bottom = new(.5f, 0);
    public static readonly Vector2 LowerRight = new(1, 0);
}
