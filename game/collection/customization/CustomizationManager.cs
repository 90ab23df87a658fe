using Look = System.Collections.Generic.IReadOnlyDictionary<
    Sizzlecrest.Collection.Customization.CustomizablePart, Sizzlecrest.Collection.Customization.CustomizableElementSaveLoadData>;

namespace Sizzlecrest.Collection.Customization;

/// <summary>What the chef looks like at this moment.</summary>
/// <param name="Gender">Whose items these are.</param>
/// <param name="Elements">An item and its colours for each layer.</param>
/// <param name="IsTriedOn">Whether the screen is open, so that it may all go back.</param>
/// <param name="CameByChance">All of it is new, so that all of it has to be seen.</param>
public sealed record ChefLook(Gender Gender, Look Elements, bool IsTriedOn, bool CameByChance = false);

/// <summary>The chef's name and look, and what the player tries on.</summary>
public interface ICustomizationManager
{
    string PlayerName { get; }

    Gender Gender { get; }

    /// <summary>Until the first customisation is finished or skipped.</summary>
    bool IsDefault { get; }

    /// <summary>The look that is kept, whatever is tried on.</summary>
    Look ActiveElementsData { get; }

    /// <summary>Starts with the current one.</summary>
    IObservable<ChefLook> LookStream { get; }

    /// <summary>What is chosen for a woman and for a man since the screen opened; their first looks otherwise.</summary>
    Look CachedCustomizationData(Gender gender);

    void SetCachedCustomizationData(Gender gender, Look look);

    void ClearCachedCustomization();

    /// <summary>Any look for the gender that is tried on. The chef shows it at once.</summary>
    Look RandomizeCharacter();

    /// <summary>The first customisation can't be had: nobody has to wait for it.</summary>
    void SkipCustomizationOnTutorialError();

    CustomizablePart[] GetCustomizablePartsForCustomizablePreviewPart(CustomizablePreviewPart part);

    List<TypeImagePreviewData> GetAllImagesDataForPart(Gender gender, CustomizablePreviewPart part);

    List<PaletteColorData> GetAvailableColorsDataForItem(Gender gender, CustomizablePreviewPart part, string itemId);
}

public sealed class CustomizationManager(CustomizationDataSource data) : ICustomizationManager, IDisposable
{
    /// <summary>The name that is saved for whoever has chosen none.</summary>
    public const string Unnamed = "Player";

    private readonly DisposeBag disposeBag = new();
    private readonly Dictionary<Gender, Look> cache = new(DefaultLooks.ByGender);
    private readonly BehaviorSubject<ChefLook> lookSubject = new(new(Gender.Female, DefaultLooks.ByGender[Gender.Female], IsTriedOn: false));
    private CustomizationSaveLoadDataV1? loadedCustomizationData;

    /// <summary>Where the first look is being chosen. It is free, so it outlives a game that ends meanwhile.</summary>
    private ICustomizationScreen? firstMirror;

    public string PlayerName { get; private set; } = Unnamed;

    public Gender Gender { get; private set; } = Gender.Female;

    public bool IsDefault { get; private set; } = true;

    public Look ActiveElementsData { get; private set; } = DefaultLooks.ByGender[Gender.Female];

    public IObservable<ChefLook> LookStream => lookSubject.AsObservable();

    private ChefLook Shown => lookSubject.Value;

    public void ConstructWithInjection(ICustomizationScreen? screen = null)
    {
        if (screen is null)
            return;
        screen.ShowCustomizationStream.Subscribe(kind =>
        {
            firstMirror = kind == CustomizationType.Initial ? screen : null;
            ShowActiveLook(isTriedOn: true);
        }).AddToDisposeBag(disposeBag);
        screen.GenderChangeStream.Subscribe(gender => TryOn(gender, CachedCustomizationData(gender))).AddToDisposeBag(disposeBag);
        screen.TypeChangeStream.Merge(screen.ColorChangeStream).Subscribe(_ =>
        {
            var chosen = new CustomizableElementSaveLoadData(screen.TypeId, screen.ColorId);
            TryOn(screen.Gender, GetCustomizablePartsForCustomizablePreviewPart(screen.CustomizablePreviewPart).ToDictionary(part => part, _ => chosen));
        }).AddToDisposeBag(disposeBag);
        screen.HideCustomizationStream.Subscribe(result =>
        {
            if (result != CustomizationExitResult.Restore)
                Apply(screen);
            firstMirror = null;
            ShowActiveLook(isTriedOn: false);
        }).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    public void LoadCustomizationData(CustomizationSaveLoadDataV1? customizationData) => loadedCustomizationData = customizationData;

    public CustomizationSaveLoadDataV1 SaveCustomizationData() => firstMirror is { } mirror
        ? new(mirror.PlayerName, mirror.Gender, IsDefault, new(Shown.Elements))
        : new(PlayerName, Gender, IsDefault, new(ActiveElementsData));

    public void Initialize()
    {
        if (loadedCustomizationData is { Gender: Gender.Male or Gender.Female, ElementsData.Count: > 0 } saved)
            (PlayerName, Gender, IsDefault, ActiveElementsData) = (saved.PlayerName, saved.Gender, saved.IsDefault, saved.ElementsData);
        ShowActiveLook(isTriedOn: false);
    }

    public void SkipCustomizationOnTutorialError() => IsDefault = false;

    public Look CachedCustomizationData(Gender gender) => cache[gender];

    public void SetCachedCustomizationData(Gender gender, Look look) => cache[gender] = look;

    public void ClearCachedCustomization()
    {
        foreach (var (gender, look) in DefaultLooks.ByGender)
            cache[gender] = look;
    }

    public Look RandomizeCharacter()
    {
        var chosen = new Dictionary<CustomizablePart, CustomizableElementSaveLoadData>();
        foreach (var part in Enum.GetValues<CustomizablePreviewPart>())
        {
            var layers = GetCustomizablePartsForCustomizablePreviewPart(part);
            foreach (var layer in layers)
                chosen[layer] = layer == layers[0] ? AnyOf(layer) : chosen[layers[0]];
        }
        foreach (var layer in ActiveElementsData.Keys.Except(chosen.Keys).ToList())
            chosen[layer] = AnyOf(layer);
        TryOn(Shown.Gender, chosen, cameByChance: true);
        return Shown.Elements;
    }

    public CustomizablePart[] GetCustomizablePartsForCustomizablePreviewPart(CustomizablePreviewPart part) =>
        CustomizationDataSource.GetCustomizablePartsForCustomizablePreviewPart(part);

    public List<TypeImagePreviewData> GetAllImagesDataForPart(Gender gender, CustomizablePreviewPart part) => data.GetAllImagesDataForPart(gender, part);

    public List<PaletteColorData> GetAvailableColorsDataForItem(Gender gender, CustomizablePreviewPart part, string itemId) =>
        data.GetAvailableColorsDataForItem(gender, part, itemId);

    private CustomizableElementSaveLoadData AnyOf(CustomizablePart layer)
    {
        var items = data.GetAllItemsDataForElement(Shown.Gender, layer);
        if (items.Count == 0)
            return new("", "");
        var item = items.RandomElement();
        return new(item.Id, item.ColorPacks.Count > 0 ? item.ColorPacks.RandomElement().Id : "");
    }

    private void ShowActiveLook(bool isTriedOn) => lookSubject.OnNext(new(Gender, ActiveElementsData, isTriedOn));

    /// <summary>Layers without a new item keep theirs.</summary>
    private void TryOn(Gender gender, Look chosen, bool cameByChance = false) => lookSubject.OnNext(new(
        gender, Shown.Elements.Keys.ToDictionary(part => part, part => chosen.GetValueOrDefault(part) ?? Shown.Elements[part]), IsTriedOn: true, cameByChance));

    private void Apply(ICustomizationScreen screen)
    {
        (PlayerName, Gender, IsDefault) = (screen.PlayerName, screen.Gender, false);
        ActiveElementsData = Shown.Elements;
    }
}
