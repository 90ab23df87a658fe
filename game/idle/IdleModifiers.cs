/*
 * Turns a saved modifier into a live one for chops or investments, and passes it the loader and
 * managers it works with.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Idle;

/// <summary>What changes chops and investments.</summary>
public sealed class IdleModifiers(
    IResourcesLoader resourcesLoader, IInvestmentsManager investmentsManager, IMultiplicationManager multiplicationManager) : IModifierMaker
{
    /// <summary>
    /// Both the type and the class of the data have to match: CutValue with data of another class
    /// than the periodical one ends in null, not in an exception. InvestmentLoss accepts data of
    /// any class. The data itself must not be null, since its type is read first.
    /// </summary>
    public Modifier? Make(ModifierSaveLoadData data) => (data.ModifierType, data) switch
    {
        (ModifierType.CutValue, PeriodicalModifierSaveLoadData boost) => new CutValueModifier(boost, resourcesLoader, multiplicationManager),
        (ModifierType.InvestmentsIncome, PeriodicalModifierSaveLoadData boost) =>
            new InvestmentsIncomeModifier(boost, resourcesLoader, multiplicationManager, investmentsManager),
        (ModifierType.Investment, InvestmentsCountModifierSaveLoadData gift) =>
            new InvestmentCountModifier(gift, resourcesLoader, investmentsManager.InvestmentsDataSource),
        (ModifierType.InvestmentLoss, _) => new BestInvestmentLossModifier(data, resourcesLoader, investmentsManager),
        _ => null,
    };
}
