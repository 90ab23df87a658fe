using System.Reactive.Disposables;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>What to put on the chef's figure.</summary>
/// <param name="Skins">Of his figure, the last one on top.</param>
/// <param name="Colours">Of the parts that they dye.</param>
/// <param name="IsTriedOn">Nothing is decided yet.</param>
public sealed record ChefClothes(IReadOnlyList<string> Skins, IReadOnlyDictionary<string, Color> Colours, bool IsTriedOn = false);

/// <summary>What the chef wears, wherever he is drawn.</summary>
public sealed class ChefOutfit
{
    private readonly BehaviorSubject<ChefClothes> clothesSubject = new(new([], new Dictionary<string, Color>()));
    private readonly Subject<Unit> newLookSubject = new();

    /// <summary>Starts with the current ones.</summary>
    public IObservable<ChefClothes> ClothesStream => clothesSubject.AsObservable();

    /// <summary>He has put on something else, and likes it.</summary>
    public IObservable<Unit> NewLookStream => newLookSubject.AsObservable();

    public void Wear(ChefClothes clothes) => clothesSubject.OnNext(clothes);

    public void ShowOff() => newLookSubject.OnNext(Unit.Default);
}

/// <summary>Lets a figure of the chef wear what he has chosen, over its own skins.</summary>
public sealed class DressedChef : Component
{
    private readonly SerialDisposable subscription = new();
    private string[] own = [];
    private ChefClothes? chosen;

    /// <summary>He stands before his mirror. Elsewhere nobody sees him change.</summary>
    public bool TriesOn { get; set; }

    /// <summary>The skin of what lies under his knife; none for what his country chops.</summary>
    public string? Food
    {
        get;
        set
        {
            field = value;
            Dress();
        }
    }

    public void ConstructWithInjection(ChefOutfit outfit)
    {
        own = [.. Owner.Require<RigDrawing>().Skins];
        subscription.Disposable = outfit.ClothesStream.Where(clothes => TriesOn || !clothes.IsTriedOn).Subscribe(clothes =>
        {
            chosen = clothes;
            Dress();
        });
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        subscription.Dispose();
    }

    private void Dress()
    {
        if (chosen is null)
            return;
        var figure = Owner.Require<RigDrawing>();
        string[] food = Food is null ? [] : [Food];
        // What a skin has exchanged, a later one doesn't find any more.
        figure.Wear([.. food, .. own, .. chosen.Skins]);
        figure.Dye(chosen.Colours);
    }
}
