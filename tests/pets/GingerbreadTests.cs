/*
 * Checks the gingerbread's answers to taps and its moods when nobody taps, reading both from the
 * states that a PetRoom goes through.
 */
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

public sealed class GingerbreadTests
{
    /// <summary>
    /// Three taps and five have the same effect. A dance is finished before a tap is answered.
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle, idle", 0f)]
    [InlineData("idle", 0, "walk, idle", .9f)]
    [InlineData("idle", 1, "eat button, press out another, idle", 0f)]
    [InlineData("wave", 1, "eat button, press out another, idle", 0f)]
    [InlineData("be angry", 2, "dance, idle", 0f)]
    [InlineData("walk", 3, "cartwheel, walk, idle", 0f)]
    [InlineData("walk", 5, "cartwheel, walk, idle", 0f)]
    [InlineData("dance", 1, "idle, eat button", 0f)]
    public void It_shares_its_fun(string state, int taps, string then, float luck) => PetRoom.AssertStory(new Gingerbread(), state, taps, then, luck);

    [Fact]
    public void Ignored_it_waves_until_it_is_angry_and_then_begins_anew()
    {
        using var room = new PetRoom(new Gingerbread(), luck: 0);
        room.Run(60);
        var moods = room.Story.Where(state => state is "wave" or "be angry").ToList();
        // The fourth mood matters: a wave after the anger shows that the count starts over.
        Assert.Equal(["wave", "wave", "be angry", "wave"], moods.Take(4));
    }
}
