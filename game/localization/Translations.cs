using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Localization;

/// <summary>The texts in the language that the game currently speaks.</summary>
public static class Translations
{
    private static readonly PerRun<Choice> Current = new();

    /// <summary>Changes the language. Every text read from now on comes from it.</summary>
    public static void Use(Language language) => Current.Value.Language = language;

    /// <summary>The text of a term, or null.</summary>
    public static string? Find(string term) => Current.Value.Language.Texts.GetValueOrDefault(term);

    /// <summary>The text of a term that came from data; when there is none, that is reported and the text is empty.</summary>
    public static string Get(string term)
    {
        if (Find(term) is { } text)
            return text;
        ErrorReporting.ReportException("Localization Error", $"tag: {term} was not found");
        return "";
    }

    private sealed class Choice
    {
        public Language Language { get; set; } = new("");
    }
}
