using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Desktop;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Desktop;

public sealed class DeviceTests : IDisposable
{
    private readonly FakeDevice owner = new();

    public void Dispose() => owner.Dispose();

    [Fact]
    public void The_device_keeps_its_id_and_settings_between_runs()
    {
        var first = new Device(owner.DataFolder);
        first.Preferences.SetInt("SoundOptions", 1);
        first.Preferences.SetInt("Gone", 3);
        first.Preferences.Remove("Gone");
        first.Finish();

        var second = new Device(owner.DataFolder);
        Assert.Equal(first.Id, second.Id);
        Assert.Equal((1, 7, false), (second.GetInt("SoundOptions"), second.GetInt("Gone", 7), second.Has("Gone")));
        var before = first.Uptime;
        Assert.InRange(second.Uptime - before, 0, 10);

        // A file that a crash left half written must not keep the game from starting.
        File.WriteAllText(Path.Combine(owner.DataFolder, "preferences.json"), "{\"SoundOp");
        Assert.False(new Device(owner.DataFolder).Has("SoundOptions"));
    }

    [Fact]
    public void A_switch_switches_at_once_while_another_program_looks_into_the_settings()
    {
        var computer = new Device(owner.DataFolder);
        var isOpenElsewhere = true;
        Disk.WatchChanges(_ =>
        {
            if (Volatile.Read(ref isOpenElsewhere))
                throw new UnauthorizedAccessException();
        });
        computer.SetInt("SoundOptions", 1);
        // Whoever waited for it here would have given up.
        Volatile.Write(ref isOpenElsewhere, false);
        computer.Finish();
        Disk.WatchChanges(null);
        Assert.Equal(1, new Device(owner.DataFolder).GetInt("SoundOptions"));
    }

    [Fact]
    public void An_id_that_a_power_cut_has_left_as_zeros_is_replaced_for_good()
    {
        File.WriteAllBytes(Path.Combine(owner.DataFolder, "device-id"), new byte[32]);
        var id = new Device(owner.DataFolder).Id;
        Assert.True(Guid.TryParseExact(id, "N", out _));
        Assert.Equal(id, new Device(owner.DataFolder).Id);
    }

    [Fact]
    public void A_new_folder_is_for_its_player_alone_and_one_that_was_there_before_keeps_its_rights()
    {
        if (OperatingSystem.IsWindows())
            return;
        const UnixFileMode playerAlone = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        var (fresh, shared) = (Path.Combine(owner.DataFolder, "fresh"), Path.Combine(owner.DataFolder, "shared"));
        Directory.CreateDirectory(shared);
        File.SetUnixFileMode(shared, playerAlone | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);
        Assert.Equal(playerAlone, File.GetUnixFileMode(new Device(fresh).DataFolder));
        Assert.Equal(playerAlone | UnixFileMode.OtherRead | UnixFileMode.OtherExecute, File.GetUnixFileMode(new Device(shared).DataFolder));
    }

    [Fact]
    public void Only_one_game_at_a_time_has_the_folder()
    {
        using (FolderClaim.Take(owner.DataFolder))
            Assert.ThrowsAny<IOException>(() => FolderClaim.Take(owner.DataFolder, patience: .2));
        FolderClaim.Take(owner.DataFolder).Dispose();
    }
}
