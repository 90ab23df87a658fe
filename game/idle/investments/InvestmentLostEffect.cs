/*
 * Plays a short animation over the scene when a penalty takes units of the best investment. Build
 * makes the object with its hidden child; SpawnEffect then fills in icon and amount, lets the
 * modifier take the units and starts the routine that shows the child, waits for the clip and
 * hides it again.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Idle.Investments;

/// <summary>The best investment shows up once more, with the units that it has lost, and drifts away.</summary>
public sealed class InvestmentLostEffect : Component
{
    private const string AnimationName = "SlideUpWithResizeAndAlphaChange";
    /// <summary>
    /// The key under "keys" is the name of the child object that Build makes, and the clip's name
    /// equals AnimationName; each pair has to be changed together.
    /// </summary>
    private const string Clips = """
        { "clips": { "SlideUpWithResizeAndAlphaChange": { "time": 2.4, "keys": { "Lost": {
            "y": [[0, 60], [0.35, 0, "out"], [0.9, 0], [2.4, -240, "in"]],
            "turn": [[0, 0], [0.35, 0], [0.45, -7], [0.55, 6], [0.65, -5], [0.75, 4], [0.9, 0], [2.4, 9, "in"]],
            "sx": [[0, 0.3], [0.35, 1, "over"], [1.2, 1], [2.4, 0.6, "in"]], "sy": [[0, 0.3], [0.35, 1, "over"], [1.2, 1], [2.4, 0.6, "in"]],
            "alpha": [[0, 0], [0.15, 1], [1.6, 1], [2.4, 0, "line"]] } } } } }
        """;
    private const float IconSize = 1.35f;
    private static readonly TextStyle Letters = Theme.Prize with { Size = 110, Color = Color.Parse("#FF8266") };
    private static readonly Vector2 BesideTheChef = new(-215, 190);
    private static readonly Vector2 AmountPlace = new(62, -66);

    private PictureDrawing investmentIconImage = null!;
    private Label label = null!;
    private SceneObject lost = null!;

    public static SceneObject Build()
    {
        var icon = new SceneObject("Icon") { Order = 1 };
        var amount = new SceneObject("Amount") { LocalPosition = AmountPlace, LocalScale = new(PictureDrawing.WorldScale), Order = 2 };
        // Hidden until PlayAnimation, so that an empty icon and label don't show before the first
        // loss.
        var lost = new SceneObject("Lost", icon, amount).Hidden();
        lost.Add<Group>();
        var made = new SceneObject("InvestmentLost", lost) { LocalPosition = BesideTheChef };
        made.Add<ObjectFigure>(figure => figure.Use(Clips));
        made.Add<Animator>();
        made.Add<InvestmentLostEffect>(effect =>
        {
            effect.investmentIconImage = icon.Add<PictureDrawing>(drawing => drawing.Scale = PictureDrawing.WorldScale * IconSize);
            effect.label = amount.Add<Label>(text => (text.Style, text.Wraps, text.Alignment) = (Letters, false, Align.Centre));
            effect.lost = lost;
        });
        return made;
    }

    public void SpawnEffect(BestInvestmentLossModifier modifier)
    {
        // The best one may be another when these units are gone.
        investmentIconImage.Picture = modifier.BestInvestmentIcon;
        label.Text = "-" + modifier.ValueWithBonus.ToString(CultureInfo.CurrentCulture);
        modifier.StartUsingModifier();
        // A second loss may come within the 2.4 seconds of the first. Its routine must not go on,
        // or it would hide the child in the middle of the new run.
        StopAllRoutines();
        StartRoutine(PlayAnimation());
    }

    private IEnumerator PlayAnimation()
    {
        lost.SetActive(true);
        var animator = Owner.Require<Animator>();
        animator.Play(AnimationName);
        // The wait takes its length from the clip, so a new time in Clips needs no change here.
        yield return Wait.Seconds(animator.LengthOf(AnimationName));
        lost.SetActive(false);
    }
}
