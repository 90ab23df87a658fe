using System.Text.Json;
using System.Text.Json.Serialization;

namespace Sizzlecrest.Server;

/// <summary>How Cookies of Fortune is played.</summary>
public sealed record CookieRules(
    int CooldownSeconds,
    int LastLevel,
    int SpecialEvery,
    int PuzzlePieces,
    CockroachRules Cockroach,
    IReadOnlyList<CookieReward> Rewards,
    IReadOnlyList<CookieReward> SpecialRewards)
{
    /// <summary>That of the rules, of what is kept and of what is sent.</summary>
    public static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    public static CookieRules Load() => Read().Value;

    /// <summary>Reads the file, which may be elsewhere later: players move the game's folder while it runs. Understanding it can wait for the first cookie.</summary>
    public static Lazy<CookieRules> Read()
    {
        var text = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "cookies_of_fortune.json"));
        return new(() => JsonSerializer.Deserialize<CookieRules>(text, Format)!);
    }

    public bool IsSpecial(int level) => level % SpecialEvery == 0;
}

/// <param name="FirstLevel">Before it there are none.</param>
/// <param name="Chance">From 0 to 1.</param>
/// <param name="PriceData">What the first one of a game costs.</param>
/// <param name="PriceStep">How much more each one costs that comes after a killed one.</param>
public sealed record CockroachRules(
    int FirstLevel, double Chance, [property: JsonPropertyName("priceData")] CookiePrice PriceData, double PriceStep);

/// <summary>The game reads prices under these names.</summary>
public sealed record CookiePrice(
    [property: JsonPropertyName("Id")] string Id,
    [property: JsonPropertyName("Currency")] string Currency,
    [property: JsonPropertyName("Amount")] double Amount);

/// <summary>What a cookie holds: of a reward's properties, those that its kind has.</summary>
public sealed record CookieReward(string Type)
{
    public const string Cockroach = "cockroach";

    public int? Count { get; init; }

    public int? Multiplier { get; init; }

    public double? Duration { get; init; }

    public int? InvestmentId { get; init; }

    public int? PetId { get; init; }

    public int? CityId { get; init; }

    /// <summary>1, or 0 once a cockroach is dead.</summary>
    public int? Alive { get; init; }

    [JsonPropertyName("priceData")]
    public CookiePrice? PriceData { get; init; }

    /// <summary>How often it is drawn, beside the others. Only in the rules.</summary>
    public double? Chance { get; init; }
}
