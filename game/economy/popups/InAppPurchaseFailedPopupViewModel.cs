using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that the shop refused a purchase, or that the player gave it up there.</summary>
public sealed class InAppPurchaseFailedPopupViewModel : InfoPopupViewModel, ITransactionPopup
{
    private readonly TransactionPopupClosing closing;

    public InAppPurchaseFailedPopupViewModel(IAudioManager audioManager)
        : base(audioManager) => closing = new(this);

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.PurchaseFail } && currency == Currency.real;

    public void OpenTransactionPopup(ITransactionState state, ITransactionItemData itemData, Action onPopupClose)
    {
        if (!DoesWorkForTransaction(state, itemData.TransactionSource, itemData.Price.Currency))
            throw TransactionPopupClosing.WrongPopup(state, itemData);
        closing.Open(onPopupClose);
    }

    public void HideTransactionPopup(Action onPopupClose) => closing.Hide(onPopupClose);

    public override void HidePopup()
    {
        base.HidePopup();
        closing.Run();
    }
}
