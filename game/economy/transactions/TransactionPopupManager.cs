using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Follows the running transaction and shows the popup that each of its states needs.</summary>
public interface ITransactionPopupManager
{
    void SetTransactionToTrack(ITransaction transaction);
}

public sealed class TransactionPopupManager(IPopupsManager popupsManager) : ITransactionPopupManager
{
    // Made with the first transaction: the popups exist only once the game has loaded.
    private ITransactionPopupGroup[]? transactionPopupGroups;
    private ITransactionPopupGroup? currentGroup;

    public void SetTransactionToTrack(ITransaction transaction)
    {
        transactionPopupGroups ??= CreatePopupGroups();
        var subscription = new SingleAssignmentDisposable();
        subscription.Disposable = transaction.TransactionStateChangeStream.Subscribe(state => OnStateChange(transaction, state, subscription));
    }

    private ITransactionPopupGroup[] CreatePopupGroups() =>
    [
        new TransactionPopupGroup<TransactionProcessingState>(null, popupsManager.PurchaseInProgressPopupViewModel),
        new TransactionPopupGroup<TransactionToFailState>(
            state => new TransactionFailedState(state.FailReason),
            popupsManager.InAppPurchaseFailedPopupViewModel,
            popupsManager.NotEnoughStarsPopupViewModel,
            popupsManager.YouNeedCoinsPopupViewModel),
        new TransactionPopupGroup<TransactionToClaimState>(_ => new TransactionClaimedState()),
        new TransactionPopupGroup<TransactionFailedState>(null, popupsManager.OfflinePopupViewModel),
    ];

    private void OnStateChange(ITransaction transaction, ITransactionState state, IDisposable subscription)
    {
        currentGroup?.HidePopup();
        if (state.IsFinalState)
            subscription.Dispose();
        var group = Array.Find(transactionPopupGroups!, group => group.DoesWorkForState(state));
        // Set before the popup opens: that call may end this transaction and begin the next. What opens at the end stays open.
        currentGroup = state.IsFinalState ? null : group;
        try
        {
            group?.OpenPopup(transaction);
        }
        catch (Exception fault)
        {
            ErrorReporting.ReportException("Transaction Error", fault.Message, fault.StackTrace ?? "");
            MoveOnWithoutPopup(transaction);
        }
    }

    // A popup that breaks must neither keep the player's goods nor block the next purchase.
    private static void MoveOnWithoutPopup(ITransaction transaction)
    {
        switch (transaction.TransactionState)
        {
            case TransactionToClaimState:
                transaction.ChangeTransactionState(new TransactionClaimedState());
                break;
            case TransactionToFailState failing:
                transaction.ChangeTransactionState(new TransactionFailedState(failing.FailReason));
                break;
        }
    }
}
