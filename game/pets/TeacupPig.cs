using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>So small that it lives in a cup. Easily pushed over, mad about its ball, and asleep as soon as nobody plays with it.</summary>
public sealed class TeacupPig : PetController
{
    private const float RunningSpeed = 150;

    public TeacupPig() : base("TeacupPig", start: "idle")
    {
        Next[] play = ["fall over", "fetch ball"];
        Whim = new(30, 60, "lie down") { From = ["idle", "walk"], CountedIn = ["idle", "walk"] };
        States = new()
        {
            ["idle"] = Play("idle").Taps(play).Then(ByChance((.7f, "idle"), (.1f, "sit"), (.2f, "walk"))),
            ["sit"] = Play("idle_sit").Taps(play).Then("idle"),
            ["walk"] = Walk("movement", boundOffset: 60).For(3, 7).Taps(play).Then("idle"),
            ["fall over"] = Play("tap_1").Then("idle"),
            ["fetch ball"] = RunOutOfScreen("movement", boundOffset: 150, RunningSpeed).Then("play ball"),
            ["play ball"] = RunOutOfScreen("tap_2", boundOffset: 150).Then("walk"),
            ["lie down"] = Play("idle_sleep_start").Then("sleep"),
            ["sleep"] = new SleepState().Taps("wake up"),
            ["wake up"] = Play("idle_sleep_end").Then("walk"),
        };
    }

    /// <summary>Letters rise from its head until it wakes up.</summary>
    private sealed class SleepState() : PetState("idle_sleep")
    {
        private SceneObject? dream;

        public override void OnEnter()
        {
            base.OnEnter();
            dream = new SceneObject("Zzz");
            // Read from the left, wherever the pig looks.
            dream.Add<RigDrawing>(letters => letters.IsMirrored = Pet.Movement.Direction == MovementDirection.Left).Use("Rigs/Zzz/zzz");
            dream.Add<RigPlayer>().Play("idle_sleep_zzz");
            dream.SetParent(Pet.Owner);
        }

        public override void OnExit()
        {
            dream?.Destroy();
            base.OnExit();
        }
    }
}
