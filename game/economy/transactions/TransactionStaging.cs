using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>The transaction that is running, kept for the case that the game ends before it does.</summary>
public interface ITransactionStaging
{
    /// <summary>Emits once per load: the transaction to go on with, or null.</summary>
    IObservable<Transaction?> TransactionStagingLoadedStream { get; }

    void SetTransactionToTrack(Transaction transaction);

    /// <summary>It was paid with real money, and the player is about to see it.</summary>
    bool IsPaid(string id);
}

/// <summary>Keeps what was paid with real money until the player has seen how it ended.</summary>
public sealed class TransactionStaging : ITransactionStaging
{
    private readonly Subject<Transaction?> transactionStagingLoadedSubject = new();
    private Transaction? stagedTransaction;

    public IObservable<Transaction?> TransactionStagingLoadedStream => transactionStagingLoadedSubject.AsObservable();

    public void SetTransactionToTrack(Transaction transaction)
    {
        stagedTransaction = transaction;
        transaction.TransactionStateChangeStream.Where(state => state.IsFinalState).Take(1).Subscribe(_ => stagedTransaction = null);
    }

    public bool IsPaid(string id) => stagedTransaction is { TransactionItemData.Price.Currency: Currency.real, TransactionState: TransactionToClaimState } paid
        && paid.TransactionItemData.Id == id;

    public TransactionStagingData CreateSaveTransactionStaging() => new(
        stagedTransaction is { TransactionItemData.Price.Currency: Currency.real, TransactionState.RequiresUserInput: true }
            ? new StagedTransactionData(stagedTransaction)
            : null);

    /// <summary>Everybody who hands out what was bought has to listen by now.</summary>
    public void LoadTransactionStaging(TransactionStagingData? data)
    {
        var staged = data?.StagedTransaction;
        if (staged is not null && staged is not { Price.Currency: Currency.real, TransactionState.RequiresUserInput: true })
        {
            ErrorReporting.ReportException("Transaction Error", "The staged transaction is of no kind that can go on.");
            staged = null;
        }
        transactionStagingLoadedSubject.OnNext(staged is null ? null : new Transaction(staged.GetTransactionItemData(), staged.TransactionState!));
    }
}

/// <summary>The names are part of the save format.</summary>
public sealed class TransactionStagingData(StagedTransactionData? stagedTransaction)
{
    public readonly StagedTransactionData? StagedTransaction = stagedTransaction;
}

/// <summary>The names and the order of the fields are part of the save format.</summary>
public sealed class StagedTransactionData(ITransaction transaction)
{
    public readonly string? Id = transaction.TransactionItemData.Id;
    public readonly SimplifiedPrice? Price = new(transaction.TransactionItemData.Price.Id, transaction.TransactionItemData.Price.Currency);
    public readonly string? ItemName = transaction.TransactionItemData.ItemName;
    public readonly string? SpritePath = transaction.TransactionItemData.ItemSpritePath;
    public readonly TransactionSource TransactionSource = transaction.TransactionItemData.TransactionSource;
    public readonly ITransactionState? TransactionState = transaction.TransactionState;

    public TransactionItemData GetTransactionItemData() => new TransactionItemData(Price!, ItemName ?? "", SpritePath ?? "", TransactionSource);
}
