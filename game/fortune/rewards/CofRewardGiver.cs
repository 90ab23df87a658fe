using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Fortune.Rewards;

/// <summary>Gives the player what was won.</summary>
public sealed class CofRewardGiver(IModifiersFactory modifiersFactory, IModifiersManager modifiersManager)
{
    public void CollectRewards(IEnumerable<CofRewardData> rewards)
    {
        foreach (var reward in rewards)
        {
            if (RecordOf(reward) is { } record && modifiersFactory.CreateModifier(record) is { } modifier)
                modifiersManager.AddModifier(modifier, InGameEvent.CookiesOfFortune, startModifierInManager: false);
        }
    }

    /// <summary>Nothing for a cockroach.</summary>
    private static ModifierSaveLoadData? RecordOf(CofRewardData reward) => reward.Type switch
    {
        CofRewardType.boiling_coins => new("", "", "", "", reward.multiplier, 1, ModifierType.BoilingCoins, isNegative: false),
        CofRewardType.investment_income => new PeriodicalModifierSaveLoadData(
            ScriptLocalization.REWARDS_NAMES.INVESTMENTS_INCOME, ScriptLocalization.REWARDS_NAMES_WITH_VALUES.INVESTMENTS_INCOME,
            ScriptLocalization.REWARDS_DESCRIPTIONS.INVESTMENTS_INCOME, "ModifiersIcons/icon_investment_income",
            reward.multiplier, 1, ModifierType.InvestmentsIncome, isNegative: false, reward.duration, reward.duration, MultiplicationSource.CookiesOfFortune),
        CofRewardType.investment => new InvestmentsCountModifierSaveLoadData(
            "", "", "", "", reward.count, 1, ModifierType.Investment, isNegative: false, reward.investment_id),
        CofRewardType.pet_puzzle or CofRewardType.city_puzzle => new PuzzleCountModifierSaveLoadData(reward.PuzzleId, reward.count),
        _ => null,
    };
}
