/*
 * Shows the modifier of investment income that is running, good or bad, with its icon, name and
 * time left. Build assembles the objects and keeps both backgrounds; the base class follows the
 * modifiers, and the overrides choose the modifier, its texts and its look. A boost of chops takes
 * precedence: while it occupies the restaurant this capsule is blocked and hidden, and afterwards
 * it returns if its own modifier still runs.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows that investments earn more for a while, or nothing.</summary>
public sealed class InvestmentsCapsule : ModifierCapsule
{
    /// <summary>
    /// The second colour goes with the background for negative modifiers; SetBackgroundSprite
    /// switches both together.
    /// </summary>
    private const string Letters = "#1A7487", LettersOnRed = "#8E2F23";

    /// <summary>
    /// Loaded in Build, so that SetBackgroundSprite only has to swap pictures.
    /// </summary>
    public Raster? NegativeSprite { get; set; }

    /// <summary>In the middle of the clock.</summary>
    public Image ModifierIcon { get; set; } = null!;

    public static SceneObject Build()
    {
        var clock = Picture("UI/clock_back").Sized(112, 112).Holding(
            Picture(out var radial, "UI/clock_fill").Filling(15, 14, 15, 16),
            Picture(out var icon, "ModifiersIcons/icon_investment_income").With<Image>(image => image.KeepsAspect = true).Sized(74, 74).At(Align.Centre, 0, 1));
        // Both pictures show the time left; unlike the clock, which carries the icon in its
        // middle, the bar has the written time beside it.
        var bar = Picture("UI/progress_small_back").Holding(Picture(out var timeLeft, "UI/progress_small_gold").Filling(7, 7, 7, 7));
        (radial.Fill, timeLeft.Fill) = (ImageFill.Clockwise, ImageFill.FromLeft);
        return Column(
                OneLine(out var name, Theme.OnColor(40, Letters)),
                Row(bar.Wide(190), OneLine(out var time, Theme.OnColor(36, Letters) with { Color = Theme.Gold })).Spaced(Theme.Gap))
            .Named("InvestmentsCapsule").Painted("UI/modifier_capsule").Padded(new(100, 8, 34, 18)).Spaced(0).Sized(580, 128)
            .Holding(clock.At(Align.Left, -26, 4))
            .With<ModifierCapsuleSlider>(slider => (slider.TimeLeftSlider, slider.TimeFillingRadial) = (timeLeft, radial)).With<ModifierCapsuleSlider>(out var slider)
            .With<InvestmentsCapsule>(capsule =>
            {
                (capsule.NameLabel, capsule.TimeLeftLabel, capsule.ModifierCapsuleSlider) = (name, time, slider);
                (capsule.ModifierIcon, capsule.IsBlockable) = (icon, true);
                // The image still has the picture painted above, which is kept as the normal one
                // to return to after a negative modifier.
                capsule.FillImage = capsule.Owner.Require<Image>();
                (capsule.NormalSprite, capsule.NegativeSprite) = (capsule.FillImage.Picture, Stage.Current.Assets.Picture("UI/modifier_capsule_bad"));
            });
    }

    /// <summary>A boost of chops needs the place.</summary>
    public void ConstructWithInjection(IModifiersManager modifiersManager, Occupancy restaurant)
    {
        Follow(modifiersManager);
        // Runs at each change of the chops' hold on the restaurant, until the bag is disposed of.
        restaurant.Watch(Occupant.Chops).Subscribe(isChopBoosted =>
        {
            if (isChopBoosted)
            {
                // Blocked as well as disabled, because the modifiers are still followed meanwhile
                // and one of them may start during the boost.
                Block();
                Disable();
                return;
            }
            Unblock();
            // The investment modifier may have ended while the chops had the place; then the
            // capsule stays hidden.
            if (IsBoosting)
                Enable();
        }).AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// Goes by type, so negative modifiers of investment income are shown too.
    /// </summary>
    protected override bool ExpectedModifier(Modifier modifier) => modifier is InvestmentsIncomeModifier;

    /// <summary>
    /// Unlike the chop capsule, this one takes its name from the modifier, so both name and icon
    /// change with it.
    /// </summary>
    protected override void SetStaticTextLabels() =>
        (NameLabel.Text, ModifierIcon.Picture) = (CurrentModifier!.NameWithValues, CurrentModifier.IconSprite());

    protected override void SetBackgroundSprite()
    {
        // Needs a current modifier. Both cases set the picture and the styles, so a positive
        // modifier after a negative one gets its normal look back. The time keeps its gold letters
        // in either case, since the colour is replaced after OnColor; only what else OnColor
        // derives from the given colour differs.
        var isNegative = CurrentModifier!.IsNegative;
        FillImage.Picture = isNegative ? NegativeSprite : NormalSprite;
        (NameLabel.Style, TimeLeftLabel.Style) = (
            Theme.OnColor(40, isNegative ? LettersOnRed : Letters), Theme.OnColor(36, isNegative ? LettersOnRed : Letters) with { Color = Theme.Gold });
    }
}
