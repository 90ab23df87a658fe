using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class CheferyTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();

    private CheferyManager Chefery => restaurant.Chefery;

    public void Dispose() => restaurant.Dispose();

    private void Upgrade(int times)
    {
        for (var i = 0; i < times; i++)
            Chefery.UpgradeCheferyLevel();
    }

    [Fact]
    public void Each_level_adds_coins_per_tap_up_to_the_last()
    {
        restaurant.Open();
        var coins = new List<double>();
        for (var level = 1; level <= 12; level++)
        {
            coins.Add(Chefery.CoinsPerTapValue);
            var next = Chefery.CoinsPerTapOnNextLevel;
            Upgrade(1);
            Assert.Equal(next, Chefery.CoinsPerTapValue);
        }
        Assert.Equal([1, 2, 3, 9, 17, 25, 57, 105, 153, 345, 633, 921], coins);

        Upgrade(62);
        Assert.Equal((75, true), (Chefery.CheferyLevel, Chefery.CheferyLevelMaxed));
        Assert.Equal(2.02e19, Chefery.CoinsPerTapValue, 1e17);
        Upgrade(1);
        Assert.Equal(75, Chefery.CheferyLevel);
        Assert.True(double.IsFinite(Chefery.CheferyUpgradePrice) && double.IsFinite(Chefery.CoinsPerTapOnNextLevel));

        var saved = Chefery.Save();
        Assert.Equal((ulong.MaxValue, 76), (saved.CurrentCoinsPerTapValue, saved.CoinsPerTapGrowths.Count));
        using var again = new TestRestaurant();
        again.Chefery.LoadCheferyData(saved);
        again.Open();
        Assert.Equal(
            (Chefery.CheferyLevel, Chefery.CoinsPerTapValue, Chefery.CheferyUpgradePrice),
            (again.Chefery.CheferyLevel, again.Chefery.CoinsPerTapValue, again.Chefery.CheferyUpgradePrice));
    }

    [Theory]
    [InlineData("0;1.5;-1\n3;2;-1", new[] { 1.5, 1.5, 1.5, 2, 1.5, 1.5, 2 })]
    [InlineData("0;1.5;-1\r\n3;2;5\r\n", new[] { 1.5, 1.5, 1.5, 2, 1.5, 1.5, 1.5 })]
    [InlineData("0;1.5;-1\n3;2;5\n6;3;-1", new[] { 1.5, 1.5, 1.5, 2, 1.5, 1.5, 3 })]
    [InlineData("0;1.5;-1\n1;7;-1", new[] { 1.5, 7, 7, 1.5, 7, 1.5, 1.5 })]
    public void The_price_grows_by_the_factor_of_the_level(string table, double[] factors)
    {
        var source = new CheferyPriceFactorSource(CheferyPriceFactorsParser.Parse(table));
        Assert.Equal(factors, Enumerable.Range(0, factors.Length).Select(source.GetFactor));
    }

    [Fact]
    public void A_bought_level_is_told_and_costs_more()
    {
        restaurant.Get<RestorationManager>().LoadRestorationData(new(2));
        restaurant.Open(coins: 400);
        var levels = new List<int>();
        using var subscription = Chefery.CheferyLevelChangedStream.Subscribe(levels.Add);
        restaurant.Transactions.MakeTransaction(new TransactionItemData(
            new InGamePrice(CheferyManager.UpgradePriceId, Currency.coins, Chefery.CheferyUpgradePrice), "", "", TransactionSource.Menu));
        Assert.Equal((0, 770), (restaurant.Bank.Coins, Chefery.CheferyUpgradePrice));

        var progression = Assert.Single(restaurant.Reports.Events.OfType<ProgressionAnalyticsEvent>());
        Assert.Equal(("italy", 201), (progression.Country, progression.Score));
        Assert.Equal("GameLoop:CheferyLevelUpgrade:italy:2", Assert.Single(restaurant.Reports.Events.OfType<GameLoopCheferyLevelUpgradeAnalyticsEvent>()).EventName);

        restaurant.ProgressReset.ResetProgress();
        Assert.Equal([2, 1], levels);
        Assert.Equal((400, 1), (Chefery.CheferyUpgradePrice, Chefery.CoinsPerTapValue));
    }

    [Fact]
    public void A_chop_pays_with_running_boosts_and_the_menu_shows_it_without()
    {
        restaurant.Open();
        Upgrade(2);
        restaurant.Multipliers.AddMultiplier(new(.5, MultiplicationSource.Animal, MultiplicationTarget.OnlineIncomeAndCutValue, MultiplicatorType.Permanent));
        restaurant.Multipliers.AddMultiplier(new(4, MultiplicationSource.Cloche, MultiplicationTarget.CutValue, MultiplicatorType.Periodical));
        Assert.Equal(
            (18, 4.5, 13.5),
            (Chefery.CoinsPerTapWithAllMultipliers, Chefery.CoinsPerTapWithOnlyConstantMultipliers, Chefery.CoinsPerTapOnNextLevel));
    }

    [Fact]
    public void Travelling_unlocks_at_its_level_and_takes_the_player_along()
    {
        using var away = new TestRestaurant(new TravelData { start_country = "USA", unlock_at = 3 });
        var unlocked = 0;
        using var subscription = away.TravelAgency.TravelUnlockedStream.Subscribe(_ => unlocked++);
        away.Open();
        Assert.Equal((Country.usa, "USA", false), (away.TravelAgency.CurrentCountry, away.TravelAgency.CurrentCountryName, away.TravelAgency.TravelingUnlocked));
        for (var level = 1; level < 5; level++)
            away.Chefery.UpgradeCheferyLevel();
        Assert.Equal((true, 1), (away.TravelAgency.TravelingUnlocked, unlocked));

        away.TravelAgency.TravelToCountry(Country.china);
        Assert.Equal(Country.usa, away.TravelAgency.PreviousCountry);
        restaurant.TravelAgency.LoadTravelAgencyData(away.TravelAgency.SaveTravelAgencyData());
        restaurant.Open();
        var arrivals = new List<Country>();
        restaurant.TravelAgency.ArriveInNewCountryStream.Subscribe(arrivals.Add);
        restaurant.UnloadScene();
        restaurant.UnloadScene();
        Assert.Equal([Country.china], arrivals);
        Assert.Equal((Country.china, Country.china), (restaurant.TravelAgency.CurrentCountry, restaurant.TravelAgency.PreviousCountry));
        Assert.StartsWith("INVESTMENTS/CHINA/", restaurant.Investments.GetInvestmentTag(0));
    }
}
