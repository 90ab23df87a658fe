using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Progress.Missions;

/// <summary>Chooses the next mission and what it pays.</summary>
public interface IMissionsGenerator
{
    /// <summary>All whose state is saved.</summary>
    IReadOnlyList<Mission> GetMissionsList();

    Mission GetNextMission(Mission? previousMission);

    /// <summary>Nobody remembers any more which missions were finished.</summary>
    void ResetMissionsHistory();

    Modifier GetReward(MissionType missionType);
}

/// <summary>The missions of the guided first session.</summary>
public interface ITutorialMissions : IMissionsGenerator
{
    bool IsLastMission(Mission mission);
}

/// <summary>Draws missions. The more of them are done on a level, the likelier is the one that leads to the next level.</summary>
public sealed class MissionsGenerator : IMissionsGenerator, IDisposable
{
    /// <summary>How much it weighs that a mission was finished once, twice and three times.</summary>
    private static readonly float[] FinishWeights = [.5f, .33f, .17f];

    private readonly ICheferyManager cheferyManager;
    private readonly IModifiersBuilder modifiersBuilder;
    private readonly RaiseCheferyLevelMission raiseCheferyLevelMission;
    private readonly List<Mission> missions;
    private readonly IDisposable levels;

    public MissionsGenerator(
        ICheferyManager cheferyManager,
        IInvestmentsDataSource investments,
        IModifiersBuilder modifiersBuilder,
        IRestorationsCount restorations,
        IChef chef,
        IServingPlatterManager servingPlatterManager,
        IDailyStarsLimitManagement dailyStarsLimit)
    {
        (this.cheferyManager, this.modifiersBuilder) = (cheferyManager, modifiersBuilder);
        missions =
        [
            new ChopMission(cheferyManager, investments, chef),
            new BuyInvestmentsMission(investments),
            new TapMission(cheferyManager, investments, chef),
            new OpenPlattersMission(cheferyManager, investments, servingPlatterManager),
            new OwnInvestmentsMission(investments),
            raiseCheferyLevelMission = new(cheferyManager),
            new UnclocheStarsMission(cheferyManager, investments, servingPlatterManager, dailyStarsLimit),
            new RestoreMission(cheferyManager, restorations),
        ];
        levels = cheferyManager.CheferyLevelChangedStream.Where(_ => cheferyManager.CheferyLevelMaxed).Subscribe(_ => ResetMissionsHistory());
    }

    /// <summary>From 0, when nothing was finished on this level, to 1, when everything was three times.</summary>
    public float CheferyMissionChance =>
        Pool.Sum(mission => FinishWeights.Take(mission.NumberOfFinishesOfThisMissionOnCurrentLevel).Sum()) / Pool.Count();

    private IEnumerable<Mission> Pool => missions.Where(mission => mission != raiseCheferyLevelMission && mission.IsOffered);

    public IReadOnlyList<Mission> GetMissionsList() => missions;

    public Mission GetNextMission(Mission? previousMission)
    {
        if (cheferyManager.CheferyLevelMaxed)
            previousMission?.SetNewMissionHistory();
        else if (Stage.Current.Random.NextSingle() < CheferyMissionChance)
            return raiseCheferyLevelMission;

        var candidates = CandidatesAfter(previousMission);
        if (candidates.Count == 0 && !cheferyManager.CheferyLevelMaxed)
            return raiseCheferyLevelMission;
        if (candidates.Count == 0)
        {
            ResetMissionsHistory();
            candidates = CandidatesAfter(previousMission);
        }
        return RandomExtension.RandomItemFromCollection(candidates);
    }

    public void ResetMissionsHistory() => missions.ForEach(mission => mission.SetNewMissionHistory());

    public Modifier GetReward(MissionType missionType) =>
        modifiersBuilder.GetRandomModifierForEvent(new MissionsRewardsBuilderStrategyData(missionType == MissionType.Restore));

    public void Dispose() => levels.Dispose();

    private List<Mission> CandidatesAfter(Mission? previous) =>
    [
        .. Pool.Where(mission => mission != previous
            // Both are about the same few investments.
            && !(mission is OwnInvestmentsMission && previous is BuyInvestmentsMission)
            && mission.NumberOfFinishesOfThisMissionOnCurrentLevel < Mission.MostFinishesOnOneLevel
            && mission.MissionIsPossible()),
    ];
}

/// <summary>The missions of the first session for as long as there are some, then drawn ones.</summary>
public sealed class MissionGeneratorFacade(
    MissionsGenerator missionsGenerator, ITutorialProgress tutorialProgress, ITutorialMissions? tutorialMissions = null) : IMissionsGenerator
{
    private bool isLastOver;

    private IMissionsGenerator Current => isLastOver ? missionsGenerator : Tutor;

    private IMissionsGenerator Tutor => tutorialMissions is null || tutorialProgress.AreMissionsOver ? missionsGenerator : tutorialMissions;

    public IReadOnlyList<Mission> GetMissionsList() => Current.GetMissionsList();

    public Mission GetNextMission(Mission? previousMission)
    {
        isLastOver |= previousMission is not null && Current == tutorialMissions && tutorialMissions!.IsLastMission(previousMission);
        return Current.GetNextMission(previousMission);
    }

    public void ResetMissionsHistory() => Current.ResetMissionsHistory();

    /// <summary>The first drawn mission still pays like those before it.</summary>
    public Modifier GetReward(MissionType missionType) => Tutor.GetReward(missionType);
}
