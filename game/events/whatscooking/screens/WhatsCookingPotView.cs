/*
 * Shows one of three simmering pots, hears strokes and taps on it, and lets its lid fly when it is
 * chosen. Build makes the figures for an index; SetViewModel, called with the same index, turns an
 * upward stroke into SelectPot and follows the streams for a new round, a bought look inside and a
 * selection. The pots share one view model, so each learns of a selection, but only the chosen one
 * opens. OnFrame adds up the time in untouched, and ShowHint starts it anew.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>A pot whose lid flies off when a finger strokes it upwards.</summary>
public sealed class WhatsCookingPotView : Component
{
    /// <summary>Seconds without a touch until an arrow shows what to do.</summary>
    private const float ShowBubbleArrowTime = 5;

    /// <summary>Seconds for a whole stroke, and the share of the screen's width that it has to cross.</summary>
    private const float TapTimeThreshold = 1.2f, TapDragThreshold = .03f;

    /// <summary>
    /// The layers, from 0, are the lid with the body, the cloud, the arrow, the flames and the
    /// steam. They run side by side, so the lid can hop while the flames burn. The hop and the
    /// arrow return to rest through their "then"; FlyLid has none, so the lid stays away until
    /// Simmer plays the idle state again.
    /// </summary>
    private const string Clips = """
        {
          "clips": {
            "Simmer": { "time": 1.7, "loop": true, "keys": { "Lid": {
              "y": [[0, 0], [0.12, -9, "out"], [0.24, 0, "in"], [0.3, -5, "out"], [0.38, 0, "in"], [1, 0], [1.1, -6, "out"], [1.2, 0, "in"], [1.7, 0]],
              "turn": [[0, 0], [0.12, 2.4, "out"], [0.24, 0, "in"], [0.3, -1.2], [0.38, 0], [1, 0], [1.1, -2, "out"], [1.2, 0, "in"], [1.7, 0]] } } },
            "Fly": { "time": 0.7, "keys": {
              "Lid": { "y": [[0, 0], [0.07, 8], [0.62, -1900, "out"], [0.7, -2000]], "x": [[0.07, 0], [0.7, 130]], "turn": [[0.07, 0], [0.7, 300, "line"]],
                "sx": [[0, 1], [0.07, 1.06], [0.16, 0.92], [0.7, 1.25]], "sy": [[0, 1], [0.07, 0.86], [0.16, 1.14], [0.7, 1.25]], "alpha": [[0.62, 1], [0.7, 0]] },
              "Body": { "sx": [[0, 1], [0.08, 1.05], [0.2, 0.97], [0.32, 1.02], [0.44, 1]], "sy": [[0, 1], [0.08, 0.92], [0.2, 1.07], [0.32, 0.98], [0.44, 1]] } } },
            "Hop": { "time": 0.9, "keys": { "Lid": {
              "y": [[0, 0], [0.1, 5], [0.3, -74, "out"], [0.5, 0, "in"], [0.6, -14, "out"], [0.7, 0, "in"], [0.9, 0]],
              "turn": [[0, 0], [0.1, 0], [0.3, 9, "out"], [0.5, -3, "in"], [0.6, 2], [0.7, 0], [0.9, 0]] } } },
            "Secret": { "time": 0.1, "keys": { "Cloud": { "alpha": [[0, 0]] } } },
            "Pop": { "time": 0.5, "keys": { "Cloud": { "alpha": [[0, 0], [0.05, 1]], "y": [[0, 190], [0.32, 0, "out"]], "sx": [[0, 0.1], [0.32, 1, "over"]], "sy": [[0, 0.1], [0.32, 1, "over"]] } } },
            "Float": { "time": 2.6, "loop": true, "keys": { "Cloud": { "y": [[0, 0], [1.3, -12], [2.6, 0]], "turn": [[0, 0], [0.65, 1.6], [1.95, -1.6], [2.6, 0]] } } },
            "Silent": { "time": 0.1, "keys": { "Hint": { "alpha": [[0, 0]] } } },
            "Point": { "time": 1.3, "keys": { "Hint": {
              "alpha": [[0, 0], [0.1, 1], [1.05, 1], [1.3, 0]], "y": [[0, 90], [0.25, 0, "over"], [0.45, 22], [0.65, -30, "out"], [0.85, 10], [1.3, -90, "in"]],
              "sx": [[0, 0.6], [0.25, 1, "over"]], "sy": [[0, 0.6], [0.25, 1, "over"]] } } },
            "Burn": { "time": 0.62, "loop": true, "keys": { "Flames": {
              "sy": [[0, 1], [0.1, 1.14], [0.2, 0.94], [0.33, 1.1], [0.45, 0.9], [0.62, 1]], "sx": [[0, 1], [0.2, 1.02], [0.45, 0.985], [0.62, 1]], "lean": [[0, 0], [0.16, 3], [0.36, -3], [0.62, 0]] } } },
            "Steam": { "time": 2.3, "loop": true, "keys": { "Wisps": {
              "y": [[0, 46], [2.3, -64, "line"]], "alpha": [[0, 0], [0.7, 0.75], [1.4, 0.6], [2.3, 0]], "lean": [[0, -5], [0.75, 6], [1.5, -6], [2.3, 5]], "sy": [[0, 0.6], [2.3, 1.1, "line"]] } } }
          },
          "layers": [
            { "start": "PotLidIdleAnimation", "triggers": { "FlyLid": "FlyLid", "NoInteractionLid": "NoInteractionLid" },
              "states": { "PotLidIdleAnimation": { "clip": "Simmer" }, "FlyLid": { "clip": "Fly" }, "NoInteractionLid": { "clip": "Hop", "then": "PotLidIdleAnimation" } } },
            { "start": "Secret", "triggers": { "Reveal": "Reveal" }, "states": { "Secret": {}, "Reveal": { "clip": "Pop", "then": "Float" }, "Float": {} } },
            { "start": "Silent", "states": { "Silent": {}, "Point": { "then": "Silent" } } },
            { "start": "FlameIdle", "states": { "FlameIdle": { "clip": "Burn" } } },
            { "start": "Steam", "states": { "Steam": {} } }
          ]
        }
        """;

    /// <summary>
    /// Positions in the list of layers above. A layer put in between shifts them, and also the bare
    /// 1 that stands for the cloud.
    /// </summary>
    private const int FlameLayer = 3, SteamLayer = 4, HintLayer = 2;

    /// <summary>The pots from left to right: their names, and how high their rims are above the stove.</summary>
    private static readonly (string Name, float Rim)[] Pots = [("left", 236), ("middle", 306), ("right", 240)];

    /// <summary>The same for all, so that the highest pot's arrow stays below the sign.</summary>
    private const float HintHeight = 424;

    private Animator animator = null!;
    private Image bonusIcon = null!;
    private Label bonusValue = null!;
    private Label bonusUnit = null!;
    private ReactiveActionView swipeView = null!;
    private ReactiveActionView tapView = null!;
    private UiRect hint = null!;
    private float rim;
    /// <summary>
    /// Seconds since the last hint or reset. A value below zero delays the arrow, and negative
    /// infinity holds it back.
    /// </summary>
    private float untouched;

    /// <summary>
    /// Lets the bonus view place the broth by the same rim. An index outside 0 to 2 throws.
    /// </summary>
    public static float RimOf(int pot) => Pots[pot].Rim;

    public static SceneObject Build(int pot)
    {
        var (name, rim) = Pots[pot];
        var lid = Picture($"Pots/lid_{name}").Named("Lid").At(Align.Bottom, 0, rim);
        // Makes the lid turn and stretch about a point close to its edge instead of its middle, as
        // a lid does that rattles on a rim.
        lid.Require<UiRect>().Pivot = new(.5f, .055f);
        var cloud = Picture("Pots/cloud").Named("Cloud").With<Group>().At(Align.Bottom, 4, rim + 160).Holding(
            Picture(out var icon, "ModifiersIcons/icon_star").Named("Icon").Sized(140, 140).At(Align.Centre, -4, 90),
            Label(out var value, Theme.Prize with { Size = 62 }).Named("Value").At(Align.Centre, -4, 2),
            Label(out var unit, Theme.Small).Named("Unit").At(Align.Centre, -4, -50));
        var body = Picture($"Pots/pot_{name}").Named("Body").At(Align.Bottom, 0, -11);
        // One area takes the touches for the whole pot, and its height goes with the rim: 236 +
        // 330 = 566 for the left pot, 636 for the middle one.
        var touched = Box().Named("Surface").With<TouchArea>().Sized(404, rim + 330).At(Align.Bottom, 0, -60);
        // Both listen to the same surface, one for strokes and the other for taps.
        var (swipe, tap) = (touched.Add<StrokeView>(), touched.Add<ReactiveActionView>());
        return Box(
                Picture("Pots/flames").Named("Flames").At(Align.Bottom, 0, -30),
                Picture("Pots/wisps").Named("Wisps").At(Align.Bottom, 0, rim + 50),
                Picture($"Pots/broth_{name}").Named("Broth").At(Align.Bottom, 0, rim - 57),
                body, lid, cloud,
                Picture("Pots/hint").Named("Hint").At(Align.Bottom, 0, HintHeight).As(out var hint),
                touched)
            .Named($"Pot{pot}").Sized(0, 0).With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<WhatsCookingPotView>(view =>
            {
                (view.animator, view.bonusIcon, view.bonusValue, view.swipeView, view.tapView) = (view.Owner.Require<Animator>(), icon, value, swipe, tap);
                view.bonusUnit = unit;
                (view.hint, view.rim) = (hint.Require<UiRect>(), rim);
            });
    }

    /// <param name="viewModel">All three.</param>
    /// <param name="pot">Which of them this one is.</param>
    /// <param name="onTouch">Is told of each tap.</param>
    public void SetViewModel(WhatsCookingPotsViewModel viewModel, int pot, Action onTouch)
    {
        // A share of the width at the time of this call: 1080 gives 32.4. Strokes and taps get the
        // same two limits, so that both judge a touch by one measure.
        var dragThreshold = TapDragThreshold * Stage.Screen.Size.X;
        var swipe = new ReactiveSwipeViewModel(TapTimeThreshold, dragThreshold);
        swipe.ElementSwipeStream.Where(direction => direction == SwipeDirection.Up).Subscribe(_ => viewModel.SelectPot(pot));
        swipeView.SetViewModel(swipe);
        var tap = new ReactiveTapViewModel(TapTimeThreshold, dragThreshold);
        tap.ElelementTapStream.Subscribe(_ =>
        {
            onTouch();
            // A tap while the lid hops or flies is still passed to onTouch, but doesn't start
            // another hint.
            if (animator.State() == "PotLidIdleAnimation")
                ShowHint();
        });
        tapView.SetViewModel(tap);

        viewModel.RoundStream.Subscribe(round =>
        {
            if (round is null)
                return;
            var modifier = round.Modifiers[pot];
            bonusIcon.Picture = modifier.IconSprite();
            (bonusValue.Text, bonusUnit.Text) = ContentOf(modifier);
            // Has to come before Reveal, because it hides the cloud and puts the arrow back in its
            // upper place.
            Simmer();
            // One after the other: three arrows at once are a wall.
            untouched = -.25f * pot;
            // For a round that is already revealed when it is shown; the stream below covers a
            // purchase made while it is open.
            if (round.RevealPurchased)
                Reveal();
        });
        viewModel.RevealPurchasedStream.Subscribe(_ => Reveal());
        viewModel.PotSelectedStream.Subscribe(selected =>
        {
            // Adding frames to negative infinity leaves it as it is, so the wait alone brings no
            // more arrows, on the other pots either, until something sets the count anew.
            untouched = float.NegativeInfinity;
            animator.Play("Silent", HintLayer);
            if (selected != pot)
                return;
            animator.SetTrigger("FlyLid");
            // Fly doesn't move the cloud, so a cloud that was revealed has to be hidden here.
            animator.Play("Secret", 1);
        });
    }

    public void ResetTime() => untouched = 0;

    protected override void OnFrame()
    {
        base.OnFrame();
        untouched += Stage.Time.Delta;
        // The counts begin at 0, -0.25 and -0.5, so the arrows come after about 5, 5.25 and 5.5
        // seconds. ShowHint sets each back to 0 at its own time, which keeps them apart.
        if (untouched >= ShowBubbleArrowTime)
            ShowHint();
    }

    /// <summary>Three secrets are worth a star if one sees which is the best.</summary>
    private static (string Amount, string Unit) ContentOf(Modifier modifier) => modifier.ModifierType switch
    {
        ModifierType.StarsReward => ($"{modifier.Value:0}", modifier.Value > 1 ? ScriptLocalization.GENERAL.STARS : ScriptLocalization.GENERAL.STAR),
        ModifierType.BoilingCoins => (RewardAmount.Of(modifier.ModifierType, modifier.Value), ScriptLocalization.WHATS_COOKING_PEEK.INCOME),
        _ => (RewardAmount.Of(modifier.ModifierType, modifier.Value),
            modifier.Duration > 0 ? ScriptLocalization.WHATS_COOKING_PEEK.BOOST.Replace("#1", $"{modifier.Duration:0}") : ""),
    };

    /// <summary>Three pots that move in step would look like one.</summary>
    private void Simmer()
    {
        // An earlier round may have left the arrow in the lower place that Reveal gives it.
        hint.AnchoredPosition = new(0, HintHeight);
        animator.Play("PotLidIdleAnimation", 0, Stage.Random.NextDouble());
        animator.Play("Secret", 1);
        animator.Play("FlameIdle", FlameLayer, Stage.Random.NextDouble());
        animator.Play("Steam", SteamLayer, Stage.Random.NextDouble());
    }

    /// <summary>
    /// The cloud is placed at rim + 160, which is 396 for the left pot and close to the arrow's
    /// 424. The arrow therefore goes down to rim - 190, which is 46 there and 116 for the middle
    /// pot.
    /// </summary>
    private void Reveal()
    {
        animator.SetTrigger("Reveal");
        // From now on the place above the lid is taken.
        hint.AnchoredPosition = new(0, rim - 190);
    }

    private void ShowHint()
    {
        // A tap leads here as well as the wait, so it also puts off the next arrow.
        untouched = 0;
        animator.SetTrigger("NoInteractionLid");
        animator.Play("Point", HintLayer);
    }

    /// <summary>Feels a stroke as soon as it is long enough: the lid must not wait until the finger is lifted.</summary>
    private sealed class StrokeView : ReactiveActionView
    {
        protected override void Listen(TouchArea surface)
        {
            base.Listen(surface);
            // Each movement of the finger is handled like the end of a touch, so the stroke is
            // judged again and again on its way. What the base listens to stays attached.
            surface.Drag += OnPointerUp;
        }
    }
}
