using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Progress.Missions;

/// <summary>The mission of the current country. There always is one: running, or waiting to be collected.</summary>
public interface IMissionsManager
{
    /// <summary>A mission has begun or goes on; repeats the latest to a new subscriber.</summary>
    IObservable<Unit> MissionStartStream { get; }

    /// <summary>The share that is done; 1 or more once the target is reached.</summary>
    IObservable<double> MissionProgressChangeStream { get; }

    Mission CurrentMission { get; }

    Modifier CurrentReward { get; }

    bool IsMissionCompleted { get; }

    /// <summary>Pays the reward of a finished mission and starts the next one.</summary>
    void CollectReward();
}

public sealed class MissionsManager(
    MissionGeneratorFacade missionsGenerator,
    ElsewhereMissions elsewhere,
    IModifiersFactory modifiersFactory,
    IModifiersManager modifiersManager,
    IRestorationsCount restorations,
    ITravelAgency travelAgency,
    ITimeManager timeManager,
    IProgressResetTrigger progressResetTrigger,
    IAudioManager audioManager) : IMissionsManager, IDisposable
{
    private const int SkipsAfterRestoration = 4;

    private readonly ReplaySubject<Unit> missionStartSubject = new(1);
    private readonly Subject<double> missionProgressChangeSubject = new();
    private readonly SerialDisposable progressSubscription = new();
    private readonly DisposeBag disposeBag = new();
    private MissionsSaveLoadDataV1? saveLoadData;
    private Country currentCountry;

    public IObservable<Unit> MissionStartStream => missionStartSubject.AsObservable();

    public IObservable<double> MissionProgressChangeStream => missionProgressChangeSubject.AsObservable();

    public Mission CurrentMission { get; private set; } = null!;

    public Modifier CurrentReward { get; private set; } = null!;

    public bool IsMissionCompleted => CurrentMission.MissionProgressLeft <= 0;

    public int AvailableMissionSkips { get; private set; }

    public void LoadMissionsData(MissionsSaveLoadDataV1? data) => saveLoadData = data;

    public void Initialize()
    {
        currentCountry = travelAgency.CurrentCountry;
        elsewhere.Load(saveLoadData, currentCountry);
        progressResetTrigger.ProgressResetTriggerStream
            // What a finished one pays is still to be collected.
            .Where(_ => !IsMissionCompleted)
            .Subscribe(_ => OnProgressReset()).AddToDisposeBag(disposeBag);

        if (Resume(saveLoadData?.CountryMissionsData.GetValueOrDefault(currentCountry)))
            SetAvailableSkips(saveLoadData!.AvailableMissionSkips);
        else
            Generate();
        new OnActionSfxCreator(audioManager, "Audio/SFXMedium/mission_completed")
            .SetActivationStream(MissionProgressChangeStream.Where(progress => progress >= 1).Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
    }

    public MissionsSaveLoadDataV1 SaveMissionsData()
    {
        var countries = elsewhere.Save();
        countries[currentCountry] = new(CurrentReward.Save(), [.. missionsGenerator.GetMissionsList().Select(mission => mission.Save())]);
        return new(countries, AvailableMissionSkips);
    }

    public void CollectReward()
    {
        if (!IsMissionCompleted)
            return;
        CurrentMission.AbortMission();
        CurrentMission.UpdateMissionHistory();
        modifiersManager.AddModifier(CurrentReward, InGameEvent.Missions, startModifierInManager: false);
        GenerateNewMission();
        SetAvailableSkips(restorations.RestorationsTotalCount > 0 ? SkipsAfterRestoration : 0);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new MissionRewardClaimAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    public void SkipMission()
    {
        CurrentMission.AbortMission();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new MissionSkipAnalyticsEvent(CurrentMission.MissionType));
        GenerateNewMission();
    }

    public void Dispose()
    {
        progressSubscription.Dispose();
        disposeBag.ClearDisposables();
    }

    private void OnProgressReset()
    {
        SkipMission();
        SetAvailableSkips(SkipsAfterRestoration);
    }

    /// <summary>Goes on with what was saved; not if nothing was running.</summary>
    private bool Resume(CountryMissionsSaveLoadDataV1? saved)
    {
        if (saved?.RewardData is null || modifiersFactory.CreateModifier(saved.RewardData) is not { } reward)
            return false;
        // Several of one kind were saved in their order.
        var left = saved.MissionsData.ToList();
        foreach (var mission in missionsGenerator.GetMissionsList())
        {
            if (left.Find(data => data.MissionType == mission.MissionType) is not { } data)
                continue;
            mission.LoadData(data);
            left.Remove(data);
        }
        if (missionsGenerator.GetMissionsList().LastOrDefault(mission => mission.MissionTarget > 0) is not { } running)
            return false;
        (CurrentMission, CurrentReward) = (running, reward);
        running.ResumeMission();
        Announce(isNews: !IsMissionCompleted);
        return true;
    }

    private void GenerateNewMission()
    {
        Generate();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new MissionStartAnalyticsEvent(CurrentMission.MissionType, timeManager.TimeSpentInGame));
    }

    private void Generate()
    {
        progressSubscription.Disposable = null;
        // A new level begins with a clean sheet.
        if (CurrentMission is RaiseCheferyLevelMission)
            missionsGenerator.ResetMissionsHistory();
        CurrentMission = missionsGenerator.GetNextMission(CurrentMission);
        CurrentReward = missionsGenerator.GetReward(CurrentMission.MissionType);
        CurrentMission.StartMission();
        Announce();
    }

    /// <param name="isNews">Not when it was finished before the game was closed.</param>
    private void Announce(bool isNews = true)
    {
        missionStartSubject.OnNext(Unit.Default);
        progressSubscription.Disposable = CurrentMission.MissionProgressChangeStream.Subscribe(progress =>
        {
            missionProgressChangeSubject.OnNext(progress);
            if (progress >= 1 && isNews)
                AnalyticsEventReportingSystem.ReportAnalyticsEvent(new MissionCompleteAnalyticsEvent(CurrentMission.MissionType, timeManager.TimeSpentInGame));
        });
    }

    /// <summary>The first restoration can be put off only once.</summary>
    private void SetAvailableSkips(int value) =>
        AvailableMissionSkips = CurrentMission is RestoreMission && (restorations.RestorationsTotalCount == 0 || value < 2) ? 1 : value;
}
