namespace Sizzlecrest.Events.Phone;

/// <summary>Who calls, and why.</summary>
/// <param name="CallerName">With what they live by.</param>
/// <param name="Story">What they say.</param>
/// <param name="Portrait">The path of their picture.</param>
public sealed record PhoneCallInfo(string CallerName, string Story, string Portrait);

/// <summary>The people of a country who call. Nobody does so twice in a row.</summary>
public sealed class PhoneBook
{
    private const int Callers = 8;
    private readonly NonRepeatableRandomElementPicker<PhoneCallInfo> calls;

    public PhoneBook(Country country)
    {
        if (country == Country.none)
            throw new ArgumentException($"Advertisement phone call does not support {country}");
        calls = new([.. Enumerable.Range(1, Callers).Select(number => CallOf(country, number))]);
    }

    /// <param name="country">Where they live.</param>
    /// <param name="number">1 to 8.</param>
    public static PhoneCallInfo CallOf(Country country, int number)
    {
        var caller = $"PHONE/AD/CALLER/{country.ToString().ToUpperInvariant()}";
        return new(Translations.Get($"{caller}/NAME/{number}"), Translations.Get($"{caller}/DESCRIPTION/{number}"), $"Phone/{country.Folder()}/caller-{number}");
    }

    public PhoneCallInfo PickCall() => calls.PickRandomElement();
}
