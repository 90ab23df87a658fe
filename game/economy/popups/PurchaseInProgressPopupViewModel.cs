using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Covers the screen while the shop or an advert is at work. It has no button: it goes when they are done.</summary>
public sealed class PurchaseInProgressPopupViewModel : BasePopupViewModel, ITransactionPopup
{
    private readonly TransactionPopupClosing closing;

    public PurchaseInProgressPopupViewModel(IAudioManager audioManager)
        : base(audioManager) => closing = new(this);

    public string Info { get; } = ScriptLocalization.POPUP_DESCRIPTION.PURCHASE_IN_PROGRESS.ToUpperInvariant().Replace("#1", "\n");

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        currency is Currency.real or Currency.advertisment;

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
