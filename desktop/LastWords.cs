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
    public static void Prepare() => AppDomain.CurrentDomain.UnhandledException += (_, end) => Sdl.ShowMessage(Title, Explain((Exception)end.ExceptionObject));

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
