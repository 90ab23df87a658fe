using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>Lets a curtain fall every few minutes, with three pots behind it, and pays what is in the one that the player opens.</summary>
public sealed class WhatsCookingManager : IWhatsCookingManager, IDisposable
{
    private const double TimeToFirst = 20;

    /// <summary>They may be due and still wait for the player. A save without any time left says that they are up.</summary>
    private const double ShortestWait = .1;

    /// <summary>How long it takes until the next game, in seconds, and how likely that is.</summary>
    private static readonly (float Chance, double Min, double Max)[] Waits = [(.1f, 60, 119), (.5f, 120, 179), (.4f, 180, 210)];

    private readonly Subject<Unit> finishSubject = new();
    private readonly Subject<Modifier> rewardPaidSubject = new();
    private readonly ReplaySubject<bool> activeSubject = new(1);
    private readonly WeightedRandomPicker randomPicker = new();
    private readonly DisposeBag disposeBag = new();
    private readonly WhatsCookingViewModel whatsCookingViewModel;
    private readonly KitchenNinja kitchenNinja;
    private readonly IModifiersBuilder modifiersBuilder;
    private readonly IModifiersFactory modifiersFactory;
    private readonly IModifiersManager modifiersManager;
    private readonly Occupancy restaurant;
    private readonly EventCountdown countdown;
    private readonly HUDBlocker hudBlocker;
    private WhatsCookingSaveLoadDataV1? saveLoadData;
    private WhatsCookingRound? round;

    public WhatsCookingManager(
        WhatsCookingData whatsCookingData,
        WhatsCookingViewModel whatsCookingViewModel,
        KitchenNinja kitchenNinja,
        IModifiersBuilder modifiersBuilder,
        IModifiersFactory modifiersFactory,
        IModifiersManager modifiersManager,
        Occupancy restaurant,
        HUDBlocker hudBlocker)
    {
        WhatsCookingData = whatsCookingData;
        this.whatsCookingViewModel = whatsCookingViewModel;
        this.kitchenNinja = kitchenNinja;
        this.modifiersBuilder = modifiersBuilder;
        this.modifiersFactory = modifiersFactory;
        this.modifiersManager = modifiersManager;
        this.restaurant = restaurant;
        // The pots cover the whole restaurant, so they wait for whatever runs in it.
        countdown = restaurant.Add(
            "WC",
            holds: Occupant.Popup | Occupant.Card | Occupant.Mirror | Occupant.Sky | Occupant.Chops | Occupant.Order | Occupant.Income | Occupant.Guide | Occupant.Elsewhere,
            delays: Occupant.Prize);
        this.hudBlocker = hudBlocker;
    }

    public bool IsActive { get; private set; }

    public bool IsChoosing => round is { IsPotSelected: false };

    public bool KitchenUpNinjaPurchased => kitchenNinja.IsPurchased;

    public WhatsCookingData WhatsCookingData { get; }

    public IObservable<bool> WhatsCookingActiveStream => activeSubject.AsObservable();

    public IObservable<Unit> WhatCookingFinishStream => finishSubject.AsObservable();

    public IObservable<Modifier> RewardPaidStream => rewardPaidSubject.AsObservable();

    public IObservable<Unit> AnimationFinishStream => whatsCookingViewModel.OpenCloseAnimationFinishStream;

    public IObservable<int> PotSelectedStream => whatsCookingViewModel.PotSelectedStream;

    public void LoadWhatsCookingData(WhatsCookingSaveLoadDataV1? data) => saveLoadData = data;

    public WhatsCookingSaveLoadDataV1 SaveWhatsCookingData() =>
        new(WhatsCookingRound.Save(round), round is null ? Math.Max(ShortestWait, countdown.TimeLeft) : 0, KitchenUpNinjaPurchased);

    public void Initialize()
    {
        kitchenNinja.Initialize(saveLoadData?.KitchenNinjaPurchased ?? false);
        whatsCookingViewModel.StageCoverStream.Subscribe(activeSubject.OnNext).AddToDisposeBag(disposeBag);
        whatsCookingViewModel.PotSelectedStream
            .Subscribe(pot => AnalyticsEventReportingSystem.ReportAnalyticsEvent(new WhatsCookingPotSelectionAnalyticsEvent(pot))).AddToDisposeBag(disposeBag);
        whatsCookingViewModel.BonusChoiceFinishedStream.Subscribe(_ => FinishWhatsCooking()).AddToDisposeBag(disposeBag);
        whatsCookingViewModel.FinishedStream.Subscribe(_ => PayReward()).AddToDisposeBag(disposeBag);

        if (saveLoadData is null)
            SetTimerToWhatsCooking(TimeToFirst);
        else if (saveLoadData.TimeToWhatsCooking > 0)
            SetTimerToWhatsCooking(saveLoadData.TimeToWhatsCooking);
        else
            Show(WhatsCookingRound.Load(saveLoadData.WhatsCookingProgressData, modifiersFactory) ?? DrawRound());
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private WhatsCookingRound DrawRound() => new(
        [.. Enumerable.Range(0, WhatsCookingRound.Pots).Select(_ => modifiersBuilder.GetRandomModifierForEvent(new(InGameEvent.WhatsCooking)))]);

    private void Show(WhatsCookingRound shown)
    {
        round = shown;
        IsActive = true;
        restaurant.Set(Occupant.Pots, true);
        // The top of the screen stays before the curtain. What it opens would lie behind.
        hudBlocker.SetBlocked(true);
        whatsCookingViewModel.Show(shown);
    }

    private void SetTimerToWhatsCooking(double seconds) => countdown.Start(seconds, () => Show(DrawRound()));

    private void FinishWhatsCooking()
    {
        IsActive = false;
        var (_, min, max) = Waits[randomPicker.PickRandomElement([.. Waits.Select(wait => wait.Chance)])];
        SetTimerToWhatsCooking(double.Lerp(min, max, Stage.Current.Random.NextDouble()));
        finishSubject.OnNext(Unit.Default);
    }

    /// <summary>Only now the player sees the restaurant again. Whoever leaves earlier finds the pot as it was.</summary>
    private void PayReward()
    {
        restaurant.Set(Occupant.Pots, false);
        if (round is not { } paid)
            return;
        hudBlocker.SetBlocked(false);
        round = null;
        var reward = paid.SelectedModifier;
        if (paid.SkipDoublePurchased)
        {
            if (reward.IsNegative)
                return;
            reward.SetBonusMultiplier(WhatsCookingData.bonusMultiplier);
        }
        modifiersManager.AddModifier(reward, InGameEvent.WhatsCooking, startModifierInManager: false);
        rewardPaidSubject.OnNext(reward);
    }
}
