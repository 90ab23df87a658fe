using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Rewards;

public interface IModifiersBuilder
{
    /// <summary>Draws a reward without granting it: that is up to whoever asked.</summary>
    Modifier GetRandomModifierForEvent(RewardsBuilderStrategyData strategyData);
}

/// <summary>Draws every random reward of the game, with the first strategy that knows the event.</summary>
public sealed class ModifiersBuilder(IEnumerable<IModifiersBuilderStrategy> strategies) : IModifiersBuilder
{
    private readonly List<IModifiersBuilderStrategy> modifierBuilderStrategies = [.. strategies];

    public Modifier GetRandomModifierForEvent(RewardsBuilderStrategyData strategyData) =>
        (PickStrategyForEvent(strategyData.InGameEvent) ?? throw new ArgumentException($"Nobody draws rewards for {strategyData.InGameEvent}."))
        .GetRandomModifier(strategyData);

    public IModifiersBuilderStrategy? PickStrategyForEvent(InGameEvent inGameEvent) =>
        modifierBuilderStrategies.Find(strategy => strategy.DoesMatchEvent(inGameEvent));
}
