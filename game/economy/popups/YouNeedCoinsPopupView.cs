/*
 * Builds the popup for missing coins, with a way back and a way to earn some. Build keeps the
 * title label and both buttons, while ShowContents sets what depends on the wallet and the menu.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class YouNeedCoinsPopupView : TwoOptionsPopupView<YouNeedCoinsPopupViewModel>
{
    private Label titleLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Scene("empty_purse"),
            Label(ScriptLocalization.POPUP_YOU_NEED_COINS.DESCRIPTION, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Buy, ScriptLocalization.POPUP_YOU_NEED_COINS.ACCEPT)))
        .With<YouNeedCoinsPopupView>(view => (view.titleLabel, view.DeclineButton, view.AcceptButton) = (title, decline, accept));

    protected override void ShowContents()
    {
        // Title is worked out anew at each read, so this shows what is missing at this moment.
        titleLabel.Text = ViewModel.Title;
        AcceptButton.Owner.SetActive(ViewModel.CanGetCoins);
    }
}
