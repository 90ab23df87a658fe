using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

public sealed class BuyStarsDoublerPopupView : TwoOptionsPopupView<BuyStarsDoublerPopupViewModel>
{
    private Label descriptionLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_BUY_STARS_DOUBLER.TITLE, "pink"),
            Scene("twin_stars"),
            Label(out var description, Theme.Story with { Size = 50 }).Named("Description"),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, Look.Buy, ScriptLocalization.POPUP_BUY_STARS_DOUBLER.ACCEPT)))
        .With<BuyStarsDoublerPopupView>(view => (view.descriptionLabel, view.DeclineButton, view.AcceptButton) = (description, decline, accept));

    protected override void ShowContents()
    {
        descriptionLabel.Text = ViewModel.Description;
    }
}
