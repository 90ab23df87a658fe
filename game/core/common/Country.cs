namespace Sizzlecrest.Core.Common;

/// <summary>The key of everything held per country. The names stand in data, rules and analytics, the values in saves.</summary>
public enum Country
{
    none = 0,
    italy = 1,
    usa = 2,
    china = 3,
}

public static class Playable
{
    /// <summary>Every country, in the order of their values.</summary>
    public static readonly IReadOnlyList<Country> Countries = [.. Enum.GetValues<Country>().Where(country => country != Country.none)];

    /// <summary>What the country's folders of pictures and data are called.</summary>
    public static string Folder(this Country country) => country switch
    {
        Country.italy => "Italy",
        Country.usa => "USA",
        Country.china => "China",
        _ => throw new ArgumentOutOfRangeException(nameof(country), country, null),
    };
}
