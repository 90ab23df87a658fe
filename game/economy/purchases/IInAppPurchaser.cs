using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>The game's only door to the platform's shop.</summary>
public interface IInAppPurchaser
{
    /// <summary>Declares something that the game sells. Its first type counts.</summary>
    void RegisterProduct(string productId, ProductType productType);
}
