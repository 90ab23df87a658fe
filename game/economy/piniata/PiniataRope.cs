using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Physics;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>The rope that holds the piñata: it gives a little under weight, goes slack when the piñata jumps, and trembles when it's hit.</summary>
public sealed class PiniataRope : Drawable
{
    private const int Pieces = 18;
    private const float Width = 40;
    private const float Stiffness = 340;
    private const float Damping = 8;
    private const float Tremble = 900;
    private const float TrembleDamping = 5;
    private const float MostBulge = .16f;
    private readonly Vector2[] way = new Vector2[Pieces + 1];
    private Vector2 target;
    private Vector2 handleVelocity;
    private float speed;
    private float bow;
    private float bowSpeed;

    public required Raster Picture { get; init; }

    public required Body Load { get; init; }

    /// <summary>Where it is tied to the load, in the load's units.</summary>
    public required Vector2 Knot { get; init; }

    /// <summary>What is drawn at its lower end.</summary>
    public required SceneObject End { get; init; }

    public float Length { get; set; } = 900;

    /// <summary>The upper end.</summary>
    public Vector2 Handle { get; set; }

    /// <summary>Moves the upper end evenly to another place.</summary>
    public void MoveTo(Vector2 place, float unitsPerSecond) => (target, speed) = (place, unitsPerSecond);

    /// <summary>Makes it swing like a string, by units a second.</summary>
    public void Pluck(float strength) => bowSpeed += strength;

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        MoveHandle();
        Pull();
        bowSpeed -= (bow * Tremble + bowSpeed * TrembleDamping) * StageTime.FixedDelta;
        bow += bowSpeed * StageTime.FixedDelta;
    }

    protected override void Draw(DrawList list)
    {
        var end = Owner.ToLocal(End.Position);
        var along = Handle - end;
        var length = along.Length();
        if (length < 1)
            return;
        var side = new Vector2(-along.Y, along.X) / length;
        // What the rope has too much hangs out to one side.
        var bulge = bow + length * Math.Min(MostBulge, MathF.Sqrt(.375f * Math.Max(0, Length / length - 1)));
        for (var i = 0; i <= Pieces; i++)
            way[i] = end + along * i / Pieces + side * (bulge * MathF.Sin(MathF.PI * i / Pieces));
        var (left, right) = Edge(0);
        for (var i = 1; i <= Pieces; i++)
        {
            var (nextLeft, nextRight) = Edge(i);
            // The pieces overlap a little, so that no light falls between them.
            var (overlapLeft, overlapRight) = ((nextLeft - left) * .03f, (nextRight - right) * .03f);
            list.Add(Picture, left - overlapLeft, right - overlapRight, nextRight + overlapRight, nextLeft + overlapLeft, Color.White);
            (left, right) = (nextLeft, nextRight);
        }
    }

    private (Vector2 Left, Vector2 Right) Edge(int i)
    {
        var ahead = Vector2.Normalize(way[Math.Min(Pieces, i + 1)] - way[Math.Max(0, i - 1)]);
        var side = new Vector2(-ahead.Y, ahead.X) * (Width / 2);
        return (way[i] + side, way[i] - side);
    }

    private void MoveHandle()
    {
        var left = target - Handle;
        var step = speed * StageTime.FixedDelta;
        var move = speed <= 0 ? default : left.Length() <= step ? left : Vector2.Normalize(left) * step;
        Handle += move;
        handleVelocity = move / StageTime.FixedDelta;
    }

    private void Pull()
    {
        var load = Load.Owner;
        var knot = Owner.ToLocal(load.ToScene(Knot));
        var along = Handle - knot;
        var stretch = along.Length() - Length;
        if (stretch <= 0)
            return;
        var arm = knot - Owner.ToLocal(load.Position);
        var velocity = Load.Velocity + new Vector2(-arm.Y, arm.X) * (Load.Spin * (MathF.PI / 180)) - handleVelocity;
        var direction = Vector2.Normalize(along);
        var pull = Math.Max(0, stretch * Stiffness - Vector2.Dot(velocity, direction) * Damping);
        Load.Push(direction * (pull * Load.Mass / PiniataView.UnitsPerMetre), Knot);
    }
}
