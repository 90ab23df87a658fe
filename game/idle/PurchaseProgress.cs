namespace Sizzlecrest.Idle;

/// <summary>How near a purchase is, for the bars of the menu.</summary>
internal static class PurchaseProgress
{
    // An empty bar would look broken.
    private const double Least = .04;

    /// <returns>Up to 1, once the coins suffice.</returns>
    public static float Towards(double price, double coins) => (float)Math.Clamp(coins / price, Least, 1);
}
