using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Events.Platters;

/// <summary>Asks for what lies under a cloche.</summary>
/// <param name="inGameEvent">The serving of platters.</param>
/// <param name="dailyStarsLimitExceed">There are no stars any more today.</param>
/// <param name="starsToReachLimit">So many stars are still allowed today.</param>
public sealed class ServingPlatterRewardsBuilderStrategyData(InGameEvent inGameEvent, bool dailyStarsLimitExceed, int starsToReachLimit)
    : RewardsBuilderStrategyData(inGameEvent)
{
    public bool DailyStarsLimitExceed { get; } = dailyStarsLimitExceed;

    public int StarsToReachLimit { get; } = starsToReachLimit;
}

/// <summary>Draws from the rules' list, with no more stars than the day has left.</summary>
public sealed class ServingPlatterRewardsBuilderStrategy(IModifiersFactory modifiersFactory, Rules rules) : IModifiersBuilderStrategy
{
    private const string IncomeIcon = "ModifiersIcons/icon_investment_income2";

    private readonly RewardTable table = new(modifiersFactory, [.. RewardTable
        .ReadRows(rules.clocheRewards, reward => new(Reward(reward), reward.chance))
        .OrderBy(row => IsStars(row.ModifierData))]);

    public bool DoesMatchEvent(InGameEvent inGameEvent) => inGameEvent == InGameEvent.ServingPlatter;

    public Modifier GetRandomModifier(RewardsBuilderStrategyData strategyData)
    {
        var request = (ServingPlatterRewardsBuilderStrategyData)strategyData;
        return table.Draw(reward => !IsStars(reward) || (!request.DailyStarsLimitExceed && reward.Value <= request.StarsToReachLimit));
    }

    private static bool IsStars(ModifierSaveLoadData reward) => reward.ModifierType == ModifierType.StarsReward;

    private static ModifierSaveLoadData Reward(ClocheReward reward) => RewardRows.Named(
        reward.rewardType, reward.value, MultiplicationSource.Cloche, reward.rewardType == nameof(ModifierType.InvestmentsIncome) ? IncomeIcon : null);
}
