using System.Runtime.InteropServices;
using System.Text;

namespace Sizzlecrest.Desktop;

/// <summary>
/// The events of the window library that MonoGame doesn't pass on: every press with its place in time, touches,
/// whole characters, minimising.
/// </summary>
internal static partial class Sdl
{
    public enum EventType : uint
    {
        Window = 0x200,
        KeyDown = 0x300,
        TextInput = 0x303,
        MouseMotion = 0x400,
        MouseDown = 0x401,
        MouseUp = 0x402,
        MouseWheel = 0x403,
        FingerDown = 0x700,
        FingerUp = 0x701,
        FingerMotion = 0x702,
    }

    public const byte WindowMinimised = 7;
    public const byte WindowRestored = 9;

    /// <summary>Mouse events that only repeat a touch come from this mouse.</summary>
    public const uint TouchMouse = uint.MaxValue;

    [Flags]
    public enum KeyModifiers : ushort
    {
        Shift = 0x0003,
        Control = 0x00C0,
        Alt = 0x0300,
        Command = 0x0C00,
    }

    /// <summary>The beginnings of all event kinds laid over each other.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    public struct Event
    {
        [FieldOffset(0)] public EventType Type;
        [FieldOffset(12)] public byte WindowEvent;
        [FieldOffset(13)] public byte KeyRepeats;
        [FieldOffset(12)] public uint Mouse;
        [FieldOffset(16)] public byte MouseButton;
        [FieldOffset(20)] public int MouseX;
        [FieldOffset(24)] public int MouseY;
        [FieldOffset(20)] public int WheelY;
        [FieldOffset(16)] public int KeyPlace;
        [FieldOffset(20)] public int KeySymbol;
        [FieldOffset(24)] public KeyModifiers KeyModifiers;
        [FieldOffset(8)] public long TouchDevice;
        [FieldOffset(16)] public long Finger;
        [FieldOffset(24)] public float FingerX;
        [FieldOffset(28)] public float FingerY;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    public delegate int EventFilter(nint data, nint happened);

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, static (name, assembly, path) =>
    {
        if (name != Library)
            return 0;
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, assembly, path);
    });

    private const string Library = "SDL2";

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetVideoDriver();

    /// <summary>What shows the windows, such as "windows", "cocoa", "x11" or "wayland".</summary>
    public static string? VideoDriver => Marshal.PtrToStringUTF8(GetVideoDriver());

    /// <summary>Whether windows are seen. Where no display can be reached, the library makes them all the same.</summary>
    public static bool HasScreen => VideoDriver is not ("offscreen" or "dummy");

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetHint(string name, string value);

    /// <summary>The game has no use for them, and some devices hold up the start for half a minute. To be called before there is a window.</summary>
    public static void LeaveControllersAlone()
    {
        foreach (var way in (string[])["JOYSTICK_HIDAPI", "JOYSTICK_RAWINPUT", "JOYSTICK_WGI", "JOYSTICK_MFI", "JOYSTICK_IOKIT", "XINPUT_ENABLED", "DIRECTINPUT_ENABLED"])
            _ = SetHint($"SDL_{way}", "0");
    }

    /// <summary>MonoGame keeps the screen on. The game may stay open for days, so the player's own settings hold.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_EnableScreenSaver")]
    public static partial void AllowScreenSaver();

    /// <summary>Has the driver keep each picture for as many turns of the screen.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GL_SetSwapInterval")]
    public static partial int SetTurns(int turns);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static partial void AddEventWatch(EventFilter filter, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    public static partial void RemoveEventWatch(EventFilter filter, nint data);

    /// <summary>0 for a touch screen; others, such as a trackpad, already move the mouse.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetTouchDeviceType")]
    public static partial int GetTouchDeviceType(long device);

    /// <summary>The keys that are held to change what others do.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetModState")]
    public static partial KeyModifiers GetHeldModifiers();

    /// <summary>Where the player's keyboard has a letter; 0 if it has none.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetScancodeFromKey")]
    public static partial int FindKeyPlace(int symbol);

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceWithFormatFrom")]
    private static partial nint CreateSurface(nint pixels, int width, int height, int depth, int rowBytes, uint format);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    private static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon")]
    private static partial void SetWindowIcon(nint window, nint surface);

    /// <summary>Gives the window an icon from RGBA pixels.</summary>
    public static unsafe void SetIcon(nint window, ReadOnlySpan<byte> pixels, int size)
    {
        const uint rgba = 0x16762004;
        fixed (byte* first = pixels)
        {
            var surface = CreateSurface((nint)first, size, size, 32, size * 4, rgba);
            SetWindowIcon(window, surface);
            FreeSurface(surface);
        }
    }

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ShowMessageBox(uint kind, string title, string text, nint window);

    /// <summary>A message is about to hold up the thread. Whoever listens hears only of those on their own.</summary>
    [field: ThreadStatic]
    public static event Action? MessageOpens;

    /// <summary>Tells the player something without the game's window, and waits until it was read.</summary>
    public static void ShowMessage(string title, string text)
    {
        const uint error = 0x10;
        MessageOpens?.Invoke();
        if (OperatingSystem.IsLinux())
            LinuxMessage.Show(title, text, () => ShowMessageBox(error, title, text, 0) == 0);
        else
            _ = ShowMessageBox(error, title, text, 0);
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    private static partial nint GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    private static partial void Free(nint memory);

    /// <summary>What the player has copied, here or elsewhere; empty when it is no text.</summary>
    public static string ClipboardText
    {
        get
        {
            var text = GetClipboardText();
            var copied = Marshal.PtrToStringUTF8(text) ?? "";
            Free(text);
            return copied;
        }
    }

    /// <summary>The text of a text event: up to 32 bytes that end with a zero.</summary>
    public static unsafe string TextOf(nint happened)
    {
        var bytes = new ReadOnlySpan<byte>((byte*)happened + 12, 32);
        var end = bytes.IndexOf((byte)0);
        return Encoding.UTF8.GetString(end < 0 ? bytes : bytes[..end]);
    }
}
