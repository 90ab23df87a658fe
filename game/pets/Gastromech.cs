using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A kitchen robot that does everything but cook.</summary>
public sealed class Gastromech : PetController
{
    public Gastromech() : base("Gastromech", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
