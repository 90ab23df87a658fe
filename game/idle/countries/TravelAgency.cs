using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Countries;

/// <summary>Knows which country the player is in, and takes them to another.</summary>
public interface ITravelAgency
{
    /// <summary>A travel starts, and nothing can call it off any more.</summary>
    IObservable<Unit> WillChangeCountryStream { get; }

    /// <summary>The new country, after its game has been loaded; repeated to later subscribers.</summary>
    IObservable<Country> CountryChangeStream { get; }

    /// <summary>The new country, when the plane has gone.</summary>
    IObservable<Country> ArriveInNewCountryStream { get; }

    IObservable<Unit> TravelUnlockedStream { get; }

    Country CurrentCountry { get; }

    string CurrentCountryName { get; }

    Country CountryLeastVisited { get; }

    Country CountryMostVisited { get; }

    bool TravelingUnlocked { get; }

    CountriesData CountriesData { get; }

    CountryData CurrentCountryData { get; }

    /// <summary>From the choice of a country until its restaurant opens.</summary>
    bool IsTravelling { get; }

    /// <summary>False while the current country lies below the plane, and <see cref="ArriveInNewCountryStream"/> is still to tell of it.</summary>
    bool HasArrived { get; }

    /// <summary>Leaves, once the progress is saved.</summary>
    /// <returns>False if it can't be saved, or if the player is on the way already: then nothing changes.</returns>
    bool TravelToCountry(Country country);
}

public sealed class TravelAgency(
    IResourcesLoader resourcesLoader,
    IScriptLocalization scriptLocalization,
    TravelData travelData,
    IScenesManagementCenter scenesManagementCenter,
    IGameSaving gameSaving,
    ICheferyManager cheferyManager,
    Occupancy restaurant) : ITravelAgency, ICurrentCountry, IDisposable
{
    private readonly Subject<Unit> willChangeCountrySubject = new();
    private readonly ReplaySubject<Country> countryChangeSubject = new(1);
    private readonly Subject<Country> arriveInNewCountrySubject = new();
    private readonly Subject<Unit> travelUnlockedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private TravelAgencySaveLoadDataV1? saveLoadData;

    /// <summary>Where the player came from, until the arrival is announced: whoever ends the game in the sky arrives at the next start.</summary>
    private Country origin;

    public static List<Country> AllCountries => [.. Playable.Countries];

    public IObservable<Unit> WillChangeCountryStream => willChangeCountrySubject.AsObservable();

    public IObservable<Country> CountryChangeStream => countryChangeSubject.AsObservable();

    public IObservable<Country> ArriveInNewCountryStream => arriveInNewCountrySubject.AsObservable();

    public IObservable<Unit> TravelUnlockedStream => travelUnlockedSubject.AsObservable();

    public Country CurrentCountry { get; private set; }

    /// <summary>The country whose state the managers hold: right after a travel began, the one being left.</summary>
    public Country PreviousCountry { get; private set; }

    public bool IsTravelling => CurrentCountry != PreviousCountry;

    public bool HasArrived => origin == CurrentCountry;

    public string CurrentCountryName => CurrentCountry == Country.none
        ? throw new InvalidOperationException("Country must be set")
        : scriptLocalization.GetCountryString(CurrentCountry);

    public Country CountryLeastVisited { get; private set; }

    public Country CountryMostVisited { get; private set; }

    public bool TravelingUnlocked { get; private set; }

    public CountriesData CountriesData { get; } = CountriesData.Load(resourcesLoader, scriptLocalization);

    public CountryData CurrentCountryData => CountriesData.Countries.First(data => data.Country == CurrentCountry);

    public void LoadTravelAgencyData(TravelAgencySaveLoadDataV1? data) => saveLoadData = data;

    public void Initialize()
    {
        // The scene that goes after a travel is the plane's.
        scenesManagementCenter.AddToDisposables(scenesManagementCenter.LoadingStateStream
            .Where(state => state == SceneLoadingState.Unloaded)
            .Zip(CountryChangeStream, (_, country) => country)
            .Subscribe(Arrive));

        CurrentCountry = PreviousCountry = saveLoadData?.CurrentCountry ?? travelData.StartCountry;
        CountryLeastVisited = saveLoadData?.CountryLeastVisited ?? Country.italy;
        CountryMostVisited = saveLoadData?.CountryMostVisited ?? Country.italy;
        TravelingUnlocked = saveLoadData?.TravelingUnlocked ?? false;
        origin = saveLoadData?.PreviousCountry ?? CurrentCountry;
        if (origin != CurrentCountry)
            countryChangeSubject.OnNext(CurrentCountry);
    }

    /// <summary>Later than the rest, as the level isn't known before. New rules may ask for one that the player has passed.</summary>
    public void UnlockAtLevel() => cheferyManager.CheferyLevelChangedStream.StartWith(cheferyManager.CheferyLevel)
        .Where(_ => cheferyManager.HasReached(travelData.TravelUnlockLevel))
        .Subscribe(_ => UnlockTraveling())
        .AddToDisposeBag(disposeBag);

    public TravelAgencySaveLoadDataV1 SaveTravelAgencyData() =>
        new(CurrentCountry, IsTravelling ? PreviousCountry : origin, CountryLeastVisited, CountryMostVisited, TravelingUnlocked);

    public void UnlockTraveling()
    {
        if (TravelingUnlocked)
            return;
        TravelingUnlocked = true;
        travelUnlockedSubject.OnNext(Unit.Default);
    }

    public bool TravelToCountry(Country country)
    {
        if (IsTravelling)
            return false;
        // Whoever has something to hand out does it now, while it can still be saved.
        restaurant.Set(Occupant.Sky, true);
        CurrentCountry = country;
        // A disk may fail for a moment. If it does so again, the player is told why nothing happens.
        if (!gameSaving.Save() && !gameSaving.Save())
        {
            CurrentCountry = PreviousCountry;
            restaurant.Set(Occupant.Sky, false);
            return false;
        }
        willChangeCountrySubject.OnNext(Unit.Default);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopTravelAnalyticsEvent(PreviousCountry, country));
        return true;
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Arrive(Country country)
    {
        origin = country;
        arriveInNewCountrySubject.OnNext(country);
    }
}
