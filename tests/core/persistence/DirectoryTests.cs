/*
 * Checks the folder operations on real files below a temporary folder, which is made for each test
 * and deleted after it. Folder fills a directory with files whose text is the directory's name, so
 * a later read tells where a file came from. The tests cover which files are seen, when existing
 * ones are replaced, and when a full folder may be deleted.
 */
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class DirectoryTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("sizzlecrest-").FullName;
    private readonly DirectoryWrapper folders = new();

    public void Dispose() => Directory.Delete(root, recursive: true);

    private string Folder(string name, params string[] files)
    {
        var folder = Path.Combine(root, name);
        Directory.CreateDirectory(folder);
        foreach (var file in files)
            File.WriteAllText(Path.Combine(folder, file), name);
        return folder;
    }

    [Fact]
    public void Only_the_visible_files_of_a_folder_itself_are_counted_and_moved()
    {
        var source = Folder("a", "one", "two", ".DS_Store");
        Folder("a/Temp", "inner");
        Assert.Equal(["one", "two"], folders.GetFileNames(source));

        DirectoryExtension.MoveIfExists(source, Path.Combine(root, "b"), overwriteDestinationIfExists: false);

        // The inner folder is neither counted nor moved, and hidden files are not counted.
        Assert.Equal(0, folders.GetFilesCount(source));
        Assert.Equal(["one", "two"], folders.GetFileNames(Path.Combine(root, "b")));
        Assert.True(File.Exists(Path.Combine(source, "Temp", "inner")));
    }

    [Fact]
    public void Files_are_replaced_only_by_the_operations_that_say_so()
    {
        var old = Folder("old", "same");
        var fresh = Folder("fresh", "same", "other");

        DirectoryExtension.CopyFromSourceIfDoesntExistInDestination(fresh, old);
        Assert.Equal("old", File.ReadAllText(Path.Combine(old, "same")));
        Assert.Equal("fresh", File.ReadAllText(Path.Combine(old, "other")));

        // "same" exists on both sides, so a plain move fails and leaves it in its source for the
        // overwriting move that follows.
        Assert.ThrowsAny<IOException>(() => folders.MoveAllFiles(fresh, old));
        DirectoryExtension.MoveIfExistsOverwriting(fresh, old);
        Assert.Equal("fresh", File.ReadAllText(Path.Combine(old, "same")));
    }

    [Fact]
    public void A_folder_with_contents_is_deleted_only_on_purpose()
    {
        var folder = Folder("a", "one");
        Assert.ThrowsAny<IOException>(() => folders.DeleteDirectory(folder));
        Assert.True(folders.Exists(folder));
        folders.DeleteFolderIfExists(folder);
        Assert.False(folders.Exists(folder));
        // A second call finds no folder and must not throw.
        folders.DeleteFolderIfExists(folder);
    }

    /// <summary>
    /// A backslash splits on every system. A path that ends with a separator has an empty last part
    /// and is its own folder, and the root keeps its slash.
    /// </summary>
    [Theory]
    [InlineData("/a/b\\c", "c", "/a/b")]
    [InlineData("/a/b/", "", "/a/b/")]
    [InlineData("/a", "a", "/")]
    public void Paths_split_at_either_separator(string path, string last, string folder)
    {
        Assert.Equal(last, PathTools.LastPathComponent(path));
        Assert.Equal(folder, PathTools.ContainingFolder(path));
    }
}
