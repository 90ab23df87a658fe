/*
 * Splits a reward over a burst of 30 coins and shows its whole amount in a floating label.
 * SpawnCoinsBurst launches the coins; each landing calls Credit, which the subclasses implement by
 * handing a modifier for one part to the modifiers manager. ConstructWithInjection has to run
 * first, because a coin that fails to launch is credited at once, within SpawnCoinsBurst itself.
 */
using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Events;

namespace Sizzlecrest.Ui.Effects;

/// <summary>Coins burst out and fly to the HUD. The reward is paid in equal parts, one as each coin lands.</summary>
public abstract class CoinsBurstEffect : Component
{
    private const int NumberOfCoinsToSpawn = 30;
    private const float SprayRadius = 50;
    private const float LabelEndHeight = 150;
    private const float ShortestFlight = .8f;
    private const float LongestFlight = 1.2f;
    private readonly PriceFormatter priceFormatter = new();
    private readonly HudTarget target = new(Constants.HudCoinTag);

    public FloatingAmount ValueLabel { get; set; } = null!;

    public Picture CoinSprite { get; set; } = null!;

    protected IModifiersManager ModifiersManager { get; private set; } = null!;

    protected IModifiersFactory ModifiersFactory { get; private set; } = null!;

    public void ConstructWithInjection(IModifiersManager modifiersManager, IModifiersFactory modifiersFactory) =>
        (ModifiersManager, ModifiersFactory) = (modifiersManager, modifiersFactory);

    public void SpawnCoinsBurst(Vector2 startingPoint, Modifier modifier, bool shouldResizeHudIcon)
    {
        ValueLabel.Show("+" + priceFormatter.FormatHudIncome(modifier.ValueWithBonus), startingPoint, LabelEndHeight);
        // Read once, so the whole burst shares one goal. This lookup also finds the icon that
        // Resize swells later; without it Resize would do nothing.
        var end = target.PositionIn(Stage);
        for (var i = 0; i < NumberOfCoinsToSpawn; i++)
        {
            // A random .5 gives a flight of 1 second. The spread makes the coins, and with them
            // the payments, arrive one after another.
            var duration = float.Lerp(ShortestFlight, LongestFlight, Stage.Random.NextSingle());
            // A coin that can't fly pays all the same.
            if (CoinFlight.Launch(Owner.Require<ObjectPooler>(), 0, CoinSprite, Spray(startingPoint, end), 0, Land, duration) is null)
                Credit(modifier, NumberOfCoinsToSpawn);
        }

        void Land()
        {
            Credit(modifier, NumberOfCoinsToSpawn);
            if (shouldResizeHudIcon)
                target.Resize();
        }
    }

    /// <summary>Pays one of the equal parts.</summary>
    protected abstract void Credit(Modifier reward, int parts);

    private Vector2[] Spray(Vector2 start, Vector2 end)
    {
        // The square root spreads the coins evenly over the disc instead of crowding its middle: a
        // random .25 gives radius 25, so a quarter of them lie within half the radius, which is a
        // quarter of the area.
        var (sin, cos) = MathF.SinCos(Stage.Random.NextSingle() * MathF.Tau);
        return [start, start, start + new Vector2(cos, sin) * (SprayRadius * MathF.Sqrt(Stage.Random.NextSingle())), end, end];
    }
}

/// <summary>For coins that are worth some seconds of income.</summary>
public sealed class BoilingCoinsBurstEffect : CoinsBurstEffect
{
    protected override void Credit(Modifier reward, int parts)
    {
        var saved = reward.Save();
        // Only the value is divided. The multiplier goes over whole, since it applies to each
        // part: a value of 60 becomes 30 parts of 2, each with the full bonus.
        var part = ModifiersFactory.CreateBoilingCoinsModifier(new(
            saved.Name, saved.NameWithValues, saved.Description, saved.IconPath,
            saved.Value / parts, saved.BonusMultiplier, saved.ModifierType, saved.IsNegative));
        ModifiersManager.AddModifier(part, InGameEvent.None, startModifierInManager: true);
    }
}

/// <summary>For a fixed number of coins.</summary>
public sealed class AddCoinsBurstEffect : CoinsBurstEffect
{
    protected override void Credit(Modifier reward, int parts) => ModifiersManager.AddModifier(
        ModifiersFactory.CreateCoinsChangeModifier(reward.Value / parts), InGameEvent.SpecialOrder, startModifierInManager: true);
}
