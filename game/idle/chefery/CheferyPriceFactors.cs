using System.Globalization;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>How fast the price grows from a level on; a maximum of -1 means none.</summary>
public sealed record CheferyPriceFactor(int RequiredLevel, double Value, int MaxSupportedLevel);

public static class CheferyPriceFactorsParser
{
    public static List<CheferyPriceFactor> Parse(string factorsString) =>
        [.. factorsString.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(ParseLine)];

    private static CheferyPriceFactor ParseLine(string line) => line.Split(';') is [var level, var value, var maximum]
        ? new(int.Parse(level, CultureInfo.InvariantCulture), double.Parse(value, CultureInfo.InvariantCulture), int.Parse(maximum, CultureInfo.InvariantCulture))
        : throw new FormatException($"Three fields expected: '{line}'");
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
