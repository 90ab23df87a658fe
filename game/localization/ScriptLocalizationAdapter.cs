/*
 * Passes terms on to Translations, building those of countries from a fixed group and the
 * country's name in capitals.
 */
namespace Sizzlecrest.Localization;

public class ScriptLocalizationAdapter : IScriptLocalization
{
    public virtual string Get(string tag) => Translations.Get(tag);

    public virtual string GetCountryString(Country country) => Get("GENERAL/" + country.ToString().ToUpperInvariant());

    public virtual string GetCountryInSentence(Country country) => Get("GENERAL/IN_COUNTRY/" + country.ToString().ToUpperInvariant());
}
