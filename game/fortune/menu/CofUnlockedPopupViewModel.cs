using Sizzlecrest.Core.Common;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Fortune.Menu;

/// <summary>Tells that there is a new game, and leads to it.</summary>
public sealed class CofUnlockedPopupViewModel(
    IPopupsManager popupsManager, Occupancy restaurant, FocusingCenter focusingCenter, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    /// <summary>Opens now, or once nothing else has the restaurant.</summary>
    public void OpenWhenAlone() => restaurant.WhenFree().Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);

    protected override void OnAccept()
    {
        base.OnAccept();
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Bonuses, CookiesOfFortuneCellViewModel.CellId));
    }
}
