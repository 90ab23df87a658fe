using System.Globalization;

namespace Sizzlecrest.Services;

/// <summary>
/// The file in which the stand-in services write down what a real one would have been sent, one entry a line.
/// Nothing secret belongs here: no token, no key, no e-mail address. Nobody waits for the disk before <see cref="Dispose"/>.
/// </summary>
public sealed class ServiceLog(string folder, TimeProvider clock) : IDisposable
{
    public const string FileName = "services.log";
    private const long FullAt = 2_000_000;

    private readonly string path = Path.Combine(folder, FileName);
    private readonly Lock access = new();
    private Task writing = Task.CompletedTask;

    public void Write(string service, string entry)
    {
        var time = clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        var line = $"{time} {service}: {entry.ReplaceLineEndings("\n").Trim('\n').Replace("\n", "\n    ")}\n";
        lock (access)
            writing = writing.ContinueWith(_ => Append(line), TaskScheduler.Default);
    }

    public void Dispose() => writing.Wait();

    private void Append(string line)
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (new FileInfo(path) is { Exists: true, Length: > FullAt })
                File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, line);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // A full disk must not end the game for the sake of a log.
        }
    }
}
