/*
 * Checks the fruit dragon's tricks, its turn away from a wall, its flight and its treasure run.
 * The table compares whole chains of states, and the other tests step a PetRoom and watch the
 * dragon's place and state. Room.Tap moves time on as well, which two of the loops rely on: one
 * uses it in place of a frame, the other has nothing else to advance it.
 */
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class FruitDragonTests
{
    /// <summary>
    /// Untapped in idle, luck 0 leads to a treasure, .2 to plain flight, .35 to a twirl and .5 to
    /// more idling. A tap breaks off "fly about" at once, but a twirl or tumble ends in "idle"
    /// before the answer comes.
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "fly about, bring treasure, fly about", 0f)]
    [InlineData("idle", 0, "fly about, idle, fly about", .2f)]
    [InlineData("idle", 0, "twirl, idle", .35f)]
    [InlineData("idle", 0, "idle, idle", .5f)]
    [InlineData("idle", 1, "breathe fire, idle", .5f)]
    [InlineData("idle", 2, "balance, idle", .2f)]
    [InlineData("fly about", 3, "tumble, idle", .9f)]
    [InlineData("fly about", 1, "breathe fire, idle", .5f)]
    [InlineData("tumble", 1, "idle, breathe fire", .5f)]
    [InlineData("twirl", 2, "idle, tumble", .5f)]
    public void It_breathes_fire_for_one_tap_and_shows_a_trick_for_more(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new FruitDragon(), state, taps, then, luck);

    /// <summary>
    /// At 220 it must end up looking left, whether it has to turn for that or not. At 100 there is
    /// room ahead, so it keeps its direction.
    /// </summary>
    [Theory]
    [InlineData(220, MovementDirection.Right, MovementDirection.Left)]
    [InlineData(220, MovementDirection.Left, MovementDirection.Left)]
    [InlineData(100, MovementDirection.Right, MovementDirection.Right)]
    public void It_never_breathes_fire_at_a_wall(float x, MovementDirection looks, MovementDirection turnsTo)
    {
        using var room = new PetRoom(new FruitDragon());
        (room.Pet.X, room.Pet.Movement.Direction) = (x, looks);
        room.Tap();
        room.Run(.4);
        Assert.Equal(("breathe fire", turnsTo), (room.Pet.State!.Name, room.Pet.Movement.Direction));
    }

    /// <summary>Also when a tap surprises it in full flight.</summary>
    [Fact]
    public void It_needs_a_moment_to_get_fast_and_to_stop()
    {
        using var room = new PetRoom(new FruitDragon(), luck: .2f);
        var dragon = room.Pet;
        dragon.X = -150;
        dragon.GoTo("fly about");
        var (fastest, last) = (0f, 0f);
        for (var frame = 0; frame < 80; frame++)
        {
            var before = dragon.X;
            // The tap stands in for this frame's Run, so its movement is divided by the same
            // length of time as the others.
            if (frame == 20)
                room.Tap();
            else
                room.Run(PetRoom.Frame);
            var speed = (dragon.X - before) / (float)PetRoom.Frame;
            // Speed may change by 30 at most from frame to frame, so reaching 300 takes at least
            // ten frames, and so does stopping. The last speed must be exactly 0, which shows that
            // the braking ended within the 80 frames.
            Assert.InRange(speed - last, -30, 30);
            (fastest, last) = (Math.Max(fastest, speed), speed);
        }
        Assert.Equal(("breathe fire", 300f, 0f), (dragon.State!.Name, MathF.Round(fastest), last));
    }

    /// <summary>A treasure is carried past the whole room, in one go, and taps don't make the dragon drop it.</summary>
    [Fact]
    public void It_carries_a_treasure_from_wall_to_wall()
    {
        using var room = new PetRoom(new FruitDragon(), luck: 0);
        var dragon = room.Pet;
        var (from, wasSeen) = (0f, false);
        // Subscribed before the waiting loop, so that the place where the treasure run begins is
        // caught on entry. Other states leave the value alone.
        dragon.StateEntered += state => from = state.Name == "bring treasure" ? dragon.X : from;
        while (dragon.State!.Name != "bring treasure")
            room.Run(PetRoom.Frame);
        Assert.True(dragon.PetIsFullyOutOfScreen);
        while (dragon.State.Name == "bring treasure")
        {
            wasSeen |= dragon.PetIsFullyOnScreen;
            // Both tries to interrupt the run and lets time pass; without it this loop wouldn't
            // end.
            room.Tap();
        }
        Assert.Equal(("fly about", true, true), (dragon.State.Name, wasSeen, dragon.PetIsFullyOutOfScreen));
        // Opposite signs mean opposite sides of the room: it went in on one and came out on the
        // other.
        Assert.NotEqual(Math.Sign(from), Math.Sign(dragon.X));
    }
}
