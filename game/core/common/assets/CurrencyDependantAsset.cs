/*
 * Finds the picture, text style or other value that belongs to a currency; the two sealed classes
 * only fix the type of that value.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Core.Common;

public sealed record CurrencyBasedAsset<T>(Currency Currency, T Assets);

/// <summary>Something that looks different for each currency. Of two options for one, the first counts.</summary>
public class CurrencyDependantAsset<T>(params CurrencyBasedAsset<T>[] options)
{
    /// <summary>
    /// The options are objects, so Find gives null when none matches; that becomes an exception
    /// naming the currency rather than a missing value.
    /// </summary>
    public T GetOptionForCurrency(Currency currency) =>
        (Array.Find(options, option => option.Currency == currency) ?? throw new ArgumentException($"{currency} is not supported.")).Assets;
}

public sealed class CurrencyDependantSprite(params CurrencyBasedAsset<Picture>[] options) : CurrencyDependantAsset<Picture>(options);

public sealed class CurrencyDependantMaterial(params CurrencyBasedAsset<TextStyle>[] options) : CurrencyDependantAsset<TextStyle>(options);
