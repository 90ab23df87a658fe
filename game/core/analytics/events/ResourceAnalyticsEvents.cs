/*
 * Tells both services of a change in coins or stars, from one base class that the gain and the
 * spending fill with their flow and event name. The first service's reporter gets every change as
 * data that can be summed, the second's a custom event for stars alone.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>A gain or spending of coins or stars. The second service only hears of stars.</summary>
public abstract class ResourceAnalyticsEvent(
    ResourceFlowType flow, string customEventName, Currency currency, double amount, string itemType, string itemId)
    : IPrimaryAnalyticsResourceEvent, ISecondaryAnalyticsCustomEvent
{
    public string CurrencyName { get; } = currency.ToString();

    /// <summary>
    /// Kept as the exact double, since the debug check compares it with the balance change by
    /// equality.
    /// </summary>
    public double Amount { get; } = amount;

    public string ItemType { get; } = itemType;

    public string ItemId { get; } = itemId;

    /// <summary>
    /// The amount passes through float, so 16777217 is registered as 16777216.
    /// </summary>
    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) =>
        reporter.ReportResourceEvent(new UpdateResourceAnalyticsEventData(flow, CurrencyName, (float)Amount, ItemType, ItemId));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter)
    {
        if (currency != Currency.stars)
            return;
        reporter.ReportCustomEvent(new SecondaryAnalyticsCustomEventData(customEventName, new CustomEventParams()
            .Add("currency", CurrencyName).Add("amount", Amount).Add("itemType", ItemType).Add("itemId", ItemId)));
    }
}

public sealed class AddResourceAnalyticsEvent(Currency currency, double amount, string itemType, string itemId)
    : ResourceAnalyticsEvent(ResourceFlowType.Source, "Add-Resource", currency, amount, itemType, itemId);

/// <summary>
/// The flow tells that this is a spending, so the amount stays positive; the debug check passes
/// over events whose amount is not above 0.
/// </summary>
public sealed class RemoveResourceAnalyticsEvent(Currency currency, double amount, string itemType, string itemId)
    : ResourceAnalyticsEvent(ResourceFlowType.Sink, "Remove-Resource", currency, amount, itemType, itemId);
