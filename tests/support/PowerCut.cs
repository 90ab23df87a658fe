using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Tests.Support;

/// <summary>Ends the program, as far as its files are concerned, right before one of their changes.</summary>
public sealed class PowerCut : Exception
{
    /// <summary>Runs something until the change of that number.</summary>
    /// <returns>Whether it was cut off.</returns>
    public static bool At(int change, Action run)
    {
        string? lastWritten = null;
        var isOff = false;
        Disk.WatchChanges(path =>
        {
            if (change-- > 0 && !isOff)
            {
                lastWritten = path;
                return;
            }
            // What was being written when the lights went out is there by half.
            if (!isOff && Path.GetDirectoryName(lastWritten)?.EndsWith("Temp") == true && File.Exists(lastWritten))
                File.WriteAllBytes(lastWritten, File.ReadAllBytes(lastWritten)[..(int)(new FileInfo(lastWritten).Length / 2)]);
            isOff = true;
            throw new PowerCut();
        });
        try
        {
            run();
        }
        catch (PowerCut)
        {
        }
        finally
        {
            Disk.WatchChanges(null);
        }
        return isOff;
    }
}
