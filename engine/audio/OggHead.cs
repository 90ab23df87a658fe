using System.Buffers.Binary;

namespace Sizzlecrest.Engine.Audio;

/// <summary>What the first and the last page of a sound file say about it. Setting up a decoder to ask takes longer than a frame can spare.</summary>
internal readonly record struct OggHead(int Channels, int SampleRate, long Samples)
{
    private const int PageHead = 27;
    private const int LongestPage = PageHead + 255 + 255 * 255;

    public static OggHead Read(Stream file)
    {
        Span<byte> first = stackalloc byte[PageHead + 1 + 16];
        file.ReadExactly(first);
        var packet = first[(PageHead + 1)..];
        if (!first.StartsWith("OggS"u8) || !packet[1..].StartsWith("vorbis"u8))
            throw new InvalidDataException("This is no Ogg Vorbis sound.");
        return new(packet[11], BinaryPrimitives.ReadInt32LittleEndian(packet[12..]), FindEnd(file));
    }

    /// <summary>Each page says up to which sample it goes.</summary>
    private static long FindEnd(Stream file)
    {
        var tail = new byte[Math.Min(file.Length, LongestPage)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);
        for (var at = tail.AsSpan().LastIndexOf("OggS"u8); at >= 0; at = tail.AsSpan(0, at).LastIndexOf("OggS"u8))
        {
            // The same four letters may stand in the sound itself.
            if (IsLastPage(tail.AsSpan(at)))
                return BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(at + 6));
        }
        throw new InvalidDataException("The sound has no end.");
    }

    private static bool IsLastPage(ReadOnlySpan<byte> page)
    {
        if (page.Length < PageHead || page.Length < PageHead + page[PageHead - 1])
            return false;
        var length = PageHead + page[PageHead - 1];
        foreach (var segment in page.Slice(PageHead, page[PageHead - 1]))
            length += segment;
        return length == page.Length;
    }
}
