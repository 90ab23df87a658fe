/*
 * Pays in coins or stars. BankTransactionProcessor holds the shared course: match the price, ask
 * whether the bank can spend it, remove the amount, report it, and move the transaction on before
 * returning. The subclasses only tie a currency to the bank's methods for it. TransactionHandler
 * passes in a transaction that is already processing, the one state that accepts both to-claim and
 * to-fail.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Takes what one currency costs, and moves the transaction on at once or later.</summary>
public interface ITransactionProcessor
{
    bool DoesSupportCurrency(Currency currency);

    void ProcessTransaction(ITransaction transaction);
}

/// <summary>Pays from the bank.</summary>
public abstract class BankTransactionProcessor(Currency currency) : ITransactionProcessor
{
    public bool DoesSupportCurrency(Currency asked) => asked == currency;

    public void ProcessTransaction(ITransaction transaction)
    {
        if (transaction.TransactionItemData.Price is not InGamePrice price || price.Currency != currency)
            return;
        // A shortage ends here, with nothing removed and nothing reported as spent.
        if (!CanSpend(price))
        {
            transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.NotEnoughResource));
            return;
        }
        // If Remove throws, the finally block still reports and claims. The exception then reaches
        // TransactionHandler, which reports it but, finding the state past processing, doesn't
        // fail the purchase.
        try
        {
            Remove(price.Amount);
        }
        finally
        {
            // Whoever hears of the new balance may fail: it is paid all the same.
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new RemoveResourceAnalyticsEvent(
                currency, price.Amount, nameof(PrimaryAnalyticsResourceEventType.gameplay), transaction.TransactionItemData.Id));
            transaction.ChangeTransactionState(new TransactionToClaimState());
        }
    }

    protected abstract bool CanSpend(InGamePrice price);

    protected abstract void Remove(double amount);
}

public sealed class CoinsTransactionProcessor(IBank bank) : BankTransactionProcessor(Currency.coins)
{
    protected override bool CanSpend(InGamePrice price) => bank.CanSpendCoins(price);

    protected override void Remove(double amount) => bank.RemoveCoins(amount);
}

public sealed class StarsTransactionProcessor(IBank bank) : BankTransactionProcessor(Currency.stars)
{
    protected override bool CanSpend(InGamePrice price) => bank.CanSpendStars(price);

    protected override void Remove(double amount) => bank.RemoveStars(amount);
}
