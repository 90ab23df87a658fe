using System.Runtime.InteropServices;
using Blocks = System.Runtime.InteropServices.NativeMemory;

namespace Sizzlecrest.Desktop;

/// <summary>The memory outside of .NET's, in which pictures are painted.</summary>
internal static class NativeMemory
{
    private const int OwnBlockFrom = -3;
    private const int SpareAtEnd = -1;
    private const int MostHeaps = -8;
    private const int LargeBlock = 256 << 10;

    /// <summary>What a driver without a graphics card asks for while one card of the menu makes way for the next.</summary>
    private const int BusiestFrame = 12 << 20;

    /// <summary>
    /// Has large blocks returned to the system as soon as they are free. Linux' C library would soon begin to keep them,
    /// and every picture that is painted leaves one. Small ones are kept: graphics drivers ask for some in every frame, and
    /// fetching them anew each time costs more than drawing. Painters share one heap beside the game's own, instead of filling one each.
    /// </summary>
    public static unsafe void KeepWhatIsNeeded()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)
            || !NativeLibrary.TryGetExport(library, "mallopt", out var address))
            return;
        var setOption = (delegate* unmanaged[Cdecl]<int, int, int>)address;
        _ = setOption(OwnBlockFrom, LargeBlock);
        _ = setOption(SpareAtEnd, 2 * BusiestFrame);
        _ = setOption(MostHeaps, 2);
    }

    /// <summary>
    /// Returns what lies free between blocks that are in use: Linux' C library keeps it for good, and where there is no graphics
    /// card, each closed popup leaves its texture pages there. Called beside the game, this costs no frame.
    /// </summary>
    public static unsafe void ReturnSpare()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "malloc_trim", out var address))
            _ = ((delegate* unmanaged[Cdecl]<nint, int>)address)(BusiestFrame);
    }

    /// <summary>Has as much at hand as the busiest frame needs, which would be held up by fetching it page by page.</summary>
    public static unsafe void FetchSpare()
    {
        if (!OperatingSystem.IsLinux())
            return;
        const int size = LargeBlock / 2;
        var blocks = stackalloc void*[BusiestFrame / size];
        for (var i = 0; i < BusiestFrame / size; i++)
            Blocks.Clear(blocks[i] = Blocks.Alloc(size), size);
        for (var i = BusiestFrame / size - 1; i >= 0; i--)
            Blocks.Free(blocks[i]);
    }
}
