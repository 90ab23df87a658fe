/*
 * Builds the popup that announces travelling and hands its button to the base class as
 * ConfirmButton. The description has no values to fill in, so its spans are styled during the
 * build.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Countries.Popups;

public sealed class TravelUnlockedPopupView : InfoPopupView<TravelUnlockedPopupViewModel>
{
    /// <summary>
    /// Entry 0 styles span 1, and so on; a colour is read for each size, so the lengths must match.
    /// </summary>
    private static readonly int[] DescriptionPartSizes = [78, 58, 58];
    private static readonly Color[] DescriptionPartColors = [Theme.Good, Theme.SoftInk, Theme.SoftInk];

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_TRAVEL_UNLOCKED.TITLE),
            Scene("travel_unlocked"),
            Label(HighlightedSpans.Write(ScriptLocalization.POPUP_TRAVEL_UNLOCKED.DESCRIPTION, DescriptionPartSizes, DescriptionPartColors), Theme.Story),
            Buttons(Button(out var button, Look.Info, ScriptLocalization.GENERAL.YAY)))
        .With<TravelUnlockedPopupView>(view => view.ConfirmButton = button);
}
