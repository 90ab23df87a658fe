using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Collection.Customization;

/// <summary>Shows the look on the chef, with the hat, the knife and the gloves of the collection.</summary>
public sealed class ChefDresser : IDisposable
{
    private const string Bareheaded = "hat_none";

    private readonly DisposeBag disposeBag = new();
    private readonly List<CustomizableCkgObject> worn = [];
    private readonly ChefTailor tailor;
    private readonly ChefOutfit outfit;
    private readonly ICustomizationScreen? screen;
    private ChefLook look = null!;
    private ChefLook lookBefore = null!;

    public ChefDresser(
        ICustomizationManager customizationManager, ChefTailor tailor, ICKGManager ckgManager, ChefOutfit outfit, ICustomizationScreen? screen = null)
    {
        (this.tailor, this.outfit, this.screen) = (tailor, outfit, screen);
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

        screen?.PreviewPartChangeStream.Subscribe(_ => Dress()).AddToDisposeBag(disposeBag);
        screen?.ShowCustomizationStream.Subscribe(_ => lookBefore = look).AddToDisposeBag(disposeBag);
        // Nobody pays for what a hat hides.
        screen?.HideCustomizationStream.Subscribe(result =>
        {
            if (result == CustomizationExitResult.Apply && HasNewHead && worn.Find(IsHat) is { } hat)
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

    /// <summary>While the player tries things on, the chef shows his own hat and hair.</summary>
    private void Dress() => outfit.Wear(
        tailor.Make(look.Gender, Visible, worn.FindAll(thing => !look.IsTriedOn || !IsHat(thing))) with { IsTriedOn = look.IsTriedOn });

    private bool HasNewHead => new[] { CustomizablePart.HairTop, CustomizablePart.Hat }
        .Any(layer => !CustomizationItemData.LookAlike(lookBefore.Elements.GetValueOrDefault(layer), look.Elements.GetValueOrDefault(layer)));

    /// <summary>Whoever chooses hair wants to see it: the hat steps aside.</summary>
    private IReadOnlyDictionary<CustomizablePart, CustomizableElementSaveLoadData> Visible =>
        look is { IsTriedOn: true, CameByChance: false } && screen?.CustomizablePreviewPart == CustomizablePreviewPart.Hair
            ? new Dictionary<CustomizablePart, CustomizableElementSaveLoadData>(look.Elements) { [CustomizablePart.Hat] = new(Bareheaded, "0") }
            : look.Elements;
}
