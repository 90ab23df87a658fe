using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Events.Microwave;

public sealed class MicrowaveSpinAnalyticsEvent(string spinType) : DesignAnalyticsEvent("Microwave", "Spin", spinType);

/// <summary>What runs past the window of the microwave.</summary>
public readonly record struct ReelSlot(string IconPath, string Amount);

/// <summary>
/// Spins. The reward is drawn first, and belongs to the player from then on: what the reel shows afterwards is only a show.
/// </summary>
public sealed class MicrowavePopupViewModel : BasePopupWithDisablingLayerViewModel, IAutomaticallyClosing
{
    private const int SlotsBeforeReward = 21;
    private static readonly TimeSpan TimeToReturn = TimeSpan.FromSeconds(1);
    private readonly Subject<MicrowaveSpinType> spinSubject = new();
    private readonly Subject<Unit> finishedSubject = new();
    private readonly IMicrowaveManager microwaveManager;
    private readonly IModifiersBuilder modifiersBuilder;
    private readonly IModifiersManager modifiersManager;
    private readonly ITransactionHandler transactionHandler;
    private readonly MicrowaveOddsViewModel odds;
    private readonly ITutorialProgress tutorialProgress;

    public MicrowavePopupViewModel(
        Occupancy restaurant,
        IMicrowaveManager microwaveManager,
        IModifiersBuilder modifiersBuilder,
        IModifiersManager modifiersManager,
        ITransactionHandler transactionHandler,
        IGameLoading gameLoading,
        MicrowaveOddsViewModel odds,
        ITutorialProgress tutorialProgress,
        IAudioManager audioManager) : base(audioManager)
    {
        this.microwaveManager = microwaveManager;
        this.modifiersBuilder = modifiersBuilder;
        this.modifiersManager = modifiersManager;
        this.transactionHandler = transactionHandler;
        this.odds = odds;
        this.tutorialProgress = tutorialProgress;
        new OnActionSfxCreator(audioManager, "Audio/SFXMedium/microwave").SetActivationStream(spinSubject.Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
        PopupActiveStream.Subscribe(microwaveManager.SetMicrowaveInProgress).AddToDisposeBag(disposeBag);
        // Also without the popup: the shop may deliver a spin that was paid for in an earlier run.
        transactionHandler.ResolvedTransactionsStream.Where(output => output.Succeed).Subscribe(output => OnPaid(output.TransactionId)).AddToDisposeBag(disposeBag);
        gameLoading.DataLoadingFinishedStream.Take(1).Delay(TimeToReturn, Stage.Current.Scheduler).SelectMany(_ => restaurant.WhenFree())
            .Where(_ => microwaveManager.MicrowaveInProgress).Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
    }

    /// <summary>The reward is drawn, and the reel may run.</summary>
    public IObservable<MicrowaveSpinType> SpinStream => spinSubject.AsObservable();

    /// <summary>The reward is on its way to the player.</summary>
    public IObservable<Unit> FinishedStream => finishedSubject.AsObservable();

    /// <summary>Nothing new goes in as long as something lies in there. Starts with the current state.</summary>
    public IObservable<bool> LockedStream =>
        Observable.Merge(spinSubject.Select(_ => true), finishedSubject.Select(_ => false)).StartWith(IsLocked);

    public bool IsLocked => ChosenReward is not null;

    public Modifier? ChosenReward => microwaveManager.ChosenModifier;

    /// <summary>From the start of a spin until its reward is collected. Not saved: after a restart the reward just lies there.</summary>
    public bool SpinInProgress { get; private set; }

    /// <summary>What passes the window, and last the reward.</summary>
    public IReadOnlyList<ReelSlot> Reel { get; private set; } = [];

    public void Spin(MicrowaveSpinType spinType)
    {
        if (IsLocked)
            return;
        SpinInProgress = true;
        var reward = modifiersBuilder.GetRandomModifierForEvent(new MicrowaveRewardsBuilderStrategyData(InGameEvent.Microwave, spinType));
        reward.Appraise();
        microwaveManager.SetChosenReward(reward);
        var rows = microwaveManager.Spins.First(spin => spin.SpinType == spinType).RewardsData;
        Reel =
        [
            .. Enumerable.Range(0, SlotsBeforeReward).Select(slot => rows[slot % rows.Count]).Select(row => new ReelSlot(row.IconPath, RewardAmount.Of(row.Type, row.Value))),
            new(reward.IconPath, RewardAmount.Of(reward.ModifierType, reward.Value)),
        ];
        spinSubject.OnNext(spinType);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new MicrowaveSpinAnalyticsEvent(spinType.ToString()));
    }

    /// <summary>Hands out what lies in the microwave.</summary>
    public void ApplyModifier()
    {
        if (ChosenReward is not { } reward)
            return;
        // Nobody has read what it was worth when the popup closed.
        if (!IsActive)
            reward.Appraise();
        SpinInProgress = false;
        microwaveManager.SetChosenReward(null);
        finishedSubject.OnNext(Unit.Default);
        modifiersManager.AddModifier(reward, InGameEvent.Microwave, startModifierInManager: false);
    }

    public void ShowOdds() => odds.OpenPopup();

    public IReadOnlyList<MicrowaveSpinCellViewModel> CreateSpinCellViewModels() => [.. microwaveManager.Spins.Select(CreateSpinCellViewModel)];

    public override void OpenPopup()
    {
        if (!IsActive)
            ChosenReward?.Appraise();
        base.OpenPopup();
    }

    /// <summary>Nobody walks away from a running microwave.</summary>
    public override void HidePopup()
    {
        if (!SpinInProgress)
            base.HidePopup();
    }

    public void DismissAutomatically()
    {
        if (SpinInProgress)
            ApplyModifier();
        HidePopup();
    }

    private MicrowaveSpinCellViewModel CreateSpinCellViewModel(MicrowaveSpin spin) => spin.SpinType switch
    {
        MicrowaveSpinType.Free => new MicrowaveSpinCellFreeViewModel(spin, this, microwaveManager, tutorialProgress),
        MicrowaveSpinType.Chef => new MicrowaveSpinCellChefViewModel(spin, this, transactionHandler),
        MicrowaveSpinType.Gilded => new MicrowaveSpinCellGildedViewModel(spin, this, transactionHandler),
        _ => throw new ArgumentException($"Spin {spin.SpinType} is not supported."),
    };

    private void OnPaid(string priceId)
    {
        if (microwaveManager.Spins.FirstOrDefault(spin => spin.Price.Id == priceId) is not { } paid)
            return;
        // What another spin has left in there comes out first.
        ApplyModifier();
        OpenPopup();
        Spin(paid.SpinType);
    }
}
