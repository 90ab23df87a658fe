using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Gallops on rainbows and sleeps on clouds.</summary>
public sealed class Unicorn : PetController
{
    public Unicorn() : base("Unicorn", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
