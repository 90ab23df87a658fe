using Sizzlecrest.Desktop;

namespace Sizzlecrest.Tests.Desktop;

public sealed class DeviceTests
{
    [Fact]
    public void The_device_keeps_its_id_and_settings_between_runs()
    {
        var folder = Directory.CreateTempSubdirectory("sizzlecrest-").FullName;
        try
        {
            var first = new Device(folder);
            first.Preferences.SetInt("SoundOptions", 1);
            first.Preferences.SetInt("Gone", 3);
            first.Preferences.Remove("Gone");

            var second = new Device(folder);
            Assert.Equal(first.Id, second.Id);
            Assert.Equal((1, 7, false), (second.GetInt("SoundOptions"), second.GetInt("Gone", 7), second.Has("Gone")));
            var before = first.Uptime;
            Assert.InRange(second.Uptime - before, 0, 10);

            // A file that a crash left half written must not keep the game from starting.
            File.WriteAllText(Path.Combine(folder, "preferences.json"), "{\"SoundOp");
            Assert.False(new Device(folder).Has("SoundOptions"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void Only_one_game_at_a_time_has_the_folder()
    {
        var folder = Directory.CreateTempSubdirectory("sizzlecrest-").FullName;
        try
        {
            using (FolderClaim.Take(folder))
                Assert.ThrowsAny<IOException>(() => FolderClaim.Take(folder));
            FolderClaim.Take(folder).Dispose();
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
