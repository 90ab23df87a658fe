using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>What the pots hold: stars for beginners, anything afterwards.</summary>
public sealed class WhatsCookingRewardsBuilderStrategy(IModifiersFactory modifiersFactory, WhatsCookingData rules, ITutorialStateInfo? tutorial = null)
    : IModifiersBuilderStrategy
{
    /// <summary>Rules with a tiny step must not fill the memory.</summary>
    private const int MostValues = 100;

    private readonly RewardTable table = new(modifiersFactory, ReadRows(rules.modifiersData));
    private readonly RewardTable beginnersTable = new(modifiersFactory, [new(RewardRows.Stars(3), 1)]);

    public bool DoesMatchEvent(InGameEvent inGameEvent) => inGameEvent == InGameEvent.WhatsCooking;

    public Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData) =>
        (tutorial is { IsTutorialCompleted: false } ? beginnersTable : table).Draw();

    private static List<DrawableModifier> ReadRows(WhatsCookingModifiersData rules)
    {
        var (coins, income, stars, chops) = (rules.boilingCoinsData, rules.investmentIncomeData, rules.starsData, rules.cutValueData);
        return
        [
            .. Spread(coins.minMultiplier, coins.maxMultiplier, coins.multiplierStep, coins.chance, value => RewardRows.BoilingCoins(value)),
            .. Spread(income.minDuration, income.maxDuration, income.durationStep, income.chance,
                value => RewardRows.InvestmentsIncome(value, MultiplicationSource.WhatsCooking)),
            .. Spread(stars.minValue, stars.maxValue, stars.valueStep, stars.chance, value => RewardRows.Stars(value)),
            .. Spread(chops.multiplier, chops.multiplier, 1, chops.chance, value => RewardRows.CutValue(value, MultiplicationSource.WhatsCooking)),
        ];
    }

    /// <summary>A row for each value, which counts without its fraction; they share the chance.</summary>
    private static List<DrawableModifier> Spread(double least, double most, double step, double chance, Func<int, ModifierSaveLoadData> make)
    {
        if (least > most || double.IsNaN(least))
            return [];
        var count = (most - least) / step + 1;
        if (step <= 0 || count is not (> 0 and <= MostValues))
        {
            ErrorReporting.ReportException("Rewards left out", $"{least} to {most} in steps of {step} make no table.");
            return [];
        }
        // The largest one is among them, whatever a fraction loses in the division.
        var rows = Enumerable.Range(0, (int)(count + 1e-9));
        return RewardTable.ReadRows(rows, row => new(make(checked((int)(least + row * step))), (float)(chance / count)));
    }
}
