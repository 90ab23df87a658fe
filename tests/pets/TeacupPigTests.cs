/*
 * Checks the pig's answers to taps, its sleep when left alone and the pace of its steps.
 * PetRoom.AssertStory compares the stories; the other tests count the pig's child objects or the
 * "step" events of its RigPlayer.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

public sealed class TeacupPigTests
{
    /// <summary>
    /// A tap while it falls over or lies down waits: the pig first gets to idle or to sleep, and
    /// answers from there.
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle", .6f)]
    [InlineData("idle", 0, "sit, idle", .75f)]
    [InlineData("idle", 0, "walk, idle", .9f)]
    [InlineData("idle", 1, "fall over, idle", 0f)]
    [InlineData("sit", 1, "fall over, idle", 0f)]
    [InlineData("walk", 2, "fetch ball, play ball, walk, idle", 0f)]
    [InlineData("idle", 3, "fetch ball, play ball, walk, idle", 0f)]
    [InlineData("fall over", 2, "idle, fetch ball", 0f)]
    [InlineData("lie down", 1, "sleep, wake up", 0f)]
    [InlineData("sleep", 1, "wake up, walk, idle", 0f)]
    public void It_falls_over_or_fetches_its_ball(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new TeacupPig(), state, taps, then, luck);

    /// <summary>It would sleep after 30 seconds; the last tap was 20 seconds after the first one.</summary>
    [Fact]
    public void Left_alone_it_sleeps_and_dreams_until_it_is_tapped()
    {
        using var room = new PetRoom(new TeacupPig(), luck: 0);
        room.Run(20);
        room.Tap();
        // That is 45 s in all but only 25 since the tap, so it is still awake. After 15 more it
        // has been alone for 40.
        room.Run(25);
        Assert.DoesNotContain("lie down", room.Story);
        room.Run(15);
        // The one child is there only during sleep, and must be gone again a second after the tap.
        Assert.Equal(("sleep", 1), (room.Pet.State!.Name, room.Pet.Owner.Children.Count));
        room.Tap();
        room.Run(1);
        Assert.Equal(("wake up", 0), (room.Pet.State.Name, room.Pet.Owner.Children.Count));
    }

    /// <summary>Its hoofs keep up with it.</summary>
    [Fact]
    public void It_steps_faster_when_it_runs()
    {
        using var room = new PetRoom(new TeacupPig(), luck: 0);
        double StepsIn(string state)
        {
            var steps = 0;
            // The handler stays attached after the call, but each call counts in a variable of its
            // own, so the second count doesn't spoil the first.
            room.Pet.Owner.Require<RigPlayer>().Happened += told => steps += told.Name == "step" ? 1 : 0;
            room.Pet.X = -200;
            room.Pet.GoTo(state);
            room.Run(2);
            return steps;
        }
        // The counts are doubles so that the division keeps its fraction: 6 steps to 4 give 1.5,
        // where whole numbers would give 1.
        var (walking, running) = (StepsIn("walk"), StepsIn("fetch ball"));
        Assert.InRange(running / walking, 1.3, 1.7);
    }
}
