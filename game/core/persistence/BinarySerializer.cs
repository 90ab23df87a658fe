using System.Formats.Nrbf;
using System.Runtime.Serialization;
using System.Security.Cryptography;
using System.Text.Json;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Records as files, each with a signature behind it, so that one edited outside the game is refused.</summary>
public static class BinarySerializer
{
    private const int SignatureLength = HMACSHA256.HashSizeInBytes;

    public static void Save(string path, object record) => Disk.WriteAll(path, Write(record));

    /// <summary>The record, or null when there is no such file.</summary>
    public static T? Load<T>(string path) where T : class => File.Exists(path) ? Read<T>(File.ReadAllBytes(path)) : null;

    public static byte[] Write(object record)
    {
        using var buffer = new MemoryStream();
        RecordWriter.Write(buffer, record);
        // All of the buffer is signed, with the zeros behind what was written.
        var payload = buffer.GetBuffer();
        return [.. payload, .. Sign(payload)];
    }

    /// <summary>Reads a <typeparamref name="T"/> and nothing else.</summary>
    /// <param name="file">All of the file.</param>
    /// <param name="newName">What a class is called now, by its name in the file.</param>
    public static T Read<T>(byte[] file, Func<string, string>? newName = null) => new RecordReader(newName).Build<T>(Decode(file));

    /// <summary>Whether the file itself is at fault, and not the disk or the program: reading it again won't help.</summary>
    public static bool IsDamage(Exception fault) => fault is SerializationException or InvalidCastException or JsonException;

    /// <summary>What the file holds, without building any of it. Fails when it is damaged.</summary>
    internal static SerializationRecord Decode(byte[] file)
    {
        var length = file.Length - SignatureLength;
        if (length > 0 && file.AsSpan(length).SequenceEqual(Sign(file.AsSpan(..length))))
            return RecordReader.Decode(new MemoryStream(file, 0, length));
        // The first versions of the game didn't sign their files. In a damaged one, something follows the record.
        using var stream = new MemoryStream(file);
        var record = RecordReader.Decode(stream);
        return stream.Position == stream.Length ? record : throw new SerializationException("The file's signature is wrong.");
    }

    private static byte[] Sign(ReadOnlySpan<byte> payload) => HMACSHA256.HashData(ConfigData.SaveKey, payload);
}
