using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Runs every reward, boost and penalty of the game.</summary>
public interface IModifiersManager
{
    bool IsPeriodicalModifierActive { get; }

    /// <summary>Every modifier, once it was started or handed to its effect.</summary>
    IObservable<Modifier> ModifierAddStream { get; }

    IObservable<Modifier> ModifierRemoveStream { get; }

    /// <summary>A new income boost was added to the running one.</summary>
    IObservable<Unit> InvestmentsIncomeBonusModifierTimeLeftExtendedSubject { get; }

    /// <summary>A new income boost is smaller than the running one, and begins when that has ended.</summary>
    IObservable<Unit> IncomeBoostWaitStream { get; }

    /// <summary>Whether one of exactly that class is running.</summary>
    bool IsModifierActive(Type type);

    /// <param name="modifier">The reward or penalty.</param>
    /// <param name="inGameEvent">Where it comes from; it decides which effect shows it.</param>
    /// <param name="startModifierInManager">Starts it now instead of when its effect arrives.</param>
    void AddModifier(Modifier modifier, InGameEvent inGameEvent, bool startModifierInManager);
}

public sealed class ModifiersManager : Component, IModifiersManager
{
    private readonly Subject<Modifier> modifierAddSubject = new();
    private readonly Subject<Modifier> modifierRemoveSubject = new();
    private readonly Subject<Unit> investmentIncomeBonusTimeExtendedSubject = new();
    private readonly Subject<Unit> incomeBoostWaitSubject = new();
    private readonly List<Modifier> modifiers = [];
    private readonly List<Modifier> waitingIncomeBoosts = [];
    private Occupancy restaurant = null!;
    private ITimeManager timeManager = null!;
    private ISleepModeSystem sleepModeSystem = null!;
    private HUDBlocker hudBlocker = null!;
    private BoostsInWaiting boostsInWaiting = null!;
    private IModifiersFactory modifiersFactory = null!;
    private IEffectsManager effectsManager = null!;
    private ModifiersManagerSaveLoadDataV1? saveLoadData;

    public bool IsPeriodicalModifierActive => modifiers.Exists(modifier => modifier.Duration > 0 && modifier.ModifierType != ModifierType.PowerBlender);

    public IObservable<Modifier> ModifierAddStream => modifierAddSubject.AsObservable();

    public IObservable<Modifier> ModifierRemoveStream => modifierRemoveSubject.AsObservable();

    public IObservable<Unit> InvestmentsIncomeBonusModifierTimeLeftExtendedSubject => investmentIncomeBonusTimeExtendedSubject.AsObservable();

    public IObservable<Unit> IncomeBoostWaitStream => incomeBoostWaitSubject.AsObservable();

    public void ConstructWithInjection(
        Occupancy restaurant,
        ITimeManager timeManager,
        ISleepModeSystem sleepModeSystem,
        HUDBlocker hudBlocker,
        BoostsInWaiting boostsInWaiting,
        IModifiersFactory modifiersFactory,
        IEffectsManager effectsManager)
    {
        this.restaurant = restaurant;
        this.timeManager = timeManager;
        this.sleepModeSystem = sleepModeSystem;
        this.hudBlocker = hudBlocker;
        this.boostsInWaiting = boostsInWaiting;
        this.modifiersFactory = modifiersFactory;
        this.effectsManager = effectsManager;
    }

    public void LoadModifiersData(ModifiersManagerSaveLoadDataV1? data) => saveLoadData = data;

    public void Initialize()
    {
        foreach (var data in saveLoadData?.ActiveInvestmentIncomeModifiersData ?? [])
        {
            if (modifiersFactory.CreateModifier(data) is not { } modifier)
                continue;
            // Only one runs at a time: those behind it were waiting.
            if (!modifier.IsNegative && modifiers.Exists(IsIncomeBoost))
                waitingIncomeBoosts.Add(modifier);
            else
                AddModifier(modifier, InGameEvent.None, startModifierInManager: false);
        }
        foreach (var boost in (saveLoadData?.WaitingCutValueModifiersData ?? []).Select(modifiersFactory.CreateModifier).OfType<Modifier>())
            boostsInWaiting.Restore(boost, () => AddModifierToTheList(boost, InGameEvent.None, start: true));
    }

    /// <summary>Only income boosts are kept, and what hasn't begun yet; everything else ends with the game.</summary>
    public ModifiersManagerSaveLoadDataV1 SaveModifiersData() => new(
        Save(modifiers.Where(IsIncomeBoost).Concat(waitingIncomeBoosts)), Save(boostsInWaiting.Boosts));

    public bool IsModifierActive(Type type) => modifiers.Exists(modifier => modifier.GetType() == type);

    public void AddModifier(Modifier modifier, InGameEvent inGameEvent, bool startModifierInManager)
    {
        if (IsIncomeBoost(modifier) && !modifier.IsNegative)
            AddIncomeBoost(modifier);
        else if (modifier.NeedsConsent)
            boostsInWaiting.Add(modifier, () => AddModifierToTheList(modifier, inGameEvent, startModifierInManager));
        else
            AddModifierToTheList(modifier, inGameEvent, startModifierInManager);
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        // Behind the pots' curtain nobody could use a boost.
        if (modifiers.Count == 0 || sleepModeSystem.SleepModeActive || restaurant.Has(Occupant.Pots))
            return;
        var running = modifiers.ToArray();
        foreach (var modifier in running)
            modifier.UpdateModifier(timeManager.FixedDeltaTime);
        foreach (var modifier in running.Where(modifier => modifier.ShouldRemove))
            Remove(modifier);
        if (waitingIncomeBoosts.Count > 0 && !modifiers.Exists(IsIncomeBoost))
            StartWaitingIncomeBoost();
    }

    private static List<PeriodicalModifierSaveLoadData> Save(IEnumerable<Modifier> boosts) =>
        [.. boosts.Select(boost => boost.Save()).OfType<PeriodicalModifierSaveLoadData>()];

    private static bool IsIncomeBoost(Modifier modifier) => modifier.ModifierType == ModifierType.InvestmentsIncome;

    private void AddModifierToTheList(Modifier modifier, InGameEvent inGameEvent, bool start)
    {
        if (!modifiers.Contains(modifier))
        {
            modifiers.Add(modifier);
            if (modifier.IsChopBoost)
                hudBlocker.SetBlocked(true);
        }
        if (start)
            modifier.StartUsingModifier();
        else
            effectsManager.BindModifierEffectsSpawner(modifier, inGameEvent);
        modifierAddSubject.OnNext(modifier);
        TellWhatRuns();
    }

    /// <summary>Nobody earns less for having another boost: one that is smaller than the running one waits for its end.</summary>
    private void AddIncomeBoost(Modifier added)
    {
        var running = modifiers.Find(IsIncomeBoost);
        // Prizes that come together count as one boost, and the end of a penalty prolongs nothing.
        var isNews = running is { IsNegative: false } && running.TimeLeft < running.Duration;
        if (added.ValueWithBonus < running?.ValueWithBonus)
        {
            waitingIncomeBoosts.Add(added);
            if (isNews)
                incomeBoostWaitSubject.OnNext(Unit.Default);
            return;
        }
        if (running is not null)
        {
            added = Modifier.CombineModifiers([added, running])[0];
            running.EndUsingModifier();
            Remove(running);
            if (isNews)
                investmentIncomeBonusTimeExtendedSubject.OnNext(Unit.Default);
        }
        AddModifierToTheList(added, InGameEvent.None, start: true);
    }

    /// <summary>The largest comes first, together with its equals.</summary>
    private void StartWaitingIncomeBoost()
    {
        var next = waitingIncomeBoosts.GroupBy(boost => boost.ValueWithBonus).MaxBy(equals => equals.Key)!.ToList();
        waitingIncomeBoosts.RemoveAll(next.Contains);
        AddModifierToTheList(Modifier.CombineModifiers(next)[0], InGameEvent.None, start: true);
    }

    private void Remove(Modifier modifier)
    {
        if (!modifiers.Remove(modifier))
            return;
        if (modifier.IsChopBoost)
            hudBlocker.SetBlocked(false);
        modifierRemoveSubject.OnNext(modifier);
        TellWhatRuns();
    }

    private void TellWhatRuns()
    {
        restaurant.Set(Occupant.Chops, modifiers.Exists(modifier => modifier.IsChopBoost));
        restaurant.Set(Occupant.Income, modifiers.Exists(IsIncomeBoost));
        restaurant.Set(Occupant.Boost, modifiers.Exists(modifier => modifier.Duration > 0));
    }
}
