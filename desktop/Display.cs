using System.Globalization;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>
/// A screen, and how large the game is on it: on a dense one it takes more pixels, so that it looks the same.
/// All is measured as windows are, in pixels or, on macOS, in points, which are never dense.
/// </summary>
/// <param name="Height">Of the whole screen.</param>
/// <param name="Free">What bars and docks leave.</param>
/// <param name="Density">1 on a usual screen, 2 where the player has all drawn at 200 %.</param>
internal readonly partial record struct Display(int Height, Sdl.Area Free, double Density)
{
    private const int TitleBar = 40;
    private const double UsualDpi = 96;
    private static readonly Lazy<double> LinuxDensity = new(ReadLinuxDensity);

    /// <summary>Where the window opens.</summary>
    public static Display First => Read(OperatingSystem.IsLinux() ? Sdl.DisplayOfMouse : 0);

    /// <summary>The one that shows most of the window.</summary>
    public static Display Of(nint window) => Read(Sdl.GetWindowDisplay(window));

    /// <summary>As large as the screen allows.</summary>
    public (int Width, int Height) UsualSize => Fit(640 * Density, 1136 * Density, Height * 9 / 10);

    /// <summary>Below it nothing can be read.</summary>
    public (int Width, int Height) SmallestSize => Fit(360 * Density, 640 * Density, Height);

    private int Title => (int)(TitleBar * Density);

    /// <summary>What a window of another screen becomes here.</summary>
    public (int Width, int Height) Take((int Width, int Height) size, double density) =>
        Fit(size.Width * Density / density, size.Height * Density / density, Height);

    /// <summary>Where a window has to be to be seen as a whole, with its title bar.</summary>
    /// <param name="size">Without the title bar, as the place.</param>
    /// <param name="wanted">The middle, if there is none.</param>
    public (int X, int Y) Place((int Width, int Height) size, (int X, int Y)? wanted = null)
    {
        var (left, top) = (Free.X, Free.Y + Title);
        var (right, bottom) = (Math.Max(left, Free.X + Free.Width - size.Width), Math.Max(top, Free.Y + Free.Height - size.Height));
        var (x, y) = wanted ?? ((left + right) / 2, (top + bottom) / 2);
        return (Math.Clamp(x, left, right), Math.Clamp(y, top, bottom));
    }

    private (int Width, int Height) Fit(double width, double height, int highest)
    {
        var share = Math.Min(1, Math.Min(highest, Free.Height - Title) / height);
        return ((int)(width * share), (int)(height * share));
    }

    private static Display Read(int display) => new(Sdl.GetArea(display).Height, Sdl.GetFreeArea(display), ReadDensity(display));

    private static double ReadDensity(int display) =>
        OperatingSystem.IsWindows() ? Sdl.GetDpi(display) / UsualDpi : OperatingSystem.IsLinux() ? LinuxDensity.Value : 1;

    /// <summary>Desktops note there how large they draw. What screens tell of their own size is often wrong.</summary>
    private static double ReadLinuxDensity()
    {
        if (Sdl.VideoDriver != "x11" || OpenDesktop(0) is not (not 0 and var desktop))
            return 1;
        var noted = Marshal.PtrToStringUTF8(GetDefault(desktop, "Xft", "dpi"));
        _ = CloseDesktop(desktop);
        return double.TryParse(noted, CultureInfo.InvariantCulture, out var dpi) ? Math.Max(1, dpi / UsualDpi) : 1;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint OpenDesktop(nint name);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetDefault", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetDefault(nint desktop, string program, string option);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int CloseDesktop(nint desktop);
}
