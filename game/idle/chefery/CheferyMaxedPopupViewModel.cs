/*
 * Opens the popup by itself when the chefery's level stream reports a level beyond the maximum.
 */
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>Congratulates on the last level.</summary>
public sealed class CheferyMaxedPopupViewModel : InfoPopupViewModel
{
    public CheferyMaxedPopupViewModel(ICheferyManager cheferyManager, IAudioManager audioManager)
        : base(audioManager) =>
        cheferyManager.CheferyLevelChangedStream.Subscribe(level =>
        {
            // Strictly greater: a report equal to MaxLevel opens nothing, MaxLevel + 1 does.
            if (level > CheferyDataSource.MaxLevel)
                OpenPopup();
        }).AddToDisposeBag(disposeBag);
}
