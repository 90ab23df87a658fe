/*
 * Lets bodies fall, swing, pass and touch, and checks their places and Touched events after some
 * time. The constructor makes a space for each test, Add puts bodies into it, and Run lets time
 * pass. The places are read in the units of that space, except for the eggs, which live outside
 * it.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine.Physics;

public sealed class BodyTests : StageTest
{
    private readonly SceneObject space;

    public BodyTests()
    {
        // Moved and doubled, so that a mix-up of local and scene units shows: (0, 50) in here is
        // (50, 100) in the scene.
        space = stage.Scenes.Lasting.Add(new SceneObject("space") { LocalPosition = new(50, 0), LocalScale = new(2, 2) });
        space.Add<PhysicsSpace>();
    }

    private Body Add(string name, float x, float y, Body body)
    {
        // The body is attached before its object joins the space, so both enter the stage
        // together.
        var made = new SceneObject(name) { LocalPosition = new(x, y) };
        made.Attach(body);
        made.SetParent(space);
        return body;
    }

    [Fact]
    public void A_ball_falls_lands_once_and_stands_still_while_the_space_is_off()
    {
        var ball = Add("ball", 0, 300, new Body { Bounce = 0 }.Circle(50));
        // The box is centred on its object, so its upper side is at -50 + 50 = 0, and a ball with
        // a radius of 50 comes to rest at 50.
        Add("floor", 0, -50, new Body { Kind = BodyKind.Kinematic, Bounce = 0 }.Box(1000, 100));
        var touched = new List<string>();
        ball.Touched += other => touched.Add(other.Name);

        Run(.3);
        var falling = ball.Owner.LocalPosition.Y;
        Assert.InRange(falling, 240, 270);
        space.Get<PhysicsSpace>()!.IsEnabled = false;
        Run(1);
        // Compared without a tolerance: a space that is switched off must not move the ball at
        // all.
        Assert.Equal(falling, ball.Owner.LocalPosition.Y);
        space.Get<PhysicsSpace>()!.IsEnabled = true;
        Run(2);
        Assert.Equal(50, ball.Owner.LocalPosition.Y, 1.5f);
        Assert.Equal(["floor"], touched);
    }

    [Fact]
    public void A_hanging_body_swings_around_its_moving_handle()
    {
        var handle = Add("handle", 0, 0, new Body { Kind = BodyKind.Kinematic }.Circle(5));
        var bag = Add("bag", 0, -200, new Body().Box(60, 60));
        // The point (0, 200) of the bag is the middle of the handle, since the bag hangs 200 below
        // it.
        bag.Hinge(handle, new(0, 200), default);
        bag.Velocity = new(400, 0);
        Run(.2);
        Assert.True(Math.Abs(bag.Owner.LocalTurn) > 5);
        Run(1);
        // The handle is moved by hand, not by a velocity, and the bag has to follow at its
        // distance of 200.
        handle.Owner.LocalPosition = new(0, 100);
        Run(.1);
        Assert.Equal(200, (bag.Owner.LocalPosition - handle.Owner.LocalPosition).Length(), 5f);
    }

    [Fact]
    public void A_trigger_tells_of_a_touch_and_lets_pass()
    {
        var ball = Add("ball", 0, 300, new Body().Circle(20));
        var ring = Add("ring", 0, 100, new Body { Kind = BodyKind.Kinematic, IsTrigger = true }.Circle(30));
        var touches = 0;
        ring.Touched += _ => touches++;
        Run(1);
        Assert.Equal(1, touches);
        // The ring lies between 70 and 130, so a ball below 0 has gone right through it.
        Assert.True(ball.Owner.LocalPosition.Y < 0);
    }

    [Fact]
    public void A_body_of_several_parts_touches_once_and_again_when_it_comes_back()
    {
        var sledge = Add("sledge", 0, 100, new Body { Bounce = 0 }.Circle(20, new(-100, 0)).Circle(20, new(100, 0)));
        // Tilted, so that one circle lands before the other. The second one must not count as
        // another touch.
        sledge.Owner.LocalTurn = 20;
        Add("floor", 0, -50, new Body { Kind = BodyKind.Kinematic, Bounce = 0 }.Box(1000, 100));
        var touches = 0;
        sledge.Touched += _ => touches++;
        Run(2);
        Assert.Equal(1, touches);
        // Lifted off the floor, the body touches nothing, so its next landing counts anew.
        sledge.Owner.LocalPosition = new(0, 300);
        Run(2);
        Assert.Equal(2, touches);
    }

    [Fact]
    public void A_trigger_feels_what_the_game_moves_over_it()
    {
        var picker = Add("picker", 0, 0, new Body { Kind = BodyKind.Kinematic, IsTrigger = true }.Box(10, 100));
        // The picker reaches from -5 to 5. In .6 seconds at 200 the items move by 120: item0 lies
        // over it from the start, item1 has to come 70 closer and ends at 100 - 120 = -20, and
        // item2 would need 170.
        var items = Enumerable.Range(0, 3).Select(i => Add($"item{i}", i * 100, 0, new Body { Kind = BodyKind.Kinematic }.Box(50, 50))).ToList();
        var touched = new List<string>();
        picker.Touched += other => touched.Add(other.Name);
        Run(.1);
        foreach (var item in items)
            item.Velocity = new(-200, 0);
        Run(.6);
        Assert.Equal(["item0", "item1"], touched);
        Assert.Equal(-20, items[1].Owner.LocalPosition.X, .1f);
    }

    [Fact]
    public void An_egg_falls_as_fast_as_it_should_and_lies_where_it_is_stopped()
    {
        // Without a space of its own, as copies from a pool.
        var pool = stage.Scenes.Lasting.Add(new SceneObject("pool"));
        // The eggs stand 100 or more apart with a radius of 10, so they don't touch each other.
        Body Egg(float scale)
        {
            var made = new SceneObject("egg") { LocalPosition = new(scale * 100, 0) };
            made.Attach(new Body { GravityScale = scale }.Circle(10));
            made.SetParent(pool);
            return made.Require<Body>();
        }
        var (floating, egg, heavy) = (Egg(0), Egg(1), Egg(3));
        Run(.4);
        Assert.Equal(0, floating.Owner.Position.Y);
        // All start at a height of 0, so the height is the distance fallen, which grows with the
        // scale of gravity.
        Assert.Equal(3 * egg.Owner.Position.Y, heavy.Owner.Position.Y, .1f);

        egg.Kind = BodyKind.Kinematic;
        // A kinematic body still moves by its velocity, so the speed of the fall has to be cleared
        // for the egg to stay.
        egg.Velocity = default;
        var landed = egg.Owner.Position;
        Run(.4);
        Assert.Equal(landed, egg.Owner.Position);
        egg.Kind = BodyKind.Dynamic;
        Run(.4);
        Assert.True(egg.Owner.Position.Y < landed.Y - 50);
    }
}
