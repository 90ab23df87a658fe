using System.Text;
using System.Text.Json;

namespace Sizzlecrest.Server;

/// <summary>Records by their keys. Kept in one file, which grows by a line with each change.</summary>
internal sealed class RecordFile<T>(string file) where T : class
{
    /// <summary>Fewer old lines are read in no time.</summary>
    private const int FewLines = 1000;

    private readonly Lock access = new();
    private readonly Dictionary<string, T> records = Read(OwnFiles.Close(file));
    private readonly SemaphoreSlim flushing = new(1);
    private long changes;
    private long changesOnDisk;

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

    /// <summary>What a player is told must outlast a power cut: if an answer follows from a change, it waits until that is on the disk.</summary>
    public async ValueTask<object?> Confirm(EndpointFilterInvocationContext request, EndpointFilterDelegate next)
    {
        var before = Interlocked.Read(ref changes);
        var answer = await next(request);
        var after = Interlocked.Read(ref changes);
        if (after != before)
            await Flush(after);
        return answer;
    }

    /// <summary>All who come while the disk is busy share its next turn.</summary>
    private async Task Flush(long change)
    {
        await flushing.WaitAsync();
        try
        {
            if (changesOnDisk >= change)
                return;
            var all = Interlocked.Read(ref changes);
            using (var stream = OwnFiles.Open(file, FileMode.Append))
                stream.Flush(flushToDisk: true);
            changesOnDisk = all;
        }
        finally
        {
            flushing.Release();
        }
    }

    private void Keep(string key, T record)
    {
        using (var stream = OwnFiles.Open(file, FileMode.Append))
            stream.Write(Line(key, record));
        records[key] = record;
        Interlocked.Increment(ref changes);
    }

    /// <summary>One that a crash cut off ends where the next begins, and spoils no other.</summary>
    private static byte[] Line(string key, T record) => Encoding.UTF8.GetBytes("\n" + JsonSerializer.Serialize(new Dictionary<string, T> { [key] = record }));

    /// <summary>Later lines count, and a damaged one counts as never written.</summary>
    private static Dictionary<string, T> Read(string file)
    {
        var (read, lines) = (new Dictionary<string, T>(), 0);
        foreach (var line in File.Exists(file) ? File.ReadLines(file) : [])
        {
            foreach (var (key, record) in ReadLine(line))
            {
                read[key] = record;
                lines++;
            }
        }
        if (lines - read.Count > Math.Max(read.Count, FewLines))
            Shorten(file, read);
        return read;
    }

    /// <summary>Leaves out the old lines. On a full disk the long file does as well.</summary>
    private static void Shorten(string file, Dictionary<string, T> records) => OwnFiles.Try(() => OwnFiles.Replace(file, stream =>
    {
        foreach (var (key, record) in records)
            stream.Write(Line(key, record));
        stream.Flush(flushToDisk: true);
    }));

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
