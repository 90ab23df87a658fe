/*
 * Checks the package that carries a folder of saves together with an install id. A package holds
 * the id, the number of files, then each file's name, length and bytes, and ends with a signature
 * over all of that. CompressSave builds it, while Validate, GetInstallId and Decompress read it
 * from disk. One test builds a package by hand and has to follow the same layout.
 */
using System.Runtime.Serialization;
using System.Security.Cryptography;
using System.Text;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class ChefCompressionTests : StageTest
{
    private readonly ChefCompressionImpl compression = new();

    /// <summary>
    /// Each read makes sure that the folder exists; Package and Unpacked are mere paths.
    /// </summary>
    private string Saves => Directory.CreateDirectory(Path.Combine(device.DataFolder, "Saves")).FullName;

    private string Package => Path.Combine(device.DataFolder, "package");

    private string Unpacked => Path.Combine(device.DataFolder, "there");

    [Fact]
    public void A_package_brings_the_same_files_and_no_others()
    {
        File.WriteAllBytes(Package, compression.CompressSave("abc", Saves));
        // An empty folder gives 4 + 3 bytes for the id, 4 for the number of files and 32 for the
        // signature.
        Assert.Equal(43, new FileInfo(Package).Length);
        File.WriteAllBytes(Path.Combine(Saves, SavePaths.SharedFile), [1, 2, 3]);
        File.WriteAllBytes(Path.Combine(Saves, SavePaths.VersionFile), []);
        File.WriteAllText(Path.Combine(Saves, ".hidden"), "?");
        Directory.CreateDirectory(Path.Combine(Saves, "Previous"));
        // The accented letter takes two bytes in UTF-8, so a length counted in characters would
        // fail here.
        File.WriteAllBytes(Package, compression.CompressSave("ábc", Saves));
        Assert.Equal("ábc", compression.GetInstallId(Package));
        compression.Decompress(Package, Unpacked);
        Assert.Equal([SavePaths.VersionFile, SavePaths.SharedFile], Directory.GetFileSystemEntries(Unpacked).Select(Path.GetFileName).Order());
        Assert.Equal([1, 2, 3], File.ReadAllBytes(Path.Combine(Unpacked, SavePaths.SharedFile)));
    }

    [Fact]
    public void A_change_of_any_byte_is_found()
    {
        File.WriteAllBytes(Path.Combine(Saves, SavePaths.SharedFile), [1, 2, 3]);
        File.WriteAllBytes(Package, compression.CompressSave("abc", Saves));
        var package = File.ReadAllBytes(Package);
        for (var i = 0; i < package.Length; i++)
        {
            package[i] ^= 1;
            File.WriteAllBytes(Package, package);
            Assert.Throws<SerializationException>(() => compression.Validate(Package));
            package[i] ^= 1;
        }
        // This is as long as a signature alone, with nothing left for the contents.
        File.WriteAllBytes(Package, package[..32]);
        Assert.Throws<SerializationException>(() => compression.Validate(Package));
    }

    public static TheoryData<string, int> Traps => new() { { "../outside", 3 }, { "..", 3 }, { "", 3 }, { "a/b", 3 }, { "fine", -1 }, { "fine", int.MaxValue } };

    [Theory]
    [MemberData(nameof(Traps))]
    public void A_signed_package_still_leads_nowhere_else(string name, int length)
    {
        using var package = new MemoryStream();
        using var writer = new BinaryWriter(package);
        foreach (var text in new[] { "abc", name })
        {
            // The number of files stands between the id and the first name.
            if (text == name)
                writer.Write(1);
            writer.Write(Encoding.UTF8.GetByteCount(text));
            writer.Write(Encoding.UTF8.GetBytes(text));
        }
        writer.Write(length);
        writer.Write([1, 2, 3]);
        // The signature is made with the real key, so the refusal has to come from the name or the
        // length.
        File.WriteAllBytes(Package, [.. package.ToArray(), .. HMACSHA256.HashData(GameSettings.Default.PackageKey, package.ToArray())]);
        Assert.Throws<SerializationException>(() => compression.Decompress(Package, Unpacked));
        // The whole data folder is searched, because "../outside" would land beside the unpacked
        // folder.
        Assert.Equal([Package], Directory.GetFiles(device.DataFolder, "*", SearchOption.AllDirectories));
    }
}
