namespace Sizzlecrest.Localization;

/// <summary>
/// The texts of one language. In their file, "[GENERAL/HINT]" opens a group and "SECRET = a secret" holds the text of
/// the term GENERAL/HINT/SECRET; a line that starts with a semicolon is a note for the translator.
/// </summary>
public sealed class Language
{
    private const string Separator = " = ";

    private readonly Dictionary<string, string> texts = new(StringComparer.Ordinal);

    public Language(string source)
    {
        var group = "";
        var number = 0;
        foreach (var line in source.EnumerateLines())
        {
            number++;
            if (line.IsWhiteSpace() || line[0] == ';')
                continue;
            if (line[0] == '[')
            {
                group = line.Trim("[] ").ToString();
                continue;
            }
            var end = line.IndexOf(Separator);
            if (end < 0 || !texts.TryAdd($"{group}/{line[..end].Trim()}", line[(end + Separator.Length)..].Trim().ToString()))
                throw new FormatException($"Line {number} of the texts is no new text: {line}");
        }
    }

    public IReadOnlyDictionary<string, string> Texts => texts;
}
