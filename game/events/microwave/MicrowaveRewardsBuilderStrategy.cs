using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Events.Microwave;

/// <summary>Asks for what comes out of the microwave.</summary>
public sealed class MicrowaveRewardsBuilderStrategyData(InGameEvent inGameEvent, MicrowaveSpinType spinType) : RewardsBuilderStrategyData(inGameEvent)
{
    public MicrowaveSpinType SpinType { get; } = spinType;
}

/// <summary>Gilded spins pay stars; the free one and the chef's share a table.</summary>
public sealed class MicrowaveRewardsBuilderStrategy(IModifiersFactory modifiersFactory, MicrowaveData rules) : IModifiersBuilderStrategy
{
    private readonly RewardTable freeTable = new(modifiersFactory, ReadRows(rules, MicrowaveSpinType.Free,
        reward => RewardRows.Named(reward.RewardType, reward.Value, MultiplicationSource.Microwave, reward.IconPath)));

    private readonly RewardTable gildedTable = new(modifiersFactory, ReadRows(rules, MicrowaveSpinType.Gilded,
        reward => RewardRows.Stars(checked((int)reward.Value), reward.IconPath)));

    public bool DoesMatchEvent(InGameEvent inGameEvent) => inGameEvent == InGameEvent.Microwave;

    public Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData) =>
        (((MicrowaveRewardsBuilderStrategyData)strategyData).SpinType == MicrowaveSpinType.Gilded ? gildedTable : freeTable).Draw();

    private static List<DrawableModifier> ReadRows(MicrowaveData rules, MicrowaveSpinType type, Func<MicrowaveRewardData, ModifierSaveLoadData> make)
    {
        var rewards = rules.SpinsData.Find(spin => spin.SpinType == type.ToString())?.RewardsData ?? [];
        return RewardTable.ReadRows(rewards.Zip(rules.Odds), row => new(make(row.First), row.Second));
    }
}
