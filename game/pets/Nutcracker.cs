/*
 * Describes a pet by a table of states with two ways through it. Talk leads to the salute and back
 * to idle; march leaves the room, may be broken by leaps that lead back to it, and ends in the
 * dance back to idle.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A guard who takes his post seriously: answers, salutes, marches off. He only dances when he thinks that nobody looks.</summary>
public sealed class Nutcracker : PetController
{
    private const float BoundOffset = 140;

    public Nutcracker() : base("Nutcracker", start: "idle")
    {
        Whim = new(45, 75, "dance kalinka") { From = ["idle"] };
        // March begins at speed 0 and gets on only from the clip's event Speedup until its event
        // Stay.
        States = new()
        {
            ["idle"] = Play("Idle").Taps("talk", "march").Then("idle"),
            ["talk"] = Play("Talk").TapsBeforeEnd("march").Then("salute"),
            ["salute"] = Play("Salute").TapsBeforeEnd("march").Then("idle"),
            ["march"] = RunOutOfScreen("Movement", BoundOffset, speed: 0).On("Speedup", () => Movement.Speed = 160).On("Stay", () => Movement.Speed = 0)
                .TapsBeforeEnd("leap").Then("dance back"),
            ["leap"] = new LeapState("Ballet", BoundOffset, speed: 80).Then("march"),
            ["dance back"] = new DanceBackState("HopDance", BoundOffset).Then(To("idle").After(() => TimeWithoutTaps = 0)),
            ["dance kalinka"] = Play("Kalinka").Then("idle"),
        };
    }
}
