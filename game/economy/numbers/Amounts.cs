namespace Sizzlecrest.Economy.Numbers;

/// <summary>
/// How amounts are added up and compared. Most fractions have no exact binary form: 25 chops of 1.2 coins add up to a hair
/// less than 30, and would neither be shown as 30 nor buy what costs 30.
/// </summary>
public static class Amounts
{
    /// <summary>So much of an amount may get lost in thousands of additions.</summary>
    private const double Hair = 1e-11;

    /// <summary>An amount without what its additions have left. Large ones have no digits to spare for that.</summary>
    public static double Clean(double amount) => Math.Abs(amount) < 1e9 ? Math.Round(amount, 6) : amount;

    /// <summary>What is still needed; 0 as soon as it suffices, but for a hair.</summary>
    public static double Missing(double owned, double needed)
    {
        (owned, needed) = (Clean(owned), Clean(needed));
        return owned >= needed * (1 - Hair) ? 0 : Clean(needed - owned);
    }

    public static bool Suffice(double owned, double needed) => Missing(owned, needed) == 0;

    /// <summary>What one has, never more than that.</summary>
    public static double CutOff(double amount, int decimals) => Math.Floor(amount * (1 + Hair) * Math.Pow(10, decimals)) / Math.Pow(10, decimals);

    /// <summary>What one needs, never less than that.</summary>
    public static double RoundUp(double amount, int decimals) => Math.Ceiling(amount * (1 - Hair) * Math.Pow(10, decimals)) / Math.Pow(10, decimals);
}
