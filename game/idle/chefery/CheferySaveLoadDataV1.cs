namespace Sizzlecrest.Idle.Chefery;

/// <summary>The chefery of one country. The names are part of the save format.</summary>
/// <param name="CheferyLevel">Counted from 0.</param>
public sealed record CheferySaveLoadDataV1(
    int CheferyLevel,
    ulong CurrentCoinsPerTapValue,
    List<ulong> CoinsPerTapGrowths,
    double UpgradePrice,
    double PriceGrowth);
