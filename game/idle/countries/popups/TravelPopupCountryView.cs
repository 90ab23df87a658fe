/*
 * Shows one country as a card that is a button as a whole, with flag, name and a frame for the
 * selected one. Build makes the card, and SetViewModel fills it and follows the selection;
 * TravelPopupView calls both for each country.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Countries.Popups;

public sealed class TravelPopupCountryView : SubscribingComponent
{
    /// <summary>
    /// TravelPopupView sizes the cells of its grid by these, so card and cell change together.
    /// </summary>
    public const float Width = 300, Height = 370;
    private ReactiveButtonView countrySelectionButton = null!;
    private SceneObject selectedCountryOverlay = null!;
    private Label countryNameLabel = null!;
    private Image flagImage = null!;

    public static SceneObject Build() =>
        Button(
                out ReactiveButtonView button, Look.Quiet,
                Box(Picture("UI/Icons/check").Sized(72, 72).At(Align.UpperRight, 10, 10)).Painted("UI/card_selected").Filling(-8, -8, -8, -8).As(out var overlay),
                Picture(out var flag, "Countries/flag_italy").Sized(210, 210).At(Align.Top, 0, -34),
                OneLine(out var name, Theme.Heading).Filling(20, 250, 20, 34))
            .Sized(Width, Height)
            .With<TravelPopupCountryView>(view => (view.countrySelectionButton, view.selectedCountryOverlay, view.countryNameLabel, view.flagImage) =
                (button, overlay, name, flag));

    public void SetViewModel(TravelPopupCountryViewModel viewModel)
    {
        // Ends the subscription to an earlier view model, which would otherwise go on switching
        // the overlay.
        disposeBag.ClearDisposables();
        Owner.Name = viewModel.CountryName;
        countryNameLabel.Text = viewModel.CountryName.ToUpperInvariant();
        flagImage.Picture = viewModel.CountryFlag;
        countrySelectionButton.SetViewModel(viewModel.CountrySelectionButtonViewModel);
        // The selection replays its latest value, so a card made after the popup was opened still
        // gets the right overlay at once.
        viewModel.CountrySelectionObservable.Subscribe(selectedCountryOverlay.SetActive).AddToDisposeBag(disposeBag);
    }
}
