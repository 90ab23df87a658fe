using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Progress.Missions;

/// <summary>So many coins. They are written in one way, wherever the mission speaks of them.</summary>
public abstract class CoinsMission : Mission
{
    private readonly PriceFormatter priceFormatter = new();

    public override MissionType MissionType => MissionType.Chop;

    public override string IconPath => TapMission.Knife;

    public override string ScenePath => TapMission.Board;

    protected virtual string Description => ScriptLocalization.MISSIONS_DESCRIPTIONS.CHOP;

    public override string GetDescription() => Description.Replace("#1", Amount(MissionTarget));

    public override string GetInfoHUD() => ScriptLocalization.MISSIONS_HUD_INFOS.CHOP.Replace("#1", Amount(MissionProgressLeft));

    public override string Amount(double value) => priceFormatter.FormatNeeded(value);

    public override string AmountReached => priceFormatter.FormatEarned(Reached);
}

public sealed class ChopMission(ICheferyManager cheferyManager, IInvestmentsDataSource investments, IChef chef) : CoinsMission
{
    protected override IObservable<double> GrowthStream => chef.MoneyFromTapAddedStream;

    protected override double SetMissionTarget() =>
        cheferyManager.CoinsPerTapWithOnlyConstantMultipliers * TapMission.FewestTaps * TapMission.FactorOf(investments);
}

public sealed class TapMission(ICheferyManager cheferyManager, IInvestmentsDataSource investments, IChef chef) : Mission
{
    public const int FewestTaps = 210;
    public const string Knife = "UI/Icons/chop";
    public const string Board = "Missions/chopping";

    public override MissionType MissionType => MissionType.Tap;

    public override string IconPath => Knife;

    public override string ScenePath => Board;

    protected override IObservable<double> GrowthStream => chef.ChopStream.Select(_ => 1d);

    /// <summary>Who owns more is asked for more.</summary>
    public static int FactorOf(IInvestmentsDataSource investments) => Math.Max(1, investments.BoughtInvestmentsCount - 1);

    public override string GetDescription() => ScriptLocalization.MISSIONS_DESCRIPTIONS.TAP.Replace("#1", Number(MissionTarget));

    public override string GetInfoHUD() => $"{Number(MissionProgressLeft)} " + ScriptLocalization.MISSIONS_HUD_INFOS.TAP
        .Replace("#1", MissionProgressLeft > 1 ? ScriptLocalization.GENERAL.TAPS : ScriptLocalization.GENERAL.TAP);

    protected override double SetMissionTarget()
    {
        var level = cheferyManager.CheferyLevelForCalculations;
        if (investments.BoughtInvestmentsCount >= level)
            return FewestTaps * FactorOf(investments);
        // Whoever puts the chefery first chops better than they own.
        var factor = 1f;
        for (var reached = 1; reached <= level; reached++)
            factor += reached % 3 == 0 ? .4f : .3f;
        return MathF.Ceiling(factor * FewestTaps);
    }
}
