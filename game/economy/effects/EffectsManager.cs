using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Economy.Effects;

public interface IEffectsManager
{
    /// <summary>Hands a reward to the effect that shows it, which starts it when it arrives; without one it starts now.</summary>
    void BindModifierEffectsSpawner(Modifier modifier, InGameEvent inGameEvent);

    /// <summary>Lets coins fly from the middle of the screen to the HUD. What they stand for has been paid.</summary>
    void ShowCollectedCoins();
}

/// <summary>Knows the effects of the scene; the first that fits shows the reward.</summary>
public sealed class EffectsManager : Component, IEffectsManager
{
    private const int CollectedCoins = 12;

    public IReadOnlyList<EventEffectsSpawner> EffectsSpawners { get; set; } = [];

    public CoinSpray? Coins { get; set; }

    public void BindModifierEffectsSpawner(Modifier modifier, InGameEvent inGameEvent)
    {
        if (EffectsSpawners.FirstOrDefault(spawner => spawner.DoesWorkForEvent(inGameEvent)) is { } fitting)
            fitting.BindModifierToEffect(modifier);
        else
            modifier.StartUsingModifier();
    }

    public void ShowCollectedCoins() =>
        Coins?.Launch(Stage.Screen.MainCamera?.Owner.Position ?? Vector2.Zero, CollectedCoins, shouldResizeHudIcon: true, onLanded: null);
}

/// <summary>The effects of one event's rewards.</summary>
public abstract class EventEffectsSpawner : Component
{
    public IReadOnlyList<EffectSpawner> EffectSpawners { get; set; } = [];

    public abstract bool DoesWorkForEvent(InGameEvent inGameEvent);

    public void BindModifierToEffect(Modifier modifier)
    {
        if (EffectSpawners.FirstOrDefault(spawner => spawner.DoesWorkForModifier(modifier)) is { } fitting)
            fitting.TriggerEffect(modifier);
        else
            modifier.StartUsingModifier();
    }
}

/// <summary>One kind of effect: it starts the reward, or pays it in parts, when what it shows arrives.</summary>
public abstract class EffectSpawner : Component
{
    public abstract bool DoesWorkForModifier(Modifier modifier);

    public abstract void TriggerEffect(Modifier modifier);
}
