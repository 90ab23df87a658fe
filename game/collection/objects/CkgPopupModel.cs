using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Objects;

/// <summary>All hats, knives, gloves or pets: how many there are, and what they bring together.</summary>
public sealed class CkgPopupModel
{
    private readonly BehaviorSubject<int> availableSubject = new(0);
    private readonly IReadOnlyList<CkgObject> all;

    /// <param name="type">What they are.</param>
    /// <param name="tag">Their name in the terms below CKG.</param>
    /// <param name="icon">The end of their picture's name.</param>
    /// <param name="things">Those for stars come first.</param>
    public CkgPopupModel(CkgType type, string tag, string icon, IEnumerable<CkgObject> things)
    {
        Type = type;
        (SectionCellTitle, SectionCellBonusTitle) = (Translations.Get($"CKG/{tag}/TITLE"), Translations.Get("CKG/BONUS/" + tag));
        SectionCellIconPath = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_" + icon;
        all = [.. things];
        CkgObjects = [.. all.Where(thing => thing.Index != CKGManager.DefaultKnifeId)];
    }

    public CkgType Type { get; }

    public string SectionCellTitle { get; }

    public string SectionCellBonusTitle { get; }

    public string SectionCellIconPath { get; }

    /// <summary>Those for stars come first. The knife that everybody has doesn't count.</summary>
    public IReadOnlyList<CkgObject> CkgObjects { get; }

    public int OwnedItemsCount => CkgObjects.Count(thing => thing.IsUnlocked);

    public int TotalItemsCount => CkgObjects.Count;

    public double BonusValue => all.Where(thing => thing.IsUnlocked).Sum(thing => thing.Bonus);

    /// <summary>How many wait to be claimed; starts with the current value.</summary>
    public IObservable<int> AvailableCkgObjectsStream => availableSubject.DistinctUntilChanged();

    internal void Recount() => availableSubject.OnNext(CkgObjects.Count(thing => thing is { IsAvailable: true, IsUnlocked: false }));
}
