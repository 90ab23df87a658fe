using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

public sealed class CofUnlockedPopupView : TwoOptionsPopupView<CofUnlockedPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.GENERAL_UNLOCK.COOKIES_OF_FORTUNE),
            Scene("cof_unlocked"),
            Label(ScriptLocalization.POPUP_DESCRIPTION.COF_UNLOCKED, Theme.Story),
            Label(ScriptLocalization.POPUP_DESCRIPTION.COF_PRIZES, Theme.Body),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Buy, ScriptLocalization.GENERAL.OKAY)))
        .With<CofUnlockedPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));
}
