namespace Sizzlecrest.Idle.Chefery;

/// <summary>The numbers of the chefery. Levels are counted from 0 here.</summary>
public sealed class CheferyDataSource(CheferyPriceFactorSource cheferyPriceFactorSource)
{
    public const int MaxLevel = 74;

    // What each level adds to the coins per tap, and what they add up to. The last ones are beyond 64 bits.
    private static readonly UInt128[] Growths = CalculateGrowths();
    private static readonly UInt128[] CoinsPerTap = CalculateCoinsPerTap();

    public int CheferyLevel { get; private set; }

    /// <summary>The coins per tap before multipliers.</summary>
    public double CurrentCoinsPerTapValue => (double)CoinsPerTap[CheferyLevel];

    public double NextCoinsPerTapGrowth => (double)Growths[CheferyLevel + 1];

    public double UpgradePrice { get; private set; } = 400;

    public double PriceGrowth { get; private set; } = 200;

    public double FactorRelatedWithCheferyLevelForCurrentLevel => CalculateFactorForCheferyLevel(CheferyLevel);

    public void Load(CheferySaveLoadDataV1 data)
    {
        CheferyLevel = Math.Clamp(data.CheferyLevel, 0, MaxLevel);
        UpgradePrice = data.UpgradePrice;
        PriceGrowth = data.PriceGrowth;
    }

    /// <summary>What the format has no room for is saved as the largest number; loading only needs the level.</summary>
    public CheferySaveLoadDataV1 Save() => new(
        CheferyLevel,
        ulong.CreateSaturating(CoinsPerTap[CheferyLevel]),
        [.. Growths.Take(CheferyLevel + 2).Select(ulong.CreateSaturating)],
        UpgradePrice,
        PriceGrowth);

    public void UpgradeChefery()
    {
        CheferyLevel++;
        PriceGrowth = Math.Round(PriceGrowth * cheferyPriceFactorSource.GetFactor(CheferyLevel), 1);
        UpgradePrice = Math.Round(PriceGrowth + UpgradePrice, 1);
    }

    /// <summary>How much harder the missions are at a level: 0.3 more with each, 0.4 with every third.</summary>
    public static double CalculateFactorForCheferyLevel(int level) => 1 + level / 3 + level % 3 * .3;

    private static UInt128[] CalculateGrowths()
    {
        var growths = new UInt128[MaxLevel + 2];
        (growths[0], growths[1], growths[2], growths[3]) = (1, 1, 1, 6);
        for (var level = 4; level < growths.Length; level++)
        {
            var third = level - level % 3;
            growths[level] = level == third
                ? 2 * (growths[level - 1] + growths[level - 2])
                : growths[third] + growths[third - 1] + growths[third - 2];
        }
        return growths;
    }

    private static UInt128[] CalculateCoinsPerTap()
    {
        var coins = new UInt128[MaxLevel + 1];
        coins[0] = 1;
        for (var level = 1; level < coins.Length; level++)
            coins[level] = coins[level - 1] + Growths[level];
        return coins;
    }
}
