/*
 * Prices chops by the chefery's coins per tap with its multipliers, and books landed coins. The
 * worth is asked for when a coin starts and handed back on landing, so OnChopIncome books what it
 * is given without recalculating.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Idle.Chopping;

public interface ICharacterChopIncome
{
    /// <summary>What a chop is worth now.</summary>
    double GetCoinsAmountOnChop();

    /// <summary>A coin of that worth has landed.</summary>
    void OnChopIncome(double income);
}

public sealed class CharacterChopIncome(ICheferyManager cheferyManager, IBank bank) : ICharacterChopIncome
{
    private readonly Subject<double> moneyFromTapAddedSubject = new();

    public IObservable<double> MoneyFromTapAddedStream => moneyFromTapAddedSubject.AsObservable();

    public double GetCoinsAmountOnChop() => cheferyManager.CoinsPerTapWithAllMultipliers;

    public void OnChopIncome(double income)
    {
        // Booked before it is announced, so listeners react to income the bank has already been
        // given.
        bank.AddReportedCoins(income, AnalyticsTags.Tap);
        moneyFromTapAddedSubject.OnNext(income);
    }
}
