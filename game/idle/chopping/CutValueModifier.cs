/*
 * Holds a multiplier on the value of cuts from StartUsingModifier until EndUsingModifier, and
 * fills the factor and the duration into its texts. Saving and constructing mirror each other, so
 * a boost that has partly run comes back with the time it had left.
 */
using System.Globalization;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Makes chops worth more for a while.</summary>
public sealed class CutValueModifier : Modifier
{
    private readonly HeldMultiplicator multiplyingValue;

    public CutValueModifier(PeriodicalModifierSaveLoadData data, IResourcesLoader resourcesLoader, IMultiplicationManager multiplicationManager)
        : base(data, resourcesLoader)
    {
        multiplyingValue = new(multiplicationManager, data.MultiplicationSource, MultiplicationTarget.CutValue);
        InlineIconTag = InlineIcons.CutValue;
        Duration = data.Duration;
        TimeLeft = data.TimeLeft;
    }

    public override bool IsChopBoost => true;

    public override bool NeedsConsent => true;

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        // What shows the reward may have taken longer than the boost lasts.
        if (TimeLeft > 0)
            multiplyingValue.Hold(ValueWithBonus);
    }

    public override void EndUsingModifier()
    {
        base.EndUsingModifier();
        multiplyingValue.Release();
    }

    /// <summary>
    /// Saves the label's raw templates, not the filled texts, so that the placeholders are still
    /// there to fill after loading. The source goes along because the constructor needs it to hold
    /// the multiplier again.
    /// </summary>
    public override ModifierSaveLoadData Save() => new PeriodicalModifierSaveLoadData(
        Label.Name, Label.NameWithValues, Label.Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative,
        Duration, TimeLeft, multiplyingValue.Source);

    protected override string GetName() => WithFactor(Label.Name);

    protected override string GetNameWithValues() => WithFactor(Label.NameWithValues);

    protected override string GetDescription() =>
        WithFactor(Label.Description).Replace("#2", Duration.ToString(CultureInfo.CurrentCulture));

    /// <summary>
    /// A factor of 2 turns "x#1" into "x2"; a fraction gets the decimal sign of the player's
    /// culture.
    /// </summary>
    private string WithFactor(string template) => template.Replace("#1", ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}
