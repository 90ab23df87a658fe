using System.Globalization;
using System.Reactive.Disposables;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Progress.Missions;

/// <summary>A goal that is reached by playing on. There is one object of each kind; it starts again whenever its turn comes.</summary>
public abstract class Mission
{
    /// <summary>So often a mission comes on one level of the chefery.</summary>
    public const int MostFinishesOnOneLevel = 3;

    private readonly BehaviorSubject<double> missionProgressChangeSubject = new(0);
    private readonly SerialDisposable listening = new();

    public abstract MissionType MissionType { get; }

    /// <summary>0 while the mission isn't running.</summary>
    public double MissionTarget { get; private set; }

    public double MissionProgress { get; private set; }

    public double MissionProgressLeft => Math.Max(0, MissionTarget - MissionProgress);

    /// <summary>What there is, as texts, bars and cards count it: whoever is to own 8 and began with 5 has 5 of 8.</summary>
    public double Reached => Before + MissionProgress;

    public double Goal => Before + MissionTarget;

    /// <summary>The share that is done, also above 1.</summary>
    public double Share => Reached / Goal;

    /// <summary>How often it was finished since the chefery reached its level.</summary>
    public int NumberOfFinishesOfThisMissionOnCurrentLevel { get; private set; }

    /// <summary>The <see cref="Share"/>. A new subscriber gets the latest one.</summary>
    public IObservable<double> MissionProgressChangeStream => missionProgressChangeSubject.AsObservable();

    /// <summary>Whether the country is ready for such missions.</summary>
    public virtual bool IsOffered => true;

    /// <summary>Says without words what it is about.</summary>
    public abstract string IconPath { get; }

    /// <summary>The same, for where there is more room.</summary>
    public virtual string ScenePath => IconPath;

    /// <summary>What there was when it began, if that counts as well.</summary>
    protected virtual double Before => 0;

    /// <summary>What happens in the game, as steps towards the target. Asked for once the target is known.</summary>
    protected abstract IObservable<double> GrowthStream { get; }

    /// <summary>Whether it can be reached now. It may also choose what the mission is about.</summary>
    public virtual bool MissionIsPossible() => true;

    /// <summary>What to do.</summary>
    public abstract string GetDescription();

    /// <summary>What is left to do, in a few words.</summary>
    public abstract string GetInfoHUD();

    /// <summary>So much of it, in the mission's own unit.</summary>
    public virtual string Amount(double value) => Number(value);

    /// <summary>What is done of it. Only what is done whole counts.</summary>
    public virtual string AmountReached => Number(Math.Floor(Reached));

    public void StartMission()
    {
        MissionTarget = SetMissionTarget();
        ResumeMission();
    }

    /// <summary>Goes on after loading.</summary>
    public void ResumeMission()
    {
        // What is done stays done, also if its coins have been spent since.
        if (MissionProgressLeft > 0)
            listening.Disposable = GrowthStream.Subscribe(UpdateMissionProgress);
        UpdateMissionProgress(0);
    }

    public void AbortMission()
    {
        listening.Disposable = null;
        MissionTarget = MissionProgress = 0;
    }

    public void UpdateMissionHistory() =>
        NumberOfFinishesOfThisMissionOnCurrentLevel = Math.Min(MostFinishesOnOneLevel, NumberOfFinishesOfThisMissionOnCurrentLevel + 1);

    public void SetNewMissionHistory() => NumberOfFinishesOfThisMissionOnCurrentLevel = 0;

    public MissionSaveLoadDataV1 Save() => new(
        MissionTarget, MissionProgress, MissionType,
        [.. Enumerable.Range(0, MostFinishesOnOneLevel).Select(finish => finish < NumberOfFinishesOfThisMissionOnCurrentLevel ? 1 : 0)],
        NumberOfFinishesOfThisMissionOnCurrentLevel, [.. SaveCustomData().Cast<object>()]);

    public void LoadData(MissionSaveLoadDataV1 data)
    {
        NumberOfFinishesOfThisMissionOnCurrentLevel = Math.Clamp(data.NumberOfFinishesOfThisMissionOnCurrentLevel, 0, MostFinishesOnOneLevel);
        // Missions of the first session are saved under the same kinds, and may be about something else.
        if (data.CustomMissionData.Count != SaveCustomData().Length)
            return;
        (MissionTarget, MissionProgress) = (data.MissionTarget, data.MissionProgress);
        LoadCustomData([.. data.CustomMissionData.Select(value => Convert.ToInt32(value, CultureInfo.InvariantCulture))]);
    }

    internal static string Number(double value) => value.ToString("0", CultureInfo.CurrentCulture);

    protected abstract double SetMissionTarget();

    /// <summary>What this kind keeps for itself.</summary>
    protected virtual int[] SaveCustomData() => [];

    protected virtual void LoadCustomData(int[] customData) { }

    private void UpdateMissionProgress(double growth)
    {
        MissionProgress += growth;
        if (Amounts.Suffice(MissionProgress, MissionTarget))
        {
            MissionProgress = Math.Max(MissionProgress, MissionTarget);
            // Whoever hears of the end finds the mission ended.
            listening.Disposable = null;
        }
        missionProgressChangeSubject.OnNext(Share);
    }
}
