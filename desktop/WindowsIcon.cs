using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>The icon in the program's file, which was painted for each size. Windows would blur one picture in the title bar.</summary>
internal static partial class WindowsIcon
{
    private const uint SetIcon = 0x0080, Small = 0, Big = 1;
    private const int SmallWidth = 49, BigWidth = 11;

    /// <param name="window">As Windows knows it.</param>
    public static void Show(nint window)
    {
        Show(window, Small, GetMeasure(SmallWidth));
        Show(window, Big, GetMeasure(BigWidth));
    }

    private static void Show(nint window, uint kind, int size)
    {
        if (ExtractIcons(Environment.ProcessPath!, 0, size, size, out var icon, out _, 1, 0) == 1)
            SendMessage(window, SetIcon, (nint)kind, icon);
    }

    [LibraryImport("user32", EntryPoint = "GetSystemMetrics")]
    private static partial int GetMeasure(int which);

    [LibraryImport("user32", EntryPoint = "PrivateExtractIconsW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial uint ExtractIcons(string file, int index, int width, int height, out nint icon, out uint resource, uint count, uint flags);

    [LibraryImport("user32", EntryPoint = "SendMessageW")]
    private static partial nint SendMessage(nint window, uint message, nint first, nint second);
}
