using System.Formats.Nrbf;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Core.Persistence;

/// <summary>The record alone, as the first versions of the game saved it.</summary>
public sealed class SimpleBinaryFormatter(DeserializationBinder? binder) : IBinaryFormatter
{
    public void Serialize(Stream serializationStream, object graph) => RecordWriter.Write(serializationStream, graph);

    public T Deserialize<T>(Stream serializationStream) => new RecordReader(binder).Build<T>(Decode(serializationStream));

    internal static SerializationRecord Decode(Stream stream)
    {
        var record = RecordReader.Decode(stream);
        // A damaged signed file could otherwise pass as an old one.
        return stream.ReadByte() < 0 ? record : throw new SerializationException("Something follows the record.");
    }
}
