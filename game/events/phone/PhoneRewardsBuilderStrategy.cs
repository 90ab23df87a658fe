/*
 * Supplies the rewards for phone calls: it answers for InGameEvent.Phone alone and draws each
 * reward from a fixed table.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Events.Phone;

/// <summary>What callers offer.</summary>
public sealed class PhoneRewardsBuilderStrategy(IModifiersFactory modifiersFactory) : IModifiersBuilderStrategy
{
    /// <summary>
    /// The second number of each row is its share in the draw. They add up to 75 + 20 + 4 + 1 =
    /// 100, so each reads as a percentage; changing one shifts the chances of the others.
    /// </summary>
    private readonly RewardTable table = new(modifiersFactory,
    [
        new(RewardRows.BoilingCoins(180), 75),
        new(RewardRows.CutValue(50, MultiplicationSource.Phone), 20),
        new(RewardRows.Stars(1), 4),
        new(RewardRows.Stars(2), 1),
    ]);

    public bool DoesMatchEvent(InGameEvent inGameEvent) => inGameEvent == InGameEvent.Phone;

    public Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData) => table.Draw();
}
