using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>
/// Made of pasta. Strolls, often backwards, until it stops; then it stands about until somebody taps it.
/// One tap, and its nose grows until it is tapped again. Two, and it jumps and walks on.
/// </summary>
public sealed class Puppet : PetController
{
    private const double MixTime = .15;
    private const float TwitchesPerSecond = .3f;
    private static readonly Next Pastime = ByChance((.1f, "lean"), (.45f, "stand"), (.45f, "scratch"));
    private static readonly Next Backwards = ByChance((.7f, "walk back with hat"), (.3f, "walk back"));

    public Puppet() : base("Puppet", start: "walk") => States = new()
    {
        ["walk"] = new StrollState("Walk", boundOffset: 80, Backwards).For(2, 8).Then("stand"),
        ["walk back"] = new WalkBackState("Walk Backward").FirstTap("stop").Then("walk"),
        ["walk back with hat"] = new WalkBackState("Walk Backward Hat").FirstTap("let go of hat").Then("walk"),
        ["stop"] = Stand("Stand Back"),
        ["let go of hat"] = Stand("WalkBackWithHatExit"),
        ["stand"] = Stand("Stand"),
        ["scratch"] = Stand("Scratch"),
        ["lean"] = Play("Lean").Then("stand"),
        ["grow nose"] = Play("Nose").Then("long nose"),
        ["long nose"] = Play("Long Nose").FirstTap("hide nose"),
        ["hide nose"] = Play("Hide Nose").TapsBeforeEnd("jump").Within(.5f).Then("stand"),
        ["jump"] = Play("Jump").Then("walk"),
    };

    private enum Layer
    {
        Body,
        Head,
        Eyes,
        Mouth,
    }

    /// <summary>The body goes on standing while the head has something to do.</summary>
    public override float Show(string clip)
    {
        var isOfBody = Owner.Require<Animator>().Has(clip);
        var body = Change(Layer.Body, isOfBody ? clip : "Stand");
        var head = Change(Layer.Head, isOfBody ? "Calm" : clip);
        return isOfBody ? body : head;
    }

    protected override void Equip(SceneObject pet) => pet.Add<Animator>();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (State!.Name is "scratch" or "lean" or "jump")
            return;
        Twitch(Layer.Eyes, "Eye");
        Twitch(Layer.Mouth, "Smile");
    }

    private static PetState Stand(string clip) => Play(clip).TapsBeforeEnd("grow nose", "jump").Within(.5f).Then(Pastime);

    /// <summary>Gives the seconds until the clip's end. A loop that runs already goes on.</summary>
    private float Change(Layer layer, string clip)
    {
        var animator = Owner.Require<Animator>();
        var length = animator.LengthOf(clip, (int)layer);
        if (animator.State((int)layer) == clip && Owner.Require<RigDrawing>().Rig.Clip(clip).Loops)
        {
            var left = length * (1 - animator.Progress((int)layer) % 1);
            return (float)(left > 2 * Stage.Time.Delta ? left : left + length);
        }
        animator.MixTime = MixTime;
        animator.Play(clip, (int)layer);
        animator.MixTime = 0;
        return (float)length;
    }

    private void Twitch(Layer layer, string clip)
    {
        var animator = Owner.Require<Animator>();
        if (Stage.Random.NextSingle() < TwitchesPerSecond * Stage.Time.Delta && animator.State((int)layer) != clip)
            animator.Play(clip, (int)layer);
    }
}
