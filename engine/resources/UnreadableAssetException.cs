namespace Sizzlecrest.Engine.Resources;

/// <summary>A file of the game that is there and makes no sense: damaged on the disk, or a slip of whoever wrote it.</summary>
public sealed class UnreadableAssetException(string file, Exception reason) : Exception($"{file}: {reason.Message}", reason)
{
    /// <summary>Below the assets folder.</summary>
    public string File => file;

    /// <summary>Names the file in whatever fails while it is read.</summary>
    public static T Read<T>(string file, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception fault) when (fault is not UnreadableAssetException)
        {
            throw new UnreadableAssetException(file, fault);
        }
    }
}
