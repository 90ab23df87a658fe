/*
 * Checks the file operations of Disk on a fake device's data folder: which names belong to the
 * game, what is replaced, and how refusals are handled. WatchChanges sets a callback that Disk
 * runs with the path before each attempt, so a test can count attempts or refuse them by throwing.
 * That callback is shared by all of Disk, so each test that sets it takes it out again with null.
 * Folder writes the directory's name into each file, which shows later where it came from.
 */
using System.Diagnostics;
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
        // A name that only begins like one of the game's own is left alone, as is the hidden file;
        // the copy is still in its folder after the move.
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

        // The plain move has to fail on "saveInfo", which must remain in its source for the
        // overwriting move below.
        Assert.ThrowsAny<IOException>(() => Disk.MoveFiles(fresh, old));
        Disk.MoveFiles(fresh, old, overwrite: true);
        Assert.Equal("fresh", File.ReadAllText(Path.Combine(old, "saveInfo")));
    }

    /// <summary>Each path is refused at first, as it is on Windows while another program looks into the file or has just done so.</summary>
    [Theory]
    [InlineData(5, "access denied")]
    [InlineData(32, "used by another program")]
    [InlineData(145, "folder not empty")]
    [InlineData(183, "exists already")]
    public void What_is_refused_for_a_moment_is_done_all_the_same(int code, string message)
    {
        var source = Folder("a", "saveInfo", "staging");
        var (next, last) = (Path.Combine(device.DataFolder, "b"), Path.Combine(device.DataFolder, "c"));
        var refused = new HashSet<string>();
        Disk.WatchChanges(path =>
        {
            // Add is true only the first time, so each path is refused once and let through on the
            // next attempt. The Windows error code sits in the low half of the HResult, so 32
            // becomes 0x80070020.
            if (refused.Add(path))
                throw new IOException(message, unchecked((int)0x80070000) | code);
        });
        Disk.WriteAll(Path.Combine(source, "saveInfo"), "new"u8);
        Disk.Move(Path.Combine(source, "saveInfo"), Path.Combine(source, "staging"), overwrite: true);
        Disk.MoveFolder(source, next);
        Disk.MoveFolder(next, last);
        Assert.Equal("new", File.ReadAllText(Path.Combine(last, "staging")));
        // Forgetting the paths makes the deletion meet refusals of its own.
        refused.Clear();
        Disk.DeleteFolder(last);
        Disk.WatchChanges(null);
        // The moved file replaced "staging", so one file is left: it and its folder are the two
        // paths refused.
        Assert.Equal((false, 2), (Directory.Exists(last), refused.Count));
    }

    [Fact]
    public void What_Windows_refuses_for_good_is_told_after_a_second_and_anything_else_at_once()
    {
        var attempts = 0;
        Disk.WatchChanges(_ => attempts++);
        Assert.Throws<FileNotFoundException>(() => Disk.Move(Path.Combine(device.DataFolder, "nothing"), Path.Combine(device.DataFolder, "b")));
        // A missing file is no passing refusal, so a single attempt is made.
        Assert.Equal(1, attempts);
        // Other systems refuse to open a folder for writing, and that is told without a second
        // attempt.
        if (!OperatingSystem.IsWindows())
        {
            Assert.Throws<UnauthorizedAccessException>(() => Disk.Write(device.DataFolder));
            Assert.Equal(2, attempts);
        }

        Disk.WatchChanges(_ => throw new UnauthorizedAccessException());
        var start = Stopwatch.GetTimestamp();
        Assert.Throws<UnauthorizedAccessException>(() => Disk.Delete(Path.Combine(device.DataFolder, "a")));
        // The lower bound shows that Disk kept trying for about a second, the upper one that it
        // gives up.
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, .9, 60);
        Disk.WatchChanges(null);
    }
}
