using System.Globalization;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Persistence;

/// <summary>What of the progress is gone for good.</summary>
public enum Loss
{
    Nothing,
    Part,
    All,
}

/// <summary>
/// The player's save files as one set. A new set replaces the old one as a whole or not at all,
/// wherever the program is cut off, and the last complete set is kept in case the newest gets damaged.
/// </summary>
public sealed class SaveSet
{
    private readonly Lock access = new();
    private readonly Patience patience = new();
    private volatile bool isHurried;
    private bool isPreviousRefused;

    /// <summary>Where the player's files are, the newest first.</summary>
    private static string[] Sets => [SavePaths.Saves, SavePaths.Previous];

    private bool HasPrevious => !isPreviousRefused && IsComplete(SavePaths.Previous);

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

    /// <summary>Windows gives a program that has to end a few seconds, so from now on all saves have one together, with the one that is under way.</summary>
    public void HurryUp()
    {
        isHurried = true;
        patience.Renew();
    }

    /// <summary>Replaces the set by these files, and by the old ones of other names.</summary>
    public void Replace(params IReadOnlyList<(string Name, byte[] Content)> files)
    {
        if (files.FirstOrDefault(file => !SavePaths.SetFiles.Contains(file.Name)).Name is { } stranger)
            throw new ArgumentException($"{stranger} is missing in SavePaths.SetFiles.");
        using var _ = access.EnterScope();
        if (!isHurried)
            patience.Renew();
        patience.Share(() =>
        {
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
        });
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
    public bool IsUsable() => IsComplete(SavePaths.Saves) || (IsNew() && !HasFiles(SavePaths.Previous));

    /// <summary>Refuses the newest set for the one before it, as long as there is one.</summary>
    public void GoBack()
    {
        if (HasPrevious)
            Refuse();
    }

    /// <summary>Puts a refused set aside. The one before it takes its place or, if that is damaged as well, whatever is whole in either.</summary>
    /// <param name="unreadable">The newest file of some name, if it looks whole and holds nothing that the game can use.</param>
    public void Refuse(string? unreadable = null)
    {
        var time = DateTime.Now.ToString("yyyy-MM-dd HH.mm.ss.fff", CultureInfo.InvariantCulture);
        var refused = Path.Combine(SavePaths.Refused, time);
        if (HasPrevious)
        {
            Disk.MoveFiles(SavePaths.Saves, refused, overwrite: true);
            // Copied, not moved: if this is cut off, the next start refuses the half copy and tries again.
            Disk.CopyMissingFiles(SavePaths.Previous, SavePaths.Saves);
            isPreviousRefused = true;
            return;
        }
        Disk.CopyMissingFiles(SavePaths.Saves, refused);
        Disk.CopyMissingFiles(SavePaths.Previous, Path.Combine(refused, "Previous"));
        Disk.DeleteFolder(SavePaths.Next);
        if (LossByRefusal(unreadable) != Loss.All)
        {
            Disk.CreateFolder(SavePaths.Next);
            foreach (var file in FindWhole(unreadable))
                Disk.Copy(file, Path.Combine(SavePaths.Next, Path.GetFileName(file)));
            Disk.WriteAll(Path.Combine(SavePaths.Next, SavePaths.VersionFile), GameSaveVersion.Write());
            SavedFile.WriteCount(SavePaths.Next);
        }
        Exchange(SavePaths.Next);
    }

    /// <summary>What a refusal would cost beyond the last moments.</summary>
    /// <param name="unreadable">The newest file of some name, if it looks whole and holds nothing that the game can use.</param>
    public Loss LossByRefusal(string? unreadable = null)
    {
        if (HasPrevious)
            return Loss.Nothing;
        var left = FindWhole(unreadable).Count(file => SavePaths.ProgressFiles.Contains(Path.GetFileName(file)));
        var known = SavePaths.ProgressFiles.Count(name => name == SavePaths.SharedFile || Sets.Any(folder => File.Exists(Path.Combine(folder, name))));
        var counted = Sets.Max(SavedFile.CountBeforeLoss) - SavePaths.CommonFiles.Count;
        return left == 0 ? Loss.All : left < Math.Max(known, counted) ? Loss.Part : Loss.Nothing;
    }

    /// <summary>Whether the folder holds all files of a set, none of them damaged.</summary>
    public bool IsComplete(string folder) =>
        File.Exists(Path.Combine(folder, SavePaths.CountFile)) && Disk.Files(folder).All(SavedFile.IsWhole) && SavedFile.CountBeforeLoss(folder) == 0;

    /// <summary>A new installation has its token before its first save.</summary>
    public static bool IsNew() => !Directory.Exists(SavePaths.Saves) || Disk.Files(SavePaths.Saves).All(path => Path.GetFileName(path) == SavePaths.TokenFile);

    /// <summary>The newest whole file of each name. The game makes the version and the count anew.</summary>
    private static IEnumerable<string> FindWhole(string? unreadable) => SavePaths.SetFiles
        .Where(name => name is not (SavePaths.VersionFile or SavePaths.CountFile))
        .Select(name => Sets.Select(folder => Path.Combine(folder, name)).FirstOrDefault(path => path != unreadable && SavedFile.IsWhole(path)))
        .OfType<string>();

    private void TryToReplace(IReadOnlyList<(string Name, byte[] Content)> files)
    {
        Repair();
        var countBeforeLoss = SavedFile.CountBeforeLoss(SavePaths.Saves);
        try
        {
            // From here on, the backup's presence tells that a replacement is under way.
            Disk.CreateFolder(SavePaths.Backup);
            Disk.MoveFiles(SavePaths.Saves, SavePaths.Backup);
            Disk.CreateFolder(SavePaths.Next);
            foreach (var (name, content) in files)
                Disk.WriteAll(Path.Combine(SavePaths.Next, name), content);
            TakeRestAlong();
            // What is lost all the same must be missed at the next start.
            SavedFile.WriteCount(SavePaths.Next, countBeforeLoss);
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

    /// <summary>What the new set doesn't replace comes from the last one or, if it was damaged there since, from the one before.</summary>
    private static void TakeRestAlong()
    {
        foreach (var name in SavePaths.SetFiles.Where(name => !File.Exists(Path.Combine(SavePaths.Next, name))))
        {
            var older = Path.Combine(SavePaths.Previous, name);
            if (!SavedFile.IsWhole(Path.Combine(SavePaths.Backup, name)) && SavedFile.IsWhole(older))
                Disk.Copy(older, Path.Combine(SavePaths.Next, name));
        }
        Disk.CopyMissingFiles(SavePaths.Backup, SavePaths.Next);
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
