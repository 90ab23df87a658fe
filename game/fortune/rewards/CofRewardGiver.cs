using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;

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
        CofRewardType.boiling_coins => new RewardLabel().Reward(ModifierType.BoilingCoins, reward.multiplier),
        CofRewardType.investment_income => RewardLabel.InvestmentsIncome.Boost(
            ModifierType.InvestmentsIncome, reward.multiplier, reward.duration, MultiplicationSource.CookiesOfFortune),
        CofRewardType.investment => new RewardLabel().Units(reward.investment_id, reward.count),
        CofRewardType.pet_puzzle or CofRewardType.city_puzzle => new PuzzleCountModifierSaveLoadData(reward.PuzzleId, reward.count),
        _ => null,
    };
}
