using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;

namespace Sizzlecrest.Events.Microwave;

/// <summary>The microwave between its spins: what they cost, when the next free one comes, and what still lies in there.</summary>
public interface IMicrowaveManager
{
    IReadOnlyList<float> Odds { get; }

    /// <summary>In the order of the rules.</summary>
    IReadOnlyList<MicrowaveSpin> Spins { get; }

    /// <summary>In seconds. The free spin is there at zero and below.</summary>
    double TimeLeftToFreeSpin { get; }

    /// <summary>The player is at the microwave, and will be again after a restart.</summary>
    bool MicrowaveInProgress { get; }

    /// <summary>The reward that was drawn and not yet collected.</summary>
    Modifier? ChosenModifier { get; }

    void InitializeFreeSpinTimer(double countdownDuration);

    void SetMicrowaveInProgress(bool inProgress);

    void SetChosenReward(Modifier? modifier);
}

public sealed class MicrowaveManager : IMicrowaveManager
{
    private readonly ITimeManager timeManager;
    private readonly IInAppPurchaser inAppPurchaser;
    private readonly IRealtimeTimeTracker realtimeTracker;
    private readonly IModifiersFactory modifiersFactory;
    private MicrowaveSaveLoadDataV1? saveLoadData;

    public MicrowaveManager(
        MicrowaveData rules,
        ITimeManager timeManager,
        IInAppPurchaser inAppPurchaser,
        IRealtimeTimeTracker realtimeTracker,
        IModifiersFactory modifiersFactory,
        IScriptLocalization localization,
        IResourcesLoader resourcesLoader,
        IPriceFetcher priceFetcher,
        IPlatformSourcing platformSourcing)
    {
        this.timeManager = timeManager;
        this.inAppPurchaser = inAppPurchaser;
        this.realtimeTracker = realtimeTracker;
        this.modifiersFactory = modifiersFactory;
        Odds = rules.Odds;
        Spins = rules.SpinsData.MakeEach("Spin left out", spin => spin.GetMicrowaveSpin(localization, resourcesLoader, priceFetcher, platformSourcing),
            spin => spin.NameTag, spin => spin.Price.Id);
    }

    public IReadOnlyList<float> Odds { get; }

    public IReadOnlyList<MicrowaveSpin> Spins { get; }

    public double TimeLeftToFreeSpin => realtimeTracker.TimeLeft;

    public bool MicrowaveInProgress { get; private set; }

    public Modifier? ChosenModifier { get; private set; }

    public void LoadMicrowaveData(MicrowaveSaveLoadDataV1? data) => saveLoadData = data;

    public MicrowaveSaveLoadDataV1 SaveMicrowaveData() => new(TimeLeftToFreeSpin, MicrowaveInProgress, ChosenModifier?.Save());

    public void Initialize()
    {
        foreach (var price in Spins.Select(spin => spin.Price).OfType<InAppPrice>())
            inAppPurchaser.RegisterProduct(price.Id, price.Product.ProductType);
        InitializeFreeSpinTimer(Math.Max(0, (saveLoadData?.TimeToMicrowaveFreeSpin ?? 0) - timeManager.TimeElapsedFromLastSession));
        MicrowaveInProgress = saveLoadData?.MicrowaveInProgress ?? false;
        ChosenModifier = saveLoadData?.ChosenModifier is { } reward ? modifiersFactory.CreateModifier(reward) : null;
    }

    public void InitializeFreeSpinTimer(double countdownDuration) => realtimeTracker.StartCountdown(countdownDuration);

    public void SetMicrowaveInProgress(bool inProgress) => MicrowaveInProgress = inProgress;

    public void SetChosenReward(Modifier? modifier) => ChosenModifier = modifier;
}
