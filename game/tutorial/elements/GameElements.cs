using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the restaurant itself, and awaits from it.</summary>
public sealed class GameElements(
    ICreditBank bank,
    ICustomizationManager customization,
    ICustomizationCanvasViewModel mirror,
    IChopBoosts chopBoosts,
    ITransactionHandler transactions,
    IRestaurantDecorDataDelayer unlockedDecorations,
    IDecorationManager decorations,
    IMissionsManager missions,
    IScreenBlocker screenBlocker,
    IWhatsCookingManager pots,
    TutorialTimersPauser timersPauser,
    IPopupsManager popupsManager,
    PopupElements popups,
    IUpdateBroadcaster frames)
{
    private static readonly TimeSpan Joy = TimeSpan.FromSeconds(.7);

    /// <summary>The curtain falls before the pots, and opens again.</summary>
    private static readonly TimeSpan CurtainOpening = TimeSpan.FromSeconds(.8);

    public IObservable<Unit> EnsureCoins(double amount) => UnlessBought(() => bank.EnsureCoins(amount));

    public IObservable<Unit> EnsureStars(double amount) => UnlessBought(() => bank.EnsureStars(amount));

    /// <summary>The player has looked into the mirror, whatever came of it.</summary>
    public IObservable<Unit> CustomizationIsOver() => frames.Until(() => !customization.IsDefault && !mirror.IsActive)
        .Merge(mirror.VisibleStream.Where(isVisible => !isVisible).Select(_ => Unit.Default)).Take(1);

    /// <summary>Nobody is torn from a boost, a purchase, a popup or the mirror. A card of the menu would only hide what comes next.</summary>
    public IObservable<Unit> PlayerIsFree() => frames.Until(() =>
        !chopBoosts.IsCutValueModifierActive && !transactions.ProcessingInProgress && !popupsManager.IsWindowOpen && !mirror.IsActive);

    /// <summary>Lets the decoration be announced, which waited until now. It waits as long as anything else is open.</summary>
    public IObservable<Unit> AnnounceDecoration(int decorationId) => popups.CloseAll().Do(_ =>
    {
        unlockedDecorations.ForceShowingDecoration(decorationId);
        unlockedDecorations.ShowNextDecoration();
    });

    public IObservable<Unit> DecorationIsClaimed(int decorationId) =>
        frames.Until(() => !decorations.RestaurantDecors.ClaimableIds.Contains(decorationId));

    public IObservable<Unit> DecorationIsPlaced(int decorationId) => frames.Until(() => decorations.IsDecorationActive(decorationId));

    /// <summary>A moment to see what one has done, before anything lies over it.</summary>
    public IObservable<Unit> Savor() => Observable.Timer(Joy, Stage.Current.Scheduler).Select(_ => Unit.Default);

    public IObservable<Unit> MissionIsComplete() => Observable.Defer(() =>
    {
        var mission = missions.CurrentMission;
        return frames.Until(() => missions.IsMissionCompleted || missions.CurrentMission != mission);
    });

    /// <summary>The next mission may be complete from the start.</summary>
    public IObservable<Unit> MissionIsClaimed() => Observable.Defer(() =>
    {
        var mission = missions.CurrentMission;
        return frames.Until(() => !missions.IsMissionCompleted || missions.CurrentMission != mission);
    });

    /// <summary>A tap anywhere, which reaches nothing else.</summary>
    public IObservable<Unit> ScreenIsTapped() => Observable.Using(screenBlocker.Block, _ => screenBlocker.InputOnScreenBlockerStream.Take(1));

    public IObservable<Unit> PotsBegin() => pots.WhatsCookingActiveStream.Where(isActive => isActive && pots.IsChoosing).Take(1).Select(_ => Unit.Default);

    /// <summary>The pots of Zori'z Ozuvodu stand on the stage. Without a game, or once a pot is open, there is nothing to wait for.</summary>
    public IObservable<Unit> PotsAreShown() => Observable.Defer(() => pots.IsChoosing
        ? PotsBegin().Delay(CurtainOpening, Stage.Current.Scheduler)
        : Observable.Return(Unit.Default));

    public IObservable<Unit> PotIsChosen() => frames.Until(() => !pots.IsChoosing);

    public IObservable<Unit> PotsAreOver() => frames.Until(() => !pots.IsActive);

    /// <summary>Nothing happens in the restaurant by itself until the player has time for it.</summary>
    public IObservable<Unit> HoldTimers() => Do(timersPauser.KeepTimersPaused);

    /// <summary>Whoever has spent it on the mission doesn't get it again.</summary>
    private IObservable<Unit> UnlessBought(Action give) => Do(() =>
    {
        if (!missions.IsMissionCompleted)
            give();
    });
}
