using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Sizzlecrest.Sealer;

/// <summary>The signature at the end of a program for macOS: hashes of its pages, and of what belongs to it.</summary>
internal static class MachSignature
{
    private const uint MachO64 = 0xFEEDFACF, SegmentCommand = 0x19, SignatureCommand = 0x1D;
    private const int CodePage = 4096, MemoryPage = 0x4000;

    /// <summary>Puts a signature without a signer in the place of the one that the program has.</summary>
    public static byte[] Replace(byte[] program, string identifier, byte[] info, byte[] resources)
    {
        if (Read(program, 0) != MachO64)
            throw new InvalidDataException("This is no program for one kind of Mac.");
        var (text, link, signature) = (0, 0, 0);
        for (int i = 0, at = 32; i < Read(program, 16); i++, at += (int)Read(program, at + 4))
        {
            var name = Encoding.ASCII.GetString(program, at + 8, 16).TrimEnd('\0');
            if (Read(program, at) == SignatureCommand)
                signature = at;
            else if (Read(program, at) == SegmentCommand && name == "__TEXT")
                text = at;
            else if (Read(program, at) == SegmentCommand && name == "__LINKEDIT")
                link = at;
        }
        if (text == 0 || link == 0 || signature == 0)
            throw new InvalidDataException("The program has no signature to replace.");

        var end = (int)Read(program, signature + 8);
        var (textStart, textLength) = (ReadLong(program, text + 40), ReadLong(program, text + 48));
        byte[] Sign() => Bundle(Directory(program.AsSpan(0, end), identifier, info, resources, textStart, textLength));

        // Its length stands in what it signs.
        var length = Sign().Length;
        BinaryPrimitives.WriteInt32LittleEndian(program.AsSpan(signature + 12), length);
        var linkLength = end + length - ReadLong(program, link + 40);
        BinaryPrimitives.WriteInt64LittleEndian(program.AsSpan(link + 48), linkLength);
        BinaryPrimitives.WriteInt64LittleEndian(program.AsSpan(link + 32), (linkLength + MemoryPage - 1) / MemoryPage * MemoryPage);
        return [.. program[..end], .. Sign()];
    }

    /// <summary>The requirements of whoever signs: none.</summary>
    private static byte[] Requirements => Blob(0xFADE0C01, Numbers(0));

    private static byte[] Directory(ReadOnlySpan<byte> code, string identifier, byte[] info, byte[] resources, long textStart, long textLength)
    {
        const int head = 88, withoutSigner = 2, sha256 = 2, pageBits = 12, mainProgram = 1;
        var name = Encoding.UTF8.GetBytes(identifier + '\0');
        // Those of what belongs to the program stand before the first page's, the last one first.
        byte[] hashes = [.. SHA256.HashData(resources), .. SHA256.HashData(Requirements), .. SHA256.HashData(info)];
        const int special = 3;
        var pages = (code.Length + CodePage - 1) / CodePage;
        using var all = new MemoryStream();
        all.Write(Numbers(0x20400, withoutSigner, head + name.Length + hashes.Length, head, special, pages, code.Length));
        all.Write([SHA256.HashSizeInBytes, sha256, 0, pageBits]);
        all.Write(Numbers(0, 0, 0, 0, 0, 0));
        all.Write(Numbers((int)(textStart >> 32), (int)textStart, (int)(textLength >> 32), (int)textLength, 0, mainProgram));
        all.Write(name);
        all.Write(hashes);
        for (var at = 0; at < code.Length; at += CodePage)
            all.Write(SHA256.HashData(code.Slice(at, Math.Min(CodePage, code.Length - at))));
        return Blob(0xFADE0C02, all.ToArray());
    }

    /// <summary>All parts, each named by its kind; the last one would hold the signer's own signature.</summary>
    private static byte[] Bundle(byte[] directory)
    {
        (int Kind, byte[] Blob)[] parts = [(0, directory), (2, Requirements), (0x10000, Blob(0xFADE0B01, []))];
        using var all = new MemoryStream();
        all.Write(Numbers(parts.Length));
        var place = 12 + 8 * parts.Length;
        foreach (var (kind, blob) in parts)
        {
            all.Write(Numbers(kind, place));
            place += blob.Length;
        }
        foreach (var (_, blob) in parts)
            all.Write(blob);
        return Blob(0xFADE0CC0, all.ToArray());
    }

    private static byte[] Blob(uint kind, byte[] content) => [.. Numbers((int)kind, 8 + content.Length), .. content];

    private static byte[] Numbers(params int[] numbers)
    {
        var bytes = new byte[4 * numbers.Length];
        for (var i = 0; i < numbers.Length; i++)
            BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(4 * i), numbers[i]);
        return bytes;
    }

    private static uint Read(byte[] program, int at) => BinaryPrimitives.ReadUInt32LittleEndian(program.AsSpan(at));

    private static long ReadLong(byte[] program, int at) => BinaryPrimitives.ReadInt64LittleEndian(program.AsSpan(at));
}
