namespace Sizzlecrest.Core.Persistence;

/// <summary>Files by name in one folder.</summary>
public interface IDiskAdapter
{
    bool FileExsists(string fileNameWithExtension);

    /// <summary>Creates the file, or empties it.</summary>
    Stream WriteStream(string fileNameWithExtension);

    Stream ReadStream(string fileNameWithExtension);
}

public sealed class DiskAdapter(string filesPath) : IDiskAdapter
{
    public string CombineWithPersistentPath(string fileNameWithExtension) => Path.Combine(filesPath, fileNameWithExtension);

    public bool FileExsists(string fileNameWithExtension) => File.Exists(CombineWithPersistentPath(fileNameWithExtension));

    public Stream WriteStream(string fileNameWithExtension) => Disk.Write(CombineWithPersistentPath(fileNameWithExtension));

    public Stream ReadStream(string fileNameWithExtension) => File.OpenRead(CombineWithPersistentPath(fileNameWithExtension));
}
