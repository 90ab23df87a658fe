using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Made of pasta. Its nose grows, whatever it says.</summary>
public sealed class Puppet : PetController
{
    public Puppet() : base("Puppet", start: "idle") => States = new()
    {
        ["idle"] = Play("Stand").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("Walk", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
