using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Waves at everybody, and is cross if nobody waves back.</summary>
public sealed class Gingerbread : PetController
{
    public Gingerbread() : base("Gingerbread", start: "idle") => States = new()
    {
        ["idle"] = Play("Idle_wink").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("Movement", boundOffset: 60).For(3, 7).Then("idle"),
    };
}
