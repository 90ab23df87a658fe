using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the restaurant itself, and awaits from it.</summary>
public sealed class GameElements(
    ICreditBank bank,
    ICustomizationManager customization,
    ICustomizationCanvasViewModel mirror,
    Occupancy restaurant,
    ITransactionHandler transactions,
    IMissionsManager missions,
    IScreenBlocker screenBlocker,
    IUpdateBroadcaster frames)
{
    private static readonly TimeSpan Joy = TimeSpan.FromSeconds(.7);

    public bool IsMissionComplete => missions.IsMissionCompleted;

    public IObservable<Unit> EnsureCoins(double amount) => UnlessBought(() => bank.EnsureCoins(amount));

    public IObservable<Unit> EnsureStars(double amount) => UnlessBought(() => bank.EnsureStars(amount));

    /// <summary>The player has looked into the mirror, whatever came of it.</summary>
    public IObservable<Unit> CustomizationIsOver() => frames.Until(() => !customization.IsDefault && !mirror.IsActive)
        .Merge(mirror.VisibleStream.Where(isVisible => !isVisible).Select(_ => Unit.Default)).Take(1);

    /// <summary>Nobody is torn from a boost, a purchase, a popup or the mirror. A card of the menu would only hide what comes next.</summary>
    public IObservable<Unit> PlayerIsFree() => frames.Until(() =>
        !restaurant.Has(Occupant.Popup | Occupant.Mirror | Occupant.Sky | Occupant.Chops) && !transactions.ProcessingInProgress);

    /// <summary>A moment to see what one has done, before anything lies over it.</summary>
    public IObservable<Unit> Savor() => Observable.Timer(Joy, Stage.Current.Scheduler).Select(_ => Unit.Default);

    /// <summary>What flies to its balance isn't covered by what comes next.</summary>
    public IObservable<Unit> RewardArrives() => restaurant.WhenFree(Occupant.Prize);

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

    /// <summary>A tap anywhere, which reaches nothing else. In a popup that the player has opened meanwhile, taps are what they always are.</summary>
    public IObservable<Unit> ScreenIsTapped() => restaurant.Watch(Occupant.Popup)
        .Select(isCovered => isCovered ? Observable.Never<Unit>() : Observable.Using(screenBlocker.Block, _ => screenBlocker.InputOnScreenBlockerStream))
        .Switch().Take(1);

    /// <summary>Whoever has spent it on the mission doesn't get it again.</summary>
    private IObservable<Unit> UnlessBought(Action give) => Do(() =>
    {
        if (!missions.IsMissionCompleted)
            give();
    });
}
