namespace Sizzlecrest.Collection.Decorations;

/// <summary>One place of the restaurant: it shows a decoration, what was there on the first day, or nothing.</summary>
public sealed class DecorationSlot(DecorationPlacement placement)
{
    private const int NoDecoration = -1;
    private readonly BehaviorSubject<bool> changeSubject = new(false);

    public DecorationPlacement Placement => placement;

    /// <summary>Pets travel with the chef, everything else stays in its country.</summary>
    public bool IsShared => placement == DecorationPlacement.Pet;

    /// <summary>There is always a city, a table, and something to chop.</summary>
    public bool CanBeEmpty => placement is not (DecorationPlacement.City or DecorationPlacement.Table or DecorationPlacement.Vegetable);

    /// <summary>The decoration shown; none while the place is empty or looks as on the first day.</summary>
    public DecorationData? Current { get; private set; }

    public bool IsVisible { get; private set; } = true;

    /// <summary>The place shows something else; true when the player should see how it comes. Also emits at once.</summary>
    public IObservable<bool> ChangeStream => changeSubject.AsObservable();

    public void Show(DecorationData decoration) => Set(decoration, isVisible: true, isSeen: true);

    public void Hide() => Set(null, isVisible: !CanBeEmpty, isSeen: true);

    public void Reset() => Set(null, isVisible: true, isSeen: false);

    public void Load(DecorationContainerSaveLoadDataV1? saved, Func<int, DecorationData?> find)
    {
        var isVisible = saved is not { IsVisible: false } || !CanBeEmpty;
        Set(saved is { IsVisible: true } ? find(saved.DecorationId) : null, isVisible, isSeen: false);
    }

    public DecorationContainerSaveLoadDataV1 Save() => new(Current?.Id ?? NoDecoration, IsVisible);

    private void Set(DecorationData? decoration, bool isVisible, bool isSeen)
    {
        (Current, IsVisible) = (decoration, isVisible);
        changeSubject.OnNext(isSeen);
    }
}
