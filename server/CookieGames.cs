using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Sizzlecrest.Server;

/// <summary>What the game hears after every move.</summary>
public sealed record CookieAnswer(string Status, string Next, CookieState State, [property: JsonPropertyName("unlockCountry")] int UnlockCountry);

/// <param name="Level">The one whose cookie is opened next.</param>
/// <param name="Rewards">The newest last.</param>
public sealed record CookieState(int Level, IReadOnlyList<CookieReward> Rewards);

/// <summary>What the player can still win.</summary>
public sealed record CookieStakes(
    IReadOnlyList<CookieStakes.Theme>? Themes, IReadOnlyList<CookieStakes.Pet>? Pets, IReadOnlyList<CookieStakes.Investment>? Investments)
{
    /// <summary>The puzzle of a scenery, and how many of its pieces the player has.</summary>
    public readonly record struct Theme(int ThemeId, int Amount);

    /// <summary>The puzzle of a pet, and how many of its pieces the player has.</summary>
    public readonly record struct Pet(int PetId, int Amount);

    public readonly record struct Investment(int InvestmentId);
}

/// <summary>
/// The games of Cookies of Fortune, a file for each player. A move that was made already changes nothing: its answer may have
/// been lost. A move that nobody may make has no answer.
/// </summary>
public sealed class CookieGames(string folder, TimeProvider clock, CookieRules? rules = null, Random? random = null)
{
    private const int China = 3;
    private readonly string cookies = OwnFiles.Close(Path.Combine(folder, "cookies"));
    private readonly Lock access = new();
    private readonly Random random = random ?? Random.Shared;
    private readonly Lazy<CookieRules> rules = rules is null ? CookieRules.Read() : new(rules);

    private CookieRules Rules => rules.Value;

    private sealed record Game(string Status, DateTimeOffset Next, int Level, IReadOnlyList<CookieReward> Rewards, CookieStakes? Stakes)
    {
        [JsonIgnore]
        public bool HasLiveRoach => Rewards is [.., { Type: CookieReward.Cockroach, Alive: 1 }];
    }

    public CookieAnswer Show(string player) => Play(player, game => game)!;

    public CookieAnswer Start(string player, CookieStakes stakes) => Play(player, game =>
        game.Status == "possible" ? game with { Status = "active", Level = 1, Rewards = [], Stakes = stakes } : game)!;

    public CookieAnswer? Open(string player, int level) => Play(player, game =>
        game.Status != "active" || game.Level != level || game.HasLiveRoach ? game
        : level > Rules.LastLevel ? null
        : Draw(game) is var drawn && drawn.Type == CookieReward.Cockroach ? game with { Rewards = [.. game.Rewards, drawn] }
        : game with { Rewards = [.. game.Rewards, drawn], Level = level + 1 });

    public CookieAnswer? Kill(string player, int level) => Play(player, game => game.Level != level || !game.HasLiveRoach
        ? game
        : game with { Rewards = [.. game.Rewards.SkipLast(1), game.Rewards[^1] with { Alive = 0 }], Level = level + 1 });

    public CookieAnswer? Accept(string player, int level) => Play(player, game => game.Level != level || !game.HasLiveRoach ? game : End(game));

    public CookieAnswer? Claim(string player, int level) =>
        Play(player, game => game.Status != "active" || game.Level != level ? game : game.HasLiveRoach ? null : End(game));

    private CookieAnswer? Play(string player, Func<Game, Game?> move)
    {
        lock (access)
        {
            var game = Read(player);
            var now = clock.GetUtcNow();
            if (game.Status == "pending" && game.Next <= now)
                game = game with { Status = "possible" };
            // The clock was ahead when the last game ended.
            else if (game.Status == "pending" && now.AddSeconds(Rules.CooldownSeconds) is var latest && game.Next > latest)
                Keep(player, game = game with { Next = latest });
            if (move(game) is not { } moved)
                return null;
            if (moved != game)
                Keep(player, moved);
            // Never too early by a part of a second, which dates in headers don't have.
            var next = moved.Next.UtcDateTime.AddSeconds(1).ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);
            return new(moved.Status, next, new(moved.Level, moved.Rewards), China);
        }
    }

    private Game End(Game game) =>
        game with { Status = "pending", Next = clock.GetUtcNow().AddSeconds(Rules.CooldownSeconds), Rewards = [], Stakes = null };

    private CookieReward Draw(Game game)
    {
        var isSpecial = Rules.IsSpecial(game.Level);
        if (!isSpecial && game.Level >= Rules.Cockroach.FirstLevel && random.NextDouble() < Rules.Cockroach.Chance)
        {
            var killed = game.Rewards.Count(reward => reward.Type == CookieReward.Cockroach);
            var first = Rules.Cockroach.PriceData;
            return new(CookieReward.Cockroach) { Alive = 1, PriceData = first with { Amount = first.Amount + killed * Rules.Cockroach.PriceStep } };
        }
        // The last cookie may hold a cockroach, but no small prize.
        var possible = (isSpecial || game.Level == Rules.LastLevel ? Rules.SpecialRewards : Rules.Rewards).Select(reward => (reward.Chance, Reward: Aim(reward, game)))
            .Where(drawn => drawn.Reward is not null).ToList();
        var pick = random.NextDouble() * possible.Sum(drawn => drawn.Chance);
        return possible.First(drawn => (pick -= drawn.Chance) < 0 || drawn == possible[^1]).Reward!;
    }

    /// <summary>The reward for one of the player's investments or unfinished puzzles; null when there is none for it.</summary>
    private CookieReward? Aim(CookieReward reward, Game game)
    {
        reward = reward with { Chance = null };
        switch (reward.Type)
        {
            case "investment":
                return Any(game.Stakes?.Investments) is { } investment ? reward with { InvestmentId = investment.InvestmentId } : null;
            case "pet_puzzle":
                return Any(game.Stakes?.Pets?.Where(pet => Missing(pet.PetId, pet.Amount) > 0)) is { } ofPet
                    ? reward with { PetId = ofPet.PetId, Count = Math.Min(reward.Count ?? 1, Missing(ofPet.PetId, ofPet.Amount)) }
                    : null;
            case "city_puzzle":
                return Any(game.Stakes?.Themes?.Where(theme => Missing(theme.ThemeId, theme.Amount) > 0)) is { } ofCity
                    ? reward with { CityId = ofCity.ThemeId, Count = Math.Min(reward.Count ?? 1, Missing(ofCity.ThemeId, ofCity.Amount)) }
                    : null;
            default:
                return reward;
        }

        int Missing(int puzzle, int amount) =>
            Rules.PuzzlePieces - amount - game.Rewards.Where(won => won.PetId == puzzle || won.CityId == puzzle).Sum(won => won.Count ?? 0);
    }

    private T? Any<T>(IEnumerable<T>? choices) where T : struct =>
        choices?.ToArray() is { Length: > 0 } some ? some[random.Next(some.Length)] : null;

    private string FileOf(string player) => Path.Combine(cookies, player + ".json");

    /// <summary>Whoever has no game, or a damaged one, may begin.</summary>
    private Game Read(string player)
    {
        try
        {
            if (File.Exists(FileOf(player)) && JsonSerializer.Deserialize<Game>(File.ReadAllText(FileOf(player)), CookieRules.Format) is { Rewards: not null } game)
                // Older rules may have had a mistake, and the game refuses a round with a prize that makes no sense.
                return game.Rewards.All(IsSound) ? game : game with { Rewards = [.. game.Rewards.Where(IsSound)] };
        }
        catch (JsonException)
        {
        }
        return new("possible", DateTimeOffset.UnixEpoch, 0, [], null);

        static bool IsSound(CookieReward? reward) => reward is { Mistake: null };
    }

    private void Keep(string player, Game game) =>
        OwnFiles.Replace(FileOf(player), file => JsonSerializer.Serialize(file, game, CookieRules.Format));
}
