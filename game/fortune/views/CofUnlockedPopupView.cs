using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

public sealed class CofUnlockedPopupView : TwoOptionsPopupView<CofUnlockedPopupViewModel>
{
    private const string NameColor = "D2452F";

    public static SceneObject Build() => Popup(
            Scene("cof_unlocked"),
            Label(Message, Theme.Story),
            Label(Translations.Get("POPUP/DESCRIPTION/COF_PRIZES"), Theme.Body),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Buy, ScriptLocalization.GENERAL.OKAY)))
        .With<CofUnlockedPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));

    private static string Message => ScriptLocalization.POPUP_DESCRIPTION.COF_UNLOCKED.Replace(
        "#1", $"\n<color=#{NameColor}>{ScriptLocalization.GENERAL_UNLOCK.COOKIES_OF_FORTUNE.ToUpperInvariant()}</color>");
}
