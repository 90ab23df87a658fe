/*
 * Sets the contracts between events, the first service's reporter and the data it holds. An event
 * gets the reporter through ReportEvent, builds the data of its kind and hands that back to one of
 * the reporter's four operations. The events describe what happened, while the data types have the
 * shape that the service calls need.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics;

/// <summary>An event for the first service. It calls the one operation of the reporter that fits its kind.</summary>
public interface IPrimaryAnalyticsEvent : IAnalyticsEvent
{
    void ReportEvent(IPrimaryAnalyticsEventReporter reporter);
}

public interface IPrimaryAnalyticsDesignEvent : IPrimaryAnalyticsEvent;

/// <summary>A gain or spending of coins or stars.</summary>
public interface IPrimaryAnalyticsResourceEvent : IPrimaryAnalyticsEvent
{
    /// <summary>
    /// DebugResourceEventReportingEnsurance finds an event by this name and its amount, so both
    /// must equal those of the balance change exactly.
    /// </summary>
    string CurrencyName { get; }

    double Amount { get; }

    string ItemType { get; }

    string ItemId { get; }
}

/// <summary>A purchase for real money.</summary>
public interface IPrimaryAnalyticsBusinessEvent : IPrimaryAnalyticsEvent
{
    string CurrencyCode { get; }

    /// <summary>
    /// A float here but an int in the event data, so an implementation has to convert it.
    /// </summary>
    float Amount { get; }

    string ItemType { get; }

    string ItemId { get; }

    string CartType { get; }
}

public interface IPrimaryAnalyticsProgressionEvent : IPrimaryAnalyticsEvent
{
    string Country { get; }

    int Score { get; }
}

public interface IPrimaryAnalyticsEventReporter : IAnalyticsEventReporter
{
    void ReportResourceEvent(IPrimaryAnalyticsResourceEventData eventData);

    void ReportBusinessEvent(IPrimaryAnalyticsBusinessEventData eventData);

    void ReportProgressionEvent(IPrimaryAnalyticsProgressionEventData eventData);

    void ReportDesignEvent(IPrimaryAnalyticsDesignEventData eventData);
}

public interface IPrimaryAnalyticsDesignEventData : IAnalyticsEventData
{
    string EventName { get; }

    /// <summary>
    /// Null when the event has no number; the reporter then calls the service without one.
    /// </summary>
    float? Value { get; }
}

public interface IPrimaryAnalyticsResourceEventData : IAnalyticsEventData, ICombinable
{
    /// <summary>
    /// The direction is only told here, as the resource event itself does not show it.
    /// </summary>
    ResourceFlowType ResourceFlowType { get; }

    string Currency { get; }

    double Amount { get; }

    string ItemType { get; }

    string ItemId { get; }
}

public interface IPrimaryAnalyticsBusinessEventData : IAnalyticsEventData
{
    string CurrencyCode { get; }

    int Amount { get; }

    string ItemType { get; }

    string ItemId { get; }

    string CartType { get; }
}

public interface IPrimaryAnalyticsProgressionEventData : IAnalyticsEventData
{
    ProgressionStatus ProgressionStatus { get; }

    string Country { get; }

    int Score { get; }
}

/// <summary>Can be summed with its like before it is sent.</summary>
public interface ICombinable
{
    /// <summary>
    /// AnalyticsEventWorker asks this of data it already holds, with the new data as the argument.
    /// It casts whatever it holds to ICombinable, so one worker must not mix data that can be
    /// summed with data that cannot.
    /// </summary>
    bool IsCombinePossible(ICombinable other);

    /// <summary>
    /// Only called after IsCombinePossible said yes. The result replaces both and goes to the end
    /// of the worker's list.
    /// </summary>
    ICombinable CombineWith(ICombinable other);
}
