using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Knows what there has to be in each purse, from all that was told since the first day.</summary>
internal sealed class Books
{
    private readonly Dictionary<Country, double> coins = [];
    private double stars;

    /// <summary>Without those that were bought for money.</summary>
    public double StarsEarned { get; private set; }

    /// <summary>Nothing came or went that nobody has told of.</summary>
    public void Check(TestGame game) => Check(game, game.Get<ITravelAgency>().CurrentCountry);

    /// <param name="game">Where it is told.</param>
    /// <param name="country">Whose purse it is.</param>
    public void Check(TestGame game, Country country)
    {
        var bank = game.Get<IBank>();
        // Numbers of this size keep 15 digits.
        var tolerance = 1e-10 * (coins.GetValueOrDefault(country) + game.Reports.Resources.Sum(told => told.Amount));
        Assert.Equal(coins.GetValueOrDefault(country) + game.Reports.Told(Currency.coins), bank.Coins, tolerance);
        Assert.Equal(stars + game.Reports.Told(Currency.stars), bank.Stars, 1e-9);
        (coins[country], stars) = (bank.Coins, bank.Stars);
        StarsEarned += game.Reports.Resources.OfType<AddResourceAnalyticsEvent>()
            .Where(told => told.CurrencyName == nameof(Currency.stars) && !told.ItemId.StartsWith("store_")).Sum(told => told.Amount);
        game.Reports.Events.Clear();
    }

    /// <summary>A restored restaurant begins with an empty purse.</summary>
    public void Empty(Country country) => coins[country] = 0;
}
