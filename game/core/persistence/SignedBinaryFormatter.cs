/*
 * Turns an object into a payload followed by its HMAC-SHA256 under ConfigData.SaveKey, and back
 * again. Both directions go through ComputeHmac, so a change to the key or the hash makes existing
 * files fail the check. Deserialize builds objects only from a record that Decode has returned,
 * thus after the signature has matched.
 */
using System.Formats.Nrbf;
using System.Runtime.Serialization;
using System.Security.Cryptography;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Writes a signature behind the record, so that a file edited outside the game is refused.</summary>
public sealed class SignedBinaryFormatter(DeserializationBinder? binder) : IBinaryFormatter
{
    private const int SignatureLength = HMACSHA256.HashSizeInBytes;

    public void Serialize(Stream serializationStream, object graph)
    {
        using var buffer = new MemoryStream();
        RecordWriter.Write(buffer, graph);
        // All of the buffer is signed, with the zeros behind what was written.
        var payload = buffer.GetBuffer();
        serializationStream.Write(payload);
        serializationStream.Write(ComputeHmac(payload));
    }

    public T Deserialize<T>(Stream serializationStream) => new RecordReader(binder).Build<T>(Decode(serializationStream));

    public static byte[] ComputeHmac(ReadOnlySpan<byte> bytes) => HMACSHA256.HashData(ConfigData.SaveKey, bytes);

    internal static SerializationRecord Decode(Stream stream)
    {
        using var buffer = new MemoryStream();
        stream.CopyTo(buffer);
        var file = buffer.ToArray();
        if (file.Length <= SignatureLength)
            throw new SignatureNotPresentException();

        // The signature is the last 32 bytes: a file of 1056 bytes splits into 1024 of payload and
        // 32 of signature.
        var payload = file.AsSpan(..^SignatureLength);
        var signature = file.AsSpan(payload.Length);
        SerializationRecord record;
        try
        {
            record = RecordReader.Decode(new MemoryStream(file, 0, payload.Length));
        }
        catch (SerializationException fault)
        {
            // A payload that can't be decoded counts as unsigned, while a readable one with
            // another signature is reported as invalid.
            throw new SignatureNotPresentException(fault);
        }
        return signature.SequenceEqual(ComputeHmac(payload)) ? record : throw new SignatureInvalidException();
    }
}
