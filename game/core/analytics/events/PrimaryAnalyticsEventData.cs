/*
 * Holds the values that events hand to the first service's reporter. They are records, and the
 * comparison by value that this brings decides which resource changes are summed.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>What a resource event was about; the name goes to the service.</summary>
public enum PrimaryAnalyticsResourceEventType
{
    gameplay = 0,
    store = 1,
    kitchen_ups = 2,
    caps = 3,
    knives = 4,
    gloves = 5,
    pets = 6,
    casino = 7,
}

public sealed record DesignAnalyticsEventData(string EventName, float? Value) : IPrimaryAnalyticsDesignEventData;

public sealed record ProgressionAnalyticsEventData(string Country, int Score) : IPrimaryAnalyticsProgressionEventData
{
    /// <summary>
    /// Progression is only ever told as completed.
    /// </summary>
    public ProgressionStatus ProgressionStatus => ProgressionStatus.Complete;
}

public sealed record UpdateResourceAnalyticsEventData(
    ResourceFlowType ResourceFlowType, string Currency, double Amount, string ItemType, string ItemId)
    : IPrimaryAnalyticsResourceEventData
{
    /// <summary>
    /// Gives the other one this amount before comparing, so flow, currency, item type and item id
    /// must match but amounts may differ.
    /// </summary>
    public bool IsCombinePossible(ICombinable other) => other is UpdateResourceAnalyticsEventData data && this == data with { Amount = Amount };

    /// <summary>
    /// Gains of 5 and 7 for the same item become one of 12.
    /// </summary>
    public ICombinable CombineWith(ICombinable other) => this with { Amount = ((UpdateResourceAnalyticsEventData)other).Amount + Amount };
}
