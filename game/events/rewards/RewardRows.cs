using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Events.Rewards;

/// <summary>The four kinds of rewards that events give, as tables hold them.</summary>
public static class RewardRows
{
    /// <summary>Seconds for which chops are worth more.</summary>
    private const float ChopBoostDuration = 20;

    /// <summary>What investments earn meanwhile, against what they earn otherwise.</summary>
    private const double IncomeFactor = 18;

    public static ModifierSaveLoadData BoilingCoins(double seconds, string icon = "ModifiersIcons/icon_boiling_coins") => new(
        ScriptLocalization.REWARDS_NAMES.BOILING_COINS, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.BOILING_COINS,
        ScriptLocalization.REWARDS_DESCRIPTIONS.BOILING_COINS, icon, seconds, 1, ModifierType.BoilingCoins, isNegative: false);

    public static ModifierSaveLoadData Stars(int stars, string icon = "ModifiersIcons/icon_star") => new(
        ScriptLocalization.REWARDS_NAMES.STARS, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.STARS,
        ScriptLocalization.REWARDS_DESCRIPTIONS.STARS, icon, stars, 1, ModifierType.StarsReward, isNegative: false);

    public static ModifierSaveLoadData CutValue(double factor, MultiplicationSource source, string icon = "ModifiersIcons/icon_chop_speed") =>
        new PeriodicalModifierSaveLoadData(
            ScriptLocalization.REWARDS_NAMES.CHOP_VALUE, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.CHOP_VALUE,
            ScriptLocalization.REWARDS_DESCRIPTIONS.CHOP_VALUE, icon, factor, 1, ModifierType.CutValue, isNegative: false,
            ChopBoostDuration, ChopBoostDuration, source);

    public static ModifierSaveLoadData InvestmentsIncome(
        float seconds, MultiplicationSource source, string icon = "ModifiersIcons/icon_investment_income") =>
        new PeriodicalModifierSaveLoadData(
            ScriptLocalization.REWARDS_NAMES.INVESTMENTS_INCOME, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.INVESTMENTS_INCOME,
            ScriptLocalization.REWARDS_DESCRIPTIONS.INVESTMENTS_INCOME, icon, IncomeFactor, 1, ModifierType.InvestmentsIncome, isNegative: false,
            seconds, seconds, source);

    /// <summary>A reward that rules name by its kind.</summary>
    /// <param name="type">The name of a <see cref="ModifierType"/>.</param>
    /// <param name="value">Seconds of income, a factor, seconds of busy investments, or stars.</param>
    /// <param name="source">Who grants it.</param>
    /// <param name="icon">Its picture; the one of its kind unless given.</param>
    public static ModifierSaveLoadData Named(string type, double value, MultiplicationSource source, string? icon = null) =>
        StringToEnumParser.GetEnumFromString<ModifierType>(type) switch
        {
            ModifierType.BoilingCoins => icon is null ? BoilingCoins(value) : BoilingCoins(value, icon),
            ModifierType.CutValue => icon is null ? CutValue(value, source) : CutValue(value, source, icon),
            ModifierType.InvestmentsIncome => icon is null ? InvestmentsIncome((float)value, source) : InvestmentsIncome((float)value, source, icon),
            ModifierType.StarsReward => icon is null ? Stars((int)value) : Stars((int)value, icon),
            _ => throw new ArgumentException($"Modifier {type} is not supported"),
        };
}
