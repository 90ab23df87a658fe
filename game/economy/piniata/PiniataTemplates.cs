/*
 * Builds the whole scene of the piñata in code: burro, rope, stick, hit effects, prize and
 * particles. Piniata is the entry; it makes the parts, hands the same body, figure and knot to the
 * components that share them, and wires all into one PiniataView. Stick, Prize and HitEffect build
 * the parts that have objects of their own, while Drawn, Thrown and Numbered save repeating how
 * pictures and particles are made. Pictures come from the current stage, so there must be one when
 * these methods run.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>Puts the piñata together. Units are the canvas's, around the middle of the screen.</summary>
internal static class PiniataTemplates
{
    private const string Pictures = "Popups/PiniataPopup/";
    private const float Size = 1.22f;

    private const string FlashClips = """
        {
          "clips": { "animation": { "time": 0.26, "keys": { ".": { "alpha": [[0, 1], [0.12, 1], [0.26, 0]], "sx": [[0, 0.5], [0.07, 1.15, "out"], [0.26, 0.9]], "sy": [[0, 0.5], [0.07, 1.15, "out"], [0.26, 0.9]] } } } },
          "layers": [{ "states": { "animation": {} } }]
        }
        """;

    /// <summary>
    /// The clip's name must stay the one that PiniataStick.Strike plays.
    /// </summary>
    private const string StickClips = """
        {
          "clips": { "strike": { "time": 0.3, "keys": { ".": { "alpha": [[0, 1], [0.17, 1], [0.3, 0]], "x": [[0, -24], [0.04, 16, "out"], [0.3, -330, "in"]], "turn": [[0, -7], [0.04, 5, "out"], [0.3, 24]] } } } },
          "layers": [{ "states": { "strike": {} } }]
        }
        """;

    private const string PrizeClips = """
        {
          "clips": { "PrizeShowAnimation": { "time": 2.2, "keys": { ".": {
            "sx": [[0, 0.1], [0.2, 0.35], [0.72, 1.14, "out"], [0.92, 0.95], [1.08, 1.02], [1.2, 1]], "sy": [[0, 0.1], [0.2, 0.35], [0.72, 1.14, "out"], [0.92, 0.95], [1.08, 1.02], [1.2, 1]],
            "turn": [[0, -60], [0.5, 14, "out"], [1, -7], [1.5, 3], [2, 0]] } } } },
          "layers": [{ "states": { "PrizeShowAnimation": {} } }]
        }
        """;

    /// <summary>
    /// Where the rope is tied, from the middle of the burro: (24.4, 141.52) after scaling. The
    /// strap's place, the pull of the rope and the length reckoned in PiniataView.ShowPiniata all
    /// rest on it, so it must change in one place only.
    /// </summary>
    private static readonly Vector2 Knot = new Vector2(20, 116) * Size;

    /// <summary>What a finger may hit: the burro's outline with some room around it.</summary>
    private static readonly Vector2[] Outline =
    [
        .. new Vector2[] { new(-340, 60), new(-340, -150), new(-210, -280), new(250, -280), new(270, -40), new(340, 110), new(480, 130), new(480, 260), new(340, 380), new(330, 510), new(110, 510), new(80, 180), new(-210, 160) }
            .Select(corner => corner * Size),
    ];

    private static Assets Assets => Stage.Current.Assets;

    public static SceneObject Piniata()
    {
        // The strap sits at the knot and is also the rope's End below, so the rope is drawn down
        // to it wherever it goes.
        var strap = Drawn("Strap", "strap", Size);
        strap.LocalPosition = Knot;
        var figure = new SceneObject("Figure");
        var drawing = figure.Add<RigDrawing>(rig => rig.Scale = Size);
        drawing.Use("Rigs/Pinata/pinata");
        // All that the hits uncover is painted in time; it's taken off before the piñata shows.
        drawing.Wear(drawing.Rig.Skins);
        figure.Add<RigPlayer>(player => player.MixTime = 0);

        var shown = new SceneObject("Shown", strap, figure);
        var burro = new SceneObject("Burro", shown);
        // The burro itself carries the body, and what is seen hangs one level lower in Shown, so
        // the limbs can be given that object without touching the one that the physics moves.
        var body = burro.Attach(new Body { Damping = .35f }).Box(450 * Size, 270 * Size, new(36, -4));
        shown.Attach(new PiniataLimbs { Body = body, Figure = drawing });
        burro.Add<PolygonCollider>(area => area.Corners = Outline);
        // It must sit on the same object as the body: PiniataView finds it through Body.Owner.
        burro.Add<PreciseTapDetector>(taps => taps.AllowsTapsOverGui = true);

        var line = new SceneObject("Line");
        var rope = line.Attach(new PiniataRope { Picture = Assets.Picture(Pictures + "rope"), Load = body, Knot = Knot, End = strap });
        var debris = new SceneObject("Debris");
        var hits = new SceneObject("HitEffects");
        // PiniataView takes its effects from pool 0, and this is the only pool added.
        hits.Add<ObjectPooler>(pool => pool.AddToPool(new Template("HitEffect", HitEffect), 4));
        var stick = Stick();
        var prize = Prize();
        var stars = new SceneObject("Stars");
        var cloud = Thrown("Dust", 12, Dust with { Scale = (1.4f, 3), Speed = (300, 1300), LifeTime = (.5f, 1.1f), Color = Color.White.WithAlpha(.45f) });
        // These go off together with the dust when the burro bursts: 70 papers, 14 streamers and
        // 26 sweets.
        Particles[] burst =
        [
            Thrown("Papers", 70, Papers with { Speed = (700, 2600), LifeTime = (1.4f, 3) }),
            Thrown("Streamers", 14, Papers with { Pictures = Numbered("streamer", 5), Speed = (600, 2000), Spin = (-200, 200), LifeTime = (1.6f, 3) }),
            Thrown("Sweets", 26, Sweets with { Speed = (900, 2500), LifeTime = (1.2f, 2) }),
        ];

        // Burro, particles, stick and prize are children of one object, so PiniataView can copy a
        // LocalPosition from one to another without converting it.
        var made = new SceneObject("PiniataView", [line, burro, cloud.Owner, debris, .. burst.Select(particles => particles.Owner), stick.Owner, hits, prize.Owner, stars]);
        // The rope and the hits divide by the same constant when they turn units into metres, so
        // the space must use it too, or their forces would come out too strong or too weak.
        made.Add<PhysicsSpace>(space => space.UnitsPerMetre = PiniataView.UnitsPerMetre);
        made.Attach(new PiniataView
        {
            Rope = rope,
            Body = body,
            Figure = drawing,
            Stick = stick,
            Debris = debris.Add<PiniataDebris>(),
            HitEffects = hits,
            DestroyParticles = [cloud, .. burst],
            Prize = prize,
            Stars = stars.Add<PiniataStars>(),
        });
        return made;
    }

    /// <summary>
    /// The base for the other thrown things, which replace some values by "with". Each read makes a
    /// new look and fetches its pictures again.
    /// </summary>
    private static ParticleLook Papers => new()
    {
        Pictures = Numbered("paper", 6),
        Scale = (.7f, 1.25f),
        Speed = (300, 1100),
        Direction = (10, 170),
        Spin = (-500, 500),
        Gravity = new(0, -1500),
        Drag = .82f,
        Area = new(120, 120),
        LifeTime = (.7f, 1.3f),
    };

    /// <summary>
    /// Sweets fall faster than paper, with more gravity and less drag, but keep its direction, spin
    /// and area.
    /// </summary>
    private static ParticleLook Sweets => Papers with { Pictures = Numbered("sweet", 5), Scale = (.8f, 1.15f), Gravity = new(0, -3800), Drag = .3f, LifeTime = (.8f, 1.1f) };

    private static ParticleLook Dust => new()
    {
        Pictures = [Assets.Picture(Pictures + "dust")],
        Scale = (.5f, 1.1f),
        EndScale = 1.7f,
        Speed = (60, 260),
        Spin = (-60, 60),
        Drag = .9f,
        Color = Color.White.WithAlpha(.6f),
        EndColor = Color.White.WithAlpha(.2f),
        LifeTime = (.35f, .6f),
        FadeOut = .7f,
    };

    private static ParticleLook Twinkles() => new()
    {
        Pictures = [Assets.Picture("UI/sparkle")],
        Scale = (.5f, 1.2f),
        EndScale = .3f,
        Speed = (10, 40),
        Spin = (-40, 40),
        Area = new(900, 800),
        LifeTime = (.7f, 1.3f),
        FadeIn = .3f,
        FadeOut = .4f,
    };

    /// <summary>
    /// The template for the pool: one flash with three kinds of particles. Their bursts are 0 here,
    /// as the number of sweets differs from hit to hit and is passed to
    /// PiniataHitEffect.PlayEffect.
    /// </summary>
    private static SceneObject HitEffect()
    {
        var flash = Drawn("Flash", "burst", 1);
        flash.Add<ObjectFigure>(figure => figure.Use(FlashClips));
        flash.Add<Animator>();
        var (dust, papers, sweets) = (Thrown("Dust", 0, Dust), Thrown("Papers", 0, Papers), Thrown("Sweets", 0, Sweets));
        var made = new SceneObject("HitEffect", dust.Owner, flash, papers.Owner, sweets.Owner);
        made.Attach(new PiniataHitEffect { Flash = flash, Papers = papers, Sweets = sweets, Dust = dust });
        return made;
    }

    private static PiniataStick Stick()
    {
        var wood = Drawn("Wood", "stick", 1);
        // The pivot decides which point of the picture lies at the origin of Stick, and Strike
        // puts that origin on the tapped point.
        wood.Require<PictureDrawing>().Pivot = new(1, .72f);
        wood.Add<ObjectFigure>(figure => figure.Use(StickClips));
        var animator = wood.Add<Animator>();
        // The clip moves Wood inside Stick, while Strike sets the place, turn and mirroring of
        // Stick itself. So one clip serves both sides, and neither overwrites the other.
        var made = new SceneObject("Stick", wood);
        // Hidden until the first Strike, which switches it on.
        made.SetActive(false);
        return made.Attach(new PiniataStick { Animator = animator });
    }

    private static PiniataPrize Prize()
    {
        var glow = new SceneObject("Glow");
        // Starts fully transparent, so that the rays don't flash up before their colour is
        // changed.
        glow.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Scale, drawing.Color) = (Assets.Picture("UI/rays"), 1.6f, Color.White.WithAlpha(0)));
        glow.Add<ScaleLerper>();
        glow.Add<SpriteRendererColorLerper>();
        var effect = glow.Add<PiniataPrizeEffect>();
        glow.SetActive(false);

        var twinkles = new SceneObject("Twinkles").Attach(new Particles { Look = Twinkles(), Rate = 7, Loops = true, PlaysWhenEnabled = true });
        // As a child of the glow, the twinkles are active only with it, and PlaysWhenEnabled
        // starts them when it is switched on.
        twinkles.Owner.SetParent(glow);

        var halo = new SceneObject("Halo");
        halo.Add<PictureDrawing>(light => (light.Picture, light.Scale, light.Alpha) = (Assets.Picture("UI/glow"), 2.5f, .75f));
        var icon = new SceneObject("Icon");
        var drawing = icon.Add<PictureDrawing>();
        // Halo and icon share a parent, so the prize's clip grows and turns both together, while
        // the glow beside them keeps still.
        var sprite = new SceneObject("Sprite", halo, icon);
        sprite.Add<ObjectFigure>(figure => figure.Use(PrizeClips));
        var animator = sprite.Add<Animator>();
        var made = new SceneObject("Prize", glow, sprite);
        // PiniataView.HidePrize reads whether this object is active to tell if a prize is showing,
        // so it must start switched off.
        made.SetActive(false);
        return made.Attach(new PiniataPrize { Sprite = drawing, Animator = animator, Effect = effect });
    }

    /// <summary>
    /// Looks in the popup's own folder; pictures from elsewhere, such as the rays, are added by
    /// hand.
    /// </summary>
    private static SceneObject Drawn(string name, string picture, float scale)
    {
        var made = new SceneObject(name);
        made.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Scale) = (Assets.Picture(Pictures + picture), scale));
        return made;
    }

    /// <summary>
    /// Returns the particles, not their object; callers that need it for the scene take Owner.
    /// </summary>
    private static Particles Thrown(string name, int burst, ParticleLook look) =>
        new SceneObject(name).Attach(new Particles { Burst = burst, Look = look, Duration = .1f });

    /// <summary>
    /// The names count from 1: "paper" with 6 loads paper_1 to paper_6, and each of these must
    /// exist.
    /// </summary>
    private static Raster[] Numbered(string name, int count) => [.. Enumerable.Range(1, count).Select(number => Assets.Picture($"{Pictures}{name}_{number}"))];
}
