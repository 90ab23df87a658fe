using System.Numerics;

namespace Sizzlecrest.Engine.Animation;

internal static class PartPlace
{
    /// <summary>The matrix of seven values: x, y, turn, lean, sx, sy, stretch. Y points downwards and turns go clockwise.</summary>
    public static Matrix3x2 Matrix(float x, float y, float turn, float lean, float sx, float sy, float stretch)
    {
        var (sin, cos) = MathF.SinCos(turn * (MathF.PI / 180));
        var slant = MathF.Tan(lean * (MathF.PI / 180));
        var (wide, high) = (sx / stretch, sy * stretch);
        return new Matrix3x2(wide * cos, wide * sin, high * (-sin - slant * cos), high * (cos - slant * sin), x, y);
    }
}
