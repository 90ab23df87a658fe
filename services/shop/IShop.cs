namespace Sizzlecrest.Services.Shop;

/// <summary>The platform's shop, which sells for real money. A real one is a class that does this.</summary>
public interface IShop
{
    /// <summary>Connects with everything that the game sells. It answers later, each time that it is asked.</summary>
    void Initialize(IReadOnlyDictionary<string, ProductType> products, IShopListener listener);

    /// <summary>The product as the shop shows it, or null when it has none of that id.</summary>
    ShopProduct? GetProductWithId(string productId);

    /// <summary>Asks the player to pay. The listener hears how it ended.</summary>
    void InitiatePurchase(string productId);

    /// <summary>The game has kept what was paid for. Until then it comes again with each connection.</summary>
    void Confirm(ShopPurchase purchase);

    /// <summary>Delivers once more what was bought for good, then says whether that worked.</summary>
    void RestoreTransactions(Action<bool> onAnswer);
}

/// <summary>Hears what the shop has to say, on the game's own thread.</summary>
public interface IShopListener
{
    void OnInitialized();

    void OnInitializeFailed(string reason);

    /// <summary>Something was paid for: just now, or in a run that ended too early. The listener confirms it, now or later.</summary>
    void ProcessPurchase(ShopPurchase purchase);

    /// <summary>The player changed their mind, or the payment was refused.</summary>
    void OnPurchaseFailed(string productId, string reason);
}

public enum ProductType
{
    /// <summary>Can be bought again and again.</summary>
    Consumable = 0,

    /// <summary>Is bought once, and belongs to the player from then on.</summary>
    NonConsumable = 1,

    Subscription = 2,
}

/// <param name="Id">The same in the shop and in the rules.</param>
/// <param name="Title">What the shop calls it.</param>
/// <param name="LocalizedPriceString">The price as the player reads it.</param>
/// <param name="LocalizedPrice">The same price as a number.</param>
/// <param name="IsoCurrencyCode">Three letters.</param>
/// <param name="AvailableToPurchase">Whether it can be bought now.</param>
public sealed record ShopProduct(
    string Id, string Title, string LocalizedPriceString, decimal LocalizedPrice, string IsoCurrencyCode, bool AvailableToPurchase = true);

public sealed record ShopPurchase(ShopProduct Product, string TransactionId);
