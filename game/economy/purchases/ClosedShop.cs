using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>There is no shop that could be reached: no price is known, and every purchase fails without a charge.</summary>
public sealed class ClosedShop : IInAppPurchaser, IPriceFetcher, ITransactionProcessor
{
    public void RegisterProduct(string productId, ProductType productType) { }

    public void FetchPrice(string storeId, Action<string> fetchCompletion) => fetchCompletion("N/A");

    public bool DoesSupportCurrency(Currency currency) => currency == Currency.real;

    public void ProcessTransaction(ITransaction transaction) =>
        transaction.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
}
