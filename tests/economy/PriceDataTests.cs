using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Gallery;

namespace Sizzlecrest.Tests.Economy;

public sealed class PriceDataTests
{
    [Theory]
    [InlineData("coins", "coins 5")]
    [InlineData("time", "time 5")]
    [InlineData("real", "PriceFetcher or PlatformSourcing is null when you try to create price from data!")]
    [InlineData("restore", "There is not price object that handles restore currency type!")]
    [InlineData("Coins", "'Coins' is no Currency.")]
    [InlineData("0", "'0' is no Currency.")]
    public void The_rules_name_what_is_paid_in(string currency, string expected)
    {
        var data = new PriceData { Id = "thing", Currency = currency, Amount = 5 };
        string found;
        try
        {
            found = data.GetPrice() is InGamePrice price ? $"{price.Currency} {price.Amount}" : "";
        }
        catch (ArgumentException fault)
        {
            found = fault.Message;
        }
        Assert.Equal(expected, found);
    }

    [Fact]
    public void A_product_has_its_own_name_on_each_platform()
    {
        var data = new PriceData
        {
            Currency = nameof(Currency.real),
            InAppCollectionData = new()
            {
                InAppProductsData = [new() { Id = "apple", ProductType = "Consumable", Platform = "iOS" }, new() { Id = "robot", ProductType = "Consumable", Platform = "Android" }],
            },
        };
        Assert.Equal("robot", data.GetPrice(Nobody.As<IPriceFetcher>(), new PlatformSourcing()).Id);
    }
}
