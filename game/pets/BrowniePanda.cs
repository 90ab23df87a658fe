using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Soft, sweet and mostly asleep.</summary>
public sealed class BrowniePanda : PetController
{
    public BrowniePanda() : base("BrowniePanda", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
