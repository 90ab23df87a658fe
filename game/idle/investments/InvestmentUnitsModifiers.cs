/*
 * Two modifiers that change unit counts without payment, both through ChangeInvestmentOnlineCount
 * of the data source. One gives units to an investment fixed by its id, the other takes them one
 * by one from whichever is best at that moment. The work is done in StartUsingModifier, and a
 * second call would give or take again.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Gives units of one investment.</summary>
public sealed class InvestmentCountModifier : Modifier
{
    private readonly IInvestmentsDataSource investmentsDataSource;

    public InvestmentCountModifier(
        InvestmentsCountModifierSaveLoadData data, IResourcesLoader resourcesLoader, IInvestmentsDataSource investmentsDataSource)
        : base(data, resourcesLoader)
    {
        this.investmentsDataSource = investmentsDataSource;
        InvestmentId = data.InvestmentId;
        // The cast cuts off fractions: 2.9 gives 2 units.
        InvestmentCount = (int)data.Value;
    }

    public int InvestmentId { get; }

    public int InvestmentCount { get; }

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        // The id comes from saved data and the data source doesn't check its upper end, so an id
        // past the current country's list is reported here instead of failing there.
        if (InvestmentId >= 0 && InvestmentId < investmentsDataSource.InvestmentsCount)
            investmentsDataSource.ChangeInvestmentOnlineCount(InvestmentId, InvestmentCount);
        else
            ErrorReporting.ReportException("Unknown investment", $"There is no investment {InvestmentId} to give");
    }

    /// <summary>
    /// The id goes along with the usual values, as the constructor can't find its investment
    /// without it.
    /// </summary>
    public override ModifierSaveLoadData Save() => new InvestmentsCountModifierSaveLoadData(
        Label.Name, Label.NameWithValues, Label.Description, IconPath, InvestmentCount, BonusMultiplier, ModifierType, IsNegative, InvestmentId);
}

/// <summary>Takes units of the best investment; when it has no more, of the next best.</summary>
public sealed class BestInvestmentLossModifier : Modifier
{
    private readonly IInvestmentsManager investmentsManager;

    public BestInvestmentLossModifier(ModifierSaveLoadData data, IResourcesLoader resourcesLoader, IInvestmentsManager investmentsManager)
        : base(data, resourcesLoader)
    {
        this.investmentsManager = investmentsManager;
        Value = InvestmentCount = (int)data.Value;
    }

    public int InvestmentCount { get; }

    /// <summary>What the first unit is taken from.</summary>
    public Picture? BestInvestmentIcon => investmentsManager.InvestmentsDataSource.BestInvestmentIcon();

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        var investments = investmentsManager.InvestmentsDataSource;
        // The best one is looked up anew for each unit. With units 5, 0, 1 and a loss of 3, the
        // first goes from id 2 and two from id 0, which leaves 3, 0, 0. Once nothing is owned the
        // id is -1, and the data source ignores the call.
        for (var i = 0; i < InvestmentCount; i++)
            investments.ChangeInvestmentOnlineCount(investments.BestInvestmentID, -1);
    }

    protected override string GetDescription() =>
        Label.Description.Replace("#1", investmentsManager.InvestmentsDataSource.BestInvestmentName());
}
