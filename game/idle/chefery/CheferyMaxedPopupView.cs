/*
 * Lays out the popup for a fully levelled chefery: ribbon, scene, text and one confirming button.
 */
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Chefery;

public sealed class CheferyMaxedPopupView : InfoPopupView<CheferyMaxedPopupViewModel>
{
    /// <summary>
    /// Text between {1{ and }1} moves to a new line in Theme.Good. Button hands confirm out during
    /// layout, so With can give it to the view afterwards.
    /// </summary>
    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_CHEFERY_MAX.TITLE, "gold"),
            Scene("chefery_max"),
            Label(
                ScriptLocalization.POPUP_CHEFERY_MAX.DESCRIPTION
                    .Replace("{1{", $"\n<color={Theme.Good}>").Replace("}1}", "</color>"),
                Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.YAY)))
        .Radiant().With<CheferyMaxedPopupView>(view => view.ConfirmButton = confirm);
}
