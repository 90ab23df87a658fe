using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Follows the running transaction and shows the popup that each of its states needs.</summary>
public interface ITransactionPopupManager
{
    void SetTransactionToTrack(ITransaction transaction);
}

public sealed class TransactionPopupManager : ITransactionPopupManager
{
    private readonly SerialDisposable closing = new();
    private ITransactionPopup[] popups = [];
    private ITransactionPopup? openPopup;

    public void ConstructWithInjection(IEnumerable<ITransactionPopup> popups) => this.popups = [.. popups];

    public void SetTransactionToTrack(ITransaction transaction)
    {
        var subscription = new SingleAssignmentDisposable();
        subscription.Disposable = transaction.TransactionStateChangeStream.Subscribe(state =>
        {
            Hide();
            if (state.IsFinalState)
                subscription.Dispose();
            TryToShow(transaction, state);
        });
    }

    /// <summary>Hides the popup of the state before, without moving the transaction.</summary>
    private void Hide()
    {
        closing.Disposable = null;
        var popup = openPopup;
        openPopup = null;
        popup?.HidePopup();
    }

    private void TryToShow(ITransaction transaction, ITransactionState state)
    {
        try
        {
            Show(transaction, state);
        }
        catch (Exception fault)
        {
            // A popup that breaks must neither keep the player's goods nor block the next purchase.
            ErrorReporting.ReportException("Transaction Error", fault.Message, fault.StackTrace ?? "");
            MoveOn(transaction, state);
        }
    }

    private void Show(ITransaction transaction, ITransactionState state)
    {
        var item = transaction.TransactionItemData;
        if (Array.Find(popups, popup => popup.DoesWorkForTransaction(state, item.TransactionSource, item.Price.Currency)) is not { } popup)
        {
            MoveOn(transaction, state);
            return;
        }
        // Set before the popup opens: that call may end this transaction and begin the next. What opens at the end stays open.
        openPopup = state.IsFinalState ? null : popup;
        popup.PrepareFor(item);
        popup.OpenPopup();
        if (state.IsFinalState)
            return;
        if (popup.IsActive)
            closing.Disposable = popup.PopupActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ => MoveOn(transaction, state));
        else
            MoveOn(transaction, state);
    }

    /// <summary>What the player has answered, or isn't asked, ends here; the shop and the adverts move on by themselves.</summary>
    private static void MoveOn(ITransaction transaction, ITransactionState state)
    {
        if (transaction.TransactionState != state)
            return;
        if (state is TransactionToClaimState)
            transaction.ChangeTransactionState(new TransactionClaimedState());
        else if (state is TransactionToFailState failing)
            transaction.ChangeTransactionState(new TransactionFailedState(failing.FailReason));
    }
}
