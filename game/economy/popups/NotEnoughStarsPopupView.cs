/*
 * Builds the popup for missing stars, with one button to go back and one to accept. Build hands
 * both buttons to the view, and ShowContents then fits the accept button to the view model.
 */
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class NotEnoughStarsPopupView : TwoOptionsPopupView<NotEnoughStarsPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_NOT_ENOUGH_STARS.TITLE),
            Scene("lonely_star"),
            Label(ScriptLocalization.POPUP_NOT_ENOUGH_STARS.DESCRIPTION, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Stars, ScriptLocalization.POPUP_NOT_ENOUGH_STARS.ACCEPT)))
        .With<NotEnoughStarsPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));

    protected override void ShowContents()
    {
        // Without a store to focus, accepting would lead nowhere, so only the way back stays.
        AcceptButton.Owner.SetActive(ViewModel.CanGetStars);
    }
}
