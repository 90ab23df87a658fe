using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Pays what the investments earn while the game runs.</summary>
public interface IInvestmentsManager
{
    IInvestmentsDataSource InvestmentsDataSource { get; }

    bool InvestmentsIncomeStopped { get; }

    /// <summary>Stops the income until as many calls have resumed it.</summary>
    void StopInvestmentsIncome();

    void ResumeInvestmentsIncome();
}

public sealed class InvestmentsManager : SubscribingComponent, IInvestmentsManager
{
    private InvestmentsDataSource investmentsDataSource = null!;
    private IBank bank = null!;
    private ITimeManager timeManager = null!;
    private InvestmentsSaveLoadDataV1? saveLoadData;
    private int investmentsIncomeBlockers;
    private bool isInitialized;

    public IInvestmentsDataSource InvestmentsDataSource => investmentsDataSource;

    public bool InvestmentsIncomeStopped => investmentsIncomeBlockers > 0;

    public void ConstructWithInjection(
        IBank bank, ITimeManager timeManager, InvestmentsDataSource investmentsDataSource, ISleepModeSystem sleepModeSystem)
    {
        this.bank = bank;
        this.timeManager = timeManager;
        this.investmentsDataSource = investmentsDataSource;
        sleepModeSystem.SleepModeActiveStream.Subscribe(isAsleep =>
        {
            if (isAsleep)
                StopInvestmentsIncome();
            else
                ResumeInvestmentsIncome();
        }).AddToDisposeBag(disposeBag);
    }

    public void LoadInvestmentsData(InvestmentsSaveLoadDataV1? data) => saveLoadData = data;

    public void Initialize()
    {
        investmentsDataSource.LoadInvestments(saveLoadData);
        isInitialized = true;
    }

    public InvestmentsSaveLoadDataV1 SaveInvestmentsData() => investmentsDataSource.SaveInvestments();

    public void StopInvestmentsIncome() => investmentsIncomeBlockers++;

    public void ResumeInvestmentsIncome() => investmentsIncomeBlockers = Math.Max(0, investmentsIncomeBlockers - 1);

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (!isInitialized || InvestmentsIncomeStopped)
            return;
        var amount = investmentsDataSource.RealOnlineInvestmentsIncome * timeManager.FixedDeltaTime;
        if (amount > 0)
            bank.AddReportedCoins(amount, AnalyticsTags.InvestmentOnline);
    }
}
