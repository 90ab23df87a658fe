using System.Collections;
using System.Numerics;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Events.Platters;

/// <summary>Serves a cloche now and then, and many in a row at a VIP breakfast.</summary>
public sealed class ServingPlatterManager : SubscribingComponent, IServingPlatterManager
{
    private const double ShortestWait = 10;
    private const double LongestWait = 15;
    private const double LifeTime = 20;
    private const float VipBreakfastAutomaticOpenSpeed = 1.5f;

    private readonly Subject<Unit> clocheOpenedSubject = new();
    private readonly Subject<double> starsFromClocheSubject = new();
    private Occupancy restaurant = null!;
    private IModifiersBuilder modifiersBuilder = null!;
    private IModifiersManager modifiersManager = null!;
    private IMultiplicationManager multipliers = null!;
    private IDailyStarsLimitManagement dailyStarsLimit = null!;
    private ITimeManager timeManager = null!;
    private ServingPlatterSoundsPlayer sounds = null!;

    private ServingPlatter? currentPlatter;
    private EventCountdown countdown = null!;
    private Timer lifetime = null!;
    private Routine? vipBreakfast;
    private bool isOpen;

    public Vector2 CurrentPlatterPosition => currentPlatter?.RewardPosition ?? Owner.Position;

    public bool VipBreakfastInProgress { get; private set; }

    public IObservable<Unit> ClocheOpenedStream => clocheOpenedSubject.AsObservable();

    public IObservable<double> StarsFromClocheStream => starsFromClocheSubject.AsObservable();

    /// <summary>Paid cloches wait for less, and not for each other.</summary>
    private bool IsAside => VipBreakfastInProgress ? restaurant.Has(Occupant.Covers | Occupant.Chops) : countdown.IsAside;

    public void ConstructWithInjection(
        Occupancy restaurant,
        IModifiersBuilder modifiersBuilder,
        IModifiersManager modifiersManager,
        IMultiplicationManager multipliers,
        IDailyStarsLimitManagement dailyStarsLimit,
        ITimeManager timeManager,
        IAudioManager audioManager)
    {
        this.restaurant = restaurant;
        this.modifiersBuilder = modifiersBuilder;
        this.modifiersManager = modifiersManager;
        this.multipliers = multipliers;
        this.dailyStarsLimit = dailyStarsLimit;
        this.timeManager = timeManager;
        sounds = new(audioManager);
        countdown = restaurant.Add("SP", holds: Occupant.Undisturbed | Occupant.Breakfast, delays: Occupant.Order);
    }

    public void Initialize()
    {
        lifetime = Owner.Add<Timer>();
        isOpen = true;
        if (!VipBreakfastInProgress)
            StartCountdown();
    }

    public void CommenceVipBreakfast(int numberOfCloches)
    {
        vipBreakfast?.Stop();
        VipBreakfastInProgress = true;
        restaurant.Set(Occupant.Breakfast, true);
        vipBreakfast = StartRoutine(ServeVipBreakfast(numberOfCloches));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (currentPlatter is null)
            return;
        // The waiter doesn't stand there until the chef's hands are free again. What lies on the floor can wait.
        if (!VipBreakfastInProgress && restaurant.Has(Occupant.Chops))
            currentPlatter.HidePlatter();
        currentPlatter.SetVisible(!IsAside);
        lifetime.TriggerPause(IsAside);
    }

    private void StartCountdown() => countdown.Start(double.Lerp(ShortestWait, LongestWait, Stage.Random.NextDouble()), SpawnPlatterAnywhere);

    private void SpawnPlatterAnywhere() => SpawnPlatter(isOnTheLeft: Stage.Random.Next(2) == 0);

    private ServingPlatter SpawnPlatter(bool isOnTheLeft)
    {
        Report(new ClocheShowAnalyticsEvent(timeManager.TimeSpentInGame));
        var made = ServingPlatter.Build(isOnTheLeft);
        var platter = currentPlatter = made.Require<ServingPlatter>();
        platter.Dropped += OnServingPlatterDrop;
        platter.Opening += sounds.PlayOpening;
        platter.Opened += ClaimReward;
        platter.Gone += () => Forget(platter);
        made.SetParent(Owner);
        platter.SetVisible(!IsAside);
        lifetime.Initialize(timeManager, LifeTime, () =>
        {
            platter.HidePlatter();
            Report(new ClocheIgnoredAnalyticsEvent());
        });
        lifetime.StartCountdown();
        return platter;
    }

    private void OnServingPlatterDrop()
    {
        lifetime.DisableCountdown();
        sounds.PlayFalling();
        if (!VipBreakfastInProgress)
            Report(new ClocheKnockOffAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    private void ClaimReward()
    {
        var reward = modifiersBuilder.GetRandomModifierForEvent(new ServingPlatterRewardsBuilderStrategyData(
            InGameEvent.ServingPlatter, dailyStarsLimit.DailyStarsLimitExceeded, dailyStarsLimit.DailyStarsLimit - dailyStarsLimit.DailyStarsReceived));
        if (reward is BoilingCoinsModifier)
            reward.SetBonusMultiplier(multipliers.CoinsFromClochesMultiplier.RealFactorWithAllMultipliers);
        modifiersManager.AddModifier(reward, InGameEvent.ServingPlatter, startModifierInManager: false);
        if (reward is StarsModifier)
            starsFromClocheSubject.OnNext(reward.ValueWithBonus);
        clocheOpenedSubject.OnNext(Unit.Default);
        if (!VipBreakfastInProgress)
            Report(new ClocheOpenAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    /// <summary>At a breakfast the next one may be there already.</summary>
    private void Forget(ServingPlatter platter)
    {
        if (currentPlatter != platter)
            return;
        currentPlatter = null;
        lifetime.DisableCountdown();
        if (!VipBreakfastInProgress)
            StartCountdown();
    }

    private IEnumerator ServeVipBreakfast(int cloches)
    {
        while (!isOpen)
            yield return null;
        countdown.DisableCountdown();
        lifetime.DisableCountdown();
        currentPlatter?.Owner.Destroy();
        currentPlatter = null;
        yield return Wait.Seconds(.1f);
        for (; cloches > 0; cloches--)
        {
            while (IsAside)
                yield return null;
            var platter = SpawnPlatter(isOnTheLeft: cloches % 2 == 0);
            platter.ShowVipBreakfastLabel(cloches - 1);
            yield return Wait.Seconds(.2f);
            platter.FallDown();
            yield return Wait.Seconds(1);
            yield return platter.StartRoutine(platter.OpenByItself(VipBreakfastAutomaticOpenSpeed));
        }
        VipBreakfastInProgress = false;
        restaurant.Set(Occupant.Breakfast, false);
        if (currentPlatter is null)
            StartCountdown();
    }

    private static void Report(IAnalyticsEvent happened) => AnalyticsEventReportingSystem.ReportAnalyticsEvent(happened);
}
