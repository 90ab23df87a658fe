/*
 * Checks the nutcracker's answers to taps, the rhythm of his march, his dance when left alone and
 * his way back into the room. The table uses PetRoom.AssertStory; the other tests run a room frame
 * by frame where the exact moment matters, and read his X or the last entry of Story.
 */
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class NutcrackerTests
{
    /// <summary>
    /// No luck is given, so each draw is the .5 that AssertStory has by default.
    /// </summary>
    [Theory]
    [InlineData("idle", 0, "idle, idle")]
    [InlineData("idle", 1, "talk, salute, idle")]
    [InlineData("idle", 2, "march, dance back, idle")]
    [InlineData("idle", 3, "march, dance back, idle")]
    [InlineData("talk", 1, "march, dance back, idle")]
    [InlineData("salute", 2, "march, dance back, idle")]
    [InlineData("march", 1, "leap, march, dance back, idle")]
    [InlineData("leap", 1, "march, leap, march")]
    [InlineData("dance kalinka", 2, "idle, march")]
    public void He_answers_one_tap_and_marches_off_after_more(string state, int taps, string then) =>
        PetRoom.AssertStory(new Nutcracker(), state, taps, then);

    /// <summary>Each step of half a second takes him 26 units ahead, after he has stood on one leg.</summary>
    [Fact]
    public void He_marches_step_by_step()
    {
        using var room = new PetRoom(new Nutcracker());
        var nutcracker = room.Pet;
        nutcracker.GoTo("leap");
        // Going frame by frame finds the first frame after the leap, from which the times below
        // are measured.
        while (nutcracker.State!.Name == "leap")
            room.Run(PetRoom.Frame);
        var start = nutcracker.X;
        // Three tenths of a second lie within the stand on one leg, so X must be exactly the same.
        // At .54 s one step is done, and at about .79 s he stands again.
        room.Run(.3);
        Assert.Equal(start, nutcracker.X);
        room.Run(.24);
        var step = nutcracker.X - start;
        Assert.InRange(step, 20, 30);
        room.Run(.25);
        Assert.Equal(step, nutcracker.X - start);
    }

    /// <summary>On a real screen no frame is as long as the last one.</summary>
    [Fact]
    public void He_never_glides_on_a_standing_foot()
    {
        using var room = new PetRoom(new Nutcracker());
        var (nutcracker, chance, gliding) = (room.Pet, new Random(3), 0.0);
        for (var march = 0; march < 20; march++)
        {
            // Each march starts from the middle, so that earlier ones don't decide how much room
            // he has.
            nutcracker.GoTo("idle");
            nutcracker.X = 0;
            room.Tap(2);
            for (var second = 0.0; second < 5;)
            {
                var (frame, from) = (.012 + .01 * chance.NextDouble(), nutcracker.X);
                // The stage is run directly because room.Run knows only frames of one length.
                room.Stage.RunFrame(frame);
                second += frame;
                // Adds up the time of successive frames in which X changed; one frame without
                // movement sets it to zero. With frames of .017 s, 14 in a row make .238 and pass,
                // 15 make .255 and fail.
                gliding = nutcracker.X == from ? 0 : gliding + frame;
                Assert.InRange(gliding, 0, .25);
            }
        }
    }

    /// <summary>After a minute, if chance has it so. A dance back in begins the minute anew.</summary>
    [Fact]
    public void Left_alone_he_dances()
    {
        using var room = new PetRoom(new Nutcracker(), luck: .5f);
        room.Run(40);
        room.Tap(2);
        while (room.Story[^1] != "dance back")
            room.Run(PetRoom.Frame);
        while (room.Story[^1] != "idle")
            room.Run(PetRoom.Frame);
        Assert.True(room.Pet.PetIsFullyOnScreen);
        // Had the 40 s from before the march still counted, he would dance during these 58 s. The
        // next three seconds take him past the minute.
        room.Run(58);
        Assert.Equal("idle", room.Story[^1]);
        room.Run(3);
        Assert.Equal("dance kalinka", room.Story[^1]);
    }

    /// <summary>The place that he has chosen isn't there any more.</summary>
    [Fact]
    public void A_narrower_window_lets_him_dance_back_into_sight()
    {
        using var room = new PetRoom(new Nutcracker(), luck: .99f);
        room.Stage.Screen.Resize(852, 1136);
        (room.Pet.X, room.Pet.Movement.Direction) = (-300, MovementDirection.Left);
        room.Pet.GoTo("march");
        while (room.Story[^1] != "dance back")
            room.Run(PetRoom.Frame);
        // The window shrinks only after the dance back has begun, when his place is already chosen
        // for the wide one.
        room.Stage.Screen.Resize(522, 1136);
        while (room.Story[^1] == "dance back")
            room.Run(PetRoom.Frame);
        Assert.True(room.Pet.PetIsFullyOnScreen);
    }
}
