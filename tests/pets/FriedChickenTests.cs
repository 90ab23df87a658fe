/*
 * Checks the hen's states and the eggs it loses. More than one tap makes it crow, which the table
 * covers, whereas a single tap shows as an egg and is tested apart. An egg is looked for in two
 * places: as a part of the hen's rig while she carries it, and as a FriedEgg on the stage once she
 * has lost it.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class FriedChickenTests
{
    /// <summary>
    /// In idle, luck .6 starts a walk and .4 the long listening round. A crow in progress isn't cut
    /// short by two more taps: it goes to "stand" first and then crows again.
    /// </summary>
    [Theory]
    [InlineData("stand", 0, "idle, idle, idle", 0f)]
    [InlineData("idle", 0, "walk, stop, bend down", .6f)]
    [InlineData("idle", 0, "listen, look ahead, stare ahead, look back, stare back, look up, stare up, calm down, walk", .4f)]
    [InlineData("bend down", 0, "find food, peck, chew, find more, straighten up, stand", .9f)]
    [InlineData("bend down", 0, "find food, scratch, find more, scratch", 0f)]
    [InlineData("idle", 2, "crow, stand, idle", 0f)]
    [InlineData("peck", 3, "crow, stand, idle", 0f)]
    [InlineData("crow", 2, "stand, crow", 0f)]
    public void It_listens_pecks_and_crows(string state, int taps, string then, float luck) => PetRoom.AssertStory(new FriedChicken(), state, taps, then, luck);

    /// <summary>Whoever looks to the right loses it to the left.</summary>
    [Theory]
    [InlineData(MovementDirection.Right, 0f, 40, 140)]
    [InlineData(MovementDirection.Right, .99f, 160, 300)]
    [InlineData(MovementDirection.Left, .99f, -300, -160)]
    public void A_tap_costs_it_an_egg_that_breaks_behind_it(MovementDirection direction, float luck, float nearest, float farthest)
    {
        using var room = new PetRoom(new FriedChicken(), luck);
        var hen = room.Pet;
        hen.GoTo("find food");
        hen.Movement.Direction = direction;
        room.Tap();
        room.Run(.4);
        var egg = Assert.Single(Eggs(room));
        // A greater Y is higher up, so the egg is still falling and whole here. Later it must lie
        // exactly at floor height, broken and without any turn.
        Assert.Equal((false, true), (egg.IsBroken, egg.Owner.Position.Y > room.Floor.Position.Y));
        room.Run(1.2);
        Assert.Equal((true, room.Floor.Position.Y, 0), (egg.IsBroken, egg.Owner.Position.Y, egg.Owner.LocalTurn));
        // Positive means that the egg lies to the left of the hen. More luck throws it farther: 40
        // to 140 at luck 0, 160 to 300 at .99.
        Assert.InRange(hen.X - egg.Owner.Position.X, nearest, farthest);
        room.Run(2.3);
        // About 3.9 seconds after the tap the egg is half faded, and half a second later it must
        // have left the stage.
        Assert.InRange(egg.Owner.Require<PictureDrawing>().Alpha, .1f, .9f);
        room.Run(.5);
        Assert.Empty(Eggs(room));
    }

    [Fact]
    public void It_has_another_egg_after_two_seconds_or_a_crow()
    {
        using var room = new PetRoom(new FriedChicken(), luck: 0);
        bool CarriesEgg() => room.Pet.Owner.Require<RigDrawing>().Parts().Any(part => part.Name == "egg");
        void TapAndWait(int taps, double seconds)
        {
            room.Tap(taps);
            room.Run(seconds);
        }
        TapAndWait(1, .4);
        Assert.False(CarriesEgg());
        // The rig shows no egg at this second tap, and yet two lie on the stage afterwards. The
        // hen still carries none 1.9 seconds after it, but has one again at 2.4.
        TapAndWait(1, 1.9);
        Assert.Equal((false, 2), (CarriesEgg(), Eggs(room).Count));
        room.Run(.5);
        Assert.True(CarriesEgg());
        TapAndWait(1, .4);
        TapAndWait(2, 1.5);
        Assert.Equal(("crow", false), (room.Pet.State!.Name, CarriesEgg()));
        room.Run(3);
        Assert.True(CarriesEgg());
    }

    /// <summary>
    /// Searches under every root of the stage, so it finds an egg wherever it hangs. Broken ones
    /// count until they are removed.
    /// </summary>
    private static List<FriedEgg> Eggs(PetRoom room) => [.. room.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<FriedEgg>())];
}
