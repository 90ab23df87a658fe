using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Idle;

/// <summary>What changes chops and investments.</summary>
public sealed class IdleModifiers(
    IResourcesLoader resourcesLoader, IInvestmentsManager investmentsManager, IMultiplicationManager multiplicationManager) : IModifierMaker
{
    public Modifier? Make(ModifierSaveLoadData data) => (data.ModifierType, data) switch
    {
        (ModifierType.CutValue, PeriodicalModifierSaveLoadData boost) => new CutValueModifier(
            data.Name, data.NameWithValues, data.Description, data.Value, boost.Duration, boost.TimeLeft, boost.MultiplicationSource, data.IconPath,
            resourcesLoader, multiplicationManager),
        (ModifierType.InvestmentsIncome, PeriodicalModifierSaveLoadData boost) => new InvestmentsIncomeModifier(
            data.Name, data.NameWithValues, data.Description, data.Value, boost.Duration, boost.TimeLeft, boost.MultiplicationSource, data.IconPath,
            resourcesLoader, multiplicationManager, investmentsManager, data.IsNegative),
        (ModifierType.Investment, InvestmentsCountModifierSaveLoadData gift) => new InvestmentCountModifier(
            data.Name, data.NameWithValues, data.Description, gift.InvestmentId, (int)data.Value, data.IconPath,
            resourcesLoader, investmentsManager.InvestmentsDataSource),
        (ModifierType.InvestmentLoss, _) => new BestInvestmentLossModifier(
            data.Name, data.NameWithValues, data.Description, (int)data.Value, data.IconPath, resourcesLoader, investmentsManager),
        _ => null,
    };
}
