using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that there is no connection: after a purchase, or for a feature that wants to try again.</summary>
public sealed class OfflinePopupViewModel(IAudioManager audioManager) : InfoPopupViewModel(audioManager), ITransactionPopup
{
    public string Title => ScriptLocalization.POPUP_TITLE.OFFLINE;

    public string Description => ScriptLocalization.POPUP_DESCRIPTION.OFFLINE;

    /// <summary>In capital letters.</summary>
    public string ButtonText { get; private set; } = "";

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionFailedState { FailReason: TransactionFailReason.NoInternetConnection } && currency == Currency.real;

    public void PrepareFor(ITransactionItemData itemData) => ButtonText = ScriptLocalization.GENERAL.OKAY.ToUpperInvariant();

    /// <param name="buttonText">What the button promises.</param>
    /// <param name="onPopupClose">Runs once, when the player closes the popup.</param>
    public void OpenPopup(string buttonText, Action onPopupClose)
    {
        ButtonText = buttonText.ToUpperInvariant();
        OpenPopup();
        PopupActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ => onPopupClose()).AddToDisposeBag(disposeBag);
    }
}
