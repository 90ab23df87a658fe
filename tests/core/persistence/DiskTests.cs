using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class DiskTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    private string Folder(string name, params string[] files)
    {
        var folder = Path.Combine(device.DataFolder, name);
        Directory.CreateDirectory(folder);
        foreach (var file in files)
            File.WriteAllText(Path.Combine(folder, file), name);
        return folder;
    }

    private static string[] NamesIn(string folder) => [.. Disk.Files(folder).Select(Path.GetFileName)!];

    [Fact]
    public void Only_what_the_game_writes_is_counted_and_moved()
    {
        var source = Folder("a", "saveInfo", "staging", ".DS_Store", "staging (conflicted copy)");
        Assert.Equal(["saveInfo", "staging"], NamesIn(source));

        Disk.MoveFiles(source, Path.Combine(device.DataFolder, "b"));

        Assert.Empty(NamesIn(source));
        Assert.Equal(["saveInfo", "staging"], NamesIn(Path.Combine(device.DataFolder, "b")));
        Assert.True(File.Exists(Path.Combine(source, "staging (conflicted copy)")));
    }

    [Fact]
    public void Files_are_replaced_only_on_purpose()
    {
        var old = Folder("old", "saveInfo");
        var fresh = Folder("fresh", "saveInfo", "staging");

        Disk.CopyMissingFiles(fresh, old);
        Assert.Equal(("old", "fresh"), (File.ReadAllText(Path.Combine(old, "saveInfo")), File.ReadAllText(Path.Combine(old, "staging"))));

        Assert.ThrowsAny<IOException>(() => Disk.MoveFiles(fresh, old));
        Disk.MoveFiles(fresh, old, overwrite: true);
        Assert.Equal("fresh", File.ReadAllText(Path.Combine(old, "saveInfo")));
    }
}
