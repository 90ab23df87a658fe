using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Prices;

/// <summary>What the shop of one platform sells.</summary>
public sealed record InAppProduct(string Id, ProductType ProductType, Platform Platform);

/// <summary>Real money. Its id is the product's in the shop of this platform.</summary>
public sealed class InAppPrice(InAppProduct product, IPriceFetcher priceFetcher) : BasePrice(product.Id, Currency.real)
{
    public InAppPrice(IReadOnlyList<InAppProduct> products, IPriceFetcher priceFetcher, IPlatformSourcing platformSourcing)
        : this(
            products.FirstOrDefault(product => product.Platform == platformSourcing.Platform)
                ?? throw new ArgumentException($"Nothing of '{products.FirstOrDefault()?.Id}' is sold on {platformSourcing.Platform}."),
            priceFetcher)
    {
    }

    public InAppProduct Product { get; } = product;

    /// <summary>Calls back now, and again whenever the shop has another answer.</summary>
    public override void GetDescription(Action<string> onDescription) => priceFetcher.FetchPrice(Id, onDescription);

    /// <inheritdoc cref="GetDescription"/>
    public void GetStorePriceData(Action<StorePriceData> onData) => priceFetcher.FetchPriceData(Id, onData);
}
