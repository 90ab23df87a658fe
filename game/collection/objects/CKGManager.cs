using Sizzlecrest.Collection.Cookbook;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Objects;

/// <summary>A hat, a knife or gloves, as the chef's figure sees them.</summary>
public sealed record CustomizableCkgObject(int Id, string Skin, CustomizablePart CustomizablePart);

/// <summary>The chef's hats, knives, gloves, pets and recipes. All countries share them.</summary>
public interface ICKGManager
{
    /// <summary>Something was unlocked, claimed, put on or taken off; also once all is loaded.</summary>
    IObservable<bool> CkgModelUpdateStream { get; }

    /// <summary>What the chef wears when the game begins.</summary>
    IObservable<CustomizableCkgObject> CkgObjectInitialStream { get; }

    IObservable<CustomizableCkgObject> CkgObjectActivationStream { get; }

    IObservable<CustomizableCkgObject> CkgObjectDeactivationStream { get; }

    /// <summary>Something is owned from now on, and its bonus counts.</summary>
    IObservable<CkgObject> CkgObjectClaimStream { get; }

    /// <summary>Something was earned. It waits to be claimed, except for a pet that a restoration has brought.</summary>
    IObservable<CkgObjectUnlockable> UnlockedCkgStream { get; }

    /// <summary>Hats, knives, gloves and pets.</summary>
    IReadOnlyList<CkgPopupModel> PopupModels { get; }

    CookbookPopupModel CookbookModel { get; }

    CkgObject? FindCkgById(int id);
}

public sealed class CKGManager : ICKGManager, IDisposable
{
    /// <summary>Everybody has it, and nobody works without a knife.</summary>
    public const int DefaultKnifeId = 100;

    private readonly Subject<bool> modelUpdateSubject = new();
    private readonly Subject<CustomizableCkgObject> initialSubject = new();
    private readonly Subject<CustomizableCkgObject> activationSubject = new();
    private readonly Subject<CustomizableCkgObject> deactivationSubject = new();
    private readonly Subject<CkgObject> claimSubject = new();
    private readonly Subject<CkgObjectUnlockable> unlockedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly CkgCatalogue catalogue;
    private readonly CkgUnlocker unlocker;
    private readonly IMultiplicationManager multiplicationManager;
    private readonly ITravelAgency travelAgency;
    private readonly ITimeManager timeManager;
    private readonly ITransactionHandler transactionHandler;
    private readonly IDecorationManager decorationManager;
    private List<Dictionary<string, int>>? ckgSaveLoadData;

    public CKGManager(
        CkgCatalogue catalogue,
        CkgUnlocker unlocker,
        IMultiplicationManager multiplicationManager,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        ITransactionHandler transactionHandler,
        IDecorationManager decorationManager)
    {
        (this.catalogue, this.unlocker, this.multiplicationManager) = (catalogue, unlocker, multiplicationManager);
        (this.travelAgency, this.timeManager, this.transactionHandler, this.decorationManager) = (travelAgency, timeManager, transactionHandler, decorationManager);
        PopupModels =
        [
            new(CkgType.Hat, "HATS", "cap", Of(CkgType.Hat)),
            new(CkgType.Knife, "KNIVES", "knife", Of(CkgType.Knife)),
            new(CkgType.Glove, "GLOVES", "glove", Of(CkgType.Glove)),
            new(CkgType.Pet, "PETS", "pet", Of(CkgType.Pet)),
        ];
        CookbookModel = new([.. catalogue.All.OfType<Recipe>()]);

        IEnumerable<CkgObject> Of(CkgType type) => catalogue.All.Where(thing => thing.Type == type);
    }

    public IObservable<bool> CkgModelUpdateStream => modelUpdateSubject.AsObservable();

    public IObservable<CustomizableCkgObject> CkgObjectInitialStream => initialSubject.AsObservable();

    public IObservable<CustomizableCkgObject> CkgObjectActivationStream => activationSubject.AsObservable();

    public IObservable<CustomizableCkgObject> CkgObjectDeactivationStream => deactivationSubject.AsObservable();

    public IObservable<CkgObject> CkgObjectClaimStream => claimSubject.AsObservable();

    public IObservable<CkgObjectUnlockable> UnlockedCkgStream => unlockedSubject.AsObservable();

    public IReadOnlyList<CkgPopupModel> PopupModels { get; }

    public CookbookPopupModel CookbookModel { get; }

    public CkgObject? FindCkgById(int id) => catalogue.Find(id);

    public void LoadCkgProgressData(List<Dictionary<string, int>>? data) => ckgSaveLoadData = data;

    /// <summary>What these rules don't know is kept as it was: other rules may know it again.</summary>
    public List<Dictionary<string, int>> SaveCkgProgress() =>
    [
        .. catalogue.All.Select(thing => thing.Save()),
        .. (ckgSaveLoadData ?? []).Where(saved => FindCkgById(CkgObject.IndexOf(saved)) is null),
    ];

    public void Initialize()
    {
        foreach (var saved in ckgSaveLoadData ?? [])
            FindCkgById(CkgObject.IndexOf(saved))?.Load(saved);
        // What the rules had forgotten for a while comes back beside what was put on instead.
        foreach (var spare in catalogue.All.Where(thing => thing.IsDisplayed).GroupBy(thing => thing.Type).SelectMany(same => same.SkipLast(1)))
            spare.SetDisplayed(false);
        if (FindCkgById(DefaultKnifeId) is { IsUnlocked: false } knife)
            knife.SetUnlocked();
        HoldAKnife();

        foreach (var thing in catalogue.All)
        {
            if (thing.IsUnlocked)
                AddBonus(thing);
            thing.UnlockStream.Subscribe(_ => OnUnlock(thing)).AddToDisposeBag(disposeBag);
            thing.DisplayedStream.Subscribe(_ => OnDisplay(thing)).AddToDisposeBag(disposeBag);
            thing.AvailableStream.Subscribe(_ => Update()).AddToDisposeBag(disposeBag);
        }
        foreach (var thing in catalogue.All.OfType<CkgObjectPurchasable>())
            TransactionOutputListener.TransactionSucceed(transactionHandler, thing.Price.Id).Subscribe(_ => thing.SetUnlocked()).AddToDisposeBag(disposeBag);
        foreach (var thing in catalogue.All.OfType<CkgObjectUnlockable>())
            unlocker.Met(thing.UnlockRule).Subscribe(_ => OnRuleMet(thing)).AddToDisposeBag(disposeBag);

        foreach (var thing in catalogue.All.Where(thing => thing.IsDisplayed))
        {
            if (thing.Type == CkgType.Pet)
                decorationManager.TurnOnPetWithId(thing.Index);
            else
                initialSubject.OnNext(Worn(thing));
        }
        Update();
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private static (MultiplicationSource Source, MultiplicationTarget Target) BonusOf(CkgType type) => type switch
    {
        CkgType.Hat => (MultiplicationSource.Hat, MultiplicationTarget.CoinsFromCloches),
        CkgType.Knife => (MultiplicationSource.Knife, MultiplicationTarget.InvestmentsOnline),
        CkgType.Glove => (MultiplicationSource.Glove, MultiplicationTarget.InvestmentsOffline),
        CkgType.Pet => (MultiplicationSource.Animal, MultiplicationTarget.OnlineIncomeAndCutValue),
        CkgType.RecipeOnline => (MultiplicationSource.Recipe, MultiplicationTarget.InvestmentsOnline),
        CkgType.RecipeOffline => (MultiplicationSource.Recipe, MultiplicationTarget.InvestmentsOffline),
        CkgType.RecipeOnlineTotal => (MultiplicationSource.Recipe, MultiplicationTarget.OnlineIncomeAndCutValue),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    public static CustomizableCkgObject Worn(CkgObject thing) => new(thing.Index, thing.Skin, thing.Type switch
    {
        CkgType.Hat => CustomizablePart.Hat,
        CkgType.Knife => CustomizablePart.Knife,
        CkgType.Glove => CustomizablePart.Glove,
        _ => CustomizablePart.None,
    });

    private void OnRuleMet(CkgObjectUnlockable thing)
    {
        // Country achievements begin anew after a restoration, and bring nothing twice.
        if (thing.IsUnlocked || thing.IsAvailable)
            return;
        if (thing.UnlockRule.Source == CkgUnlockSource.decoration)
            thing.SetUnlocked();
        else
            thing.SetAvailable(true);
        unlockedSubject.OnNext(thing);
    }

    private void OnUnlock(CkgObject thing)
    {
        var (country, id, time) = (travelAgency.CurrentCountry, $"{thing.Index}", timeManager.TimeSpentInGame);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(thing.Type switch
        {
            CkgType.Hat => new UnlockHatAnalyticsEvent(country, id, time),
            CkgType.Knife => new UnlockKnifeAnalyticsEvent(country, id, time),
            CkgType.Glove => new UnlockGloveAnalyticsEvent(country, id, time),
            CkgType.Pet => new UnlockPetAnalyticsEvent(country, id, time),
            _ => new UnlockRecipeAnalyticsEvent(country, id, time),
        });
        AddBonus(thing);
        Update();
        claimSubject.OnNext(thing);
    }

    private void AddBonus(CkgObject thing)
    {
        var (source, target) = BonusOf(thing.Type);
        multiplicationManager.AddMultiplier(new(thing.Bonus, source, target, MultiplicatorType.Permanent));
    }

    /// <summary>One of each kind at a time.</summary>
    private void OnDisplay(CkgObject thing)
    {
        if (thing.IsDisplayed)
        {
            foreach (var other in catalogue.All.Where(other => other.IsDisplayed && other.Type == thing.Type && other != thing))
                other.SetDisplayed(false);
        }
        if (thing.Type == CkgType.Pet && thing.IsDisplayed)
            decorationManager.TurnOnPetWithId(thing.Index);
        else if (thing.Type == CkgType.Pet)
            decorationManager.TurnOffPetWithId(thing.Index);
        else
            (thing.IsDisplayed ? activationSubject : deactivationSubject).OnNext(Worn(thing));
        HoldAKnife();
        Update();
    }

    private void HoldAKnife()
    {
        if (!catalogue.All.Any(thing => thing is { Type: CkgType.Knife, IsDisplayed: true }))
            FindCkgById(DefaultKnifeId)?.SetDisplayed(true);
    }

    private void Update()
    {
        foreach (var model in PopupModels)
            model.Recount();
        CookbookModel.Recount();
        modelUpdateSubject.OnNext(true);
    }
}

public sealed class UnlockHatAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Hat", country.ToString(), id);

public sealed class UnlockKnifeAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Knife", country.ToString(), id);

public sealed class UnlockGloveAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Glove", country.ToString(), id);

public sealed class UnlockPetAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Pet", country.ToString(), id);

public sealed class UnlockRecipeAnalyticsEvent(Country country, string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Recipe", country.ToString(), id);
