/*
 * Holds the selected country and turns a tap on a card into a travel. OpenPopup publishes the
 * current country, and each card compares itself with the latest selection. An accepted tap moves
 * the selection, announces the travel and loads the travel scene, in this order; a refused one
 * only closes the popup.
 */
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Offers the countries. Whoever picks another one is on the way.</summary>
public sealed class TravelPopupViewModel(ITravelAgency travelAgency, IScenesManagementCenter scenesManagementCenter, IAudioManager audioManager)
    : BasePopupWithDisablingLayerViewModel(audioManager)
{
    private readonly Subject<Unit> travelSubject = new();
    /// <summary>
    /// Keeps the latest selection for whoever subscribes later, such as cards that are made after
    /// OpenPopup.
    /// </summary>
    private readonly ReplaySubject<CountryData> countrySelectionSubject = new(1);

    /// <summary>A travel has begun.</summary>
    public IObservable<Unit> TravelStream => travelSubject.AsObservable();

    public IObservable<Picture?> SelectedCountrySymbolSprite => countrySelectionSubject.Select(country => country.CountrySymbolSprite);

    public override void OpenPopup()
    {
        // Resets the selection to where the player is before the popup shows.
        countrySelectionSubject.OnNext(travelAgency.CurrentCountryData);
        base.OpenPopup();
    }

    public ReactiveButtonViewModel CreateViewModelForCloseButton() => ButtonThat(HidePopup);

    /// <summary>One for each country, in the order in which they are offered.</summary>
    public IReadOnlyList<TravelPopupCountryViewModel> CreateViewModelsForCountryViews() =>
    [
        .. travelAgency.CountriesData.Countries.Select(country =>
        {
            // Compares the Country values, not the data objects, so exactly the cards with the
            // selected value get true.
            var cell = new TravelPopupCountryViewModel(country, countrySelectionSubject.Select(selected => selected.Country == country.Country));
            cell.CountrySelectionButtonViewModel.ButtonTapStream.Subscribe(_ => OnCountrySelectionIntent(country)).AddToDisposeBag(disposeBag);
            return cell;
        }),
    ];

    private void OnCountrySelectionIntent(CountryData country)
    {
        // Further taps are ignored while a travel is under way, so it can't be started twice.
        if (travelAgency.IsTravelling)
            return;
        // The check for the current country comes first, so TravelToCountry is asked only about
        // another one. If it returns false, nothing is selected and no scene is loaded.
        if (country.Country == travelAgency.CurrentCountry || !travelAgency.TravelToCountry(country.Country))
        {
            HidePopup();
            return;
        }
        countrySelectionSubject.OnNext(country);
        travelSubject.OnNext(Unit.Default);
        scenesManagementCenter.LoadSceneAsync(Scenes.TravelSceneName);
    }
}
