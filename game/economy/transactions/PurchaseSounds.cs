namespace Sizzlecrest.Economy.Transactions;

/// <summary>What is heard when something was paid for.</summary>
public static class PurchaseSounds
{
    public const string Coins = "Audio/SFXSmall/purchase_coins";
    public const string Stars = "Audio/SFXMedium/purchase_stars";
}
