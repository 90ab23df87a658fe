using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Nervous, and it has reasons.</summary>
public sealed class FriedChicken : PetController
{
    public FriedChicken() : base("FriedChicken", start: "idle") => States = new()
    {
        ["idle"] = Play("Idle transfer").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("Walking", boundOffset: 80).For(3, 7).Then("idle"),
    };
}
