using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Where saves lie while they are carried over to another version.</summary>
public static class MigrationsPaths
{
    private const string MigrationDirectoryName = "Migration";
    private const string MigratedFilePrefix = "MigratedSave";
    private const string BackupFileSufix = "Backup";

    public static string GetPathForMigrationDirectory() => Path.Combine(ApplicationData.PersistentPath, MigrationDirectoryName);

    public static string GetPathForMigratedVersionDirectory(string versionName) => Path.Combine(GetPathForMigrationDirectory(), versionName);

    public static string GetPathForMigrationVersion(string versionName) =>
        Path.Combine(GetPathForMigratedVersionDirectory(versionName), MigratedFilePrefix + versionName);

    public static string CreatePathForBackupFile(string filePath) => filePath + BackupFileSufix;
}
