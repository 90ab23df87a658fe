using System.Numerics;

namespace Sizzlecrest.Engine;

/// <summary>An upright rectangle: its lower left corner and its size, y upwards.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    /// <summary>From its lower left corner and its size.</summary>
    public Rect(Vector2 corner, Vector2 size) : this(corner.X, corner.Y, size.X, size.Y) { }

    /// <summary>From its middle and its size.</summary>
    public static Rect Around(Vector2 centre, Vector2 size) => new(centre - size / 2, size);

    /// <summary>The smallest rectangle that holds both points.</summary>
    public static Rect Between(Vector2 one, Vector2 other)
    {
        var low = Vector2.Min(one, other);
        return new(low, Vector2.Max(one, other) - low);
    }

    /// <summary>The right edge.</summary>
    public float Right => X + Width;

    /// <summary>The upper edge.</summary>
    public float Top => Y + Height;

    /// <summary>The lower left corner.</summary>
    public Vector2 Corner => new(X, Y);

    /// <summary>Width and height.</summary>
    public Vector2 Size => new(Width, Height);

    /// <summary>The middle.</summary>
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    /// <summary>Whether there is no area.</summary>
    public bool IsEmpty => Width <= 0 || Height <= 0;

    /// <summary>Whether a point lies inside; the left and lower edges belong to it.</summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    /// <summary>Whether both have some area in common.</summary>
    public bool Overlaps(Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    /// <summary>What both have in common; empty when they lie apart.</summary>
    public Rect Cut(Rect other)
    {
        var (x, y) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }

    /// <summary>The same rectangle with its edges moved outwards.</summary>
    public Rect Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    /// <summary>The smallest upright rectangle that holds this one after a transformation.</summary>
    public Rect Transform(in Matrix3x2 matrix)
    {
        var (a, b) = (Vector2.Transform(new(X, Y), matrix), Vector2.Transform(new(Right, Y), matrix));
        var (c, d) = (Vector2.Transform(new(Right, Top), matrix), Vector2.Transform(new(X, Top), matrix));
        return Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
