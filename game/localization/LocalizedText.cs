namespace Sizzlecrest.Localization;

/// <summary>Says which text of the game belongs to an object.</summary>
public sealed class LocalizedText : Component
{
    public string Term { get; set; } = "";

    public string Text => Translations.Get(Term);
}
