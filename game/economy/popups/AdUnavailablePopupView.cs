/*
 * Lays out the popup for an advert that could not be shown, and fills in the button's text each
 * time the contents are shown, as the view model gets it from the feature that opened the popup.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class AdUnavailablePopupView : InfoPopupView<AdUnavailablePopupViewModel>
{
    private Label buttonLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_AD_UNAVAILABLE.TITLE),
            Scene("no_advert"),
            Label(ScriptLocalization.POPUP_AD_UNAVAILABLE.DESCRIPTION, Theme.Story),
            Buttons(Button(out var confirm, out var text, Look.Buy)))
        .With<AdUnavailablePopupView>(view => (view.ConfirmButton, view.buttonLabel) = (confirm, text));

    protected override void ShowContents()
    {
        // The tag puts the text in capitals, so callers may set it in any case.
        buttonLabel.Text = $"<uppercase>{ViewModel.GetButtonText()}";
    }
}
