using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Runs a save file through the chain of versions, in a folder of its own: the file itself stays as it is.</summary>
public sealed class MigrationSupervisor(List<MigrationData> migrations)
{
    public void Migrate(string? nameOfVersionToMigrateFrom, string? nameOfVersionToMigrateTo, string pathToFileToMigrate)
    {
        if (nameOfVersionToMigrateFrom is null || nameOfVersionToMigrateTo is null)
        {
            Log.Error("CurrentVersionName or TargetVersionName is null.");
            return;
        }
        if (nameOfVersionToMigrateFrom == nameOfVersionToMigrateTo)
            return;
        var first = GetMigrationIndex(nameOfVersionToMigrateFrom, migration => migration.NameOfVersionToMigrateFrom);
        var last = GetMigrationIndex(nameOfVersionToMigrateTo, migration => migration.NameOfVersionToMigrateTo);
        if (first >= 0 && last >= 0)
            ExecuteMigrationChain(first, last, pathToFileToMigrate);
    }

    private int GetMigrationIndex(string versionName, Func<MigrationData, string> nameOf)
    {
        var index = migrations.FindIndex(migration => nameOf(migration) == versionName);
        if (index < 0)
            Log.Error($"{versionName} not found");
        return index;
    }

    private void ExecuteMigrationChain(int first, int last, string source)
    {
        for (var i = first; i <= last; i++)
        {
            var target = MigrationsPaths.GetPathForMigrationVersion(migrations[i].NameOfVersionToMigrateTo);
            MigrateToVersion(migrations[i], source, target);
            source = target;
        }
    }

    private static void MigrateToVersion(MigrationData migration, string source, string target)
    {
        try
        {
            Disk.CreateFolder(MigrationsPaths.GetPathForMigratedVersionDirectory(migration.NameOfVersionToMigrateTo));
            migration.Migrator.PerformMigration(source, target);
        }
        catch (Exception fault)
        {
            Report(source, fault);
            DirectoryExtension.DeleteIfExists(MigrationsPaths.GetPathForMigrationDirectory());
            throw;
        }
    }

    private static void Report(string source, Exception fault)
    {
        var files = Directory.GetFiles(MigrationsPaths.GetPathForMigrationDirectory(), "*", SearchOption.AllDirectories);
        var lastResult = File.Exists(source)
            ? Convert.ToBase64String(File.ReadAllBytes(source))
            : "File from last successful migration step could not be found";
        ErrorReporting.ReportException(
            "Migration Fail",
            "Migration failed during migration chain execeution.\nFiles created during migration until crash:\n"
                + string.Concat(files.Select(file => file + "\n")) + "\nLast successful migration result:\n" + lastResult,
            fault.StackTrace ?? "");
    }
}
