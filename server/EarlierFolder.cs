namespace Sizzlecrest.Server;

/// <summary>
/// Knows where servers had their accounts before: what they were told to use counted from the source, or from "server" in it.
/// </summary>
public static class EarlierFolder
{
    public const string Default = "server-data";

    private const string Accounts = "accounts.json";

    /// <param name="data">What the server is to use now.</param>
    /// <param name="isNamed">Whether it was told so. Servers that are told no folder keep their accounts in the source today as well.</param>
    /// <param name="program">Where it lies: below the source, unless it was published.</param>
    /// <returns>Where accounts lie that are missing in <paramref name="data"/>, and whether they may be another server's; null if there are none.</returns>
    public static (string Folder, bool MayBeAnothers)? Find(string data, bool isNamed, string program)
    {
        if (File.Exists(Path.Combine(data, Accounts)) || File.Exists(Path.Combine(data, "installations.json")))
            return null;
        var server = Parents(program).FirstOrDefault(folder => File.Exists(Path.Combine(folder, "Sizzlecrest.Server.csproj")));
        string[] sources = server is null ? [] : [Path.GetDirectoryName(server)!, server];
        var ofOthers = server is null || !isNamed ? null : Path.GetFullPath(Path.Combine(sources[0], Default));
        var found = sources.SelectMany(source => new[] { data, Default }, Path.Combine)
            // Whoever moves a folder to one that is there already moves it inside.
            .Concat(Directory.Exists(data) ? Directory.GetDirectories(data) : [])
            .Select(Path.GetFullPath)
            .Where(folder => File.Exists(Path.Combine(folder, Accounts)))
            .OrderBy(folder => folder == ofOthers)
            .FirstOrDefault();
        return found is null ? null : (found, found == ofOthers);
    }

    private static IEnumerable<string> Parents(string folder)
    {
        for (var at = new DirectoryInfo(folder); at is not null; at = at.Parent)
            yield return at.FullName;
    }
}
