using System.Runtime.Serialization;
using System.Security.Cryptography;
using System.Text;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Core.Persistence;

/// <summary>A set of saves as one signed file, in which it moves from device to device.</summary>
public interface IChefCompression
{
    /// <param name="installId">The installation whose progress it is.</param>
    /// <param name="directoryToCompress">Where the set lies.</param>
    /// <returns>The package.</returns>
    byte[] CompressSave(string installId, string directoryToCompress);

    /// <summary>Whose progress a package holds. Its signature isn't looked at.</summary>
    string GetInstallId(string compressedFilePath);

    /// <summary>Fails when the package isn't exactly what a game has packed.</summary>
    void Validate(string compressedFilePath);

    void Decompress(string compressedFilePath, string directoryForDecompressedFiles);
}

/// <summary>
/// The installation's id, the number of files, each file's name and content, and a signature of all that. Texts and contents
/// follow their length in bytes; numbers have four bytes, the lowest first.
/// </summary>
public sealed class ChefCompressionImpl : IChefCompression
{
    private const int SignatureLength = HMACSHA256.HashSizeInBytes;

    public byte[] CompressSave(string installId, string directoryToCompress)
    {
        using var package = new MemoryStream();
        using var writer = new BinaryWriter(package);
        Write(writer, Encoding.UTF8.GetBytes(installId));
        var files = Disk.Files(directoryToCompress);
        writer.Write(files.Length);
        foreach (var file in files)
        {
            Write(writer, Encoding.UTF8.GetBytes(Path.GetFileName(file)));
            Write(writer, File.ReadAllBytes(file));
        }
        writer.Write(Sign(package.ToArray()));
        return package.ToArray();
    }

    public string GetInstallId(string compressedFilePath)
    {
        using var reader = new BinaryReader(File.OpenRead(compressedFilePath));
        return ReadText(reader);
    }

    public void Validate(string compressedFilePath) => Check(File.ReadAllBytes(compressedFilePath));

    public void Decompress(string compressedFilePath, string directoryForDecompressedFiles)
    {
        var package = File.ReadAllBytes(compressedFilePath);
        Check(package);
        using var reader = new BinaryReader(new MemoryStream(package, 0, package.Length - SignatureLength));
        ReadText(reader);
        Disk.CreateFolder(directoryForDecompressedFiles);
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = ReadText(reader);
            if (name is "" or "." or ".." || name.AsSpan().ContainsAny('/', '\\', ':'))
                throw new SerializationException("The package holds a file without a plain name.");
            Disk.WriteAll(Path.Combine(directoryForDecompressedFiles, name), ReadBlock(reader));
        }
    }

    private static void Check(byte[] package)
    {
        if (package.Length <= SignatureLength)
            throw new SerializationException("The package is too short to be one.");
        if (!CryptographicOperations.FixedTimeEquals(package.AsSpan(^SignatureLength..), Sign(package.AsSpan(..^SignatureLength))))
            throw new SerializationException("Invalid message checksum");
    }

    private static byte[] Sign(ReadOnlySpan<byte> content) => HMACSHA256.HashData(ConfigData.PackageKey, content);

    private static void Write(BinaryWriter writer, byte[] block)
    {
        writer.Write(block.Length);
        writer.Write(block);
    }

    private static string ReadText(BinaryReader reader) => Encoding.UTF8.GetString(ReadBlock(reader));

    private static byte[] ReadBlock(BinaryReader reader)
    {
        var stream = reader.BaseStream;
        var length = stream.Length - stream.Position >= sizeof(int) ? reader.ReadInt32() : -1;
        return length >= 0 && length <= stream.Length - stream.Position
            ? reader.ReadBytes(length)
            : throw new SerializationException("The package ends too early.");
    }
}
