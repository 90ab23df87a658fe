using System.Globalization;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

/// <summary>
/// The player's save files as one set. A new set replaces the old one as a whole or not at all,
/// wherever the program is cut off, and the last complete set is kept in case the newest gets damaged.
/// </summary>
public sealed class SaveSet(ISaveFilesPersistor saveFilesPersistor, ISaveFilesValidator saveFilesValidator)
{
    private const string RefusedFolder = "RefusedSaves";

    private readonly Lock access = new();
    private bool isPreviousRefused;

    private static string Saves => SavePaths.SavesDirectoryPath;

    private static string Temp => SavePaths.TempSavesDirectoryPath;

    private static string Backup => SavePaths.BackupSavesDirectoryPath;

    private static string Previous => Path.Combine(Saves, "Previous");

    /// <summary>Brings an interrupted replacement to its end: to the new set if that was complete, else back to the old one.</summary>
    public static void Repair()
    {
        if (!Directory.Exists(Backup))
        {
            DirectoryExtension.DeleteIfExists(Temp);
            return;
        }
        if (Directory.Exists(Temp))
        {
            if (!HasFiles(Temp) && HasFiles(Saves))
            {
                KeepBackupAsPrevious();
                return;
            }
            foreach (var file in Disk.Files(Saves))
                Disk.Delete(file);
            Disk.DeleteFolder(Temp);
        }
        Log.Error("Saves are corrupted. Using Backup.");
        DirectoryExtension.MoveIfExistsOverwriting(Backup, Saves);
        Disk.DeleteFolder(Backup);
    }

    /// <summary>Looks at the files or changes them while no other thread replaces them: saves are written beside the game.</summary>
    public T Alone<T>(Func<T> action)
    {
        using var _ = access.EnterScope();
        return action();
    }

    /// <summary>Replaces the set by the files that <paramref name="write"/> puts into the folder it is given, and the old ones it leaves out.</summary>
    public void Replace(Action<string> write)
    {
        using var _ = access.EnterScope();
        try
        {
            TryToReplace(write);
        }
        catch (IOException fault) when (Disk.IsFull(fault) && Directory.Exists(Previous))
        {
            // The set before the last one takes as much room as the next one needs, which is worth more.
            DirectoryExtension.DeleteIfExists(Previous);
            TryToReplace(write);
        }
    }

    /// <summary>Takes in a file that an older version of the game kept beside the saves, unless they hold one of that name.</summary>
    public void TemporaryMoveFilesFromDataToSave(string fileName)
    {
        var old = Path.Combine(ApplicationData.PersistentPath, fileName);
        if (!File.Exists(old) || File.Exists(SavePaths.GetPathForSaveFile(fileName)))
            return;
        Replace(folder => Disk.Copy(old, Path.Combine(folder, fileName)));
        Disk.Delete(old);
    }

    /// <summary>Whether the game can go on with what is there, be it nothing at all.</summary>
    public bool IsUsable() => IsComplete(Saves) || (saveFilesValidator.AreSavesValid(Saves, null) && !IsComplete(Previous));

    /// <summary>Moves a refused set out of the way. The one before it takes its place, if that is complete.</summary>
    public void Refuse()
    {
        var hasPrevious = !isPreviousRefused && IsComplete(Previous);
        var time = DateTime.Now.ToString("yyyy-MM-dd HH.mm.ss.fff", CultureInfo.InvariantCulture);
        var refused = Path.Combine(ApplicationData.PersistentPath, RefusedFolder, time);
        DirectoryExtension.MoveIfExistsOverwriting(Saves, refused);
        if (hasPrevious)
        {
            // Copied, not moved: if this is cut off, the next start refuses the half copy and tries again.
            DirectoryExtension.CopyFromSourceIfDoesntExistInDestination(Previous, Saves);
            isPreviousRefused = true;
        }
        else if (Directory.Exists(Previous))
        {
            DirectoryExtension.MoveIfExistsOverwriting(Previous, Path.Combine(refused, "Previous"));
            DirectoryExtension.DeleteIfExists(Previous);
        }
    }

    /// <summary>Removes the progress for good, on the player's wish.</summary>
    public static void StartOver()
    {
        DirectoryExtension.DeleteIfExists(Previous);
        new DirectoryWrapper().DeleteFilesInDirectory(Saves);
    }

    /// <summary>Whether the folder holds all files of a set, none of them damaged.</summary>
    public bool IsComplete(string folder)
    {
        if (!Directory.Exists(folder))
            return false;
        try
        {
            foreach (var file in Disk.Files(folder))
                Check(file);
            var counted = SaveLoadExtensions.LoadBinary<SaveFilesData>(folder, Constants.FileWithValidationData);
            return counted is not null && saveFilesValidator.AreSavesValid(folder, counted);
        }
        catch (Exception fault) when (SaveFaults.IsDamage(fault))
        {
            return false;
        }
    }

    // A damaged token is no damaged save: the backend gives another one.
    private static void Check(string path)
    {
        switch (PathTools.LastPathComponent(path))
        {
            case Constants.FileWithSaveVersionName:
                // No older version can be carried over yet.
                if (GameSaveVersion.Read(path).Name != ConfigData.RequiredSaveVersionName)
                    throw new SerializationException("The saves are of another version.");
                break;
            case Constants.SharedGameSaveFileName or Constants.ItalySaveFileName or Constants.UsaSaveFileName
                or Constants.ChinaSaveFileName or Constants.TutorialSaveFileName or Constants.StagingFileName:
                using (var stream = File.OpenRead(path))
                    PermissiveSignedBinaryFormatter.Decode(stream);
                break;
        }
    }

    private void TryToReplace(Action<string> write)
    {
        Repair();
        try
        {
            // From here on, the backup's presence tells that a replacement is under way.
            Disk.CreateFolder(Backup);
            DirectoryExtension.MoveIfExists(Saves, Backup, overwriteDestinationIfExists: false);
            Disk.CreateFolder(Temp);
            write(Temp);
            DirectoryExtension.CopyFromSourceIfDoesntExistInDestination(Backup, Temp);
            var isCounted = File.Exists(Path.Combine(Temp, Constants.FileWithValidationData));
            SaveLoadExtensions.SaveToBinary(
                saveFilesPersistor.CreateSavesData(Temp, isCounted), Temp, Constants.FileWithValidationData);
            DirectoryExtension.MoveIfExists(Temp, Saves, overwriteDestinationIfExists: false);
            KeepBackupAsPrevious();
            isPreviousRefused = false;
        }
        catch
        {
            TryToRepair();
            throw;
        }
    }

    private static bool HasFiles(string folder) => Disk.Files(folder).Length > 0;

    private static void KeepBackupAsPrevious()
    {
        DirectoryExtension.DeleteIfExists(Previous);
        Disk.MoveFolder(Backup, Previous);
        DirectoryExtension.DeleteIfExists(Temp);
    }

    private static void TryToRepair()
    {
        try
        {
            Repair();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The disk is still at fault. The next save or start tries again.
            ErrorReporting.ReportException("Saves couldn't be repaired", fault.Message, fault.StackTrace ?? "");
        }
    }
}
