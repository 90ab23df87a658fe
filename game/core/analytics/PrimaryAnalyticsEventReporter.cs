/*
 * Passes events to the first service by way of four workers, one for each kind of data.
 * ReportEvent lets the event choose its own operation, which comes back here with the data and
 * registers it with the fitting worker. Each worker holds its data until its next tick and then
 * calls the service through the function given to it here. The workers start their timers when
 * this object is built, so Stage.Current must be there by then.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Tells the first analytics service, every five seconds. Income comes many times a second, so it is summed first.</summary>
public sealed class PrimaryAnalyticsEventReporter(IPrimaryAnalytics analytics) : IPrimaryAnalyticsEventReporter
{
    private const double ReportingTimespan = 5;

    /// <summary>
    /// The amount is narrowed to float only here, after the worker has summed it as double.
    /// </summary>
    private readonly AnalyticsEventWorker<IPrimaryAnalyticsResourceEventData> resourceEventWorker = new(ReportingTimespan, data =>
        analytics.NewResourceEvent(data.ResourceFlowType, data.Currency, (float)data.Amount, data.ItemType, data.ItemId));

    private readonly AnalyticsEventWorker<IPrimaryAnalyticsBusinessEventData> businessEventWorker = new(ReportingTimespan, data =>
        analytics.NewBusinessEvent(data.CurrencyCode, data.Amount, data.ItemType, data.ItemId, data.CartType));

    private readonly AnalyticsEventWorker<IPrimaryAnalyticsProgressionEventData> progressionEventWorker = new(ReportingTimespan, data =>
        analytics.NewProgressionEvent(data.ProgressionStatus, data.Country, data.Score));

    private readonly AnalyticsEventWorker<IPrimaryAnalyticsDesignEventData> designEventWorker = new(ReportingTimespan, data =>
    {
        // A value of 0 is still sent as a value; only null takes the call without one.
        if (data.Value is { } value)
            analytics.NewDesignEvent(data.EventName, value);
        else
            analytics.NewDesignEvent(data.EventName);
    });

    public void Initialize() => analytics.Initialize();

    /// <summary>
    /// Events that are not meant for this service fail the cast and are passed over.
    /// </summary>
    public void ReportEvent(IAnalyticsEvent analyticsEvent) => (analyticsEvent as IPrimaryAnalyticsEvent)?.ReportEvent(this);

    public void ReportResourceEvent(IPrimaryAnalyticsResourceEventData eventData) => resourceEventWorker.RegisterEventData(eventData);

    public void ReportBusinessEvent(IPrimaryAnalyticsBusinessEventData eventData) => businessEventWorker.RegisterEventData(eventData);

    public void ReportProgressionEvent(IPrimaryAnalyticsProgressionEventData eventData) => progressionEventWorker.RegisterEventData(eventData);

    public void ReportDesignEvent(IPrimaryAnalyticsDesignEventData eventData) => designEventWorker.RegisterEventData(eventData);
}
