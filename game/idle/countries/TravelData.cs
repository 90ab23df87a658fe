using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Idle.Countries;

/// <summary>The rules of travelling, field by field as the server sends them.</summary>
public sealed class TravelData
{
    public string start_country = nameof(Country.italy);
    public int unlock_at = int.MaxValue;

    public Country StartCountry => Enum.TryParse<Country>(start_country, ignoreCase: true, out var country)
        ? country
        : throw new UnreadableRulesException(new FormatException($"start_country: '{start_country}' is no country."));

    /// <summary>The chefery level at which travelling unlocks.</summary>
    public int TravelUnlockLevel => unlock_at;
}
