using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

/// <summary>Comes five times a day for six minutes, taps, and buys whatever pays itself back first.</summary>
public sealed class WeekTests
{
    private const int VisitsPerDay = 5;
    private const int VisitSeconds = 6 * 60;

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
        var shopper = new Shopper(restaurant.Investments, restaurant.Chefery, restaurant.Bank, restaurant.Transactions);
        for (var day = 1; day <= Evenings.Length; day++)
        {
            for (var visit = 1; visit <= VisitsPerDay; visit++)
            {
                var income = restaurant.Investments.RealOnlineInvestmentsIncome;
                Play(restaurant, shopper);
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

    private static void Play(TestRestaurant restaurant, Shopper shopper)
    {
        for (var second = 0; second < VisitSeconds; second++)
        {
            restaurant.Bank.AddReportedCoins(Shopper.TapsPerSecond * restaurant.Chefery.CoinsPerTapWithAllMultipliers, AnalyticsTags.Tap);
            restaurant.Run(1, frame: .25);
            shopper.SpendCoins();
        }
        for (var star = 0; star < StarsPerVisit; star++)
        {
            restaurant.Bank.AddReportedStars(1, "platter");
            shopper.SpendStars();
        }
    }
}
