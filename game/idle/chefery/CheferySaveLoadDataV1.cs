namespace Sizzlecrest.Idle.Chefery;

/// <summary>The chefery of one country. The names are part of the save format.</summary>
public sealed class CheferySaveLoadDataV1(
    int cheferyLevel,
    ulong currentCoinsPerTapValue,
    List<ulong> coinsPerTapGrowths,
    double upgradePrice,
    double priceGrowth)
{
    private readonly int cheferyLevel = cheferyLevel;
    private readonly ulong currentCoinsPerTapValue = currentCoinsPerTapValue;
    private readonly List<ulong> coinsPerTapGrowths = coinsPerTapGrowths;
    private readonly double upgradePrice = upgradePrice;
    private readonly double priceGrowth = priceGrowth;

    /// <summary>Counted from 0.</summary>
    public int CheferyLevel => cheferyLevel;

    public ulong CurrentCoinsPerTapValue => currentCoinsPerTapValue;

    public IReadOnlyList<ulong> CoinsPerTapGrowths => coinsPerTapGrowths;

    public double UpgradePrice => upgradePrice;

    public double PriceGrowth => priceGrowth;
}
