using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Progress.Missions;

/// <param name="cheferyManager">Has the levels.</param>
/// <param name="mostLevels">The mission asks for one, or up to so many.</param>
public class RaiseCheferyLevelMission(ICheferyManager cheferyManager, int mostLevels = 2) : Mission
{
    public override MissionType MissionType => MissionType.RaiseCheferyLevel;

    public override string IconPath => "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_cap";

    public int TargetCheferyLevel { get; private set; }

    protected override double Before => TargetCheferyLevel - MissionTarget;

    /// <summary>Starting over is no step upwards.</summary>
    protected override IObservable<double> GrowthStream => cheferyManager.CheferyLevelChangedStream.Where(level => level > 1).Select(_ => 1d);

    public override string GetDescription() => $"{ScriptLocalization.MISSIONS_DESCRIPTIONS.RAISE_CHEFERY_LEVEL} {TargetCheferyLevel}";

    public override string GetInfoHUD() => $"{ScriptLocalization.MISSIONS_HUD_INFOS.RAISE_CHEFERY_LEVEL} {TargetCheferyLevel}";

    protected override double SetMissionTarget()
    {
        var levelsLeft = CheferyDataSource.MaxLevel - cheferyManager.CheferyLevelForCalculations;
        var target = Stage.Current.Random.Next(1, Math.Clamp(levelsLeft, 1, mostLevels) + 1);
        TargetCheferyLevel = cheferyManager.CheferyLevel + target;
        return target;
    }

    protected override int[] SaveCustomData() => [TargetCheferyLevel];

    protected override void LoadCustomData(int[] customData) => TargetCheferyLevel = customData[0];
}

public sealed class OpenPlattersMission(
    ICheferyManager cheferyManager, IInvestmentsDataSource investments, IServingPlatterManager servingPlatterManager) : Mission
{
    public override MissionType MissionType => MissionType.OpenPlatters;

    public override string IconPath => "Missions/cloche";

    public int MinPlattersCount => 3 * (Math.Max(1, investments.BoughtInvestmentsCount) - 1) + 1;

    public int MaxPlattersCount => MinPlattersCount + cheferyManager.CheferyLevelForCalculations + 1;

    protected override IObservable<double> GrowthStream => servingPlatterManager.ClocheOpenedStream.Select(_ => 1d);

    public override string GetDescription() => ScriptLocalization.MISSIONS_DESCRIPTIONS.OPEN_PLATTERS
        .Replace("#1", Number(MissionTarget)).Replace("#2", Cloches(MissionTarget));

    public override string GetInfoHUD() =>
        $"{Number(MissionProgressLeft)} {ScriptLocalization.MISSIONS_HUD_INFOS.OPEN_PLATTERS.Replace("#1", Cloches(MissionProgressLeft))}";

    /// <summary>One time in four it is some more.</summary>
    protected override double SetMissionTarget() =>
        Stage.Current.Random.NextSingle() > .75f ? Stage.Current.Random.Next(MinPlattersCount + 1, MaxPlattersCount + 1) : MinPlattersCount;

    private static string Cloches(double count) => count > 1 ? ScriptLocalization.GENERAL.CLOCHES : ScriptLocalization.GENERAL.CLOCHE;
}

/// <summary>Stars are everybody's: they count from whatever country's cloches they come.</summary>
public sealed class UnclocheStarsMission(
    ICheferyManager cheferyManager,
    IInvestmentsDataSource investments,
    IServingPlatterManager servingPlatterManager,
    IDailyStarsLimitManagement dailyStarsLimit) : Mission
{
    /// <summary>Up to which income the mission asks for one star, two, and so on.</summary>
    private static readonly int[] IncomeForStars = [10, 20, 30, 60, 120, 240, 480, 960];

    public override MissionType MissionType => MissionType.UnclocheStars;

    public override string IconPath => "UI/Icons/star";

    public override bool IsOffered => !dailyStarsLimit.DailyStarsLimitExceeded;

    protected override IObservable<double> GrowthStream => servingPlatterManager.StarsFromClocheStream;

    /// <summary>Above the last of these incomes nobody is asked for stars.</summary>
    private int Stars
    {
        get
        {
            var income = cheferyManager.FactorRelatedWithCheferyLevelForCurrentLevel * investments.BoughtInvestmentsCount;
            var stars = Array.FindIndex(IncomeForStars, enough => income <= enough) + 1;
            return Math.Min(stars, dailyStarsLimit.DailyStarsLimit - dailyStarsLimit.DailyStarsReceived);
        }
    }

    public override bool MissionIsPossible() => Stars > 0;

    public override string GetDescription() => ScriptLocalization.MISSIONS_DESCRIPTIONS.OBTAIN_STARS
        .Replace("#1", Number(MissionTarget)).Replace("#2", Noun(MissionTarget));

    public override string GetInfoHUD() =>
        $"{Number(MissionProgressLeft)} {ScriptLocalization.MISSIONS_HUD_INFOS.OBTAIN_STARS.Replace("#1", Noun(MissionProgressLeft))}";

    protected override double SetMissionTarget() => Stars;

    private static string Noun(double count) => count > 1 ? ScriptLocalization.GENERAL.STARS : ScriptLocalization.GENERAL.STAR;
}

public sealed class RestoreMission(ICheferyManager cheferyManager, IRestorationsCount restorations) : Mission
{
    public override MissionType MissionType => MissionType.Restore;

    public override string IconPath => "Missions/restore";

    public override bool IsOffered => cheferyManager.CheferyLevelMaxed;

    protected override IObservable<double> GrowthStream => restorations.RestorationStream.Select(_ => 1d);

    public override string GetDescription() => ScriptLocalization.MISSIONS_DESCRIPTIONS.RESTORE;

    public override string GetInfoHUD() => ScriptLocalization.MISSIONS_HUD_INFOS.RESTORE;

    protected override double SetMissionTarget() => 1;
}
