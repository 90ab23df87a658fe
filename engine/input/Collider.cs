using System.Numerics;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Engine.Input;

/// <summary>An area of the world that fingers can find. It moves no bodies.</summary>
public abstract class Collider : Component
{
    private double cameAt;

    /// <summary>The middle of the shape, in the object's own units.</summary>
    public Vector2 Centre { get; set; }

    /// <summary>The player can't have seen it yet.</summary>
    public bool HasJustCome => Stage.Time.UnscaledNow < cameAt + TouchRouter.SecondsToNotice;

    /// <summary>Whether a place in the scene lies inside.</summary>
    public bool Contains(Vector2 scenePoint) => HoldsLocal(Owner.ToLocal(scenePoint) - Centre);

    /// <summary>Whether a point, counted from the shape's middle, lies inside.</summary>
    protected abstract bool HoldsLocal(Vector2 point);

    protected override void OnEnable()
    {
        base.OnEnable();
        cameAt = Stage.Time.UnscaledNow;
        Stage.Colliders.Add(this);
    }

    protected override void OnDisable()
    {
        Stage.Colliders.Remove(this);
        base.OnDisable();
    }
}

/// <summary>A rectangle, which turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    /// <summary>In the object's own units.</summary>
    public Vector2 Size { get; set; } = new(100);

    protected override bool HoldsLocal(Vector2 point) => MathF.Abs(point.X) <= Size.X / 2 && MathF.Abs(point.Y) <= Size.Y / 2;
}

/// <summary>Any shape without holes.</summary>
public sealed class PolygonCollider : Collider
{
    /// <summary>The corners around the edge, in either direction.</summary>
    public IReadOnlyList<Vector2> Corners { get; set; } = [];

    protected override bool HoldsLocal(Vector2 point)
    {
        var inside = false;
        for (int i = 0, before = Corners.Count - 1; i < Corners.Count; before = i++)
        {
            var (one, other) = (Corners[i], Corners[before]);
            if (one.Y > point.Y != other.Y > point.Y && point.X < (other.X - one.X) * (point.Y - one.Y) / (other.Y - one.Y) + one.X)
                inside = !inside;
        }
        return inside;
    }
}
