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
        using (var packer = new DeflateStream(stream, level, leaveOpen: true))
            packer.Write(pixels);
        return stream.ToArray();
    }

    public void Unpack(Span<byte> pixels)
    {
        using var unpacker = new DeflateStream(open(), CompressionMode.Decompress);
        unpacker.ReadExactly(pixels);
    }
}
