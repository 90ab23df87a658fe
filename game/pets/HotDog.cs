using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Faithful, long and well dressed with mustard.</summary>
public sealed class HotDog : PetController
{
    public HotDog() : base("HotDog", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 100).For(3, 7).Then("idle"),
    };
}
