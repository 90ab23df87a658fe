namespace Sizzlecrest.Economy.Multipliers;

/// <summary>
/// The factor of one income. The values of one source are added up; bonus fractions then go into one sum (1 + all of them),
/// factors multiply each other.
/// </summary>
public abstract class Multiplier(MultiplicationTarget[] targets, MultiplicationSource[] cumulativeFactorsSources)
{
    private readonly List<Multiplicator> permanentFactors = [];
    private readonly List<Multiplicator> periodicalFactors = [];

    /// <summary>The factor of what stays for good.</summary>
    public double FactorWithConstantMultipliers { get; private set; } = 1;

    /// <summary>The factor of everything, running boosts included.</summary>
    public double RealFactorWithAllMultipliers { get; private set; } = 1;

    public double GetPermanentFactorValueFromSpecificSource(MultiplicationSource source) =>
        permanentFactors.Where(factor => factor.MultiplicationSource == source).Sum(factor => factor.Value);

    public void AddMultiplier(Multiplicator multiplicator)
    {
        if (IsMultiplierInvalid(multiplicator))
            return;
        (multiplicator.MultiplicatorType == MultiplicatorType.Periodical ? periodicalFactors : permanentFactors).Add(multiplicator);
        Recalculate();
    }

    /// <summary>Takes away a running boost's factor of the same source and value; without one nothing changes.</summary>
    public void RemovePeriodicalMultiplier(Multiplicator multiplicator)
    {
        if (IsMultiplierInvalid(multiplicator))
            return;
        var index = periodicalFactors.FindIndex(factor =>
            factor.MultiplicationSource == multiplicator.MultiplicationSource && factor.Value == multiplicator.Value);
        if (index < 0)
            return;
        periodicalFactors.RemoveAt(index);
        Recalculate();
    }

    /// <summary>The factor of what is meant for this target alone.</summary>
    protected double FactorOfTarget(MultiplicationTarget target) =>
        Factor(periodicalFactors.Where(factor => factor.MultiplicationTarget == target))
        * Factor(permanentFactors.Where(factor => factor.MultiplicationTarget == target));

    private bool IsMultiplierInvalid(Multiplicator multiplicator) => !targets.Contains(multiplicator.MultiplicationTarget);

    // Always from the single values: what is added and subtracted again would leave a rest, and a rest is a factor.
    private void Recalculate()
    {
        FactorWithConstantMultipliers = Factor(permanentFactors);
        RealFactorWithAllMultipliers = Factor(periodicalFactors) * FactorWithConstantMultipliers;
    }

    private double Factor(IEnumerable<Multiplicator> factors)
    {
        double product = 1, sum = 1;
        foreach (var source in factors.GroupBy(factor => factor.MultiplicationSource, factor => factor.Value))
        {
            if (cumulativeFactorsSources.Contains(source.Key))
                sum += source.Sum();
            else
                product *= source.Sum();
        }
        return product * sum;
    }
}

/// <summary>The coins of a chop.</summary>
public sealed class CutValueMultiplier() : Multiplier(
    [MultiplicationTarget.CutValue, MultiplicationTarget.AllIncome, MultiplicationTarget.OnlineIncomeAndCutValue],
    [MultiplicationSource.Restoration, MultiplicationSource.Animal, MultiplicationSource.Recipe])
{
    public double AnimalsMultiplier => GetPermanentFactorValueFromSpecificSource(MultiplicationSource.Animal);
}

/// <summary>What investments pay while the game runs.</summary>
public sealed class InvestmentsIncomeOnlineMultiplier() : Multiplier(
    [MultiplicationTarget.InvestmentsOnline, MultiplicationTarget.AllIncome, MultiplicationTarget.OnlineIncomeAndCutValue],
    [
        MultiplicationSource.Restoration, MultiplicationSource.Animal, MultiplicationSource.Achievement,
        MultiplicationSource.Knife, MultiplicationSource.Recipe,
    ]);

/// <summary>What investments pay while the player is away.</summary>
public sealed class InvestmentsIncomeOfflineMultiplier() : Multiplier(
    [MultiplicationTarget.InvestmentsOffline, MultiplicationTarget.AllIncome],
    [
        MultiplicationSource.Restoration, MultiplicationSource.Animal, MultiplicationSource.Achievement,
        MultiplicationSource.Glove, MultiplicationSource.Recipe,
    ])
{
    /// <summary>Goes on top of the online income, which already has what raises all income.</summary>
    public double FactorForOfflineIncomeAlone => FactorOfTarget(MultiplicationTarget.InvestmentsOffline);
}

/// <summary>Coins found under cloches.</summary>
public sealed class CoinsFromClochesMultiplier() : Multiplier(
    [MultiplicationTarget.CoinsFromCloches], [MultiplicationSource.Hat]);
