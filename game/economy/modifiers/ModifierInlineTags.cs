/*
 * Maps a kind of reward to its picture alone, without an amount.
 */
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>The picture of a kind of reward inside a text.</summary>
public static class ModifierInlineTags
{
    /// <summary>
    /// Boiling coins have their own picture here, not the coin that the button texts use; a kind
    /// without an entry throws.
    /// </summary>
    public static string GetInlineTagForModifier(ModifierType modifierType) => modifierType switch
    {
        ModifierType.BoilingCoins => InlineIcons.BoilingCoins,
        ModifierType.CutValue => InlineIcons.CutValue,
        ModifierType.InvestmentsIncome => InlineIcons.OnlineIncome,
        ModifierType.StarsReward => InlineIcons.Star,
        _ => throw new ArgumentException($"Type {modifierType} is not supported."),
    };
}
