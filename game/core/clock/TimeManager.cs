using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Core.Clock;

public sealed class TimeManager : SubscribingComponent, ITimeManager, IUpdateBroadcaster
{
    /// <summary>Frames follow each other within so many seconds. After more, the machine has slept.</summary>
    public const double LongestStandstill = 60;

    private readonly Subject<double> timeSpentInBackgroundSubject = new();
    private readonly Subject<Unit> updateSubject = new();
    private IApplicationEventsManager applicationEventsManager = null!;
    private IInternalTimer internalTimer = null!;
    private TimeSharedSaveLoadDataV1? timeSharedSaveLoadData;
    private TimeCountrySaveLoadDataV1? timeCountrySaveLoadData;

    // In double precision: after some days a float no longer notices a frame.
    private double timeSpentInGame;
    private double timeSpentInCountry;
    private double lastSeen;
    private float pausedDeltaTimeFactor = 1;

    public IObservable<double> TimeSpentInBackgroundStream => timeSpentInBackgroundSubject.AsObservable();

    public IObservable<Unit> UpdateStream => updateSubject.AsObservable();

    public TimersHolder TimersHolder { get; private set; } = null!;

    public double TimeElapsedFromLastSession { get; private set; }

    public double TimeElapsedFromLastSessionInCountry { get; private set; }

    public double CurrentSessionTime { get; private set; }

    public float TimeSpentInGame => (float)timeSpentInGame;

    public float TimeSpentInCountry => (float)timeSpentInCountry;

    public float DeltaTime { get; private set; }

    public float DeltaTimeFactor { get; set; } = 1;

    public float FixedDeltaTime => StageTime.FixedDelta;

    protected override int FrameOrder => int.MinValue;

    private bool IsPaused => DeltaTimeFactor == 0;

    private double SecondsAway => Math.Max(0, internalTimer.KernelTime - lastSeen);

    /// <summary>With the countdowns that the game shares.</summary>
    public static SceneObject Build()
    {
        var made = new SceneObject("TimeManager");
        made.Add<TimeManager>(manager => manager.TimersHolder = made.Add<TimersHolder>(holder =>
        {
            holder.CharacterAnimatorTimer = made.Add<Timer>();
            holder.CharacterBlendsHandlerTimer = made.Add<Timer>();
            holder.CharacterCommentaryIdleTimer = made.Add<Timer>();
            holder.CharacterIdleTimer = made.Add<Timer>(timer => timer.RunsUnattended = true);
            holder.DisplayCommentaryTimer = made.Add<Timer>(timer => timer.RunsUnattended = true);
        }));
        return made;
    }

    public void ConstructWithInjection(IApplicationEventsManager applicationEventsManager, IInternalTimer internalTimer)
    {
        this.applicationEventsManager = applicationEventsManager;
        this.internalTimer = internalTimer;
        lastSeen = internalTimer.KernelTime;
    }

    public void LoadSharedTimeData(TimeSharedSaveLoadDataV1? data) => timeSharedSaveLoadData = data;

    public void LoadCountryTimeData(TimeCountrySaveLoadDataV1? data) => timeCountrySaveLoadData = data;

    public void Initialize()
    {
        var loadDate = internalTimer.CurrentDateTime;
        timeSpentInGame = timeSharedSaveLoadData?.TimeSpentInGame ?? 0;
        timeSpentInCountry = timeCountrySaveLoadData?.TimeSpentInCountry ?? 0;
        TimeElapsedFromLastSession = Elapsed(timeSharedSaveLoadData?.GameSaveDate, loadDate);
        TimeElapsedFromLastSessionInCountry = Elapsed(timeCountrySaveLoadData?.CountrySaveDate, loadDate);

        lastSeen = internalTimer.KernelTime;
        applicationEventsManager.ApplicationFocusStream.Subscribe(OnFocusChange).AddToDisposeBag(disposeBag);
    }

    public TimeSharedSaveLoadDataV1 SaveTimeSharedData() => new(TimeSpentInGame, internalTimer.CurrentDateTime);

    /// <summary>With the date until which the player was there: what has passed since counts as time away, also when the game ends now.</summary>
    public TimeCountrySaveLoadDataV1 SaveTimeCountryData() => new(TimeSpentInCountry, internalTimer.CurrentDateTime.AddSeconds(-SecondsAway));

    public void SetTimePaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        if (paused)
            pausedDeltaTimeFactor = DeltaTimeFactor;
        DeltaTimeFactor = paused ? 0 : pausedDeltaTimeFactor;
        if (!paused)
            TellOfReturn();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var seconds = Stage.Time.Delta;
        CurrentSessionTime += seconds;
        timeSpentInGame += seconds;
        timeSpentInCountry += seconds;
        DeltaTime = seconds * DeltaTimeFactor;
        updateSubject.OnNext(Unit.Default);
        if (IsPaused)
            return;
        // Whoever closes a laptop leaves the game as well, though its window keeps the focus.
        if (SecondsAway > LongestStandstill)
            TellOfReturn();
        lastSeen = internalTimer.KernelTime;
    }

    protected override void OnApplication(ApplicationEvent happened)
    {
        base.OnApplication(happened);
        // Beside another window the restaurant goes on without the focus.
        if (happened == ApplicationEvent.Restored && !Stage.HasFocus && !IsPaused)
            TellOfReturn();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Frames don't complete: whoever waits for something in the game would take that for its coming.
        timeSpentInBackgroundSubject.OnCompleted();
    }

    // A date of year 1 was saved without a server's date: nothing can be measured against it.
    private static double Elapsed(DateTime? saveDate, DateTime loadDate) =>
        saveDate is { Year: > 1 } date ? Math.Max(0, (loadDate - date).TotalSeconds) : 0;

    private void OnFocusChange(bool hasFocus)
    {
        // Nobody is there before the restaurant wakes, whatever window they look at.
        if (IsPaused)
            return;
        if (hasFocus)
            TellOfReturn();
        else
            lastSeen = internalTimer.KernelTime;
    }

    private void TellOfReturn()
    {
        var seconds = SecondsAway;
        lastSeen = internalTimer.KernelTime;
        timeSpentInBackgroundSubject.OnNext(seconds);
    }
}
