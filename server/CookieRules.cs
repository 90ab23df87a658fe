using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Sizzlecrest.Server;

/// <summary>How Cookies of Fortune is played.</summary>
public sealed record CookieRules(
    [property: JsonConverter(typeof(FromOne))] int CooldownSeconds,
    [property: JsonConverter(typeof(FromOne))] int LastLevel,
    [property: JsonConverter(typeof(FromOne))] int SpecialEvery,
    [property: JsonConverter(typeof(FromOne))] int PuzzlePieces,
    CockroachRules Cockroach,
    IReadOnlyList<CookieReward> Rewards,
    IReadOnlyList<CookieReward> SpecialRewards) : IJsonOnDeserialized
{
    /// <summary>That of the rules, of what is kept and of what is sent.</summary>
    public static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>A field that is misspelt would be missing where it's meant.</summary>
    private static readonly JsonSerializerOptions StrictFormat = new(Format)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        AllowDuplicateProperties = false,
        RespectRequiredConstructorParameters = true,
        RespectNullableAnnotations = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { CheckPrizes } },
    };

    public static CookieRules Load() => Read().Value;

    /// <summary>
    /// Reads the file, which may be elsewhere later: players move the game's folder while it runs. Understanding it can wait for the first
    /// cookie, and so can a fault: the restaurant opens without cookies, too.
    /// </summary>
    public static Lazy<CookieRules> Read()
    {
        try
        {
            var text = RulesFiles.ReadCookies();
            return new(() => Parse(text));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return new(() => throw fault);
        }
    }

    /// <summary>Any mistake is a <see cref="JsonException"/> with its line.</summary>
    public static CookieRules Parse(string text) => JsonSerializer.Deserialize<CookieRules>(text, StrictFormat) ?? throw new JsonException("There are no rules.");

    public bool IsSpecial(int level) => level % SpecialEvery == 0;

    /// <summary>Only in the rules a mistake can be mended: a round that is under way goes on without it.</summary>
    private static void CheckPrizes(JsonTypeInfo type)
    {
        if (type.Type != typeof(CookieReward))
            return;
        type.OnDeserialized = prize =>
        {
            if (((CookieReward)prize).MistakeInRules is { } mistake)
                throw new JsonException(mistake);
        };
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        // Whoever has all puzzles and no investments wins something, too.
        if (!Rewards.Any(IsForAll) || !SpecialRewards.Any(IsForAll))
            throw new JsonException("'rewards' and 'special_rewards' both need 'boiling_coins' or 'investment_income' with a chance.");

        static bool IsForAll(CookieReward reward) => reward is { Type: "boiling_coins" or "investment_income", Chance: > 0 };
    }
}

/// <summary>A whole number from 1 on.</summary>
internal sealed class FromOne : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Number && reader.TryGetInt32(out var number) && number > 0 ? number : throw new JsonException("This has to be a whole number from 1 on.");

    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

/// <param name="FirstLevel">Before it there are none.</param>
/// <param name="Chance">From 0 to 1.</param>
/// <param name="PriceData">What the first one of a game costs.</param>
/// <param name="PriceStep">How much more each one costs that comes after a killed one.</param>
public sealed record CockroachRules(
    int FirstLevel, double Chance, [property: JsonPropertyName("priceData")] CookiePrice PriceData, double PriceStep) : IJsonOnDeserialized
{
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (FirstLevel < 1 || Chance is not (>= 0 and <= 1) || !PriceData.IsSound || PriceStep is not (>= 0 and < int.MaxValue))
            throw new JsonException("A cockroach comes from a level on, with a chance from 0 to 1, and costs stars.");
    }
}

/// <summary>The game reads prices under these names.</summary>
public sealed record CookiePrice(
    [property: JsonPropertyName("Id")] string Id,
    [property: JsonPropertyName("Currency")] string Currency,
    [property: JsonPropertyName("Amount")] double Amount)
{
    [JsonIgnore]
    public bool IsSound => Currency == "stars" && Amount is >= 0 and < int.MaxValue;
}

/// <summary>What a cookie holds: of a reward's properties, those that its kind has.</summary>
public sealed record CookieReward(string Type)
{
    public const string Cockroach = "cockroach";

    /// <summary>The game takes no more: thousands of units at once would make an investment too dear for ever.</summary>
    private const int MostUnits = 50;

    private const int LongestBoost = 7 * 24 * 3600;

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

    /// <summary>Why the game would refuse it, and with it the whole round.</summary>
    [JsonIgnore]
    public string? Mistake => Type switch
    {
        Cockroach => Alive == 1 && PriceData is not { IsSound: true } ? "A cockroach costs stars." : null,
        "boiling_coins" or "investment_income" or "investment" or "pet_puzzle" or "city_puzzle" =>
            (Count ?? 0) is < 0 or > MostUnits ? $"'count' has to be from 0 to {MostUnits}."
            : (Multiplier ?? 0) < 0 ? "'multiplier' has to be 0 or more."
            : (Duration ?? 0) is not (>= 0 and <= LongestBoost) ? $"'duration' has to be from 0 to {LongestBoost}."
            : Chance is not (null or (>= 0 and < double.PositiveInfinity)) ? "'chance' has to be 0 or more."
            : null,
        _ => $"'{Type}' is no kind of prize.",
    };

    /// <summary>In the rules, a prize also has to say how often it comes and how much it brings.</summary>
    [JsonIgnore]
    public string? MistakeInRules => Mistake ?? (
        Chance is null ? "A prize needs a 'chance'."
        : Type is "boiling_coins" or "investment_income" && Multiplier is not > 0 ? $"'{Type}' needs a 'multiplier' above 0."
        : Type == "investment_income" && Duration is not > 0 ? $"'{Type}' needs a 'duration' above 0."
        : Type == "investment" && Count is not > 0 || Type is "pet_puzzle" or "city_puzzle" && Count == 0 ? $"'{Type}' needs a 'count' above 0."
        : null);
}
