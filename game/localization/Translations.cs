using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Localization;

/// <summary>The texts in the language that the game currently speaks.</summary>
public static class Translations
{
    private static readonly PerRun<Choice> Current = new();

    /// <summary>Changes the language. Every text read from now on comes from it.</summary>
    public static void Use(Language language) => Current.Value.Language = language;

    /// <summary>The text of a term; when there is none, that is reported and the text is empty.</summary>
    public static string Get(string term)
    {
        if (Current.Value.Language.Texts.TryGetValue(term, out var text))
            return text;
        ErrorReporting.ReportException("Localization Error", $"tag: {term} was not found");
        return "";
    }

    private sealed class Choice
    {
        public Language Language { get; set; } = new("");
    }
}
