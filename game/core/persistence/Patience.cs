namespace Sizzlecrest.Core.Persistence;

/// <summary>
/// Windows refuses to replace a file that another program has open, or to rename a folder around one, and virus scanners and
/// backups look into every new file. They need milliseconds, so whoever changes files tries again. The server has this, too.
/// </summary>
internal sealed class Patience
{
    /// <summary>They take a second, or longer on a busy machine: each one counts.</summary>
    private const int Attempts = 100, MillisecondsBetween = 10;

    /// <summary>That of the changes that belong together, while there are such.</summary>
    [ThreadStatic]
    private static Patience? shared;

    private int left = Attempts;

    public void Renew() => Volatile.Write(ref left, Attempts);

    /// <summary>All changes in it have this second together, so that nobody waits for each when all are refused for good.</summary>
    public void Share(Action changes)
    {
        shared = this;
        try
        {
            changes();
        }
        finally
        {
            shared = null;
        }
    }

    public static void Try(Action change) => Try(() =>
    {
        change();
        return true;
    });

    public static T Try<T>(Func<T> change)
    {
        for (var patience = shared ?? new(); ; Thread.Sleep(MillisecondsBetween))
        {
            try
            {
                return change();
            }
            catch (Exception fault) when (MayPass(fault) && Interlocked.Decrement(ref patience.left) > 0)
            {
            }
        }
    }

    /// <summary>
    /// Windows has many codes for it: what was just deleted may even be there still. What is missing or full stays so, and so does
    /// what other systems refuse: there, the fault has their own code inside.
    /// </summary>
    private static bool MayPass(Exception fault)
    {
        const int missingFile = 2, missingFolder = 3, diskFull = 112;
        return fault is IOException or UnauthorizedAccessException && (uint)(fault.InnerException ?? fault).HResult >> 16 == 0x8007
            && (fault.HResult & 0xFFFF) is not (missingFile or missingFolder or diskFull);
    }
}
