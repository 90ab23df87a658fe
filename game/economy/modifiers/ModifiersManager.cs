using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Runs every reward, boost and penalty of the game.</summary>
public interface IModifiersManager
{
    /// <summary>A boost of the chops is running.</summary>
    bool IsCutValueModifierActive { get; }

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
    private ITimeManager timeManager = null!;
    private HUDBlocker hudBlocker = null!;
    private IPopupsManager popupsManager = null!;
    private IModifiersFactory modifiersFactory = null!;
    private IEffectsManager effectsManager = null!;
    private ModifiersManagerSaveLoadDataV1? saveLoadData;

    public bool IsCutValueModifierActive => modifiers.Exists(IsChopBoost);

    public bool IsPeriodicalModifierActive => modifiers.Exists(modifier => modifier.Duration > 0 && modifier.ModifierType != ModifierType.PowerBlender);

    public IObservable<Modifier> ModifierAddStream => modifierAddSubject.AsObservable();

    public IObservable<Modifier> ModifierRemoveStream => modifierRemoveSubject.AsObservable();

    public IObservable<Unit> InvestmentsIncomeBonusModifierTimeLeftExtendedSubject => investmentIncomeBonusTimeExtendedSubject.AsObservable();

    public void ConstructWithInjection(
        ITimeManager timeManager,
        HUDBlocker hudBlocker,
        IPopupsManager popupsManager,
        IModifiersFactory modifiersFactory,
        IEffectsManager effectsManager)
    {
        this.timeManager = timeManager;
        this.hudBlocker = hudBlocker;
        this.popupsManager = popupsManager;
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
        [.. modifiers.OfType<InvestmentsIncomeModifier>().Select(modifier => modifier.Save()).OfType<PeriodicalModifierSaveLoadData>()]);

    public bool IsModifierActive(Type type) => modifiers.Exists(modifier => modifier.GetType() == type);

    public void AddModifier(Modifier modifier, InGameEvent inGameEvent, bool startModifierInManager)
    {
        switch (modifier)
        {
            case InvestmentsIncomeModifier { IsNegative: false } income:
                AddModifierToTheList(MergeWithRunning(income), InGameEvent.None, start: true);
                break;
            case CutValueModifier:
                popupsManager.CoffeeTimePopupViewModel.OpenPopup(
                    (int)modifier.ValueWithBonus, () => AddModifierToTheList(modifier, inGameEvent, startModifierInManager));
                break;
            default:
                AddModifierToTheList(modifier, inGameEvent, startModifierInManager);
                break;
        }
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        // Game time stands still while the restaurant sleeps, and only then.
        if (modifiers.Count == 0 || timeManager.DeltaTimeFactor == 0)
            return;
        var running = modifiers.ToArray();
        foreach (var modifier in running)
            modifier.UpdateModifier(timeManager.FixedDeltaTime);
        foreach (var modifier in running.Where(modifier => modifier.ShouldRemove))
            Remove(modifier);
    }

    private static bool IsChopBoost(Modifier modifier) => modifier is CutValueModifier;

    private void AddModifierToTheList(Modifier modifier, InGameEvent inGameEvent, bool start)
    {
        if (!modifiers.Contains(modifier))
        {
            modifiers.Add(modifier);
            if (IsChopBoost(modifier))
                hudBlocker.SetBlocked(true);
        }
        if (start)
            modifier.StartUsingModifier();
        else
            effectsManager.BindModifierEffectsSpawner(modifier, inGameEvent);
        modifierAddSubject.OnNext(modifier);
    }

    private Modifier MergeWithRunning(InvestmentsIncomeModifier added)
    {
        if (modifiers.Find(modifier => modifier is InvestmentsIncomeModifier) is not { } running)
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
        if (IsChopBoost(modifier))
            hudBlocker.SetBlocked(false);
        modifierRemoveSubject.OnNext(modifier);
    }
}
