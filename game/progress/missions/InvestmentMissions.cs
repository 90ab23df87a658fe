using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Progress.Missions;

/// <summary>A number of units of one investment.</summary>
public abstract class InvestmentMission(IInvestmentsDataSource investments) : Mission
{
    public override string IconPath => investments.GetInvestmentIconPath(InvestmentId);

    protected int InvestmentId { get; set; }

    protected IInvestmentsDataSource Investments => investments;

    /// <summary>Units count one by one, however many come at once.</summary>
    protected override IObservable<double> GrowthStream => investments.OnlinePurchaseStream.Merge(investments.OnlineRemovalStream)
        .Where(id => id == InvestmentId)
        .Select(investments.GetOnlineInvestmentsCount)
        .StartWith(investments.GetOnlineInvestmentsCount(InvestmentId))
        .Buffer(2, 1)
        .Where(counts => counts.Count == 2 && counts[1] > counts[0])
        .Select(counts => (double)counts[1] - counts[0]);

    /// <summary>The strip says the same as the popup: its number is the one that the investment's card will show.</summary>
    public override string GetInfoHUD() => GetDescription();

    protected string Fill(string text, double amount) => text.Count(amount, Number(amount))
        .Replace("#2", amount == 1 ? investments.GetNameOfOneInvestment(InvestmentId) : investments.GetInvestmentName(InvestmentId));
}

public sealed class BuyInvestmentsMission(IInvestmentsDataSource investments) : InvestmentMission(investments)
{
    private double ownedBefore;

    public override MissionType MissionType => MissionType.BuyInvestments;

    public int InvestmentToBuyID => InvestmentId;

    protected override double Before => ownedBefore;

    /// <summary>Whoever has all investments is asked for more of the last one.</summary>
    public override string GetDescription() => Fill(
        ownedBefore > 0 ? ScriptLocalization.MISSIONS_DESCRIPTIONS.OWN_INVESTMENTS : ScriptLocalization.MISSIONS_DESCRIPTIONS.BUY_INVESTMENTS, Goal);

    protected override double SetMissionTarget()
    {
        InvestmentId = Investments.BestNotOwnedInvestmentID;
        ownedBefore = Investments.GetOnlineInvestmentsCount(InvestmentId);
        return 2 * Stage.Current.Random.Next(1, 4);
    }

    protected override int[] SaveCustomData() => [InvestmentToBuyID];

    protected override void LoadCustomData(int[] customData)
    {
        InvestmentId = customData[0];
        ownedBefore = Math.Max(0, Investments.GetOnlineInvestmentsCount(InvestmentId) - MissionProgress);
    }
}

public sealed class OwnInvestmentsMission(IInvestmentsDataSource investments) : InvestmentMission(investments)
{
    private const int MostUnits = 8;

    public override MissionType MissionType => MissionType.OwnInvestments;

    public int InvestmentToOwnID => InvestmentId;

    public int InvestmentToOwnCount { get; private set; }

    public override bool MissionIsPossible()
    {
        InvestmentId = Math.Max(0, Investments.BestInvestmentID);
        return Investments.GetOnlineInvestmentsCount(InvestmentId) < MostUnits;
    }

    public override string GetDescription() => Fill(ScriptLocalization.MISSIONS_DESCRIPTIONS.OWN_INVESTMENTS, InvestmentToOwnCount);

    protected override double Before => InvestmentToOwnCount - MissionTarget;

    protected override double SetMissionTarget()
    {
        var owned = Investments.GetOnlineInvestmentsCount(InvestmentId);
        if (owned >= MostUnits)
            throw new InvalidOperationException("Mission is not possible");
        // An even number above what is owned.
        InvestmentToOwnCount = 2 * Stage.Current.Random.Next(owned / 2 + 1, MostUnits / 2 + 1);
        return InvestmentToOwnCount - owned;
    }

    protected override int[] SaveCustomData() => [InvestmentToOwnID, InvestmentToOwnCount];

    protected override void LoadCustomData(int[] customData) => (InvestmentId, InvestmentToOwnCount) = (customData[0], customData[1]);
}
