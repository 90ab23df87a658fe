/*
 * Checks the robot's tricks, its flights, and the things that come and go with them, such as the
 * hologram and the cake. One tap asks for a trick that luck picks, and more taps ask for a flight.
 * The table covers the order of states. The other tests put the robot into a state with GoTo or a
 * tap, advance the room, and measure time, place, speed or height along the way.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class GastromechTests
{
    /// <summary>
    /// For one tap, luck 0 picks "hack", .25 "zap", .5 "show off" and .75 "bake". For more, 0 leads
    /// out of the room through "leave" and .5 up through "take off". Tapped during "zap" or "fly
    /// out", it completes what it has begun and walks before it answers.
    /// </summary>
    [Theory]
    [InlineData("walk", 0, "crouch, doze, stand up, walk", 0f)]
    [InlineData("walk", 0, "dance, race, walk", .5f)]
    [InlineData("walk", 1, "go to wall, hack, walk", 0f)]
    [InlineData("doze", 1, "zap, walk", .25f)]
    [InlineData("dance", 1, "show off, walk", .5f)]
    [InlineData("race", 1, "bake, walk", .75f)]
    [InlineData("walk", 2, "leave, fly out, fly in, land, walk", 0f)]
    [InlineData("crouch", 7, "take off, rise, land, walk", .5f)]
    [InlineData("zap", 1, "walk, show off", .5f)]
    [InlineData("fly out", 2, "fly in, land, walk, take off", .5f)]
    public void A_tap_asks_for_a_trick_and_more_for_a_flight(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new Gastromech(), state, taps, then, luck);

    /// <summary>Rests don't count, but they don't make it forget either.</summary>
    [Fact]
    public void It_dances_when_it_has_been_watched_for_long_without_a_tap()
    {
        using var room = new PetRoom(new Gastromech(), luck: .1f);
        (room.Pet.X, room.Pet.Movement.Direction) = (-250, MovementDirection.Right);
        room.Run(8);
        // Had this rest wiped the count, the seven seconds still to come would be fewer than the
        // eight that brought no dance, and the last check would fail.
        room.Pet.GoTo("doze");
        room.Run(4);
        Assert.Equal("walk", room.Pet.State!.Name);
        room.Run(1);
        Assert.Equal("walk", room.Pet.State.Name);
        room.Run(2);
        Assert.Equal("dance", room.Pet.State.Name);
    }

    /// <summary>A series that begins at the end of a clip holds back what would follow.</summary>
    [Fact]
    public void It_waits_for_the_last_tap()
    {
        using var room = new PetRoom(new Gastromech(), luck: .5f);
        room.Pet.GoTo("stand up");
        room.Run(.9);
        room.Tap();
        room.Run(.2);
        room.Tap();
        // More than .4 seconds have passed since the first tap, yet the series is still open, as
        // the second tap began the wait anew. It closes between .2 and .32 seconds after the last
        // tap, and the two taps then count as one request for a flight.
        room.Run(.2);
        Assert.Equal("stand up", room.Pet.State!.Name);
        room.Run(.12);
        Assert.Equal("take off", room.Pet.State.Name);
    }

    /// <summary>
    /// The robot goes to the wall that it faces and stops near 239.5 on either side. At 238.5 it is
    /// close enough to stay, while at 260 it is already past the spot, so it turns and crosses to
    /// the other wall.
    /// </summary>
    [Theory]
    [InlineData(100, MovementDirection.Right, 239.5f, MovementDirection.Right)]
    [InlineData(238.5f, MovementDirection.Right, 238.5f, MovementDirection.Right)]
    [InlineData(260, MovementDirection.Right, -239.5f, MovementDirection.Left)]
    [InlineData(100, MovementDirection.Left, -239.5f, MovementDirection.Left)]
    public void It_hacks_at_the_wall_ahead_and_its_hologram_goes_with_the_trick(float x, MovementDirection looks, float at, MovementDirection then)
    {
        using var room = new PetRoom(new Gastromech(), luck: .5f);
        var robot = room.Pet;
        (robot.X, robot.Movement.Direction) = (x, looks);
        robot.GoTo("go to wall");
        // The limit of 1000 frames turns a walk that never arrives into a failed check instead of
        // a hang.
        for (var frame = 0; frame < 1000 && robot.State!.Name != "hack"; frame++)
            room.Run(PetRoom.Frame);
        // The place may be off by 3, but the direction must match exactly.
        Assert.Equal((at, then), (robot.X, robot.Movement.Direction), (a, b) => Math.Abs(a.Item1 - b.Item1) <= 3 && a.Item2 == b.Item2);
        room.Run(.1);
        Assert.Single(Holograms());
        while (robot.State!.Name == "hack")
            room.Run(PetRoom.Frame);
        room.Run(.1);
        Assert.Empty(Holograms());

        // Looks among the robot's children anew at each call, so the same function serves during
        // and after the trick.
        IEnumerable<SceneObject> Holograms() => robot.Owner.Children.Where(child => child.Name == "Hologram");
    }

    [Fact]
    public void Its_cake_stays_behind_and_fades()
    {
        using var room = new PetRoom(new Gastromech(), luck: .5f);
        room.Pet.GoTo("bake");
        room.Run(1.1);
        Assert.Null(Cake());
        // The cake appears between 1.1 and 1.24 seconds into the state. It is still fully visible
        // at 3.64, about half faded at 4 and gone at 4.3.
        room.Run(.14);
        var place = Cake()!.Position;
        // Times the direction, the distance is positive when the cake stands in front of the
        // robot.
        Assert.InRange((place.X - room.Pet.X) * (int)room.Pet.Movement.Direction, 15, 25);
        room.Run(2.4);
        Assert.Equal((place, 1), (Cake()!.Position, Cake()!.Require<Group>().Alpha));
        room.Run(.36);
        Assert.InRange(Cake()!.Require<Group>().Alpha, .35f, .65f);
        room.Run(.3);
        Assert.Null(Cake());

        // The cake hangs on the floor and not on the robot, so it keeps its place when the robot
        // moves on.
        SceneObject? Cake() => room.Floor.Children.FirstOrDefault(child => child.Name == "Cake");
    }

    [Fact]
    public void It_rises_and_comes_back_to_the_floor()
    {
        using var room = new PetRoom(new Gastromech(), luck: .5f);
        room.Pet.GoTo("rise");
        var highest = 0f;
        while (room.Pet.State!.Name == "rise")
        {
            room.Run(PetRoom.Frame);
            highest = Math.Max(highest, room.Pet.Height);
        }
        // Compared without tolerance: a sampled frame must show exactly 100, and the height must
        // be back to 0 in the first frame after "rise".
        Assert.Equal((100, 0), (highest, room.Pet.Height));
    }

    /// <summary>
    /// It turns at 200 only when it looks at the near wall. Luck .25 makes the single tap a zap.
    /// </summary>
    [Theory]
    [InlineData(200, MovementDirection.Right, true)]
    [InlineData(200, MovementDirection.Left, false)]
    [InlineData(100, MovementDirection.Right, false)]
    public void Near_a_wall_it_turns_before_it_zaps(float x, MovementDirection looks, bool turns)
    {
        using var room = new PetRoom(new Gastromech(), luck: .25f);
        (room.Pet.X, room.Pet.Movement.Direction) = (x, looks);
        room.Tap();
        room.Run(.4);
        Assert.Equal(("zap", turns), (room.Pet.State!.Name, room.Pet.Movement.Direction != looks));
    }

    /// <summary>It arrives a little to the right of the middle.</summary>
    [Fact]
    public void It_comes_with_the_longer_way_ahead()
    {
        using var room = new PetRoom(new Gastromech());
        Assert.Equal(MovementDirection.Left, room.Pet.Movement.Direction);
    }

    /// <summary>Also when it was just about to leave the room.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(230)]
    public void Tapped_in_its_race_it_brakes_before_it_does_anything(float x)
    {
        using var room = new PetRoom(new Gastromech(), luck: .25f);
        room.Pet.GoTo("race");
        // Gives it time to pick up speed before it is moved, so that there is something to brake.
        room.Run(.6);
        (room.Pet.X, room.Pet.Movement.Direction) = (x, MovementDirection.Right);
        room.Tap();
        var speed = room.Pet.Movement.Speed;
        while (room.Pet.State!.Name == "race")
        {
            room.Run(PetRoom.Frame);
            // The difference is old speed minus new, so a frame may add up to 30 or take away up
            // to 40. A sudden stop would exceed that.
            Assert.InRange(speed - room.Pet.Movement.Speed, -30, 40);
            speed = room.Pet.Movement.Speed;
        }
        // Even from 230, looking at the wall, it must stand still and be in full view when the
        // trick begins.
        Assert.Equal(("zap", 0f, true), (room.Pet.State.Name, speed, room.Pet.PetIsFullyOnScreen));
    }
}
