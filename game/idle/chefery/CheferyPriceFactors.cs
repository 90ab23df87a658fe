using System.Globalization;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>How fast the price grows from a level on; a maximum of -1 means none.</summary>
public sealed record CheferyPriceFactor(int RequiredLevel, double Value, int MaxSupportedLevel);

public static class CheferyPriceFactorsParser
{
    public static List<CheferyPriceFactor> Parse(string factorsString) => Table.Read(factorsString, ';', 3, (field, _) =>
        new CheferyPriceFactor(int.Parse(field[0], CultureInfo.InvariantCulture), Table.Number(field[1]), int.Parse(field[2], CultureInfo.InvariantCulture)));
}

/// <summary>The first factor holds for most levels, the others each for every third level from theirs on.</summary>
public sealed class CheferyPriceFactorSource(IReadOnlyList<CheferyPriceFactor> factors)
{
    /// <param name="level">Counted from 0.</param>
    public double GetFactor(int level)
    {
        foreach (var factor in factors.Skip(1))
        {
            if (factor.RequiredLevel > level)
                break;
            var isOver = factor.MaxSupportedLevel != -1 && factor.MaxSupportedLevel < level;
            if (!isOver && (level < 3 || (level - factor.RequiredLevel) % 3 == 0))
                return factor.Value;
        }
        return factors[0].Value;
    }
}
