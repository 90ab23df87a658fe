using Sizzlecrest.Core.Common;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Fortune.Menu;

/// <summary>Tells that there is a new game, and leads to it.</summary>
public sealed class CofUnlockedPopupViewModel(IPopupsManager popupsManager, FocusingCenter focusingCenter, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    /// <summary>Opens now, or once the player has closed all other popups.</summary>
    public void OpenWhenAlone() => popupsManager.WhenAlone().Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);

    protected override void OnAccept()
    {
        base.OnAccept();
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Bonuses, CookiesOfFortuneCellViewModel.CellId));
    }
}
