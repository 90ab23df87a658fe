using System.Text.Json;
using System.Text.Json.Serialization;
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Backend;

public enum AppEnvironment
{
    Staging = 0,
    Production = 1,
}

/// <param name="Name">As players know the network.</param>
/// <param name="Picture">Its sign, below "assets".</param>
/// <param name="Address">The game's page there.</param>
public sealed record SocialService(string Name, string Picture, Uri? Address = null);

/// <summary>
/// What a build is told from outside: "settings.json" beside the program. The keys sign the players' files,
/// so they must never change after a release, and must never be written anywhere.
/// </summary>
public sealed record GameSettings
{
    private static readonly Lazy<GameSettings> OfThisBuild = new(() =>
        Read(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "settings.json"))));

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web) { Converters = { new JsonStringEnumConverter() } };

    public static GameSettings Default => OfThisBuild.Value;

    public AppEnvironment Environment { get; init; } = AppEnvironment.Production;

    /// <summary>The backend's address for each environment, without a slash at the end. Without one the game brings its own.</summary>
    public Dictionary<AppEnvironment, string> Servers { get; init; } = [];

    /// <summary>Where the game's own backend leaves letters to players; null with one elsewhere.</summary>
    [JsonIgnore]
    public string? Outbox { get; init; }

    /// <summary>The number under which the ad network knows the game.</summary>
    public string AdsGameId { get; init; } = "";

    /// <summary>How the second analytics service knows the game, for each platform.</summary>
    public IReadOnlyList<AnalyticsCredentials> SecondaryAnalytics { get; init; } = [];

    /// <summary>Where players find the game in social networks. One without an address isn't shown.</summary>
    public IReadOnlyList<SocialService> SocialServices { get; init; } = [];

    public required byte[] SaveKey { get; init; }

    public required byte[] PackageKey { get; init; }

    public static GameSettings Read(string json)
    {
        var read = JsonSerializer.Deserialize<GameSettings>(json, Format) ?? throw new JsonException("The settings are empty.");
        return read with
        {
            Servers = read.Servers.ToDictionary(server => server.Key, server => server.Value is not { Length: > 0 } address ? ""
                : FindServer(address) ?? throw new JsonException($"\"{address}\", the {server.Key} server in settings.json, is no address that begins with http:// or https://.")),
        };
    }

    /// <summary>A server's address as the game needs it, from one that somebody wrote or copied; null when it's none.</summary>
    public static string? FindServer(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var found) && (found.Scheme == Uri.UriSchemeHttp || found.Scheme == Uri.UriSchemeHttps)
            ? found.GetLeftPart(UriPartial.Path).TrimEnd('/')
            : null;

    /// <summary>The same settings with another backend.</summary>
    public GameSettings WithServer(string address) => this with { Servers = new(Servers) { [Environment] = address } };

    /// <summary>Nothing of it may get into a log.</summary>
    public override string ToString() => nameof(GameSettings);
}
