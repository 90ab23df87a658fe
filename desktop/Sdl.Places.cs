using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>Where screens and windows are, and how large.</summary>
internal static partial class Sdl
{
    [StructLayout(LayoutKind.Sequential)]
    public record struct Area(int X, int Y, int Width, int Height);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayBounds")]
    private static partial int GetArea(int display, out Area area);

    public static Area GetArea(int display)
    {
        _ = GetArea(display, out var area);
        return area;
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayUsableBounds")]
    private static partial int GetFreeArea(int display, out Area area);

    /// <summary>Without the system's bars and docks.</summary>
    public static Area GetFreeArea(int display)
    {
        _ = GetFreeArea(display, out var area);
        return area;
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayDPI")]
    private static partial int GetDpi(int display, out float diagonal, out float horizontal, out float vertical);

    /// <summary>On Windows, what the player has chosen; elsewhere what the screen tells of itself.</summary>
    public static float GetDpi(int display) => GetDpi(display, out _, out var dpi, out _) == 0 ? dpi : 96;

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowDisplayIndex")]
    public static partial int GetWindowDisplay(nint window);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Mode(uint Format, int Width, int Height, int Rate, nint System);

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentDisplayMode")]
    private static partial int GetMode(int display, out Mode mode);

    /// <summary>How many pictures a second the window's screen shows, without fractions; 0 if nobody knows.</summary>
    public static int GetScreenRate(nint window) => GetMode(GetWindowDisplay(window), out var mode) == 0 ? mode.Rate : 0;

    [LibraryImport(Library, EntryPoint = "SDL_GetGlobalMouseState")]
    private static partial uint GetMouse(out int x, out int y);

    [LibraryImport(Library, EntryPoint = "SDL_GetPointDisplayIndex")]
    private static partial int GetDisplay(in Area point);

    /// <summary>The screen that the mouse is on.</summary>
    public static int DisplayOfMouse
    {
        get
        {
            _ = GetMouse(out var x, out var y);
            return Math.Max(0, GetDisplay(new(x, y, 0, 0)));
        }
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowSize")]
    private static partial void GetSize(nint window, out int width, out int height);

    /// <summary>In the units of mouse events, which can be larger than pixels.</summary>
    public static (int Width, int Height) GetSize(nint window)
    {
        GetSize(window, out var width, out var height);
        return (width, height);
    }

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowSize")]
    private static partial void SetSize(nint window, int width, int height);

    public static void SetSize(nint window, (int Width, int Height) size) => SetSize(window, size.Width, size.Height);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowMinimumSize")]
    private static partial void SetSmallestSize(nint window, int width, int height);

    /// <summary>The player can't make the window smaller than this.</summary>
    public static void SetSmallestSize(nint window, (int Width, int Height) size) => SetSmallestSize(window, size.Width, size.Height);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowPosition")]
    private static partial void GetPlace(nint window, out int x, out int y);

    /// <summary>Of its picture, without the title bar.</summary>
    public static (int X, int Y) GetPlace(nint window)
    {
        GetPlace(window, out var x, out var y);
        return (x, y);
    }

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowPosition")]
    private static partial void SetPlace(nint window, int x, int y);

    public static void SetPlace(nint window, (int X, int Y) place) => SetPlace(window, place.X, place.Y);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowWMInfo")]
    private static unsafe partial int GetSystemInfo(nint window, byte* info);

    /// <summary>The window as the system knows it.</summary>
    public static unsafe nint GetSystemHandle(nint window)
    {
        // The library's version comes first, then which system it is.
        var info = stackalloc byte[128];
        info[0] = 2;
        return GetSystemInfo(window, info) == 0 ? 0 : *(nint*)(info + 8);
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    private static partial uint GetFlags(nint window);

    /// <summary>Neither put away nor as large as the screen.</summary>
    public static bool HasOwnSize(nint window)
    {
        const uint fullscreen = 0x1, minimised = 0x40, maximised = 0x80;
        return (GetFlags(window) & (fullscreen | minimised | maximised)) == 0;
    }
}
