using Sizzlecrest.Economy.Multipliers;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>What the player reads and sees of a reward or penalty. Its kind fills the numbers into the texts.</summary>
/// <param name="Name">What it is called.</param>
/// <param name="NameWithValues">The same with its amount.</param>
/// <param name="Description">What it does.</param>
/// <param name="Icon">The path of its picture.</param>
public sealed record RewardLabel(string Name = "", string NameWithValues = "", string Description = "", string Icon = "")
{
    public static RewardLabel BoilingCoins => new(
        ScriptLocalization.REWARDS_NAMES.BOILING_COINS, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.BOILING_COINS,
        ScriptLocalization.REWARDS_DESCRIPTIONS.BOILING_COINS, "ModifiersIcons/icon_boiling_coins");

    public static RewardLabel Stars => new(
        ScriptLocalization.REWARDS_NAMES.STARS, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.STARS,
        ScriptLocalization.REWARDS_DESCRIPTIONS.STARS, "ModifiersIcons/icon_star");

    public static RewardLabel ChopValue => new(
        ScriptLocalization.REWARDS_NAMES.CHOP_VALUE, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.CHOP_VALUE,
        ScriptLocalization.REWARDS_DESCRIPTIONS.CHOP_VALUE, "ModifiersIcons/icon_chop_speed");

    public static RewardLabel InvestmentsIncome => new(
        ScriptLocalization.REWARDS_NAMES.INVESTMENTS_INCOME, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.INVESTMENTS_INCOME,
        ScriptLocalization.REWARDS_DESCRIPTIONS.INVESTMENTS_INCOME, "ModifiersIcons/icon_investment_income");

    public static RewardLabel Of(ModifierSaveLoadData data) => new(data.Name, data.NameWithValues, data.Description, data.IconPath);

    /// <summary>The same with another picture, if there is one.</summary>
    public RewardLabel With(string? icon) => this with { Icon = icon ?? Icon };

    /// <summary>A reward that is paid at once.</summary>
    public ModifierSaveLoadData Reward(ModifierType type, double value) => new(Name, NameWithValues, Description, Icon, value, 1, type, IsNegative: false);

    /// <summary>A reward that lasts for some seconds.</summary>
    public PeriodicalModifierSaveLoadData Boost(ModifierType type, double value, float seconds, MultiplicationSource source) =>
        new(Name, NameWithValues, Description, Icon, value, 1, type, IsNegative: false, seconds, seconds, source);

    /// <summary>Units of an investment.</summary>
    public InvestmentsCountModifierSaveLoadData Units(int investmentId, int count) =>
        new(Name, NameWithValues, Description, Icon, count, 1, ModifierType.Investment, IsNegative: false, investmentId);
}
