using System.Diagnostics;
using System.Reactive.Disposables;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>Two games that save into one folder would destroy each other's progress, so the first one has it until it ends.</summary>
public static class FolderClaim
{
    /// <summary>Fails when the folder can't be written to, or when another game keeps it.</summary>
    /// <param name="patience">Seconds: a game that is just closing may still save.</param>
    /// <returns>What has to be held on to.</returns>
    public static IDisposable Take(string folder, double patience = 3)
    {
        var file = Path.Combine(folder, "in-use");
        for (var start = Stopwatch.GetTimestamp(); ; Thread.Sleep(100))
        {
            try
            {
                return ReleaseWhenEnded(new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException) when (Stopwatch.GetElapsedTime(start).TotalSeconds < patience)
            {
            }
        }
    }

    /// <summary>
    /// On Linux a message is shown by a copy of the process, which outlives it and would keep the folder until somebody clicks.
    /// Whoever saves before the end holds the signal back, and is asked first.
    /// </summary>
    private static CompositeDisposable ReleaseWhenEnded(FileStream claim) => new(
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
        {
            if (!signal.Cancel)
                claim.Dispose();
        }),
        claim);
}
