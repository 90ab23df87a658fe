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
    private readonly List<(Body One, Body Other)> touches = [];
    private HashSet<(Body, Body)> meetings = [];
    private HashSet<(Body, Body)> earlierMeetings = [];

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

        FindMeetings();
        // Told only now: whoever hears of a touch may remove bodies.
        foreach (var (one, other) in touches)
        {
            one.TellTouch(other);
            other.TellTouch(one);
        }
    }

    private void FindMeetings()
    {
        (meetings, earlierMeetings) = (earlierMeetings, meetings);
        meetings.Clear();
        touches.Clear();
        for (var contact = world.ContactList.Next; contact != world.ContactList; contact = contact.Next)
        {
            if (contact.IsTouching)
                NoteMeeting((Body)contact.FixtureA.Body.Tag, (Body)contact.FixtureB.Body.Tag);
        }
        foreach (var trigger in bodies)
        {
            if (trigger is not { IsTrigger: true, Kind: BodyKind.Kinematic })
                continue;
            foreach (var other in bodies)
            {
                if (other != trigger && other.Kind == BodyKind.Kinematic && trigger.Overlaps(other))
                    NoteMeeting(trigger, other);
            }
        }
    }

    private void NoteMeeting(Body one, Body other)
    {
        // Bodies of several parts meet in either order.
        if (!meetings.Contains((other, one)) && meetings.Add((one, other))
            && !earlierMeetings.Contains((one, other)) && !earlierMeetings.Contains((other, one)))
            touches.Add((one, other));
    }

    internal World World => world;

    internal void Add(Body body) => bodies.Add(body);

    internal void Remove(Body body) => bodies.Remove(body);

    internal PhysicsVector ToMetres(Vector2 units) => new(units.X / UnitsPerMetre, units.Y / UnitsPerMetre);

    internal Vector2 ToUnits(PhysicsVector metres) => new Vector2(metres.X, metres.Y) * UnitsPerMetre;
}
