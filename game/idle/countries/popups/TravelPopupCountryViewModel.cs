using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>One of the countries that are offered.</summary>
public sealed class TravelPopupCountryViewModel(CountryData country, IObservable<bool> selection)
{
    public string CountryName => country.CountryName;

    public Picture? CountryFlag => country.FlagSprite;

    /// <summary>Whether this is the selected one; starts with the current value.</summary>
    public IObservable<bool> CountrySelectionObservable => selection;

    public ReactiveButtonViewModel CountrySelectionButtonViewModel { get; } = new();
}
