using System.Globalization;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>A colour with opacity, not premultiplied.</summary>
public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    /// <summary>Tints nothing.</summary>
    public static readonly Color White = new(255, 255, 255);

    /// <summary>Leaves only the shape.</summary>
    public static readonly Color Black = new(0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA"; the # may be missing.</summary>
    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour: #RRGGBB or #RRGGBBAA is expected.");

    /// <summary>Reads a colour if it is one, else gives white.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length > 0 && text[0] == '#')
            text = text[1..];
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        if (text.Length == 6)
            value = value << 8 | 255;
        color = new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    /// <summary>From parts of 0 to 1.</summary>
    public static Color From(float red, float green, float blue, float alpha = 1) =>
        new(ToByte(red), ToByte(green), ToByte(blue), ToByte(alpha));

    /// <summary>The opacity from 0 to 1.</summary>
    public float Alpha => A / 255f;

    /// <summary>The same colour with an opacity from 0 to 1.</summary>
    public Color WithAlpha(float alpha) => this with { A = ToByte(alpha) };

    /// <summary>Tints one colour with another: part by part, white changes nothing.</summary>
    public static Color operator *(Color one, Color other)
    {
        if (one == White)
            return other;
        return other == White ? one : new(Times(one.R, other.R), Times(one.G, other.G), Times(one.B, other.B), Times(one.A, other.A));
    }

    /// <summary>A colour on the way from one to another: the first at 0, the second at 1.</summary>
    public static Color Lerp(Color from, Color to, float share) =>
        new(Lerp(from.R, to.R, share), Lerp(from.G, to.G, share), Lerp(from.B, to.B, share), Lerp(from.A, to.A, share));

    public override string ToString() => A == 255 ? $"#{R:X2}{G:X2}{B:X2}" : $"#{R:X2}{G:X2}{B:X2}{A:X2}";

    /// <summary>As vertices carry it. A glowing one adds its light to what lies below, instead of covering it.</summary>
    internal uint Premultiplied(bool glows) =>
        Times(R, A) | (uint)Times(G, A) << 8 | (uint)Times(B, A) << 16 | (glows ? 0u : (uint)A << 24);

    private static byte Times(int one, int other) => (byte)((one * other + 127) / 255);

    private static byte Lerp(byte from, byte to, float share) => (byte)Math.Clamp(MathF.Round(from + (to - from) * share), 0, 255);

    private static byte ToByte(float part) => (byte)Math.Clamp(MathF.Round(part * 255), 0, 255);
}
