/*
 * Checks the bunny's answers to taps, how often it juggles when left alone, and its vanishing act
 * at a wall. The table goes through PetRoom.AssertStory, while the other tests advance a room and
 * read the pet's state, place and direction.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class ChocolateBunnyTests
{
    /// <summary>
    /// Untapped in idle, luck .1 keeps it idle, .5 seats it and .95 makes it walk. Seated, it just
    /// gets up, whatever the tricks for one or two taps are elsewhere. A tap while it conjures
    /// waits: "idle" comes before "hop away".
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle", .1f)]
    [InlineData("idle", 0, "sit down, sit, get up, idle", .5f)]
    [InlineData("idle", 0, "walk, idle", .95f)]
    [InlineData("idle", 1, "hop away, walk, idle", 0f)]
    [InlineData("walk", 2, "conjure, idle", 0f)]
    [InlineData("juggle", 3, "vanish, walk, idle", 0f)]
    [InlineData("sit", 1, "get up, idle", 0f)]
    [InlineData("sit down", 2, "get up, idle", 0f)]
    [InlineData("conjure", 1, "idle, hop away", 0f)]
    public void It_has_a_trick_for_every_number_of_taps(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new ChocolateBunny(), state, taps, then, luck);

    [Fact]
    public void Left_alone_it_juggles_now_and_then()
    {
        using var room = new PetRoom(new ChocolateBunny());
        var juggling = 0;
        // Looks once per simulated second, so the count divided by 3600 is the share of time spent
        // juggling. The bounds allow 540 to 1440 hits.
        for (var second = 0; second < 3600; second++)
        {
            room.Run(1);
            juggling += room.Pet.State!.Name == "juggle" ? 1 : 0;
        }
        Assert.InRange(juggling / 3600.0, .15, .4);
    }

    /// <summary>It vanishes where it stands, and comes back from the side that it looked at.</summary>
    [Theory]
    [InlineData(200, MovementDirection.Right, false)]
    [InlineData(270, MovementDirection.Right, true)]
    [InlineData(-270, MovementDirection.Right, false)]
    public void Near_a_wall_it_turns_before_it_vanishes(float x, MovementDirection direction, bool turns)
    {
        using var room = new PetRoom(new ChocolateBunny(), luck: 0);
        var bunny = room.Pet;
        bunny.GoTo("idle");
        (bunny.X, bunny.Movement.Direction) = (x, direction);
        room.Tap(3);
        // Long enough for the series of taps to be taken as complete, so that the trick has begun.
        room.Run(.4);
        Assert.Equal(("vanish", turns), (bunny.State!.Name, bunny.Movement.Direction != direction));
        // The place is read in the first frame after the trick. A bunny that still looks right
        // must then be beyond the right wall, and one that turned beyond the left.
        while (bunny.State.Name == "vanish")
            room.Run(PetRoom.Frame);
        Assert.True(turns ? bunny.X < RestaurantBoundaries.LeftWall : bunny.X > RestaurantBoundaries.RightWall);
    }
}
