using Sizzlecrest.Economy.Popups;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Every popup of the main scene, and the stack of the open ones.</summary>
public interface IPopupsManager
{
    InAppPurchaseFailedPopupViewModel InAppPurchaseFailedPopupViewModel { get; }

    PurchaseInProgressPopupViewModel PurchaseInProgressPopupViewModel { get; }

    YouNeedCoinsPopupViewModel YouNeedCoinsPopupViewModel { get; }

    NotEnoughStarsPopupViewModel NotEnoughStarsPopupViewModel { get; }

    CoffeeTimePopupViewModel CoffeeTimePopupViewModel { get; }

    OfflinePopupViewModel OfflinePopupViewModel { get; }

    AdUnavailablePopupViewModel AdUnavailablePopupViewModel { get; }

    bool IsPopupsStackPopulated { get; }

    /// <summary>Starts with the current value.</summary>
    IObservable<bool> ActivePopupsStackPopulatedStream { get; }

    void RegisterPopup<T>(T popup) where T : BasePopupViewModel;

    void DeregisterPopup<T>(T popup) where T : BasePopupViewModel;

    void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore);

    /// <summary>Closes every open popup, the newest first, then calls back.</summary>
    void CloseAllActivePopups(Action? onPopupsClosedAction);
}
