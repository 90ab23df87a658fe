using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

/// <summary>Comes five times a day for six minutes, taps, and buys whatever pays itself back first.</summary>
public sealed class WeekTests
{
    private const int VisitsPerDay = 5;
    private const int VisitSeconds = 6 * 60;
    private const int TapsPerSecond = 5;

    // What platters and other events would bring.
    private const int StarsPerVisit = 3;

    private static readonly (int Investments, int CheferyLevel)[] Evenings = [(12, 35), (17, 47), (19, 56), (22, 62), (23, 68), (25, 74)];

    [Theory(Explicit = true)]
    [InlineData("italy")]
    [InlineData("usa")]
    [InlineData("china")]
    public void Short_visits_lead_as_far_in_every_country(string country)
    {
        using var restaurant = new TestRestaurant(new TravelData { start_country = country });
        restaurant.Open();
        var cheferyCell = restaurant.CheferyCell();
        for (var day = 1; day <= Evenings.Length; day++)
        {
            for (var visit = 1; visit <= VisitsPerDay; visit++)
            {
                var income = restaurant.Investments.RealOnlineInvestmentsIncome;
                Play(restaurant, cheferyCell);
                Assert.InRange(restaurant.Investments.RealOnlineInvestmentsIncome, income, double.MaxValue);
                Assert.InRange(restaurant.Bank.Coins, 0, double.MaxValue);
                restaurant.Popups.CloseAllActivePopups(null);
                restaurant.Leave(TimeSpan.FromHours(visit < VisitsPerDay ? 3 : 11).TotalSeconds);
                restaurant.Popups.CloseAllActivePopups(null);
            }
            var (investments, cheferyLevel) = Evenings[day - 1];
            Pace.AssertNear(investments, restaurant.Investments.BoughtInvestmentsCount, $"investments after day {day}");
            Pace.AssertNear(cheferyLevel, restaurant.Chefery.CheferyLevel, $"chefery level after day {day}");
        }
        Assert.Empty(restaurant.Reports.Errors);
    }

    private static void Play(TestRestaurant restaurant, CheferyCellViewModel cheferyCell)
    {
        for (var second = 0; second < VisitSeconds; second++)
        {
            restaurant.Bank.AddReportedCoins(TapsPerSecond * restaurant.Chefery.CoinsPerTapWithAllMultipliers, AnalyticsTags.Tap);
            restaurant.Run(1, frame: .25);
            while (BuyBest(restaurant, cheferyCell)) { }
        }
        for (var star = 0; star < StarsPerVisit; star++)
        {
            restaurant.Bank.AddReportedStars(1, "platter");
            restaurant.Investments.BuyOfflineInvestment(restaurant.Investments.BestInvestmentID);
        }
    }

    /// <summary>Buys what is paid and earned back soonest; if that is still too dear, the player saves up for it.</summary>
    private static bool BuyBest(TestRestaurant restaurant, CheferyCellViewModel cheferyCell)
    {
        var (investments, chefery, coins) = (restaurant.Investments, restaurant.Chefery, restaurant.Bank.Coins);
        var income = investments.RealOnlineInvestmentsIncome + TapsPerSecond * chefery.CoinsPerTapWithAllMultipliers;
        var best = Enumerable.Range(0, investments.InvestmentsCount)
            .Select(id => new Offer(
                investments.GetOnlineInvestmentPrice(id).Amount, investments.GetOnlineIncomePerOneInvestment(id), () => investments.BuyOnlineInvestment(id)))
            .Append(new(
                chefery.CheferyUpgradePrice, TapsPerSecond * (chefery.CoinsPerTapOnNextLevel - chefery.CoinsPerTapWithOnlyConstantMultipliers), cheferyCell.TryToUpgrade))
            .MinBy(offer => Math.Max(0, offer.Price - coins) / income + offer.Price / offer.Gain)!;
        if (best.Price > coins)
            return false;
        best.Buy();
        return true;
    }

    /// <summary>What it costs in coins, and how many coins a second it brings.</summary>
    private sealed record Offer(double Price, double Gain, Action Buy);
}
