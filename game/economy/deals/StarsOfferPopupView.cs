using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

/// <summary>How many stars are missing, and packs side by side.</summary>
public abstract class StarsOfferPopupView<TViewModel> : BasePopupView<TViewModel> where TViewModel : StarsOfferPopupViewModel
{
    private Label titleLabel = null!;
    private Label invitationLabel = null!;
    private ReactiveButtonView cancelButton = null!;

    protected static SceneObject Offer<TView>(SceneObject packs) where TView : StarsOfferPopupView<TViewModel>, new() => Popup(
            Ribbon(out var title, kind: "pink"),
            Label(out var invitation, Theme.Heading).Named("Invitation"),
            packs,
            Button(out ReactiveButtonView cancel, Look.Quiet, OneLine(out _, Look.Quiet.Letters() with { Size = 62 }, ScriptLocalization.GENERAL.BACK.ToUpperInvariant()))
                .Sized(494, StarPackPanel.PriceHeight).AsWayOut())
        .With<TView>(view => (view.titleLabel, view.invitationLabel, view.cancelButton) = (title, invitation, cancel));

    /// <param name="percent">How many more stars a pack brings for the same money, if that is known.</param>
    protected static string More(decimal? percent) => percent is null ? "N/A" : $"{percent}% {ScriptLocalization.GENERAL.MORE}".ToUpperInvariant();

    public override void SetViewModel(TViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cancelButton.SetViewModel(viewModel.CreateViewModelForCancelButton());
    }

    protected override void ShowContents()
    {
        var lines = ScriptLocalization.POPUP_TITLE_BEST_DEAL.TITLE
            .Replace("#1", ViewModel.AmountOfMissingStars.ToString(CultureInfo.InvariantCulture))
            .Replace("#2", InlineIcons.Star).Split("#3", 2);
        (titleLabel.Text, invitationLabel.Text) = (lines[0], lines[^1]);
    }
}
