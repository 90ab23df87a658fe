namespace Sizzlecrest.Economy.Modifiers;

/// <summary>How much a reward is, as short as it gets: 120s for seconds of income, x3 for all that is counted.</summary>
public static class RewardAmount
{
    public static string Of(ModifierType type, double value) => type == ModifierType.BoilingCoins
        ? $"{Math.Truncate(value)}{ScriptLocalization.GENERAL.SECONDS_ABBREVIATION.ToLowerInvariant()}"
        : $"x{Math.Truncate(value)}";
}
