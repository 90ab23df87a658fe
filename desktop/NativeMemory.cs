using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>The memory outside of .NET's, in which pictures are painted.</summary>
internal static class NativeMemory
{
    private const int OwnBlockFrom = -3;
    private const int SpareAtEnd = -1;

    /// <summary>
    /// Has large blocks returned to the system as soon as they are free. Linux' C library would soon begin to keep them,
    /// and every picture that is painted leaves one. Small ones are kept: graphics drivers ask for some in every frame, and
    /// fetching them anew each time costs more than drawing.
    /// </summary>
    public static unsafe void KeepWhatIsNeeded()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)
            || !NativeLibrary.TryGetExport(library, "mallopt", out var address))
            return;
        var setOption = (delegate* unmanaged[Cdecl]<int, int, int>)address;
        _ = setOption(OwnBlockFrom, 256 << 10);
        _ = setOption(SpareAtEnd, 16 << 20);
    }
}
