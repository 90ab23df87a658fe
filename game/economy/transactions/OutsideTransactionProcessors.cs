/*
 * Settles the transactions that aren't paid from the bank: through the platform's shop, by an
 * advert, or for nothing when a purchase is restored. TransactionHandler has moved the transaction
 * to processing before it calls ProcessTransaction, and a processor answers by moving it to claim
 * or to fail. Shop and advert first ask for a connection and answer through callbacks, so the call
 * may return with the transaction still processing; the handler's queue waits for the answer.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Pays with real money, in the platform's shop.</summary>
public sealed class InAppTransactionProcessor(IInAppPurchaser inAppPurchaser, IReachability reachability, IGameSaving gameSaving) : ITransactionProcessor
{
    public bool DoesSupportCurrency(Currency currency) => currency == Currency.real;

    public void ProcessTransaction(ITransaction transaction)
    {
        if (transaction.TransactionItemData.Price.Currency != Currency.real)
            return;
        // The item's id, which is the price's, doubles as the product id in the shop.
        reachability.IsInternetReachable(
            () => inAppPurchaser.BuyProductID(
                transaction.TransactionItemData.Id,
                purchase => Take(transaction, purchase),
                () => transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail))),
            () => transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.NoInternetConnection)));
    }

    private void Take(ITransaction transaction, ShopPurchase purchase)
    {
        // Claiming comes first, so that the save below holds either the finished purchase or the
        // paid transaction still waiting in staging. The shop is told only in the save's callback:
        // confirmed earlier, a paid purchase could be lost if the game ended before it was saved.
        transaction.ChangeTransactionState(new TransactionToClaimState());
        gameSaving.Save(onKept: () =>
        {
            inAppPurchaser.Confirm(purchase);
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new BusinessAnalyticsEvent(transaction.TransactionItemData, purchase));
        });
    }
}

/// <summary>Pays by watching an advert.</summary>
public sealed class AdvertismentTransactionProcessor(IAdsManager adsManager, IReachability reachability) : ITransactionProcessor
{
    public bool DoesSupportCurrency(Currency currency) => currency == Currency.advertisment;

    public void ProcessTransaction(ITransaction transaction)
    {
        if (transaction.TransactionItemData.Price is not AdPrice price)
            return;
        // After a reward, the advert's completion finds the transaction past processing and does
        // nothing. Without that check it would ask for a to-fail state, which to-claim refuses
        // with an error report.
        reachability.IsInternetReachable(
            () => adsManager.Watch(price.Placement).Subscribe(
                _ => transaction.ChangeTransactionState(new TransactionToClaimState()),
                _ => Fail(TransactionFailReason.PurchaseFail),
                () =>
                {
                    // An advert that ends without a reward must not hold up the next purchase.
                    if (transaction.TransactionState is TransactionProcessingState)
                        Fail(TransactionFailReason.PurchaseFail);
                }),
            () => Fail(TransactionFailReason.NoInternetConnection));

        void Fail(TransactionFailReason reason) => transaction.ChangeTransactionState(new TransactionToFailState(reason));
    }
}

/// <summary>Takes nothing: it was paid for in an earlier run.</summary>
public sealed class RestoreTransactionProcessor : ITransactionProcessor
{
    public bool DoesSupportCurrency(Currency currency) => currency == Currency.restore;

    public void ProcessTransaction(ITransaction transaction) => transaction.ChangeTransactionState(new TransactionToClaimState());
}
