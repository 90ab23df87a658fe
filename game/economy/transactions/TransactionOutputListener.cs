/*
 * Narrows the handler's shared outcomes to one id, then to success or failure. Past outcomes
 * aren't repeated, so subscribe before calling MakeTransaction: the purchase can end within that
 * call.
 */
namespace Sizzlecrest.Economy.Transactions;

/// <summary>The outcomes of one thing's purchases.</summary>
public static class TransactionOutputListener
{
    public static IObservable<ITransactionOutput> TransactionFinalized(ITransactionHandler handler, string id) =>
        handler.ResolvedTransactionsStream.Where(output => output.TransactionId == id);

    public static IObservable<ITransactionOutput> TransactionSucceed(ITransactionHandler handler, string id) =>
        TransactionFinalized(handler, id).Where(output => output.Succeed);

    public static IObservable<ITransactionOutput> TransactionFailed(ITransactionHandler handler, string id) =>
        TransactionFinalized(handler, id).Where(output => !output.Succeed);
}
