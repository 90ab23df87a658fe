/*
 * Checks how rewards are shown and how they are paid out. CofRewardDataTranslator turns a list of
 * them into rows of text, CofRewardGiver applies the same list to the bank, the investments, the
 * modifiers and the puzzles, and CofPuzzlesDataSource keeps the pieces. Each test works on an
 * opened restaurant of its own, because xUnit creates the class anew for every test.
 */
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Fortune;

public sealed class CofRewardsTests : IDisposable
{
    private readonly TestRestaurant restaurant = new TestRestaurant().Open();

    public void Dispose() => restaurant.Dispose();

    [Fact]
    public void Like_rewards_share_a_row()
    {
        CofRewardData[] rewards =
        [
            new() { type = "boiling_coins", multiplier = 2 }, new() { type = "pet_puzzle", pet_id = 2, count = 1 }, new() { type = "cockroach" },
            new() { type = "investment_income", multiplier = 3, duration = 120 }, new() { type = "city_puzzle", city_id = 2, count = 2 },
            new() { type = "boiling_coins", multiplier = 1500 }, new() { type = "pet_puzzle", pet_id = 2, count = 2 },
            new() { type = "investment_income", multiplier = 5, duration = 3600 }, new() { type = "investment_income", multiplier = 3, duration = 120 }, new() { type = "investment", investment_id = 1, count = 3 },
            // Rules of tomorrow.
            new() { type = "investment", investment_id = 99, count = 1 }, new() { type = "pet_puzzle", pet_id = 77, count = 1 },
        ];
        var rows = restaurant.Get<CofRewardDataTranslator>().GetBonusItemsWithRewards(rewards);
        // Amounts of one kind add up, and rows stand in the order of each kind's first reward. 2 +
        // 1500 seconds of income show as 25m, and 120 + 120 seconds at x3 as 4m, while x5 keeps
        // its own row. Pet 2 and city 2 are not joined. The cockroach has no row, and unknown ids
        // get one without a name.
        Assert.Equal(
            """
            Other 25m: 25 minutes of income
            Puzzle 3: x3 Unicorn (puzzle)
            Other x3 4m: x3 income for 4m
            Puzzle 2: x2 Unicorn (puzzle)
            Other x5 1h 0m: x5 income for 1h 0m
            Investment 3: x3 Herb Garden
            Investment 1: x1
            Puzzle 1: x1 (puzzle)
            """,
            string.Join('\n', rows.Select(row => $"{row.ItemType} {row.ValueString}: {row.Description}")));

        var boosts = new List<Modifier>();
        restaurant.Get<IModifiersManager>().ModifierAddStream.Where(modifier => modifier.Duration > 0).Subscribe(boosts.Add);
        restaurant.Get<CofRewardGiver>().CollectRewards(rewards);
        // The restaurant shows how long they last, beside their picture.
        Assert.All(boosts, boost => Assert.NotNull(boost.IconSprite()));
        Assert.NotEmpty(boosts);
        // The coins are 2 + 1500 seconds at one coin each. The 5 pieces are 1 + 2 from the pet and
        // 2 from the city, which feed the same puzzle. The unknown ids in the list must not throw.
        Assert.Equal((1502, 5, 3), (
            restaurant.Bank.Coins, restaurant.Get<CofPuzzlesDataSource>().Puzzles[1].UnlockedPuzzleElementsCount, restaurant.Investments.GetOnlineInvestmentsCount(1)));
    }

    [Fact]
    public void The_worth_of_a_second_counts_on_no_boost()
    {
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 10);
        var translator = restaurant.Get<CofRewardDataTranslator>();
        var worth = translator.WorthOfSecond;
        restaurant.Get<CofRewardGiver>().CollectRewards([new() { type = "investment_income", multiplier = 3, duration = 120 }]);
        // 27 is the base income of 9 times 3. This proves that the boost works, so the unchanged
        // worth below can't come from a boost that was never applied.
        Assert.Equal(27, restaurant.Investments.RealOnlineInvestmentsIncome, 6);
        Assert.StartsWith("9 ", worth);
        Assert.Equal(worth, translator.WorthOfSecond);
    }

    [Fact]
    public void A_puzzle_is_finished_with_its_last_piece()
    {
        var puzzles = restaurant.Get<CofPuzzlesDataSource>();
        var puzzle = puzzles.Puzzles[0];
        var told = new List<bool>();
        puzzle.Completed.Subscribe(told.Add);
        for (var i = 0; i < 44; i++)
            puzzle.UnlockPuzzle();
        // Subscribing delivers the present state, so one false is there, and 44 of 45 pieces add
        // nothing to it.
        Assert.Equal([false], told);
        // More than are missing.
        restaurant.Get<CofRewardGiver>().CollectRewards([new() { type = "pet_puzzle", pet_id = 1, count = 7 }]);
        // Seven pieces meet a single gap: the count stops at 45, and true is told once.
        Assert.Equal([false, true], told);
        Assert.Equal((45, true), (puzzle.UnlockedPuzzleElementsCount, puzzle.IsCompleted));
        Assert.Equal("Cof/Puzzles/fruit_dragon_1_0", puzzle.GetPuzzleElementAtIndex(5).SpritePath);

        // One that came with a new version begins empty: no piece at all would be a finished one.
        var saved = puzzles.SavePuzzlesData();
        puzzles.Load(new([.. saved.Puzzles.Take(1)]));
        Assert.Equal([45, .. Enumerable.Repeat(0, 8)], puzzles.Puzzles.Select(one => one.UnlockedPuzzleElementsCount));
        Assert.Single(puzzles.Puzzles, one => one.IsCompleted);
        // Nor is one finished before the save is read.
        Assert.DoesNotContain(new CofPuzzlesDataSource(restaurant.Get<IResourcesLoader>()).Puzzles, one => one.IsCompleted);
    }
}
