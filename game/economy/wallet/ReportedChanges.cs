using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Economy.Wallet;

/// <summary>Changes of the balance together with their analytics event, so that the amounts can't differ.</summary>
public static class ReportedChanges
{
    public static void AddReportedCoins(
        this IBank bank, double amount, string itemId, PrimaryAnalyticsResourceEventType itemType = PrimaryAnalyticsResourceEventType.gameplay)
    {
        bank.AddCoins(amount);
        if (double.IsFinite(amount) && amount != 0)
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(Currency.coins, amount, itemType.ToString(), itemId));
    }

    public static void AddReportedStars(
        this IBank bank, double amount, string itemId, PrimaryAnalyticsResourceEventType itemType = PrimaryAnalyticsResourceEventType.store)
    {
        bank.AddStars(amount);
        if (double.IsFinite(amount))
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(Currency.stars, amount, itemType.ToString(), itemId));
    }

    /// <summary>A loss takes no more than there is.</summary>
    public static void RemoveReportedCoins(this IBank bank, double amount, string itemId)
    {
        amount = Math.Min(amount, bank.Coins);
        if (amount == 0)
            return;
        bank.RemoveCoins(amount);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new RemoveResourceAnalyticsEvent(
            Currency.coins, amount, nameof(PrimaryAnalyticsResourceEventType.gameplay), itemId));
    }
}
