using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Clears the screen so that the player sees what has changed in the restaurant. Declining brings the closed popups back.</summary>
public sealed class RestaurantViewPopupViewModel(IPopupsManager popupsManager, IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager)
{
    private int numberOfPopupsFromTheTopToNotReopen;

    public void ShowRestaurantView(int numberOfPopupsFromTheTopToNotReopen)
    {
        this.numberOfPopupsFromTheTopToNotReopen = numberOfPopupsFromTheTopToNotReopen;
        popupsManager.CloseAllActivePopups(OpenPopup);
    }

    protected override void OnDecline()
    {
        base.OnDecline();
        popupsManager.OpenPreviouslyActivePopups(numberOfPopupsFromTheTopToNotReopen);
    }
}

public sealed class RestaurantViewPopupView : TwoOptionsPopupView<RestaurantViewPopupViewModel>
{
    /// <summary>What would stand before the restaurant: menu, HUD and the like.</summary>
    public IReadOnlyList<SceneObject> SceneObjectsToSwitch { get; set; } = [];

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
        foreach (var switched in SceneObjectsToSwitch)
            switched.SetActive(isActive);
    }
}
