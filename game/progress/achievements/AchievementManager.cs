using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Every achievement of the game, and what happens to them.</summary>
public interface IAchievementsDataSource
{
    /// <summary>A level was reached.</summary>
    IObservable<AchievementUnlockData> AchievementUnlockedStream { get; }

    /// <summary>The identifier of a level that was claimed.</summary>
    IObservable<int> AchievementClaimedStream { get; }

    /// <summary>The last level of an achievement was claimed.</summary>
    IObservable<Unit> AchievementMaxedStream { get; }

    IReadOnlyList<Achievement> AllAchievements { get; }

    /// <summary>Those that all countries count for, as the menu lists them.</summary>
    IReadOnlyList<Achievement> GeneralAchievements { get; }

    /// <summary>Those of the current country, as the menu lists them.</summary>
    IReadOnlyList<Achievement> CountryAchievements { get; }

    /// <summary>Those with a level to claim, in the same order.</summary>
    IEnumerable<Achievement> Claimable => GeneralAchievements.Concat(CountryAchievements).Where(achievement => achievement.CanBeClaimed);

    /// <summary>Leads the player to the achievement with this level.</summary>
    void FocusOnAchievement(int identifier);
}

public sealed class AchievementManager : IAchievementsDataSource, IEventTracker, IDisposable
{
    private readonly Subject<AchievementUnlockData> achievementUnlockedSubject = new();
    private readonly Subject<int> achievementClaimedSubject = new();
    private readonly Subject<Unit> achievementMaxedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ITravelAgency travelAgency;
    private readonly ILookup<InternalEventType, Achievement> listeners;
    private Country currentCountry;
    private List<Dictionary<string, double>>? generalSaveData;
    private List<Dictionary<string, double>>? countrySaveData;

    public AchievementManager(
        ITravelAgency travelAgency,
        IInvestmentsCsvReader investmentsCsvReader,
        IResourcesLoader resourcesLoader,
        ITimeManager timeManager,
        IProgressResetTrigger progressResetTrigger)
    {
        this.travelAgency = travelAgency;
        var investments = travelAgency.CountriesData.Countries.ToDictionary(
            data => data.Country,
            data => resourcesLoader.Read(data.InvestmentsDataFilePath, table => investmentsCsvReader.ReadCsv(table, null)));
        List<Achievement> all =
        [
            .. new GeneralAchievementSectionModel(investments).Build(),
            .. new ItalyAchievementSectionModel(investments[Country.italy]).Build(),
            .. new ChinaAchievementSectionModel(investments[Country.china]).Build(),
            .. new UsaAchievementSectionModel(investments[Country.usa]).Build(),
        ];
        all.Add(new Achievement(
            new(Country.none, 23, ["GENERAL/NAMES/GOD"], "GENERAL/UNLOCKS/GOD", "Menu/Achievements/Icons/General/menu_achievements_icon_Ave Caesar", [all.Count(achievement => !achievement.IsOutOfReach)])
            { Secret = "GENERAL/SECRET/AVE_CAESAR" },
            InternalEventType.AchievementFinished)
        { Index = 0 });
        AllAchievements = all;
        GeneralAchievements = Listed(Country.none);
        listeners = all.SelectMany(achievement => achievement.SupportedEvents, (achievement, type) => (achievement, type))
            .ToLookup(listening => listening.type, listening => listening.achievement);
        foreach (var achievement in all)
        {
            achievement.UnlockStream.Subscribe(unlocked =>
            {
                achievementUnlockedSubject.OnNext(unlocked);
                AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UnlockAchievementAnalyticsEvent($"{unlocked.Identifier}", timeManager.TimeSpentInGame));
            });
            achievement.ClaimStream.Subscribe(achievementClaimedSubject);
            achievement.MaxedStream.Subscribe(achievementMaxedSubject);
        }
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ =>
        {
            foreach (var achievement in CountryAchievements)
                achievement.Reset();
        }).AddToDisposeBag(disposeBag);
    }

    public IObservable<AchievementUnlockData> AchievementUnlockedStream => achievementUnlockedSubject.AsObservable();

    public IObservable<int> AchievementClaimedStream => achievementClaimedSubject.AsObservable();

    public IObservable<Unit> AchievementMaxedStream => achievementMaxedSubject.AsObservable();

    public IReadOnlyList<Achievement> AllAchievements { get; }

    public IReadOnlyList<Achievement> GeneralAchievements { get; }

    public IReadOnlyList<Achievement> CountryAchievements { get; private set; } = [];

    public void LoadGeneralAchievementProgress(List<Dictionary<string, double>>? data) => generalSaveData = data;

    public void LoadCountryAchievementProgress(List<Dictionary<string, double>>? data) => countrySaveData = data;

    public void Initialize()
    {
        currentCountry = travelAgency.CurrentCountry;
        CountryAchievements = Listed(currentCountry);
        Load(Country.none, generalSaveData);
        Load(currentCountry, countrySaveData);
    }

    public List<Dictionary<string, double>> SaveGeneralAchievementProgress() => Save(Country.none);

    public List<Dictionary<string, double>> SaveCountryAchievementProgress() => Save(currentCountry);

    public void FocusOnAchievement(int identifier) => Find(identifier)?.Focus();

    public void ReportEvent(InternalEvent happened)
    {
        foreach (var achievement in listeners[happened.Type])
        {
            if (achievement.Country == Country.none || achievement.Country == happened.Country)
                achievement.HandleProgress(happened);
        }
    }

    public Achievement? Find(int identifier) => AllAchievements.FirstOrDefault(achievement => achievement.Identifiers.Contains(identifier));

    public void Dispose() => disposeBag.ClearDisposables();

    private IEnumerable<Achievement> Of(Country country) => AllAchievements.Where(achievement => achievement.Country == country);

    private List<Achievement> Listed(Country country) => [.. Of(country).Where(achievement => !achievement.IsOutOfReach)];

    private List<Dictionary<string, double>> Save(Country country) => [.. Of(country).Select(achievement => achievement.Save())];

    private void Load(Country country, List<Dictionary<string, double>>? saved)
    {
        foreach (var data in saved ?? [])
            Of(country).FirstOrDefault(achievement => achievement.Index == Achievement.IndexOf(data))?.Load(data);
    }
}

public sealed class UnlockAchievementAnalyticsEvent(string id, float unlockTime)
    : DesignAnalyticsEvent(Seconds("unlockTime", unlockTime), "Unlock", "Achievement", id);
