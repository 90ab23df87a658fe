using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

public sealed class MoveFailedPopupView : TwoOptionsPopupView<MoveFailedPopupViewModel>
{
    private Label titleLabel = null!;
    private Label descriptionLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Scene("no_connection"),
            Label(out var description, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Info, ScriptLocalization.GENERAL.RETRY)))
        .With<MoveFailedPopupView>(view =>
            (view.titleLabel, view.descriptionLabel, view.DeclineButton, view.AcceptButton) = (title, description, decline, accept));

    protected override void ShowContents() => (titleLabel.Text, descriptionLabel.Text) = (ViewModel.Title, ViewModel.Description);
}
