using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Makes modifiers from their saved form, in which rewards are drawn as well.</summary>
public interface IModifiersFactory
{
    /// <summary>Null for a kind that isn't made from records.</summary>
    Modifier? CreateModifier(ModifierSaveLoadData data);

    BankStatementModifier CreateBankStatementModifier(ModifierSaveLoadData data);

    BoilingCoinsModifier CreateBoilingCoinsModifier(ModifierSaveLoadData data);

    CutValueModifier CreateCutValueModifier(PeriodicalModifierSaveLoadData data);

    InvestmentsIncomeModifier CreateInvestmentsIncomeModifier(PeriodicalModifierSaveLoadData data);

    InvestmentCountModifier CreateInvestmentCountModifier(InvestmentsCountModifierSaveLoadData data);

    BestInvestmentLossModifier CreateBestInvestmentLossModifier(ModifierSaveLoadData data);

    StarsModifier CreateStarsModifier(ModifierSaveLoadData data);

    CoinsChangeModifier CreateCoinsChangeModifier(double value);
}

public sealed class ModifiersFactory : IModifiersFactory
{
    private IResourcesLoader resourcesLoader = null!;
    private IBank bank = null!;
    private IInvestmentsManager investmentsManager = null!;
    private IMultiplicationManager multiplicationManager = null!;

    public void ConstructWithInjection(
        IResourcesLoader resourcesLoader, IBank bank, IInvestmentsManager investmentsManager, IMultiplicationManager multiplicationManager)
    {
        this.resourcesLoader = resourcesLoader;
        this.bank = bank;
        this.investmentsManager = investmentsManager;
        this.multiplicationManager = multiplicationManager;
    }

    public Modifier? CreateModifier(ModifierSaveLoadData data) => (data.ModifierType, data) switch
    {
        (ModifierType.BankStatement, _) => CreateBankStatementModifier(data),
        (ModifierType.BoilingCoins, _) => CreateBoilingCoinsModifier(data),
        (ModifierType.CutValue, PeriodicalModifierSaveLoadData periodical) => CreateCutValueModifier(periodical),
        (ModifierType.InvestmentsIncome, PeriodicalModifierSaveLoadData periodical) => CreateInvestmentsIncomeModifier(periodical),
        (ModifierType.InvestmentLoss, _) => CreateBestInvestmentLossModifier(data),
        (ModifierType.StarsReward, _) => CreateStarsModifier(data),
        (ModifierType.Investment, InvestmentsCountModifierSaveLoadData count) => CreateInvestmentCountModifier(count),
        _ => null,
    };

    public BankStatementModifier CreateBankStatementModifier(ModifierSaveLoadData data) => WithBonus(data, new BankStatementModifier(
        data.Name, data.NameWithValues, data.Description, data.Value, data.IconPath, resourcesLoader, bank, data.IsNegative));

    public BoilingCoinsModifier CreateBoilingCoinsModifier(ModifierSaveLoadData data) => WithBonus(data, new BoilingCoinsModifier(
        data.Name, data.NameWithValues, data.Description, data.Value, data.IconPath, resourcesLoader, bank, investmentsManager.InvestmentsDataSource));

    public CutValueModifier CreateCutValueModifier(PeriodicalModifierSaveLoadData data) => WithBonus(data, new CutValueModifier(
        data.Name, data.NameWithValues, data.Description, data.Value, data.Duration, data.TimeLeft, data.MultiplicationSource, data.IconPath,
        resourcesLoader, multiplicationManager));

    public InvestmentsIncomeModifier CreateInvestmentsIncomeModifier(PeriodicalModifierSaveLoadData data) => WithBonus(data, new InvestmentsIncomeModifier(
        data.Name, data.NameWithValues, data.Description, data.Value, data.Duration, data.TimeLeft, data.MultiplicationSource, data.IconPath,
        resourcesLoader, multiplicationManager, investmentsManager, data.IsNegative));

    public InvestmentCountModifier CreateInvestmentCountModifier(InvestmentsCountModifierSaveLoadData data) => WithBonus(data, new InvestmentCountModifier(
        data.Name, data.NameWithValues, data.Description, data.InvestmentId, (int)data.Value, data.IconPath,
        resourcesLoader, investmentsManager.InvestmentsDataSource));

    public BestInvestmentLossModifier CreateBestInvestmentLossModifier(ModifierSaveLoadData data) => WithBonus(data, new BestInvestmentLossModifier(
        data.Name, data.NameWithValues, data.Description, (int)data.Value, data.IconPath, resourcesLoader, investmentsManager));

    public StarsModifier CreateStarsModifier(ModifierSaveLoadData data) => WithBonus(data, new StarsModifier(
        data.Name, data.NameWithValues, data.Description, (int)data.Value, data.IconPath, resourcesLoader, bank));

    public CoinsChangeModifier CreateCoinsChangeModifier(double value) => new("", "", "", value, "", resourcesLoader, bank, isNegative: false);

    private static T WithBonus<T>(ModifierSaveLoadData data, T modifier) where T : Modifier
    {
        modifier.SetBonusMultiplier(data.BonusMultiplier);
        return modifier;
    }
}
