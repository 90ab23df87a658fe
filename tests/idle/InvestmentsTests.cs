/*
 * Checks the investments from purchase to payout: prices, levels bought with stars, income while
 * playing and away, and saves read against other tables. A test opens a restaurant with given
 * coins and stars, buys through Investments, and lets time pass with Run or Leave. Where a save
 * matters, a second restaurant gets the record before it is opened, since opening is what starts
 * the game from it. InvestmentsManager saves, loads, stops and resumes; Investments offers the
 * same state for buying and reading.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class InvestmentsTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();

    private IInvestmentsDataSource Investments => restaurant.Investments;

    public void Dispose() => restaurant.Dispose();

    [Fact]
    public void Units_get_dearer_by_less_and_less_and_lost_ones_cheaper_again()
    {
        restaurant.Open(coins: 1e6);
        var first = Investments.GetBaseOnlineInvestmentPrice(0).Amount;
        var factors = new List<double>();
        for (var i = 0; i < 20; i++)
        {
            var before = Investments.GetOnlineInvestmentPrice(0).Amount;
            Investments.BuyOnlineInvestment(0);
            factors.Add(Math.Round(Investments.GetOnlineInvestmentPrice(0).Amount / before, 6));
        }
        // The price factor begins at 1.3 and shrinks by .0125 with each unit: 1.3, 1.2875, 1.275
        // and so on.
        Assert.Equal([1.3, 1.2875, 1.275], factors.Take(3));
        // The 18th purchase gives 1.3 - 17 * .0125 = 1.0875. The 19th would give 1.075, but the
        // factor doesn't fall below 1.08.
        Assert.Equal([1.0875, 1.08, 1.08], factors.TakeLast(3));
        Assert.Equal((20, 20 * .9), (Investments.GetOnlineInvestmentsCount(0), Investments.RealOnlineInvestmentsIncome));

        Investments.ChangeInvestmentOnlineCount(1, 1);
        Investments.ChangeInvestmentOnlineCount(1, -1);
        // Buying multiplies 240 by 1.3; losing the unit divides by the factor one step higher, 1.3
        // + .0125. The price therefore ends near 237.71 and not at 240 again.
        Assert.Equal(240 * 1.3 / 1.3125, Investments.GetOnlineInvestmentPrice(1).Amount, 9);

        restaurant.ProgressReset.ResetProgress();
        Assert.Equal((first, 0, 0), (Investments.GetOnlineInvestmentPrice(0).Amount, Investments.GetOnlineInvestmentsCount(0), Investments.RealOnlineInvestmentsIncome));
    }

    [Fact]
    public void A_purchase_changes_only_its_own_investment()
    {
        restaurant.Open(coins: 1e12, stars: 1);
        var purchases = new List<int>();
        using var subscription = Investments.OnlinePurchaseStream.Subscribe(purchases.Add);
        foreach (var id in new[] { 10, 1, 3 })
            Investments.BuyOnlineInvestment(id);
        Assert.Equal([10, 1, 3], purchases);
        Assert.Equal([1, 3, 10], Investments.GetBoughtInvestmentIds());
        // The best one is the highest number owned, and the best one not owned is 11, although 0
        // and 2 are missing as well.
        Assert.Equal((10, 11), (Investments.BestInvestmentID, Investments.BestNotOwnedInvestmentID));

        // Investment 0 has no unit yet, so its offline level can't be raised: the star stays and
        // the level remains at 1. Investment 1 is owned, so the same call takes the star and leads
        // to level 2.
        Investments.BuyOfflineInvestment(0);
        Assert.Equal(1, restaurant.Bank.Stars);
        Investments.BuyOfflineInvestment(1);
        Assert.Equal((0, 2, 1), (restaurant.Bank.Stars, Investments.GetOfflineInvestmentCountReal(1), Investments.GetOfflineInvestmentCountReal(0)));
    }

    [Fact]
    public void Who_fails_at_one_purchase_is_named_and_costs_none()
    {
        restaurant.Open(coins: 1e6);
        restaurant.Stage.FaultHandler = new FaultReporting().Report;
        var heard = 0;
        Investments.OnlinePurchaseStream.Subscribe(_ =>
        {
            // Fails at the first purchase only. The purchase stands all the same and the
            // subscription survives, so this listener hears the other three as well.
            if (++heard == 1)
                throw new InvalidOperationException("no remark");
        });
        for (var purchase = 1; purchase <= 4; purchase++)
        {
            Investments.BuyOnlineInvestment(0);
            Assert.Equal((purchase, purchase), (Investments.GetOnlineInvestmentsCount(0), heard));
        }
        // The report names the class and method in which the failing listener was written, and
        // appears once for four purchases.
        Assert.Equal([$"Unhandled fault: {nameof(InvestmentsTests)}.{nameof(Who_fails_at_one_purchase_is_named_and_costs_none)}: no remark"], restaurant.Reports.Errors);
    }

    [Fact]
    public void Offline_levels_count_up_to_five_and_to_twenty_in_the_best_restaurant()
    {
        restaurant.Open(coins: 1e6, stars: 1000);
        Investments.BuyOnlineInvestment(0);
        // Levels begin at 1, so four of the ten tries succeed and the rest change nothing. Level 1
        // yields 45 %, and the four further levels bring it to 65 %, .05 for each.
        for (var i = 0; i < 10; i++)
            Investments.BuyOfflineInvestment(0);
        Assert.Equal((5, true, 1, .65), (
            Investments.GetOfflineInvestmentCountReal(0), Investments.OfflineInvestmentMaxed(0),
            Investments.GetOfflineInvestmentPrice(0).Amount, Math.Round(Investments.GetOfflineInvestmentIncomePercentageBonus(0), 6)));

        while (!restaurant.Chefery.CheferyLevelMaxed)
            restaurant.Chefery.UpgradeCheferyLevel();
        // With the chefery at its highest level a step costs 4 stars instead of 1 and the limit
        // rises to 20, so fifteen of the next thirty tries succeed.
        Assert.Equal(4, Investments.GetOfflineInvestmentPrice(0).Amount);
        for (var i = 0; i < 30; i++)
            Investments.BuyOfflineInvestment(0);
        Assert.Equal((20, 20), (Investments.GetOfflineInvestmentCountReal(0), Investments.GetOfflineInvestmentsCountLevelDependent(0)));

        Investments.EnableConstantOfflineInvestments();
        restaurant.ProgressReset.ResetProgress();
        // Once constant levels are enabled, a reset keeps the 20 that were bought, but the count
        // that depends on the chefery's level falls back to 5.
        Assert.Equal((20, 5), (Investments.GetOfflineInvestmentCountReal(0), Investments.GetOfflineInvestmentsCountLevelDependent(0)));
    }

    [Fact]
    public void Income_flows_with_every_step_unless_something_stops_it()
    {
        restaurant.Open(coins: 30);
        Investments.BuyOnlineInvestment(0);
        restaurant.Run(10);
        // The first unit took all 30 coins, so these 9 are ten seconds at .9.
        Assert.Equal(9, restaurant.Bank.Coins, 1e-5);

        restaurant.InvestmentsManager.StopInvestmentsIncome();
        restaurant.InvestmentsManager.StopInvestmentsIncome();
        // Stops are counted: after two of them one resume isn't enough, and the next ten seconds
        // bring nothing.
        restaurant.InvestmentsManager.ResumeInvestmentsIncome();
        restaurant.Run(10);
        restaurant.InvestmentsManager.ResumeInvestmentsIncome();
        // One resume more than there were stops; the income simply flows again.
        restaurant.InvestmentsManager.ResumeInvestmentsIncome();
        Assert.Equal(9, restaurant.Bank.Coins, 1e-5);
        restaurant.Multipliers.AddMultiplier(new(3, MultiplicationSource.Phone, MultiplicationTarget.InvestmentsOnline, MultiplicatorType.Periodical));
        restaurant.Run(10);
        // Ten seconds at .9 * 3 add 27 to the 9.
        Assert.Equal(36, restaurant.Bank.Coins, 1e-5);
        Assert.Empty(restaurant.Reports.Errors);
    }

    /// <summary>
    /// Time away is paid for 1500 seconds at most, and a clock set back pays nothing instead of
    /// taking coins.
    /// </summary>
    [Theory]
    [InlineData(600, 600)]
    [InlineData(-600, 0)]
    [InlineData(6000, 1500)]
    public void Time_away_pays_the_same_after_a_pause_and_after_a_start(double seconds, double paidSeconds)
    {
        // 0.9 a second, of which 45 % offline; the restoration's bonus and the double paycheck count once each.
        var expected = paidSeconds * .9 * .45 * 1.2 * 2;
        var offered = new List<double>();
        restaurant.Open(coins: 30, laterFeatures: () => AddBonuses(restaurant));
        Investments.BuyOnlineInvestment(0);
        var saved = restaurant.InvestmentsManager.SaveInvestmentsData();
        var saveDate = restaurant.InternalTimer.CurrentDateTime;
        Investments.OfflineIncomeStream.Subscribe(offered.Add);
        restaurant.Leave(seconds);
        // An absence of no length must not offer anything that replaces the sum before it. Without
        // any offer LastOrDefault gives 0, which is what the negative case expects.
        restaurant.Leave(0);
        Assert.Equal(expected, offered.LastOrDefault(), 1e-3);

        offered.Clear();
        using var again = new TestRestaurant();
        again.InvestmentsManager.LoadInvestmentsData(saved);
        // Moves the save back by the time away, so that this start has to find the same absence
        // that Leave produced above. Negative seconds put the save into the future.
        again.Clock.LoadCountryTimeData(new(0, saveDate.AddSeconds(-seconds)));
        again.Investments.OfflineIncomeStream.Subscribe(offered.Add);
        again.Open(laterFeatures: () => AddBonuses(again));
        Assert.Equal(expected, offered.LastOrDefault(), 1e-3);

        static void AddBonuses(TestRestaurant to)
        {
            to.Multipliers.AddMultiplier(new(.2, MultiplicationSource.Restoration, MultiplicationTarget.OnlineIncomeAndCutValue, MultiplicatorType.Permanent));
            to.Multipliers.AddMultiplier(new(2, MultiplicationSource.KitchenUp, MultiplicationTarget.AllIncome, MultiplicatorType.Permanent));
        }
    }

    [Fact]
    public void A_short_record_leaves_the_rest_as_in_a_new_game()
    {
        // The lists hold one entry each, so investment 0 comes from the record with 7 units, a
        // price of 500 and level 2. Investment 1 lies beyond their end and starts with its price
        // from the table, no units and level 1.
        restaurant.InvestmentsManager.LoadInvestmentsData(new([7], [100], [500], [2], 5, [], true));
        restaurant.Open();
        Assert.Equal((7, 500, 2), (Investments.GetOnlineInvestmentsCount(0), Investments.GetOnlineInvestmentPrice(0).Amount, Investments.GetOfflineInvestmentCountReal(0)));
        Assert.Equal((0, 240, 1), (Investments.GetOnlineInvestmentsCount(1), Investments.GetOnlineInvestmentPrice(1).Amount, Investments.GetOfflineInvestmentCountReal(1)));
        Assert.True(Investments.ConstantOfflineInvestmentsPurchased);
    }

    [Theory]
    [InlineData("italy", 770)]
    [InlineData("usa", 768)]
    [InlineData("china", 748)]
    public void Every_country_has_its_tables_names_and_pictures(string country, double priceOfThirdLevel)
    {
        using var there = new TestRestaurant(new TravelData { start_country = country });
        var missing = new List<string>();
        there.Stage.Assets = new(Assets.FindFolder());
        // Listens before Open, so pictures missed during the opening are caught too.
        there.Stage.Assets.Missing += missing.Add;
        there.Open();
        there.Chefery.UpgradeCheferyLevel();
        // The upgrade above leads to level 2, so the price now shown is the one for level 3.
        Assert.Equal(priceOfThirdLevel, there.Chefery.CheferyUpgradePrice);
        for (var id = 0; id < there.Investments.InvestmentsCount; id++)
        {
            Assert.NotEmpty(there.Investments.GetInvestmentName(id));
            Assert.NotNull(there.Investments.GetInvestmentIcon(id));
        }
        // Saves know them by their numbers: there may be more, but not fewer.
        Assert.InRange(there.Investments.InvestmentsCount, 25, int.MaxValue);
        Assert.Empty(missing);
        Assert.Empty(there.Reports.Errors);
    }

    [Fact]
    public void A_row_at_the_end_of_the_table_changes_nothing_for_those_before_it()
    {
        restaurant.Open(coins: 1e30);
        var next = Investments.InvestmentsCount;
        for (var id = 0; id < next; id++)
            Investments.BuyOnlineInvestment(id);
        // The longer table replaces the reader for the whole second restaurant; the record loaded
        // next is one entry shorter than it.
        using var later = new TestRestaurant(replace: bind => bind.New<LongerTable>());
        later.InvestmentsManager.LoadInvestmentsData(restaurant.InvestmentsManager.SaveInvestmentsData());
        later.Get<AchievementManager>().LoadCountryAchievementProgress(restaurant.Get<AchievementManager>().SaveCountryAchievementProgress());
        later.Open(coins: 1e30);
        Assert.Equal((next, next + 1), (later.Investments.BoughtInvestmentsCount, later.Investments.InvestmentsCount));

        later.Investments.BuyOnlineInvestment(next);
        Assert.Equal((next, 1), (later.Investments.BestInvestmentID, later.Investments.GetOnlineInvestmentsCount(next)));
        // The achievement's progress comes from the loaded record, and buying the added row raises
        // it by one. It isn't limited to the length of the old table.
        Assert.Equal(next + 1, later.Get<AchievementManager>().AllAchievements.OfType<InvestmentEveryAchievement>().First().CurrentValue);
        Assert.Empty(later.Reports.Errors);
    }

    /// <summary>
    /// Wraps the real reader and appends one row to the text before it is parsed. As the numbers
    /// follow the order of the rows, the new one gets the next free number and the earlier ones
    /// keep theirs.
    /// </summary>
    private sealed class LongerTable(InvestmentsCsvReader reader) : IInvestmentsCsvReader
    {
        public List<Investment> ReadCsv(string stringFromCsv, InvestmentsSaveLoadDataV1? investmentsSaveLoadData) =>
            reader.ReadCsv(stringFromCsv + "\nINVESTMENTS/ITALY/OLIVE_FARM#Investments/Italy/olive_farm#1#1e24#0.05#1500#1", investmentsSaveLoadData);
    }
}
