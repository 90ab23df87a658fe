using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A musketeer: bows when it is greeted, fences when it is challenged, and poses when nobody looks.</summary>
public sealed class LowFatBootedCat : PetController
{
    public LowFatBootedCat() : base("LowFatBootedCat", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 80).For(5, 10).Then("idle"),
    };
}
