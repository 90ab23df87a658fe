using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A conjurer with an egg for trousers.</summary>
public sealed class ChocolateBunny : PetController
{
    public ChocolateBunny() : base("ChocolateBunny", start: "idle") => States = new()
    {
        ["idle"] = Play("Idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("Move", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
