/*
 * Runs a hen whose egg laying goes on beside its table of states. A tap calls LayEgg, which shows
 * the figure without its egg, sends off a FriedEgg from the pool and sets untilEgg. OnFrame counts
 * that down, moves the wing and finally calls CarryEgg, unless the crowing clip has done so
 * earlier. Equip makes the pool and the crumbs, so it has to run before a tap or a peck needs
 * them.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Ui;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Nervous, and it has reasons. Loses an egg whenever it is tapped, and crows if that happens twice.</summary>
public sealed class FriedChicken : PetController
{
    private const float TimeForAnEgg = 2;
    private const float FlapTime = .4f;
    private const string WithoutEgg = "bare";
    private static readonly Vector2 EggSpeed = new(-120, 90);
    private Particles crumbs = null!;
    /// <summary>
    /// Seconds until the egg is back. At zero or less nothing is pending, and OnFrame leaves the
    /// figure alone.
    /// </summary>
    private float untilEgg;

    public FriedChicken() : base("FriedChicken", start: "stand")
    {
        // From "listen" to "calm down" the states form a fixed chain; chance decides again only at
        // its end.
        States = new()
        {
            ["stand"] = Play("Idle transfer").For(.5f, 1).Then("idle"),
            ["idle"] = Play("Idle transfer").Then(ByChance((.3f, "idle"), (.2f, "listen"), (.2f, "walk"), (.3f, "bend down"))),
            ["walk"] = Walk("Walking", boundOffset: 80).For(5, 15).Then("stop"),
            ["stop"] = Play("Idle transfer").For(.5f, 1).Then(OneOf("listen", "bend down")),

            ["listen"] = Play("Idle transfer").Then("look ahead"),
            ["look ahead"] = Play("Idle 01").Then("stare ahead"),
            ["stare ahead"] = Play("Idle 01 stop").For(.4f, .6f).Then("look back"),
            ["look back"] = Play("Idle 02").Then("stare back"),
            ["stare back"] = Play("Idle 02 stop").For(.4f, .6f).Then("look up"),
            ["look up"] = Play("Idle 03").Then("stare up"),
            ["stare up"] = Play("Idle 03 stop").For(.4f, .6f).Then("calm down"),
            ["calm down"] = Play("Idle 04").For(.5f, 1).Then(OneOf("walk", "bend down")),

            ["bend down"] = Play("Pecking bending down").Then("find food"),
            ["find food"] = Play("Pecking bent down").For(.4f, .6f).Then(OneOf("scratch", "peck")),
            ["find more"] = Play("Pecking bent down").For(.4f, .6f).Then(ByChance((.2f, "scratch"), (.4f, "peck"), (.6f, "straighten up"))),
            ["scratch"] = Play("Tampering").For(4, 8).Then("find more"),
            ["peck"] = Play("Pecking continuous").For(3, 6).On("peck particles", ThrowCrumbs).Then("chew"),
            ["chew"] = Play("Pecking pause").For(.5f, 1).Then("find more"),
            ["straighten up"] = Play("Pecking return to idle").Then("stand"),
        };
        // Returns null instead of a next state: the first tap has its effect without naming a
        // state to go to.
        var layEgg = new Next(() =>
        {
            LayEgg();
            return null;
        });
        // Has to come before "crow" is added, which therefore gets no answer to taps. A state
        // added after this loop would get none either.
        foreach (var state in States.Values)
            state.Taps(layEgg, "crow");
        // Its egg is back as soon as nobody can see that there was none.
        States["crow"] = Play("Crowing").On("empty", CarryEgg).Then("stand");
    }

    private RigDrawing Figure => Owner.Require<RigDrawing>();

    protected override void Equip(SceneObject pet)
    {
        base.Equip(pet);
        pet.Add<ObjectPooler>(pool => pool.AddToPool(new Template("FriedEgg", MakeEgg), 2));
        crumbs = new Particles { Look = CrumbsLook() };
        // The crumbs have an object of their own, so ThrowCrumbs can move their source without
        // moving the pet.
        var floor = new SceneObject("Crumbs");
        floor.Attach(crumbs);
        floor.SetParent(pet);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (untilEgg <= 0)
            return;
        untilEgg -= Stage.Time.Delta;
        // The wing starts at 40 and is back at 0 after FlapTime. A tenth of a second after laying,
        // untilEgg is 1.9 and the bend 40 * (1 - .1 / .4) = 30; Max holds it at 0 for the rest of
        // the wait.
        Figure.Bend("wing", 40 * MathF.Max(0, 1 - (TimeForAnEgg - untilEgg) / FlapTime));
        if (untilEgg <= 0)
            CarryEgg();
    }

    private void LayEgg()
    {
        // Another tap during the wait sets the full time again, so the flap starts over as well.
        untilEgg = TimeForAnEgg;
        Figure.Wear(WithoutEgg);
        // One factor scales both parts and so keeps the angle: at 1.5, (-120, 90) becomes (-180,
        // 135). The direction is applied below, to X alone.
        var speed = EggSpeed * float.Lerp(1, 1.8f, Stage.Random.NextSingle());
        // Index 0 is the template that Equip has added. Position less Height gives the floor under
        // the hen, where the egg is to break.
        Owner.Require<ObjectPooler>().GetPooledObject(0)!.Require<FriedEgg>()
            .Fly(Owner.ToScene(Figure.BonePlace("egg")), speed with { X = speed.X * (int)Movement.Direction }, Owner.Position.Y - Height);
    }

    private void CarryEgg()
    {
        // Also ends the countdown, so an egg brought back early by the crowing clip is not brought
        // again by OnFrame.
        untilEgg = 0;
        Figure.Bend("wing", 0);
        Figure.Wear();
    }

    private void ThrowCrumbs()
    {
        // Only X follows the beak; the height stays at 4, however far the head is bent.
        crumbs.Owner.LocalPosition = new(Figure.BonePlace("beak").X, 4);
        crumbs.Throw(5);
    }

    private static SceneObject MakeEgg()
    {
        // FriedEgg looks for a PictureDrawing on its own object, so both go on the same one. The
        // drawing gets its picture only when Fly is called.
        var egg = new SceneObject("FriedEgg") { Layer = WorldLayers.Pets };
        egg.Add<PictureDrawing>(drawing => drawing.Pivot = new(.5f, .25f));
        egg.Attach(new FriedEgg { Whole = Picture("egg"), Broken = Picture("egg.broken") });
        return egg;
    }

    private static ParticleLook CrumbsLook() => new()
    {
        Pictures = [Picture("crumb"), Picture("crumb.small")],
        Scale = (.3f, .5f),
        LifeTime = (.35f, .55f),
        Speed = (60, 130),
        Direction = (35, 145),
        Spin = (-300, 300),
        Gravity = new(0, -450),
        FadeOut = .3f,
    };

    private static Raster Picture(string name) => Stage.Current.Assets.Picture("Rigs/FriedChicken/" + name);
}
