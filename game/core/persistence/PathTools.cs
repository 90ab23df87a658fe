namespace Sizzlecrest.Core.Persistence;

/// <summary>Splits paths; "/" and "\" both separate, whatever the platform.</summary>
public static class PathTools
{
    private static readonly char[] Separators = ['/', '\\'];

    /// <summary>What follows the last separator: nothing when the path ends with one, all of it when it has none.</summary>
    public static string LastPathComponent(string path) => path[(path.LastIndexOfAny(Separators) + 1)..];

    /// <summary>The path itself when it ends with a separator, otherwise the full path of the folder above.</summary>
    public static string ContainingFolder(string path)
    {
        var afterFolder = path.LastIndexOfAny(Separators) + 1;
        if (afterFolder > 0 && afterFolder == path.Length)
            return path;
        var folder = Path.GetFullPath(afterFolder == 0 ? "." : path[..afterFolder]);
        return folder == Path.GetPathRoot(folder) ? folder : folder.TrimEnd(Separators);
    }
}
