using Sizzlecrest.Economy.Multipliers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>The saved form of a modifier. The names of these records and their fields are part of the save format.</summary>
public class ModifierSaveLoadData(
    string name,
    string nameWithValues,
    string description,
    string iconPath,
    double value,
    double bonusMultiplier,
    ModifierType modifierType,
    bool isNegative)
{
    private readonly string name = name;
    private readonly string nameWithValues = nameWithValues;
    private readonly string description = description;
    private readonly string iconPath = iconPath;
    private readonly double value = value;
    private readonly double bonusMultiplier = bonusMultiplier;
    private readonly ModifierType modifierType = modifierType;
    private readonly bool isNegative = isNegative;

    public string Name => name;

    public string NameWithValues => nameWithValues;

    public string Description => description;

    public string IconPath => iconPath;

    public double Value => value;

    public double BonusMultiplier => bonusMultiplier;

    public ModifierType ModifierType => modifierType;

    public bool IsNegative => isNegative;
}

/// <summary>The saved form of a modifier that lasts for a while.</summary>
public sealed class PeriodicalModifierSaveLoadData(
    string name,
    string nameWithValues,
    string description,
    string iconPath,
    double value,
    double bonusMultiplier,
    ModifierType modifierType,
    bool isNegative,
    float duration,
    float timeLeft,
    MultiplicationSource multiplicationSource)
    : ModifierSaveLoadData(name, nameWithValues, description, iconPath, value, bonusMultiplier, modifierType, isNegative)
{
    private readonly float duration = duration;
    private readonly float timeLeft = timeLeft;
    private readonly MultiplicationSource multiplicationSource = multiplicationSource;

    public float Duration => duration;

    public float TimeLeft => timeLeft;

    public MultiplicationSource MultiplicationSource => multiplicationSource;
}

/// <summary>The saved form of a gift of units of one investment.</summary>
public sealed class InvestmentsCountModifierSaveLoadData(
    string name,
    string nameWithValues,
    string description,
    string iconPath,
    double value,
    double bonusMultiplier,
    ModifierType modifierType,
    bool isNegative,
    int investmentId)
    : ModifierSaveLoadData(name, nameWithValues, description, iconPath, value, bonusMultiplier, modifierType, isNegative)
{
    private readonly int investmentId = investmentId;

    public int InvestmentId => investmentId;
}

/// <summary>The running income boosts, and those of the chops that the player hasn't begun. They travel with the player from country to country.</summary>
public sealed class ModifiersManagerSaveLoadDataV1(
    List<PeriodicalModifierSaveLoadData> activeInvestmentIncomeModifiersData,
    List<PeriodicalModifierSaveLoadData> waitingCutValueModifiersData)
{
    private readonly List<PeriodicalModifierSaveLoadData> activeInvestmentIncomeModifiersData = activeInvestmentIncomeModifiersData;
    private readonly List<PeriodicalModifierSaveLoadData> waitingCutValueModifiersData = waitingCutValueModifiersData;

    public IReadOnlyList<PeriodicalModifierSaveLoadData> ActiveInvestmentIncomeModifiersData => activeInvestmentIncomeModifiersData ?? [];

    public IReadOnlyList<PeriodicalModifierSaveLoadData> WaitingCutValueModifiersData => waitingCutValueModifiersData ?? [];
}
