using System.Runtime.Serialization;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Turns records into bytes and back.</summary>
public interface IBinaryFormatter
{
    /// <summary>Reads a <typeparamref name="T"/> and nothing else; another record is a cast failure.</summary>
    T Deserialize<T>(Stream serializationStream);

    void Serialize(Stream serializationStream, object graph);
}

/// <summary>The file is too short for a signature, or what is signed holds no record.</summary>
public sealed class SignatureNotPresentException(Exception? reason = null) : Exception("The file isn't signed.", reason);

/// <summary>The file was changed after it had been signed.</summary>
public sealed class SignatureInvalidException() : Exception("The file's signature is wrong.");

public static class SaveFaults
{
    /// <summary>Whether the file itself is at fault, and not the disk or the program: reading it again won't help.</summary>
    public static bool IsDamage(Exception fault) =>
        fault is SignatureNotPresentException or SignatureInvalidException or SerializationException or InvalidCastException;
}
