using System.Reactive.Disposables;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Debugging;

namespace Sizzlecrest.Events.Stars;

/// <summary>Counts the stars that cloches bring. A day begins with the first of them and lasts 24 hours.</summary>
public interface IDailyStarsLimitManagement : IStarsLimit
{
    /// <summary>The count, each time it grows.</summary>
    IObservable<int> ReceivedStarsAmountChangeStream { get; }

    /// <summary>Seconds until the count begins anew; 0 or less when no day is running.</summary>
    double TimeToDailyStarsLimitReset { get; }

    int DailyStarsReceived { get; }

    void ResetReceivedStars();
}

public sealed class DailyStarsLimitManagement(
    IServingPlatterManager servingPlatterManager,
    IRealtimeTimeTracker realtimeTimeTracker,
    ITimeManager timeManager,
    Rules rules) : IDailyStarsLimitManagement, IDebugLine
{
    private const double Day = 86400;
    private readonly Subject<int> receivedStarsSubject = new();
    private readonly Subject<bool> availabilitySubject = new();
    private readonly SerialDisposable dayEnd = new();
    private readonly TimeFormatter timeFormatter = new();
    private IStarsDoubler starsDoubler = null!;
    private DailyStarsLimitSaveLoadDataV1? saveLoadData;

    public IObservable<int> ReceivedStarsAmountChangeStream => receivedStarsSubject.AsObservable();

    public IObservable<bool> StarsFromClochesAvailabilityChangeStream => availabilitySubject.DistinctUntilChanged();

    public double TimeToDailyStarsLimitReset => realtimeTimeTracker.TimeLeft;

    public int DailyStarsLimit { get; private set; }

    public int DailyStarsReceived { get; private set; }

    public bool DailyStarsLimitExceeded => DailyStarsReceived >= DailyStarsLimit;

    /// <summary>Today's stars, or how long there are no more.</summary>
    public string DebugLine => "S: " + (DailyStarsLimitExceeded
        ? timeFormatter.FormatTimeWithColonHMS(MathF.Ceiling((float)TimeToDailyStarsLimitReset))
        : $"{DailyStarsReceived}/{DailyStarsLimit}");

    /// <summary>The kitchen-ups need the limit first.</summary>
    public void ConstructWithInjection(IStarsDoubler starsDoubler) => this.starsDoubler = starsDoubler;

    public void LoadStatisticsData(DailyStarsLimitSaveLoadDataV1? data) => saveLoadData = data;

    public DailyStarsLimitSaveLoadDataV1 SaveStatisticsData() => new(DailyStarsReceived, TimeToDailyStarsLimitReset);

    public void Initialize()
    {
        servingPlatterManager.StarsFromClocheStream.Subscribe(stars => Count((int)stars));
        DailyStarsLimit = rules.dailyStarsLimit;
        if (starsDoubler.DoubleStarPurchased)
            RaiseLimit();
        else
        {
            starsDoubler.DoubleStarActivationStream.Where(isActive => isActive).Take(1).Subscribe(_ =>
            {
                RaiseLimit();
                availabilitySubject.OnNext(!DailyStarsLimitExceeded);
            });
        }
        // What was known before the game was closed is no news.
        if (saveLoadData is not { DailyStarsReceived: > 0 } saved)
            return;
        DailyStarsReceived = saved.DailyStarsReceived;
        StartDay(Math.Max(0, saved.TimeToDailyStarsLimitReset - timeManager.TimeElapsedFromLastSession));
    }

    public void ResetReceivedStars()
    {
        dayEnd.Disposable = null;
        SetReceived(0);
    }

    private void RaiseLimit() => DailyStarsLimit = (int)(rules.dailyStarsLimit * starsDoubler.DoubleStarMultiplier);

    /// <summary>The last stars of a day may be more than were left of it.</summary>
    private void Count(int stars)
    {
        if (DailyStarsLimitExceeded)
            return;
        SetReceived(DailyStarsReceived + stars);
        receivedStarsSubject.OnNext(DailyStarsReceived);
        if (TimeToDailyStarsLimitReset <= 0)
            StartDay(Day);
    }

    private void SetReceived(int stars)
    {
        DailyStarsReceived = stars;
        availabilitySubject.OnNext(!DailyStarsLimitExceeded);
    }

    private void StartDay(double seconds) => dayEnd.Disposable = realtimeTimeTracker.StartCountdown(seconds).Subscribe(_ => { }, ResetReceivedStars);
}
