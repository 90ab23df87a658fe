namespace Sizzlecrest.Core.Persistence;

/// <summary>Moves whole sets of files between folders. Subfolders stay where they are.</summary>
public static class DirectoryExtension
{
    public static void DeleteIfExists(string path)
    {
        if (Directory.Exists(path))
            Disk.DeleteFolder(path);
    }

    public static void MoveIfExists(string sourcePath, string destinationPath, bool overwriteDestinationIfExists)
    {
        if (!Directory.Exists(sourcePath))
            return;
        Disk.CreateFolder(destinationPath);
        foreach (var file in Disk.Files(sourcePath))
            Disk.Move(file, Path.Combine(destinationPath, Path.GetFileName(file)), overwriteDestinationIfExists);
    }

    public static void MoveIfExistsOverwriting(string sourcePath, string destinationPath) =>
        MoveIfExists(sourcePath, destinationPath, overwriteDestinationIfExists: true);

    public static void CopyFromSourceIfDoesntExistInDestination(string sourceDirectory, string destinationDirectory)
    {
        if (!Directory.Exists(sourceDirectory) || !Directory.Exists(destinationDirectory))
            return;
        foreach (var file in Disk.Files(sourceDirectory))
        {
            var target = Path.Combine(destinationDirectory, Path.GetFileName(file));
            if (!File.Exists(target))
                Disk.Copy(file, target);
        }
    }

    public static void CreateIfDoesntExist(string sourcePath) => Disk.CreateFolder(sourcePath);
}
