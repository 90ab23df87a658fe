using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>What a window shows beside the play area when it is wider or higher than the game: a tiled picture in the area's shadow.</summary>
internal static class Surround
{
    private const float ShadowWidth = 46;
    private static readonly Color Shadow = Color.Parse("#1E0C07").WithAlpha(.75f);

    /// <param name="list">Covers the whole window.</param>
    /// <param name="screen">Tells where the game is.</param>
    /// <param name="tile">Repeats itself without a seam.</param>
    public static void Collect(DrawList list, Screen screen, Raster tile)
    {
        list.Clear(screen.WindowSize);
        list.Start(Matrix3x2.Identity, Color.White, null);
        var game = screen.PlayArea;
        var unit = game.Width / 1280;
        var size = Vector2.Round(tile.Size * unit);
        for (var x = game.Right % size.X - size.X; x < screen.WindowSize.X; x += size.X)
        {
            for (var y = game.Y % size.Y - size.Y; y < screen.WindowSize.Y; y += size.Y)
                list.Add(tile, new(x, y, size.X, size.Y));
        }

        var (low, high) = (game.Corner, new Vector2(game.Right, game.Top));
        var (outerLow, outerHigh) = (low - new Vector2(ShadowWidth * unit), high + new Vector2(ShadowWidth * unit));
        Fade(low, new(low.X, high.Y), new(outerLow.X, outerHigh.Y), outerLow);
        Fade(new(high.X, low.Y), high, outerHigh, new(outerHigh.X, outerLow.Y));
        Fade(low, new(high.X, low.Y), new(outerHigh.X, outerLow.Y), outerLow);
        Fade(new(low.X, high.Y), high, outerHigh, new(outerLow.X, outerHigh.Y));
        list.CloseCall();

        void Fade(Vector2 from, Vector2 to, Vector2 outerTo, Vector2 outerFrom) =>
            list.AddQuad(from, to, outerTo, outerFrom, Shadow, Shadow, Shadow.WithAlpha(0), Shadow.WithAlpha(0));
    }
}
