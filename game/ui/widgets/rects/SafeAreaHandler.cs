using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Tells how much of the screen a notch or round corners take away, in units of the canvas.</summary>
public static class SafeAreaHandler
{
    public static bool IsScreenCut => Screen.SafeArea.Height < Screen.Size.Y;

    public static float TopPadding => (Screen.Size.Y - Screen.SafeArea.Top) * Unit;

    public static float BottomPadding => Screen.SafeArea.Y * Unit;

    private static Screen Screen => Stage.Current.Screen;

    private static float Unit => Canvas.Width / Screen.Size.X;
}
