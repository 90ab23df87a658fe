using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Fortune.Menu;

/// <summary>Tells that there is a new game, and leads to it.</summary>
public sealed class CofUnlockedPopupViewModel(IPopupsManager popupsManager, FocusingCenter focusingCenter, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(.1);

    /// <summary>Opens now, or once the player has closed all other popups.</summary>
    public void OpenWhenAlone()
    {
        if (!popupsManager.IsPopupsStackPopulated)
        {
            OpenPopup();
            return;
        }
        popupsManager.ActivePopupsStackPopulatedStream.Where(isPopulated => !isPopulated)
            .Delay(Breath, Stage.Current.Scheduler).Where(_ => !popupsManager.IsPopupsStackPopulated).Take(1)
            .Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
    }

    protected override void OnAccept()
    {
        base.OnAccept();
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Bonuses, CookiesOfFortuneCellViewModel.CellId));
    }
}
