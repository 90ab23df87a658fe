using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Server;

/// <summary>What the server keeps holds keys to players' progress, so nobody else on the machine may read it.</summary>
internal static class OwnFiles
{
    private const UnixFileMode Others =
        UnixFileMode.GroupRead | UnixFileMode.GroupWrite | UnixFileMode.GroupExecute
        | UnixFileMode.OtherRead | UnixFileMode.OtherWrite | UnixFileMode.OtherExecute;

    public static void CreateFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>Shuts others out of a file or folder that an earlier server, or a backup, left open to them.</summary>
    /// <returns>The same path.</returns>
    public static string Close(string path)
    {
        // Some disks know no rights.
        Try(() =>
        {
            if (!OperatingSystem.IsWindows() && Path.Exists(path) && File.GetUnixFileMode(path) is var mode && (mode & Others) != 0)
                File.SetUnixFileMode(path, mode & ~Others);
        });
        return path;
    }

    /// <summary>To write to. The folder is made, too.</summary>
    public static FileStream Open(string path, FileMode mode, FileShare share = FileShare.ReadWrite)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return Patience.Try(() => new FileStream(path, options));
    }

    /// <summary>Whoever looks finds the old file or the new one, and never half of it.</summary>
    public static void Replace(string path, Action<FileStream> write)
    {
        var arriving = path + ".new";
        try
        {
            using (var file = Open(arriving, FileMode.Create))
                write(file);
            Patience.Try(() => File.Move(arriving, path, overwrite: true));
        }
        catch
        {
            Try(() => File.Delete(arriving));
            throw;
        }
    }

    /// <summary>For what is only tidied up: if the disk refuses, all stays as it is.</summary>
    public static void Try(Action change)
    {
        try
        {
            change();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
        }
    }
}
