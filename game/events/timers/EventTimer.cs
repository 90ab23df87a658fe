using System.Reactive.Linq;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Debugging;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Timers;

/// <summary>Counts down to something that wants the player's attention, and holds while something else has it.</summary>
public abstract class EventTimer(string prefix, Func<DebugManager, Label> label) : PauseCountingTimer
{
    private readonly HashSet<Modifier> holdingModifiers = new(ReferenceEqualityComparer.Instance);
    private readonly DisposeBag disposeBag = new();
    private IPopupsManager popupsManager = null!;
    private IGuiController guiController = null!;
    private IServingPlatterManager servingPlatterManager = null!;
    private IWhatsCookingManager whatsCookingManager = null!;
    private ICofManager cofManager = null!;
    private DebugManager? debugManager;

    public void ConstructWithInjection(
        IGameLoading gameLoading,
        IPopupsManager popupsManager,
        IModifiersManager modifiersManager,
        IGuiController guiController,
        IServingPlatterManager servingPlatterManager,
        IWhatsCookingManager whatsCookingManager,
        ICofManager cofManager,
        DebugManager? debugManager = null)
    {
        this.popupsManager = popupsManager;
        this.guiController = guiController;
        this.servingPlatterManager = servingPlatterManager;
        this.whatsCookingManager = whatsCookingManager;
        this.cofManager = cofManager;
        this.debugManager = debugManager;
        // Boosts that were saved start before everything is loaded.
        modifiersManager.ModifierAddStream.Where(HoldsDuring).Where(holdingModifiers.Add).Subscribe(_ => SetPaused(true)).AddToDisposeBag(disposeBag);
        modifiersManager.ModifierRemoveStream.Where(holdingModifiers.Remove).Subscribe(_ => SetPaused(false)).AddToDisposeBag(disposeBag);
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => SubscribeTimerPausingEvents()).AddToDisposeBag(disposeBag);
    }

    protected virtual bool HoldsDuringOtherEvents => true;

    protected virtual bool HoldsDuring(Modifier modifier) => modifier is CutValueModifier or SliceAndDice;

    protected override void OnCountdown()
    {
        base.OnCountdown();
        debugManager?.ShowTimeLeft(label(debugManager), prefix, TimeLeft);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    private void SubscribeTimerPausingEvents()
    {
        HoldWhile(popupsManager.IsPopupsStackPopulated, popupsManager.ActivePopupsStackPopulatedStream);
        if (guiController.CustomizationCanvasViewModel is { } customization)
            HoldWhile(customization.IsActive, customization.VisibleStream);
        HoldWhile(cofManager.IsCookiesOfFortunePopupActive, cofManager.CookiesOfFortunePopupActiveStream);
        if (!HoldsDuringOtherEvents)
            return;
        HoldWhile(servingPlatterManager.VipBreakfastInProgress, servingPlatterManager.VipBreakfastActiveStream);
        HoldWhile(whatsCookingManager.IsActive, whatsCookingManager.WhatsCookingActiveStream);
    }

    /// <summary>Each reason asks for one pause and takes back no other's, however often it is told.</summary>
    private void HoldWhile(bool isHeld, IObservable<bool> changes) =>
        changes.StartWith(isHeld).SkipWhile(isHeld => !isHeld).DistinctUntilChanged().Subscribe(SetPaused).AddToDisposeBag(disposeBag);
}

public sealed class ServingPlatterTimer() : EventTimer("SP: ", static debug => debug.DebugTimeToServingPlayer);

public sealed class PhoneTimer() : EventTimer("PC: ", static debug => debug.DebugTimeToPhone);

public sealed class SpecialOrderTimer() : EventTimer("SO: ", static debug => debug.DebugTimeToSpecialOrder);

/// <summary>The pots cover the whole restaurant, so they wait for whatever runs in it.</summary>
public sealed class WhatsCookingTimer() : EventTimer("WC: ", static debug => debug.DebugTimeToWhatsCookingLabel)
{
    protected override bool HoldsDuringOtherEvents => false;

    protected override bool HoldsDuring(Modifier modifier) =>
        base.HoldsDuring(modifier) || modifier is InvestmentsIncomeModifier or Orders.SpecialOrderModifier;
}

public static class EventTimers
{
    public static void AddTo(TimersHolder timers)
    {
        timers.ServingPlatterTimer = timers.Owner.Add<ServingPlatterTimer>();
        timers.PhoneTimer = timers.Owner.Add<PhoneTimer>();
        timers.SpecialOrderTimer = timers.Owner.Add<SpecialOrderTimer>();
        timers.WhatsCookingTimer = timers.Owner.Add<WhatsCookingTimer>();
    }
}
