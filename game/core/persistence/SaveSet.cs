using System.Globalization;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

/// <summary>
/// The player's save files as one set. A new set replaces the old one as a whole or not at all,
/// wherever the program is cut off, and the last complete set is kept in case the newest gets damaged.
/// </summary>
public sealed class SaveSet
{
    private readonly Lock access = new();
    private bool isPreviousRefused;

    /// <summary>Brings an interrupted replacement to its end: to the new set if that was complete, else back to the old one.</summary>
    public static void Repair()
    {
        if (Directory.Exists(SavePaths.Incoming))
            TakeIncoming();
        if (!Directory.Exists(SavePaths.Backup))
        {
            Disk.DeleteFolder(SavePaths.Next);
            return;
        }
        if (Directory.Exists(SavePaths.Next))
        {
            if (!HasFiles(SavePaths.Next) && HasFiles(SavePaths.Saves))
            {
                KeepBackupAsPrevious();
                return;
            }
            DeleteFiles(SavePaths.Saves);
            Disk.DeleteFolder(SavePaths.Next);
        }
        Log.Error("Saves are corrupted. Using Backup.");
        Disk.MoveFiles(SavePaths.Backup, SavePaths.Saves, overwrite: true);
        Disk.DeleteFolder(SavePaths.Backup);
    }

    /// <summary>Looks at the files or changes them while no other thread replaces them: saves are written beside the game.</summary>
    public T Alone<T>(Func<T> action)
    {
        using var _ = access.EnterScope();
        return action();
    }

    /// <summary>Replaces the set by these files, and by the old ones of other names.</summary>
    public void Replace(params IReadOnlyList<(string Name, byte[] Content)> files)
    {
        if (files.FirstOrDefault(file => !SavePaths.SetFiles.Contains(file.Name)).Name is { } stranger)
            throw new ArgumentException($"{stranger} is missing in SavePaths.SetFiles.");
        using var _ = access.EnterScope();
        try
        {
            TryToReplace(files);
        }
        catch (IOException fault) when (Disk.IsFull(fault) && Directory.Exists(SavePaths.Previous))
        {
            // The set before the last one takes as much room as the next one needs, which is worth more.
            Disk.DeleteFolder(SavePaths.Previous);
            TryToReplace(files);
        }
    }

    /// <summary>Gives the device another player's set, or none: nothing of the old one stays, wherever this is cut off.</summary>
    /// <param name="folder">Where the new set lies. It is gone afterwards.</param>
    public void Exchange(string folder)
    {
        using var _ = access.EnterScope();
        Disk.CreateFolder(SavePaths.Saves);
        Disk.CreateFolder(folder);
        // From here on, the new set counts.
        Disk.MoveFolder(folder, SavePaths.Incoming);
        TakeIncoming();
        isPreviousRefused = false;
    }

    /// <summary>Takes in a file that an older version of the game kept beside the saves, unless they hold one of that name.</summary>
    public void TemporaryMoveFilesFromDataToSave(string fileName)
    {
        var old = Path.Combine(SavePaths.Data, fileName);
        if (!File.Exists(old) || File.Exists(SavePaths.InSaves(fileName)))
            return;
        Replace((fileName, File.ReadAllBytes(old)));
        Disk.Delete(old);
    }

    /// <summary>Whether the game can go on with what is there, be it nothing at all.</summary>
    public bool IsUsable() => IsComplete(SavePaths.Saves) || (IsNew() && !IsComplete(SavePaths.Previous));

    /// <summary>Refuses the newest set for the one before it, as long as there is one.</summary>
    public void GoBack()
    {
        if (!isPreviousRefused && IsComplete(SavePaths.Previous))
            Refuse();
    }

    /// <summary>Moves a refused set out of the way. The one before it takes its place, if that is complete.</summary>
    public void Refuse()
    {
        var hasPrevious = !isPreviousRefused && IsComplete(SavePaths.Previous);
        var time = DateTime.Now.ToString("yyyy-MM-dd HH.mm.ss.fff", CultureInfo.InvariantCulture);
        var refused = Path.Combine(SavePaths.Refused, time);
        Disk.MoveFiles(SavePaths.Saves, refused, overwrite: true);
        if (hasPrevious)
        {
            // Copied, not moved: if this is cut off, the next start refuses the half copy and tries again.
            Disk.CopyMissingFiles(SavePaths.Previous, SavePaths.Saves);
            isPreviousRefused = true;
        }
        else if (Directory.Exists(SavePaths.Previous))
        {
            Disk.MoveFiles(SavePaths.Previous, Path.Combine(refused, "Previous"), overwrite: true);
            Disk.DeleteFolder(SavePaths.Previous);
        }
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
            var counted = BinarySerializer.Load<SaveFilesData>(Path.Combine(folder, SavePaths.CountFile));
            // Earlier versions of the game counted the files of others, too.
            return counted?.SaveFilesCount is { } count && (count == Count(Disk.Files(folder)) || count == Count(Directory.GetFiles(folder, "*", new EnumerationOptions())));
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return false;
        }
    }

    /// <summary>A new installation has its token before its first save.</summary>
    public static bool IsNew() => !Directory.Exists(SavePaths.Saves) || Disk.Files(SavePaths.Saves).All(path => Path.GetFileName(path) == SavePaths.TokenFile);

    /// <summary>The token always counts as there: a lost one is no damage, since the backend gives another.</summary>
    private static int Count(string[] files) => files.Count(path => Path.GetFileName(path) != SavePaths.TokenFile) + 1;

    private static void Check(string path)
    {
        switch (Path.GetFileName(path))
        {
            case SavePaths.VersionFile:
                if (GameSaveVersion.Read(path) != GameSaveVersion.Current)
                    throw new SerializationException("The saves are of another version.");
                break;
            case SavePaths.TokenFile:
                // A damaged one is no damaged save: the backend gives another.
                break;
            default:
                BinarySerializer.Check(File.ReadAllBytes(path));
                break;
        }
    }

    private void TryToReplace(IReadOnlyList<(string Name, byte[] Content)> files)
    {
        Repair();
        try
        {
            // From here on, the backup's presence tells that a replacement is under way.
            Disk.CreateFolder(SavePaths.Backup);
            Disk.MoveFiles(SavePaths.Saves, SavePaths.Backup);
            Disk.CreateFolder(SavePaths.Next);
            foreach (var (name, content) in files)
                Disk.WriteAll(Path.Combine(SavePaths.Next, name), content);
            Disk.CopyMissingFiles(SavePaths.Backup, SavePaths.Next);
            var count = Path.Combine(SavePaths.Next, SavePaths.CountFile);
            BinarySerializer.Save(count, new SaveFilesData(Count(Disk.Files(SavePaths.Next)) + (File.Exists(count) ? 0 : 1)));
            Disk.MoveFiles(SavePaths.Next, SavePaths.Saves);
            KeepBackupAsPrevious();
            isPreviousRefused = false;
        }
        catch
        {
            TryToRepair();
            throw;
        }
    }

    private static void TakeIncoming()
    {
        Disk.DeleteFolder(SavePaths.Backup);
        Disk.DeleteFolder(SavePaths.Next);
        Disk.DeleteFolder(SavePaths.Previous);
        DeleteFiles(SavePaths.Saves);
        Disk.CopyMissingFiles(SavePaths.Incoming, SavePaths.Saves);
        // It goes at once: half of it must never count.
        Disk.MoveFolder(SavePaths.Incoming, SavePaths.Next);
        Disk.DeleteFolder(SavePaths.Next);
    }

    private static bool HasFiles(string folder) => Disk.Files(folder).Length > 0;

    private static void DeleteFiles(string folder)
    {
        foreach (var file in Disk.Files(folder))
            Disk.Delete(file);
    }

    private static void KeepBackupAsPrevious()
    {
        Disk.DeleteFolder(SavePaths.Previous);
        Disk.MoveFolder(SavePaths.Backup, SavePaths.Previous);
        Disk.DeleteFolder(SavePaths.Next);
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
