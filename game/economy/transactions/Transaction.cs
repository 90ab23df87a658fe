/*
 * Holds one purchase as a small state machine: the item stays the same, the state moves only
 * through ChangeTransactionState, and the current state decides which successor it accepts. A
 * BehaviorSubject keeps that state, so a new subscriber hears it at once; TransactionHandler
 * relies on this when it follows a transaction resumed midway. Processors, popups and the handler
 * work on the same instance and react to each other's changes.
 */
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Economy.Transactions;

public interface ITransaction
{
    /// <summary>Starts with the current state.</summary>
    IObservable<ITransactionState> TransactionStateChangeStream { get; }

    ITransactionItemData TransactionItemData { get; }

    ITransactionState TransactionState { get; }

    /// <summary>A change that the current state doesn't allow is reported and refused.</summary>
    void ChangeTransactionState(ITransactionState state);

    /// <summary>Only a finished transaction has an outcome.</summary>
    ITransactionOutput GetTransactionOutput();
}

public interface ITransactionOutput
{
    string TransactionId { get; }

    bool Succeed { get; }
}

public sealed record TransactionOutput(string TransactionId, bool Succeed) : ITransactionOutput;

public sealed class Transaction(ITransactionItemData transactionItemData, ITransactionState transactionState) : ITransaction
{
    private readonly BehaviorSubject<ITransactionState> transactionStateSubject = new(transactionState);

    public IObservable<ITransactionState> TransactionStateChangeStream => transactionStateSubject.AsObservable();

    public ITransactionItemData TransactionItemData { get; } = transactionItemData;

    public ITransactionState TransactionState => transactionStateSubject.Value;

    public void ChangeTransactionState(ITransactionState state)
    {
        if (TransactionState.IsNextStateValid(state))
        {
            // The new state is in place before subscribers hear of it, and they may change it
            // again within this call. On return the transaction can already be further on: at
            // claimed, for example, when no popup fits to-claim.
            transactionStateSubject.OnNext(state);
            return;
        }
        // The state stays as it was. A pending transaction, for example, refuses to-fail because
        // it accepts only processing.
        ErrorReporting.ReportException("Transaction Error", string.Format(
            "Transaction state transition from {0} to {1} is not allowed!", TransactionState.GetType().Name, state.GetType().Name));
    }

    public ITransactionOutput GetTransactionOutput() => TransactionState.IsFinalState
        ? new TransactionOutput(TransactionItemData.Id, TransactionState is TransactionClaimedState)
        : throw new InvalidOperationException("You can't get output before transaction is successfully finalized!");
}
