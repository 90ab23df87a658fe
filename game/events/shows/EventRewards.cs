using System.Numerics;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Events.Shows;

/// <summary>Shows what an event pays: coins burst out of its place, a star flies off.</summary>
public sealed class EventRewards : EventEffectsSpawner
{
    /// <summary>For what has no place of its own in the restaurant: the chef's face shows what he thinks of it.</summary>
    private static readonly Vector2 BesideTheChef = new(-216, -60);

    public required InGameEvent Event { get; init; }

    /// <summary>The effects of the main scene, with a line for each event that pays.</summary>
    public static SceneObject Build()
    {
        var effects = EffectTemplates.RewardEffects();
        InvestmentLostEffect.Build().SetParent(effects);
        var cloche = effects.Add<OpenCloche>();
        effects.Require<EffectsManager>().EffectsSpawners =
        [
            Add(effects, InGameEvent.SpecialOrder, () => BesideTheChef),
            Add(effects, InGameEvent.Missions, () => BesideTheChef),
            Add(effects, InGameEvent.ServingPlatter, () => cloche.Place, coinsWorthASwell: 150),
            Add(effects, InGameEvent.Phone, () => Phone.Phone.RewardsPlace),
            Add(effects, InGameEvent.WhatsCooking, () => BesideTheChef, coinsWorthASwell: 300),
        ];
        return effects;
    }

    public override bool DoesWorkForEvent(InGameEvent inGameEvent) => inGameEvent == Event;

    /// <param name="effects">Where the effects are.</param>
    /// <param name="inGameEvent">The event that pays.</param>
    /// <param name="place">Where its rewards come from.</param>
    /// <param name="coinsWorthASwell">Seconds of income from which the HUD's coin swells.</param>
    private static EventRewards Add(SceneObject effects, InGameEvent inGameEvent, Func<Vector2> place, double coinsWorthASwell = 0)
    {
        var made = new SceneObject($"{inGameEvent}Rewards");
        made.SetParent(effects);
        var balance = new HudTarget(HudTarget.Coins);
        return made.Attach(new EventRewards
        {
            Event = inGameEvent,
            EffectSpawners =
            [
                Show(ModifierType.ChangeCoins, reward => Effect<AddCoinsBurstEffect>().SpawnCoinsBurst(place(), reward, shouldResizeHudIcon: true)),
                Show(ModifierType.BoilingCoins, reward => Effect<BoilingCoinsBurstEffect>().SpawnCoinsBurst(place(), reward, reward.Value >= coinsWorthASwell)),
                Show(ModifierType.StarsReward, reward => Effect<StarsBurstEffect>().SpawnStar(place(), reward, shouldResizeHudIcon: true)),
                Show(ModifierType.BankStatement, loss => Effect<CoinsLostEffect>().SpawnCoinsRain(balance.PositionIn(made.Scene!.Stage), loss), isOnlyForLosses: true),
                Show(ModifierType.InvestmentLoss, loss => Effect<InvestmentLostEffect>().SpawnEffect((BestInvestmentLossModifier)loss)),
            ],
        });

        RewardEffect Show(ModifierType kind, Action<Modifier> show, bool isOnlyForLosses = false) =>
            made.Attach(new RewardEffect { Kind = kind, Show = show, IsOnlyForLosses = isOnlyForLosses });

        T Effect<T>() where T : Component => effects.GetInChildren<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name}.");
    }

    private sealed class OpenCloche : Component
    {
        private IServingPlatterManager servingPlatterManager = null!;

        public Vector2 Place => servingPlatterManager.CurrentPlatterPosition;

        public void ConstructWithInjection(IServingPlatterManager servingPlatterManager) => this.servingPlatterManager = servingPlatterManager;
    }

    private sealed class RewardEffect : EffectSpawner
    {
        public required ModifierType Kind { get; init; }

        public required Action<Modifier> Show { get; init; }

        public bool IsOnlyForLosses { get; init; }

        public override bool DoesWorkForModifier(Modifier modifier) => modifier.ModifierType == Kind && (modifier.IsNegative || !IsOnlyForLosses);

        public override void TriggerEffect(Modifier modifier) => Show(modifier);
    }
}
