/*
 * Tells how offline earnings were accepted and how an advert went. The earnings events are bare
 * names that DesignAnalyticsEvent tells to both services, while the advert event shapes its report
 * for each service itself.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

public sealed class AcceptSingleOfflineEarningsAnalyticsEvent() : DesignAnalyticsEvent("AcceptSingleOfflineEarnings");

public sealed class AdDoubleOfflineEarningsAnalyticsEvent() : DesignAnalyticsEvent("AdDoubleRewardOfflineEarnings");

/// <summary>How watching an advert went. The first service gets the status twice, as a path of two levels.</summary>
public sealed class AdWatchStatusAnalyticsEvent : IPrimaryAnalyticsDesignEvent, ISecondaryAnalyticsCustomEvent, IAnalyticsCustomEvent
{
    /// <summary>
    /// Private, so that Success and Fail are the only ways to make one and no other status can
    /// occur.
    /// </summary>
    private AdWatchStatusAnalyticsEvent(string adStatus) => EventName = adStatus;

    public string EventName { get; }

    public static AdWatchStatusAnalyticsEvent Success() => new("success");

    public static AdWatchStatusAnalyticsEvent Fail() => new("fail");

    /// <summary>
    /// Success is told as "success:success" here, and to the second service as "success" with the
    /// parameter adStatus.
    /// </summary>
    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) => reporter.ReportDesignEvent(
        new DesignAnalyticsEventData(DesignEventPathCombiner.CombinePathForPrimaryAnalyticsEvent(EventName, EventName), null));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) => reporter.ReportCustomEvent(
        new SecondaryAnalyticsCustomEventData(EventName, new CustomEventParams().Add("adStatus", EventName)));
}
