/*
 * Builds the analytics events of special orders: one names the country, the dish and a step with
 * its running count, such as Show3, the other carries the average duration.
 */
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Events.Orders;

public enum SpecialOrderEventType
{
    Show = 0,
    Start = 1,
    Finish = 2,
}

public sealed class SpecialOrderAnalyticsEvent(Country country, int dishIndex, SpecialOrderEventType eventType, int eventTypeCount)
    : DesignAnalyticsEvent("SpecialOrder", country.ToString(), $"Dish{dishIndex}", $"{eventType}{eventTypeCount}");

public sealed class SpecialOrderAverageDurationEvent(Country country, float averageDuration)
    : DesignAnalyticsEvent(Exact("averageDuration", averageDuration), "SpecialOrderDuration", country.ToString());
