namespace Sizzlecrest.Core.Persistence;

/// <summary>Every change to the player's files happens here, one operation at a time, so that a test can pull the plug between any two.</summary>
public static class Disk
{
    private sealed class Watch
    {
        public Action<string>? BeforeChange;
    }

    private static readonly PerRun<Watch> Run = new();

    /// <summary>Hears the path of each file or folder that is about to change.</summary>
    public static void WatchChanges(Action<string>? beforeChange) => Run.Value.BeforeChange = beforeChange;

    /// <summary>Those files of a set of saves that lie directly inside a folder.</summary>
    public static string[] Files(string folder) => [.. SavePaths.SetFiles.Select(name => Path.Combine(folder, name)).Where(File.Exists)];

    /// <summary>Creates or empties the file. What was written is on the disk, not only on its way there, once the stream is closed.</summary>
    public static Stream Write(string path) => Patience.Try(() =>
    {
        AboutToChange(path);
        return new SafeStream(path);
    });

    public static void WriteAll(string path, ReadOnlySpan<byte> content)
    {
        using var stream = Write(path);
        stream.Write(content);
    }

    public static void Copy(string source, string target)
    {
        using var from = File.OpenRead(source);
        using var to = Write(target);
        from.CopyTo(to);
    }

    public static void Move(string source, string target, bool overwrite = false) => Patience.Try(() =>
    {
        AboutToChange(target);
        File.Move(source, target, overwrite);
    });

    public static void Delete(string path) => Patience.Try(() =>
    {
        AboutToChange(path);
        File.Delete(path);
    });

    public static void CreateFolder(string path)
    {
        if (Directory.Exists(path))
            return;
        Patience.Try(() =>
        {
            AboutToChange(path);
            Directory.CreateDirectory(path);
        });
    }

    public static void MoveFolder(string source, string target) => Patience.Try(() =>
    {
        AboutToChange(target);
        Directory.Move(source, target);
    });

    /// <summary>Deletes the folder, if there is one, with everything in it, file by file.</summary>
    public static void DeleteFolder(string path)
    {
        if (!Directory.Exists(path))
            return;
        foreach (var folder in Directory.GetDirectories(path))
            DeleteFolder(folder);
        foreach (var file in Directory.GetFiles(path))
            Delete(file);
        Patience.Try(() =>
        {
            AboutToChange(path);
            Directory.Delete(path);
        });
    }

    /// <summary>Moves the set of saves that lies in a folder. Whatever else is there stays.</summary>
    public static void MoveFiles(string source, string target, bool overwrite = false)
    {
        if (!Directory.Exists(source))
            return;
        CreateFolder(target);
        foreach (var file in Files(source))
            Move(file, Path.Combine(target, Path.GetFileName(file)), overwrite);
    }

    /// <summary>Copies those files of a set that the other folder lacks.</summary>
    public static void CopyMissingFiles(string source, string target)
    {
        foreach (var file in Files(source))
        {
            var copy = Path.Combine(target, Path.GetFileName(file));
            if (File.Exists(copy))
                continue;
            CreateFolder(target);
            Copy(file, copy);
        }
    }

    public static bool IsFull(IOException fault)
    {
        const int onUnix = 28;
        const int onWindows = unchecked((int)0x80070070);
        return fault.HResult is onUnix or onWindows;
    }

    private static void AboutToChange(string path) => Run.Value.BeforeChange?.Invoke(path);

    /// <summary>The files hold keys to the player's progress, so nobody else on this machine may read them.</summary>
    private static FileStreamOptions ForPlayerAlone()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    private sealed class SafeStream(string path) : FileStream(path, ForPlayerAlone())
    {
        protected override void Dispose(bool disposing)
        {
            if (disposing && CanWrite)
                Flush(flushToDisk: true);
            base.Dispose(disposing);
        }
    }
}
