/*
 * Checks the view models behind the menu cells of the chefery and the investments: their texts,
 * states and streams. A test opens a restaurant with chosen coins and stars, takes a cell,
 * subscribes to its streams and then changes the bank or buys through the cell. Lists and counters
 * filled by the subscriptions show what was sent and how often, so superfluous updates fail a test
 * as well as missing ones. Texts are compared with their sprite tags, character by character.
 */
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Idle.Investments.Cells.InvestmentPurchaseWithStarsButtonState;
using static Sizzlecrest.Idle.Investments.Cells.OfflineLockHandlerViewState;
using static Sizzlecrest.Idle.Investments.Cells.OfflineMaxedHandlerViewState;

namespace Sizzlecrest.Tests.Idle;

public sealed class MenuCellsTests : IDisposable
{
    private const string UpArrow = "<voffset=1><size=40><sprite name=online_arrow_up> <sprite name=coin></size></voffset>";
    private const string OfflineArrow = "<voffset=1><size=40><sprite name=offline_arrow_up></size></voffset>";
    private readonly TestRestaurant restaurant = new();

    /// <summary>
    /// An error report fails the test even if its own checks have passed.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(restaurant.Reports.Errors);
        restaurant.Dispose();
    }

    [Fact]
    public void The_chefery_cell_tells_what_a_level_costs_and_brings()
    {
        restaurant.Open(coins: 8);
        var cell = restaurant.CheferyCell();
        var (updates, progress) = (0, 0f);
        cell.CheferyUpdateStream.Subscribe(_ => updates++);
        cell.ProgressStream.Subscribe(value => progress = value);
        // 8 of 400 coins would be .02, but the bar shows .04, its least value; after the upgrade
        // an empty bank gives .04 too.
        Assert.Equal(
            ("1", "<sprite name=coin> 1.00 / chop", "BUY <sprite name=coin> 400", $"{UpArrow} 2.00 / chop", .04f),
            (cell.LevelText, cell.EarningsText, cell.CostText, cell.NextLevelText, progress));

        // Fills the 8 coins up to exactly the 400 that the level costs.
        restaurant.Bank.AddCoins(392);
        Assert.Equal(1, progress);
        cell.TryToUpgrade();
        Assert.Equal(("2", "<sprite name=coin> 2.00 / chop", .04f, 2), (cell.LevelText, cell.EarningsText, progress, updates));
        Assert.Equal(["Audio/SFXSmall/purchase_coins", "Audio/SFXMedium/chefery_level_up"], restaurant.Audio.Effects);

        // A multiplier of .5 adds half, 2.00 to 3.00, and must send just one more update.
        restaurant.Multipliers.AddMultiplier(new(.5, MultiplicationSource.Animal, MultiplicationTarget.OnlineIncomeAndCutValue, MultiplicatorType.Permanent));
        Assert.Equal(("<sprite name=coin> 3.00 / chop", 3), (cell.EarningsText, updates));
    }

    [Fact]
    public void At_the_last_level_nothing_is_for_sale()
    {
        restaurant.Open(coins: 1e30);
        var cell = restaurant.CheferyCell();
        // The coins have to suffice for all levels: an upgrade that cannot be paid changes
        // nothing, and the loop would not end.
        while (!restaurant.Chefery.CheferyLevelMaxed)
            cell.TryToUpgrade();
        var coins = restaurant.Bank.Coins;
        // One attempt beyond the last level, which must not take coins.
        cell.TryToUpgrade();
        Assert.Equal(("Max", true, coins), (cell.LevelText, cell.IsMaxed, restaurant.Bank.Coins));
    }

    [Fact]
    public void An_investment_cell_follows_the_coins_and_the_units()
    {
        restaurant.Open(coins: 20, stars: 9);
        var cell = restaurant.InvestmentCells()[0];
        var (affordable, owned, locks) = (new List<bool>(), new List<bool>(), new List<OfflineLockHandlerViewState>());
        cell.CanPurchaseOnlineInvestmentStream.Subscribe(affordable.Add);
        cell.InvestmentPossessionStream.Subscribe(owned.Add);
        cell.OfflineLockStateStream.Subscribe(locks.Add);
        Assert.Equal(("Espresso Machine", "0", "<sprite name=coin> 0 / s", "BUY <sprite name=coin> 30", $"{UpArrow} 0.9 / s"), (
            cell.InvestmentName, cell.OnlinePart.CountText, cell.OnlinePart.IncomeText, cell.OnlinePart.CostText, cell.OnlinePart.NextLevelText));
        Assert.Equal(NoOfflineInvestments, cell.OfflinePart.ButtonState);

        // Coins grow from 20 to 40 in steps of 4 and pass the price of 30 at the third step, with
        // 32. The stream may tell this once, not at each step.
        for (var i = 0; i < 5; i++)
            restaurant.Bank.AddCoins(4);
        Assert.Equal([false, true], affordable);
        cell.OnlinePart.Buy();
        Assert.Equal(("1", "<sprite name=coin> 0.9 / s"), (cell.OnlinePart.CountText, cell.OnlinePart.IncomeText));
        // Takes the unit away without a sale, so possession and lock must follow the count and not
        // the purchase.
        restaurant.Investments.ChangeInvestmentOnlineCount(0, -1);
        Assert.Equal([false, true, false], affordable);
        Assert.Equal([false, true, false], owned);
        Assert.Equal([NoOnlineHasOffline, HasOnlineHasOffline, NoOnlineHasOffline], locks);
    }

    [Fact]
    public void Offline_levels_are_sold_until_they_are_complete()
    {
        restaurant.Open(coins: 30, stars: 9);
        var cell = restaurant.InvestmentCells()[0];
        cell.OnlinePart.Buy();
        Assert.Equal(("1", "45%, 25 min", "BUY <sprite name=star> 1", $"{OfflineArrow} 50%, 50 min", HasOfflineInvestmentsButNoMaxed), (
            cell.OfflinePart.LevelText, cell.OfflinePart.IncomeText, cell.OfflinePart.CostText, cell.OfflinePart.NextLevelText, cell.OfflinePart.ButtonState));
        // Two calls more than there are levels to buy: 9 stars become 5, so the surplus calls cost
        // nothing.
        for (var i = 0; i < 6; i++)
            cell.OfflinePart.Buy();
        Assert.Equal((5, "Max", "KEEP IT", "Maxed", HasMaxedOfflineInvestments, MaxedNoConstant), (
            restaurant.Bank.Stars, cell.OfflinePart.LevelText, cell.OfflinePart.CostText, cell.OfflinePart.NextLevelText, cell.OfflinePart.ButtonState,
            cell.OfflinePart.MaxedState));
        // The levels stay complete; only the state of the maxed part tells whether they are kept.
        restaurant.Investments.EnableConstantOfflineInvestments();
        Assert.Equal(MaxedHasConstant, cell.OfflinePart.MaxedState);
    }

    [Fact]
    public void Pointing_at_a_cell_scrolls_to_it_and_leaves_the_selection()
    {
        restaurant.Open();
        var cell = restaurant.InvestmentCells()[3];
        var focused = 0;
        cell.WantsFocusStream.Subscribe(_ => focused++);
        restaurant.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Investments, 3);
        // Exactly one signal, so subscribing alone must not send any, and the cell is not made
        // active by it.
        Assert.Equal((1, false), (focused, cell.IsActive));
    }
}
