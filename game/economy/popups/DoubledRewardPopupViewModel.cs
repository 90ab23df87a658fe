using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Shows a reward that has just been doubled. It is paid when the popup closes, whoever closes it.</summary>
public sealed class DoubledRewardPopupViewModel(IAudioManager audioManager) : InfoPopupWithSequelViewModel(audioManager)
{
    public Picture? Icon { get; private set; }

    /// <summary>An advert was watched for it.</summary>
    public bool ShowingAfterVideo { get; private set; }

    public string ButtonText { get; private set; } = "";

    /// <param name="icon">The reward.</param>
    /// <param name="buttonRewardDescription">How much there is to collect.</param>
    /// <param name="showingAfterVideo">Thanks for watching.</param>
    /// <param name="onPopupClose">Runs once.</param>
    public void OpenPopup(Picture? icon, string buttonRewardDescription, bool showingAfterVideo, Action onPopupClose)
    {
        (Icon, ShowingAfterVideo) = (icon, showingAfterVideo);
        ButtonText = $"{ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()} {buttonRewardDescription}";
        OpenPopup(onPopupClose);
    }
}
