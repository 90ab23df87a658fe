/*
 * Assembles the ticket's scene out of pictures, labels, a progress bar and animation clips, and
 * changes it as its order moves on. The static Build makes the whole ticket, including the
 * SpecialOrder that drives it, and hands the banner its parts. SpecialOrder then calls
 * InitializeWithData for each dish, SetInProgressAnim once it is tapped and ShowProgress with each
 * counted chop. The same ticket serves one dish after another, so InitializeWithData has to undo
 * whatever the last order left showing.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Input;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Orders;

/// <summary>What the ticket shows: the dish, and how much of it is done.</summary>
public sealed class SpecialOrderBanner : Component
{
    private const float Width = 380;
    private const float Height = 560;
    private const float BarWidth = 320;
    private const int CrumbsOfChop = 3;
    private const int CrumbsOfOrder = 16;

    /// <summary>It hangs on its clip: everything swings around the paper's upper edge.</summary>
    private const string Clips = """
        {
          "clips": {
            "Waiting": { "time": 2.4, "loop": true, "keys": {
              "Paper": { "turn": [[0, -3, "smooth"], [0.35, 4, "smooth"], [0.7, -4.5, "smooth"], [1, 2, "smooth"], [1.3, -3], [2.4, -3]], "sx": [[0, 1], [0.2, 1.05, "out"], [0.7, 1], [2.4, 1]], "sy": [[0, 1], [0.2, 1.05, "out"], [0.7, 1], [2.4, 1]] } } },
            "Taken": { "time": 0.5, "keys": {
              "Paper": { "turn": [[0, -3], [0.12, 6, "out"], [0.3, -1, "smooth"], [0.5, 2, "smooth"]], "sx": [[0, 1], [0.08, 0.88, "out"], [0.24, 1.08, "out"], [0.4, 1]], "sy": [[0, 1], [0.08, 0.88, "out"], [0.24, 1.08, "out"], [0.4, 1]] } } },
            "InProgress": { "time": 3, "loop": true, "keys": { "Paper": { "turn": [[0, 2, "smooth"], [1.5, 0.6, "smooth"], [3, 2]] } } },
            "Still": { "time": 0.1, "keys": { "Paper/Meal": { "sx": [[0, 1]] } } },
            "ProgressBounce": { "time": 0.2, "keys": {
              "Paper/Meal": { "sx": [[0, 1.1], [0.2, 1, "out"]], "sy": [[0, 0.9], [0.08, 1.06, "out"], [0.2, 1]], "y": [[0, 0], [0.07, -10, "out"], [0.2, 0, "in"]] },
              "Paper/ProgressBar": { "sx": [[0, 1.05], [0.2, 1, "out"]], "sy": [[0, 1.22], [0.2, 1, "out"]] } } },
            "Shine": { "time": 24, "loop": true, "keys": { "Rays": { "turn": [[0, 0], [24, 360]] } } }
          },
          "layers": [
            { "start": "Waiting", "states": { "Waiting": {}, "Taken": { "then": "InProgress" }, "InProgress": {} } },
            { "start": "Still", "states": { "Still": {}, "ProgressBounce": {} } },
            { "start": "Shine", "states": { "Shine": {} } }
          ]
        }
        """;

    private static readonly TextStyle NameStyle = Theme.Heading with { Size = 50 };
    private Animator animator = null!;
    private Image mealImage = null!;
    private Label mealNameLabel = null!;
    private SceneObject newMealSticker = null!;
    private SceneObject rays = null!;
    private Slider progress = null!;
    private Label hint = null!;
    private ServingPlatterLabels call = null!;
    private Particles crumbs = null!;

    /// <summary>The ticket, which waits beyond the left edge of the screen.</summary>
    public static SceneObject Build()
    {
        var sticker = Picture("Order/sticker").Named("New").At(Align.Centre, -128, 172).Turned(12).Holding(
            Label(ScriptLocalization.POPUP_SPECIAL_ORDER.NEW.ToUpperInvariant(), Theme.OnColor(48, "#B4661A")).At(Align.Centre, 0, -2));
        var bar = ProgressBar(out var slider, isSmall: true).Sized(BarWidth, 48).At(Align.Centre, 0, -196);
        var spray = new SceneObject("Crumbs") { LocalPosition = new(-BarWidth / 2, 0) };
        var crumbs = spray.Attach(new Particles { Look = CrumbsLook() });
        // The clips find their targets by name and nesting, as in Paper/Meal, so a part that is
        // renamed or moved elsewhere is no longer animated.
        var paper = Box(
            Picture("Order/ticket").At(Align.Centre, 4, -19),
            Picture("Order/clip").At(Align.Top, 0, 44),
            Picture(out var meal, "SpecialOrders/Italy/margherita").Named("Meal").Sized(290, 252).At(Align.Centre, 0, 80),
            Label(out var name, NameStyle).Named("Name").Sized(330, 104).At(Align.Centre, 0, -104),
            bar.Holding(spray, Label(out var hint, Theme.OnColor(36, "#5A3A22")).At(Align.Centre, 0, 2)), sticker).Named("Paper").Sized(Width, Height).At(Align.Top);
        // Turns and stretches in the clips go around the pivot; with it in the middle, the paper
        // would spin in place instead of hanging.
        paper.Require<UiRect>().Pivot = Align.Top;
        (name.AutoSizes, name.FontSizeMin, name.FontSizeMax, name.MaxLines) = (true, 34, 50, 2);
        meal.KeepsAspect = true;

        var shine = Box(Picture("UI/rays").Sized(1000, 1000).At(Align.Centre)).Named("Rays").At(Align.Centre, 0, 20);
        var sheet = Box(shine, paper).Named("Ticket").Sized(Width, Height);
        sheet.LocalScale = new(PictureDrawing.WorldScale * .97f);
        sheet.Add<ObjectFigure>(figure => figure.Use(Clips));
        var moved = sheet.Add<Animator>();

        // The call to tap sits beside the sheet and not in it, so it neither swings nor shrinks
        // with the paper.
        var call = new SceneObject("Call", ServingPlatterLabels.Build(out var labels)) { LocalPosition = new(0, 8), Order = 1 };
        var ticket = new SceneObject("SpecialOrder", sheet, call) { Layer = WorldLayers.Notices };
        ticket.Add<BoxCollider>(area => area.Size = new Vector2(Width, Height) * PictureDrawing.WorldScale);
        ticket.Add<TapDetector>(taps => taps.IgnoresHastyTaps = true);
        ticket.Attach(new SideEntrance { Anchor = new(.174f, .67f), Seconds = .35f });
        // Build has to pass these on here: no other code sets them, and the methods that show an
        // order use them without a check for null.
        ticket.Add<SpecialOrderBanner>(banner =>
        {
            (banner.animator, banner.mealImage, banner.mealNameLabel, banner.newMealSticker) = (moved, meal, name, sticker);
            (banner.rays, banner.progress, banner.crumbs, banner.hint, banner.call) = (shine, slider, crumbs, hint, labels);
        });
        ticket.Add<SpecialOrder>();
        return ticket.Hidden();
    }

    public void InitializeWithData(SpecialOrderData data, bool isNew)
    {
        mealImage.Picture = Stage.Assets.Picture(data.FoodImage);
        mealNameLabel.Text = Translations.Get(data.NameKey);
        newMealSticker.SetActive(isNew);
        rays.SetActive(isNew);
        // Only a dish that has never been finished explains itself. For any other, reminders still
        // change the hint's text, but it stays out of sight.
        hint.Owner.SetActive(isNew);
        progress.Value = 0;
        progress.Owner.SetActive(false);
        call.Show(PlatterLabel.Tap);
        animator.Play("Waiting");
    }

    public void SetInProgressAnim()
    {
        rays.SetActive(false);
        call.Hide();
        progress.Owner.SetActive(true);
        // Taken runs for half a second and leads on to InProgress by its own "then". It ends at a
        // turn of 2, where InProgress begins, so the paper doesn't jump.
        animator.Play("Taken");
    }

    /// <summary>Says how the dish gets done.</summary>
    public void ShowReminder(string reminder) => hint.Text = reminder;

    /// <param name="share">How much of the dish is done.</param>
    public void ShowProgress(float share)
    {
        progress.Value = share;
        // The bar's middle is x = 0, so half its width comes off: a share of .25 puts the crumbs
        // at 320 * (.25 - .5) = -80, a full one at 160, the right end.
        crumbs.Owner.LocalPosition = new(BarWidth * (share - .5f), 0);
        // The last chop leaves 0 of chopsToDo, so the share is exactly 1 and the bigger burst
        // comes just once an order.
        crumbs.Throw(share < 1 ? CrumbsOfChop : CrumbsOfOrder);
        // Plays on the second layer, which only moves the meal and the bar, so the swing of the
        // paper on the first goes on.
        animator.Play("ProgressBounce", 1);
    }

    /// <summary>
    /// The directions spread evenly around 90, straight up. At most 900 / 2400 = 0.375 seconds
    /// bring a crumb to its peak, so one that lives for the full 0.6 is falling again when it
    /// vanishes.
    /// </summary>
    private static ParticleLook CrumbsLook() => new()
    {
        Pictures = [.. new[] { "tomato", "basil", "cheese" }.Select(crumb => Stage.Current.Assets.Picture($"Order/crumb-{crumb}"))],
        Scale = (1, 1.7f),
        Speed = (400, 900),
        Direction = (35, 145),
        Gravity = new(0, -2400),
        Spin = (-400, 400),
        LifeTime = (.35f, .6f),
        EndScale = .6f,
    };
}
