using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>The game's only door to the platform's shop. It stays open for the whole run, whatever scene is played.</summary>
public interface IInAppPurchaser
{
    InAppPurchaserInitializationStatus InAppPurchaserInitializationStatus { get; }

    /// <summary>What came outside a purchase: from a run that ended too early, late, or given back by the shop.</summary>
    IObservable<Delivery> ProductRestoredStream { get; }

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
    /// <param name="onSuccess">Tells whether what was bought is on the disk. Otherwise the shop doesn't forget it.</param>
    /// <param name="onFailure">Nothing was paid for.</param>
    void BuyProductID(string productId, Func<ShopPurchase, bool> onSuccess, Action onFailure);

    bool IsProductAvailableToPurchase(string productId);

    /// <summary>Has the shop deliver once more what was bought for good, where the platform lets players ask for it.</summary>
    IObservable<bool> RestorePurchases();
}

/// <summary>Something that came outside a purchase.</summary>
public sealed record Delivery(ShopPurchase Purchase)
{
    /// <summary>Set by whoever has taken it, once it is on the disk. Otherwise the shop delivers it again.</summary>
    public bool IsSaved { get; set; }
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
