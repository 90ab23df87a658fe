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
    public void What_Windows_refuses_for_good_holds_up_a_whole_save_no_longer_than_one_file()
    {
        Save("1");
        var attempts = 0;
        Disk.WatchChanges(_ =>
        {
            attempts++;
            throw new UnauthorizedAccessException();
        });
        Assert.Throws<UnauthorizedAccessException>(() => Save("2"));
        Disk.WatchChanges(null);
        // One more is the attempt to repair.
        Assert.InRange(attempts, 100, 101);
        Assert.Equal("1", Saved());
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_refusal_cut_off_anywhere_still_ends_with_the_set_before_or_what_is_whole_of_both(bool isPreviousDamaged)
    {
        for (var change = 0; ; change++)
        {
            Save("old");
            Save("new");
            File.WriteAllText(SavePaths.InSaves(Files[0]), "damaged");
            if (isPreviousDamaged)
                File.WriteAllText(Path.Combine(SavePaths.Previous, Files[1]), "damaged");
            var wasCut = PowerCut.At(change, () => new SaveSet().Refuse());
            SaveSet.Repair();
            if (new SaveSet() is var next && !next.IsUsable())
                next.Refuse();
            Assert.True(next.IsUsable());
            Assert.Equal(["old", isPreviousDamaged ? "new" : "old"], Files.Select(Load));
            if (!wasCut)
                break;
        }
    }

    /// <summary>Each kind of damage to the last set alone, or to both.</summary>
    public static TheoryData<string, bool> Damages =>
        new(from kind in new[] { "cut", "emptied", "zeroed", "deleted", "one bit flipped" } from isInBoth in new[] { false, true } select (kind, isInBoth));

    [Theory]
    [MemberData(nameof(Damages))]
    public void Damage_to_any_file_costs_the_last_two_saves_at_most_or_is_told(string kind, bool isInBoth)
    {
        foreach (var (file, savesAfterwards) in from file in SavePaths.SetFiles from count in Enumerable.Range(0, 4) select (file, count))
        {
            var when = $"{file}, {savesAfterwards} saves later";
            Disk.DeleteFolder(SavePaths.Saves);
            // Everybody is in Italy; the other two restaurants wait.
            var all = SavePaths.SetFiles.Except([SavePaths.VersionFile, SavePaths.CountFile]).ToList();
            saves.Replace([(SavePaths.VersionFile, GameSaveVersion.Write()), .. all.Select(name => (name, BinarySerializer.Write("0")))]);
            Save("1");
            Damage(SavePaths.InSaves(file), kind);
            if (isInBoth)
                Damage(Path.Combine(SavePaths.Previous, file), kind);
            for (var number = 2; number < 2 + savesAfterwards; number++)
                Save(number.ToString());

            var next = new SaveSet();
            var isLost = isInBoth && SavePaths.ProgressFiles.Contains(file) && (savesAfterwards == 0 || !Files.Contains(file));
            Assert.True(isLost == (!next.IsUsable() && next.LossByRefusal() == Loss.Part), when);
            if (!next.IsUsable())
                next.Refuse();
            Assert.True(next.IsUsable(), when);
            foreach (var name in SavePaths.ProgressFiles.Where(name => !isLost || name != file))
                Assert.True(int.Parse(Load(name)!) >= (Files.Contains(name) ? savesAfterwards - 1 : 0), $"{when}: {name}");
        }
    }

    private static void Damage(string path, string kind)
    {
        var file = File.ReadAllBytes(path);
        switch (kind)
        {
            case "cut":
                File.WriteAllBytes(path, file[..(file.Length / 2)]);
                break;
            case "emptied":
                File.WriteAllBytes(path, []);
                break;
            case "zeroed":
                File.WriteAllBytes(path, new byte[file.Length]);
                break;
            case "deleted":
                File.Delete(path);
                break;
            default:
                file[file.Length / 2] ^= 1;
                File.WriteAllBytes(path, file);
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
