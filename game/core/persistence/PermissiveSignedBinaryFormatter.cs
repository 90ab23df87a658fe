using System.Formats.Nrbf;
using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Writes signed files, and reads them as well as those from before there were signatures.</summary>
public sealed class PermissiveSignedBinaryFormatter(DeserializationBinder? binder) : IBinaryFormatter
{
    private readonly SignedBinaryFormatter signingWorker = new(binder);

    public void Serialize(Stream serializationStream, object graph) => signingWorker.Serialize(serializationStream, graph);

    public T Deserialize<T>(Stream serializationStream) => new RecordReader(binder).Build<T>(Decode(serializationStream));

    /// <summary>Reads a file without building anything; a damaged one fails.</summary>
    internal static SerializationRecord Decode(Stream stream)
    {
        try
        {
            return SignedBinaryFormatter.Decode(stream);
        }
        catch (SignatureNotPresentException)
        {
            stream.Position = 0;
            return SimpleBinaryFormatter.Decode(stream);
        }
    }
}
