using System.Text.Json.Serialization;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Fortune.Protocol;

/// <summary>The server sends these names.</summary>
public enum CofStatus
{
    locked = 0,

    /// <summary>A game was played, and the next one isn't possible yet.</summary>
    pending = 1,
    possible = 2,

    /// <summary>A game is under way and can be resumed.</summary>
    active = 3,
}

/// <summary>The server sends these names.</summary>
public enum CofRewardType
{
    boiling_coins = 0,
    investment_income = 1,
    investment = 2,
    pet_puzzle = 3,
    city_puzzle = 4,
    cockroach = 5,
}

public enum RoachState
{
    Dead = 0,

    /// <summary>It waits for the player's decision.</summary>
    Alive = 1,
}

/// <summary>What the server answers to every request: the whole game. Field by field as it is sent.</summary>
public sealed class CofGameInfo
{
    public string status = "";
    public string next = "";
    public CofGameState? state;

    /// <summary>Not used: the game opens where <see cref="BeforeAnyReply"/> says.</summary>
    public int unlockCountry;

    public static CofGameInfo BeforeAnyReply => new()
    {
        status = nameof(CofStatus.locked),
        next = "9999-12-31T23:59:59Z",
        state = new(),
        unlockCountry = (int)Country.china,
    };

    [JsonIgnore]
    public CofStatus Status => Enum.Parse<CofStatus>(status);

    /// <summary>When the next game is possible, in universal time.</summary>
    [JsonIgnore]
    public DateTime Next => ServerDate.Read(next);

    [JsonIgnore]
    public CofGameState State => state!;

    [JsonIgnore]
    public Country UnlockCountry => (Country)unlockCountry;
}

/// <summary>Field by field as it is sent.</summary>
public sealed class CofGameState
{
    /// <summary>The one whose cookie is opened next, from 1.</summary>
    public int level;

    /// <summary>All that was won, and the cockroaches; the newest last.</summary>
    public List<CofRewardData> rewards = [];

    public bool HasLiveRoach => rewards is [.., { IsRoachAndAlive: true }];

    public int KilledRoaches => rewards.Count(reward => reward.IsRoachAndDead);
}

/// <summary>One reward, or one cockroach. Field by field as it is sent; each kind has some of them. Saved as text: the names stay.</summary>
public sealed class CofRewardData
{
    /// <summary>Thousands at once would make an investment too dear for ever.</summary>
    private const int MostUnits = 50;

    private const float LongestBoost = 7 * 24 * 3600;

    public string type = "";
    public int count;
    public int multiplier;

    /// <summary>Seconds.</summary>
    public float duration;
    public int investment_id;

    /// <summary>The puzzle of a pet.</summary>
    public int pet_id;

    /// <summary>The puzzle of a scenery.</summary>
    public int city_id;
    public int alive;

    /// <summary>What it costs to get rid of the cockroach.</summary>
    public PriceData? priceData;

    [JsonIgnore]
    public CofRewardType Type => Enum.Parse<CofRewardType>(type);

    /// <summary>Its kind is known, and its numbers do no harm.</summary>
    public bool IsSound => Enum.IsDefined(typeof(CofRewardType), type ?? "")
        && count is >= 0 and <= MostUnits && multiplier >= 0 && duration is >= 0 and <= LongestBoost;

    public bool IsPuzzle => Type is CofRewardType.pet_puzzle or CofRewardType.city_puzzle;

    public int PuzzleId => Type == CofRewardType.pet_puzzle ? pet_id : city_id;

    public bool IsRoachAndAlive => Type == CofRewardType.cockroach && alive == (int)RoachState.Alive;

    public bool IsRoachAndDead => Type == CofRewardType.cockroach && alive != (int)RoachState.Alive;
}

/// <summary>What the player can still win, for the server to draw from. Field by field as it is sent.</summary>
public sealed class CofGameInitialValues
{
    public List<CofCityPuzzleInfo> themes = [];
    public List<CofPetPuzzleInfo> pets = [];
    public List<CofInvestmentInfo> investments = [];
}

/// <summary>The puzzle of a scenery, and how many of its pieces the player has.</summary>
public sealed class CofCityPuzzleInfo
{
    public int theme_id;
    public int amount;
}

/// <summary>The puzzle of a pet, and how many of its pieces the player has.</summary>
public sealed class CofPetPuzzleInfo
{
    public int pet_id;
    public int amount;
}

public sealed class CofInvestmentInfo
{
    public int investment_id;
}
