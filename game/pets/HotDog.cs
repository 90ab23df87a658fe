/*
 * Runs a table of states with a clock of boredom beside it. OnFrame adds up the seconds,
 * DrawPatience draws a limit on entry into idle or walk, and YawnIfBored compares the two after a
 * round in these states. A tap in idle sets the clock back, and so does a yawn.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Faithful, long and well dressed with mustard. It barks at a friend, and yawns when nobody has spoken to it for a while.</summary>
public sealed class HotDog : PetController
{
    private float boredFor;
    private float patience;

    public HotDog() : base("HotDog", start: "walk")
    {
        Next yawn = new(YawnIfBored, "yawn");
        // Without a drawn limit patience would be 0, and YawnIfBored would find 0 < 0 false and
        // yawn after the first round.
        StateEntered += DrawPatience;
        States = new()
        {
            ["walk"] = Walk("movement", boundOffset: 100).For(3, 7).Taps("idle").AfterRound(yawn).Then("idle"),
            ["idle"] = Play("idle").Taps(To("bark").After(CheerUp), To("fart").After(CheerUp)).AfterRound(yawn)
                .Then(ByChance((9, "idle"), (7, "get excited"), (7, "sit down"), (7, "walk"))),
            ["get excited"] = Play("idle_excited").TapsAfterClip("bark", "fart").Then("idle"),
            ["sit down"] = Play("sit_start").Then("sit"),
            ["sit"] = Play("sit_idle").Taps("get up").Then(OneOf("sit", "get up")),
            ["get up"] = Play("sit_end").Then("walk"),
            ["bark"] = Play("bark").Then("idle"),
            ["fart"] = Play("fart").Then("idle"),
            ["yawn"] = Play("yawn").Then("sit down"),
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (State!.Name == "idle" || (State.Name == "walk" && PetIsFullyOnScreen))
            boredFor += Stage.Time.Delta;
    }

    private void CheerUp() => boredFor = 0;

    private void DrawPatience(PetState entered)
    {
        if (entered.Name is "idle" or "walk")
            patience = float.Lerp(30, 60, Stage.Random.NextSingle());
    }

    private string? YawnIfBored()
    {
        // With a limit of 42, 41.9 seconds give null and so no yawn; 42 seconds give one.
        if (boredFor < patience)
            return null;
        CheerUp();
        return "yawn";
    }
}
