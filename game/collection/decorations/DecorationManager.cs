/*
 * Keeps what decorates the current country's restaurant, and tells listeners when it changes. The
 * two Load methods only store saved data; Initialize then reads the country's decorations, fills
 * the three sources and the table of ids, restores the slots and starts to listen for resets and
 * restorations, so loading has to come first. Later changes go through Show, HideDecorationElement
 * or Reset, which update the slot before they emit any id. Saving reads the slots back, the shared
 * ones apart from those of the country.
 */
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>What stands, hangs and lies in the restaurant.</summary>
public interface IDecorationManager
{
    /// <summary>The id of what is no longer shown. Comes before what takes its place.</summary>
    IObservable<int> DecorationDisableStream { get; }

    /// <summary>The id of what is shown from now on, unless it is a view from the window.</summary>
    IObservable<int> DecorationEnableStream { get; }

    /// <summary>The id of a new view from the window.</summary>
    IObservable<int> ChangeRegionStream { get; }

    /// <summary>Something is shown, earned or claimed that was not.</summary>
    IObservable<Unit> UpdateStream { get; }

    IRestorationItemsDataSource RestorationItems { get; }

    RestaurantDecorsDataSource RestaurantDecors { get; }

    ExtraSceneriesDataSource ExtraSceneries { get; }

    bool IsDecorationActive(int id);

    /// <summary>
    /// Shows it in the place it belongs to, instead of whatever is there.
    /// </summary>
    void ChangeDecorationElement(DecorationData decoration);

    /// <summary>
    /// Does nothing if its place shows something else. A place that cannot be empty goes back to
    /// its look of the first day.
    /// </summary>
    void HideDecorationElement(DecorationData decoration);

    /// <summary>All places but the pet's look as on the first day.</summary>
    void ResetDecors();

    /// <summary>
    /// Null for an id that the current country does not have.
    /// </summary>
    DecorationData? FindDecorationById(int id);

    /// <summary>
    /// Ignores an id that is not a pet's. Unlike ChangeDecorationElement, it asks for no sound.
    /// </summary>
    void TurnOnPetWithId(int id);

    void TurnOffPetWithId(int id);
}

public sealed class DecorationManager : IDecorationManager, IDisposable
{
    private const string ChangeSound = "Audio/SFXMedium/decoration_change";
    private readonly Subject<int> disableSubject = new();
    private readonly Subject<int> enableSubject = new();
    private readonly Subject<int> changeRegionSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly RestorationItemsDataSource restorationItems;
    private readonly ITravelAgency travelAgency;
    private readonly IResourcesLoader resourcesLoader;
    private readonly IScriptLocalization texts;
    private readonly IRestorationManager restorationManager;
    private readonly IProgressResetTrigger progressResetTrigger;
    private readonly IAudioManager audioManager;
    /// <summary>
    /// By id, for the current country; empty until Initialize.
    /// </summary>
    private Dictionary<int, DecorationData> decorations = [];
    /// <summary>
    /// Null leaves the shared places as on the first day; the same goes for the country's data
    /// below.
    /// </summary>
    private DecorationsSharedSaveLoadDataV1? sharedData;
    private DecorationsCountrySaveLoadDataV1? countryData;

    public DecorationManager(
        RestorationItemsDataSource restorationItems,
        RestaurantDecorsDataSource restaurantDecors,
        ExtraSceneriesDataSource extraSceneries,
        ITravelAgency travelAgency,
        IResourcesLoader resourcesLoader,
        IScriptLocalization texts,
        IRestorationManager restorationManager,
        IProgressResetTrigger progressResetTrigger,
        IAudioManager audioManager)
    {
        (this.restorationItems, RestaurantDecors, ExtraSceneries, this.travelAgency) = (restorationItems, restaurantDecors, extraSceneries, travelAgency);
        (this.resourcesLoader, this.texts, this.restorationManager) = (resourcesLoader, texts, restorationManager);
        (this.progressResetTrigger, this.audioManager) = (progressResetTrigger, audioManager);
        // The slots come in the order of the enum's values, which run from 0 without gaps. That
        // lets SlotOf and the containers use a placement as an index, so a new value must continue
        // the row.
        Slots = [.. Enum.GetValues<DecorationPlacement>().Select(placement => new DecorationSlot(placement))];
    }

    public IObservable<int> DecorationDisableStream => disableSubject.AsObservable();

    public IObservable<int> DecorationEnableStream => enableSubject.AsObservable();

    public IObservable<int> ChangeRegionStream => changeRegionSubject.AsObservable();

    /// <summary>
    /// Replacing a decoration emits twice here, once for the old id and once for the new one.
    /// </summary>
    public IObservable<Unit> UpdateStream => Observable.Merge(
        disableSubject.Merge(enableSubject).Merge(changeRegionSubject).Merge(restorationItems.AvailableRestorationItemDrawsStream).Select(_ => Unit.Default),
        RestaurantDecors.ChangeStream, ExtraSceneries.ChangeStream, restorationItems.ClaimStream);

    public IRestorationItemsDataSource RestorationItems => restorationItems;

    public RestaurantDecorsDataSource RestaurantDecors { get; }

    public ExtraSceneriesDataSource ExtraSceneries { get; }

    /// <summary>One for each placement.</summary>
    public IReadOnlyList<DecorationSlot> Slots { get; }

    public void LoadSharedDecorationsData(DecorationsSharedSaveLoadDataV1? data) => sharedData = data;

    public void LoadCountryDecorationsData(DecorationsCountrySaveLoadDataV1? data) => countryData = data;

    public DecorationsSharedSaveLoadDataV1 SaveSharedDecorationsData() => new(Save(isShared: true));

    /// <summary>
    /// The lists of ids are copied, so claims made later do not change a save already taken.
    /// </summary>
    public DecorationsCountrySaveLoadDataV1 SaveDecorationsCountryData() => new(
        Save(isShared: false), [.. RestaurantDecors.ClaimableIds], [.. ExtraSceneries.ClaimableIds], restorationItems.Save());

    public void Initialize()
    {
        var ofCountry = new CountryDecorations(travelAgency.CurrentCountryData.DecorationsDataFilePath, resourcesLoader, texts);
        // The sources are filled first, because the table of ids below is built from them.
        RestaurantDecors.Load(ofCountry.RestaurantDecors, countryData?.ClaimableCheferyDecorationsIds);
        ExtraSceneries.Load(ofCountry.ExtraSceneries, countryData?.ClaimableCofDecorationsIds);
        restorationItems.Load(ofCountry.RestorationItems, countryData?.RestorationDecorationsDataSourceSaveLoadData);
        // A pet with an id of the country's decorations comes last and stays out.
        decorations = new DecorationData[][] { [.. RestaurantDecors.Decorations], [.. ExtraSceneries.Decorations], [.. restorationItems.RestorationDecorationsData] }
            .SelectMany(kind => kind).DistinctBy(decoration => decoration.Id).ToDictionary(decoration => decoration.Id);

        // Needs the finished table, as each slot looks up its saved id there. If a visible slot
        // was saved with id 7 and the country has no 7, the place looks as on the first day.
        foreach (var slot in Slots)
            slot.Load((slot.IsShared ? sharedData?.CurrentDecorations : countryData?.CurrentDecorations)?.GetValueOrDefault(slot.Placement), FindDecorationById);
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => ResetProgress()).AddToDisposeBag(disposeBag);
        restorationManager.RestorationStream.Subscribe(_ => restorationItems.OnRestoration()).AddToDisposeBag(disposeBag);
    }

    public bool IsDecorationActive(int id) => Slots.Any(slot => slot.Current?.Id == id);

    public DecorationData? FindDecorationById(int id) => decorations.GetValueOrDefault(id);

    public void ChangeDecorationElement(DecorationData decoration)
    {
        // Comes before the check in Show, so choosing what is already shown still asks for the
        // sound.
        new OnActionSfxCreator(audioManager, ChangeSound).CreateSoundWithoutStream(Unit.Default);
        Show(decoration);
    }

    public void HideDecorationElement(DecorationData decoration)
    {
        var slot = SlotOf(decoration);
        // Another decoration may have taken the place since; hiding this one must not remove that.
        if (slot.Current?.Id != decoration.Id)
            return;
        slot.Hide();
        disableSubject.OnNext(decoration.Id);
    }

    public void ResetDecors()
    {
        // Reset itself leaves out the pet's slot.
        foreach (var slot in Slots)
            Reset(slot);
    }

    public void TurnOnPetWithId(int id)
    {
        if (restorationItems.PetWithId(id) is { } pet)
            Show(pet);
    }

    public void TurnOffPetWithId(int id)
    {
        if (restorationItems.PetWithId(id) is { } pet)
            HideDecorationElement(pet);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private DecorationSlot SlotOf(DecorationData decoration) => Slots[(int)decoration.Placement];

    private void Show(DecorationData decoration)
    {
        var slot = SlotOf(decoration);
        // Kept now, because the slot forgets it as soon as the new one is shown.
        var replaced = slot.Current;
        if (replaced == decoration)
            return;
        // The slot changes before the ids go out, so a listener that calls IsDecorationActive gets
        // the new state. When 15 replaces 12 on a wall, 12 is disabled and then 15 enabled; for a
        // city, 15 goes to the region stream instead.
        slot.Show(decoration);
        if (replaced is not null)
            disableSubject.OnNext(replaced.Id);
        (slot.Placement == DecorationPlacement.City ? changeRegionSubject : enableSubject).OnNext(decoration.Id);
    }

    private void ResetProgress()
    {
        // The pattern also lets through slots without a decoration, so a place the player emptied
        // gets its first pieces back. Puzzle sceneries and restoration items stay, as they answer
        // false.
        foreach (var slot in Slots.Where(slot => slot.Current is not { CanBeReplacedWithDefaultDecorationAfterRestoration: false }))
            Reset(slot);
        RestaurantDecors.OnProgressReset();
    }

    private void Reset(DecorationSlot slot)
    {
        if (slot.Placement == DecorationPlacement.Pet)
            return;
        var replaced = slot.Current;
        slot.Reset();
        // A slot that held nothing has no id to report, but its container still hears of the reset
        // through the slot.
        if (replaced is not null)
            disableSubject.OnNext(replaced.Id);
    }

    /// <summary>
    /// Only the pet's slot is shared, so that save has one entry and the country's save has the
    /// other nine.
    /// </summary>
    private Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> Save(bool isShared) =>
        Slots.Where(slot => slot.IsShared == isShared).ToDictionary(slot => slot.Placement, slot => slot.Save());
}
