namespace Sizzlecrest.Desktop;

/// <summary>Keeps the window as large to the eye as it was, wherever the player moves it.</summary>
internal sealed class WindowPlace
{
    private readonly nint window;
    private double density;

    /// <param name="window">Has its size, but isn't shown yet.</param>
    /// <param name="isCentred">Moves it to the middle of what is free.</param>
    public WindowPlace(nint window, bool isCentred)
    {
        this.window = window;
        var display = Display.Of(window);
        density = display.Density;
        Sdl.SetSmallestSize(window, display.SmallestSize);
        if (isCentred)
            Sdl.SetPlace(window, display.Place(Sdl.GetSize(window)));
    }

    /// <summary>The window may be on another screen, which may be as dense as the last one.</summary>
    public void Follow()
    {
        var display = Display.Of(window);
        if (display.Density == density || !Sdl.HasOwnSize(window))
            return;
        var size = display.Take(Sdl.GetSize(window), density);
        density = display.Density;
        Sdl.SetSmallestSize(window, display.SmallestSize);
        Sdl.SetSize(window, size);
        Sdl.SetPlace(window, display.Place(size, Sdl.GetPlace(window)));
    }
}
