using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Missions;

namespace Sizzlecrest.Tutorial.Missions;

/// <summary>The balance has to grow. What is spent meanwhile must be earned again.</summary>
public class TutorialReachCoinsMission(double coinsToGain, int identifier, IBank bank) : CoinsMission
{
    protected override string Description => ScriptLocalization.MISSIONS_DESCRIPTIONS.REACH;

    protected override IObservable<double> GrowthStream => bank.CoinsAmountStream.Select(_ => bank.Coins - MissionProgress);

    protected override double SetMissionTarget() => Math.Round(bank.Coins / 10) * 10 + coinsToGain;

    protected override int[] SaveCustomData() => [identifier];
}

/// <summary>The first one: nobody has earned anything yet, so it says how.</summary>
public sealed class TutorialChopCoinsMission(double coinsToGain, int identifier, IBank bank) : TutorialReachCoinsMission(coinsToGain, identifier, bank)
{
    protected override string Description => ScriptLocalization.MISSIONS_DESCRIPTIONS.CHOP;
}

/// <summary>One of the first investment.</summary>
public abstract class TutorialOwnInvestmentMission(int identifier, IInvestmentsDataSource investments) : InvestmentMission(investments)
{
    protected override double SetMissionTarget() => 1;

    protected override int[] SaveCustomData() => [InvestmentId, 1, identifier];
}

/// <summary>One unit.</summary>
public sealed class TutorialOwnInvestmentOnlineMission(int identifier, IInvestmentsDataSource investments)
    : TutorialOwnInvestmentMission(identifier, investments)
{
    public override MissionType MissionType => MissionType.OwnInvestments;

    public override string GetDescription() => Fill(ScriptLocalization.MISSIONS_DESCRIPTIONS.OWN_INVESTMENTS, 1);
}

/// <summary>One more offline level, unless there is none left to buy.</summary>
public sealed class OwnInvestmentsOfflineMission(int identifier, IInvestmentsDataSource investments)
    : TutorialOwnInvestmentMission(identifier, investments)
{
    public override MissionType MissionType => MissionType.OwnOfflineInvestment;

    public override string GetDescription() => ScriptLocalization.MISSIONS_DESCRIPTIONS.RAISE_OFFLINE_LEVEL.Replace("#2", Investments.GetInvestmentName(InvestmentId));

    protected override IObservable<double> GrowthStream => Investments.OfflinePurchaseStream.Where(id => id == InvestmentId).Select(_ => 1d)
        .StartWith(Investments.OfflineInvestmentMaxed(InvestmentId) ? 1 : 0);
}

/// <summary>One level, never two.</summary>
public sealed class TutorialRaiseCheferyLevelMission(int identifier, ICheferyManager cheferyManager) : RaiseCheferyLevelMission(cheferyManager, mostLevels: 1)
{
    protected override int[] SaveCustomData() => [TargetCheferyLevel, identifier];
}
