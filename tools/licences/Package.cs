using System.Xml.Linq;

namespace Sizzlecrest.Licences;

/// <summary>A package that the game is built from, as it was downloaded.</summary>
internal sealed class Package(string folder, XElement description)
{
    private const string Texts = "tools/licences/texts";
    private const string Line = "\n\n-------------------------------------------------------------------------------\n\n";

    /// <summary>The one that a folder lies in, if any.</summary>
    public static Package? Of(string folder)
    {
        for (var at = folder; at is not null; at = Path.GetDirectoryName(at))
        {
            if (Directory.EnumerateFiles(at, "*.nuspec").FirstOrDefault() is { } description)
                return new(at, XDocument.Load(description).Root!);
        }
        return null;
    }

    public string Name => Tell("id")!;

    /// <summary>Holds what the package should say itself: copyright lines, and the licences of what its libraries contain.</summary>
    public string LeftOut => $"{Texts}/{Name}.txt";

    /// <summary>All that has to go along with every copy. Null where the package only names a licence, and nobody knows its text or whose it is.</summary>
    public string? Licence
    {
        get
        {
            var leftOut = Read(LeftOut);
            var licence = Find("licen");
            if (licence.Count == 0)
            {
                var standard = Read($"{Texts}/{Tell("license")}.txt");
                if (leftOut.Count == 0 && (standard.Count == 0 || Tell("copyright") is null))
                    return null;
                licence = standard;
            }
            string?[] heading = [$"{Name} {Tell("version")}", Element("repository")?.Attribute("url")?.Value, Tell("copyright")];
            return string.Join(Line, [string.Join('\n', heading.OfType<string>()), .. leftOut, .. licence, .. Find("notice")]) + "\n";
        }
    }

    private List<string> Find(string name) =>
        [.. Directory.EnumerateFiles(folder).Where(file => Path.GetFileName(file).Contains(name, StringComparison.OrdinalIgnoreCase)).Order().SelectMany(Read)];

    private static List<string> Read(string file) => File.Exists(file) ? [File.ReadAllText(file).Trim('\r', '\n')] : [];

    private XElement? Element(string name) => description.Descendants().FirstOrDefault(element => element.Name.LocalName == name);

    private string? Tell(string name) => Element(name)?.Value;
}
