/*
 * Lays out the popup for a failed real-money purchase from fixed localized texts; Build hands its
 * only button to ConfirmButton, so nothing is left to fill in when the popup opens.
 */
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class InAppPurchaseFailedPopupView : InfoPopupView<InAppPurchaseFailedPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_IN_APP_FAILED.TITLE),
            Scene("purchase_failed"),
            Label(ScriptLocalization.POPUP_IN_APP_FAILED.DESCRIPTION, Theme.Story),
            Buttons(Button(out var confirm, Look.Info, ScriptLocalization.GENERAL.OKAY)))
        .With<InAppPurchaseFailedPopupView>(view => view.ConfirmButton = confirm);
}
