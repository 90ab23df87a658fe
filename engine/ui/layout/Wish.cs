using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>A direction of the interface.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}

/// <summary>How long something wants to be along one axis.</summary>
/// <param name="Min">Never less than this.</param>
/// <param name="Preferred">What it needs to look right.</param>
/// <param name="Flexible">Its share of what is left over; 0 takes none.</param>
public readonly record struct Wish(float Min, float Preferred, float Flexible = 0)
{
    /// <summary>No less, and no more.</summary>
    public static Wish Exactly(float length) => new(length, length);

    internal static Wish Larger(Wish one, Wish other) =>
        new(Math.Max(one.Min, other.Min), Math.Max(one.Preferred, other.Preferred), Math.Max(one.Flexible, other.Flexible));
}

/// <summary>A component whose contents need some space: a text, a picture, a layout.</summary>
public interface ILayoutWish
{
    /// <summary>Null when it has no opinion.</summary>
    Wish? WishFor(Axis axis);
}

/// <summary>Space kept free inside a rectangle's edges.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    /// <summary>The same at every edge.</summary>
    public Padding(float all) : this(all, all, all, all) { }

    /// <summary>One distance left and right, another above and below.</summary>
    public Padding(float sides, float ends) : this(sides, ends, sides, ends) { }

    public static implicit operator Padding(float all) => new(all);

    public static implicit operator Padding((float Sides, float Ends) padding) => new(padding.Sides, padding.Ends);

    internal float Along(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;
}

internal static class AxisExtensions
{
    public static float Along(this Vector2 vector, Axis axis) => axis == Axis.Horizontal ? vector.X : vector.Y;
}
