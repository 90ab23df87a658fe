namespace Sizzlecrest.Collection.Decorations;

/// <summary>Something to show in a place of the restaurant.</summary>
/// <param name="id">Nothing else that decorates the country has it, not even a pet: saves know the decoration by it.</param>
/// <param name="nameTag">The term of its name; behind COMMENTARY, what the chef says about it.</param>
/// <param name="placement">Where it goes.</param>
/// <param name="iconPath">Its picture in the menu; if empty, the one of the restaurant.</param>
/// <param name="picturePath">Its picture in the restaurant.</param>
/// <param name="texts">The translations.</param>
public abstract class DecorationData(int id, string nameTag, DecorationPlacement placement, string iconPath, string picturePath, IScriptLocalization texts)
{
    private readonly Subject<Unit> wantsFocusSubject = new();

    public int Id => id;

    public string NameTag => nameTag;

    public DecorationPlacement Placement => placement;

    public string PicturePath => picturePath;

    public string IconPath { get; } = iconPath.Length > 0 ? iconPath : picturePath;

    /// <summary>In its cell in the menu: cities have a picture as wide as that.</summary>
    public string CardPath => placement == DecorationPlacement.City ? picturePath + "-card" : IconPath;

    public string Name => texts.Get(nameTag);

    /// <summary>Its cell in the menu should come into sight.</summary>
    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    /// <summary>Whether a restored restaurant begins without it.</summary>
    public abstract bool CanBeReplacedWithDefaultDecorationAfterRestoration { get; }

    public void Focus() => wantsFocusSubject.OnNext(Unit.Default);
}

/// <summary>Earned by a level of the chefery.</summary>
public sealed class RestaurantDecorData(
    int id, string nameTag, DecorationPlacement placement, int unlockLevel, string iconPath, string picturePath, IScriptLocalization texts)
    : DecorationData(id, nameTag, placement, iconPath, picturePath, texts), IComparable<RestaurantDecorData>
{
    /// <summary>As the player counts, from 1.</summary>
    public int UnlockLevel => unlockLevel;

    public override bool CanBeReplacedWithDefaultDecorationAfterRestoration => true;

    /// <summary>Views from the window come first, then whatever is earned earlier.</summary>
    public int CompareTo(RestaurantDecorData? other) => other is null ? 1 : Rank(this).CompareTo(Rank(other));

    private static (bool, int, int) Rank(RestaurantDecorData decor) => (decor.Placement != DecorationPlacement.City, decor.UnlockLevel, decor.Id);
}

/// <summary>Earned by a finished puzzle.</summary>
public sealed class ExtraSceneryData(
    int id, string nameTag, DecorationPlacement placement, int puzzleId, string iconPath, string picturePath, IScriptLocalization texts)
    : DecorationData(id, nameTag, placement, iconPath, picturePath, texts)
{
    public int PuzzleId => puzzleId;

    public override bool CanBeReplacedWithDefaultDecorationAfterRestoration => false;
}

/// <summary>Drawn after a restoration. Pets count as such, too: this is how they get into the restaurant.</summary>
public sealed class RestorationItemData(
    int id, string nameTag, DecorationPlacement placement, string iconPath, string picturePath, IScriptLocalization texts, bool shouldDisplay)
    : DecorationData(id, nameTag, placement, iconPath, picturePath, texts)
{
    /// <summary>Whether it can be drawn in this country, and has a cell there.</summary>
    public bool ShouldDisplay => shouldDisplay;

    public override bool CanBeReplacedWithDefaultDecorationAfterRestoration => false;
}
