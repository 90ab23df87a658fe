using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Only two buttons below the restaurant: nothing else stands before it.</summary>
public sealed class RestaurantViewPopupView : TwoOptionsPopupView<RestaurantViewPopupViewModel>
{
    private SceneObject[] sceneObjectsToSwitch = [];

    /// <param name="sceneObjectsToSwitch">What makes room meanwhile: menu, HUD and the like.</param>
    public static SceneObject Build(params SceneObject[] sceneObjectsToSwitch)
    {
        var made = PopupOf(Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK.ToUpperInvariant()),
                Button(out var accept, Look.Buy, ScriptLocalization.GENERAL.OKAY.ToUpperInvariant()))
            .Wide(Theme.PopupWidth).At(Align.Bottom, 0, 70));
        made.Child("Backdrop")!.Require<Image>().Color = Color.White.WithAlpha(0);
        return made.With<RestaurantViewPopupView>(view =>
            (view.DeclineButton, view.AcceptButton, view.sceneObjectsToSwitch) = (decline, accept, sceneObjectsToSwitch));
    }

    protected override void OpenPopup()
    {
        base.OpenPopup();
        SwitchSceneObjects(false);
    }

    protected override void HidePopup()
    {
        base.HidePopup();
        SwitchSceneObjects(true);
    }

    private void SwitchSceneObjects(bool isActive)
    {
        foreach (var switched in sceneObjectsToSwitch)
            switched.SetActive(isActive);
    }
}
