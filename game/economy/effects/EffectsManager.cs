using System.Collections;
using System.Numerics;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Restaurant;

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

    /// <summary>Until the last coin or star of a reward is there.</summary>
    private const float SecondsToLand = 1.3f;
    private readonly Subject<Unit> coinsLandingSubject = new();
    private RewardSounds sounds = null!;
    private Occupancy restaurant = null!;
    private Routine? landing;
    private int flyingCoins;

    public IReadOnlyList<EventEffectsSpawner> EffectsSpawners { get; set; } = [];

    public CoinSpray? Coins { get; set; }

    public double CoinsInTheAir { get; private set; }

    public IObservable<Unit> CoinsLandingStream => coinsLandingSubject.AsObservable();

    public void ConstructWithInjection(IAudioManager audioManager, Occupancy restaurant) => (sounds, this.restaurant) = (new(audioManager), restaurant);

    public void BindModifierEffectsSpawner(Modifier modifier, InGameEvent inGameEvent)
    {
        sounds.Play(modifier, inGameEvent);
        var effects = EffectsSpawners.FirstOrDefault(spawner => spawner.DoesWorkForEvent(inGameEvent));
        if (effects?.EffectSpawners.FirstOrDefault(spawner => spawner.DoesWorkForModifier(modifier)) is { } fitting)
        {
            fitting.TriggerEffect(modifier);
            KeepInSight();
            return;
        }
        // A boost is seen as long as it runs.
        if (effects is not null && modifier.Duration == 0)
            ErrorReporting.ReportException("Reward paid unseen", $"Nothing shows {modifier.ModifierType} for {inGameEvent}.");
        modifier.StartUsingModifier();
    }

    public void ShowCollectedCoins(double amount, Vector2? start = null)
    {
        sounds.PlayCoins();
        if (Coins is null)
            return;
        flyingCoins += CollectedCoins;
        CoinsInTheAir += amount;
        KeepInSight();
        Coins.Launch(start ?? Stage.Screen.MainCamera?.Owner.Position ?? Vector2.Zero, CollectedCoins, shouldResizeHudIcon: true, () =>
        {
            // The last one takes the roundings along.
            CoinsInTheAir = --flyingCoins == 0 ? 0 : CoinsInTheAir - amount / CollectedCoins;
            coinsLandingSubject.OnNext(Unit.Default);
        });
    }

    private void KeepInSight()
    {
        landing?.Stop();
        landing = StartRoutine(Land());
    }

    private IEnumerator Land()
    {
        restaurant.Set(Occupant.Prize, true);
        yield return Wait.Seconds(SecondsToLand);
        restaurant.Set(Occupant.Prize, false);
    }
}

/// <summary>The effects of one event's rewards.</summary>
public abstract class EventEffectsSpawner : Component
{
    public IReadOnlyList<EffectSpawner> EffectSpawners { get; set; } = [];

    public abstract bool DoesWorkForEvent(InGameEvent inGameEvent);
}

/// <summary>One kind of effect: it starts the reward, or pays it in parts, when what it shows arrives.</summary>
public abstract class EffectSpawner : Component
{
    public abstract bool DoesWorkForModifier(Modifier modifier);

    public abstract void TriggerEffect(Modifier modifier);
}
