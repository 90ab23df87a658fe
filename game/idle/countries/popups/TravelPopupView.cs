/*
 * Lays out the travel popup and binds it to its view model. Build creates the fixed parts and an
 * empty grid; SetViewModel then subscribes to the symbol of the selected country and to the start
 * of a travel, and adds one card per country. Taps on the cards go to the view model, and their
 * effect comes back through those streams.
 */
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Countries.Popups;

public sealed class TravelPopupView : BasePopupWithDisablingLayerView<TravelPopupViewModel>
{
    /// <summary>
    /// The last row is centred when it isn't full: five countries make a row of three and two in
    /// the middle below.
    /// </summary>
    private const int CountriesInRow = 3;
    private static readonly int[] TitlePartsSizes = [64, 96];
    private Image countrySymbolImage = null!;
    private SceneObject countriesContainer = null!;
    private ReactiveButtonView closeButton = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_TRAVEL_POPUP.TITLE, "blue"),
            CloseButton(out var close),
            Scene("travel").Holding(Picture(out var symbol, "Countries/symbol_italy").Sized(400, 400).At(Align.Centre, 0, 40)),
            Label(
                $"<size={TitlePartsSizes[0]}>{ScriptLocalization.POPUP_TRAVEL_POPUP.TITLE_PART1}</size>\n"
                + $"<size={TitlePartsSizes[1]}>{ScriptLocalization.POPUP_TRAVEL_POPUP.TITLE_PART2}</size>",
                Theme.Heading),
            Label(ScriptLocalization.POPUP_TRAVEL_POPUP.DESCRIPTION, Theme.Story),
            Grid(CountriesInRow, new(TravelPopupCountryView.Width, TravelPopupCountryView.Height)).Named("Countries")
                .Spaced(Theme.WideGap).With<GridLayout>(grid => grid.CentresLastRow = true).As(out var countries))
        .With<TravelPopupView>(view => (view.countrySymbolImage, view.countriesContainer, view.closeButton) = (symbol, countries, close));

    public override void SetViewModel(TravelPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        closeButton.SetViewModel(viewModel.CreateViewModelForCloseButton());
        // Follows the selection, so the symbol changes to the new country's as soon as a travel is
        // accepted.
        viewModel.SelectedCountrySymbolSprite.Subscribe(symbol => countrySymbolImage.Picture = symbol).AddToDisposeBag(disposeBag);
        // Found by name, so the popup's tree must keep a child called "Window".
        var window = Owner.Child("Window")!;
        // Once a travel begins only the window disappears; HidePopup isn't called on this path.
        viewModel.TravelStream.Subscribe(_ => window.SetActive(false)).AddToDisposeBag(disposeBag);
        // Cards are added and none is removed, so this counts on one call for each view.
        foreach (var country in viewModel.CreateViewModelsForCountryViews())
        {
            var cell = TravelPopupCountryView.Build();
            countriesContainer.Holding(cell);
            cell.Require<TravelPopupCountryView>().SetViewModel(country);
        }
    }
}
