/*
 * Checks how MultiplicationManager combines multipliers into the factors of four incomes.
 * Permanent and Running build the two types of multiplicator, the tests add or remove them, and
 * Factors reads the four results in a fixed order. Bonuses are summed onto 1 and factors multiply
 * the result.
 */
using Sizzlecrest.Economy.Multipliers;
using static Sizzlecrest.Economy.Multipliers.MultiplicationSource;
using static Sizzlecrest.Economy.Multipliers.MultiplicationTarget;

namespace Sizzlecrest.Tests.Economy;

public sealed class MultiplicationManagerTests
{
    private readonly MultiplicationManager manager = new();

    private static Multiplicator Permanent(double value, MultiplicationSource source, MultiplicationTarget target) =>
        new(value, source, target, MultiplicatorType.Permanent);

    private static Multiplicator Running(double value, MultiplicationSource source, MultiplicationTarget target) =>
        new(value, source, target, MultiplicatorType.Periodical);

    /// <summary>
    /// The order is chops, online, offline, cloches; the expected arrays below rely on it.
    /// </summary>
    private double[] Factors() =>
    [
        manager.CutValueMultiplier.RealFactorWithAllMultipliers,
        manager.InvestmentsOnlineMultiplier.RealFactorWithAllMultipliers,
        manager.InvestmentsOfflineMultiplier.RealFactorWithAllMultipliers,
        manager.CoinsFromClochesMultiplier.RealFactorWithAllMultipliers,
    ];

    [Fact]
    public void Bonuses_of_one_kind_add_up_and_factors_multiply()
    {
        manager.AddMultiplier(Permanent(.2, Restoration, OnlineIncomeAndCutValue));
        manager.AddMultiplier(Permanent(.2, Restoration, OnlineIncomeAndCutValue));
        manager.AddMultiplier(Permanent(.5, Animal, OnlineIncomeAndCutValue));
        // The bonuses are added to 1 together: 1 + .2 + .2 + .5 = 1.9. Multiplying the kinds, 1.4
        // * 1.5, would give 2.1.
        Assert.Equal(1.9, manager.CutValueMultiplier.FactorWithConstantMultipliers, 12);
        manager.AddMultiplier(Permanent(2, KitchenUp, AllIncome));
        Assert.Equal(3.8, manager.CutValueMultiplier.FactorWithConstantMultipliers, 12);
        manager.AddMultiplier(Running(5, Cloche, CutValue));
        // The running 5 multiplies the 3.8 to 19, but the constant factor leaves it out and stays
        // at 3.8.
        Assert.Equal(19, manager.CutValueMultiplier.RealFactorWithAllMultipliers, 12);
        Assert.Equal(3.8, manager.CutValueMultiplier.FactorWithConstantMultipliers, 12);
        Assert.Equal(.5, manager.CutValueMultiplier.AnimalsMultiplier);
    }

    /// <summary>
    /// Each case adds a 3 to an untouched manager, so a 1 in the array shows an income that must
    /// not be reached.
    /// </summary>
    [Theory]
    [InlineData(AllIncome, new[] { 3d, 3, 3, 1 })]
    [InlineData(OnlineIncomeAndCutValue, new[] { 3d, 3, 1, 1 })]
    [InlineData(CutValue, new[] { 3d, 1, 1, 1 })]
    [InlineData(InvestmentsOnline, new[] { 1d, 3, 1, 1 })]
    [InlineData(InvestmentsOffline, new[] { 1d, 1, 3, 1 })]
    [InlineData(CoinsFromCloches, new[] { 1d, 1, 1, 3 })]
    public void A_factor_reaches_the_incomes_of_its_target(MultiplicationTarget target, double[] expected)
    {
        manager.AddMultiplier(Running(3, Phone, target));
        Assert.Equal(expected, Factors());
    }

    [Fact]
    public void Boosts_that_end_leave_nothing_behind()
    {
        var updates = 0;
        using var subscription = manager.MultiplierUpdateStream.Subscribe(_ => updates++);
        var first = Running(3.3, Cloche, InvestmentsOnline);
        var second = Running(1.1, Cloche, InvestmentsOnline);
        manager.AddMultiplier(first);
        manager.AddMultiplier(second);
        // Two boosts of the same source are added, 3.3 + 1.1, and not multiplied.
        Assert.Equal(4.4, manager.InvestmentsOnlineMultiplier.RealFactorWithAllMultipliers, 12);
        manager.RemoveMultiplier(first);
        // Compared without tolerance: a sum from which 3.3 was merely subtracted could keep a
        // rounding error.
        Assert.Equal(1.1, manager.InvestmentsOnlineMultiplier.RealFactorWithAllMultipliers);
        manager.RemoveMultiplier(second);
        manager.RemoveMultiplier(second);
        Assert.Equal([1d, 1, 1, 1], Factors());
        // Two additions and three removals: removing a boost that is already gone changes no
        // factor but is still told.
        Assert.Equal(5, updates);
    }
}
