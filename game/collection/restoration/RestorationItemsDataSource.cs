using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Each restoration brings a draw, each draw a decoration or a pet that nobody can buy.</summary>
public interface IRestorationItemsDataSource
{
    /// <summary>Draws that wait; starts with the current number.</summary>
    IObservable<int> AvailableRestorationItemDrawsStream { get; }

    /// <summary>A draw waits, and there is still something to draw.</summary>
    bool HasDelivery { get; }

    /// <summary>What was drawn just now.</summary>
    IObservable<RestorationItemData> RestorationItemUnlockStream { get; }

    /// <summary>All that can be drawn in this country, in the order of their cells.</summary>
    IReadOnlyList<RestorationItemData> Drawable { get; }

    /// <summary>What can still be drawn.</summary>
    IReadOnlyList<RestorationItemData> Locked { get; }

    /// <summary>In the order of the draws.</summary>
    IReadOnlyList<int> UnlockedIds { get; }

    /// <summary>Drawn, and not yet claimed.</summary>
    IReadOnlyList<int> ClaimableIds { get; }

    void RemoveClaimedItem(int id);

    void UnlockRandomRestorationItem();

    /// <summary>A pet, from whichever country it comes.</summary>
    RestorationItemData? PetWithId(int id);
}

public sealed class RestorationItemsDataSource(CkgCatalogue collection, ITravelAgency travelAgency, ITimeManager timeManager, IScriptLocalization texts)
    : IRestorationItemsDataSource
{
    private readonly BehaviorSubject<int> drawsSubject = new(0);
    private readonly Subject<RestorationItemData> unlockSubject = new();
    private readonly Subject<Unit> claimSubject = new();
    private List<RestorationItemData> locked = [];
    private List<int> unlockedIds = [];
    private List<int> claimableIds = [];

    public IObservable<int> AvailableRestorationItemDrawsStream => drawsSubject.AsObservable();

    public bool HasDelivery => locked.Count > 0 && drawsSubject.Value > 0;

    public IObservable<RestorationItemData> RestorationItemUnlockStream => unlockSubject.AsObservable();

    /// <summary>One that was drawn is owned from now on.</summary>
    public IObservable<Unit> ClaimStream => claimSubject.AsObservable();

    /// <summary>Those of the country, then all pets.</summary>
    public IReadOnlyList<RestorationItemData> RestorationDecorationsData { get; private set; } = [];

    public IReadOnlyList<RestorationItemData> Drawable { get; private set; } = [];

    public IReadOnlyList<RestorationItemData> Locked => locked;

    public IReadOnlyList<int> UnlockedIds => unlockedIds;

    public IReadOnlyList<int> ClaimableIds => claimableIds;

    public void Load(IEnumerable<RestorationItemData> ofCountry, RestorationItemsDataSourceSaveLoadData? saved)
    {
        // Two with the same id keep nobody out of the game.
        RestorationDecorationsData = [.. ofCountry.Concat(collection.All.Where(thing => thing.Type == CkgType.Pet).Select(Pet)).DistinctBy(item => item.Id)];
        Drawable = [.. RestorationDecorationsData.Where(item => item.ShouldDisplay)];
        (unlockedIds, claimableIds) = ([.. saved?.UnlockedRestorationDecorationsIds ?? []], [.. saved?.ClaimableRestorationDecorsIds ?? []]);
        locked = [.. Drawable.Where(item => !unlockedIds.Contains(item.Id))];
        drawsSubject.OnNext(saved?.AvailableRestorationItemDraws ?? 0);
    }

    public RestorationItemsDataSourceSaveLoadData Save() => new([.. unlockedIds], [.. claimableIds], drawsSubject.Value);

    public void OnRestoration() => drawsSubject.OnNext(drawsSubject.Value + 1);

    public void UnlockRandomRestorationItem()
    {
        if (!HasDelivery)
            return;
        var item = locked[Stage.Current.Random.Next(locked.Count)];
        locked.Remove(item);
        unlockedIds.Add(item.Id);
        claimableIds.Add(item.Id);
        drawsSubject.OnNext(drawsSubject.Value - 1);
        unlockSubject.OnNext(item);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(
            new UnlockRestorationItemAnalyticsEvent(travelAgency.CurrentCountry, $"{item.Id}", timeManager.TimeSpentInGame));
    }

    public void RemoveClaimedItem(int id)
    {
        claimableIds.Remove(id);
        claimSubject.OnNext(Unit.Default);
    }

    public RestorationItemData? PetWithId(int id) =>
        RestorationDecorationsData.FirstOrDefault(item => item.Placement == DecorationPlacement.Pet && item.Id == id);

    private RestorationItemData Pet(CkgObject pet)
    {
        var isDrawnHere = pet is CkgObjectUnlockable { UnlockRule: { Source: CkgUnlockSource.decoration } rule } && rule.Country == travelAgency.CurrentCountry;
        return new(pet.Index, pet.NameTag, DecorationPlacement.Pet, pet.IconPath, pet.AssetPath, texts, isDrawnHere);
    }
}

public sealed class UnlockRestorationItemAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "RestorationItem", country.ToString(), id);
