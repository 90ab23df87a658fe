namespace Sizzlecrest.Idle.Countries;

/// <summary>The rules of travelling, field by field as the server sends them.</summary>
public sealed class TravelData
{
    public string start_country = nameof(Country.italy);
    public int unlock_at = int.MaxValue;

    public Country StartCountry => Enum.Parse<Country>(start_country.ToLowerInvariant());

    /// <summary>The chefery level at which travelling unlocks.</summary>
    public int TravelUnlockLevel => unlock_at;
}
