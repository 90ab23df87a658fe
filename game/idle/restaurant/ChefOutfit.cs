using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>What the chef wears, wherever he is drawn.</summary>
public sealed class ChefOutfit(IResourcesLoader resourcesLoader, IJsonConverter jsonConverter)
{
    private readonly BehaviorSubject<IReadOnlyList<string>> skinsSubject = new([]);
    private readonly Subject<Unit> newLookSubject = new();
    private ChefParts? parts;

    /// <summary>Skins of his figure, the last one on top; starts with the current ones.</summary>
    public IObservable<IReadOnlyList<string>> SkinsStream => skinsSubject.AsObservable();

    /// <summary>He has put on something else, and likes it.</summary>
    public IObservable<Unit> NewLookStream => newLookSubject.AsObservable();

    public void Wear(IReadOnlyList<string> skins) => skinsSubject.OnNext(skins);

    public void ShowOff() => newLookSubject.OnNext(Unit.Default);

    /// <summary>The colours that a skin gives to parts of the figure.</summary>
    public IEnumerable<KeyValuePair<string, Color>> DyesOf(string skin)
    {
        parts ??= jsonConverter.ObjectFromJson<ChefParts>(resourcesLoader.LoadTextFromTextAsset("Rigs/Chef/parts"));
        return parts.items.GetValueOrDefault(skin, []).Select(dye => KeyValuePair.Create(dye.Key, Color.Parse(dye.Value)));
    }

    /// <summary>The file beside the figure, as far as it matters here.</summary>
    private sealed class ChefParts
    {
        public Dictionary<string, Dictionary<string, string>> items = [];
    }
}

/// <summary>Lets a figure of the chef wear what he has chosen, over its own skins.</summary>
public sealed class DressedChef : Component
{
    private readonly SerialDisposable subscription = new();
    private string[] own = [];
    private IReadOnlyList<string> chosen = [];
    private ChefOutfit outfit = null!;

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
        this.outfit = outfit;
        own = [.. Owner.Require<RigDrawing>().Skins];
        subscription.Disposable = outfit.SkinsStream.Subscribe(skins =>
        {
            chosen = skins;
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
        var figure = Owner.Require<RigDrawing>();
        string[] food = Food is null ? [] : [Food];
        figure.Wear([.. own, .. food, .. chosen]);
        figure.Dye(chosen.SelectMany(outfit.DyesOf));
    }
}
