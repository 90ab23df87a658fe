using Sizzlecrest.Core.Application;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Clears the screen so that the player sees what has changed in the restaurant. Declining brings the closed popups back.</summary>
public sealed class RestaurantViewPopupViewModel(IPopupsManager popupsManager, ITutorialProgress tutorialProgress, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager), IAutomaticallyClosing
{
    private int numberOfPopupsFromTheTopToNotReopen;

    /// <summary>Whether declining leads back to anything.</summary>
    public bool HasWayBack { get; private set; }

    /// <param name="numberOfPopupsFromTheTopToNotReopen">How many of the closed popups don't come back.</param>
    /// <param name="change">What changes, once nothing stands before it.</param>
    public void ShowRestaurantView(int numberOfPopupsFromTheTopToNotReopen, Action? change = null)
    {
        this.numberOfPopupsFromTheTopToNotReopen = numberOfPopupsFromTheTopToNotReopen;
        popupsManager.CloseAllActivePopups(() =>
        {
            // A newcomer is led on from the restaurant.
            HasWayBack = tutorialProgress.IsTutorialInFreeMode && popupsManager.HasPreviouslyActivePopups(numberOfPopupsFromTheTopToNotReopen);
            OpenPopup();
            change?.Invoke();
        });
    }

    /// <summary>Shown once more while it is open, it is nothing to come back to.</summary>
    public void DismissAutomatically() => HidePopup();

    protected override void OnDecline()
    {
        base.OnDecline();
        if (HasWayBack)
            popupsManager.OpenPreviouslyActivePopups(numberOfPopupsFromTheTopToNotReopen);
    }
}
