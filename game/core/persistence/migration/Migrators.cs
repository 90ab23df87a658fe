namespace Sizzlecrest.Core.Persistence;

/// <summary>One link of the chain from the first save version to the newest.</summary>
public sealed record MigrationData(string NameOfVersionToMigrateFrom, string NameOfVersionToMigrateTo, Migrator Migrator);

/// <summary>Carries a save file over to the next version.</summary>
public abstract class Migrator(string nameOfClassToMigrateFrom, string nameOfClassToMigrateTo)
{
    protected string NameOfClassToMigrateFrom { get; } = nameOfClassToMigrateFrom;

    protected string NameOfClassToMigrateTo { get; } = nameOfClassToMigrateTo;

    public abstract void PerformMigration(string pathToFileWithSave, string pathToSaveMigration);
}

/// <summary>Reads a record as the class that took the old one's place. What both have under the same name is kept.</summary>
public sealed class BinaryMigrator<T>(string nameOfClassToMigrateFrom, string nameOfClassToMigrateTo)
    : Migrator(nameOfClassToMigrateFrom, nameOfClassToMigrateTo) where T : class
{
    public override void PerformMigration(string pathToFileWithSave, string pathToSaveMigration)
    {
        var binder = new DeserializationBinder(NameOfClassToMigrateFrom, NameOfClassToMigrateTo);
        var data = BinarySerializerFactory
            .Serializer(PathTools.ContainingFolder(pathToFileWithSave), binder)
            .LoadFile<T>(PathTools.LastPathComponent(pathToFileWithSave))
            ?? throw new ArgumentNullException("MigrationFile", "Object couldn't be deseriaized after migration.");
        BinarySerializerFactory
            .Serializer(PathTools.ContainingFolder(pathToSaveMigration), null)
            .SaveFile(PathTools.LastPathComponent(pathToSaveMigration), data);
    }
}
