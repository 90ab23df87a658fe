namespace Sizzlecrest.Core.Persistence;

/// <summary>
/// Windows refuses to replace a file that another program has open, or to rename a folder around one, and virus scanners and
/// backups look into every new file. They need milliseconds, so whoever changes files tries again. The server has this, too.
/// </summary>
internal static class Patience
{
    /// <summary>They take a second, or longer on a busy machine: each one counts.</summary>
    private const int Attempts = 100, MillisecondsBetween = 10;

    public static void Try(Action change) => Try(() =>
    {
        change();
        return true;
    });

    public static T Try<T>(Func<T> change)
    {
        for (var left = Attempts; ; Thread.Sleep(MillisecondsBetween))
        {
            try
            {
                return change();
            }
            catch (Exception fault) when (MayPass(fault) && --left > 0)
            {
            }
        }
    }

    /// <summary>Windows has many codes for it: what was just deleted may even be there still. What is missing or full stays so.</summary>
    private static bool MayPass(Exception fault)
    {
        const int missingFile = 2, missingFolder = 3, diskFull = 112;
        return fault is IOException or UnauthorizedAccessException && (uint)fault.HResult >> 16 == 0x8007
            && (fault.HResult & 0xFFFF) is not (missingFile or missingFolder or diskFull);
    }
}
