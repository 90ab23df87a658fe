using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that the shop refused a purchase, or that the player gave it up there.</summary>
public sealed class InAppPurchaseFailedPopupViewModel(IAudioManager audioManager) : InfoPopupViewModel(audioManager), ITransactionPopup
{
    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.PurchaseFail } && currency == Currency.real;
}
