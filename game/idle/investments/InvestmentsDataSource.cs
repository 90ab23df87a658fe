/*
 * Keeps the list of Investment objects, answers questions about them by id and tells of changes on
 * its subjects. LoadInvestments fills the list and must come before calls that take an id. A
 * purchase has two halves: Buy asks for the payment, and OnTransactionSuccess adds the unit or
 * level once it has succeeded. Offline income runs in a cycle: PushTotalOfflineIncomeOnStream
 * earns and announces it, MarkOfflineIncomeAsOffered notes what was offered, ClaimOfflineIncome
 * frees the time used, and ResetOfflineInvestmentIncomeData subtracts what was noted.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Idle.Investments;

/// <summary>The only place that changes the investments.</summary>
public sealed class InvestmentsDataSource : IInvestmentsDataSource, IDisposable
{
    /// <summary>Seconds. Who only glanced at another window isn't welcomed back: what was earned waits for the next return.</summary>
    private const double ShortestAbsence = 60;

    private readonly Subject<int> onlinePurchaseSubject = new();
    private readonly Subject<int> offlinePurchaseSubject = new();
    private readonly Subject<int> onlineRemovalSubject = new();
    private readonly Subject<int> onlineLossSubject = new();
    private readonly Subject<Unit> recalculateOnlineValueSubject = new();
    private readonly Subject<double> offlineIncomeSubject = new();
    private readonly Subject<Unit> investmentOfflineDataChangeSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly IMultiplicationManager multiplicationManager;
    private readonly IResourcesLoader resourcesLoader;
    private readonly ITravelAgency travelAgency;
    private readonly ITransactionHandler transactionHandler;
    private readonly IInvestmentsCsvReader investmentsCsvReader;
    private readonly ICheferyManager cheferyManager;
    private readonly ITimeManager timeManager;
    private readonly IGameLoading gameLoading;
    private List<Investment> investments = [];
    /// <summary>
    /// One entry per investment, in the same order. While it is empty, Zip yields no pairs, so
    /// claiming and resetting change no investment.
    /// </summary>
    private List<InvestmentOfflineIncomeData> offeredOfflineIncome = [];
    /// <summary>
    /// True from an announcement until MarkOfflineIncomeAsOffered. If it is true at the reset,
    /// something was announced after the marking and has to be told again.
    /// </summary>
    private bool hasUnheardOffer;

    public InvestmentsDataSource(
        IMultiplicationManager multiplicationManager,
        IResourcesLoader resourcesLoader,
        ITravelAgency travelAgency,
        ITransactionHandler transactionHandler,
        IInvestmentsCsvReader investmentsCsvReader,
        ICheferyManager cheferyManager,
        ITimeManager timeManager,
        IProgressResetTrigger progressResetTrigger,
        IGameLoading gameLoading)
    {
        this.multiplicationManager = multiplicationManager;
        this.resourcesLoader = resourcesLoader;
        this.travelAgency = travelAgency;
        this.transactionHandler = transactionHandler;
        this.investmentsCsvReader = investmentsCsvReader;
        this.cheferyManager = cheferyManager;
        this.timeManager = timeManager;
        this.gameLoading = gameLoading;

        multiplicationManager.MultiplierUpdateStream.Subscribe(_ => CalculateOnlineIncomeWithModifiers()).AddToDisposeBag(disposeBag);
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => ResetProgress()).AddToDisposeBag(disposeBag);
        // The first and the last level change how many offline levels count.
        cheferyManager.CheferyLevelChangedStream
            .Where(_ => cheferyManager.CheferyLevelMaxed || cheferyManager.CheferyLevelFirst)
            .Subscribe(_ => investmentOfflineDataChangeSubject.OnNext(Unit.Default))
            .AddToDisposeBag(disposeBag);
        // Every successful transaction of the game passes here, also those for other goods;
        // OnTransactionSuccess picks out its own by the price id.
        transactionHandler.ResolvedTransactionsStream.Where(output => output.Succeed)
            .Subscribe(output => OnTransactionSuccess(output.TransactionId)).AddToDisposeBag(disposeBag);
    }

    public IObservable<int> OnlinePurchaseStream => onlinePurchaseSubject.AsObservable();

    public IObservable<int> OfflinePurchaseStream => offlinePurchaseSubject.AsObservable();

    public IObservable<int> OnlineRemovalStream => onlineRemovalSubject.AsObservable();

    public IObservable<int> OnlineLossStream => onlineLossSubject.AsObservable();

    public IObservable<Unit> RecalculateOnlineValueStream => recalculateOnlineValueSubject.AsObservable();

    public IObservable<double> OfflineIncomeStream => offlineIncomeSubject.AsObservable();

    public IObservable<Unit> InvestmentOfflineDataChangeStream => investmentOfflineDataChangeSubject.AsObservable();

    public bool ConstantOfflineInvestmentsPurchased { get; private set; }

    public double RealOnlineInvestmentsIncome { get; private set; }

    public double OnlineInvestmentsIncomeWithConstantMultipliers { get; private set; }

    // ---- What there is

    public int InvestmentsCount => investments.Count;

    public int BoughtInvestmentsCount => investments.Count(IsOwned);

    public List<int> GetBoughtInvestmentIds() => [.. Enumerable.Range(0, investments.Count).Where(id => IsOwned(investments[id]))];

    public string BestInvestmentName() => BestInvestmentID < 0 ? "" : GetInvestmentName(BestInvestmentID);

    public Picture? BestInvestmentIcon() => BestInvestmentID < 0 ? null : GetInvestmentIcon(BestInvestmentID);

    /// <summary>
    /// The table's order decides, not the income: the highest id with a unit wins, and -1 means
    /// that none has one.
    /// </summary>
    public int BestInvestmentID => investments.FindLastIndex(IsOwned);

    /// <summary>
    /// Looks only one past the best. With five investments, a best id of 2 gives 3, none owned
    /// gives 0, and a best id of 4 stays at 4, which is then an owned one.
    /// </summary>
    public int BestNotOwnedInvestmentID => Math.Min(BestInvestmentID + 1, InvestmentsCount - 1);

    public string GetInvestmentName(int id) => investments[id].Name;

    public string GetNameOfOneInvestment(int id) => investments[id].NameOfOne;

    public string GetInvestmentTag(int id) => investments[id].NameTag;

    public Picture? GetInvestmentIcon(int id) => investments[id].Icon;

    public string GetInvestmentIconPath(int id) => investments[id].IconPath;

    public int GetOnlineInvestmentsCount(int id) => investments[id].OnlineInvestmentsCount;

    public double GetRawOnlineIncomePerOneInvestment(int id) => investments[id].OnlineIncomePerOneInvestment;

    public double GetOnlineIncomePerOneInvestment(int id) => investments[id].OnlineIncomePerOneInvestment * ConstantFactor;

    public double GetBaseOfflineInvestmentIncomePercentageBonus(int id) => investments[id].BaseOfflineIncomePercentage;

    public InGamePrice GetBaseOnlineInvestmentPrice(int id) => investments[id].BaseOnlineInvestmentPrice;

    public InGamePrice GetOnlineInvestmentPrice(int id) => investments[id].OnlineInvestmentPrice;

    public double GetTotalOnlineIncomeFromSingleInvestment(int id) => investments[id].TotalOnlineInvestmentIncome * ConstantFactor;

    public double GetNextTotalOnlineIncomeFromSingleInvestment(int id) =>
        GetTotalOnlineIncomeFromSingleInvestment(id) + GetOnlineIncomePerOneInvestment(id);

    public int GetOfflineInvestmentCountReal(int id) => investments[id].OfflineInvestmentsCount;

    public int GetOfflineInvestmentsCountLevelDependent(int id) => investments[id].OfflineInvestmentsCountLevelDependent;

    public double GetOfflineInvestmentIncomePercentageBonus(int id) => investments[id].OfflineIncomePercentage;

    public InGamePrice GetOfflineInvestmentPrice(int id) => investments[id].OfflineInvestmentPrice;

    /// <summary>
    /// Compares the levels that count with the present limit. With 7 levels owned and a limit of 5,
    /// 5 count and it is maxed; when the limit rises to 20, all 7 count and more can be bought.
    /// </summary>
    public bool OfflineInvestmentMaxed(int id) => GetOfflineInvestmentsCountLevelDependent(id) >= Investment.MaxOfflineLevel(cheferyManager);

    /// <summary>
    /// Each level adds the same share, so one more base bonus is enough: at .1 per level, 3 levels
    /// give .4 + .3 = .7, and the next gives .8.
    /// </summary>
    public double GetOfflineNextLevelIncomePercentage(int id) =>
        GetOfflineInvestmentIncomePercentageBonus(id) + GetBaseOfflineInvestmentIncomePercentageBonus(id);

    public double GetOfflineDuration(int id) => investments[id].OfflineIncomeDurationInSeconds;

    public double GetOfflineNextLevelDuration(int id) => GetOfflineDuration(id) + investments[id].BaseOfflineIncomeDurationInSeconds;

    public double GetOfflineInvestmentsMaxAccumulatedIncome() =>
        investments.Sum(investment => investment.PredictFullOfflineInvestmentIncomeWithoutMultipliers()) * OfflineFactor;

    /// <summary>
    /// The longest rest and not the sum, since all of them earn during the same absence. Max fails
    /// on an empty list, so the investments must be loaded.
    /// </summary>
    public double GetOfflineInvestmentsAccumulatedDurationLeft() =>
        investments.Max(investment => IsOwned(investment) ? investment.PredictLeftOfflineInvestmentDurationInSeconds() : 0);

    private double ConstantFactor => multiplicationManager.InvestmentsOnlineMultiplier.FactorWithConstantMultipliers;

    /// <summary>
    /// Offline pay takes the constant part of the online factor, not RealFactorWithAllMultipliers,
    /// and multiplies it by the offline one.
    /// </summary>
    private double OfflineFactor => ConstantFactor * multiplicationManager.InvestmentsOfflineMultiplier.FactorForOfflineIncomeAlone;

    private static bool IsOwned(Investment investment) => investment.OnlineInvestmentsCount > 0;

    // ---- Loading and saving

    public void LoadInvestments(InvestmentsSaveLoadDataV1? data)
    {
        // The saved entries are matched by id, so the table has to belong to the country that the
        // save was made in.
        investments = resourcesLoader.Read(travelAgency.CurrentCountryData.InvestmentsDataFilePath, table => investmentsCsvReader.ReadCsv(table, data));
        ConstantOfflineInvestmentsPurchased = data?.ConstantOfflineInvestmentPurchased ?? false;
        CalculateOnlineIncomeWithModifiers();

        // Time away counts when all bonuses are known again, so that it pays the same after a start as after a pause.
        gameLoading.DataLoadingFinishedStream.Take(1)
            .Subscribe(_ => PushOfflineIncomeSinceLastSession(timeManager.TimeElapsedFromLastSessionInCountry)).AddToDisposeBag(disposeBag);
        // Shorter absences are passed on too: 45 seconds are earned and stored, but not announced.
        timeManager.TimeSpentInBackgroundStream.Subscribe(seconds => PushTotalOfflineIncomeOnStream(seconds, isOffered: seconds >= ShortestAbsence))
            .AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// Each list keeps the order of the investments, because Load finds its entry by id. The offer
    /// itself isn't saved; its income is still part of the offline data.
    /// </summary>
    public InvestmentsSaveLoadDataV1 SaveInvestments() => new(
        [.. investments.Select(investment => investment.OnlineInvestmentsCount)],
        [.. investments.Select(investment => investment.BaseOnlineInvestmentPrice.Amount)],
        [.. investments.Select(investment => investment.OnlineInvestmentPrice.Amount)],
        [.. investments.Select(investment => investment.OfflineInvestmentsCount)],
        Investment.MaxOfflineLevel(cheferyManager),
        [.. investments.Select(investment => investment.InvestmentOfflineIncomeData)],
        ConstantOfflineInvestmentsPurchased);

    public void Dispose() => disposeBag.ClearDisposables();

    // ---- Changes

    public void CalculateOnlineIncomeWithModifiers()
    {
        // Both totals come from the same raw sum: 100 with a constant factor of 2 and a full
        // factor of 6 gives 200 and 600. They are set before the stream fires, so that listeners
        // read the new values.
        var income = investments.Sum(investment => investment.TotalOnlineInvestmentIncome);
        OnlineInvestmentsIncomeWithConstantMultipliers = income * ConstantFactor;
        RealOnlineInvestmentsIncome = income * multiplicationManager.InvestmentsOnlineMultiplier.RealFactorWithAllMultipliers;
        recalculateOnlineValueSubject.OnNext(Unit.Default);
    }

    public void EnableConstantOfflineInvestments()
    {
        // From now on ResetProgress leaves the offline levels alone, which it would otherwise set
        // to 0.
        ConstantOfflineInvestmentsPurchased = true;
        investmentOfflineDataChangeSubject.OnNext(Unit.Default);
    }

    /// <summary>
    /// Only asks for the payment. The count stays as it is until the transaction is reported as
    /// successful.
    /// </summary>
    public void BuyOnlineInvestment(int id) => Buy(GetOnlineInvestmentPrice(id));

    public void BuyOfflineInvestment(int id)
    {
        // A maxed or unowned investment is passed over before any payment is asked for.
        if (!OfflineInvestmentMaxed(id) && IsOwned(investments[id]))
            Buy(GetOfflineInvestmentPrice(id));
    }

    public void ChangeInvestmentOnlineCount(int id, int count)
    {
        // The negative id is tested first, since BestInvestmentID is -1 without units and would
        // fail as an index. A loss with nothing left to lose ends here too, so no stream tells of
        // it. The upper end of the id is left to the caller.
        if (id < 0 || count == 0 || (count < 0 && !IsOwned(investments[id])))
            return;
        investments[id].ChangeOnlineInvestmentsCountBy(count);
        // Comes before the streams, so that their listeners find the new income along with the new
        // count.
        CalculateOnlineIncomeWithModifiers();
        if (count > 0)
        {
            onlinePurchaseSubject.OnNext(id);
            return;
        }
        // A penalty is told on both streams, while ResetProgress uses only the removal stream;
        // listeners to losses thus don't hear of a fresh start.
        onlineRemovalSubject.OnNext(id);
        onlineLossSubject.OnNext(id);
    }

    public void MarkOfflineIncomeAsOffered()
    {
        // The records don't change: later earnings put a new one into the investment, so these
        // keep the amounts of this moment.
        offeredOfflineIncome = [.. investments.Select(investment => investment.InvestmentOfflineIncomeData)];
        hasUnheardOffer = false;
    }

    public void ClaimOfflineIncome()
    {
        // Gives the used time back before the income is removed. With 3600 seconds of earning
        // time, all spent and offered, 3600 - 3600 + 3600 are left, so an absence during the
        // collection pays again.
        foreach (var (investment, claimed) in investments.Zip(offeredOfflineIncome))
            investment.ClaimedOfflineTime = claimed.TimeSpentOnAccumulation;
    }

    public void ResetOfflineInvestmentIncomeData()
    {
        // Subtracts instead of clearing. If 500 in 3600 seconds was offered and 120 in 600 seconds
        // came later, 120 and 600 stay. The claimed time falls to 0 in the same step, so the time
        // left doesn't jump: 3600 - 4200 + 3600 before and 3600 - 600 after are both 3000.
        foreach (var (investment, collected) in investments.Zip(offeredOfflineIncome))
            investment.RemoveOfflineIncomeData(collected);
        // Emptied so that a second call can't subtract the same income again. The push that
        // follows adds 0 seconds and so only sums up what still waits.
        offeredOfflineIncome = [];
        // What came in a glance at another window waits for the next return.
        PushTotalOfflineIncomeOnStream(0, isOffered: hasUnheardOffer);
    }

    private void Buy(InGamePrice price) => transactionHandler.MakeTransaction(new TransactionItemData(price, "", "", TransactionSource.Menu));

    private void OnTransactionSuccess(string transactionId)
    {
        // A unit's price changes with each purchase but its id doesn't, so the id still finds the
        // investment whatever the amount has become.
        var online = investments.FindIndex(investment => investment.OnlineInvestmentPrice.Id == transactionId);
        if (online >= 0)
        {
            // Changes the count first, so that the event reports it with the new unit.
            ChangeInvestmentOnlineCount(online, 1);
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopInvestmentOnlinePurchaseAnalyticsEvent(
                travelAgency.CurrentCountry, online, GetOnlineInvestmentsCount(online)));
            return;
        }
        var offline = investments.FindIndex(investment => investment.OfflineInvestmentPrice.Id == transactionId);
        if (offline < 0)
            return;
        // Raises the owned levels; how many of them count is worked out at each reading. No limit
        // is checked here, as BuyOfflineInvestment has done that before the payment.
        investments[offline].OfflineInvestmentsCount++;
        offlinePurchaseSubject.OnNext(offline);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopInvestmentOfflinePurchaseAnalyticsEvent(
            travelAgency.CurrentCountry, offline, GetOfflineInvestmentCountReal(offline)));
    }

    private void ResetProgress()
    {
        // Listeners are told of each id, even one that had no units. While the loop runs, later
        // investments still have their old counts, and the income totals are renewed only after
        // it.
        for (var id = 0; id < investments.Count; id++)
        {
            investments[id].ResetInvestment(ConstantOfflineInvestmentsPurchased);
            onlineRemovalSubject.OnNext(id);
        }
        // The investments' offline data is now zero; an old offer subtracted from it at a later
        // reset would make it negative.
        offeredOfflineIncome = [];
        CalculateOnlineIncomeWithModifiers();
    }

    // What was offered in the last session and not collected is offered again, however soon the player is back.
    private void PushOfflineIncomeSinceLastSession(double seconds) => PushTotalOfflineIncomeOnStream(
        seconds, isOffered: seconds + investments.Max(investment => investment.InvestmentOfflineIncomeData.TimeSpentOnAccumulation) >= ShortestAbsence);

    private void PushTotalOfflineIncomeOnStream(double timeOfflineInSeconds, bool isOffered)
    {
        // Runs before the check, because it also stores the earnings: what a short absence brings
        // is in the total of the next one. Each investment stops at its own remaining time, and
        // those without units add only what they already hold.
        var total = investments.Sum(investment => investment.CalculateOfflineInvestmentIncome(timeOfflineInSeconds, OfflineFactor));
        if (total <= 0 || !isOffered)
            return;
        // Set before the announcement, since a listener may call MarkOfflineIncomeAsOffered at
        // once; set afterwards, it would undo that and the same offer would come again.
        hasUnheardOffer = true;
        offlineIncomeSubject.OnNext(total);
    }
}
