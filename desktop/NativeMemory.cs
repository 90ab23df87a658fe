using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>The memory outside of .NET's, in which pictures are painted.</summary>
internal static class NativeMemory
{
    private const int OwnBlockFrom = -3;

    /// <summary>
    /// Has large blocks returned to the system as soon as they are free. Linux' C library would soon begin to keep them,
    /// and every picture that is painted leaves one.
    /// </summary>
    public static unsafe void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library)
            && NativeLibrary.TryGetExport(library, "mallopt", out var setOption))
            _ = ((delegate* unmanaged[Cdecl]<int, int, int>)setOption)(OwnBlockFrom, 256 << 10);
    }
}
