using System.Text;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Resources;

/// <summary>Everything that comes with the game, by its path below the assets folder, without extension and case-sensitive.</summary>
public sealed class Assets
{
    private readonly string folder;
    private readonly PaintedPictures? painted;
    private readonly Lazy<HashSet<string>> files;
    private readonly Dictionary<string, Picture> pictures = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Rig> rigs = new(StringComparer.Ordinal);
    private readonly HashSet<string> reported = new(StringComparer.Ordinal);

    /// <param name="folder">Holds everything; nothing outside it is ever read.</param>
    /// <param name="painted">Its pictures, as far as they are painted.</param>
    public Assets(string folder, PaintedPictures? painted = null)
    {
        // Its place may change in play, and the program's with it.
        this.folder = Path.GetRelativePath(Environment.CurrentDirectory, folder);
        this.painted = painted;
        files = new(FindFiles);
    }

    /// <summary>Is told the path of whatever is asked for and missing, once each.</summary>
    public event Action<string>? Missing;

    /// <summary>Finds the assets beside the program, or above it when it runs from where it was built.</summary>
    public static string FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            var found = Path.Combine(at.FullName, "assets");
            if (Directory.Exists(found))
                return found;
        }
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }

    /// <summary>The last part of an asset's path, which has "/" on every system, unlike the system's own paths.</summary>
    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>What stands before <see cref="NameOf"/>, with its "/" at the end.</summary>
    public static string FolderOf(string path) => path[..(path.LastIndexOf('/') + 1)];

    /// <summary>Whether there is such a file.</summary>
    public bool Has(string path, string extension) => Find(path, extension) is not null;

    /// <summary>A picture; a loud placeholder when there is none.</summary>
    public Picture Picture(string path)
    {
        if (pictures.TryGetValue(path, out var picture))
            return picture;
        if (Find(path, "svg") is { } file)
            picture = UnreadableAssetException.Read<Picture>(path + ".svg", () => new(path, () => File.OpenRead(file), painted?.Find(path, file)));
        else
        {
            Report(path);
            picture = new(path, () => new MemoryStream(Encoding.UTF8.GetBytes(MissingPicture.Svg)));
        }
        return pictures[path] = picture;
    }

    /// <summary>A figure; the pictures of its parts lie beside its file.</summary>
    public Rig Rig(string path) => rigs.TryGetValue(path, out var rig) ? rig : rigs[path] = Read(path, Animation.Rig.Parse);

    /// <summary>A sound, or null when there is none.</summary>
    public SoundClip? Sound(string path)
    {
        if (Find(path, "ogg") is { } file)
            return UnreadableAssetException.Read<SoundClip>(path + ".ogg", () => new(path, () => File.OpenRead(file)));
        Report(path);
        return null;
    }

    /// <summary>The text of a .txt, .json or .csv file; empty when there is none.</summary>
    public string Text(string path)
    {
        foreach (var extension in (ReadOnlySpan<string>)["txt", "json", "csv"])
        {
            if (Find(path, extension) is { } file)
                return File.ReadAllText(file);
        }
        Report(path);
        return "";
    }

    /// <summary>What such a text says.</summary>
    public T Read<T>(string path, Func<string, T> read) => UnreadableAssetException.Read(path, () => read(Text(path)));

    /// <summary>Opens a file, or returns null when there is none.</summary>
    public Stream? Open(string path, string extension)
    {
        if (Find(path, extension) is { } file)
            return File.OpenRead(file);
        Report($"{path}.{extension}");
        return null;
    }

    /// <summary>The paths of all files with that extension in a folder and below, sorted.</summary>
    public IReadOnlyList<string> List(string under, string extension)
    {
        var (start, end) = (under.Length == 0 ? "" : under + "/", "." + extension);
        return [.. files.Value
            .Where(file => file.StartsWith(start, StringComparison.Ordinal) && file.EndsWith(end, StringComparison.Ordinal))
            .Select(file => file[..^end.Length])
            .Order(StringComparer.Ordinal)];
    }

    private void Report(string path)
    {
        if (reported.Add(path))
            Missing?.Invoke(path);
    }

    /// <summary>The file as the system knows it, for whoever hands it on by name. Null when there is none.</summary>
    public string? Find(string path, string extension)
    {
        var file = $"{path}.{extension}";
        return files.Value.Contains(file) ? Path.Combine(folder, file) : null;
    }

    /// <summary>Only what lies in the folder counts, and upper and lower case differ on every system.</summary>
    private HashSet<string> FindFiles() => Directory.Exists(folder)
        ? [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))]
        : [];
}
