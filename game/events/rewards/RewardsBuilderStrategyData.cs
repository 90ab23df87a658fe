using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Rewards;

/// <summary>Asks for one draw. An event whose chances depend on its own state asks with a record of its own.</summary>
public class RewardsBuilderStrategyData(InGameEvent inGameEvent)
{
    public InGameEvent InGameEvent { get; } = inGameEvent;
}

/// <summary>One row of a reward table.</summary>
/// <param name="ModifierData">What the reward is made from, anew for every draw.</param>
/// <param name="ChanceOnDraw">How likely it is beside the other rows; they need not add up to anything.</param>
public sealed record DrawableModifier(ModifierSaveLoadData ModifierData, float ChanceOnDraw);

/// <summary>Knows the rewards of one event.</summary>
public interface IModifiersBuilderStrategy
{
    /// <summary>A new reward, which nobody has been given yet.</summary>
    Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData);

    bool DoesMatchEvent(InGameEvent inGameEvent);
}
