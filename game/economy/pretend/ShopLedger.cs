/*
 * Keeps two lists of product ids in a JSON file: what was bought but not confirmed, and what is
 * kept for good. TryToOwe starts an entry, Settle ends it, and each writes the whole file anew.
 * Problems with reading or writing are reported rather than thrown.
 */
using System.Text.Json;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Economy.Pretend;

/// <summary>What the pretend shop remembers between runs, in a file of its own: the game's saves aren't its business.</summary>
public sealed class ShopLedger
{
    /// <summary>
    /// Read at the first access, then shared by all methods, so each write holds both lists in
    /// full.
    /// </summary>
    private readonly Lazy<Entries> entries = new(Read);

    /// <summary>Bought, but not delivered.</summary>
    public IReadOnlyList<string> Owed => entries.Value.Owed;

    /// <summary>Bought for good, and delivered.</summary>
    public IReadOnlyList<string> Owned => entries.Value.Owned;

    private static string File => Path.Combine(SavePaths.Data, "pretend_shop.json");

    /// <summary>Without a note of it nothing is sold.</summary>
    public bool TryToOwe(string id)
    {
        // Repeats are allowed: two open purchases of one id make two entries, and each Settle
        // takes away one.
        entries.Value.Owed.Add(id);
        if (TryToWrite())
            return true;
        // Takes the entry back, so memory doesn't promise what the file lacks.
        entries.Value.Owed.Remove(id);
        return false;
    }

    public void Settle(string id, bool isKept)
    {
        entries.Value.Owed.Remove(id);
        if (isKept && !Owned.Contains(id))
            entries.Value.Owned.Add(id);
        TryToWrite();
    }

    private bool TryToWrite()
    {
        try
        {
            Disk.WriteAll(File, JsonSerializer.SerializeToUtf8Bytes(entries.Value));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            ErrorReporting.ReportException("The pretend shop can't write", fault.Message, fault.StackTrace ?? "");
            return false;
        }
    }

    private static Entries Read()
    {
        try
        {
            // A missing file, or one that holds only null, gives empty lists, as does a damaged
            // one after the report below.
            return System.IO.File.Exists(File) ? JsonSerializer.Deserialize<Entries>(System.IO.File.ReadAllBytes(File)) ?? new() : new();
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            ErrorReporting.ReportException("The pretend shop can't read", fault.Message, fault.StackTrace ?? "");
            return new();
        }
    }

    private sealed class Entries
    {
        /// <summary>
        /// The property names are the keys in the file, so renaming one would lose what was saved
        /// under it. A key that is absent leaves the empty list.
        /// </summary>
        public List<string> Owed { get; init; } = [];

        public List<string> Owned { get; init; } = [];
    }
}
