using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>The game's only door to the platform's shop. It stays open for the whole run, whatever scene is played.</summary>
public interface IInAppPurchaser
{
    InAppPurchaserInitializationStatus InAppPurchaserInitializationStatus { get; }

    /// <summary>What came outside a purchase: from a run that ended too early, late, or given back by the shop.</summary>
    IObservable<ShopPurchase> ProductRestoredStream { get; }

    /// <summary>The shop is delivering once more what was bought long ago.</summary>
    bool IsRestoringPurchases { get; }

    /// <summary>Connects with all products that were declared so far. Without a network it waits for one.</summary>
    void InitializeStore();

    /// <summary>Declares something that the game sells. Its first type counts.</summary>
    void RegisterProduct(string productId, ProductType productType);

    /// <summary>The product's price now, then its changes.</summary>
    IObservable<StorePriceData> GetPriceDataForProduct(string productId);

    /// <summary>Buys one product, and one at a time. One of the two is called when that is over.</summary>
    /// <param name="productId">As the rules name it for this platform.</param>
    /// <param name="onSuccess">It was paid for.</param>
    /// <param name="onFailure">Nothing was paid for.</param>
    void BuyProductID(string productId, Action<ShopPurchase> onSuccess, Action onFailure);

    /// <summary>What was paid for is on the disk, so the shop may forget it. Otherwise it delivers it again.</summary>
    void Confirm(ShopPurchase purchase);

    bool IsProductAvailableToPurchase(string productId);

    /// <summary>Has the shop deliver once more what was bought for good, where the platform lets players ask for it.</summary>
    IObservable<bool> RestorePurchases();
}

public enum InAppPurchaserInitializationStatus
{
    /// <summary>The shop hasn't answered yet.</summary>
    Pending = 0,

    Initialized = 1,
    FailedToInitialize = 2,
}

/// <param name="PriceString">Ready to be shown.</param>
/// <param name="PriceValue">Missing as long as the shop hasn't told it.</param>
public sealed record StorePriceData(string PriceString, decimal? PriceValue)
{
    /// <summary>Before the shop has answered.</summary>
    public static readonly StorePriceData Empty = new("", null);

    /// <summary>The shop can't be reached, or doesn't have the product.</summary>
    public static readonly StorePriceData Unknown = new("N/A", null);
}
