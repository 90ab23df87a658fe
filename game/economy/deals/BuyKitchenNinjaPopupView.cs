using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

public sealed class BuyKitchenNinjaPopupView : TwoOptionsPopupView<BuyKitchenNinjaPopupViewModel>
{
    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label costLabel = null!;
    private Image icon = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title, kind: "violet"),
            Scene("moonlit_kitchen").Holding(Picture(out var icon, "Popups/KitchenNinjaPopup/icon_buykitchenninja").Sized(440, 440).At(Align.Centre, 0, 0)),
            Label(out var description, Theme.Story).Named("Description"),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK),
                Button(out var accept, out var cost, Look.Money).Named("AcceptButton")))
        .With<BuyKitchenNinjaPopupView>(view =>
        {
            (view.titleLabel, view.descriptionLabel, view.costLabel, view.icon) = (title, description, cost, icon);
            (view.DeclineButton, view.AcceptButton) = (decline, accept);
        });

    public override void SetViewModel(BuyKitchenNinjaPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        if (viewModel.Ninja is not { } ninja)
            return;
        (titleLabel.Text, descriptionLabel.Text, icon.Picture) = (ninja.Name, ninja.Description, ninja.Icon);
        ninja.Price.GetDescription(price => costLabel.Text = price);
    }
}
