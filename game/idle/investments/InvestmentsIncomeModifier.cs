using System.Globalization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Makes investments earn more for a while; with the value 0 they earn nothing.</summary>
public sealed class InvestmentsIncomeModifier : Modifier
{
    private readonly HeldMultiplicator multiplyingValue;
    private readonly IMultiplicationManager multiplicationManager;
    private readonly IInvestmentsManager investmentsManager;
    private bool hasStoppedIncome;

    public InvestmentsIncomeModifier(
        string name,
        string nameWithValues,
        string description,
        double value,
        float duration,
        float timeLeft,
        MultiplicationSource multiplicationSource,
        string iconPath,
        IResourcesLoader resourcesLoader,
        IMultiplicationManager multiplicationManager,
        IInvestmentsManager investmentsManager,
        bool isNegative)
        : base(name, nameWithValues, description, value, iconPath, resourcesLoader, isNegative)
    {
        multiplyingValue = new(multiplicationManager, multiplicationSource, MultiplicationTarget.InvestmentsOnline);
        this.multiplicationManager = multiplicationManager;
        this.investmentsManager = investmentsManager;
        ModifierType = ModifierType.InvestmentsIncome;
        InlineIconTag = isNegative ? "" : InlineIcons.OnlineIncome;
        Duration = duration;
        TimeLeft = timeLeft;
    }

    public override string GroupingIdentifier => "InvestmentIncomeGroupingIdentifier";

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        if (TimeLeft <= 0)
            return;
        if (ValueWithBonus != 0)
        {
            multiplyingValue.Hold(ValueWithBonus);
        }
        else if (!hasStoppedIncome)
        {
            investmentsManager.StopInvestmentsIncome();
            hasStoppedIncome = true;
        }
    }

    public override void EndUsingModifier()
    {
        base.EndUsingModifier();
        multiplyingValue.Release();
        if (hasStoppedIncome)
            investmentsManager.ResumeInvestmentsIncome();
        hasStoppedIncome = false;
    }

    /// <summary>This boost, lasting as long as both together; against a running penalty, as long as itself.</summary>
    public override Modifier? Combine(Modifier other)
    {
        if (other is not InvestmentsIncomeModifier running)
            return base.Combine(other);
        var both = running.IsNegative == IsNegative;
        var combined = new InvestmentsIncomeModifier(
            Name, NameWithValues, Description, Value,
            both ? Duration + running.Duration : Duration,
            both ? TimeLeft + running.TimeLeft : TimeLeft,
            multiplyingValue.Source, IconPath, ResourcesLoader, multiplicationManager, investmentsManager, IsNegative);
        combined.SetBonusMultiplier(BonusMultiplier);
        return combined;
    }

    public override ModifierSaveLoadData Save() => new PeriodicalModifierSaveLoadData(
        Templates.Name, Templates.NameWithValues, Templates.Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative,
        Duration, TimeLeft, multiplyingValue.Source);

    protected override string GetName() => WithFactor(Templates.Name);

    protected override string GetNameWithValues() => WithFactor(Templates.NameWithValues);

    protected override string GetDescription()
    {
        var minutes = MathF.Round(Duration / 60).ToString(CultureInfo.CurrentCulture);
        return IsNegative
            ? Templates.Description.Replace("#1", minutes)
            : Templates.Description.Replace("#1", Value.ToString(CultureInfo.CurrentCulture)).Replace("#2", minutes);
    }

    private string WithFactor(string template) => template.Replace("#1", ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}
