/*
 * Holds the kitchen-ups that pay into the bank as soon as they are activated. All pass
 * InstantUnlimited to KitchenUp and override ActivateKitchenUp without the Purchased check that
 * EternalKitchenUp makes, so each activation pays again.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Pays what the investments earn in a while.</summary>
public sealed class CoffeeBoost(KitchenUpModel model, IResourcesLoader resourcesLoader, IBank bank, IInvestmentsDataSource investmentsDataSource)
    : KitchenUp(model, KitchenUpBehaviourType.InstantUnlimited, resourcesLoader)
{
    private readonly PriceFormatter priceFormatter = new();

    /// <summary>
    /// The payout depends on the investments' income, so a recalculation of that income counts as a
    /// change of this kitchen-up.
    /// </summary>
    public override IObservable<Unit> ChangeStream => investmentsDataSource.RecalculateOnlineValueStream;

    /// <summary>
    /// Income below 1 counts as 1, so a player without investments still gets something. With a
    /// Value of 60, an income of 0 pays 60 and an income of 50 pays 3000.
    /// </summary>
    private double Coins => Math.Max(1, investmentsDataSource.OnlineInvestmentsIncomeWithConstantMultipliers) * Value;

    /// <summary>
    /// Works the amount out anew, by the same property as the description, so text and payout agree
    /// while the income stays the same.
    /// </summary>
    public override void ActivateKitchenUp() => bank.AddReportedCoins(Coins, ModifierType.ToString(), PrimaryAnalyticsResourceEventType.kitchen_ups);

    protected override string GetDescription() => Fill(Label.Description, priceFormatter.FormatOther(Coins));
}

/// <summary>Gives developers stars.</summary>
public sealed class MCBoost(KitchenUpModel model, IResourcesLoader resourcesLoader, IBank bank)
    : KitchenUp(model, KitchenUpBehaviourType.InstantUnlimited, resourcesLoader)
{
    public override void ActivateKitchenUp() => bank.AddReportedStars(Value, AnalyticsTags.Debug);
}

/// <summary>Doubles the coins of developers.</summary>
public sealed class DebugBoost(KitchenUpModel model, IResourcesLoader resourcesLoader, IBank bank)
    : KitchenUp(model, KitchenUpBehaviourType.InstantUnlimited, resourcesLoader)
{
    /// <summary>
    /// Adds the present balance to itself: 500 becomes 1000, and 0 stays 0.
    /// </summary>
    public override void ActivateKitchenUp() => bank.AddReportedCoins(bank.Coins, AnalyticsTags.Debug, PrimaryAnalyticsResourceEventType.kitchen_ups);
}
