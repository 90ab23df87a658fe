using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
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
    private readonly List<Modifier> modifiers = [];
    private Occupancy restaurant = null!;
    private ITimeManager timeManager = null!;
    private ISleepModeSystem sleepModeSystem = null!;
    private HUDBlocker hudBlocker = null!;
    private CoffeeTimePopupViewModel coffeeTimePopup = null!;
    private IModifiersFactory modifiersFactory = null!;
    private IEffectsManager effectsManager = null!;
    private ModifiersManagerSaveLoadDataV1? saveLoadData;

    public bool IsPeriodicalModifierActive => modifiers.Exists(modifier => modifier.Duration > 0 && modifier.ModifierType != ModifierType.PowerBlender);

    public IObservable<Modifier> ModifierAddStream => modifierAddSubject.AsObservable();

    public IObservable<Modifier> ModifierRemoveStream => modifierRemoveSubject.AsObservable();

    public IObservable<Unit> InvestmentsIncomeBonusModifierTimeLeftExtendedSubject => investmentIncomeBonusTimeExtendedSubject.AsObservable();

    public void ConstructWithInjection(
        Occupancy restaurant,
        ITimeManager timeManager,
        ISleepModeSystem sleepModeSystem,
        HUDBlocker hudBlocker,
        CoffeeTimePopupViewModel coffeeTimePopup,
        IModifiersFactory modifiersFactory,
        IEffectsManager effectsManager)
    {
        this.restaurant = restaurant;
        this.timeManager = timeManager;
        this.sleepModeSystem = sleepModeSystem;
        this.hudBlocker = hudBlocker;
        this.coffeeTimePopup = coffeeTimePopup;
        this.modifiersFactory = modifiersFactory;
        this.effectsManager = effectsManager;
    }

    public void LoadModifiersData(ModifiersManagerSaveLoadDataV1? data) => saveLoadData = data;

    public void Initialize()
    {
        foreach (var data in saveLoadData?.ActiveInvestmentIncomeModifiersData ?? [])
        {
            if (modifiersFactory.CreateModifier(data) is { } modifier)
                AddModifier(modifier, InGameEvent.None, startModifierInManager: false);
        }
    }

    /// <summary>Only income boosts are kept; everything else ends with the game.</summary>
    public ModifiersManagerSaveLoadDataV1 SaveModifiersData() => new(
        [.. modifiers.Where(IsIncomeBoost).Select(modifier => modifier.Save()).OfType<PeriodicalModifierSaveLoadData>()]);

    public bool IsModifierActive(Type type) => modifiers.Exists(modifier => modifier.GetType() == type);

    public void AddModifier(Modifier modifier, InGameEvent inGameEvent, bool startModifierInManager)
    {
        if (IsIncomeBoost(modifier) && !modifier.IsNegative)
            AddModifierToTheList(MergeWithRunning(modifier), InGameEvent.None, start: true);
        else if (modifier.NeedsConsent)
            coffeeTimePopup.OpenPopup((int)modifier.ValueWithBonus, () => AddModifierToTheList(modifier, inGameEvent, startModifierInManager));
        else
            AddModifierToTheList(modifier, inGameEvent, startModifierInManager);
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (modifiers.Count == 0 || sleepModeSystem.SleepModeActive)
            return;
        var running = modifiers.ToArray();
        foreach (var modifier in running)
            modifier.UpdateModifier(timeManager.FixedDeltaTime);
        foreach (var modifier in running.Where(modifier => modifier.ShouldRemove))
            Remove(modifier);
    }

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

    private Modifier MergeWithRunning(Modifier added)
    {
        if (modifiers.Find(IsIncomeBoost) is not { } running)
            return added;
        var merged = Modifier.CombineModifiers([added, running])[0];
        running.EndUsingModifier();
        Remove(running);
        investmentIncomeBonusTimeExtendedSubject.OnNext(Unit.Default);
        return merged;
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
    }
}
