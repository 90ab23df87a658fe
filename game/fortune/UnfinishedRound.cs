using System.Text.Json;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Fortune;

/// <summary>What the save knows of a round: where it began, whether its last move failed, and which prizes were asked for. All else is the server's.</summary>
public sealed class UnfinishedRound(ITravelAgency travelAgency, CofRewardGiver rewardGiver, IGameSaving gameSaving)
{
    private readonly JsonConverter json = new();
    private List<CofRewardData> prizes = [];

    /// <summary>Where it began; none when there is no round.</summary>
    public Country Country { get; private set; }

    /// <summary>Its investments are those of one country, so it waits there for the player. Nothing when it can go on here.</summary>
    public Country? WaitsIn => Country == Country.none || Country == travelAgency.CurrentCountry ? null : Country;

    public bool HasLastMoveFailed { get; private set; }

    /// <summary>The server was asked to end it and has not answered.</summary>
    public bool HasPrizes => prizes.Count > 0;

    /// <summary>What the server was asked for leaves everything to a cockroach.</summary>
    public bool IsGivenUp => prizes.Exists(reward => reward.IsRoachAndAlive);

    public int KilledRoaches => prizes.Count(reward => reward.IsRoachAndDead);

    public string SavedPrizes => HasPrizes ? json.ObjectToJson(prizes) : "";

    public void Load(CofSaveLoadDataV1? data) =>
        (Country, HasLastMoveFailed, prizes) = (data?.RoundCountry ?? Country.none, data?.HasLastMoveFailed ?? false, Read(data?.RewardsToClaim ?? ""));

    public void Begin() => (Country, HasLastMoveFailed, prizes) = (travelAgency.CurrentCountry, false, []);

    public void End() => (Country, HasLastMoveFailed, prizes) = (Country.none, false, []);

    /// <summary>The server says that it isn't over. Rounds of older saves don't know where they began.</summary>
    public void GoOn()
    {
        if (Country == Country.none)
            Country = travelAgency.CurrentCountry;
        if (!HasPrizes)
            return;
        // It never heard of the claim, and the player may still lose these.
        prizes = [];
        gameSaving.Save();
    }

    public void PassMove() => HasLastMoveFailed = false;

    public void FailMove()
    {
        HasLastMoveFailed = true;
        gameSaving.Save();
    }

    /// <summary>Keeps what the server is asked for. Should its answer be lost, the next start gives it.</summary>
    public void Claim(IEnumerable<CofRewardData> rewards)
    {
        prizes = [.. rewards];
        gameSaving.Save();
    }

    /// <summary>Gives the prizes, which ends the round.</summary>
    public void Pay()
    {
        // Whatever goes wrong with one of them, none is given again.
        var won = prizes;
        End();
        rewardGiver.CollectRewards(won);
        gameSaving.Save();
    }

    private List<CofRewardData> Read(string text)
    {
        try
        {
            return text.Length == 0 ? [] : json.ObjectFromJson<List<CofRewardData?>>(text).OfType<CofRewardData>().Where(reward => reward.IsSound).ToList();
        }
        catch (JsonException fault)
        {
            ErrorReporting.ReportException("Cookies of Fortune", fault.Message, fault.StackTrace ?? "");
            return [];
        }
    }
}
