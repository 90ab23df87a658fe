using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Gives units of one investment.</summary>
public sealed class InvestmentCountModifier : Modifier
{
    private readonly IInvestmentsDataSource investmentsDataSource;

    public InvestmentCountModifier(
        string name,
        string nameWithValues,
        string description,
        int investmentId,
        int investmentCount,
        string iconPath,
        IResourcesLoader resourcesLoader,
        IInvestmentsDataSource investmentsDataSource)
        : base(name, nameWithValues, description, 1, iconPath, resourcesLoader, isNegative: false)
    {
        this.investmentsDataSource = investmentsDataSource;
        ModifierType = ModifierType.Investment;
        InvestmentId = investmentId;
        InvestmentCount = investmentCount;
    }

    public int InvestmentId { get; }

    public int InvestmentCount { get; }

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        if (InvestmentId >= 0 && InvestmentId < investmentsDataSource.InvestmentsCount)
            investmentsDataSource.ChangeInvestmentOnlineCount(InvestmentId, InvestmentCount);
        else
            ErrorReporting.ReportException("Unknown investment", $"There is no investment {InvestmentId} to give");
    }

    public override ModifierSaveLoadData Save() => new InvestmentsCountModifierSaveLoadData(
        Templates.Name, Templates.NameWithValues, Templates.Description, IconPath, InvestmentCount, BonusMultiplier, ModifierType, IsNegative, InvestmentId);
}

/// <summary>Takes units of the best investment; when it has no more, of the next best.</summary>
public sealed class BestInvestmentLossModifier : Modifier
{
    private readonly IInvestmentsManager investmentsManager;

    public BestInvestmentLossModifier(
        string name,
        string nameWithValues,
        string description,
        int investmentCount,
        string iconPath,
        IResourcesLoader resourcesLoader,
        IInvestmentsManager investmentsManager)
        : base(name, nameWithValues, description, investmentCount, iconPath, resourcesLoader, isNegative: true)
    {
        this.investmentsManager = investmentsManager;
        ModifierType = ModifierType.InvestmentLoss;
        InvestmentCount = investmentCount;
    }

    public int InvestmentCount { get; }

    /// <summary>What the first unit is taken from.</summary>
    public Picture? BestInvestmentIcon => investmentsManager.InvestmentsDataSource.BestInvestmentIcon();

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        var investments = investmentsManager.InvestmentsDataSource;
        for (var i = 0; i < InvestmentCount; i++)
            investments.ChangeInvestmentOnlineCount(investments.BestInvestmentID, -1);
    }

    protected override string GetDescription() =>
        Templates.Description.Replace("#1", investmentsManager.InvestmentsDataSource.BestInvestmentName());
}
