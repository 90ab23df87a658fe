using System.Globalization;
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
        PeriodicalModifierSaveLoadData data,
        IResourcesLoader resourcesLoader,
        IMultiplicationManager multiplicationManager,
        IInvestmentsManager investmentsManager)
        : base(data, resourcesLoader)
    {
        multiplyingValue = new(multiplicationManager, data.MultiplicationSource, MultiplicationTarget.InvestmentsOnline);
        this.multiplicationManager = multiplicationManager;
        this.investmentsManager = investmentsManager;
        InlineIconTag = IsNegative ? "" : InlineIcons.OnlineIncome;
        Duration = data.Duration;
        TimeLeft = data.TimeLeft;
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
        var more = running.IsNegative == IsNegative ? running : null;
        return new InvestmentsIncomeModifier(
            Record(new(Name, NameWithValues, Description, IconPath), Duration + (more?.Duration ?? 0), TimeLeft + (more?.TimeLeft ?? 0)),
            ResourcesLoader, multiplicationManager, investmentsManager);
    }

    public override ModifierSaveLoadData Save() => Record(Label, Duration, TimeLeft);

    protected override string GetName() => WithFactor(Label.Name);

    protected override string GetNameWithValues() => WithFactor(Label.NameWithValues);

    protected override string GetDescription()
    {
        var minutes = MathF.Round(Duration / 60).ToString(CultureInfo.CurrentCulture);
        return IsNegative
            ? Label.Description.Replace("#1", minutes)
            : Label.Description.Replace("#1", Value.ToString(CultureInfo.CurrentCulture)).Replace("#2", minutes);
    }

    private PeriodicalModifierSaveLoadData Record(RewardLabel label, float duration, float timeLeft) => new(
        label.Name, label.NameWithValues, label.Description, label.Icon, Value, BonusMultiplier, ModifierType, IsNegative,
        duration, timeLeft, multiplyingValue.Source);

    private string WithFactor(string template) => template.Replace("#1", ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}
