/*
 * Checks that a tap moves the hamster one step on, from "run" through "run faster" and "race" to
 * "stop". Three taps in a series count as one step, and a tap during "stop" waits for "idle".
 */
using Sizzlecrest.Pets;

namespace Sizzlecrest.Tests.Pets;

public sealed class HamsterTests
{
    [Theory]
    [InlineData("idle", 0, "eat, idle, eat")]
    [InlineData("idle", 1, "run, run, run")]
    [InlineData("idle", 3, "run, run, run")]
    [InlineData("eat", 1, "run, run")]
    [InlineData("run", 1, "run faster, run faster")]
    [InlineData("run", 3, "run faster, run faster")]
    [InlineData("run faster", 1, "race, race")]
    [InlineData("race", 1, "stop, idle")]
    [InlineData("stop", 1, "idle, run")]
    public void Each_tap_makes_the_next_lap_faster_until_it_stops(string state, int taps, string then) =>
        PetRoom.AssertStory(new Hamster(), state, taps, then);
}
