using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>Coins rain down and are gone; the loss counts from the start.</summary>
public sealed class CoinsLostEffect : Component
{
    private const float LabelEndHeight = -900;
    private readonly PriceFormatter priceFormatter = new();

    public FloatingAmount ValueLabel { get; set; } = null!;

    public Particles LostCoinsParticleEffect { get; set; } = null!;

    public void SpawnCoinsRain(Vector2 startingPoint, Modifier modifier)
    {
        ValueLabel.Show("-" + priceFormatter.FormatHudIncome(modifier.ValueWithBonus), startingPoint, LabelEndHeight);
        LostCoinsParticleEffect.Owner.Position = startingPoint;
        LostCoinsParticleEffect.Play();
        modifier.StartUsingModifier();
    }
}
