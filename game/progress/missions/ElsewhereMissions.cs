using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Progress.Missions;

/// <summary>The missions of the countries where the player isn't. They wait as they were left, except those about stars: these go on.</summary>
public sealed class ElsewhereMissions(
    ICheferyManager cheferyManager,
    IInvestmentsDataSource investments,
    IServingPlatterManager servingPlatterManager,
    IDailyStarsLimitManagement dailyStarsLimit)
{
    private readonly Dictionary<Country, CountryMissionsSaveLoadDataV1> saved = [];
    private readonly Dictionary<Country, UnclocheStarsMission> starsMissions = [];

    public void Load(MissionsSaveLoadDataV1? data, Country currentCountry)
    {
        foreach (var (country, missions) in data?.CountryMissionsData ?? new Dictionary<Country, CountryMissionsSaveLoadDataV1>())
        {
            if (country == currentCountry)
                continue;
            saved[country] = missions;
            var stars = missions.MissionsData.FirstOrDefault(mission => mission is { MissionType: MissionType.UnclocheStars, MissionTarget: > 0 });
            if (stars is null)
                continue;
            var mission = starsMissions[country] = new(cheferyManager, investments, servingPlatterManager, dailyStarsLimit);
            mission.LoadData(stars);
            mission.ResumeMission();
        }
    }

    public Dictionary<Country, CountryMissionsSaveLoadDataV1> Save() => saved.ToDictionary(
        country => country.Key,
        country => starsMissions.TryGetValue(country.Key, out var stars)
            ? new(country.Value.RewardData, [.. country.Value.MissionsData.Select(mission => mission.MissionType == stars.MissionType ? stars.Save() : mission)])
            : country.Value);
}
