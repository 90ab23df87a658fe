/*
 * Joins a reward's amount and its picture into one text; coin amounts go through the shared price
 * formatter, while factors and stars are written as plain numbers.
 */
using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Rewards as they are written on buttons, with their pictures.</summary>
public static class InlineButtonRewardDescription
{
    private static readonly PriceFormatter Formatter = new();

    /// <summary>
    /// The value is written as it comes, with no bonus added, and for boiling coins it reads as
    /// coins, not seconds. A kind without an entry throws.
    /// </summary>
    public static string GetInlineTagForModifier(ModifierType modifierType, double value) => modifierType switch
    {
        ModifierType.BoilingCoins => $"{Formatter.FormatHudIncome(value)} {InlineIcons.Coin}",
        ModifierType.CutValue => $"{Plain(value)}x {InlineIcons.CutValue}",
        ModifierType.InvestmentsIncome => $"{Plain(value)}x {InlineIcons.OnlineIncome}",
        ModifierType.StarsReward => $"{Plain(value)} {InlineIcons.Star}",
        _ => throw new ArgumentException($"Type {modifierType} is not supported."),
    };

    public static string GetDescriptionForOfflineIncome(double offlineIncome) =>
        $"{Formatter.FormatHudIncome(offlineIncome)} {InlineIcons.OfflineIncome}";

    /// <summary>
    /// Follows the current culture: 1.5 reads 1,5 where the decimal sign is a comma.
    /// </summary>
    private static string Plain(double value) => value.ToString(CultureInfo.CurrentCulture);
}
