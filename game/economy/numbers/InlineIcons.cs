/*
 * Holds the sprite tags that are put into texts as they are; CurrencyInlineTags sets a space
 * before Coin and Star. As constants they can also be joined into other constants.
 */
namespace Sizzlecrest.Economy.Numbers;

/// <summary>Little pictures inside a text.</summary>
public static class InlineIcons
{
    public const string Coin = "<sprite name=coin>";
    public const string Star = "<sprite name=star>";
    public const string BoilingCoins = "<sprite name=boiling_coins>";
    public const string KitchenNinja = "<sprite name=kitchen_ninja>";
    public const string CutValue = "<sprite name=cut_value>";
    public const string OnlineIncome = "<sprite name=online_investments_income>";
    public const string OfflineIncome = "<sprite name=offline_investments_income>";
    public const string OnlineArrow = "<sprite name=online_arrow_up>";
    public const string OfflineArrow = "<sprite name=offline_arrow_up>";
}
