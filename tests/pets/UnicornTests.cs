/*
 * Checks the unicorn's answers to taps, its rush through the air, its leaps and its sleep on a
 * cloud. Stories go through PetRoom.AssertStory. The other tests follow Height, X and Movement
 * from frame to frame, because a leap or flight has to end at an exact height however long the
 * frames were.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class UnicornTests
{
    /// <summary>
    /// Taps add up differently by state: in a gallop one gives a jump and two a rush, while from a
    /// walk even three give a gallop. A rear is finished first and passes through walk.
    /// </summary>
    [Theory]
    [InlineData("walk", 0, "stand, walk, stand", 0f)]
    [InlineData("walk", 0, "flick hair, walk", .9f)]
    [InlineData("stand", 1, "rear, walk", 0f)]
    [InlineData("flick hair", 2, "gallop, walk", 0f)]
    [InlineData("walk", 3, "gallop, walk", 0f)]
    [InlineData("gallop", 1, "jump, gallop", 0f)]
    [InlineData("gallop", 2, "rush, be sick, walk", 0f)]
    [InlineData("rear", 2, "walk, gallop", 0f)]
    [InlineData("sleep", 3, "lose cloud, fall, land, walk", 0f)]
    [InlineData("jump on cloud", 1, "sleep, lose cloud", 0f)]
    public void It_gallops_flies_and_is_sick_of_it(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new Unicorn(), state, taps, then, luck);

    /// <summary>It lands outside, and is sick where everybody sees it.</summary>
    [Fact]
    public void It_races_ever_faster_over_the_heads_and_comes_back_to_the_floor()
    {
        using var room = new PetRoom(new Unicorn(), luck: 0);
        var unicorn = room.Pet;
        unicorn.GoTo("rush");
        var highest = 0f;
        while (unicorn.State!.Name == "rush")
        {
            highest = Math.Max(highest, unicorn.Height);
            room.Run(PetRoom.Frame);
        }
        // Both heights are exact: the flight neither overshoots 100 nor stops above the floor. The
        // high speed is still there when the rush has just ended, and must be 0 a second later.
        Assert.Equal((100, 0), (highest, unicorn.Height));
        Assert.True(unicorn.Movement.Speed > 1000);
        room.Run(1);
        Assert.Equal(("be sick", true, 0), (unicorn.State.Name, unicorn.PetIsFullyOnScreen, unicorn.Movement.Speed));
    }

    /// <summary>One frame takes a third of a second, at any time of the leap.</summary>
    [Theory]
    [InlineData("jump", 0)]
    [InlineData("jump on cloud", 120)]
    public void After_a_stutter_it_still_lands_where_it_should(string leap, float height)
    {
        using var room = new PetRoom(new Unicorn(), luck: 0);
        var unicorn = room.Pet;
        // Puts the long frame at sixty different moments, from the very start up to 1.18 s after
        // it.
        for (var frames = 0; frames < 60; frames++)
        {
            (unicorn.X, unicorn.Height, unicorn.Movement.Direction) = (0, 0, MovementDirection.Right);
            // Place, height and direction are set back first, since the leap onto the cloud leaves
            // the unicorn 120 units up and further along.
            unicorn.GoTo(leap);
            room.Run(frames * PetRoom.Frame);
            room.Stage.RunFrame(1 / 3.0);
            while (unicorn.State!.Name == leap)
                room.Run(PetRoom.Frame);
            Assert.Equal(height, unicorn.Height);
            if (leap == "jump on cloud")
                Assert.Equal(UnicornCloudController.Ahead, unicorn.X, .01f);
        }
    }

    [Fact]
    public void Left_alone_it_sleeps_on_a_cloud_until_it_is_tapped()
    {
        using var room = new PetRoom(new Unicorn(), luck: 0);
        var unicorn = room.Pet;
        var rests = 0.0;
        while (unicorn.State!.Name != "jump on cloud")
        {
            room.Run(PetRoom.Frame);
            // Collects the time spent in other states than walk. What is left of the whole time is
            // the walking that leads to sleep, about 50 s.
            rests += unicorn.State.Name == "walk" ? 0 : PetRoom.Frame;
        }
        Assert.InRange(room.Stage.Time.Now - rests, 45, 55);
        var start = unicorn.X;
        room.Run(8);
        Assert.Equal(("sleep", 120), (unicorn.State.Name, unicorn.Height));
        // Either direction is possible, hence the absolute distance. The wider tolerance than
        // above allows for the start being read after a frame of the leap.
        Assert.Equal(UnicornCloudController.Ahead, Math.Abs(unicorn.X - start), 5f);
        Assert.InRange(unicorn.X, RestaurantBoundaries.LeftWall + 100, RestaurantBoundaries.RightWall - 100);
        Assert.True(Cloud().IsActive);
        room.Tap();
        room.Run(2);
        Assert.Equal(("land", 0, false), (unicorn.State.Name, unicorn.Height, Cloud().IsActive));

        // The cloud is a grandchild of the pet and stays there when it isn't shown, so its
        // IsActive is asserted and not its absence. Single fails if there is none or more than
        // one.
        SceneObject Cloud() => unicorn.Owner.Children.SelectMany(child => child.Children).Single(child => child.Name == "Cloud");
    }
}
