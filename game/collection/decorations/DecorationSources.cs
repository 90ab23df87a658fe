/*
 * Keeps a list of decorations and the ids of those that are earned but not yet claimed. Load has
 * to come first, because ids are looked up in the list it sets. Progress then arrives from chefery
 * levels or finished puzzles and goes through AddClaimableDecorationId, which stores the id, tells
 * the listeners and reports to analytics. ClaimDecoration takes the id off again. The base class
 * holds this shared state, while the two sealed classes decide what counts as earned and which
 * streams they listen to.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Decorations of one kind in the current country, and which of them wait to be claimed.</summary>
public abstract class ClaimableDecorations<T>(ITravelAgency travelAgency, ITimeManager timeManager) where T : DecorationData
{
    private readonly Subject<T> unlockedSubject = new();
    private readonly Subject<Unit> changeSubject = new();
    /// <summary>
    /// Holds ids, not decorations. Load and OnProgressReset put a new list in its place, so a
    /// reference taken earlier no longer follows the changes.
    /// </summary>
    private List<int> claimableIds = [];

    public IReadOnlyList<T> Decorations { get; private set; } = [];

    /// <summary>
    /// The live list, not a copy. Claiming inside a foreach over it would change the list under the
    /// loop and throw, so loop over a copy.
    /// </summary>
    public IReadOnlyList<int> ClaimableIds => claimableIds;

    /// <summary>One was earned.</summary>
    public IObservable<T> DecorationUnlockedStream => unlockedSubject.AsObservable();

    /// <summary>Another one is earned, waits or is owned.</summary>
    public IObservable<Unit> ChangeStream => changeSubject.AsObservable();

    protected ITravelAgency TravelAgency => travelAgency;

    protected ITimeManager TimeManager => timeManager;

    /// <summary>
    /// Copies the claimable ids, so later claims don't touch the caller's list; null counts as
    /// none. Nothing is sent on the streams here.
    /// </summary>
    public virtual void Load(IReadOnlyList<T> decorations, IReadOnlyList<int>? claimable) => (Decorations, claimableIds) = (decorations, [.. claimable ?? []]);

    /// <summary>Whether the player has done what it takes.</summary>
    public abstract bool IsEarned(T decoration);

    /// <summary>Earned; does nothing if it waits already.</summary>
    public void AddClaimableDecorationId(int id)
    {
        if (claimableIds.Contains(id))
            return;
        // Stored before anyone is told, so a listener that looks into ClaimableIds already finds
        // the id there.
        claimableIds.Add(id);
        unlockedSubject.OnNext(WithId(id));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(UnlockEvent(id));
        OnChange();
    }

    public virtual void ClaimDecoration(int id)
    {
        RemoveClaimedDecorationId(id);
        OnChange();
    }

    public void OnProgressReset()
    {
        // Only the waiting ids go; Decorations stays loaded. Listeners hear one change, however
        // many ids were dropped.
        claimableIds = [];
        OnChange();
    }

    protected void RemoveClaimedDecorationId(int id) => claimableIds.Remove(id);

    /// <summary>
    /// Throws if no loaded decoration has this id, so ids passed in must belong to the list given
    /// to Load.
    /// </summary>
    protected T WithId(int id) => Decorations.First(decoration => decoration.Id == id);

    protected void OnChange() => changeSubject.OnNext(Unit.Default);

    protected abstract DesignAnalyticsEvent UnlockEvent(int id);
}

/// <summary>What levels of the chefery bring.</summary>
public sealed class RestaurantDecorsDataSource(ICheferyManager cheferyManager, ITravelAgency travelAgency, ITimeManager timeManager)
    : ClaimableDecorations<RestaurantDecorData>(travelAgency, timeManager)
{
    private readonly Subject<RestaurantDecorData> claimedSubject = new();
    /// <summary>
    /// The last level that was handled. OnLevelChange needs it to find the decorations between the
    /// old level and the new one.
    /// </summary>
    private int level;

    /// <summary>One is owned from now on.</summary>
    public IObservable<RestaurantDecorData> DecorationClaimedStream => claimedSubject.AsObservable();

    public override void Load(IReadOnlyList<RestaurantDecorData> decorations, IReadOnlyList<int>? claimable)
    {
        base.Load(decorations, claimable);
        // Taken before subscribing, so the first change is measured from the level at loading and
        // brings nothing that was reached earlier.
        level = cheferyManager.CheferyLevel;
        cheferyManager.CheferyLevelChangedStream.Subscribe(OnLevelChange);
    }

    public override bool IsEarned(RestaurantDecorData decoration) => cheferyManager.CheferyLevel >= decoration.UnlockLevel;

    /// <summary>Told once more, as if it had just been earned.</summary>
    public void AnnounceAgain(int id)
    {
        // Removed first because AddClaimableDecorationId returns early for an id that waits
        // already. The analytics event is reported again too.
        RemoveClaimedDecorationId(id);
        AddClaimableDecorationId(id);
    }

    public override void ClaimDecoration(int id)
    {
        // The id is off the list and ChangeStream has fired before the claim itself is told.
        base.ClaimDecoration(id);
        claimedSubject.OnNext(WithId(id));
    }

    protected override DesignAnalyticsEvent UnlockEvent(int id) => new UnlockRestaurantDecorAnalyticsEvent(TravelAgency.CurrentCountry, $"{id}", TimeManager.TimeSpentInGame);

    /// <summary>A restored restaurant climbs the same levels again, and finds the same things there.</summary>
    private void OnLevelChange(int reached)
    {
        // From level 3 to 6, decorations with unlock levels 4, 5 and 6 are added, so a jump skips
        // none. When the level falls from 6 to 1 nothing matches, but 1 is remembered, and
        // climbing to 4 brings the decoration of level 4 again.
        var before = level;
        level = reached;
        foreach (var decor in Decorations.Where(decor => decor.UnlockLevel > before && decor.UnlockLevel <= reached))
            AddClaimableDecorationId(decor.Id);
        // Sent even if the new level brought no decoration, so listeners hear of each level
        // change.
        OnChange();
    }
}

/// <summary>What puzzles bring. A restoration leaves them alone.</summary>
public sealed class ExtraSceneriesDataSource(CofPuzzlesDataSource puzzles, ITravelAgency travelAgency, ITimeManager timeManager)
    : ClaimableDecorations<ExtraSceneryData>(travelAgency, timeManager)
{
    /// <summary>None if nobody has made it: then the scenery stays locked.</summary>
    public CofPuzzle? PuzzleOf(ExtraSceneryData scenery) => puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == scenery.PuzzleId);

    public override void Load(IReadOnlyList<ExtraSceneryData> decorations, IReadOnlyList<int>? claimable)
    {
        base.Load(decorations, claimable);
        foreach (var scenery in decorations)
        {
            // A scenery without a puzzle is reported and passed over; the ones after it are still
            // connected.
            if (PuzzleOf(scenery) is not { } puzzle)
            {
                ErrorReporting.ReportException("Scenery without a puzzle", $"'{scenery.NameTag}' wants puzzle {scenery.PuzzleId}.");
                continue;
            }
            // What was finished before is owned or waits.
            puzzle.Completed.Skip(1).Where(isComplete => isComplete).Subscribe(_ => AddClaimableDecorationId(scenery.Id));
            // A new piece earns nothing by itself, but listeners that show the progress have to
            // draw it.
            puzzle.UnlockedPuzzlesElementCountStream.Skip(1).Subscribe(_ => OnChange());
        }
    }

    /// <summary>
    /// The pattern also fails on null, so a scenery without a puzzle is never earned.
    /// </summary>
    public override bool IsEarned(ExtraSceneryData decoration) => PuzzleOf(decoration) is { IsCompleted: true };

    protected override DesignAnalyticsEvent UnlockEvent(int id) => new UnlockExtraSceneryAnalyticsEvent(TravelAgency.CurrentCountry, $"{id}", TimeManager.TimeSpentInGame);
}

public sealed class UnlockRestaurantDecorAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "RestaurantDecor", country.ToString(), id);

public sealed class UnlockExtraSceneryAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "ExtraScenery", country.ToString(), id);
