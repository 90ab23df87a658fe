using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Only its buttons below the restaurant: nothing else stands before it.</summary>
public sealed class RestaurantViewPopupView : TwoOptionsPopupView<RestaurantViewPopupViewModel>
{
    private IGuiController guiController = null!;

    public static SceneObject Build()
    {
        var made = PopupOf(Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTAURANT_VIEW.DECLINE),
                Button(out var accept, Look.Buy, ScriptLocalization.GENERAL.OKAY))
            .Wide(Theme.PopupWidth).At(Align.Bottom, 0, 24));
        made.Child("Backdrop")!.Require<Image>().Color = Color.White.WithAlpha(0);
        return made.With<RestaurantViewPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));
    }

    public void ConstructWithInjection(IGuiController guiController) => this.guiController = guiController;

    protected override void ShowContents()
    {
        DeclineButton.Owner.SetActive(ViewModel.HasWayBack);
        AcceptButton.Button.IsWayOut = !ViewModel.HasWayBack;
    }

    protected override void OpenPopup()
    {
        base.OpenPopup();
        guiController.ShowRestaurantOnly(true);
    }

    protected override void HidePopup()
    {
        // First, since the popup may open again within the call.
        guiController.ShowRestaurantOnly(false);
        base.HidePopup();
    }
}
