using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using PhysicsVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Sizzlecrest.Engine.Physics;

/// <summary>
/// Simulates the bodies on the objects below its own, in that object's units. So a figure in the restaurant and one on a
/// popup each have their own space. Switched off, everything stands still.
/// </summary>
public sealed class PhysicsSpace : Component
{
    private readonly World world = new(new PhysicsVector(0, -9.81f));
    private readonly List<Body> bodies = [];
    private readonly List<(Body, Body)> touches = [];

    /// <summary>How many units make a metre: the simulation is at its best with things of 0.1 to 10 metres.</summary>
    public float UnitsPerMetre { get; set; } = 100;

    /// <summary>Units a second, each second.</summary>
    public Vector2 Gravity
    {
        get => ToUnits(world.Gravity);
        set => world.Gravity = ToMetres(value);
    }

    protected override int FrameOrder => 1000;

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        foreach (var body in bodies)
            body.TakeIn();
        world.Step(StageTime.FixedDelta);
        foreach (var body in bodies)
            body.GiveBack();

        // Told only now: whoever hears of a touch may remove bodies.
        foreach (var (one, other) in touches.ToArray())
        {
            one.TellTouch(other);
            other.TellTouch(one);
        }
        touches.Clear();
    }

    internal World World => world;

    internal void Add(Body body) => bodies.Add(body);

    internal void Remove(Body body) => bodies.Remove(body);

    internal void NoteTouch(Body one, Body other)
    {
        if (!touches.Contains((other, one)) && !touches.Contains((one, other)))
            touches.Add((one, other));
    }

    internal PhysicsVector ToMetres(Vector2 units) => new(units.X / UnitsPerMetre, units.Y / UnitsPerMetre);

    internal Vector2 ToUnits(PhysicsVector metres) => new Vector2(metres.X, metres.Y) * UnitsPerMetre;
}
