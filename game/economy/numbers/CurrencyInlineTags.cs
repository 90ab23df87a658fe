namespace Sizzlecrest.Economy.Numbers;

/// <summary>The picture of a currency inside a text.</summary>
public static class CurrencyInlineTags
{
    public static string GetInlineTagForCurrency(Currency currency) => currency switch
    {
        Currency.coins => " " + InlineIcons.Coin,
        Currency.stars => " " + InlineIcons.Star,
        _ => "",
    };
}
