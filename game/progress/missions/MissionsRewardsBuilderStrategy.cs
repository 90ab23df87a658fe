using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Progress.Missions;

public sealed class MissionsRewardsBuilderStrategyData(bool drawForRestoreMission) : RewardsBuilderStrategyData(InGameEvent.Missions)
{
    public bool DrawForRestoreMission { get; } = drawForRestoreMission;
}

/// <summary>What missions pay. Whoever gives up a whole restaurant gets stars.</summary>
public sealed class MissionsRewardsBuilderStrategy(IModifiersFactory modifiersFactory) : IModifiersBuilderStrategy
{
    private readonly RewardTable table = new(modifiersFactory,
    [
        new(RewardRows.BoilingCoins(30), 65),
        new(RewardRows.BoilingCoins(150), 10),
        new(RewardRows.CutValue(30, MultiplicationSource.Mission), 17),
        new(RewardRows.CutValue(60, MultiplicationSource.Mission), 2),
        new(RewardRows.Stars(1), 4),
        new(RewardRows.Stars(2), 2),
    ]);

    private readonly RewardTable restoreTable = new(modifiersFactory, [new(RewardRows.Stars(3), 1), new(RewardRows.Stars(4), 1), new(RewardRows.Stars(5), 1)]);

    public bool DoesMatchEvent(InGameEvent inGameEvent) => inGameEvent == InGameEvent.Missions;

    public Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData) =>
        (strategyData is MissionsRewardsBuilderStrategyData { DrawForRestoreMission: true } ? restoreTable : table).Draw();
}
