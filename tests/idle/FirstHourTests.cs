using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class FirstHourTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private IReadOnlyList<InvestmentCellViewModel> investments = [];
    private CheferyCellViewModel chefery = null!;

    public void Dispose() => restaurant.Dispose();

    [Fact]
    public void The_first_hour_of_tapping_and_buying_what_is_cheapest_keeps_its_pace()
    {
        var expected = new (int Minute, int Investments, double CoinsPerSecond, int CheferyLevel)[]
        {
            (1, 1, 5.4, 1), (5, 2, 40, 2), (10, 2, 72, 4), (20, 3, 332, 6), (30, 4, 921, 7), (60, 5, 5400, 11),
        };
        restaurant.Open();
        restaurant.AddChef();
        chefery = restaurant.CheferyCell();
        investments = restaurant.InvestmentCells();
        var second = 0;
        foreach (var (minute, owned, coinsPerSecond, cheferyLevel) in expected)
        {
            for (; second < minute * 60; second++)
                PlayOneSecond();
            AssertNear(owned, restaurant.Investments.BoughtInvestmentsCount, $"investments after {minute} min");
            AssertNear(coinsPerSecond, restaurant.Investments.RealOnlineInvestmentsIncome, $"coins per second after {minute} min");
            AssertNear(cheferyLevel, restaurant.Chefery.CheferyLevel, $"chefery level after {minute} min");
        }
        Assert.Empty(restaurant.Reports.Errors);
    }

    private void PlayOneSecond()
    {
        for (var tap = 0; tap < 5; tap++)
        {
            restaurant.Tap(0, 0);
            restaurant.Run(.2, frame: .1);
            BuyCheapest();
        }
    }

    private void BuyCheapest()
    {
        var cheapest = investments.MinBy(cell => restaurant.Investments.GetOnlineInvestmentPrice(cell.ElementId).Amount)!;
        var price = restaurant.Investments.GetOnlineInvestmentPrice(cheapest.ElementId).Amount;
        if (Math.Min(price, restaurant.Chefery.CheferyUpgradePrice) > restaurant.Bank.Coins)
            return;
        if (price < restaurant.Chefery.CheferyUpgradePrice)
            cheapest.OnlinePart.Buy();
        else
            chefery.TryToUpgrade();
    }

    private static void AssertNear(double expected, double actual, string what) =>
        Assert.True(Math.Abs(actual - expected) <= expected / 3, $"{what}: {actual:0.#}, expected about {expected}");
}
