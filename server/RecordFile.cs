using System.Text.Json;

namespace Sizzlecrest.Server;

/// <summary>Records by their keys. Kept in one file, which grows by a line with each change.</summary>
internal sealed class RecordFile<T>(string file) where T : class
{
    private readonly Lock access = new();
    private readonly Dictionary<string, T> records = Read(file);

    public T? Find(string key)
    {
        lock (access)
            return records.GetValueOrDefault(key);
    }

    /// <summary>Reads a record and keeps what it has become, with nobody in between. Null leaves it as it is.</summary>
    /// <returns>What was kept.</returns>
    public T? Change(string key, Func<T?, T?> change)
    {
        lock (access)
        {
            var before = records.GetValueOrDefault(key);
            var after = change(before);
            if (after is not null && !after.Equals(before))
                Keep(key, after);
            return after;
        }
    }

    private void Keep(string key, T record)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // A line that a crash cut off ends here and spoils no other.
        File.AppendAllText(file, "\n" + JsonSerializer.Serialize(new Dictionary<string, T> { [key] = record }));
        records[key] = record;
    }

    /// <summary>Later lines count, and a damaged one counts as never written.</summary>
    private static Dictionary<string, T> Read(string file)
    {
        var read = new Dictionary<string, T>();
        foreach (var line in File.Exists(file) ? File.ReadLines(file) : [])
        {
            foreach (var (key, record) in ReadLine(line))
                read[key] = record;
        }
        return read;
    }

    private static Dictionary<string, T> ReadLine(string line)
    {
        try
        {
            return line.Length == 0 ? [] : JsonSerializer.Deserialize<Dictionary<string, T>>(line) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
