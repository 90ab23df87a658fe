using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;

namespace Sizzlecrest.Economy.Deals;

public static class PackComparison
{
    /// <summary>
    /// How many percent more stars the second pack brings for the same money. Nothing while a price is unknown, or for packs
    /// that are free or empty.
    /// </summary>
    public static decimal? PercentMore(StoreProductModel basePack, StorePriceData? basePrice, StoreProductModel pack, StorePriceData? price) =>
        basePrice?.PriceValue is > 0 and var baseValue && price?.PriceValue is > 0 and var value && basePack.StarsAmount > 0 && pack.StarsAmount > 0
            ? Math.Round((baseValue / (decimal)basePack.StarsAmount / (value / (decimal)pack.StarsAmount) - 1) * 100, MidpointRounding.ToEven)
            : null;
}
