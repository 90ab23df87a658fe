using System.IO.Compression;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// A painted raster outside of the texture pages. Pictures have so many plain areas that a tenth of the memory is enough, and
/// unpacking them takes a twentieth of the time that painting them again would.
/// </summary>
/// <param name="scale">Pixels per unit.</param>
/// <param name="isLargest">Painted as large as it may get.</param>
/// <param name="open">Opens what <see cref="Pack"/> has made.</param>
internal sealed class PackedPixels(float scale, bool isLargest, Func<Stream> open)
{
    public PackedPixels(float scale, bool isLargest, byte[] packed) : this(scale, isLargest, () => new MemoryStream(packed)) { }

    public float Scale => scale;

    public bool IsLargest => isLargest;

    public static byte[] Pack(ReadOnlySpan<byte> pixels, CompressionLevel level)
    {
        using var stream = new MemoryStream();
        using (var packer = new ZLibStream(stream, level, leaveOpen: true))
            packer.Write(pixels);
        return stream.ToArray();
    }

    /// <summary>False for what was damaged on the disk.</summary>
    public bool TryUnpack(Span<byte> pixels)
    {
        try
        {
            using var unpacker = new ZLibStream(open(), CompressionMode.Decompress);
            // A checksum follows the pixels.
            return unpacker.ReadAtLeast(pixels, pixels.Length, throwOnEndOfStream: false) == pixels.Length && unpacker.ReadByte() < 0;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }
}
