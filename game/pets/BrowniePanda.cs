/*
 * Describes a panda as a table of named states, each with its clip, its successor and, for some, a
 * time span and answers to taps. OnFrame adds a transition that the table lacks: a panda wholly
 * off screen goes to "roll" from any other state. RollState then carries it past a random place in
 * the room before the table leads on to "uncurl".
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Soft, sweet and mostly asleep. Whoever wakes it may ask for a bite or for a trick; if it gets lost, it rolls home.</summary>
public sealed class BrowniePanda : PetController
{
    public BrowniePanda() : base("BrowniePanda", start: "idle")
    {
        // The first entry answers one tap, the second entry a second tap.
        Next[] company = ["sit down", OneOf("drive", "strike")];
        // CountedIn is wider than From: it also lists rolling, asking and being delighted, from
        // which the yawn cannot start.
        Whim = new(45, 75, "yawn") { From = ["idle", "walk"], CountedIn = ["idle", "walk", "roll", "ask for food", "be delighted"] };
        StateEntered += LookSomewhere;
        States = new()
        {
            ["idle"] = Play("idle").Taps(company).Then(ByChance((.7f, "idle"), (.1f, "get excited"), (.2f, "walk"))),
            ["get excited"] = Play("excited").Then("idle"),
            ["yawn"] = Play("idle yawn").Then("sleep"),
            ["sleep"] = Play("idle sleep").Taps("wake up").Then("sleep"),
            ["wake up"] = Play("idle wakeup").Then("idle"),

            ["walk"] = Walk("movement", boundOffset: 80).For(3, 7).Taps(company).Then(ByChance((.5f, "walk"), (.3f, "idle"), (.2f, "fall"))),
            ["fall"] = Play("movement fall").Then("sleep there"),
            ["sleep there"] = Play("movement sleep").Taps("get up").Then("sleep there"),
            ["get up"] = Play("movement wakeup").Then("idle"),
            ["roll"] = new RollState().Then("uncurl"),
            ["uncurl"] = Play("roll standup").Then("idle"),

            ["sit down"] = Play("sit down").Then("ask for food"),
            ["ask for food"] = Play("sit excited").For(3, 4).Taps("be delighted").Then("nod off"),
            ["be delighted"] = Play("sit super excited").For(1.5f, 2.5f).Then("eat"),
            ["eat"] = Play("sit eat bamboo").Then("sleep"),
            ["nod off"] = Play("sit to sleep").Then("sleep"),

            ["drive"] = Play("skill: bamboo drive").Then("idle"),
            ["strike"] = Play("skill: double strike").Then("idle"),
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Asked after the base has run, so it sees where this frame has left the pet. Without the
        // test for RollState, the roll would begin anew in each frame off screen and draw another
        // goal.
        if (PetIsFullyOutOfScreen && State is not RollState)
            GoTo("roll");
    }

    private void LookSomewhere(PetState entered)
    {
        // Next(2) gives 0 or 1, so both directions are equally likely. Entering any other state
        // leaves the direction as it was.
        if (entered.Name == "walk")
            Movement.Direction = Stage.Random.Next(2) == 0 ? MovementDirection.Right : MovementDirection.Left;
    }

    /// <summary>Rolls until it has come past some place well inside the room, and then to the end of its turn.</summary>
    private sealed class RollState : MovingState
    {
        private const float SlowSpeed = 20;
        private const float FastSpeed = 200;
        private float goal;
        private bool hasArrived;

        public RollState() : base("roll", boundOffset: 80, SlowSpeed)
        {
            // Events in the clip switch the speed, so the pace follows the drawing.
            On("Slow", () => Pet.Movement.Speed = SlowSpeed);
            On("Fast", () => Pet.Movement.Speed = FastSpeed);
        }

        public override void OnEnter()
        {
            base.OnEnter();
            hasArrived = false;
            // The inner Lerp picks a share from .25 to .75, the outer one turns it into a place
            // between the walls. With walls at -400 and 400, a draw of 0 gives -200 and a draw of
            // .5 gives 0.
            goal = float.Lerp(RestaurantBoundaries.LeftWall, RestaurantBoundaries.RightWall, float.Lerp(.25f, .75f, Stage.Current.Random.NextSingle()));
        }

        public override void OnUpdate()
        {
            var before = Pet.X;
            Pet.Movement.Step();
            // The product is zero or less when this step has touched or crossed the goal: from 90
            // to 110 past 100 it is -100, from 110 to 130 it is 300. The |= keeps an arrival
            // through later steps.
            hasArrived |= (before - goal) * (Pet.X - goal) <= 0;
            base.OnUpdate();
        }

        protected override void OnClipEnd()
        {
            // Arrival alone does not stop the roll, since this is asked only when a turn is
            // complete. The clip also repeats when End returns false.
            if (!hasArrived || !End())
                Repeat();
        }
    }
}
