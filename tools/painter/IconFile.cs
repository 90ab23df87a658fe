using System.Buffers.Binary;
using System.Text;
using Sizzlecrest.Engine.Resources;
using SkiaSharp;

namespace Sizzlecrest.Painter;

/// <summary>The program's icon in the sizes that a system shows, each painted for itself.</summary>
internal static class IconFile
{
    /// <summary>From the title bar to the largest tiles, also on dense screens.</summary>
    private static readonly int[] WindowsSizes = [16, 20, 24, 32, 40, 48, 64, 96, 128, 256];

    /// <summary>The names that macOS gives to the sizes, each for usual and for dense screens.</summary>
    private static readonly (string Name, int Size)[] MacSizes =
        [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic13", 256), ("ic08", 256), ("ic14", 512), ("ic09", 512), ("ic10", 1024)];

    /// <summary>Up to this size, the chef's face would be a smudge.</summary>
    private const int LargestSmall = 24;

    /// <param name="assets">Hold the icon's drawing.</param>
    /// <param name="extension">Of the system's file for icons.</param>
    public static byte[] Paint(Assets assets, string extension) => extension switch
    {
        ".ico" => ForWindows(assets),
        ".icns" => ForMac(assets),
        _ => throw new ArgumentException($"No system has icons in {extension} files."),
    };

    private static byte[] ForWindows(Assets assets)
    {
        const int head = 6, row = 16;
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write((ushort)0);
        writer.Write((ushort)1);
        writer.Write((ushort)WindowsSizes.Length);
        // Only the largest may be a PNG, for all that reads icons.
        var pictures = WindowsSizes.Select(size => (size, content: size < 256 ? Pixels(assets, size) : Png(assets, size))).ToList();
        var place = head + row * pictures.Count;
        foreach (var (size, content) in pictures)
        {
            // 0 stands for 256.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((ushort)0);
            writer.Write((ushort)1);
            writer.Write((ushort)32);
            writer.Write(content.Length);
            writer.Write(place);
            place += content.Length;
        }
        foreach (var (_, content) in pictures)
            writer.Write(content);
        return file.ToArray();
    }

    private static byte[] ForMac(Assets assets) =>
        Block("icns", [.. MacSizes.SelectMany(picture => Block(picture.Name, Png(assets, picture.Size)))]);

    private static byte[] Block(string name, byte[] content)
    {
        const int head = 8;
        var block = new byte[head + content.Length];
        Encoding.ASCII.GetBytes(name, block);
        BinaryPrimitives.WriteInt32BigEndian(block.AsSpan(4), block.Length);
        content.CopyTo(block, head);
        return block;
    }

    /// <summary>Plain pixels from the bottom up, and a mask of one bit each, which nobody needs beside their transparency.</summary>
    private static byte[] Pixels(Assets assets, int size)
    {
        const int head = 40;
        using var bitmap = Bitmap(assets, size);
        var info = new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using var pixels = new SKBitmap(info);
        bitmap.PeekPixels().ReadPixels(info, pixels.GetPixels(), info.RowBytes);
        var mask = new byte[(size + 31) / 32 * 4 * size];
        using var content = new MemoryStream();
        using var writer = new BinaryWriter(content);
        foreach (var number in (ReadOnlySpan<int>)[head, size, 2 * size, 1 | 32 << 16, 0, info.BytesSize + mask.Length, 0, 0, 0, 0])
            writer.Write(number);
        for (var row = size - 1; row >= 0; row--)
            writer.Write(pixels.GetPixelSpan().Slice(row * info.RowBytes, info.RowBytes));
        writer.Write(mask);
        return content.ToArray();
    }

    private static SKBitmap Bitmap(Assets assets, int size) =>
        assets.Picture(size <= LargestSmall ? "UI/window_icon_small" : "UI/window_icon").ToBitmap(size);

    private static byte[] Png(Assets assets, int size)
    {
        using var bitmap = Bitmap(assets, size);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
