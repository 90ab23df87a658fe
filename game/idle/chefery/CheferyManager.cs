/*
 * Keeps the level of the restaurant, and works out from it the coins per chop and the price of the
 * next level. The numbers lie in a CheferyDataSource, which counts levels from 0, while most of
 * the interface counts from 1. ConstructWithInjection and LoadCheferyData come first, then
 * Initialize, which reads the country's price factors, applies the saved data and starts
 * listening. From then on successful transactions raise the level, a progress reset starts it
 * over, and two streams report it.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>The level of the restaurant, which sets the coins of one chop.</summary>
public interface ICheferyManager
{
    /// <summary>From 1 to 75.</summary>
    int CheferyLevel { get; }

    /// <summary>From 0 to 74.</summary>
    int CheferyLevelForCalculations { get; }

    bool CheferyLevelMaxed { get; }

    bool CheferyLevelFirst { get; }

    /// <summary>The coins of one chop, running boosts included.</summary>
    double CoinsPerTapWithAllMultipliers { get; }

    double CoinsPerTapWithOnlyConstantMultipliers { get; }

    double CoinsPerTapOnNextLevel { get; }

    double CheferyUpgradePrice { get; }

    double FactorRelatedWithCheferyLevelForCurrentLevel { get; }

    /// <summary>The new level, counted from 1; also when the country starts over.</summary>
    IObservable<int> CheferyLevelChangedStream { get; }

    /// <summary>
    /// Only for levels gained, not for a reset, and sent before CheferyLevelChangedStream.
    /// </summary>
    IObservable<Unit> CheferyUpgradeStream { get; }

    void UpgradeCheferyLevel();

    /// <summary>Whether the player has come so far in this country. Whoever has restored it has passed all its levels.</summary>
    bool HasReached(int level);
}

public sealed class CheferyManager(
    IResourcesLoader resourcesLoader,
    IMultiplicationManager multiplicationManager,
    IRestorationsCount restorations,
    ITransactionHandler transactionHandler,
    IProgressResetTrigger progressResetTrigger) : ICheferyManager, IDisposable
{
    /// <summary>A purchase at this price raises the level.</summary>
    public const string UpgradePriceId = "CheferyLevelUpgrade";

    private readonly Subject<int> cheferyLevelChangedSubject = new();
    private readonly Subject<Unit> cheferyUpgradeSubject = new();
    private readonly DisposeBag disposeBag = new();
    /// <summary>
    /// Empty factors keep the properties readable until Initialize puts the real ones in place.
    /// </summary>
    private CheferyPriceFactorSource priceFactors = new([]);
    private CheferyDataSource dataSource = new(new([]));
    /// <summary>
    /// Waits here because Initialize replaces the data source, and anything loaded into the earlier
    /// one would be lost.
    /// </summary>
    private CheferySaveLoadDataV1? saveLoadData;
    private ITravelAgency travelAgency = null!;

    /// <summary>
    /// The data source's 0 to 74 become 1 to 75.
    /// </summary>
    public int CheferyLevel => dataSource.CheferyLevel + 1;

    public int CheferyLevelForCalculations => dataSource.CheferyLevel;

    public bool CheferyLevelMaxed => dataSource.CheferyLevel >= CheferyDataSource.MaxLevel;

    public bool CheferyLevelFirst => dataSource.CheferyLevel == 0;

    public double CoinsPerTapValue => dataSource.CurrentCoinsPerTapValue;

    public double CoinsPerTapWithAllMultipliers => CutValueMultiplier.RealFactorWithAllMultipliers * CoinsPerTapValue;

    public double CoinsPerTapWithOnlyConstantMultipliers => CutValueMultiplier.FactorWithConstantMultipliers * CoinsPerTapValue;

    /// <summary>
    /// The multiplier applies to the growth and to the present coins alike. At the first level,
    /// with a factor of 3, that is 3 * 1 + 3 * 1 = 6, or three times the 2 coins of the next level.
    /// </summary>
    public double CoinsPerTapOnNextLevel =>
        CutValueMultiplier.FactorWithConstantMultipliers * dataSource.NextCoinsPerTapGrowth + CoinsPerTapWithOnlyConstantMultipliers;

    public double CheferyUpgradePrice => dataSource.UpgradePrice;

    public double FactorRelatedWithCheferyLevelForCurrentLevel => dataSource.FactorRelatedWithCheferyLevelForCurrentLevel;

    public IObservable<int> CheferyLevelChangedStream => cheferyLevelChangedSubject.AsObservable();

    public IObservable<Unit> CheferyUpgradeStream => cheferyUpgradeSubject.AsObservable();

    public CutValueMultiplier CutValueMultiplier => multiplicationManager.CutValueMultiplier;

    /// <summary>The travel agency waits for levels, and so takes this manager first.</summary>
    public void ConstructWithInjection(ITravelAgency travelAgency) => this.travelAgency = travelAgency;

    /// <summary>
    /// Takes effect only if called before Initialize. With null the country begins at the first
    /// level.
    /// </summary>
    public void LoadCheferyData(CheferySaveLoadDataV1? data) => saveLoadData = data;

    /// <summary>
    /// Needs the travel agency, whose current country names the file with the price factors.
    /// </summary>
    public void Initialize()
    {
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => ResetProgress()).AddToDisposeBag(disposeBag);
        // Listens by price id, so the level rises whoever started the transaction, and only once
        // it has succeeded.
        TransactionOutputListener.TransactionSucceed(transactionHandler, UpgradePriceId).Subscribe(_ => UpgradeCheferyLevel()).AddToDisposeBag(disposeBag);
        priceFactors = new(resourcesLoader.Read(travelAgency.CurrentCountryData.CheferyFactorsFilePath, CheferyPriceFactorsParser.Parse));
        dataSource = new(priceFactors);
        if (saveLoadData is not null)
            dataSource.Load(saveLoadData);
    }

    public CheferySaveLoadDataV1 Save() => dataSource.Save();

    /// <summary>
    /// Raises the level without charging for it; the coins are the business of the transaction
    /// before it. At the last level it does nothing and reports nothing.
    /// </summary>
    public void UpgradeCheferyLevel()
    {
        if (CheferyLevelMaxed)
            return;
        var country = travelAgency.CurrentCountry;
        // Reported before the level rises, so the score is made from the level just completed. The
        // event at the end carries the new one.
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new ProgressionAnalyticsEvent(
            country.ToString(), AnalyticsHelper.CalculateProgressionScore(restorations.RestorationsTotalCount, CheferyLevel)));
        // Has to precede both streams, whose subscribers read the new level and price from this
        // manager.
        dataSource.UpgradeChefery();
        cheferyUpgradeSubject.OnNext(Unit.Default);
        cheferyLevelChangedSubject.OnNext(CheferyLevel);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopCheferyLevelUpgradeAnalyticsEvent(country, CheferyLevel));
    }

    /// <summary>
    /// After a restoration this is true for any level, even if the present country is back at the
    /// first.
    /// </summary>
    public bool HasReached(int level) => CheferyLevel >= level || restorations.RestorationsTotalCount > 0;

    /// <summary>
    /// A fresh data source means level 1, a price of 400 and a growth of 200, with the factors that
    /// Initialize has read. Only the level change is sent, so nobody celebrates.
    /// </summary>
    public void ResetProgress()
    {
        dataSource = new(priceFactors);
        cheferyLevelChangedSubject.OnNext(CheferyLevel);
    }

    /// <summary>
    /// Ends the listening to resets and transactions that Initialize began.
    /// </summary>
    public void Dispose() => disposeBag.ClearDisposables();
}
