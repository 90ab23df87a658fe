using Sizzlecrest.Economy.Multipliers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>The saved form of a modifier. The names of these records and their fields are part of the save format.</summary>
public record ModifierSaveLoadData(
    string Name,
    string NameWithValues,
    string Description,
    string IconPath,
    double Value,
    double BonusMultiplier,
    ModifierType ModifierType,
    bool IsNegative);

/// <summary>The saved form of a modifier that lasts for a while.</summary>
public sealed record PeriodicalModifierSaveLoadData(
    string Name,
    string NameWithValues,
    string Description,
    string IconPath,
    double Value,
    double BonusMultiplier,
    ModifierType ModifierType,
    bool IsNegative,
    float Duration,
    float TimeLeft,
    MultiplicationSource MultiplicationSource)
    : ModifierSaveLoadData(Name, NameWithValues, Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative);

/// <summary>The saved form of a gift of units of one investment.</summary>
public sealed record InvestmentsCountModifierSaveLoadData(
    string Name,
    string NameWithValues,
    string Description,
    string IconPath,
    double Value,
    double BonusMultiplier,
    ModifierType ModifierType,
    bool IsNegative,
    int InvestmentId)
    : ModifierSaveLoadData(Name, NameWithValues, Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative);

/// <summary>The running income boosts, and those of the chops that the player hasn't begun. They travel with the player from country to country.</summary>
public sealed record ModifiersManagerSaveLoadDataV1(
    List<PeriodicalModifierSaveLoadData> ActiveInvestmentIncomeModifiersData,
    List<PeriodicalModifierSaveLoadData> WaitingCutValueModifiersData)
{
    public List<PeriodicalModifierSaveLoadData> ActiveInvestmentIncomeModifiersData { get => field ?? []; } = ActiveInvestmentIncomeModifiersData;

    public List<PeriodicalModifierSaveLoadData> WaitingCutValueModifiersData { get => field ?? []; } = WaitingCutValueModifiersData;
}
