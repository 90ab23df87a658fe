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
    /// <summary>The player has just arrived, and looks around first.</summary>
    private static readonly TimeSpan TimeToLookAround = TimeSpan.FromSeconds(3);

    /// <summary>Opens a moment after the sky has cleared, once nothing else has the restaurant.</summary>
    public void OpenAfterArrival() => restaurant.WhenFree().Delay(TimeToLookAround, Stage.Current.Scheduler).SelectMany(_ => restaurant.WhenFree())
        .Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);

    protected override void OnAccept()
    {
        base.OnAccept();
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Bonuses, CookiesOfFortuneCellViewModel.CellId));
    }
}
