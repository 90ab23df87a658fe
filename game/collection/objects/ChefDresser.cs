using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Collection.Objects;

/// <summary>Puts the hat, the knife and the gloves on the chef.</summary>
public sealed class ChefDresser : IDisposable
{
    /// <summary>The first one has the shape of the tall hat.</summary>
    private const string ShadowOfAnyHat = "body_shadow_soft";

    private readonly DisposeBag disposeBag = new();
    private readonly List<CustomizableCkgObject> worn = [];
    private readonly ChefOutfit outfit;

    public ChefDresser(ICKGManager ckgManager, ChefOutfit outfit)
    {
        this.outfit = outfit;
        ckgManager.CkgObjectInitialStream.Subscribe(PutOn).AddToDisposeBag(disposeBag);
        ckgManager.CkgObjectActivationStream.Subscribe(thing =>
        {
            PutOn(thing);
            outfit.ShowOff();
        }).AddToDisposeBag(disposeBag);
        ckgManager.CkgObjectDeactivationStream.Subscribe(thing =>
        {
            worn.Remove(thing);
            Dress();
        }).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void PutOn(CustomizableCkgObject thing)
    {
        worn.Add(thing);
        Dress();
    }

    private void Dress()
    {
        var skins = worn.Select(thing => thing.Skin);
        outfit.Wear([.. worn.Exists(thing => thing.CustomizablePart == CustomizablePart.Hat) ? skins.Prepend(ShadowOfAnyHat) : skins]);
    }
}
