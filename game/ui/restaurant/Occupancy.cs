using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Ui.Restaurant;

/// <summary>Knows who has the restaurant. Features say when they begin and end; whoever has to wait for them asks here.</summary>
public sealed class Occupancy : SubscribingComponent
{
    /// <summary>The player looks up first, and what closes may be followed by something else at once.</summary>
    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(.2);

    /// <summary>Longer than a breath: between two popups, a phone would otherwise come back for a blink.</summary>
    private static readonly TimeSpan TimeToReturn = TimeSpan.FromSeconds(.3);

    private readonly BehaviorSubject<Unit> changeSubject = new(Unit.Default);
    private readonly List<EventCountdown> countdowns = [];
    private Occupant present;

    /// <summary>Whatever comes by itself.</summary>
    public IReadOnlyList<EventCountdown> Countdowns => countdowns;

    public ITimeManager TimeManager { get; private set; } = null!;

    public EventCountdown this[string label] => countdowns.Find(countdown => countdown.Label == label) ?? throw new ArgumentException($"Nothing counts down as '{label}'.");

    public void ConstructWithInjection(
        ITimeManager timeManager,
        IPopupsManager popupsManager,
        ICustomizationCanvasViewModel dressingRoom,
        ITutorialProgress tutorialProgress,
        IScenesManagementCenter scenes,
        IApplicationEventsManager applicationEvents)
    {
        TimeManager = timeManager;
        Follow(Occupant.Popup, popupsManager.WindowOpenStream);
        Follow(Occupant.Card, popupsManager.ActivePopupsStackPopulatedStream);
        Follow(Occupant.Mirror, dressingRoom.VisibleStream);
        Set(Occupant.Guide, !tutorialProgress.IsTutorialInFreeMode);
        Follow(Occupant.Guide, tutorialProgress.TutorialFreeModeStream.Merge(tutorialProgress.TutorialCompletedStream).Select(_ => false));
        // A flight may have ended beside another window.
        Set(Occupant.Elsewhere, !Stage.Current.HasFocus);
        Follow(Occupant.Elsewhere, applicationEvents.ApplicationFocusStream.Select(hasFocus => !hasFocus));
        // Whatever covers the making of this restaurant goes first.
        Set(Occupant.Sky, Stage.Current.Scenes.Find(Scenes.LoadingScene) is not null || Stage.Current.Scenes.Find(Scenes.TravelSceneName) is not null);
        Follow(Occupant.Sky, scenes.LoadingStateStream.Where(state => state == SceneLoadingState.Unloaded).Take(1).Select(_ => false));
    }

    /// <summary>It begins, or it ends.</summary>
    public void Set(Occupant one, bool isThere)
    {
        var before = present;
        present = isThere ? present | one : present & ~one;
        if (present != before)
            changeSubject.OnNext(Unit.Default);
    }

    public bool Has(Occupant any) => (present & any) != 0;

    /// <summary>Whether any of them is there: now, and whenever it changes.</summary>
    public IObservable<bool> Watch(Occupant any) => Observable.Defer(() =>
        // Whoever hears of a change may change something, and those behind must not hear of the older state last.
        changeSubject.Select(_ => Has(any)).DistinctUntilChanged());

    /// <summary>Whether those who make room for them are to be away: at once when one comes, and until a moment after the last has gone.</summary>
    public IObservable<bool> WatchAside(Occupant any) => Watch(any)
        .Select(isTaken => isTaken ? Observable.Return(true) : Observable.Return(false).Delay(TimeToReturn, Stage.Current.Scheduler))
        .Switch();

    /// <summary>Once: now, or when all of them have gone. Of several who wait, each comes after the one before.</summary>
    public IObservable<Unit> WhenFree(Occupant others = Occupant.Undisturbed | Occupant.Prize) => Observable.Defer(() => !Has(others)
        ? Observable.Return(Unit.Default)
        : Watch(others).Where(isTaken => !isTaken).Delay(Breath, Stage.Current.Scheduler).Where(_ => !Has(others)).Take(1).Select(_ => Unit.Default));

    /// <summary>Something that comes by itself, again and again.</summary>
    /// <param name="label">What developers know it by.</param>
    /// <param name="holds">While they are there its time stands still, and it doesn't come.</param>
    /// <param name="delays">While they are there it doesn't come, but its time runs on.</param>
    public EventCountdown Add(string label, Occupant holds, Occupant delays = Occupant.Nobody)
    {
        var countdown = Owner.Attach(new EventCountdown
        {
            Label = label,
            Holds = holds,
            Delays = delays,
            Restaurant = this,
            RunsUnattended = !holds.HasFlag(Occupant.Elsewhere),
        });
        WatchAside(holds | delays).Subscribe(isAside => countdown.IsAside = isAside).AddToDisposeBag(disposeBag);
        countdowns.Add(countdown);
        return countdown;
    }

    private void Follow(Occupant one, IObservable<bool> isThere) => isThere.Subscribe(there => Set(one, there)).AddToDisposeBag(disposeBag);
}
