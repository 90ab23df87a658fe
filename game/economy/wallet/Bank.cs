using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Economy.Wallet;

public class Bank : ICreditBank, IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private readonly FlyingPayments flyingPayments;
    private FinancialResource coinsResource = new(0);
    private FinancialResource starsResource = new(0);
    private BankSharedSaveLoadDataV1? bankSharedSaveLoadData;
    private BankCountrySaveLoadDataV1? bankCountrySaveLoadData;
    private double moneyAccumulator;

    public Bank(IProgressResetTrigger progressResetTrigger, FlyingPayments flyingPayments)
    {
        this.flyingPayments = flyingPayments;
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => ResetProgress()).AddToDisposeBag(disposeBag);
    }

    public double Coins => coinsResource.ResourceAmount;

    public double Stars => starsResource.ResourceAmount;

    public IObservable<double> CoinsAmountStream => coinsResource.ResourceObservable;

    public IObservable<double> StarsAmountStream => starsResource.ResourceObservable;

    public void LoadSharedBankData(BankSharedSaveLoadDataV1? data) => bankSharedSaveLoadData = data;

    public void LoadCountryBankData(BankCountrySaveLoadDataV1? data) => bankCountrySaveLoadData = data;

    public void Initialize()
    {
        starsResource = new(bankSharedSaveLoadData?.Stars ?? 0);
        coinsResource = new(bankCountrySaveLoadData?.Coins ?? 0);
    }

    public BankSharedSaveLoadDataV1 SaveBankSharedData() => new(Stars);

    public BankCountrySaveLoadDataV1 SaveBankCountryData() => new(Coins);

    public virtual void AddCoins(double amount)
    {
        if (amount == 0 || !IsAmount(amount))
            return;
        moneyAccumulator += amount;
        coinsResource.AddResource(amount);
    }

    public virtual void RemoveCoins(double amount) => coinsResource.RemoveResource(amount);

    public bool CanSpendCoins(InGamePrice price) => Amounts.Suffice(Coins, price.Amount);

    public virtual void AddStars(double amount)
    {
        if (IsAmount(amount))
            starsResource.AddResource(amount);
    }

    public virtual void RemoveStars(double amount) => starsResource.RemoveResource(amount);

    public bool CanSpendStars(InGamePrice price) => Amounts.Suffice(Stars, price.Amount);

    public void EnsureCoins(double amount)
    {
        var income = moneyAccumulator;
        if (Amounts.Missing(Coins, amount) is > 0 and var missing)
            TopUp(Currency.coins, missing);
        // What is given wasn't earned.
        moneyAccumulator = income;
    }

    public void EnsureStars(double stars)
    {
        if (Amounts.Missing(Stars, stars) is > 0 and var missing)
            TopUp(Currency.stars, missing);
    }

    /// <summary>The coins that came in since the last call.</summary>
    public double GetAccumulatedMoneysAndReset()
    {
        var money = moneyAccumulator;
        moneyAccumulator = 0;
        return money;
    }

    public void ResetProgress()
    {
        // Coins of the old restaurant would buy most of the new one, and the stars in the air are still the player's.
        flyingPayments.PayAll();
        coinsResource.ResetResourceStatement();
        moneyAccumulator = 0;
    }

    public virtual void Dispose()
    {
        disposeBag.ClearDisposables();
        GC.SuppressFinalize(this);
    }

    protected virtual void TopUp(Currency currency, double amount)
    {
        if (currency == Currency.coins)
            AddCoins(amount);
        else
            AddStars(amount);
    }

    private static bool IsAmount(double amount)
    {
        if (double.IsFinite(amount))
            return true;
        ErrorReporting.ReportException("NaN error", "Trying to add NaN or Inf to bank statement", Environment.StackTrace);
        return false;
    }
}
