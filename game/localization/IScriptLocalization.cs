namespace Sizzlecrest.Localization;

/// <summary>Texts whose terms come from data. What code names itself is read through <see cref="ScriptLocalization"/>.</summary>
public interface IScriptLocalization
{
    string Get(string tag);

    string GetCountryString(Country country);

    /// <summary>As it stands behind "in".</summary>
    string GetCountryInSentence(Country country);
}
