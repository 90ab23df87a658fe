using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Breathes fire and collects treasures.</summary>
public sealed class FruitDragon : PetController
{
    public FruitDragon() : base("FruitDragon", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 200).For(3, 7).Then("idle"),
    };
}
