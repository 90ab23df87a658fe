/*
 * Plays the panda's states in a PetRoom, where simulated time passes through Run and the luck
 * passed in decides between possible actions. The table checks which states follow a start state
 * and a number of taps. The other tests run the room themselves, one to time its falling asleep
 * and one to follow its roll back from the wall.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class BrowniePandaTests
{
    /// <summary>
    /// Untapped in idle, luck .5 lets it idle on, .75 excites it and .9 sends it walking. Asleep,
    /// it answers a tap by waking, and a meal is finished first: two taps during "eat" still lead
    /// to "sleep" and then "wake up".
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle", .5f)]
    [InlineData("idle", 0, "get excited, idle", .75f)]
    [InlineData("idle", 0, "walk", .9f)]
    [InlineData("walk", 0, "walk, roll, uncurl, idle", .5f)]
    [InlineData("walk", 0, "idle", .6f)]
    [InlineData("fall", 0, "sleep there, sleep there", .5f)]
    [InlineData("idle", 1, "sit down, ask for food, nod off, sleep, sleep", .5f)]
    [InlineData("walk", 1, "sit down, ask for food", .2f)]
    [InlineData("idle", 2, "drive, idle", 0f)]
    [InlineData("walk", 5, "strike, idle", .6f)]
    [InlineData("ask for food", 1, "be delighted, eat, sleep, sleep", .5f)]
    [InlineData("sleep", 1, "wake up, idle", .5f)]
    [InlineData("sleep there", 3, "get up, idle", .5f)]
    [InlineData("eat", 2, "sleep, wake up", .5f)]
    public void It_eats_with_one_friend_shows_off_for_two_taps_and_sleeps_in_between(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new BrowniePanda(), state, taps, then, luck);

    [Fact]
    public void Left_alone_it_falls_asleep()
    {
        using var room = new PetRoom(new BrowniePanda(), luck: .5f);
        room.Run(58);
        Assert.DoesNotContain("yawn", room.Story);
        // This makes 65 seconds in all, so the yawn and the falling asleep both fit into the last
        // seven.
        room.Run(7);
        Assert.Equal("sleep", room.Pet.State!.Name);
    }

    /// <summary>It comes to rest at its goal in the middle half of the room, or less than a turn behind.</summary>
    [Theory]
    [InlineData(MovementDirection.Right, 0f)]
    [InlineData(MovementDirection.Right, .99f)]
    [InlineData(MovementDirection.Left, .5f)]
    public void Once_it_has_walked_out_of_sight_it_rolls_home(MovementDirection lookingTo, float luck)
    {
        using var room = new PetRoom(new BrowniePanda(), luck);
        var panda = room.Pet;
        panda.GoTo("walk");
        panda.Movement.Direction = lookingTo;
        // The direction serves as a sign here, which puts the panda close to the wall it looks at,
        // with little way left before it is out of sight.
        panda.X = (RestaurantBoundaries.RightWall - panda.Width / 2 - 5) * (int)lookingTo;
        room.Run(3);
        Assert.Equal("roll", panda.State!.Name);
        // Steps by single frames to catch the panda where the roll ends. The limit of 60 seconds
        // lets an endless roll fail below instead of hanging the test.
        for (var second = 0.0; second < 60 && panda.State.Name == "roll"; second += PetRoom.Frame)
            room.Run(PetRoom.Frame);
        Assert.Equal("uncurl", panda.State.Name);
        var goal = RestaurantBoundaries.LeftWall / 2 + luck * RestaurantBoundaries.RightWall;
        // Times the direction, a positive distance means that it stopped short of the goal,
        // whichever way it rolled.
        Assert.InRange((goal - panda.X) * (int)lookingTo, -5, 215);
    }
}
