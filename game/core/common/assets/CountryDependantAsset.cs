namespace Sizzlecrest.Core.Common;

public sealed record CountryBasedAsset<T>(Country Country, T Assets);

/// <summary>Something that looks, sounds or moves differently in each country.</summary>
public sealed class CountryDependantAsset<T>(params CountryBasedAsset<T>[] options)
{
    public T GetOptionForCountry(Country currentCountry) =>
        (Array.Find(options, option => option.Country == currentCountry)
            ?? throw new ArgumentException($"{currentCountry} is not supported.", nameof(currentCountry))).Assets;
}
