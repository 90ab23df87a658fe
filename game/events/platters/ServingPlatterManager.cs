using System.Collections;
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Platters;

/// <summary>Serves a cloche now and then, and many in a row at a VIP breakfast.</summary>
public sealed class ServingPlatterManager : SubscribingComponent, IServingPlatterManager
{
    private const double ShortestWait = 10;
    private const double LongestWait = 15;
    private const double LifeTime = 20;
    private const float VipBreakfastAutomaticOpenSpeed = 1.5f;

    private readonly Subject<Unit> clocheOpenedSubject = new();
    private readonly Subject<bool> vipBreakfastActiveSubject = new();
    private readonly Subject<double> starsFromClocheSubject = new();
    private IModifiersBuilder modifiersBuilder = null!;
    private IModifiersManager modifiersManager = null!;
    private IDailyStarsLimitManagement dailyStarsLimit = null!;
    private ITimeManager timeManager = null!;
    private ITravelAgency travelAgency = null!;
    private RestaurantCovers covers = null!;
    private ServingPlatterSoundsPlayer sounds = null!;

    private ServingPlatter? currentPlatter;
    private PauseCountingTimer lifetime = null!;
    private Routine? vipBreakfast;
    private bool isOpen;
    private bool isInTheSky;
    private bool isBoosted;
    private bool isOrderCooked;
    private bool isDue;

    public Vector2 CurrentPlatterPosition => currentPlatter?.RewardPosition ?? Owner.Position;

    public bool VipBreakfastInProgress { get; private set; }

    public IObservable<Unit> ClocheOpenedStream => clocheOpenedSubject.AsObservable();

    public IObservable<bool> VipBreakfastActiveStream => vipBreakfastActiveSubject.AsObservable();

    public IObservable<double> StarsFromClocheStream => starsFromClocheSubject.AsObservable();

    private ITimer Countdown => timeManager.TimersHolder.ServingPlatterTimer;

    /// <summary>The chef's hands and the player's fingers are busy. Paid cloches don't wait for an order.</summary>
    private bool IsBusy => isBoosted || (isOrderCooked && !VipBreakfastInProgress);

    private bool IsHidden => covers.HasPopup || covers.HasCurtain || covers.HasDressingRoom || isInTheSky || IsBusy;

    public void ConstructWithInjection(
        IModifiersBuilder modifiersBuilder,
        IModifiersManager modifiersManager,
        IDailyStarsLimitManagement dailyStarsLimit,
        ITimeManager timeManager,
        IAudioManager audioManager,
        ITravelAgency travelAgency,
        RestaurantCovers covers)
    {
        this.modifiersBuilder = modifiersBuilder;
        this.modifiersManager = modifiersManager;
        this.dailyStarsLimit = dailyStarsLimit;
        this.timeManager = timeManager;
        sounds = new(audioManager);
        this.travelAgency = travelAgency;
        this.covers = covers;
    }

    public void Initialize()
    {
        lifetime = Owner.Add<PauseCountingTimer>();
        isBoosted = modifiersManager.IsCutValueModifierActive;
        modifiersManager.CutValueModifierActiveStream.Subscribe(isActive => LookAround(() => isBoosted = isActive)).AddToDisposeBag(disposeBag);
        modifiersManager.ModifierAddStream.OfType<SpecialOrderModifier>().Subscribe(_ => LookAround(() => isOrderCooked = true)).AddToDisposeBag(disposeBag);
        modifiersManager.ModifierRemoveStream.OfType<SpecialOrderModifier>().Subscribe(_ => LookAround(() => isOrderCooked = false)).AddToDisposeBag(disposeBag);
        covers.ChangeStream.Subscribe(_ => LookAround()).AddToDisposeBag(disposeBag);
        travelAgency.CountryChangeStream.Subscribe(_ => LookAround(() => isInTheSky = true)).AddToDisposeBag(disposeBag);
        travelAgency.ArriveInNewCountryStream.Subscribe(_ => LookAround(() => isInTheSky = false)).AddToDisposeBag(disposeBag);
        isOpen = true;
        if (!VipBreakfastInProgress)
            StartCountdown();
    }

    public void CommenceVipBreakfast(int numberOfCloches)
    {
        vipBreakfast?.Stop();
        VipBreakfastInProgress = true;
        vipBreakfastActiveSubject.OnNext(true);
        vipBreakfast = StartRoutine(ServeVipBreakfast(numberOfCloches));
    }

    /// <summary>Something else begins or ends: a cloche on its tray is taken back, one on the floor waits unseen.</summary>
    private void LookAround(Action? change = null)
    {
        change?.Invoke();
        if (IsBusy && !VipBreakfastInProgress)
            currentPlatter?.HidePlatter();
        currentPlatter?.SetVisible(!IsHidden);
        if (isDue && !IsBusy)
            SpawnPlatterAnywhere();
    }

    private void StartCountdown()
    {
        Countdown.Initialize(timeManager, double.Lerp(ShortestWait, LongestWait, Stage.Random.NextDouble()), () =>
        {
            isDue = IsBusy;
            if (!isDue)
                SpawnPlatterAnywhere();
        });
        Countdown.StartCountdown();
    }

    private void SpawnPlatterAnywhere() => SpawnPlatter(isOnTheLeft: Stage.Random.Next(2) == 0);

    private ServingPlatter SpawnPlatter(bool isOnTheLeft)
    {
        isDue = false;
        Report(new ClocheShowAnalyticsEvent(timeManager.TimeSpentInGame));
        var made = ServingPlatter.Build(isOnTheLeft);
        var platter = currentPlatter = made.Require<ServingPlatter>();
        platter.Dropped += OnServingPlatterDrop;
        platter.Opening += sounds.PlayOpening;
        platter.Opened += ClaimReward;
        platter.Gone += () => Forget(platter);
        made.SetParent(Owner);
        platter.SetVisible(!IsHidden);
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
        modifiersManager.AddModifier(reward, InGameEvent.ServingPlatter, startModifierInManager: false);
        if (reward is StarsModifier)
            starsFromClocheSubject.OnNext(reward.ValueWithBonus);
        sounds.PlayClaimed(reward);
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
        Countdown.DisableCountdown();
        lifetime.DisableCountdown();
        isDue = false;
        currentPlatter?.Owner.Destroy();
        currentPlatter = null;
        yield return Wait.Seconds(.1f);
        for (; cloches > 0; cloches--)
        {
            while (IsHidden)
                yield return null;
            var platter = SpawnPlatter(isOnTheLeft: cloches % 2 == 0);
            platter.ShowVipBreakfastLabel(cloches - 1);
            yield return Wait.Seconds(.2f);
            platter.FallDown();
            yield return Wait.Seconds(1);
            yield return platter.StartRoutine(platter.OpenByItself(VipBreakfastAutomaticOpenSpeed));
        }
        VipBreakfastInProgress = false;
        vipBreakfastActiveSubject.OnNext(false);
        if (currentPlatter is null)
            StartCountdown();
    }

    private static void Report(IAnalyticsEvent happened) => AnalyticsEventReportingSystem.ReportAnalyticsEvent(happened);
}
