namespace Sizzlecrest.Economy.Transactions;

/// <summary>A popup that a transaction may need on its way. Every popup view-model has what opens, hides and follows it.</summary>
public interface ITransactionPopup
{
    /// <summary>The first popup that says so is shown, in the order in which they are bound.</summary>
    bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency);

    /// <summary>Takes in what the popup tells of the purchase; it opens right after.</summary>
    void PrepareFor(ITransactionItemData itemData) { }

    bool IsActive { get; }

    IObservable<bool> PopupActiveStream { get; }

    void OpenPopup();

    void HidePopup();
}
