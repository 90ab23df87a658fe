/*
 * Passes every added or removed factor to the four income multipliers, then announces the change.
 * Nothing is sorted here: a Multiplier ignores a factor whose target it doesn't list, so one for
 * AllIncome reaches three of them and not the cloches. The stream carries only the factor's type;
 * subscribers read the new values from the multipliers.
 */
namespace Sizzlecrest.Economy.Multipliers;

/// <summary>Every bonus on income in the game.</summary>
public interface IMultiplicationManager
{
    /// <summary>Emits after each change of the factors.</summary>
    IObservable<MultiplicatorType> MultiplierUpdateStream { get; }

    CutValueMultiplier CutValueMultiplier { get; }

    InvestmentsIncomeOnlineMultiplier InvestmentsOnlineMultiplier { get; }

    InvestmentsIncomeOfflineMultiplier InvestmentsOfflineMultiplier { get; }

    CoinsFromClochesMultiplier CoinsFromClochesMultiplier { get; }

    void AddMultiplier(Multiplicator multiplicator);

    void RemoveMultiplier(Multiplicator multiplicator);
}

public sealed class MultiplicationManager : IMultiplicationManager
{
    private readonly Subject<MultiplicatorType> multiplierUpdateSubject = new();
    private readonly Multiplier[] multipliers;

    /// <summary>
    /// Property initializers run before this body, so the array holds the very objects the
    /// properties return. A multiplier missing from it would stay at 1.
    /// </summary>
    public MultiplicationManager() => multipliers =
        [CutValueMultiplier, InvestmentsOnlineMultiplier, InvestmentsOfflineMultiplier, CoinsFromClochesMultiplier];

    public IObservable<MultiplicatorType> MultiplierUpdateStream => multiplierUpdateSubject.AsObservable();

    public CutValueMultiplier CutValueMultiplier { get; } = new();

    public InvestmentsIncomeOnlineMultiplier InvestmentsOnlineMultiplier { get; } = new();

    public InvestmentsIncomeOfflineMultiplier InvestmentsOfflineMultiplier { get; } = new();

    public CoinsFromClochesMultiplier CoinsFromClochesMultiplier { get; } = new();

    public void AddMultiplier(Multiplicator multiplicator)
    {
        foreach (var multiplier in multipliers)
            multiplier.AddMultiplier(multiplicator);
        multiplierUpdateSubject.OnNext(multiplicator.MultiplicatorType);
    }

    public void RemoveMultiplier(Multiplicator multiplicator)
    {
        foreach (var multiplier in multipliers)
            multiplier.RemovePeriodicalMultiplier(multiplicator);
        // Sent after the loop, when all four are up to date, and also when none of them held such
        // a factor.
        multiplierUpdateSubject.OnNext(multiplicator.MultiplicatorType);
    }
}
