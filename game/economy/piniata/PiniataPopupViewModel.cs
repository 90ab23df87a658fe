using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>Hands over what was paid for with real money. However it closes, broken or not, the purchase is claimed then.</summary>
public sealed class PiniataPopupViewModel(IStore store, IAudioManager audioManager) : InfoPopupViewModel(audioManager), ITransactionPopup
{
    private readonly Subject<Unit> readyToShowSubject = new();

    /// <summary>Right before it opens: offers that led here make room.</summary>
    public IObservable<Unit> ReadyToShowStream => readyToShowSubject.AsObservable();

    public Picture? PurchasedItemIcon { get; private set; }

    public string PurchasedItemName { get; private set; } = "";

    /// <summary>Whether it is a pack of stars.</summary>
    public bool HoldsStars { get; private set; }

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToClaimState && currency == Currency.real;

    public void PrepareFor(ITransactionItemData itemData)
    {
        PurchasedItemIcon = itemData.ItemSprite;
        PurchasedItemName = itemData.ItemName;
        HoldsStars = store.StoreProductsModels.Any(pack => pack.Price.Id == itemData.Id);
        readyToShowSubject.OnNext(Unit.Default);
    }

    /// <summary>A whole piñata for one purchase.</summary>
    public PiniataViewModel HangPiniata() => new(audioManager) { HoldsStars = HoldsStars };
}
