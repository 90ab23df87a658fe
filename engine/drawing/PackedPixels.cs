using System.IO.Compression;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// A painted raster outside of the texture pages. Pictures have so many plain areas that a tenth of the memory is enough, and
/// unpacking them takes a twentieth of the time that painting them again would.
/// </summary>
internal sealed class PackedPixels
{
    private readonly byte[] packed;

    public PackedPixels(PaintJob job)
    {
        (Scale, IsLargest) = (job.Scale, job.IsLargest);
        using var stream = new MemoryStream();
        using (var packer = new DeflateStream(stream, CompressionLevel.Fastest, leaveOpen: true))
            packer.Write(job.Pixels);
        packed = stream.ToArray();
    }

    /// <summary>Pixels per unit.</summary>
    public float Scale { get; }

    /// <summary>Painted as large as it may get.</summary>
    public bool IsLargest { get; }

    public void Unpack(Span<byte> pixels)
    {
        using var unpacker = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacker.ReadExactly(pixels);
    }
}
