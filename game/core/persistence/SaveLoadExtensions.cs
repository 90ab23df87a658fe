/*
 * Turns records into signed binary or JSON, and writes them to or reads them from a file given by
 * folder and name. PersistentStore writes its set through SaveToBinary and SaveToJson, while
 * GameSaveLoader reads through LoadBinary and records the new version with SaveToJson. ToBinary
 * and ToJson yield the bytes alone, without touching the disk.
 */
using System.Text;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

public static class SaveLoadExtensions
{
    public static string GetSaveFilePath(string fileName) => SavePaths.GetPathForSaveFile(fileName);

    public static void SaveToBinary<T>(T objectToSave, string pathToFolder, string saveFileName) where T : notnull
    {
        Disk.CreateFolder(pathToFolder);
        BinarySerializerFactory.Serializer(pathToFolder, null).SaveFile(saveFileName, objectToSave);
    }

    /// <summary>
    /// Unlike SaveToBinary, this doesn't create the folder first.
    /// </summary>
    public static void SaveToJson<T>(T objectToSave, string pathToFolder, string saveFileName)
    {
        try
        {
            using var stream = Disk.Write(Path.Combine(pathToFolder, saveFileName));
            stream.Write(ToJson(objectToSave));
        }
        catch (Exception fault)
        {
            ErrorReporting.ReportException($"{saveFileName} couldn't be saved", "Saving process was interrupted.", fault.StackTrace ?? "");
            // Passed on after the report, so that the caller doesn't go on as if the file were
            // written: CommitMigration, for one, then keeps the migration folder.
            throw;
        }
    }

    /// <summary>A signed record as it stands in its file.</summary>
    public static byte[] ToBinary(object objectToSave)
    {
        using var stream = new MemoryStream();
        new PermissiveSignedBinaryFormatter(null).Serialize(stream, objectToSave);
        return stream.ToArray();
    }

    /// <summary>
    /// GetBytes puts no byte order mark in front, so the content starts with the JSON itself.
    /// </summary>
    public static byte[] ToJson<T>(T objectToSave) => Encoding.UTF8.GetBytes(new JsonConverter().ObjectToJson(objectToSave));

    public static T? LoadBinary<T>(string pathToFolder, string fileName) where T : class =>
        BinarySerializerFactory.Serializer(pathToFolder, null).LoadFile<T>(fileName);

    /// <summary>A record of the player's saves in this build's version; null when nothing was saved.</summary>
    public static T? LoadBinarySaveWithMigations<T>(string loadFileName, List<MigrationData> migrations) where T : class =>
        new GameSaveLoader<T>(new MigrationSupervisor(migrations)).LoadGameSave(
            GetSaveFilePath(Constants.FileWithSaveVersionName), ConfigData.RequiredSaveVersionName, GetSaveFilePath(loadFileName));
}
