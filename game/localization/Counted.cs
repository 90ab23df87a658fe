namespace Sizzlecrest.Localization;

public static class Counted
{
    /// <summary>Fills in how many (#1). Of a single thing, nobody says "x1".</summary>
    public static string Count(this string text, double amount, string written) => (amount == 1 ? text.Replace(" x#1", "") : text).Replace("#1", written);
}
