using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Economy.Effects;

public interface IEffectsManager
{
    /// <summary>Lets a reward be heard, and hands it to the effect that shows it, which starts it when it arrives; without one it starts now.</summary>
    void BindModifierEffectsSpawner(Modifier modifier, InGameEvent inGameEvent);

    /// <summary>The part of the balance that the player still sees fly: the HUD counts it when it lands.</summary>
    double CoinsInTheAir { get; }

    IObservable<Unit> CoinsLandingStream { get; }

    /// <summary>Lets coins fly to the HUD. Whoever calls this pays the amount at once.</summary>
    /// <param name="amount">What they stand for together.</param>
    /// <param name="start">Where they come from; the middle of the screen unless given.</param>
    void ShowCollectedCoins(double amount, Vector2? start = null);
}

/// <summary>Knows the effects of the scene; the first that fits shows the reward.</summary>
public sealed class EffectsManager : Component, IEffectsManager
{
    private const int CollectedCoins = 12;
    private readonly Subject<Unit> coinsLandingSubject = new();
    private RewardSounds sounds = null!;
    private int flyingCoins;

    public IReadOnlyList<EventEffectsSpawner> EffectsSpawners { get; set; } = [];

    public CoinSpray? Coins { get; set; }

    public double CoinsInTheAir { get; private set; }

    public IObservable<Unit> CoinsLandingStream => coinsLandingSubject.AsObservable();

    public void ConstructWithInjection(IAudioManager audioManager) => sounds = new(audioManager);

    public void BindModifierEffectsSpawner(Modifier modifier, InGameEvent inGameEvent)
    {
        sounds.Play(modifier, inGameEvent);
        if (EffectsSpawners.FirstOrDefault(spawner => spawner.DoesWorkForEvent(inGameEvent)) is { } fitting)
            fitting.BindModifierToEffect(modifier);
        else
            modifier.StartUsingModifier();
    }

    public void ShowCollectedCoins(double amount, Vector2? start = null)
    {
        sounds.PlayCoins();
        if (Coins is null)
            return;
        flyingCoins += CollectedCoins;
        CoinsInTheAir += amount;
        Coins.Launch(start ?? Stage.Screen.MainCamera?.Owner.Position ?? Vector2.Zero, CollectedCoins, shouldResizeHudIcon: true, () =>
        {
            // The last one takes the roundings along.
            CoinsInTheAir = --flyingCoins == 0 ? 0 : CoinsInTheAir - amount / CollectedCoins;
            coinsLandingSubject.OnNext(Unit.Default);
        });
    }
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
