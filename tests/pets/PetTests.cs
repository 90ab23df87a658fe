using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

/// <summary>What holds for each pet. What one alone does stands in a table of its own.</summary>
public sealed class PetTests
{
    public static TheoryData<string> All => [.. PetTemplates.All.Keys];

    /// <summary>Tapped now and then, it does everything it knows within some hours, and always goes on.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void It_lives_on_and_comes_back(string name)
    {
        using var room = new PetRoom(PetTemplates.All[name]());
        var (pet, chance) = (room.Pet, new Random(7));
        var (untilTap, sameFor, outsideFor, fewest, most) = (10.0, 0.0, 0.0, int.MaxValue, 0);
        for (var second = 0; second < 3600; second++)
        {
            if (--untilTap <= 0)
            {
                room.Tap(chance.Next(1, 4));
                untilTap = chance.Next(1, second / 600 % 2 == 0 ? 15 : 120);
            }
            var before = pet.State;
            var entered = room.Story.Count;
            room.Run(1);
            sameFor = pet.State == before && room.Story.Count == entered ? sameFor + 1 : 0;
            outsideFor = pet.PetIsFullyOutOfScreen ? outsideFor + 1 : 0;
            Assert.True(sameFor < 150, $"stuck: {pet.State?.Name}");
            Assert.True(outsideFor < 60, $"lost outside: {pet.State?.Name}");
            var objects = room.Stage.AllRoots().Sum(Count);
            if (second < 900)
                fewest = Math.Min(fewest, objects);
            most = Math.Max(most, objects);
        }
        Assert.True(most < fewest + 20, $"{fewest} objects became {most}");
        Assert.Empty(pet.States.Keys.Except(room.Story));
    }

    /// <summary>What its table names exists, and no clip was drawn for nothing.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Its_table_is_whole(string name)
    {
        using var room = new PetRoom(PetTemplates.All[name]());
        var states = room.Pet.States;
        Assert.Empty(states.Values.SelectMany(state => state.Followers).Except(states.Keys));
        Assert.Empty(states.Values.Select(state => state.Clip).Except(room.Pet.Owner.Require<RigDrawing>().Rig.Clips.Keys));
    }

    /// <summary>
    /// Whatever it does just then, and also between two things: a tap changes what follows, compared with the same life without it.
    /// It may come to the end of a trick first, and back into the room.
    /// </summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Each_tap_is_answered(string name)
    {
        const int Patience = 1500;
        var missed = new List<string>();
        foreach (var state in PetTemplates.All[name]().States.Keys)
        {
            var untapped = Live(state, tapAt: -1).Take(Patience).ToList();
            var end = Math.Min(untapped.FindIndex(moment => moment != untapped[0]) is var next and > 0 ? next : Patience, 200);
            foreach (var tapAt in new[] { 1, end / 2, end - 12, end - 3 }.Where(frame => frame > 0))
            {
                if (Live(state, tapAt).Take(Patience).SequenceEqual(untapped))
                    missed.Add($"{state} at {tapAt * PetRoom.Frame:0.00} s of {end * PetRoom.Frame:0.00}");
            }
        }
        Assert.Empty(missed);

        // What there is to see in each frame. That somebody cares has effects of its own, which don't count.
        IEnumerable<(int States, int Objects)> Live(string state, int tapAt)
        {
            using var room = new PetRoom(PetTemplates.All[name](), luck: .5f);
            room.Pet.GoTo(state);
            for (var frame = 0; ; frame++)
            {
                room.Pet.TimeWithoutTaps = 0;
                if (frame == tapAt)
                    room.Tap();
                else
                    room.Run(PetRoom.Frame);
                yield return (room.Story.Count, room.Stage.AllRoots().Sum(CountActive));
            }
        }
    }

    private static int CountActive(SceneObject one) => one.IsActive ? 1 + one.Children.Sum(CountActive) : 0;

    private static int Count(SceneObject one) => 1 + one.Children.Sum(Count);
}
