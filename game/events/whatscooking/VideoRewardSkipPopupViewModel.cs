using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>Confirms that a penalty is skipped. The game goes on when it closes, whoever closes it.</summary>
public sealed class VideoRewardSkipPopupViewModel(IAudioManager audioManager) : InfoPopupWithSequelViewModel(audioManager)
{
    public Picture? SkippedItemIcon { get; private set; }

    public string SkippedItemName { get; private set; } = "";

    /// <param name="skippedItemIcon">The penalty.</param>
    /// <param name="skippedItemName">What it is called.</param>
    /// <param name="onPopupClose">Runs once.</param>
    public void OpenPopup(Picture? skippedItemIcon, string skippedItemName, Action onPopupClose)
    {
        (SkippedItemIcon, SkippedItemName) = (skippedItemIcon, skippedItemName);
        OpenPopup(onPopupClose);
    }
}
