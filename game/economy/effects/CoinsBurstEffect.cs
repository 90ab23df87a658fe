using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>Shows what is won, and pays it in equal parts: one as each of the coins lands on the HUD.</summary>
public abstract class CoinsBurstEffect : Component
{
    private const int NumberOfCoinsToSpawn = 30;
    private const float LabelEndHeight = 150;
    private readonly PriceFormatter priceFormatter = new();

    public FloatingAmount ValueLabel { get; set; } = null!;

    public CoinSpray Coins { get; set; } = null!;

    protected IModifiersManager ModifiersManager { get; private set; } = null!;

    protected IModifiersFactory ModifiersFactory { get; private set; } = null!;

    public void ConstructWithInjection(IModifiersManager modifiersManager, IModifiersFactory modifiersFactory) =>
        (ModifiersManager, ModifiersFactory) = (modifiersManager, modifiersFactory);

    public void SpawnCoinsBurst(Vector2 startingPoint, Modifier modifier, bool shouldResizeHudIcon)
    {
        ValueLabel.Show("+" + priceFormatter.FormatHudIncome(modifier.ValueWithBonus), startingPoint, LabelEndHeight);
        Coins.Launch(startingPoint, NumberOfCoinsToSpawn, shouldResizeHudIcon, () => Credit(modifier, NumberOfCoinsToSpawn));
    }

    /// <summary>Pays one of the equal parts.</summary>
    protected abstract void Credit(Modifier reward, int parts);
}

/// <summary>For coins that are worth some seconds of income.</summary>
public sealed class BoilingCoinsBurstEffect : CoinsBurstEffect
{
    protected override void Credit(Modifier reward, int parts) =>
        ModifiersManager.AddModifier(((BoilingCoinsModifier)reward).Part(parts), InGameEvent.None, startModifierInManager: true);
}

/// <summary>For a fixed number of coins.</summary>
public sealed class AddCoinsBurstEffect : CoinsBurstEffect
{
    protected override void Credit(Modifier reward, int parts) => ModifiersManager.AddModifier(
        ModifiersFactory.CreateCoinsChangeModifier(reward.Value / parts), InGameEvent.SpecialOrder, startModifierInManager: true);
}
