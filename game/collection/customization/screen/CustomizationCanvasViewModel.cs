/*
 * Holds one session of trying on: gender, name, selected part with its item and colours, and a
 * copy of the look that the player's choices edit. The change methods store a choice first and
 * raise their stream afterwards, so that subscribers find it in the properties. ShowCustomization
 * starts from the manager's active look, and every way out passes through Hide, which publishes
 * the result and then clears the manager's cache. Apply does not close a changed look itself: it
 * starts a transaction, and its success closes the session.
 */
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>
/// What the player tries on. The first look is free; later ones have a price once they are kept. Subscribers hear of an
/// opening and a closing in the order in which they came: the manager of the looks first.
/// </summary>
public sealed class CustomizationCanvasViewModel : ICustomizationCanvasViewModel, ICustomizationScreen, IDisposable
{
    public const int PriceInStars = 1;
    private const string TransactionId = "Customization";
    private const string ChoiceSound = "Audio/SFXSmall/menu_cell_tap";

    private readonly Subject<CustomizationType> showCustomizationSubject = new();
    private readonly Subject<CustomizationExitResult> hideCustomizationSubject = new();
    private readonly Subject<bool> visibleSubject = new();
    private readonly Subject<Gender> genderChangeSubject = new();
    private readonly Subject<CustomizablePreviewPart> previewPartChangeSubject = new();
    private readonly Subject<string> typeChangeSubject = new();
    private readonly Subject<string> colorChangeSubject = new();
    private readonly Subject<CustomizableElementSaveLoadData> randomizeSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ICustomizationManager customizationManager;
    private readonly IPopupsManager popupsManager;
    private readonly ITransactionHandler transactionHandler;
    private readonly PlayerInactivityController playerInactivityController;
    /// <summary>
    /// The item and colours tried on for each layer. Opening, changing gender and randomizing
    /// replace it with a new copy, so that StoreSelection never writes into a dictionary the
    /// manager handed out.
    /// </summary>
    private Dictionary<CustomizablePart, CustomizableElementSaveLoadData> previewedLook = [];

    public CustomizationCanvasViewModel(
        ICustomizationManager customizationManager,
        IPopupsManager popupsManager,
        ITransactionHandler transactionHandler,
        PlayerInactivityController playerInactivityController,
        IAudioManager audioManager)
    {
        this.customizationManager = customizationManager;
        this.popupsManager = popupsManager;
        this.transactionHandler = transactionHandler;
        this.playerInactivityController = playerInactivityController;
        // Closes the session once the transaction with this id has succeeded. Until then the
        // screen stays open and the tried look stays as it is.
        TransactionOutputListener.TransactionSucceed(transactionHandler, TransactionId)
            .Subscribe(_ => Hide(CustomizationExitResult.Apply)).AddToDisposeBag(disposeBag);
        // The first glasses bring a color along: one choice, one sound.
        new OnActionSfxCreator(audioManager, ChoiceSound)
            .SetActivationStream(TypeChangeStream.Merge(ColorChangeStream).DistinctUntilChanged(_ => Stage.Current.Time.Now).Select(_ => Unit.Default))
            .AddToDisposeBag(disposeBag);
        // Running out of time counts as leaving without keeping anything. When no session is open,
        // Hide returns at once.
        playerInactivityController.PlayerInactivityDurationElapsedStream.Subscribe(_ => HideAndRestore()).AddToDisposeBag(disposeBag);
    }

    public string PlayerName { get; private set; } = CustomizationManager.Unnamed;

    /// <summary>What is shown: the word for a chef without a name is the language's.</summary>
    public string ShownName => IsUnnamed ? ScriptLocalization.CUSTOMIZATION.UNNAMED : PlayerName;

    public Gender Gender { get; private set; }

    public CustomizablePreviewPart CustomizablePreviewPart { get; private set; }

    public string TypeId { get; private set; } = "";

    public string ColorId { get; private set; } = "";

    public bool IsActive { get; private set; }

    public IObservable<CustomizationType> ShowCustomizationStream => showCustomizationSubject.AsObservable();

    public IObservable<CustomizationExitResult> HideCustomizationStream => hideCustomizationSubject.AsObservable();

    public IObservable<bool> VisibleStream => visibleSubject.AsObservable();

    public IObservable<Gender> GenderChangeStream => genderChangeSubject.AsObservable();

    /// <summary>The player looks at another part; <see cref="TypeId"/> and <see cref="ColorId"/> are what is worn there.</summary>
    public IObservable<CustomizablePreviewPart> PreviewPartChangeStream => previewPartChangeSubject.AsObservable();

    public IObservable<string> TypeChangeStream => typeChangeSubject.AsObservable();

    public IObservable<string> ColorChangeStream => colorChangeSubject.AsObservable();

    /// <summary>All parts have changed by chance; tells what came out for the selected one.</summary>
    public IObservable<CustomizableElementSaveLoadData> RandomizeStream => randomizeSubject.AsObservable();

    /// <summary>What can be worn on the selected part.</summary>
    public TypesPaletteViewModel Types => new(customizationManager.GetAllImagesDataForPart(Gender, CustomizablePreviewPart));

    /// <summary>The colours of the chosen item.</summary>
    public ColorsPaletteViewModel Colors => new(customizationManager.GetAvailableColorsDataForItem(Gender, CustomizablePreviewPart, TypeId));

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>
    /// The session starts in the callback of the popups manager, so callers must not count on it
    /// being open when this returns. IsActive is checked inside the callback, where a second
    /// request finds the session that the first one opened.
    /// </summary>
    public void ShowCustomization() => popupsManager.CloseAllActivePopups(() =>
    {
        if (IsActive)
            return;
        (Gender, PlayerName) = (customizationManager.Gender, customizationManager.PlayerName);
        previewedLook = new(customizationManager.ActiveElementsData);
        // The cache gets a copy of its own; otherwise each choice written to previewedLook would
        // change the cached look as well.
        customizationManager.SetCachedCustomizationData(Gender, new Dictionary<CustomizablePart, CustomizableElementSaveLoadData>(previewedLook));
        // Selects a part before the opening is told, so that subscribers to the opening already
        // find TypeId and ColorId filled from the current look.
        ChangePart(CustomizablePreviewPart.Hair);
        var kind = customizationManager.IsDefault ? CustomizationType.Initial : CustomizationType.Subsequent;
        // The first time, the player may take as long as it takes.
        playerInactivityController.SetOtherOpen(kind == CustomizationType.Subsequent);
        // IsActive is still false while these subscribers run, so a Hide called by one of them
        // does nothing.
        showCustomizationSubject.OnNext(kind);
        IsActive = true;
        visibleSubject.OnNext(true);
    });

    public void HideAndRestore() => Hide(CustomizationExitResult.Restore);

    /// <summary>Keeps the first look.</summary>
    public void Finish() => Hide(CustomizationExitResult.Initial);

    /// <summary>Keeps what was changed, for its price.</summary>
    public void Apply()
    {
        // An unchanged look costs nothing and leaves the way a cancelled one does.
        if (HasCharacterChanged)
            transactionHandler.MakeTransaction(new TransactionItemData(new InGamePrice(TransactionId, Currency.stars, PriceInStars), "", "", TransactionSource.Menu));
        else
            HideAndRestore();
    }

    public bool IsUnnamed => PlayerName == CustomizationManager.Unnamed;

    /// <summary>
    /// Null, blanks and the language's own word for a chef without a name all become the constant,
    /// so that IsUnnamed still holds after a change of language. Other names are trimmed: "  Chef "
    /// is kept as "Chef". No stream tells of it.
    /// </summary>
    public void ChangeName(string name) => PlayerName =
        string.IsNullOrWhiteSpace(name) || name.Trim() == ScriptLocalization.CUSTOMIZATION.UNNAMED ? CustomizationManager.Unnamed : name.Trim();

    /// <summary>Each gender keeps its own choices until the screen closes.</summary>
    public void ChangeGender(Gender gender)
    {
        if (gender == Gender)
            return;
        // The old gender's look has to be stored before Gender changes, or it would be filed under
        // the new one. The dictionary itself is handed over here, which is why the next look is a
        // fresh copy.
        customizationManager.SetCachedCustomizationData(Gender, previewedLook);
        Gender = gender;
        previewedLook = new(customizationManager.CachedCustomizationData(gender));
        // Subscribers hear this before the part is selected anew: Gender is the new one already,
        // but TypeId and ColorId still belong to the old look until ChangePart has run.
        genderChangeSubject.OnNext(gender);
        // Beards and earrings share a place among the parts.
        ChangePart(CustomizablePreviewPart switch
        {
            CustomizablePreviewPart.FacialHair => CustomizablePreviewPart.Earrings,
            CustomizablePreviewPart.Earrings => CustomizablePreviewPart.FacialHair,
            var part => part,
        });
    }

    /// <summary>
    /// Reads the selection from the look instead of writing to it, and tells only of the part. A
    /// layer with no entry gives empty ids.
    /// </summary>
    public void ChangePart(CustomizablePreviewPart part)
    {
        CustomizablePreviewPart = part;
        var worn = Worn;
        (TypeId, ColorId) = (worn.ElementId, worn.ColorPackId);
        previewPartChangeSubject.OnNext(part);
    }

    /// <summary>
    /// The new item is stored together with the current ColorId, which stays until ChangePartColor
    /// brings another.
    /// </summary>
    public void ChangeType(string typeId)
    {
        TypeId = typeId;
        StoreSelection();
        typeChangeSubject.OnNext(typeId);
    }

    public void ChangePartColor(string colorId)
    {
        ColorId = colorId;
        StoreSelection();
        colorChangeSubject.OnNext(colorId);
    }

    /// <summary>
    /// Replaces the whole look but leaves gender and selected part alone. The type and colour
    /// streams stay silent, so whoever follows the selection has to listen to RandomizeStream too.
    /// </summary>
    public void Randomize()
    {
        previewedLook = new(customizationManager.RandomizeCharacter());
        var worn = Worn;
        (TypeId, ColorId) = (worn.ElementId, worn.ColorPackId);
        randomizeSubject.OnNext(worn);
    }

    /// <summary>The first layer of a part speaks for all of them.</summary>
    private CustomizableElementSaveLoadData Worn =>
        previewedLook.GetValueOrDefault(customizationManager.GetCustomizablePartsForCustomizablePreviewPart(CustomizablePreviewPart)[0]) ?? new("", "");

    /// <summary>
    /// Compares gender, name and look with what the manager keeps. The count is needed because the
    /// walk sees only previewed layers: if Hat and Glasses are kept and only the same Hat is
    /// previewed, each previewed layer matches, and just 1 against 2 shows the change.
    /// </summary>
    private bool HasCharacterChanged
    {
        get
        {
            var kept = customizationManager.ActiveElementsData;
            return Gender != customizationManager.Gender || PlayerName != customizationManager.PlayerName || previewedLook.Count != kept.Count
                || previewedLook.Any(worn => !CustomizationItemData.LookAlike(kept.GetValueOrDefault(worn.Key), worn.Value));
        }
    }

    /// <summary>
    /// Writes the selection to all layers of the part, so that Worn can read any one of them
    /// afterwards. A layer without an entry gets one, which also changes the count that
    /// HasCharacterChanged compares.
    /// </summary>
    private void StoreSelection()
    {
        foreach (var layer in customizationManager.GetCustomizablePartsForCustomizablePreviewPart(CustomizablePreviewPart))
            previewedLook[layer] = new(TypeId, ColorId);
    }

    /// <summary>
    /// The result goes out before the cache is cleared, so its subscribers can still read the looks
    /// of both genders there. VisibleStream comes last, when IsActive is already false. A call
    /// without an open session changes nothing.
    /// </summary>
    private void Hide(CustomizationExitResult result)
    {
        if (!IsActive)
            return;
        hideCustomizationSubject.OnNext(result);
        customizationManager.ClearCachedCustomization();
        IsActive = false;
        playerInactivityController.SetOtherOpen(false);
        visibleSubject.OnNext(false);
    }
}
