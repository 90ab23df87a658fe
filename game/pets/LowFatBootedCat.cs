/*
 * Describes a pet by a table of states. Whatever it does leads back to stand, stand leads to idle,
 * and idle lets chance pick the next pastime, while taps lead to the bow or to fencing.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A musketeer: bows when it is greeted, fences when it is challenged, and poses when nobody looks.</summary>
public sealed class LowFatBootedCat : PetController
{
    /// <summary>
    /// Must stay above Greeting, which reads it: static fields are set from top to bottom, and
    /// Greeting would otherwise take in an unset value.
    /// </summary>
    private static readonly Next Fence = OneOf("swarm", "espada");
    private static readonly Next[] Greeting = ["bow", Fence];

    public LowFatBootedCat() : base("LowFatBootedCat", start: "stand")
    {
        Whim = new(15, 20, "pose") { From = ["idle"], CountedIn = ["idle", "walk", "dance"] };
        // The four chances after idle sum to 1.
        States = new()
        {
            ["stand"] = Play("idle").Taps(Greeting).Then("idle"),
            ["idle"] = Play("idle").Taps(Greeting).Then(ByChance((.4f, "idle"), (.1f, "dance"), (.2f, "tip hat"), (.3f, "walk"))),
            ["walk"] = Walk("movement", boundOffset: 80).For(5, 10).Taps(Greeting).Then("stand"),
            ["dance"] = Play("dance").For(3, 5).Then("stand"),
            ["tip hat"] = Play("idle_hat_tip").Then("stand"),
            ["pose"] = Play("idle_proud").Taps(Greeting).Then("stand"),
            ["bow"] = Play("bow").Taps(Fence).Then("stand"),
            ["swarm"] = Play("skill: neo swarm").Then("stand"),
            ["espada"] = Play("skill: espada").Then("stand"),
        };
    }
}
