/*
 * Runs purchases one at a time. MakeTransaction queues a request; the head of the queue is shown
 * to staging and the popup manager, then given to the processor of its currency, which moves it to
 * claim or to fail, at once or later. The popup manager brings it to its final state, upon which
 * Finish publishes the outcome and starts the next. All of this can happen within one
 * MakeTransaction call. A purchase left from an earlier run comes in through the staging stream
 * and isn't paid again.
 */
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>The one way to spend anything. Whoever asks subscribes to the outcome first: it may come within the call.</summary>
public interface ITransactionHandler
{
    IObservable<ITransactionOutput> ResolvedTransactionsStream { get; }

    bool ProcessingInProgress { get; }

    /// <summary>Whether anybody takes this currency, so that nothing is offered for one that nobody does.</summary>
    bool DoesSupportCurrency(Currency currency);

    /// <summary>Queues the request; one with the id of a queued one is dropped.</summary>
    void MakeTransaction(ITransactionItemData itemData);

    /// <summary>Takes back a request whose turn hasn't come.</summary>
    void Withdraw(ITransactionItemData itemData);
}

public sealed class TransactionHandler : ITransactionHandler, IDisposable
{
    private readonly Subject<ITransactionOutput> resolvedTransactionsSubject = new();
    /// <summary>
    /// The running transaction stays in here until Finish, so its id blocks further requests for
    /// the same thing until then.
    /// </summary>
    private readonly List<Transaction> queuedTransactions = [];
    private readonly DisposeBag transactionSubscriptions = new();
    private readonly ITransactionProcessor[] transactionProcessors;
    private readonly ITransactionPopupManager transactionPopupManager;
    private readonly ITransactionStaging? transactionStaging;
    private readonly IDisposable? stagingSubscription;

    public TransactionHandler(
        IEnumerable<ITransactionProcessor> transactionProcessors,
        ITransactionPopupManager transactionPopupManager,
        ITransactionStaging? transactionStaging = null)
    {
        this.transactionProcessors = [.. transactionProcessors];
        this.transactionPopupManager = transactionPopupManager;
        this.transactionStaging = transactionStaging;
        // TransactionStaging doesn't repeat what it emitted, so this handler has to exist before
        // the save is loaded, or it misses the transaction to resume.
        stagingSubscription = transactionStaging?.TransactionStagingLoadedStream.Subscribe(Resume);
    }

    public IObservable<ITransactionOutput> ResolvedTransactionsStream => resolvedTransactionsSubject.AsObservable();

    public bool ProcessingInProgress { get; private set; }

    public bool DoesSupportCurrency(Currency currency) => FindProcessor(currency) is not null;

    public void MakeTransaction(ITransactionItemData itemData)
    {
        // A dropped request has no outcome of its own; its sender hears that of the queued one,
        // which carries the same id.
        if (queuedTransactions.Exists(queued => queued.TransactionItemData.Id == itemData.Id))
            return;
        queuedTransactions.Add(new Transaction(itemData, new TransactionPendingState()));
        ProcessNextIfPossible();
    }

    /// <summary>
    /// Compares the item objects and not their ids, so the caller must pass the very object it
    /// queued. A transaction that is being processed is no longer pending and stays.
    /// </summary>
    public void Withdraw(ITransactionItemData itemData) =>
        queuedTransactions.RemoveAll(queued => queued.TransactionItemData == itemData && queued.TransactionState is TransactionPendingState);

    public void Dispose()
    {
        stagingSubscription?.Dispose();
        transactionSubscriptions.ClearDisposables();
    }

    /// <summary>Of two for one currency, the one that was bound later takes the other's place.</summary>
    private ITransactionProcessor? FindProcessor(Currency currency) =>
        Array.FindLast(transactionProcessors, processor => processor.DoesSupportCurrency(currency));

    private void Resume(Transaction? transaction)
    {
        if (transaction is null)
            return;
        queuedTransactions.Insert(0, transaction);
        ProcessNextIfPossible();
    }

    private void ProcessNextIfPossible()
    {
        if (ProcessingInProgress || queuedTransactions.Count == 0)
            return;
        ProcessingInProgress = true;
        var transaction = queuedTransactions[0];
        Follow(transaction);
        // A resumed transaction is already at to-claim or to-fail. In Process its change to
        // processing would be refused, but the processor would still be called and ask for payment
        // a second time.
        if (transaction.TransactionState is TransactionPendingState)
            Process(transaction);
    }

    // The order of the subscriptions matters: this handler waits for the end before a popup can bring it about.
    private void Follow(Transaction transaction)
    {
        // The inner subscription begins when to-claim or to-fail arrives. For a fresh transaction
        // that puts it behind staging and the popup manager, so both have dealt with the final
        // state before Finish runs.
        transaction.TransactionStateChangeStream
            .Where(state => state.RequiresUserInput)
            .Subscribe(_ => transaction.TransactionStateChangeStream
                .Where(state => state.IsFinalState)
                .Subscribe(_ => Finish(transaction))
                .AddToDisposeBag(transactionSubscriptions))
            .AddToDisposeBag(transactionSubscriptions);
        transactionStaging?.SetTransactionToTrack(transaction);
        transactionPopupManager.SetTransactionToTrack(transaction);
    }

    private void Process(Transaction transaction)
    {
        var currency = transaction.TransactionItemData.Price.Currency;
        transaction.ChangeTransactionState(new TransactionProcessingState());
        if (FindProcessor(currency) is not { } processor)
        {
            ErrorReporting.ReportException("Transaction Error", $"Currency {currency} does not have according processor!");
            transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
            return;
        }
        try
        {
            processor.ProcessTransaction(transaction);
        }
        catch (Exception fault)
        {
            // A fault after the payment finds the state at to-claim or beyond, and the purchase
            // goes on. One still processing has to be failed, or it would hold up the queue.
            ErrorReporting.ReportException("Transaction Error", fault.Message, fault.StackTrace ?? "");
            if (transaction.TransactionState is TransactionProcessingState)
                transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
        }
    }

    /// <summary>
    /// The transaction leaves the queue before its outcome is published, so a listener may request
    /// the same id again at once. That request only waits, since ProcessingInProgress is still
    /// true, and can start with the last call here. Removal goes by object and not by position,
    /// because Resume may have put another transaction in front of the running one.
    /// </summary>
    private void Finish(Transaction transaction)
    {
        transactionSubscriptions.ClearDisposables();
        queuedTransactions.Remove(transaction);
        resolvedTransactionsSubject.OnNext(transaction.GetTransactionOutput());
        ProcessingInProgress = false;
        ProcessNextIfPossible();
    }
}
