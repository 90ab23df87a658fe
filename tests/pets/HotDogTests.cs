/*
 * Checks what the hot dog does by chance, after taps and when left alone. The table goes through
 * PetRoom.AssertStory, while the timed tests drive a PetRoom themselves and read its Story.
 */
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

public sealed class HotDogTests
{
    /// <summary>
    /// The state in the first column isn't part of the expected story, which is cleared after GoTo.
    /// A tap during a bark is kept until idle has been entered: two taps give "idle, fart".
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle", .2f)]
    [InlineData("idle", 0, "get excited, idle", .5f)]
    [InlineData("idle", 0, "sit down, sit, get up, walk, idle", .7f)]
    [InlineData("idle", 0, "walk, idle, walk", .9f)]
    [InlineData("idle", 1, "bark, idle", .9f)]
    [InlineData("idle", 2, "fart, idle", .9f)]
    [InlineData("idle", 4, "fart, idle", .9f)]
    [InlineData("get excited", 1, "bark, idle", .9f)]
    [InlineData("get excited", 2, "fart, idle", .9f)]
    [InlineData("walk", 2, "idle, walk", .9f)]
    [InlineData("sit down", 1, "sit, get up, walk", 0f)]
    [InlineData("sit", 1, "get up, walk", 0f)]
    [InlineData("bark", 2, "idle, fart", .9f)]
    public void It_barks_at_one_tap_and_answers_two_in_its_own_way(string state, int taps, string then, float luck) =>
        PetRoom.AssertStory(new HotDog(), state, taps, then, luck);

    /// <summary>With this luck it is content for 30 s.</summary>
    [Fact]
    public void It_yawns_and_sits_down_when_nobody_cares()
    {
        using var room = new PetRoom(new HotDog(), luck: 0);
        room.Pet.GoTo("idle");
        room.Run(28);
        Assert.DoesNotContain("yawn", room.Story);
        // That makes 38 s, past the 30; SkipWhile drops whatever came before the first yawn.
        room.Run(10);
        Assert.Equal(["yawn", "sit down", "sit"], room.Story.SkipWhile(state => state != "yawn").Take(3));
    }

    /// <summary>
    /// The tap comes at 26 s and the look at 38 s. In idle it is answered and the 30 s start again;
    /// in a walk they run on, so it yawns.
    /// </summary>
    [Theory]
    [InlineData("idle", false)]
    [InlineData("walk", true)]
    public void Only_an_answer_cheers_it_up(string tappedIn, bool yawns)
    {
        using var room = new PetRoom(new HotDog(), luck: 0);
        room.Pet.GoTo("idle");
        room.Run(26);
        room.Pet.GoTo(tappedIn);
        room.Tap();
        room.Run(12);
        Assert.Equal(yawns, room.Story.Contains("yawn"));
    }
}
