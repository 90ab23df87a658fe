using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class SaveSetTests : StageTest
{
    private static readonly string[] Files = [Constants.SharedGameSaveFileName, Constants.ItalySaveFileName];

    private readonly SaveSet saves;

    public SaveSetTests()
    {
        var validator = new SaveFilesValidator(new DirectoryWrapper());
        saves = new SaveSet(validator, validator);
        Log.WriteTo(_ => { }, _ => { });
    }

    private void Save(string value) => saves.Replace(folder =>
    {
        SaveLoadExtensions.SaveToJson(new GameSaveVersion(Constants.SaveVersion1), folder, Constants.FileWithSaveVersionName);
        foreach (var file in Files)
            SaveLoadExtensions.SaveToBinary(value, folder, file);
    });

    /// <summary>What all files of the set say; fails when they don't agree.</summary>
    private string Saved()
    {
        Assert.True(saves.IsComplete(SavePaths.SavesDirectoryPath));
        Assert.False(Directory.Exists(SavePaths.TempSavesDirectoryPath) || Directory.Exists(SavePaths.BackupSavesDirectoryPath));
        return Assert.Single(Files
            .Select(file => SaveLoadExtensions.LoadBinary<string>(SavePaths.SavesDirectoryPath, file)!)
            .Distinct());
    }

    [Fact]
    public void A_save_cut_off_at_any_change_of_a_file_leaves_the_whole_old_or_the_whole_new_set()
    {
        Save("0");
        var last = "0";
        var outcomes = new HashSet<bool>();
        var number = 0;
        for (int change = 0, repairChange = 0; ; repairChange++)
        {
            var next = (++number).ToString();
            if (!PowerCut.At(change, () => Save(next)))
                break;
            // The start that mends it is cut off as well, at each of its own changes.
            if (!PowerCut.At(repairChange, SaveSet.Repair))
                (change, repairChange) = (change + 1, -1);
            SaveSet.Repair();

            var saved = Saved();
            Assert.True(saved == last || saved == next);
            outcomes.Add(saved == next);
            last = saved;
        }
        Assert.Equal(2, outcomes.Count);
    }

    [Fact]
    public void A_first_save_cut_off_leaves_a_new_installation_with_its_token()
    {
        SaveLoadExtensions.SaveToBinary("token", SavePaths.SavesDirectoryPath, Constants.SynchronizationFileInstallationToken);
        for (var change = 0; PowerCut.At(change, () => Save("1")); change++)
        {
            SaveSet.Repair();
            Assert.Equal("token", SaveLoadExtensions.LoadBinary<string>(SavePaths.SavesDirectoryPath, Constants.SynchronizationFileInstallationToken));
            if (File.Exists(SavePaths.GetPathForSaveFile(Files[0])))
                return;
            Assert.Single(Disk.Files(SavePaths.SavesDirectoryPath));
        }
        Assert.Fail("No cut-off save was complete.");
    }

    [Fact]
    public void On_a_full_disk_the_next_set_takes_the_room_of_the_last_but_one()
    {
        Save("1");
        Save("2");
        var previous = Path.Combine(SavePaths.SavesDirectoryPath, "Previous");
        Disk.WatchChanges(path =>
        {
            const int noSpaceLeft = 28;
            if (path == Path.Combine(SavePaths.TempSavesDirectoryPath, Files[1]) && Directory.Exists(previous))
                throw new IOException("No space left on device", noSpaceLeft);
        });
        Save("3");
        Disk.WatchChanges(null);
        Assert.Equal("3", Saved());
        Assert.True(saves.IsComplete(previous));
    }

    [Fact]
    public void A_file_of_an_older_version_joins_the_saves_and_is_counted()
    {
        Save("1");
        var old = Path.Combine(device.DataFolder, Constants.StagingFileName);
        File.WriteAllBytes(old, File.ReadAllBytes(SavePaths.GetPathForSaveFile(Files[0])));
        saves.TemporaryMoveFilesFromDataToSave(Constants.StagingFileName);
        Save("2");
        Assert.Equal("2", Saved());
        Assert.Equal("1", SaveLoadExtensions.LoadBinary<string>(SavePaths.SavesDirectoryPath, Constants.StagingFileName));
        Assert.False(File.Exists(old));
    }

    [Fact]
    public void A_refusal_cut_off_anywhere_still_ends_with_the_set_before()
    {
        for (var change = 0; ; change++)
        {
            Save("old");
            Save("new");
            File.WriteAllText(SavePaths.GetPathForSaveFile(Files[0]), "damaged");
            var wasCut = PowerCut.At(change, NewStart().Refuse);
            if (NewStart() is var next && !next.IsUsable())
                next.Refuse();
            Assert.Equal("old", Saved());
            if (!wasCut)
                break;
        }

        static SaveSet NewStart()
        {
            var validator = new SaveFilesValidator(new DirectoryWrapper());
            return new SaveSet(validator, validator);
        }
    }
}
