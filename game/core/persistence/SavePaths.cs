using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

public static class SavePaths
{
    public static string SavesDirectoryPath => Path.Combine(ApplicationData.PersistentPath, Constants.FolderWithSavesName);

    /// <summary>Where the next set of files is written.</summary>
    public static string TempSavesDirectoryPath => Path.Combine(SavesDirectoryPath, "Temp");

    /// <summary>Where the last set waits until the next one is complete.</summary>
    public static string BackupSavesDirectoryPath => Path.Combine(SavesDirectoryPath, "Backup");

    public static string GetPathForSaveFile(string fileName) => Path.Combine(SavesDirectoryPath, fileName);
}
