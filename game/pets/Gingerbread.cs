/*
 * Fills a table of named states in the constructor, each a clip or a movement with the names of
 * what follows a tap or its end. The names are keys of the same table, so a renamed state must be
 * renamed wherever it is mentioned.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Winks at everybody, waves at whoever doesn't look, and is cross if nobody waves back.</summary>
public sealed class Gingerbread : PetController
{
    public Gingerbread() : base("Gingerbread", start: "idle")
    {
        Next[] fun = ["eat button", "dance", "cartwheel"];
        // The step from wink to be angry sets TimeWithoutTaps to 0, or the old wait would count on
        // after the outburst.
        States = new()
        {
            ["idle"] = Play("Idle_wink").Taps(fun).Then(IfIgnored(10, 15, "wave", OneOf("idle", "walk"))),
            ["walk"] = Walk("Movement", boundOffset: 60).For(3, 7).Taps(fun).Then("idle"),
            ["wave"] = Play("Idle_wave").Taps(fun).Then("wink"),
            ["wink"] = Play("Idle_wink").Taps(fun).Then(IfIgnored(20, 30, To("be angry").After(() => TimeWithoutTaps = 0), "wave")),
            ["be angry"] = Play("Idle_angry").For(5, 10).Taps(fun).Then("idle"),
            ["eat button"] = Play("Eat_button").Then("press out another"),
            ["press out another"] = Play("Create_button").Then("idle"),
            ["dance"] = Play("Dance").Then("idle"),
            ["cartwheel"] = RunOutOfScreen("Cartwheel", boundOffset: 100).Then("walk"),
        };
    }
}
