using System.Formats.Nrbf;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Tells whether files of a set are as the game has written them, and whether all of them are there.</summary>
internal static class SavedFile
{
    public static bool IsWhole(string path)
    {
        if (!File.Exists(path))
            return false;
        try
        {
            switch (Path.GetFileName(path))
            {
                case SavePaths.VersionFile:
                    return GameSaveVersion.Read(path) == GameSaveVersion.Current;
                case SavePaths.TokenFile:
                    // A damaged one is no damaged save: the backend gives another.
                    return true;
                case SavePaths.CountFile:
                    return BinarySerializer.Load<SaveFilesData>(path) is not null;
                default:
                    return BelongsIn(Path.GetFileName(path), BinarySerializer.Decode(File.ReadAllBytes(path)));
            }
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return false;
        }
    }

    /// <summary>Whoever puts files back by hand may exchange their names: one country would go on with the coins of another.</summary>
    private static bool BelongsIn(string file, SerializationRecord root) => root is not ClassRecord record || record.TypeName.FullName switch
    {
        "SharedGameSaveV1" => file == SavePaths.SharedFile,
        "CountrySaveV1" => SavePaths.ProgressFiles.Contains(file) && file != SavePaths.SharedFile && CountryOf(record) is var country && (country == Country.none || file == SavePaths.FileOf(country)),
        "TutorialProgressDataV1" => file == SavePaths.TutorialFile,
        "TransactionStagingData" => file == SavePaths.StagingFile,
        nameof(SaveFilesData) or nameof(InstallationToken) => false,
        _ => true,
    };

    /// <summary>Older saves don't say it.</summary>
    private static Country CountryOf(ClassRecord save) => save.HasMember("Country") ? (Country)save.GetClassRecord("Country")!.GetInt32("value__") : Country.none;

    /// <summary>How many files the folder should hold, if it doesn't hold so many; otherwise 0.</summary>
    public static int CountBeforeLoss(string folder)
    {
        var path = Path.Combine(folder, SavePaths.CountFile);
        if (!IsWhole(path))
            return 0;
        var count = BinarySerializer.Load<SaveFilesData>(path)!.SaveFilesCount;
        // Earlier versions of the game counted the files of others, too.
        return count == Count(Disk.Files(folder)) || count == Count(Directory.GetFiles(folder, "*", new EnumerationOptions())) ? 0 : count;
    }

    /// <param name="folder">Where the rest of the set lies.</param>
    /// <param name="atLeast">With more than there are, the set counts as damaged.</param>
    public static void WriteCount(string folder, int atLeast = 0)
    {
        var path = Path.Combine(folder, SavePaths.CountFile);
        var count = Count(Disk.Files(folder)) + (File.Exists(path) ? 0 : 1);
        BinarySerializer.Save(path, new SaveFilesData(Math.Max(count, atLeast)));
    }

    /// <summary>The token always counts as there: a lost one is no damage, since the backend gives another.</summary>
    private static int Count(string[] files) => files.Count(path => Path.GetFileName(path) != SavePaths.TokenFile) + 1;
}
