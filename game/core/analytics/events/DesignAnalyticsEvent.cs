using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>An event that is a path of names for the first service and a custom event of the same name for the second.</summary>
public abstract class DesignAnalyticsEvent(params string[] path) : IPrimaryAnalyticsDesignEvent, ISecondaryAnalyticsCustomEvent, IAnalyticsCustomEvent
{
    public string EventName { get; } = DesignEventPathCombiner.CombinePathForPrimaryAnalyticsEvent(path);

    protected virtual float? Value => null;

    protected virtual CustomEventParams? Parameters => null;

    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) => reporter.ReportDesignEvent(new DesignAnalyticsEventData(EventName, Value));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) =>
        reporter.ReportCustomEvent(new SecondaryAnalyticsCustomEventData(EventName, Parameters));
}
