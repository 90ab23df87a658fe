/*
 * Checks the puppet's answers to taps, its backward way into the room, the reach of its long nose,
 * where it stops and what its face does. The table compares stories through PetRoom.AssertStory.
 * The other tests put the puppet into a state with GoTo, wait for the next one and then look at
 * its place, its direction, its drawn parts or its animator.
 */
using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Tests.Pets;

public sealed class PuppetTests
{
    /// <summary>
    /// The "…" stands for a state that doesn't come within two minutes: the long nose stays until
    /// somebody taps.
    /// </summary>
    [Theory]
    [InlineData("walk", 0, "stand, stand, stand")]
    [InlineData("walk", 2, "stand, jump")]
    [InlineData("stand", 1, "grow nose, long nose, …")]
    [InlineData("stand", 2, "jump, walk, stand")]
    [InlineData("scratch", 3, "jump, walk")]
    [InlineData("lean", 2, "stand, jump")]
    [InlineData("grow nose", 2, "long nose, hide nose")]
    [InlineData("long nose", 1, "hide nose, stand, stand")]
    [InlineData("long nose", 2, "hide nose, jump, walk")]
    [InlineData("jump", 1, "walk, stand")]
    [InlineData("walk back", 0, "walk, stand")]
    [InlineData("walk back", 1, "stop, stand")]
    [InlineData("walk back with hat", 1, "let go of hat, stand")]
    [InlineData("stop", 1, "grow nose, long nose")]
    public void One_tap_makes_its_nose_grow_and_two_make_it_jump(string state, int taps, string then) =>
        PetRoom.AssertStory(new Puppet(), state, taps, then, luck: .2f);

    [Fact]
    public void It_comes_back_backwards_but_not_twice_in_a_row()
    {
        using var room = new PetRoom(new Puppet(), luck: .5f);
        var puppet = room.Pet;
        // Starts at the wall so that five seconds are enough to leave the room and begin the way
        // back.
        void LeaveToTheRight()
        {
            puppet.X = RestaurantBoundaries.RightWall;
            puppet.GoTo("walk");
            room.Run(5);
        }
        LeaveToTheRight();
        Assert.Equal("walk back with hat", puppet.State!.Name);
        // It crosses the room from right to left while its direction stays Right, and so ends
        // beyond the left wall, from where it walks in forwards.
        while (puppet.State!.Name != "walk")
        {
            Assert.Equal(MovementDirection.Right, puppet.Movement.Direction);
            room.Run(PetRoom.Frame);
        }
        Assert.True(puppet.X < RestaurantBoundaries.LeftWall);
        Assert.Equal(MovementDirection.Right, puppet.Movement.Direction);
        LeaveToTheRight();
        // The second time it simply turns round and walks in to the left.
        Assert.Equal(("walk", MovementDirection.Left), (puppet.State!.Name, puppet.Movement.Direction));
    }

    /// <summary>The nose is as long again as the puppet is wide; below it, taps go past.</summary>
    [Theory]
    [InlineData(0, "hide nose")]
    [InlineData(-40, "long nose")]
    public void Its_grown_nose_is_hidden_by_a_tap_on_its_tip(float below, string then)
    {
        using var room = new PetRoom(new Puppet(), luck: .2f);
        room.Pet.GoTo("grow nose");
        while (room.Pet.State!.Name != "long nose")
            room.Run(PetRoom.Frame);
        room.Run(.5);
        var parts = room.Pet.Owner.Require<RigDrawing>().Parts();
        // The tip is taken to be the part whose centre lies furthest to the right.
        var tip = parts.Select(part => Vector2.Transform(part.Picture.Size / 2, part.Place)).MaxBy(place => place.X);
        // Makes sure that the tip is beyond the body's half width; otherwise the tap would prove
        // nothing about the nose.
        Assert.True(tip.X > room.Pet.Width / 2);
        // PetRoom.Tap hits only the middle of the body, so the finger is pressed here by hand. The
        // answer must be there after a single frame, without waiting for more taps.
        room.Stage.Fingers.Press(room.Stage.Screen.MainCamera!.ToScreen(Vector2.Transform(tip + new Vector2(0, below), room.Pet.Owner.Matrix)));
        room.Run(PetRoom.Frame);
        Assert.Equal(then, room.Pet.State.Name);
    }

    [Fact]
    public void It_stops_where_it_has_room_to_lean()
    {
        // Real chance with forty seeds gives different stopping places. The bounds leave 80 units
        // on either side of a room of 640.
        for (var seed = 0; seed < 40; seed++)
        {
            using var room = new PetRoom(new Puppet(), seed: seed);
            while (room.Pet.State!.Name != "stand")
                room.Run(PetRoom.Frame);
            Assert.InRange(room.Pet.X, -240, 240);
        }
    }

    [Theory]
    [InlineData("stand", "Eye", "Smile")]
    [InlineData("long nose", "Eye", "Smile")]
    [InlineData("scratch", "Calm", "Calm")]
    public void It_blinks_and_smiles_by_chance_unless_it_scratches(string state, string eyes, string mouth)
    {
        using var room = new PetRoom(new Puppet(), luck: 0);
        // Two seconds of scratching give each case the same face to start from. With luck 0 eyes
        // and mouth then move within a tenth of a second, except where it goes on scratching.
        room.Pet.GoTo("scratch");
        room.Run(2);
        room.Pet.GoTo(state);
        room.Run(.1);
        var animator = room.Pet.Owner.Require<Animator>();
        // Layer 2 of the animator holds the eyes and layer 3 the mouth.
        Assert.Equal((eyes, mouth), (animator.State(2), animator.State(3)));
    }
}
