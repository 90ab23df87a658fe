using System.Text;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class SaveSetTests : StageTest
{
    private static readonly string[] Files = [SavePaths.SharedFile, SavePaths.FileOf(Country.italy)];

    private readonly SaveSet saves = new();

    public SaveSetTests() => Log.WriteTo(_ => { }, _ => { });

    private void Save(string value) =>
        saves.Replace([(SavePaths.VersionFile, GameSaveVersion.Write()), .. Files.Select(file => (file, BinarySerializer.Write(value)))]);

    private static string? Load(string file) => BinarySerializer.Load<string>(SavePaths.InSaves(file));

    /// <summary>What all files of the set say; fails when they don't agree.</summary>
    private string Saved()
    {
        Assert.True(saves.IsComplete(SavePaths.Saves));
        Assert.False(Directory.Exists(SavePaths.Next) || Directory.Exists(SavePaths.Backup));
        return Assert.Single(Files.Select(Load).Distinct())!;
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
        Disk.CreateFolder(SavePaths.Saves);
        BinarySerializer.Save(SavePaths.InSaves(SavePaths.TokenFile), "token");
        for (var change = 0; PowerCut.At(change, () => Save("1")); change++)
        {
            SaveSet.Repair();
            Assert.Equal("token", Load(SavePaths.TokenFile));
            if (File.Exists(SavePaths.InSaves(Files[0])))
                return;
            Assert.Single(Disk.Files(SavePaths.Saves));
        }
        Assert.Fail("No cut-off save was complete.");
    }

    [Fact]
    public void On_a_full_disk_the_next_set_takes_the_room_of_the_last_but_one()
    {
        Save("1");
        Save("2");
        Disk.WatchChanges(path =>
        {
            const int noSpaceLeft = 28;
            if (path == Path.Combine(SavePaths.Next, Files[1]) && Directory.Exists(SavePaths.Previous))
                throw new IOException("No space left on device", noSpaceLeft);
        });
        Save("3");
        Disk.WatchChanges(null);
        Assert.Equal("3", Saved());
        Assert.True(saves.IsComplete(SavePaths.Previous));
    }

    [Fact]
    public void A_file_of_an_older_version_joins_the_saves_and_is_counted()
    {
        Save("1");
        var old = Path.Combine(device.DataFolder, SavePaths.StagingFile);
        File.WriteAllBytes(old, File.ReadAllBytes(SavePaths.InSaves(Files[0])));
        saves.TemporaryMoveFilesFromDataToSave(SavePaths.StagingFile);
        Save("2");
        Assert.Equal("2", Saved());
        Assert.Equal("1", Load(SavePaths.StagingFile));
        Assert.False(File.Exists(old));
    }

    [Fact]
    public void A_refusal_cut_off_anywhere_still_ends_with_the_set_before()
    {
        for (var change = 0; ; change++)
        {
            Save("old");
            Save("new");
            File.WriteAllText(SavePaths.InSaves(Files[0]), "damaged");
            var wasCut = PowerCut.At(change, new SaveSet().Refuse);
            if (new SaveSet() is var next && !next.IsUsable())
                next.Refuse();
            Assert.Equal("old", Saved());
            if (!wasCut)
                break;
        }
    }

    [Fact]
    public void Saves_of_an_older_version_are_carried_over_along_the_whole_chain()
    {
        saves.Replace(
            (SavePaths.VersionFile, Encoding.UTF8.GetBytes("""{"name":"Version-1"}""")),
            (SavePaths.SharedFile, BinarySerializer.Write(new Purse { stars = 12.5 })),
            (SavePaths.TokenFile, BinarySerializer.Write("token")));
        Assert.False(saves.IsUsable());

        new MigrationSupervisor(saves,
        [
            new("Version0", "Version1", new Dictionary<string, string> { ["Wallet"] = nameof(BankSharedSaveLoadDataV1) }),
            new("Version-1", "Version0", new Dictionary<string, string> { [nameof(Purse)] = "Wallet" }),
        ]).Migrate();

        Assert.True(saves.IsComplete(SavePaths.Saves));
        Assert.Equal(12.5, BinarySerializer.Load<BankSharedSaveLoadDataV1>(SavePaths.InSaves(SavePaths.SharedFile))!.Stars);
        Assert.Equal("token", Load(SavePaths.TokenFile));
    }

    private sealed class Purse
    {
        public double stars;
    }
}
