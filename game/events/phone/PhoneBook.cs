using Sizzlecrest.Core.Common;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Events.Phone;

/// <summary>Who calls, and why.</summary>
public sealed record PhoneCallInfo(string CallerName, string Story);

/// <summary>The people of a country who call. Nobody does so twice in a row.</summary>
public sealed class PhoneBook
{
    private const int Callers = 8;
    private readonly NonRepeatableRandomElementPicker<PhoneCallInfo> calls;

    public PhoneBook(Country country)
    {
        if (country == Country.none)
            throw new ArgumentException($"Advertisement phone call does not support {country}");
        var caller = $"PHONE/AD/CALLER/{country.ToString().ToUpperInvariant()}";
        calls = new([.. Enumerable.Range(1, Callers).Select(
            number => new PhoneCallInfo(Translations.Get($"{caller}/NAME/{number}"), Translations.Get($"{caller}/DESCRIPTION/{number}")))]);
    }

    public PhoneCallInfo PickCall() => calls.PickRandomElement();
}
