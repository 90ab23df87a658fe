namespace Sizzlecrest.Core.Analytics;

/// <summary>Something that happened, told to the analytics services. A small value: built, reported, forgotten.</summary>
public interface IAnalyticsEvent;

public interface IAnalyticsCustomEvent
{
    string EventName { get; }
}

/// <summary>What a reporter passes on to its service.</summary>
public interface IAnalyticsEventData;

public interface IAnalyticsEventReporter
{
    void ReportEvent(IAnalyticsEvent analyticsEvent);

    void Initialize();
}
