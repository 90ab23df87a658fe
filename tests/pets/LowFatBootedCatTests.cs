/*
 * Checks the cat's answers to taps, its choices by chance and its pose when nobody taps. The
 * stories are compared by PetRoom.AssertStory; the pose is timed in a room of its own.
 */
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

public sealed class LowFatBootedCatTests
{
    /// <summary>
    /// Some tricks are finished before the answer: dance and espada pass through stand first,
    /// whereas a tap during a bow leads straight to swarm.
    /// </summary>
    [Theory]
    [InlineData("stand", 0, "idle, idle, idle", .3f)]
    [InlineData("idle", 0, "dance, stand, idle", .45f)]
    [InlineData("idle", 0, "tip hat, stand, idle", .6f)]
    [InlineData("idle", 0, "walk, stand, idle", .8f)]
    [InlineData("idle", 1, "bow, stand, idle", 0f)]
    [InlineData("idle", 2, "swarm, stand, idle", 0f)]
    [InlineData("idle", 3, "espada, stand, idle", .9f)]
    [InlineData("walk", 1, "bow, stand, idle", 0f)]
    [InlineData("pose", 1, "bow, stand, idle", 0f)]
    [InlineData("bow", 1, "swarm, stand, idle", 0f)]
    [InlineData("dance", 2, "stand, swarm", 0f)]
    [InlineData("espada", 1, "stand, bow", 0f)]
    public void It_bows_when_greeted_and_fences_when_challenged(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new LowFatBootedCat(), state, taps, then, luck);

    [Fact]
    public void It_poses_after_a_while_without_taps()
    {
        using var room = new PetRoom(new LowFatBootedCat(), luck: .2f);
        room.Run(15);
        Assert.DoesNotContain("pose", room.Story);
        // The count at 20 s must be exactly one, so a pose that is missing fails as well as one
        // that is repeated.
        room.Run(5);
        Assert.Equal(1, room.Story.Count(state => state == "pose"));
    }
}
