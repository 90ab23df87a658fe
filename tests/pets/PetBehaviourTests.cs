/*
 * Tries the building blocks of pet behaviour one at a time: series of taps, lengths of states,
 * walks, flights and whims. Each test builds a "first" state, gives it to a Stray in a PetRoom,
 * lets time pass and looks at which state the pet is in. Times are chosen just before and just
 * after a limit, so a change of the clip's length or of the tap window upsets them.
 */
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Tests.Pets;

/// <summary>What the words mean from which pets are made, tried on a stray.</summary>
public sealed class PetBehaviourTests
{
    /// <summary>
    /// A choice that names no state.
    /// </summary>
    private static readonly Next Stay = new(() => null);

    /// <summary>Looks like the cat, whose idle clip takes 2.6 s and whose steps take 0.7.</summary>
    private sealed class Stray : PetController
    {
        public Stray(PetState first, Whim? whim = null) : base("LowFatBootedCat", start: "first")
        {
            Whim = whim;
            // "one" and "two" follow themselves, so a pet that has got there stays, and its state
            // can still be asserted some time later.
            States = new() { ["first"] = first, ["one"] = Play("idle").Then("one"), ["two"] = Play("idle").Then("two"), ["walk"] = Walk("movement", boundOffset: 0).Then("one") };
        }

        /// <summary>
        /// Static, because a test needs the state before there is a Stray to give it to.
        /// </summary>
        public static PetState Plays(string clip = "idle") => Play(clip);

        public static PetState Walks(float offset) => Walk("movement", offset);

        public static PetState Runs(float offset) => RunOutOfScreen("movement", offset);
    }

    /// <summary>The times are those of single taps, in hundredths of a second.</summary>
    [Theory]
    [InlineData("one", 1, 0)]
    [InlineData("two", 2, 0, 10)]
    [InlineData("two", 2, 0, 4, 8, 12, 28)]
    [InlineData("one", 1, 0, 34)]
    public void Taps_within_three_tenths_of_the_first_count_together(string state, int told, params int[] times)
    {
        using var reports = new Reports();
        using var room = new PetRoom(new Stray(Stray.Plays().Taps("one", "two").Then("first")));
        // Each pass lasts one frame, two hundredths, whether it taps or not, because Tap runs a
        // frame too. The tap at 28 still belongs to the series begun at 0; the one at 34 comes
        // after the answer and changes nothing.
        for (var time = 0; time < 60; time += 2)
        {
            if (times.Contains(time))
                room.Tap();
            else
                room.Run(PetRoom.Frame);
        }
        Assert.Equal(state, room.Pet.State!.Name);
        // Exactly one report is expected for a series. Its number stops at the number of answers:
        // five taps with two answers are told as 2.
        Assert.Equal([$"GameLoop:PetIteraction:LowFatBootedCat:{told}"], reports.Events.OfType<GameLoopPetInteractionAnalyticsEvent>().Select(one => one.EventName));
    }

    /// <summary>Three clicks with a mouse take longer.</summary>
    [Fact]
    public void Where_three_taps_have_an_answer_each_may_come_three_tenths_after_the_last()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().Taps("one", "two", "walk").Then("first")));
        // Each click takes .26 s with its frame, so the third comes at .52 s, long after three
        // tenths from the first. The series stays open until .82 s: at .78 s nothing has happened,
        // at .88 s the pet walks.
        for (var click = 0; click < 3; click++)
        {
            room.Tap();
            room.Run(.24);
        }
        Assert.Equal("first", room.Pet.State!.Name);
        room.Run(.1);
        Assert.Equal("walk", room.Story[1]);
    }

    [Fact]
    public void A_series_waits_while_the_game_sleeps()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().Taps("one").Then("first")));
        // Frames go on, but the pet's clock gives a delta of 0. The tap is kept, and its three
        // tenths pass only after waking.
        room.Clock.Sleeps = true;
        room.Tap();
        room.Run(1);
        Assert.Equal("first", room.Pet.State!.Name);
        room.Clock.Sleeps = false;
        room.Run(.4);
        Assert.Equal("one", room.Pet.State.Name);
    }

    [Fact]
    public void Who_is_half_outside_hears_no_taps()
    {
        // The long duration keeps the pet in "first" while it goes out past the wall and comes
        // back. The second tap shows that the same state does listen once the pet is fully in
        // sight.
        using var room = new PetRoom(new Stray(Stray.Walks(80).For(60, 60).Taps("one").Then("first")));
        while (room.Pet.PetIsFullyOnScreen)
            room.Run(PetRoom.Frame);
        room.Tap();
        room.Run(.4);
        Assert.Equal("first", room.Pet.State!.Name);
        while (!room.Pet.PetIsFullyOnScreen)
            room.Run(PetRoom.Frame);
        room.Tap();
        room.Run(.4);
        Assert.Equal("one", room.Pet.State.Name);
    }

    [Fact]
    public void A_clip_is_played_to_its_end_before_a_remembered_tap_is_answered()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().TapsAfterClip("one", "two").Then("first")));
        room.Tap(2);
        // With the taps this is about 2.44 s, just short of the clip's 2.6.
        room.Run(2.4);
        Assert.Equal("first", room.Pet.State!.Name);
        room.Run(.3);
        Assert.Equal("two", room.Pet.State.Name);
        room.Pet.GoTo("first");
        // A whole clip passes again without a tap. Staying in "first" shows that the two
        // remembered taps were used up by their answer.
        room.Run(2.8);
        Assert.Equal("first", room.Pet.State.Name);
    }

    /// <summary>The clip ends at 2.6 s; taps 0.2 s apart keep the pet waiting.</summary>
    [Fact]
    public void Who_waits_for_the_end_of_the_tapping_does_nothing_else_before()
    {
        using var reports = new Reports();
        using var room = new PetRoom(new Stray(Stray.Plays().TapsBeforeEnd("one", "two").Then("walk")));
        // The taps fall at 2.3, 2.5, 2.7, 2.9 and 3.1 s, on both sides of the clip's end. At 3.3 s
        // the last is only .2 s old, so neither the answer nor "walk" may have begun; at 3.5 s the
        // answer has.
        room.Run(2.3);
        for (var i = 0; i < 5; i++)
        {
            room.Tap();
            room.Run(.18);
        }
        Assert.Equal("first", room.Pet.State!.Name);
        room.Run(.2);
        Assert.Equal("two", room.Pet.State.Name);
        // Unlike Taps, TapsBeforeEnd sends no report with its answer.
        Assert.Empty(reports.Events);
    }

    [Fact]
    public void Who_is_tapped_without_end_answers_after_two_seconds()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().TapsBeforeEnd("one", "two").Then("walk")));
        // One tap a frame makes 1.9 s here and 2.1 s after the next ten. The answer comes at the
        // limit of two seconds, before the clip is over.
        room.Tap(95);
        Assert.Equal("first", room.Pet.State!.Name);
        room.Tap(10);
        Assert.Equal("two", room.Pet.State.Name);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(7.5f, 3)]
    public void A_state_lasts_for_whole_rounds_of_its_clip(float seconds, int rounds)
    {
        using var room = new PetRoom(new Stray(Stray.Plays().For(seconds, seconds).Then("one")));
        // Looks a tenth of a second before and after the expected end. Three seconds are filled up
        // to two rounds, 5.2 s, so the pet is still in "first" at 5.1 and in "one" at 5.3.
        room.Run(rounds * 2.6 - .1);
        Assert.Equal("first", room.Pet.State!.Name);
        room.Run(.2);
        Assert.Equal("one", room.Pet.State.Name);
    }

    /// <summary>It goes 70 units a second and has 170 to the wall, where it goes out of sight, turns, and comes back.</summary>
    [Fact]
    public void Only_what_is_seen_of_a_walk_counts()
    {
        using var room = new PetRoom(new Stray(Stray.Walks(80).For(5, 5).Then("one")));
        room.Pet.X = 150;
        // Five seconds have passed, but the pet reached the wall after about 2.4 and the time
        // outside isn't counted, so the state goes on. It ends only when the pet is back in sight.
        room.Run(5.1);
        Assert.True(room.Pet.PetIsFullyOutOfScreen || room.Pet.Movement.Direction == MovementDirection.Left);
        Assert.Equal("first", room.Pet.State!.Name);
        room.Run(5);
        Assert.Equal(("one", true), (room.Pet.State.Name, room.Pet.PetIsFullyOnScreen));
    }

    /// <summary>Also when the bound that was asked for lies on the screen.</summary>
    [Theory]
    [InlineData(150)]
    [InlineData(-200)]
    public void Who_runs_away_turns_out_of_sight(float offset)
    {
        using var room = new PetRoom(new Stray(Stray.Runs(offset).Then("walk")));
        // Single frames catch the moment of the change, when the pet must be outside and already
        // turned towards the room.
        while (room.Pet.State!.Name == "first")
            room.Run(PetRoom.Frame);
        Assert.Equal((true, MovementDirection.Left), (room.Pet.PetIsFullyOutOfScreen, room.Pet.Movement.Direction));
        room.Run(6);
        Assert.True(room.Pet.PetIsFullyOnScreen);
    }

    [Fact]
    public void A_flight_goes_up_and_comes_down_to_the_floor_where_its_shadow_stays()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().Then("first")));
        var (pet, highest) = (room.Pet, 0f);
        var figure = pet.Owner.Require<RigDrawing>();
        var shadow = figure.BonePlace("shadow").Y;
        pet.Flight.Start(FlightDirection.Up, speed: 90, distances: 2, lowest: 0, highest: 50);
        for (var i = 0; i < 100; i++)
        {
            room.Run(PetRoom.Frame);
            // The state "first" doesn't move the flight, so the test does it after each frame.
            pet.Flight.Step();
            highest = Math.Max(highest, pet.Height);
            // The shadow's place is relative to the pet, so it must sink in the figure by as much
            // as the pet rises: at a height of 50 it lies 50 lower.
            Assert.Equal(shadow, pet.Height + figure.BonePlace("shadow").Y, .01f);
        }
        // At 1.8 units a frame the 28th step would reach 50.4; exactly 50 shows that the height is
        // held at its bounds. Two distances are one way up and one down.
        Assert.Equal((50, 0, true), (highest, pet.Height, pet.Flight.HasArrived));
    }

    [Fact]
    public void A_whim_waits_until_there_is_a_way()
    {
        var isPossible = false;
        // The choice is asked again as time goes on: null at four seconds only puts the whim off,
        // and it comes within a tenth of a second once there is a way.
        using var room = new PetRoom(new Stray(Stray.Plays().Then("first"), new Whim(4, 4, new Next(() => isPossible ? "two" : null, "two")) { From = ["first"] }));
        room.Run(10);
        Assert.Equal("first", room.Pet.State!.Name);
        isPossible = true;
        room.Run(.1);
        Assert.Equal("two", room.Pet.State.Name);
    }

    /// <summary>The time of a whim counts only where it says, and it waits for its state.</summary>
    [Fact]
    public void A_whim_comes_over_whoever_is_left_alone()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().Then("first"), new Whim(4, 4, "two") { From = ["one"], CountedIn = ["one"] }));
        // These ten seconds are spent in "first", which isn't in CountedIn. The tap then starts
        // the four seconds anew: 3.5 s after it nothing has come, at 4.1 s the whim has.
        room.Run(10);
        room.Pet.GoTo("one");
        room.Run(3);
        room.Tap();
        room.Run(3.5);
        Assert.Equal("one", room.Pet.State!.Name);
        room.Run(.6);
        Assert.Equal("two", room.Pet.State.Name);
    }

    [Fact]
    public void A_narrower_window_leaves_nobody_outside()
    {
        using var room = new PetRoom(new Stray(Stray.Plays().Taps(Stay).Then("first")));
        room.Pet.X = 250;
        room.Run(PetRoom.Frame);
        room.Stage.Screen.Resize(500, 1136);
        // One frame is enough to bring the pet back; it doesn't have to walk.
        room.Run(PetRoom.Frame);
        Assert.True(room.Pet.PetIsFullyOnScreen);
    }

    /// <summary>
    /// Even a choice with a share of 0 is listed, and After keeps the list.
    /// </summary>
    [Fact]
    public void A_choice_says_all_that_it_may_give() =>
        Assert.Equal(["a", "b", "c"], ByChance((1, "a"), (2, "b"), (0, "c")).After(() => { }).Possible);
}
