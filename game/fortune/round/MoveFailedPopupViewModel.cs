using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Fortune.Round;

/// <summary>A move has failed. The game waits at the server, so the player may try again or go back to the restaurant.</summary>
public sealed class MoveFailedPopupViewModel(IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager)
{
    private bool isOffline;

    public string Title => isOffline ? ScriptLocalization.POPUP_TITLE.OFFLINE : ScriptLocalization.COF_MOVE_FAILED.TITLE;

    public string Description => isOffline ? ScriptLocalization.COF_MOVE_FAILED.OFFLINE : ScriptLocalization.COF_MOVE_FAILED.REFUSED;

    /// <param name="isOffline">There was no answer at all.</param>
    /// <returns>Emits once: whether to try again.</returns>
    public IObservable<bool> Ask(bool isOffline)
    {
        this.isOffline = isOffline;
        OpenPopup();
        return AcceptStream.Take(1);
    }
}
