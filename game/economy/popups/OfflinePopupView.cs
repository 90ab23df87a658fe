/*
 * Shows the offline popup, whose texts come from the view model instead of being fixed in the
 * layout. Build stores the empty labels in the view, and ShowContents fills them.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class OfflinePopupView : InfoPopupView<OfflinePopupViewModel>
{
    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label buttonLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Scene("no_connection"),
            Label(out var description, Theme.Story),
            Buttons(Button(out var confirm, out var text, Look.Info)))
        .With<OfflinePopupView>(view =>
            (view.titleLabel, view.descriptionLabel, view.ConfirmButton, view.buttonLabel) = (title, description, confirm, text));

    protected override void ShowContents()
    {
        titleLabel.Text = ViewModel.Title;
        descriptionLabel.Text = ViewModel.Description;
        // Depends on who opened the popup, PrepareFor or OpenPopup with a text of its own, so it
        // can't be set in Build.
        buttonLabel.Text = ViewModel.ButtonText;
    }
}
