/*
 * Checks the binary format of the save files, from single bytes to whole object graphs.
 * BinarySerializer.Write puts a record into a buffer filled up with zeros and adds a signature of
 * 32 bytes; Read checks that and rebuilds the object. Unsigned strips the signature and the zeros,
 * so that a test can compare or read the bare record. The platform's NrbfDecoder serves as a
 * second reader, so an error made alike in Write and Read does not go unseen.
 */
using System.Formats.Nrbf;
using System.Security.Cryptography;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Persistence;

public sealed class FormatTests
{
    // A record ends with 0B; zeros fill the buffer up.
    private static byte[] Unsigned(byte[] file) => file[..(Array.FindLastIndex(file, file.Length - 33, value => value != 0) + 1)];

    private static ModifierSaveLoadData Modifier(string name) =>
        new(name, name + " #1", "", "icon", 2.5, 1, ModifierType.CutValue, IsNegative: true);

    /// <summary>
    /// Duration is 60 and TimeLeft 12.5, the two values that the tests look for after reading.
    /// </summary>
    private static PeriodicalModifierSaveLoadData Boost(string name) =>
        new(name, "", "", "icon", 18, 1, ModifierType.InvestmentsIncome, false, 60, 12.5f, MultiplicationSource.Phone);

    [Fact]
    public void Records_are_written_byte_for_byte_in_the_published_format()
    {
        // Checked by hand against the format's description, and the first equal to what the platform's own formatter wrote.
        const string header = "00 01000000 FFFFFFFF 01000000 00000000";
        // Texts are preceded by their length in bytes: 42 is hexadecimal for the 66 of this name.
        var library = "0C 02000000 42" + Hex("Sizzlecrest, Version=1.0.0.0, Culture=neutral, PublicKeyToken=null");
        // Numbers are written with the lowest byte first, so 12.5, which is 4029000000000000 as a
        // double, appears turned round.
        AssertWritten(
            new BankSharedSaveLoadDataV1(12.5), header, library,
            "05 01000000 18" + Hex("BankSharedSaveLoadDataV1"), "01000000 05" + Hex("stars") + "00 06 02000000", "0000000000002940", "0B");
        AssertWritten(
            new SaveFilesData(7), header, library,
            "05 01000000 0D" + Hex("SaveFilesData"), "01000000 0E" + Hex("saveFilesCount") + "00 08 02000000", "07000000", "0B");
        // A bare text belongs to no class, so no library is named.
        AssertWritten("{}", header, "06 01000000 02" + Hex("{}"), "0B");

        // The spaces only part the expected bytes for the eye and are taken out before comparing.
        static void AssertWritten(object record, params string[] expected) =>
            Assert.Equal(string.Concat(expected).Replace(" ", ""), Convert.ToHexString(Unsigned(BinarySerializer.Write(record))));

        static string Hex(string text) => Convert.ToHexString(System.Text.Encoding.UTF8.GetBytes(text));
    }

    [Fact]
    public void A_signed_file_is_the_filled_up_buffer_and_its_signature()
    {
        var signed = BinarySerializer.Write(new BankSharedSaveLoadDataV1(12.5));
        Assert.Equal(256 + 32, signed.Length);
        // The signature covers all 256 bytes, including the zeros behind the record.
        Assert.Equal(HMACSHA256.HashData(GameSettings.Default.SaveKey, signed.AsSpan(..256)), signed[256..]);
        Assert.Equal(12.5, BinarySerializer.Read<BankSharedSaveLoadDataV1>(Unsigned(signed)).Stars);
    }

    [Fact]
    public void Everything_that_records_hold_comes_back_also_for_a_reader_that_is_not_ours()
    {
        // Each field holds a different shape: a derived entry in a list of its base class, a null
        // in a dictionary, an empty dictionary in a list, two nulls in a row among mixed values,
        // and a number beyond the range of long. Nothing stays null.
        var saved = new Everything
        {
            Boosts = [Boost("a"), Boost("b")],
            Rewards = [Modifier("plain"), Boost("longer")],
            ByCountry = new() { [Day.Friday] = Modifier("friday"), [Day.Monday] = null },
            Counts = [new() { ["one"] = 1, ["two"] = 2 }, []],
            Numbers = [3, 4],
            Mixed = [7, "text", null, null, 2.5],
            Grown = [ulong.MaxValue],
            When = new DateTime(2026, 3, 1, 12, 30, 0, DateTimeKind.Utc),
            Day = Day.Friday,
        };
        var file = BinarySerializer.Write(saved);

        var read = BinarySerializer.Read<Everything>(file);
        Assert.Equal(["a", "b"], read.Boosts!.Select(boost => boost.Name));
        Assert.Equal(12.5f, read.Boosts![0].TimeLeft);
        // The list is declared with the base class, yet the entry must come back as the class it
        // was saved as.
        Assert.Equal(60, Assert.IsType<PeriodicalModifierSaveLoadData>(read.Rewards![1]).Duration);
        Assert.True(read.Rewards[0] is { IsNegative: true, Value: 2.5, ModifierType: ModifierType.CutValue });
        Assert.Equal("friday", read.ByCountry![Day.Friday]!.Name);
        Assert.Null(read.ByCountry[Day.Monday]);
        Assert.Equal(saved.Counts, read.Counts!);
        Assert.Equal(saved.Numbers, read.Numbers!);
        Assert.Equal(saved.Mixed, read.Mixed!);
        Assert.Equal(saved.Grown, read.Grown!);
        // DateTime ignores the kind when it compares, so the kind is checked by itself.
        Assert.Equal((saved.When, DateTimeKind.Utc), (read.When, read.When.Kind));
        Assert.Equal((Day.Friday, null), (read.Day, read.Nothing));

        // The decoder gets the whole file and stops at the end of the record, before the zeros and
        // the signature.
        var other = NrbfDecoder.DecodeClassRecord(new MemoryStream(file));
        Assert.Equal(saved.When, other.GetDateTime("When"));
        // An enum is stored as a small class with its number inside.
        Assert.Equal(5, other.GetClassRecord("Day")!.GetInt32("value__"));
        Assert.Equal(saved.Numbers, ((SZArrayRecord<int>)other.GetArrayRecord("Numbers")!).GetArray());
        // A list is stored with its inner array, which can be longer than the list, so entries are
        // taken by index.
        var boosts = (SZArrayRecord<SerializationRecord>)other.GetClassRecord("Boosts")!.GetArrayRecord("_items")!;
        Assert.Equal(12.5f, ((ClassRecord)boosts.GetArray()[1]!).GetSingle("timeLeft"));
        // A field inherited from the base class carries that class's name before a plus sign,
        // while timeLeft above, the class's own, does not.
        Assert.Equal("b", ((ClassRecord)boosts.GetArray()[1]!).GetString("ModifierSaveLoadData+name"));
    }

    [Fact]
    public void Empty_entries_of_a_saved_list_are_skipped_and_reported()
    {
        using var game = TestGame.New();
        var read = BinarySerializer.Read<Everything>(BinarySerializer.Write(new Everything { Boosts = [null!, Boost("a"), null!], Counts = [null!] }));
        Assert.Equal("a", Assert.Single(read.Boosts!).Name);
        Assert.Empty(read.Counts!);
        // Three entries are empty, but each list reports just once, which makes two.
        Assert.Equal(2, game.Reports.Errors.Count(error => error.Contains("empty entries")));
    }

    [Fact]
    public void No_changed_byte_and_no_missing_end_goes_unnoticed()
    {
        var record = new ModifiersManagerSaveLoadDataV1([Boost("a")], []);
        var file = BinarySerializer.Write(record);
        // Each byte is changed in turn, zeros and signature included, and the second XOR restores
        // it before the next round. Any exception will do as long as IsDamage recognises it.
        for (var i = 0; i < file.Length; i++)
        {
            file[i] ^= 0x41;
            Assert.True(BinarySerializer.IsDamage(Assert.ThrowsAny<Exception>(() => BinarySerializer.Read<ModifiersManagerSaveLoadDataV1>(file))));
            file[i] ^= 0x41;
        }
        // Cut off right behind the record, a file looks like one from before there were signatures, and says the same.
        var plainLength = Unsigned(file).Length;
        // Every shorter length is tried, from nothing to one byte missing.
        for (var length = 0; length < file.Length; length++)
        {
            if (length == plainLength)
                Assert.Equal("a", BinarySerializer.Read<ModifiersManagerSaveLoadDataV1>(file[..length]).ActiveInvestmentIncomeModifiersData[0].Name);
            else
                Assert.True(BinarySerializer.IsDamage(Assert.ThrowsAny<Exception>(() => BinarySerializer.Read<ModifiersManagerSaveLoadDataV1>(file[..length]))));
        }
    }

    [Fact]
    public void A_file_cannot_bring_in_another_class_than_the_one_asked_for()
    {
        // The file itself is whole, so the refusal comes from the class alone and is a cast error.
        var file = BinarySerializer.Write(new BankSharedSaveLoadDataV1(1));
        Assert.Throws<InvalidCastException>(() => BinarySerializer.Read<BankCountrySaveLoadDataV1>(file));
        Assert.Throws<InvalidCastException>(() => BinarySerializer.Read<string>(file));
    }

    private enum Day
    {
        Monday = 1,
        Friday = 5,
    }

    /// <summary>
    /// The field names go into the file and are looked up there as text by the second reader, so
    /// renaming one means changing those lookups too.
    /// </summary>
    private sealed class Everything
    {
        public List<PeriodicalModifierSaveLoadData>? Boosts;
        public List<ModifierSaveLoadData>? Rewards;
        public Dictionary<Day, ModifierSaveLoadData?>? ByCountry;
        public List<Dictionary<string, int>>? Counts;
        public int[]? Numbers;
        public object?[]? Mixed;
        public List<ulong>? Grown;
        public DateTime When;
        public Day Day;
        public string? Nothing = null;
    }
}
