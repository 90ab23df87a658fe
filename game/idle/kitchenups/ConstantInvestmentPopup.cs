/*
 * Asks whether the player wants to keep offline levels, and leads to the kitchen-up that does so.
 * The section view opens it when the button of a maxed investment is tapped. Accepting buys
 * nothing: it closes the popups and moves the menu's focus to the constant_investment cell.
 */
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Whoever has all offline levels of an investment may want to keep them: this says how.</summary>
public sealed class ConstantOfflineInvestmentPopupViewModel(IPopupsManager popupsManager, FocusingCenter focusingCenter, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    /// <summary>
    /// The focus is handed over as a callback to the closing, not called on the next line, so that
    /// CloseAllActivePopups decides when the menu moves.
    /// </summary>
    protected override void OnAccept() => popupsManager.CloseAllActivePopups(() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, (int)KitchenUpType.constant_investment));
}

public sealed class ConstantOfflineInvestmentPopupView : TwoOptionsPopupView<ConstantOfflineInvestmentPopupViewModel>
{
    /// <summary>
    /// The translated description marks its stressed words: "a {1{b}1}" becomes "a ", a line break
    /// and "b" in the colour Theme.Good. Translations need both marks, or a colour tag stays
    /// unpaired.
    /// </summary>
    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_OFFLINE_INVESTMENT_CONSTANT.TITLE),
            Scene("constant_investment"),
            Label(
                ScriptLocalization.POPUP_OFFLINE_INVESTMENT_CONSTANT.DESCRIPTION
                    .Replace("{1{", $"\n<color={Theme.Good}>").Replace("}1}", "</color>"),
                Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_OFFLINE_INVESTMENT_CONSTANT.DECLINE),
                Button(out var accept, Look.Info, ScriptLocalization.POPUP_OFFLINE_INVESTMENT_CONSTANT.ACCEPT)))
        .With<ConstantOfflineInvestmentPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));
}
