namespace Sizzlecrest.Idle.Countries;

/// <summary>Where the player is. The names are part of the save format.</summary>
public sealed class TravelAgencySaveLoadDataV1(
    Country currentCountry,
    Country previousCountry,
    Country countryLeastVisited,
    Country countryMostVisited,
    bool travelingUnlocked)
{
    private readonly Country previousCountry = previousCountry;
    private readonly Country currentCountry = currentCountry;
    private readonly Country countryLeastVisited = countryLeastVisited;
    private readonly Country countryMostVisited = countryMostVisited;
    private readonly bool travelingUnlocked = travelingUnlocked;

    /// <summary>The country that was left by the last travel; equal to the current one when no travel is pending.</summary>
    public Country PreviousCountry => previousCountry;

    public Country CurrentCountry => currentCountry;

    public Country CountryLeastVisited => countryLeastVisited;

    public Country CountryMostVisited => countryMostVisited;

    public bool TravelingUnlocked => travelingUnlocked;
}
