using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Sizzlecrest.Desktop;

/// <summary>What the player is told when the program ends by itself: a fault alone goes to a console that hardly anybody sees.</summary>
internal static class LastWords
{
    private const string Title = "Sizzlecrest";

    /// <summary>Whether the player has seen the game in this run.</summary>
    public static bool HasBegun { get; set; }

    public static void Tell(string text)
    {
        Console.Error.WriteLine(text);
        Sdl.ShowMessage(Title, text);
    }

    /// <summary>Has the player told of every fault that ends the program, on whatever thread.</summary>
    public static void Prepare()
    {
        AppDomain.CurrentDomain.UnhandledException += (_, end) => Sdl.ShowMessage(Title, Explain((Exception)end.ExceptionObject));
        OutliveRefusals();
    }

    /// <summary>
    /// When X11 refuses something, such as drawing with a broken driver, its library ends the program before there is any exception.
    /// Where only Wayland is installed, there is no such library.
    /// </summary>
    private static unsafe void OutliveRefusals()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out var library)
            && NativeLibrary.TryGetExport(library, "XSetErrorHandler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, Refusal*, int>, nint>)setHandler)(&Note);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe int Note(nint display, Refusal* refusal)
    {
        Console.Error.WriteLine($"X11 refused request {refusal->Request}.{refusal->Part} with error {refusal->Error}.");
        return 0;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Refusal
    {
        public int Type;
        public nint Display;
        public nint Resource;
        public nint Serial;
        public byte Error;
        public byte Request;
        public byte Part;
    }

    private static string Explain(Exception fault) => fault switch
    {
        NoSuitableGraphicsDeviceException => """
            Sizzlecrest can't draw on this computer.

            The graphics driver is missing or too old.
            Install the latest one for your graphics card, then start the game again.
            """,
        _ when HasBegun => $"""
            Sizzlecrest had to stop.

            Your restaurant is saved, except for the last seconds. Start the game again to go on.

            What went wrong:
            {fault.Message}
            """,
        _ => $"""
            Sizzlecrest can't start.

            Restart the computer and try again.
            If that doesn't help, install the game again. Your restaurant stays.

            What went wrong:
            {fault.Message}
            """,
    };
}
