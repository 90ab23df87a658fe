using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Lives in a slice of lime, and eats when it is bored. Each tap makes the next lap faster, until it has had enough.</summary>
public sealed class Hamster : PetController
{
    public Hamster() : base("Hamster", start: "idle") => States = new()
    {
        ["idle"] = Play("idle").For(5, 10).Taps("run").Then("eat"),
        ["eat"] = Play("idle_eat").TapsAfterClip("run").Then("idle"),
        ["run"] = Play("run_1").TapsAfterClip("run faster").Then("run"),
        ["run faster"] = Play("run_2").TapsAfterClip("race").Then("run faster"),
        ["race"] = Play("run_3").TapsAfterClip("stop").Then("race"),
        ["stop"] = Play("run_end").Then("idle"),
    };
}
