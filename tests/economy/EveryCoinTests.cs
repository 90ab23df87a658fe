/*
 * Plays 1500 random turns per seed and keeps its own books beside the bank's. In each turn up to
 * three random actions are done, popups are closed and a little time runs; then the reported
 * changes are added to the last known balance and compared with the bank. A coin that moves
 * without a report, or a report without a coin, fails the turn in which it happens.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

/// <summary>Plays at random, from the poorest to the richest restaurant, and counts every coin and star.</summary>
public sealed class EveryCoinTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_happens_the_balance_is_a_number_and_every_change_is_told(int seed)
    {
        // One seeded source feeds each choice, so a failing seed can be played again; an added or
        // reordered draw changes the whole game that follows.
        var random = new Random(seed);
        restaurant.Open(coins: 100, stars: 10);
        restaurant.AddChef();
        var (coins, stars) = (restaurant.Bank.Coins, restaurant.Bank.Stars);
        for (var turn = 0; turn < 1500; turn++)
        {
            // Emptied before the actions, so that the sums below hold the changes of this turn
            // alone.
            restaurant.Reports.Events.Clear();
            for (var i = random.Next(4); i > 0; i--)
                DoSomething(random);
            restaurant.Popups.CloseAllActivePopups(null);
            restaurant.Run(.06);

            // Numbers of this size keep 15 digits: what is left of a fortune is off by a trillionth of it. Of less, each change leaves six decimals.
            var tolerance = 1e-12 * (coins + restaurant.Reports.Resources.Sum(told => told.Amount)) + 1e-6 * restaurant.Reports.Resources.Count();
            coins += restaurant.Reports.Told(Currency.coins);
            stars += restaurant.Reports.Told(Currency.stars);
            Assert.InRange(restaurant.Bank.Coins, 0, double.MaxValue);
            Assert.InRange(restaurant.Bank.Stars, 0, double.MaxValue);
            Assert.Equal(coins, restaurant.Bank.Coins, tolerance);
            Assert.Equal(stars, restaurant.Bank.Stars);
            // Coins go on from the bank's own number, so allowed rounding can't pile up over the
            // turns. Stars are compared exactly and need no such step.
            coins = restaurant.Bank.Coins;
        }
        Assert.Empty(restaurant.Reports.Errors);
        // The checks above would also pass if nothing ever happened; this makes sure that the
        // random play really spent money.
        Assert.True(restaurant.Chefery.CheferyLevel > 5 && restaurant.Investments.BoughtInvestmentsCount > 5, "hardly anything was bought");
    }

    private void DoSomething(Random random)
    {
        var investment = random.Next(restaurant.Investments.InvestmentsCount);
        switch (random.Next(9))
        {
            case 0:
                restaurant.Tap(0, 0);
                break;
            case 1:
                restaurant.Investments.BuyOnlineInvestment(investment);
                break;
            case 2:
                restaurant.Investments.BuyOfflineInvestment(investment);
                break;
            case 3:
                restaurant.Transactions.MakeTransaction(new TransactionItemData(
                    new InGamePrice(CheferyManager.UpgradePriceId, Currency.coins, restaurant.Chefery.CheferyUpgradePrice), "", "", TransactionSource.Menu));
                break;
            case 4:
                restaurant.Leave(random.Next(5000));
                break;
            case 5:
                // Draws from -2 to 2, so units are also taken away, even where there are none.
                restaurant.Investments.ChangeInvestmentOnlineCount(investment, random.Next(-2, 3));
                break;
            // Draws 6, 7 and 8 end here: a third of the actions add a modifier.
            default:
                AddModifier(random);
                break;
        }
    }

    private void AddModifier(Random random)
    {
        var isNegative = random.Next(3) == 0;
        ModifierSaveLoadData data = random.Next(5) switch
        {
            0 => Instant(ModifierType.BankStatement, random.NextDouble() * 1.5),
            1 => Instant(ModifierType.BoilingCoins, random.Next(1000)),
            2 => Instant(ModifierType.StarsReward, random.Next(9) / 2d),
            3 => Instant(ModifierType.InvestmentLoss, random.Next(3)),
            _ => new PeriodicalModifierSaveLoadData(
                "", "", "", "", isNegative ? 0 : random.Next(1, 5), 1, ModifierType.InvestmentsIncome, isNegative, 2, 2, MultiplicationSource.Cloche),
        };
        // Half of the modifiers are not started by the manager, so both ways of paying must be
        // reported.
        restaurant.Modifiers.AddModifier(restaurant.ModifiersFactory.CreateModifier(data)!, InGameEvent.None, random.Next(2) == 0);

        ModifierSaveLoadData Instant(ModifierType type, double value) => new("", "", "", "", value, random.Next(1, 3), type, isNegative);
    }
}
