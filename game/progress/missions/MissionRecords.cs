using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Progress.Missions;

/// <summary>The kinds of missions. Saved: the values stay.</summary>
public enum MissionType
{
    BuyInvestments = 0,
    OwnInvestments = 1,
    UnclocheStars = 2,
    OpenPlatters = 3,
    RaiseCheferyLevel = 4,
    Tap = 5,
    Chop = 6,
    OwnOfflineInvestment = 7,
    Restore = 8,
}

/// <summary>The missions of all countries. The names are part of the save format.</summary>
public sealed class MissionsSaveLoadDataV1(
    Dictionary<Country, CountryMissionsSaveLoadDataV1> countryMissionsData,
    int availableMissionSkips)
{
    private readonly Dictionary<Country, CountryMissionsSaveLoadDataV1>? countryMissionsData = countryMissionsData;
    private readonly int availableMissionSkips = availableMissionSkips;

    public IReadOnlyDictionary<Country, CountryMissionsSaveLoadDataV1> CountryMissionsData => countryMissionsData ?? [];

    public int AvailableMissionSkips => availableMissionSkips;
}

/// <summary>The missions of one country. The names are part of the save format.</summary>
public sealed class CountryMissionsSaveLoadDataV1(ModifierSaveLoadData? rewardData, List<MissionSaveLoadDataV1> missionsData)
{
    private readonly ModifierSaveLoadData? rewardData = rewardData;
    private readonly List<MissionSaveLoadDataV1>? missionsData = missionsData;

    public ModifierSaveLoadData? RewardData => rewardData;

    /// <summary>One for each kind; the running one has a target.</summary>
    public IReadOnlyList<MissionSaveLoadDataV1> MissionsData => missionsData ?? [];
}

/// <summary>One kind of mission. The names are part of the save format.</summary>
public sealed class MissionSaveLoadDataV1(
    double missionTarget,
    double missionProgress,
    MissionType missionType,
    int[] missionHistoryOnCurrentLevel,
    int numberOfFinishesThisMissionOnCurrentLevel,
    object[] customMissionData)
{
    private readonly double missionTarget = missionTarget;
    private readonly double missionProgress = missionProgress;
    private readonly MissionType missionType = missionType;
    private readonly int[] missionHistoryOnCurrentLevel = missionHistoryOnCurrentLevel;
    private readonly int numberOfFinishesThisMissionOnCurrentLevel = numberOfFinishesThisMissionOnCurrentLevel;
    private readonly object[]? customMissionData = customMissionData;

    public double MissionTarget => missionTarget;

    public double MissionProgress => missionProgress;

    public MissionType MissionType => missionType;

    public IReadOnlyList<int> MissionHistoryOnCurrentLevel => missionHistoryOnCurrentLevel;

    public int NumberOfFinishesOfThisMissionOnCurrentLevel => numberOfFinishesThisMissionOnCurrentLevel;

    /// <summary>What this kind keeps for itself: whole numbers.</summary>
    public IReadOnlyList<object> CustomMissionData => customMissionData ?? [];
}
