using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Reads records of a class under the name of another, when a save is carried over to a new version.</summary>
public sealed class DeserializationBinder(string baseTypeName, string nameOfTypeToMigrateTo)
{
    /// <summary>The class to build for a name in the file, or null when the game has none.</summary>
    public Type? BindToType(string typeName) =>
        RecordTypes.Find(typeName.Replace(baseTypeName, nameOfTypeToMigrateTo, StringComparison.Ordinal), typeof(object));
}
