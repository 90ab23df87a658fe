using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Orders;

public sealed class CollectSpecialOrderRewardPopupView : InfoPopupView<CollectSpecialOrderRewardPopupViewModel>
{
    private Label collectLabel = null!;
    private Label nameLabel = null!;
    private Image mealImage = null!;

    public static SceneObject Build()
    {
        var meal = Picture(out var image, "SpecialOrders/Italy/margherita").Sized(560, 493).At(Align.Centre, 0, 24).Breathing();
        image.KeepsAspect = true;
        return Popup(
                Ribbon(ScriptLocalization.POPUP_SPECIAL_ORDER.TITLE),
                Scene("special_order").Holding(meal),
                Label(out var name, Theme.Heading with { Size = 76 }).Named("Name"),
                Buttons(Button(out var collect, out var text, Look.Buy)))
            .With<CollectSpecialOrderRewardPopupView>(view =>
                (view.ConfirmButton, view.collectLabel, view.nameLabel, view.mealImage) = (collect, text, name, image));
    }

    protected override void ShowContents()
    {
        collectLabel.Text = $"{ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()} {ViewModel.AmountString} {InlineIcons.Coin}";
        nameLabel.Text = ViewModel.MealName;
        mealImage.Picture = ViewModel.MealSprite;
    }
}
