using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Rewards as they are written on buttons, with their pictures.</summary>
public static class InlineButtonRewardDescription
{
    private static readonly PriceFormatter Formatter = new();

    public static string GetInlineTagForModifier(ModifierType modifierType, double value) => modifierType switch
    {
        ModifierType.BoilingCoins => $"{Formatter.FormatHudIncome(value)} <sprite name=coin>",
        ModifierType.CutValue => $"{Plain(value)}x <sprite name=cut_value>",
        ModifierType.InvestmentsIncome => $"{Plain(value)}x <sprite name=online_investments_income>",
        ModifierType.StarsReward => $"{Plain(value)} <sprite name=star>",
        _ => throw new ArgumentException($"Type {modifierType} is not supported."),
    };

    public static string GetDescriptionForOfflineIncome(double offlineIncome) =>
        $"{Formatter.FormatHudIncome(offlineIncome)} <sprite name=offline_investments_income>";

    private static string Plain(double value) => value.ToString(CultureInfo.CurrentCulture);
}
