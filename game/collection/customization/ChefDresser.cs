using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Collection.Customization;

/// <summary>Shows the look on the chef, with the hat, the knife and the gloves of the collection.</summary>
public sealed class ChefDresser : IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private readonly List<CustomizableCkgObject> worn = [];
    private readonly CustomizationDataSource data;
    private readonly ChefSkins skins;
    private readonly ChefOutfit outfit;
    private ChefLook look = null!;

    public ChefDresser(
        ICustomizationManager customizationManager,
        CustomizationDataSource data,
        ChefSkins skins,
        ICKGManager ckgManager,
        ChefOutfit outfit,
        ICustomizationScreen? screen = null)
    {
        (this.data, this.skins, this.outfit) = (data, skins, outfit);
        customizationManager.LookStream.Subscribe(shown =>
        {
            look = shown;
            Dress();
        }).AddToDisposeBag(disposeBag);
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

        // Nobody pays for what a hat hides.
        screen?.HideCustomizationStream.Subscribe(result =>
        {
            if (result == CustomizationExitResult.Apply && worn.Find(IsHat) is { } hat)
                ckgManager.FindCkgById(hat.Id)?.SetDisplayed(false);
        }).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private static bool IsHat(CustomizableCkgObject thing) => thing.CustomizablePart == CustomizablePart.Hat;

    private void PutOn(CustomizableCkgObject thing)
    {
        worn.Add(thing);
        Dress();
    }

    /// <summary>A saved look may name what is no longer there: nobody loses his head for it.</summary>
    private CustomizationItemData? ItemFor(CustomizablePart layer, CustomizableElementSaveLoadData element) =>
        data.FindItem(look.Gender, layer, element.ElementId) ?? data.FindItem(look.Gender, layer, CustomizationDataSource.FirstItem);

    private void Dress()
    {
        // While the player tries things on, the chef shows his own hat and hair.
        var collected = worn.FindAll(thing => !look.IsTriedOn || !IsHat(thing));
        var chosen = new List<string>();
        var colours = new Dictionary<string, Color>();
        // Hats come last: they hide hair.
        foreach (var (layer, element) in look.Elements.OrderBy(element => element.Key == CustomizablePart.Hat))
        {
            if (layer == CustomizablePart.Hat && collected.Exists(IsHat) || ItemFor(layer, element) is not { } item)
                continue;
            if (!chosen.Contains(item.Skin))
                chosen.Add(item.Skin);
            foreach (var (part, colour) in skins.DyedParts(item.Skin, layer).Zip(item.ColoursOf(element.ColorPackId)))
                colours[part] = colour;
        }
        foreach (var thing in collected)
        {
            chosen.Add(thing.Skin);
            foreach (var (part, colour) in skins.ColoursOf(thing.Skin))
                colours[part] = colour;
        }
        outfit.Wear(new(chosen, colours));
    }
}
