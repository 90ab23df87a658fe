using Sizzlecrest.Services.Shop;
using Money = Sizzlecrest.Core.Common.Currency;

namespace Sizzlecrest.Economy.Prices;

/// <summary>A price as the rules write it, whatever it is paid in.</summary>
public sealed class PriceData
{
    public string Id = "";

    /// <summary>The name of a <see cref="Money"/>.</summary>
    public string Currency = "";

    /// <summary>Whatever lacks it isn't for sale, rather than free.</summary>
    public double Amount = double.NaN;

    /// <summary>What the shops call it, for real money.</summary>
    public InAppProductCollectionData? InAppCollectionData;

    /// <param name="priceFetcher">Only needed for real money.</param>
    /// <param name="platformSourcing">Only needed for real money.</param>
    public BasePrice GetPrice(IPriceFetcher? priceFetcher = null, IPlatformSourcing? platformSourcing = null)
    {
        var currency = Named<Money>(Currency);
        // A negative one would pay the player. The shop has its own.
        if (currency != Money.real && Amount is not (>= 0 and < double.PositiveInfinity))
            throw new ArgumentException($"{Amount} is no price.");
        return currency switch
        {
            Money.coins or Money.stars or Money.time => new InGamePrice(Id, currency, Amount),
            Money.real when priceFetcher is null || platformSourcing is null =>
                throw new ArgumentNullException(null, "PriceFetcher or PlatformSourcing is null when you try to create price from data!"),
            Money.real => new InAppPrice(InAppCollectionData?.GetInAppProducts() ?? [], priceFetcher, platformSourcing),
            _ => throw new ArgumentException($"There is not price object that handles {currency} currency type!"),
        };
    }

    /// <summary>Takes names as they are written in code, and no numbers.</summary>
    internal static T Named<T>(string name) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : throw new ArgumentException($"'{name}' is no {typeof(T).Name}.");
}

/// <summary>One product, with an entry for each platform.</summary>
public sealed class InAppProductCollectionData
{
    public List<InAppProductData> InAppProductsData = [];

    public IReadOnlyList<InAppProduct> GetInAppProducts() => [.. InAppProductsData.Select(data =>
        new InAppProduct(data.Id, PriceData.Named<ProductType>(data.ProductType), PriceData.Named<Platform>(data.Platform)))];
}

public sealed class InAppProductData
{
    public string Id = "";
    public string ProductType = "";
    public string Platform = "";
}

/// <summary>A price for each country, by the country's name.</summary>
public sealed class PriceDataCollection
{
    public Dictionary<string, PriceData> PricesData = [];

    public BasePrice GetPrice(Country country, IPriceFetcher? priceFetcher = null, IPlatformSourcing? platformSourcing = null) =>
        PricesData[country.ToString()].GetPrice(priceFetcher, platformSourcing);
}
