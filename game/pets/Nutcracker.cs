using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>A guard who takes his post seriously.</summary>
public sealed class Nutcracker : PetController
{
    public Nutcracker() : base("Nutcracker", start: "idle") => States = new()
    {
        ["idle"] = Play("Idle").Then("idle"),
    };
}
