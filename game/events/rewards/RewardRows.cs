using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;

namespace Sizzlecrest.Events.Rewards;

/// <summary>The four kinds of rewards that events give, as tables hold them.</summary>
public static class RewardRows
{
    /// <summary>Seconds for which chops are worth more.</summary>
    private const float ChopBoostDuration = 20;

    /// <summary>What investments earn meanwhile, against what they earn otherwise.</summary>
    private const double IncomeFactor = 18;

    public static ModifierSaveLoadData BoilingCoins(double seconds, string? icon = null) =>
        RewardLabel.BoilingCoins.With(icon).Reward(ModifierType.BoilingCoins, seconds);

    public static ModifierSaveLoadData Stars(int stars, string? icon = null) => RewardLabel.Stars.With(icon).Reward(ModifierType.StarsReward, stars);

    public static ModifierSaveLoadData CutValue(double factor, MultiplicationSource source, string? icon = null) =>
        RewardLabel.ChopValue.With(icon).Boost(ModifierType.CutValue, factor, ChopBoostDuration, source);

    public static ModifierSaveLoadData InvestmentsIncome(float seconds, MultiplicationSource source, string? icon = null) =>
        RewardLabel.InvestmentsIncome.With(icon).Boost(ModifierType.InvestmentsIncome, IncomeFactor, seconds, source);

    /// <summary>A reward that rules name by its kind.</summary>
    /// <param name="type">The name of a <see cref="ModifierType"/>.</param>
    /// <param name="value">Seconds of income, a factor, seconds of busy investments, or stars.</param>
    /// <param name="source">Who grants it.</param>
    /// <param name="icon">Its picture; the one of its kind unless given.</param>
    public static ModifierSaveLoadData Named(string type, double value, MultiplicationSource source, string? icon = null) =>
        StringToEnumParser.GetEnumFromString<ModifierType>(type) switch
        {
            ModifierType.BoilingCoins => BoilingCoins(value, icon),
            ModifierType.CutValue => CutValue(value, source, icon),
            ModifierType.InvestmentsIncome => InvestmentsIncome((float)value, source, icon),
            ModifierType.StarsReward => Stars(checked((int)value), icon),
            _ => throw new ArgumentException($"Modifier {type} is not supported"),
        };
}
