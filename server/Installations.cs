namespace Sizzlecrest.Server;

/// <summary>Which device each installation's progress belongs to.</summary>
public sealed class Installations(string folder, TimeProvider clock)
{
    /// <summary>Progress moves from device to device at most once in this time.</summary>
    public static readonly TimeSpan MoveCooldown = TimeSpan.FromMinutes(10);

    public const int TokenLength = 32;

    private readonly RecordFile<Installation> known = new(Path.Combine(folder, "installations.json"));

    private sealed record Installation(string Device, DateTimeOffset? MovedAt);

    public string Add(string device)
    {
        var token = Guid.NewGuid().ToString("N");
        Adopt(token, device);
        return token;
    }

    /// <summary>Whether the list would grow by this one: anybody can make up a token.</summary>
    public bool IsNew(string token) => IsToken(token) && known.Find(token) is null;

    /// <summary>Whether the progress of that installation belongs to that device.</summary>
    public bool Check(string token, string device) =>
        // A server that lost its file must not lock players out of their progress.
        IsToken(token) && known.Change(token, found => found ?? new(device, null))!.Device == device;

    /// <summary>Whether the progress of that installation is known to belong to another device.</summary>
    public bool IsElsewhere(string token, string device) => known.Find(token) is { } found && found.Device != device;

    /// <summary>Takes the device's word for it.</summary>
    public void Adopt(string token, string device) => known.Change(token, _ => new(device, null));

    /// <summary>When the progress may move to that device; now or earlier means that it may. Where it is, it may always be.</summary>
    public DateTimeOffset MovableFrom(string token, string device) => MovableFrom(known.Find(token), device);

    /// <summary>Asked once more by the same device, it says yes again: the first answer may have been lost.</summary>
    public bool Move(string token, string device) => IsToken(token) && known.Change(token, found =>
        MovableFrom(found, device) > clock.GetUtcNow() ? null
        : found?.Device == device ? found
        : new(device, clock.GetUtcNow())) is not null;

    /// <inheritdoc cref="RecordFile{T}.Confirm"/>
    internal ValueTask<object?> Confirm(EndpointFilterInvocationContext request, EndpointFilterDelegate next) => known.Confirm(request, next);

    private DateTimeOffset MovableFrom(Installation? found, string device) =>
        found?.MovedAt is { } moved && found.Device != device ? moved + MoveCooldown : clock.GetUtcNow();

    private static bool IsToken(string token) => Guid.TryParseExact(token, "N", out _);
}
