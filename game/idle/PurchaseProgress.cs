using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Idle;

/// <summary>How near a purchase is, for the bars of the menu.</summary>
internal static class PurchaseProgress
{
    // An empty bar would look broken.
    private const float Least = .04f;

    private static readonly float Most = MathF.BitDecrement(1);

    /// <returns>1 once the coins suffice, and less before.</returns>
    public static float Towards(InGamePrice price, IBank bank) =>
        bank.CanSpendCoins(price) ? 1 : Math.Clamp((float)(bank.Coins / price.Amount), Least, Most);
}
