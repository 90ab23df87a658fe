using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>So small that it lives in a cup.</summary>
public sealed class TeacupPig : PetController
{
    public TeacupPig() : base("TeacupPig", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").Then(ByChance((.7f, "idle"), (.3f, "walk"))),
        ["walk"] = Walk("movement", boundOffset: 60).For(3, 7).Then("idle"),
    };
}
