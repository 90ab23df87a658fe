/*
 * Builds the popup that names the level needed for travelling, and binds it to its view model.
 * Build makes the objects and stores the button and the label in the view; SetViewModel needs
 * both, and writes the description there because the level comes from the view model.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Countries.Popups;

public sealed class TravelLockedPopupView : BasePopupWithDisablingLayerView<TravelLockedPopupViewModel>
{
    /// <summary>
    /// Sizes and colours belong together by index, entry 0 to span 1, so both arrays need the same
    /// length.
    /// </summary>
    private static readonly int[] DescriptionPartSizes = [58, 58, 78, 58];
    private static readonly Color[] DescriptionPartColors = [Theme.Ink, Theme.SoftInk, Theme.Good, Theme.SoftInk];
    private ReactiveButtonView buttonView = null!;
    private Label descriptionLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_TRAVEL_LOCKED.TITLE),
            Scene("travel_locked"),
            Label(out var description, Theme.Story),
            Buttons(Button(out var button, Look.Quiet, ScriptLocalization.GENERAL.OKAY).AsWayOut()))
        .With<TravelLockedPopupView>(view => (view.buttonView, view.descriptionLabel) = (button, description));

    public override void SetViewModel(TravelLockedPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        buttonView.SetViewModel(viewModel.CreateViewModelForCloseButton());
        // The level and the line break go in before the spans become tags, so these replacements
        // touch only the localised text and not the markup.
        descriptionLabel.Text = HighlightedSpans.Write(
            ScriptLocalization.POPUP_TRAVEL_LOCKED.DESCRIPTION.Replace("#1", $"{viewModel.Level}").Replace("#2", "\n"), DescriptionPartSizes, DescriptionPartColors);
    }
}
