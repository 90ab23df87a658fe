namespace Sizzlecrest.Core.Persistence;

/// <summary>Folder operations for the classes that the containers build. They see the files directly inside a folder only.</summary>
public interface IDirectoryWrapper
{
    bool Exists(string path);

    string[] GetFilePaths(string path);

    string[] GetFileNames(string path);

    int GetFilesCount(string path);

    DirectoryInfo CreateDirectory(string path);

    /// <summary>Deletes an empty folder; one with contents stays, and the call fails.</summary>
    void DeleteDirectory(string directoryPath);

    void DeleteFolderIfExists(string path);

    void DeleteFilesInDirectory(string directoryPath);

    /// <summary>The target must exist and hold no file of the same name.</summary>
    void MoveAllFiles(string sourcePath, string targetPath);
}

public sealed class DirectoryWrapper : IDirectoryWrapper
{
    public bool Exists(string path) => Directory.Exists(path);

    public string[] GetFilePaths(string path) => Disk.Files(path);

    public string[] GetFileNames(string path) => Array.ConvertAll(Disk.Files(path), PathTools.LastPathComponent);

    public int GetFilesCount(string path) => Disk.Files(path).Length;

    public DirectoryInfo CreateDirectory(string path)
    {
        Disk.CreateFolder(path);
        return new DirectoryInfo(path);
    }

    public void DeleteDirectory(string directoryPath)
    {
        if (Directory.Exists(directoryPath))
            Disk.DeleteEmptyFolder(directoryPath);
    }

    public void DeleteFolderIfExists(string path) => DirectoryExtension.DeleteIfExists(path);

    public void DeleteFilesInDirectory(string directoryPath)
    {
        if (!Directory.Exists(directoryPath))
            return;
        foreach (var file in Disk.Files(directoryPath))
            Disk.Delete(file);
    }

    public void MoveAllFiles(string sourcePath, string targetPath)
    {
        if (!Directory.Exists(sourcePath))
            return;
        foreach (var file in Disk.Files(sourcePath))
            Disk.Move(file, Path.Combine(targetPath, Path.GetFileName(file)));
    }
}
