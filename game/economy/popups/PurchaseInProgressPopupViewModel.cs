using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Covers the screen while the shop or an advert is at work. It has no button: it goes when they are done.</summary>
public sealed class PurchaseInProgressPopupViewModel : BasePopupViewModel, ITransactionPopup
{
    public PurchaseInProgressPopupViewModel(Occupancy restaurant, IAudioManager audioManager) : base(audioManager) =>
        PopupActiveStream.Subscribe(isActive => restaurant.Set(Occupant.Shop, isActive)).AddToDisposeBag(disposeBag);

    public string Info { get; } = ScriptLocalization.POPUP_DESCRIPTION.PURCHASE_IN_PROGRESS.Replace("#1", "\n");

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionProcessingState && currency is Currency.real or Currency.advertisment;
}
