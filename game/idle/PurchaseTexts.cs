namespace Sizzlecrest.Idle;

/// <summary>What the buttons of the menu say: the price, and what the next level or unit brings.</summary>
public static class PurchaseTexts
{
    private const int IconSize = 40;
    private const int IconVOffset = 1;

    /// <param name="currencySprite">The inline picture of what it costs.</param>
    /// <param name="cost">Already formatted.</param>
    public static string Cost(string currencySprite, string cost) => $"{ScriptLocalization.GENERAL.BUY.ToUpperInvariant()} {currencySprite} {cost}";

    /// <param name="sprites">What rises: an inline arrow, and what it means.</param>
    /// <param name="value">Already formatted, with its unit.</param>
    public static string NextLevel(string sprites, string value) =>
        $"<voffset={IconVOffset}><size={IconSize}>{sprites}</size></voffset> {value}";
}
