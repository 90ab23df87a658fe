/*
 * Describes a dragon that flies about, breathes fire at one tap and balances or tumbles at a
 * second. LookInside runs on the way to these tricks and turns it from a near wall. "fly about"
 * may lead to "bring treasure", which leads back to it.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Breathes fire, keeps its balance, and now and then comes home with a treasure.</summary>
public sealed class FruitDragon : PetController
{
    private const float BoundOffset = 200;
    private const float RoomForTricks = 190;

    public FruitDragon() : base("FruitDragon", start: "idle")
    {
        Next[] tricks = [To("breathe fire").After(LookInside), OneOf("balance", "tumble").After(LookInside)];
        // Idling follows itself with a chance of .6, so without taps it plays 1 / .4 = 2.5 times
        // on average.
        States = new()
        {
            ["idle"] = Play("idle").Taps(tricks).Then(ByChance((.3f, "fly about"), (.1f, "twirl"), (.6f, "idle"))),
            ["fly about"] = new TreasureHuntState("movement", BoundOffset, luck: .1f, found: "bring treasure").For(10, 15).Taps(tricks).Then("idle"),
            ["bring treasure"] = RunOutOfScreen("treasure", BoundOffset).Then("fly about"),
            ["twirl"] = Play("idle 2").Then("idle"),
            ["breathe fire"] = Play("1 tap fire breath").Then("idle"),
            ["balance"] = Play("2 tap yingyang").Then("idle"),
            ["tumble"] = Play("2 tap acrobatics").Then("idle"),
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // A trick can start in the middle of a flight, and its state does not steer the movement,
        // so the speed left over is taken away here. Moving states keep theirs.
        if (State is not MovingState)
            Movement.Brake();
    }

    private void LookInside() => Movement.TurnFromWall(RoomForTricks);
}
