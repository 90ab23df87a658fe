using System.Globalization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Makes chops worth more for a while.</summary>
public sealed class CutValueModifier : Modifier
{
    private readonly HeldMultiplicator multiplyingValue;

    public CutValueModifier(
        string name,
        string nameWithValues,
        string description,
        double value,
        float duration,
        float timeLeft,
        MultiplicationSource multiplicationSource,
        string iconPath,
        IResourcesLoader resourcesLoader,
        IMultiplicationManager multiplicationManager)
        : base(name, nameWithValues, description, value, iconPath, resourcesLoader, isNegative: false)
    {
        multiplyingValue = new(multiplicationManager, multiplicationSource, MultiplicationTarget.CutValue);
        ModifierType = ModifierType.CutValue;
        InlineIconTag = InlineIcons.CutValue;
        Duration = duration;
        TimeLeft = timeLeft;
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

    public override ModifierSaveLoadData Save() => new PeriodicalModifierSaveLoadData(
        Templates.Name, Templates.NameWithValues, Templates.Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative,
        Duration, TimeLeft, multiplyingValue.Source);

    protected override string GetName() => WithFactor(Templates.Name);

    protected override string GetNameWithValues() => WithFactor(Templates.NameWithValues);

    protected override string GetDescription() =>
        WithFactor(Templates.Description).Replace("#2", Duration.ToString(CultureInfo.CurrentCulture));

    private string WithFactor(string template) => template.Replace("#1", ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}
