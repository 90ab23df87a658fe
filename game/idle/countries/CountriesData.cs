/*
 * Reads the list of countries from a JSON file and turns each entry into a CountryData, which
 * takes its texts and paths at once but loads its pictures only when asked. The order of the file
 * is kept.
 */
using System.Text.Json;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Countries;

/// <summary>The playable countries, in the order in which they are offered.</summary>
public sealed class CountriesData(IReadOnlyList<CountryData> countries)
{
    /// <summary>
    /// TravelAgency picks the first entry that matches the current country and throws if there is
    /// none, so a country the player can be in needs its entry.
    /// </summary>
    public IReadOnlyList<CountryData> Countries { get; } = countries;

    public static CountriesData Load(IResourcesLoader resourcesLoader, IScriptLocalization scriptLocalization) =>
        resourcesLoader.Read("DataFiles/Shared/countries_json", text =>
        {
            using var json = JsonDocument.Parse(text);
            // The spread builds the whole list before the document is disposed; a lazy sequence
            // would read its elements too late.
            return new CountriesData([.. json.RootElement.GetProperty("countries").EnumerateArray().Select(country => new CountryData(country, resourcesLoader, scriptLocalization))]);
        });
}

/// <summary>Where one country's name, pictures and tables are.</summary>
public sealed class CountryData
{
    private readonly IResourcesLoader resourcesLoader;
    private readonly string flagIconPath;
    private readonly string countrySymbolIconPath;

    internal CountryData(JsonElement source, IResourcesLoader resourcesLoader, IScriptLocalization scriptLocalization)
    {
        this.resourcesLoader = resourcesLoader;
        // The text must match a name of the enum exactly, in lower case as in "italy"; an unknown
        // or empty one throws and stops the whole load.
        Country = Enum.Parse<Country>(Text("country"));
        CountryName = scriptLocalization.Get(Text("countryNameTag"));
        flagIconPath = Text("flagIconPath");
        countrySymbolIconPath = Text("countrySymbolIconPath");
        CheferyFactorsFilePath = Text("cheferyFactorsFilePath");
        DecorationsDataFilePath = Text("decorationsDataFilePath");
        InvestmentsDataFilePath = Text("investmentsDataFilePath");

        // A missing key throws, while a JSON null becomes an empty text.
        string Text(string key) => source.GetProperty(key).GetString() ?? "";
    }

    public Country Country { get; }

    public string CountryName { get; }

    public Picture? FlagSprite => resourcesLoader.LoadSprite(flagIconPath);

    public Picture? CountrySymbolSprite => resourcesLoader.LoadSprite(countrySymbolIconPath);

    public string CheferyFactorsFilePath { get; }

    public string DecorationsDataFilePath { get; }

    public string InvestmentsDataFilePath { get; }
}
