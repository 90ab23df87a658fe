using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Asks whether a boost of the chops should begin now. Declining gives it up.</summary>
public sealed class CoffeeTimePopupViewModel(IPopupsManager popupsManager, IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager)
{
    private Action? onAcceptAction;

    public int CutValueMultiplier { get; private set; } = 1;

    public void OpenPopup(int cutValueMultiplier, Action onAcceptAction)
    {
        (CutValueMultiplier, this.onAcceptAction) = (cutValueMultiplier, onAcceptAction);
        OpenPopup();
    }

    protected override void OnAccept()
    {
        onAcceptAction?.Invoke();
        popupsManager.CloseAllActivePopups(null);
    }
}
