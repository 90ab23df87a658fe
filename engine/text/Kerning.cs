/*
 * Tells how far a font moves two neighbouring letters together or apart, read straight from the
 * bytes of its GPOS table. The constructor follows the kern features to their lookups and keeps
 * the absolute offsets of the pair subtables. The indexer searches these when a pair is first
 * asked for and remembers the answer, zero included. Offsets stored in the table count from the
 * structure that holds them, so a start is added before each is used.
 */
using System.Buffers.Binary;
using SkiaSharp;

namespace Sizzlecrest.Engine.Text;

/// <summary>The distances of letter pairs from a font's GPOS table, as shares of the letter size.</summary>
internal sealed class Kerning
{
    /// <summary>The font pulls a V into these as if they leaned away from it, and "give" reads like "gne".</summary>
    private const string UprightBeforeV = "BIJKMTVWX";

    private const int PairAdjustment = 2;
    private const int Extension = 9;
    private readonly byte[] table;
    private readonly float unitsPerEm;
    private readonly List<int> pairTables = [];
    private readonly Dictionary<int, float> known = [];

    public Kerning(SKTypeface typeface)
    {
        unitsPerEm = typeface.UnitsPerEm;
        table = typeface.TryGetTableData(Tag("GPOS"), out var data) ? data : [];
        // The header's last field read here ends at byte 10. Without it no subtable is listed, and
        // the indexer gives 0 for every pair.
        if (table.Length < 10)
            return;
        using var font = new SKFont(typeface);
        // Filled in beforehand, so that the indexer finds these pairs and never searches the table
        // for them.
        foreach (var letter in UprightBeforeV)
            known[font.GetGlyph(letter) << 16 | font.GetGlyph('V')] = 0;
        foreach (var lookup in KerningLookups())
        {
            var type = Word(lookup);
            for (var i = 0; i < Word(lookup + 4); i++)
            {
                var at = lookup + Word(lookup + 6 + 2 * i);
                // An extension lookup wraps another type: the real type stands at byte 2, and a
                // 32-bit offset from the wrapper's own start at byte 4.
                if (type == PairAdjustment)
                    pairTables.Add(at);
                else if (type == Extension && Word(at + 2) == PairAdjustment)
                    pairTables.Add(at + BinaryPrimitives.ReadInt32BigEndian(table.AsSpan(at + 4)));
            }
        }
    }

    public float this[ushort left, ushort right]
    {
        get
        {
            if (pairTables.Count == 0)
                return 0;
            // Left glyph in the upper 16 bits, right in the lower, so no two pairs share a key.
            var pair = left << 16 | right;
            if (!known.TryGetValue(pair, out var distance))
                known[pair] = distance = Find(left, right) / unitsPerEm;
            return distance;
        }
    }

    /// <summary>The lookups of the features called "kern", in the order of the table.</summary>
    private SortedSet<int> KerningLookups()
    {
        var (features, lookups) = (Word(6), Word(8));
        var found = new SortedSet<int>();
        for (var i = 0; i < Word(features); i++)
        {
            var record = features + 2 + 6 * i;
            if (BinaryPrimitives.ReadUInt32BigEndian(table.AsSpan(record)) != Tag("kern"))
                continue;
            var feature = features + Word(record + 4);
            // Features may share a lookup; the set keeps it once, sorted by offset, and Find
            // depends on that order.
            for (var j = 0; j < Word(feature + 2); j++)
                found.Add(lookups + Word(lookups + 2 + 2 * Word(feature + 4 + 2 * j)));
        }
        return found;
    }

    private int Find(ushort left, ushort right)
    {
        // The first subtable that settles the pair wins. One that lists single pairs passes on a
        // pair it lacks; one with classes answers for any left glyph it covers, even with 0.
        foreach (var at in pairTables)
        {
            var covered = CoverageIndex(at + Word(at + 2), left);
            if (covered < 0)
                continue;
            var (firstValue, secondValue) = (Word(at + 4), Word(at + 6));
            // Only the left letter's advance matters; it comes behind its placement, where there is one.
            var valueAt = 2 * int.PopCount(firstValue & 3);
            var hasAdvance = (firstValue & 4) != 0;
            // Each set bit is one 16-bit field: formats 5 and 0 give 4 bytes, with the advance at
            // byte 2.
            var valueSize = 2 * (int.PopCount(firstValue) + int.PopCount(secondValue));
            if (Word(at) == 1)
            {
                var set = at + Word(at + 10 + 2 * covered);
                for (var i = 0; i < Word(set); i++)
                {
                    var pair = set + 2 + i * (2 + valueSize);
                    if (Word(pair) == right)
                        return hasAdvance ? (short)Word(pair + 2 + valueAt) : 0;
                }
                continue;
            }
            var leftClass = ClassOf(at + Word(at + 8), left);
            var rightClass = ClassOf(at + Word(at + 10), right);
            // A grid with a row per left class: classes 2 and 3, 10 right classes and 2-byte
            // values give 16 + 23 * 2 = byte 62.
            var value = at + 16 + (leftClass * Word(at + 14) + rightClass) * valueSize;
            return hasAdvance ? (short)Word(value + valueAt) : 0;
        }
        return 0;
    }

    private int CoverageIndex(int at, ushort glyph)
    {
        var count = Word(at + 2);
        for (var i = 0; i < count; i++)
        {
            if (Word(at) == 1)
            {
                if (Word(at + 4 + 2 * i) == glyph)
                    return i;
                continue;
            }
            // First glyph, last glyph, index of the first: in a range 40 to 50 that starts at 7,
            // glyph 43 has index 10.
            var range = at + 4 + 6 * i;
            if (glyph >= Word(range) && glyph <= Word(range + 2))
                return Word(range + 4) + glyph - Word(range);
        }
        return -1;
    }

    /// <summary>
    /// Glyphs that are not listed belong to class 0, which has its own row and column in the grid.
    /// </summary>
    private int ClassOf(int at, ushort glyph)
    {
        if (Word(at) == 1)
        {
            var index = glyph - Word(at + 2);
            return index >= 0 && index < Word(at + 4) ? Word(at + 6 + 2 * index) : 0;
        }
        for (var i = 0; i < Word(at + 2); i++)
        {
            var range = at + 4 + 6 * i;
            if (glyph >= Word(range) && glyph <= Word(range + 2))
                return Word(range + 4);
        }
        return 0;
    }

    private int Word(int at) => BinaryPrimitives.ReadUInt16BigEndian(table.AsSpan(at));

    private static uint Tag(string name) => (uint)(name[0] << 24 | name[1] << 16 | name[2] << 8 | name[3]);
}
