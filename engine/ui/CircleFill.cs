using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Draws the part of a picture that a clock's hand has passed.</summary>
internal static class CircleFill
{
    public static void Draw(DrawList list, Raster picture, in Rect area, float amount, bool clockwise)
    {
        // The hand meets the picture's edge in eight pieces: a corner ends every other one.
        var end = Math.Clamp(amount, 0, 1) * 8;
        for (var piece = 0; piece < end; piece++)
            Add(list, picture, area, EdgeAt(piece, clockwise), EdgeAt(Math.Min(piece + 1, end), clockwise));
    }

    private static void Add(DrawList list, Raster picture, in Rect area, Vector2 from, Vector2 to)
    {
        var centre = new Vector2(.5f);
        list.AddPiece(picture, area, centre, from, to, centre, Color.White);
    }

    /// <summary>Where a hand that has gone so many eighths of a turn from the top meets the edge of the square from 0 to 1.</summary>
    private static Vector2 EdgeAt(float eighths, bool clockwise)
    {
        var (sin, cos) = MathF.SinCos(eighths * MathF.PI / 4);
        var hand = new Vector2(clockwise ? sin : -sin, cos) / Math.Max(MathF.Abs(sin), MathF.Abs(cos));
        return new Vector2(.5f) + hand / 2;
    }
}
