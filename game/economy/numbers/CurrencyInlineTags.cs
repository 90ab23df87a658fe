using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Economy.Numbers;

/// <summary>The picture of a currency inside a text.</summary>
public static class CurrencyInlineTags
{
    public static string GetInlineTagForCurrency(Currency currency) => currency switch
    {
        Currency.coins => " <sprite name=coin>",
        Currency.stars => " <sprite name=star>",
        _ => "",
    };
}
