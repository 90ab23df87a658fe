using Sizzlecrest.Economy.Purchases;

namespace Sizzlecrest.Economy.Prices;

/// <summary>Brings prices from the shop to whoever shows them, for as long as their scene is there.</summary>
public interface IPriceFetcher
{
    /// <summary>Calls back at once with what is known, and again with every change.</summary>
    void FetchPrice(string storeId, Action<string> fetchCompletion);

    /// <inheritdoc cref="FetchPrice"/>
    void FetchPriceData(string storeId, Action<StorePriceData> fetchCompletion);
}

public sealed class PriceFetcher(IInAppPurchaser inAppPurchaser) : IPriceFetcher, IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public void FetchPrice(string storeId, Action<string> fetchCompletion) =>
        FetchPriceData(storeId, price => fetchCompletion(price.PriceString));

    public void FetchPriceData(string storeId, Action<StorePriceData> fetchCompletion) =>
        inAppPurchaser.GetPriceDataForProduct(storeId).Subscribe(fetchCompletion).AddToDisposeBag(disposeBag);

    public void Dispose() => disposeBag.ClearDisposables();
}
