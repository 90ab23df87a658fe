using System.Text.Json;

namespace Sizzlecrest.Server;

/// <summary>Which device each installation's progress belongs to. Kept in one file, which grows by a line with each change.</summary>
public sealed class Installations
{
    /// <summary>Progress moves from device to device at most once in this time.</summary>
    public static readonly TimeSpan MoveCooldown = TimeSpan.FromHours(24);

    private readonly Lock access = new();
    private readonly string file;
    private readonly TimeProvider clock;
    private readonly Dictionary<string, Installation> known;

    public Installations(string folder, TimeProvider clock)
    {
        file = Path.Combine(folder, "installations.json");
        this.clock = clock;
        known = Read();
    }

    private sealed record Installation(string Device, DateTimeOffset? MovedAt);

    public string Add(string device)
    {
        var token = Guid.NewGuid().ToString("N");
        Keep(token, new(device, null));
        return token;
    }

    /// <summary>Whether the list would grow by this one: anybody can make up a token.</summary>
    public bool IsNew(string token)
    {
        lock (access)
            return IsToken(token) && !known.ContainsKey(token);
    }

    /// <summary>Whether the progress of that installation belongs to that device.</summary>
    public bool Check(string token, string device)
    {
        lock (access)
        {
            if (known.TryGetValue(token, out var installation))
                return installation.Device == device;
            if (!IsToken(token))
                return false;
            // A server that lost its file must not lock players out of their progress.
            Keep(token, new(device, null));
            return true;
        }
    }

    /// <summary>Takes the device's word for it.</summary>
    public void Adopt(string token, string device) => Keep(token, new(device, null));

    /// <summary>When the progress may move to another device; now or earlier means that it may.</summary>
    public DateTimeOffset MovableFrom(string token)
    {
        lock (access)
            return known.TryGetValue(token, out var installation) && installation.MovedAt is { } moved ? moved + MoveCooldown : clock.GetUtcNow();
    }

    public bool Move(string token, string device)
    {
        lock (access)
        {
            if (!IsToken(token) || MovableFrom(token) > clock.GetUtcNow())
                return false;
            Keep(token, new(device, clock.GetUtcNow()));
            return true;
        }
    }

    private static bool IsToken(string token) => Guid.TryParseExact(token, "N", out _);

    private void Keep(string token, Installation installation)
    {
        lock (access)
        {
            if (known.TryGetValue(token, out var before) && before == installation)
                return;
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // A line that a crash cut off ends here and spoils no other.
            File.AppendAllText(file, "\n" + JsonSerializer.Serialize(new Dictionary<string, Installation> { [token] = installation }));
            known[token] = installation;
        }
    }

    /// <summary>Later lines count. Who stood in a damaged one is taken in again.</summary>
    private Dictionary<string, Installation> Read()
    {
        var read = new Dictionary<string, Installation>();
        foreach (var line in File.Exists(file) ? File.ReadLines(file) : [])
        {
            foreach (var (token, installation) in ReadLine(line))
                read[token] = installation;
        }
        return read;
    }

    private static Dictionary<string, Installation> ReadLine(string line)
    {
        try
        {
            return line.Length == 0 ? [] : JsonSerializer.Deserialize<Dictionary<string, Installation>>(line) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
