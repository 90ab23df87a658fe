/*
 * Loads one record of type T, first bringing its file to the version the caller requires.
 * LoadGameSave compares the name in the version file with the required one. If they differ, the
 * supervisor migrates, CommitMigration puts the result in place of the save, and LoadFinalFile
 * then reads from the same path as ever.
 */
using System.Runtime.Serialization;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Reads a save record, carrying it over from an older version of the game first.</summary>
public sealed class GameSaveLoader<T>(MigrationSupervisor migrationSupervisor) where T : class
{
    public T? LoadGameSave(string pathToFileWithCurrentSaveVersion, string requiredSaveVersionName, string pathToCurrentGameSaveFile)
    {
        // Both files are needed: a save without its version file yields null as well, since
        // nothing tells what to migrate it from.
        if (!File.Exists(pathToFileWithCurrentSaveVersion) || !File.Exists(pathToCurrentGameSaveFile))
            return null;
        var savedVersionName = GameSaveVersion.Read(pathToFileWithCurrentSaveVersion).Name;
        if (savedVersionName != requiredSaveVersionName)
        {
            migrationSupervisor.Migrate(savedVersionName, requiredSaveVersionName, pathToCurrentGameSaveFile);
            CommitMigration(pathToFileWithCurrentSaveVersion, requiredSaveVersionName, pathToCurrentGameSaveFile);
        }
        return LoadFinalFile(pathToCurrentGameSaveFile);
    }

    private static void CommitMigration(string pathToVersion, string versionName, string pathToSave)
    {
        var migrated = MigrationsPaths.GetPathForMigrationVersion(versionName);
        // Checked before anything is changed, so a missing result leaves the save and its version
        // file as they were.
        if (!File.Exists(migrated))
            throw new SerializationException($"The saves can't be carried over to {versionName}.");
        Disk.Copy(pathToSave, MigrationsPaths.CreatePathForBackupFile(pathToSave));
        Disk.Move(migrated, pathToSave, overwrite: true);
        // Written after the move, so that the new version isn't named while the old record is
        // still in place.
        SaveLoadExtensions.SaveToJson(
            new GameSaveVersion(versionName), PathTools.ContainingFolder(pathToVersion), PathTools.LastPathComponent(pathToVersion));
        DirectoryExtension.DeleteIfExists(MigrationsPaths.GetPathForMigrationDirectory());
    }

    private static T? LoadFinalFile(string path) =>
        SaveLoadExtensions.LoadBinary<T>(PathTools.ContainingFolder(path), PathTools.LastPathComponent(path));
}
