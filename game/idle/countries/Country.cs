namespace Sizzlecrest.Idle.Countries;

/// <summary>The key of everything held per country. The names stand in data, rules and analytics, the values in saves.</summary>
public enum Country
{
    none = 0,
    italy = 1,
    usa = 2,
    china = 3,
}
