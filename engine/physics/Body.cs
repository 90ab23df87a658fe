using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using PhysicsBody = nkast.Aether.Physics2D.Dynamics.Body;
using Vector2 = System.Numerics.Vector2;

namespace Sizzlecrest.Engine.Physics;

/// <summary>What moves a body.</summary>
public enum BodyKind
{
    /// <summary>Forces, gravity and other bodies.</summary>
    Dynamic,

    /// <summary>Only the game, by its object's place or by its speed; others bounce off it.</summary>
    Kinematic,
}

/// <summary>
/// Gives its object a mass and a shape in the <see cref="PhysicsSpace"/> above it; where there is none, the topmost object
/// becomes one. Switched off, the body stands still and nothing touches it.
/// </summary>
public sealed class Body : Component
{
    private readonly List<Action<PhysicsBody, PhysicsSpace>> shapes = [];
    private PhysicsSpace space = null!;
    private PhysicsBody? body;
    private Vector2 lastPosition;
    private float lastTurn;

    /// <summary>The first contact with another body, once for each meeting.</summary>
    public event Action<Body>? Touched;

    /// <summary>What moves it; may change at any time.</summary>
    public BodyKind Kind
    {
        get;
        set
        {
            field = value;
            body?.BodyType = TypeOf(value);
        }
    }

    /// <summary>How strongly it falls, as a share of the space's gravity.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>Tells of touches, also of kinematic bodies, but lets others pass through.</summary>
    public bool IsTrigger { get; init; }

    /// <summary>How much of its speed a body keeps when it bounces, 0 to 1.</summary>
    public float Bounce { get; init; } = .3f;

    /// <summary>How quickly turning and moving die away by themselves.</summary>
    public float Damping { get; init; }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity
    {
        get => body is null ? default : space.ToUnits(body.LinearVelocity);
        set => Made.LinearVelocity = space.ToMetres(value);
    }

    /// <summary>Degrees a second, anticlockwise.</summary>
    public float Spin
    {
        get => body is null ? 0 : body.AngularVelocity * (180 / MathF.PI);
        set => Made.AngularVelocity = value * (MathF.PI / 180);
    }

    /// <summary>A square metre of its shape weighs 1.</summary>
    public float Mass => Made.Mass;

    private PhysicsBody Made => body ?? throw new InvalidOperationException($"'{Name}' is not simulated yet.");

    /// <summary>Adds a round part to the shape.</summary>
    public Body Circle(float radius, Vector2 centre = default)
    {
        shapes.Add((made, units) => made.CreateCircle(radius / units.UnitsPerMetre, 1, units.ToMetres(centre)));
        return this;
    }

    /// <summary>Adds a rectangle to the shape.</summary>
    public Body Box(float width, float height, Vector2 centre = default)
    {
        shapes.Add((made, units) => made.CreateRectangle(width / units.UnitsPerMetre, height / units.UnitsPerMetre, 1, units.ToMetres(centre)));
        return this;
    }

    /// <summary>Adds a convex part of three to eight corners to the shape.</summary>
    public Body Polygon(params Vector2[] corners)
    {
        shapes.Add((made, units) => made.CreatePolygon(new Vertices(corners.Select(units.ToMetres)), 1));
        return this;
    }

    /// <summary>
    /// Pushes at a point, in the object's own units, which also turns the body. One of the size of a metre gains as many metres a
    /// second each second.
    /// </summary>
    public void Push(Vector2 force, Vector2 at) =>
        Made.ApplyForce(new nkast.Aether.Physics2D.Common.Vector2(force.X, force.Y), Made.GetWorldPoint(space.ToMetres(at)));

    /// <summary>Turns it around its middle, anticlockwise.</summary>
    public void Turn(float torque) => Made.ApplyTorque(torque);

    /// <summary>Lets this body swing around a point of another; both points are in their body's own units.</summary>
    public void Hinge(Body other, Vector2 ownPoint, Vector2 othersPoint) =>
        space.World.Add(new RevoluteJoint(other.Made, Made, space.ToMetres(othersPoint), space.ToMetres(ownPoint)));

    protected override void OnEnable()
    {
        base.OnEnable();
        if (body is null)
            Make();
        body!.Enabled = true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (body is not null)
            body.Enabled = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (body is null)
            return;
        space.Remove(this);
        space.World.Remove(body);
    }

    private void Make()
    {
        space = Owner.GetInParents<PhysicsSpace>() ?? Owner.Top.Add<PhysicsSpace>();
        body = space.World.CreateBody(default, 0, TypeOf(Kind));
        body.Tag = this;
        body.LinearDamping = Damping;
        body.AngularDamping = Damping;
        foreach (var shape in shapes)
            shape(body, space);
        foreach (var fixture in body.FixtureList)
        {
            fixture.IsSensor = IsTrigger;
            fixture.Restitution = Bounce;
        }
        space.Add(this);
        Place();
    }

    private static BodyType TypeOf(BodyKind kind) => kind == BodyKind.Dynamic ? BodyType.Dynamic : BodyType.Kinematic;

    /// <summary>Tells the simulation where the game has put the object since the last step, and how it falls.</summary>
    internal void TakeIn()
    {
        var (position, turn) = InSpace();
        if (position != lastPosition || turn != lastTurn)
            Place();
        if (GravityScale != 1 && Kind == BodyKind.Dynamic && body!.Awake)
            body.ApplyForce(space.World.Gravity * (body.Mass * (GravityScale - 1)), body.WorldCenter);
    }

    /// <summary>Puts the object where the simulation has moved it.</summary>
    internal void GiveBack()
    {
        if (!body!.Enabled || (Kind == BodyKind.Kinematic && Velocity == default && Spin == 0))
            return;
        Owner.Position = space.Owner.ToScene(space.ToUnits(body.Position));
        Owner.LocalTurn += body.Rotation * (180 / MathF.PI) - lastTurn;
        (lastPosition, lastTurn) = InSpace();
    }

    internal void TellTouch(Body other) => Touched?.Invoke(other);

    /// <summary>Whether two bodies overlap. The simulation itself doesn't look at pairs that it can't move.</summary>
    internal bool Overlaps(Body other)
    {
        if (!IsRunning || !other.IsRunning)
            return false;
        var (own, others) = (body!.GetTransform(), other.body!.GetTransform());
        foreach (var fixture in body.FixtureList)
        {
            foreach (var met in other.body.FixtureList)
            {
                if (Collision.TestOverlap(fixture.Shape, 0, met.Shape, 0, ref own, ref others))
                    return true;
            }
        }
        return false;
    }

    private void Place()
    {
        (lastPosition, lastTurn) = InSpace();
        body!.SetTransform(space.ToMetres(lastPosition), lastTurn * (MathF.PI / 180));
        body.Awake = true;
    }

    private (Vector2 Position, float Turn) InSpace()
    {
        var turn = 0f;
        for (var at = Owner; at is not null && at != space.Owner; at = at.Parent)
            turn += at.LocalTurn;
        return (space.Owner.ToLocal(Owner.Position), turn);
    }
}
