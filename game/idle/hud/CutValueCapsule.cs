/*
 * Shows the current chop boost with its name, its bonus and the time left, as seconds on a clock
 * and as a bar. Build assembles the objects and hands them to the capsule; ConstructWithInjection
 * then starts following the modifiers through the base class. The overrides say which modifiers
 * count and what the labels read, and the name comes from the blender's reminders.
 */
using System.Globalization;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Cheers the player on while chops are worth more.</summary>
public sealed class CutValueCapsule : ModifierCapsule
{
    /// <summary>
    /// Both axes share the same keys, so the capsule keeps its proportions: from 0.6 it overshoots
    /// to 1.08 at 0.18 seconds and settles at 1 after 0.3.
    /// </summary>
    private const string Clips = """
        { "clips": { "Show": { "time": 0.3, "keys": { ".": {
            "sx": [[0, 0.6], [0.18, 1.08, "out"], [0.3, 1]], "sy": [[0, 0.6], [0.18, 1.08, "out"], [0.3, 1]] } } } } }
        """;

    public Label BonusDescription { get; set; } = null!;

    public static SceneObject Build()
    {
        var clock = Picture("UI/clock_back").Sized(190, 190).Holding(
            Picture(out var radial, "UI/clock_fill").Filling(26, 24, 26, 28),
            OneLine(out var seconds, Theme.Number with { Size = 84 }).Filling(30, 30, 30, 34));
        // The bar and the clock's face tell the same time left, one from the left and one
        // clockwise; the slider component gets both.
        var bar = Picture("UI/progress_small_back").Holding(Picture(out var timeLeft, "UI/progress_small_gold").Filling(7, 7, 7, 7));
        (radial.Fill, timeLeft.Fill) = (ImageFill.Clockwise, ImageFill.FromLeft);
        // The capsule is added last, because its setup needs the slider and the background that
        // the steps before it provide.
        return Column(
                OneLine(out var name, Theme.OnColor(58, "#1A7487")),
                OneLine(out var bonus, Theme.OnColor(44, "#1A7487") with { Color = Theme.Gold }),
                bar.Wide(440))
            .Named("CutValueCapsule").Painted("UI/modifier_capsule").Padded(new(170, 12, 60, 26)).Spaced(8).Sized(760, 212)
            .Holding(clock.At(Align.Left, -34, 4))
            .With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<ModifierCapsuleSlider>(slider => (slider.TimeLeftSlider, slider.TimeFillingRadial) = (timeLeft, radial)).With<ModifierCapsuleSlider>(out var slider)
            .With<CutValueCapsule>(capsule =>
            {
                (capsule.NameLabel, capsule.TimeLeftLabel, capsule.BonusDescription, capsule.ModifierCapsuleSlider) = (name, seconds, bonus, slider);
                capsule.FillImage = capsule.Owner.Require<Image>();
                // Remembers the background painted above as the normal one, so this must run
                // before anything changes the picture.
                capsule.NormalSprite = capsule.FillImage.Picture;
            });
    }

    public void ConstructWithInjection(IModifiersManager modifiersManager, IKitchenUpsManager kitchenUps)
    {
        // Subscribed before Follow, so that a reminder sent while Follow runs reaches the label.
        // SetStaticTextLabels doesn't touch the name.
        kitchenUps.Blender.ReminderStream.Subscribe(reminder => NameLabel.Text = reminder).AddToDisposeBag(disposeBag);
        Follow(modifiersManager);
    }

    protected override bool ExpectedModifier(Modifier modifier) => modifier.IsChopBoost;

    /// <summary>
    /// Needs a current modifier, as SetStaticTextLabels does; without one the access fails.
    /// </summary>
    protected override void SetTimeLabelText() => TimeLeftLabel.Text = TimeFormatter.FormatTimeWithTotalSeconds(CurrentModifier!.TimeLeft);

    /// <summary>
    /// The number follows the player's culture: 2.5 reads "2.5x" in English and "2,5x" in German.
    /// </summary>
    protected override void SetStaticTextLabels() =>
        BonusDescription.Text = $"{CurrentModifier!.ValueWithBonus.ToString(CultureInfo.CurrentCulture)}x {ScriptLocalization.GENERAL.CHOP_VALUE}";

    protected override void OnEnable()
    {
        base.OnEnable();
        // Plays at each enabling, so the capsule pops up anew for each boost that brings it back.
        Owner.Require<Animator>().Play("Show");
    }
}
