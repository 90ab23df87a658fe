/*
 * Lays out the popup that offers a boost, with one button to decline and one to accept, and writes
 * the multiplier into its description when the contents are shown.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class CoffeeTimePopupView : TwoOptionsPopupView<CoffeeTimePopupViewModel>
{
    private Label descriptionLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_COFFEE_TIME.TITLE),
            Scene("lucky_knife"),
            Label(out var description, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_COFFEE_TIME.DECLINE),
                Button(out var accept, Look.Buy, ScriptLocalization.POPUP_COFFEE_TIME.ACCEPT)))
        .With<CoffeeTimePopupView>(view => (view.descriptionLabel, view.DeclineButton, view.AcceptButton) = (description, decline, accept));

    public override void SetViewModel(CoffeeTimePopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // Bound to this view model's HidePopup, so it has to be set again with each new one.
        DeclineButton.Button.Leave = viewModel.HidePopup;
    }

    protected override void ShowContents()
    {
        // The translated text holds the mark "#1": with a multiplier of 3 it becomes "3". Done at
        // each showing, as every opening may bring another number.
        descriptionLabel.Text = ScriptLocalization.POPUP_DESCRIPTION.COFFEE_TIME.Replace("#1", $"{ViewModel.CutValueMultiplier}");
    }
}
