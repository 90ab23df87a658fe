using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Collection.Restoration;

public sealed class RestorationManager : IRestorationManager, IDisposable
{
    public const double BonusForEveryRestoration = .2;
    public const int RestoreForStarsCost = 150;

    private readonly InGamePrice restorationForStarsPrice = new("RestorationWithStars", Currency.stars, RestoreForStarsCost);
    private readonly Subject<Unit> restorationSubject = new();
    private readonly Subject<Unit> restoredWithStarsSubject = new();
    private readonly DisposeBag disposeBag = new();
    private RestorationSaveLoadDataV1? loadedRestorationData;
    private IMultiplicationManager multiplicationManager = null!;
    private ITransactionHandler transactionHandler = null!;
    private ITravelAgency travelAgency = null!;
    private ITimeManager timeManager = null!;
    private IProgressReset progressReset = null!;
    private IBank bank = null!;

    public int RestorationsTotalCount { get; private set; }

    public double CurrentRestorationBonus => RestorationsTotalCount * BonusForEveryRestoration;

    public IObservable<Unit> RestorationStream => restorationSubject.AsObservable();

    public IObservable<bool> CanRestoreWithStarsStream =>
        bank.StarsAmountStream.StartWith(bank.Stars).Select(_ => bank.CanSpendStars(restorationForStarsPrice)).DistinctUntilChanged();

    /// <summary>A restoration that was paid for is complete.</summary>
    public IObservable<Unit> RestoredWithStarsStream => restoredWithStarsSubject.AsObservable();

    /// <summary>The chefery counts restorations, and the travel agency levels of the chefery.</summary>
    public void ConstructWithInjection(
        IMultiplicationManager multiplicationManager,
        ITransactionHandler transactionHandler,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        IProgressReset progressReset,
        IBank bank)
    {
        this.multiplicationManager = multiplicationManager;
        this.transactionHandler = transactionHandler;
        this.travelAgency = travelAgency;
        this.timeManager = timeManager;
        this.progressReset = progressReset;
        this.bank = bank;
        TransactionOutputListener.TransactionSucceed(transactionHandler, restorationForStarsPrice.Id).Subscribe(_ =>
        {
            Restore(startOver: false);
            restoredWithStarsSubject.OnNext(Unit.Default);
        }).AddToDisposeBag(disposeBag);
    }

    public void LoadRestorationData(RestorationSaveLoadDataV1? restorationSaveLoadData) => loadedRestorationData = restorationSaveLoadData;

    public void Initialize()
    {
        RestorationsTotalCount = loadedRestorationData?.TotalRestorationCount ?? 0;
        AddBonus(CurrentRestorationBonus);
    }

    public RestorationSaveLoadDataV1 SaveRestorationData() => new(RestorationsTotalCount);

    public void Restore(bool startOver)
    {
        RestorationsTotalCount++;
        AddBonus(BonusForEveryRestoration);
        restorationSubject.OnNext(Unit.Default);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopRestorationAnalyticsEvent(
            travelAgency.CurrentCountry, RestorationsTotalCount, purchased: !startOver, timeManager.TimeSpentInCountry));
        if (startOver)
            progressReset.ResetProgress();
    }

    public void TryToRestoreWithStars() =>
        transactionHandler.MakeTransaction(new TransactionItemData(restorationForStarsPrice, "", "", TransactionSource.Menu));

    public void Dispose() => disposeBag.ClearDisposables();

    private void AddBonus(double bonus) => multiplicationManager.AddMultiplier(
        new(bonus, MultiplicationSource.Restoration, MultiplicationTarget.OnlineIncomeAndCutValue, MultiplicatorType.Permanent));
}

public sealed class GameLoopRestorationAnalyticsEvent(Country country, int count, bool purchased, float restorationTime)
    : DesignAnalyticsEvent(
        Seconds("restorationTime", restorationTime), "GameLoop", "Restoration", purchased ? "WithStars" : "WithCheferyLevel", country.ToString(), $"{count}");
