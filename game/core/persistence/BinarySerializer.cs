using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Records by file name in one folder.</summary>
public interface IBinarySerializer
{
    bool FileExsists(string fileNameWithExtension);

    void SaveFile<T>(string fileNameWithExtension, T objectToSave) where T : notnull;

    /// <summary>The record, or null when there is no such file.</summary>
    T? LoadFile<T>(string fileNameWithExtension) where T : class;
}

public sealed class BinarySerializer(IDiskAdapter diskAdapter, IBinaryFormatter binaryFormatter) : IBinarySerializer
{
    public BinarySerializer(string directory)
        : this(new DiskAdapter(directory), new PermissiveSignedBinaryFormatter(null)) { }

    public bool FileExsists(string fileNameWithExtension) => diskAdapter.FileExsists(fileNameWithExtension);

    public void SaveFile<T>(string fileNameWithExtension, T objectToSave) where T : notnull
    {
        using var stream = diskAdapter.WriteStream(fileNameWithExtension);
        binaryFormatter.Serialize(stream, objectToSave);
    }

    public T? LoadFile<T>(string fileNameWithExtension) where T : class
    {
        if (!diskAdapter.FileExsists(fileNameWithExtension))
            return null;
        using var stream = diskAdapter.ReadStream(fileNameWithExtension);
        return binaryFormatter.Deserialize<T>(stream);
    }
}

public static class BinarySerializerFactory
{
    public static IBinarySerializer Serializer(string path, DeserializationBinder? binder) =>
        new BinarySerializer(new DiskAdapter(path), new PermissiveSignedBinaryFormatter(binder));

    /// <summary>Reads and writes directly in the data folder, where the rules are kept.</summary>
    public static IBinarySerializer DefaultBinarySerializer() => Serializer(ApplicationData.PersistentPath, null);
}
