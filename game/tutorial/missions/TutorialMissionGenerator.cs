using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Missions;

namespace Sizzlecrest.Tutorial.Missions;

/// <summary>The six missions that the tutorial leads through, one after another. Each pays a star.</summary>
public sealed class TutorialMissionGenerator(
    IBank bank, IInvestmentsDataSource investments, ICheferyManager cheferyManager, IModifiersFactory modifiersFactory) : ITutorialMissions
{
    private readonly List<Mission> missions =
    [
        new TutorialChopCoinsMission(100, 0, bank),
        new TutorialOwnInvestmentOnlineMission(1, investments),
        new TutorialReachCoinsMission(100, 2, bank),
        new OwnInvestmentsOfflineMission(3, investments),
        new TutorialReachCoinsMission(120, 4, bank),
        new TutorialRaiseCheferyLevelMission(5, cheferyManager),
    ];

    public IReadOnlyList<Mission> GetMissionsList() => missions;

    public Mission GetNextMission(Mission? previousMission) => missions[previousMission is null ? 0 : missions.IndexOf(previousMission) + 1];

    public bool IsLastMission(Mission mission) => mission == missions[^1];

    public void ResetMissionsHistory() => missions.ForEach(mission => mission.SetNewMissionHistory());

    public Modifier GetReward(MissionType missionType) => modifiersFactory.CreateModifier(RewardRows.Stars(1))!;
}
