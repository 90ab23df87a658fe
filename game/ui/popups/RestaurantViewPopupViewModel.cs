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
