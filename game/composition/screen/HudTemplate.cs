/*
 * Assembles the bar at the top of the screen as a tree of scene objects. Build is the way in: it
 * takes the buttons and capsules from HudContents, adds the two balances with their tongues, and
 * hangs everything in one box that carries the HUD component. The private methods each return one
 * piece and hand out the component inside it, so that Build can connect pieces that must know each
 * other. The bubble isn't part of that box: it comes back separately, and the caller has to put it
 * on the screen.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Hud;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Hud;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Composition;

/// <summary>The top of the screen: what the player owns and earns, and the ways to more of it.</summary>
public static class HudTemplate
{
    /// <summary>
    /// Serves twice: as the height of the box and as the BaseHeight that HUD receives, so the two
    /// can't drift apart.
    /// </summary>
    private const float Height = 222;
    /// <summary>
    /// The gap at the right edge, shared by the gear and the column of buttons below it.
    /// </summary>
    private const float Side = 30;

    /// <summary>The parts that hang below the balances.</summary>
    public static readonly string[] BelowBalances = ["Capsules", "CoinsPerSecond", "TappingSpeed", "Buttons"];

    /// <summary>Where capsules and further buttons begin. A high card covers them: its close button lies on the first of these buttons.</summary>
    private const float Below = 236;

    /// <summary>
    /// The clip ends enlarged at 1.24 and turned by 6, without a key that leads back to 1 and 0.
    /// Its speed is bound to "Direction", so that value decides how the clip runs.
    /// </summary>
    private const string IconClips = """
        { "clips": { "ResizeAndShake": { "time": 0.12, "keys": { ".": {
            "sx": [[0, 1], [0.12, 1.24, "out"]], "sy": [[0, 1], [0.12, 1.24, "out"]], "turn": [[0, 0], [0.05, -7], [0.12, 6]] } } } },
          "layers": [{ "states": { "ResizeAndShake": { "speed": "Direction" } } }] }
        """;

    /// <summary>
    /// Grows past its full size, to 1.05 by 1.06 at 0.12, and settles at 1 by 0.2. It is opaque by
    /// 0.06, well before it stops moving.
    /// </summary>
    private const string BubbleClips = """
        { "clips": { "Show": { "time": 0.2, "keys": { ".": {
            "sx": [[0, 0.7], [0.12, 1.05, "out"], [0.2, 1]], "sy": [[0, 0.6], [0.12, 1.06, "out"], [0.2, 1]], "alpha": [[0, 0], [0.06, 1]] } } } } }
        """;

    /// <param name="hud">The bar.</param>
    /// <param name="tappingSpeed">Its label below the stars.</param>
    /// <param name="bubble">Explains what was tapped; it belongs before whatever may cover the bar's surroundings.</param>
    public static SceneObject Build(out HUD hud, out ChopsPerSecondLabel tappingSpeed, out SceneObject bubble)
    {
        // Called once and kept, since each call builds new objects. The first button is placed
        // alone in the corner and the rest go into the column, so the list must never be empty.
        var buttons = HudContents.Buttons();
        // Made before the bar, because HUD is given the popup while the bar is put together.
        bubble = Bubble(out var popup);
        // Tongues come before the balances, so the balances are drawn over their upper ends: a
        // balance starts at 24 and is 124 high, down to 148, while its tongue starts at 136. The
        // four names in BelowBalances must match the names given here, as MainSceneUi looks the
        // parts up by them.
        var made = Box(
                UnfoldingPlace.Column(HudContents.Capsules()).Named("Capsules").At(Align.Top, 0, -Below),
                Tongue("CoinsPerSecond", Box(TongueText(out _).With<MoneyPerSecLabelUpdater>(out var income).Filling(24, 8, 24, 12)), tongue => income.Tongue = tongue).Explained("HUD/COINS_PER_SECOND").At(Align.UpperLeft, 168, -136),
                Tongue("TappingSpeed", Speed(out var speed), tongue => speed.Tongue = tongue).Explained("HUD/TAPS_PER_SECOND").At(Align.UpperLeft, 756, -136),
                Balance<MoneyLabelUpdater>("Coins", 500, Icon("coin", HudTarget.Coins), PlusButton<AddCoinsButtonController>("AddCoinsButton"))
                    .Explained("HUD/COINS").At(Align.UpperLeft, 90, -24),
                Balance<StarsLabelUpdater>("Stars", 346, Icon("star", HudTarget.Stars), PlusButton<AddStarsButtonController>("AddStarsButton"))
                    .Explained("HUD/STARS").At(Align.UpperLeft, 700, -24),
                buttons[0].At(Align.UpperRight, -Side, -24),
                UnfoldingPlace.Column(buttons[1..]).Named("Buttons").At(Align.UpperRight, -Side - buttons[0].Require<UiRect>().Width / 2, -Below))
            .Named("HUD").AlongTop(Height).With<HUD>(bar => (bar.BaseHeight, bar.Popup, bar.Settings) = (Height, popup, buttons[0])).With(out hud);
        // Copied from a local, because a lambda above uses the component and C# lets no lambda
        // capture an out parameter.
        tappingSpeed = speed;
        return made;
    }

    /// <summary>A number between its sign and a button for more.</summary>
    private static SceneObject Balance<TLabel>(string name, float width, SceneObject icon, SceneObject plus) where TLabel : BalanceLabel, new() =>
        Box(
                OneLine(out _, Theme.Number).Named("Amount").With<TLabel>(label => label.Monospace = 33).Filling(90, 0, 138, 8),
                icon.At(Align.Left, 2, 4).With<UiRect>(rect => rect.Pivot = Align.Centre), plus.At(Align.Right, 4, 0))
            .Named(name).With<Button>().With<ButtonSoundsPlayer>().On("UI/hud_capsule").Sized(width, 124);

    /// <summary>Hangs below a balance.</summary>
    private static SceneObject Tongue(string name, SceneObject content, Action<HudTongue> use) =>
        Box(content.Filling()).Named(name).With<Button>().With<ButtonSoundsPlayer>().With(use).On("UI/hud_tongue").Sized(272, 80);

    private static SceneObject TongueText(out Label label) => OneLine(out label, Theme.Body with { Size = 40 }).Named("Amount");

    /// <summary>
    /// The label and the slider are made first and then given to ChopsPerSecondLabel, which gets
    /// both the number and the bar to fill.
    /// </summary>
    private static SceneObject Speed(out ChopsPerSecondLabel speed)
    {
        // The picture stays at the left of a clipped box, and the slider's bar is that box.
        // Narrowing it cuts the picture off instead of squeezing it.
        var full = Box(Picture("UI/hud_tongue_full").At(Align.Left)).Named("Full").Clipped().Filling();
        return Box(full, TongueText(out var label).Filling(16, 8, 16, 12))
            .With<Slider>(slider => slider.Bar = full.Require<UiRect>()).With<Slider>(out var slider)
            .With<ChopsPerSecondLabel>(made => (made.TapPerSecondLabel, made.FillSlider) = (label, slider)).With(out speed);
    }

    /// <summary>
    /// The glow is a child of the icon and exists only once Holding has run, so the icon's
    /// component gets it in the last step.
    /// </summary>
    private static SceneObject Icon(string picture, string tag) =>
        Picture($"UI/Icons/{picture}").Tagged(tag)
            .With<ObjectFigure>(figure => figure.Use(IconClips)).With<Animator>()
            .With<HUDCurrencyIcon>(out var icon)
            .Holding(Glow(out var glow).At(Align.Centre))
            .With<HUDCurrencyIcon>(_ => icon.ParticleSystemPlayer = glow);

    /// <summary>
    /// Hands out the particles besides their object, since the icon's component needs the particles
    /// themselves.
    /// </summary>
    private static SceneObject Glow(out Particles glow)
    {
        // A burst has 7 sparkles, each with a scale from .5 to 1.1. The picture comes from the
        // current stage, which must therefore be there before the bar is built.
        glow = new Particles
        {
            Look = new ParticleLook
            {
                Pictures = [Stage.Current.Assets.Picture("UI/sparkle")],
                Scale = (.5f, 1.1f),
                LifeTime = (.35f, .6f),
                Speed = (120, 260),
                Drag = .8f,
                EndScale = .3f,
                Spin = (-90, 90),
            },
            Burst = 7,
        };
        var made = Box().Named("Glow");
        made.Attach(glow);
        return made;
    }

    /// <summary>
    /// The type argument alone decides what a tap does; the look is the same for each balance.
    /// </summary>
    private static SceneObject PlusButton<T>(string name) where T : HudButtonController, new() => SignButton(out _, "plus").Named(name).With<T>();

    /// <summary>Hangs below what it explains, with an arrow that points up.</summary>
    private static SceneObject Bubble(out HUDPopup popup)
    {
        // Kept in a variable because HUDPopup receives its rectangle along with the text.
        var arrow = Picture("UI/bubble_arrow").Sized(76, 50).At(Align.Top, 0, 36);
        // Starts hidden. With 48 of padding on either side of a text 560 wide, it takes 656
        // across.
        return Column(Label(out var text, Theme.Body).Wide(560), arrow)
            .Named("HUDPopup").AsWayOut().On("UI/bubble").Padded(new(48, 40, 48, 50)).At(Align.Top).Hidden()
            .With<Group>().With<Afterimage>().With<ObjectFigure>(figure => figure.Use(BubbleClips)).With<Animator>()
            .With<HUDPopup>(bubble => (bubble.TextHolder, bubble.ArrowIndicator) = (text, arrow.Require<UiRect>())).With(out popup);
    }
}
