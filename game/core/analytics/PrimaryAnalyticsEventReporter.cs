using System.Reactive.Linq;
using Sizzlecrest.Engine;
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Tells the first analytics service. Income comes many times a second, so its events are summed before they are sent.</summary>
public sealed class PrimaryAnalyticsEventReporter : IPrimaryAnalyticsEventReporter
{
    private const double ReportingTimespan = 5;
    private readonly IPrimaryAnalytics analytics;
    private List<IPrimaryAnalyticsResourceEventData> resourceEvents = [];

    public PrimaryAnalyticsEventReporter(IPrimaryAnalytics analytics)
    {
        this.analytics = analytics;
        Observable.Interval(TimeSpan.FromSeconds(ReportingTimespan), Stage.Current.Scheduler).Subscribe(_ => SendResourceEvents());
    }

    public void Initialize() => analytics.Initialize();

    public void ReportEvent(IAnalyticsEvent analyticsEvent) => (analyticsEvent as IPrimaryAnalyticsEvent)?.ReportEvent(this);

    public void ReportResourceEvent(IPrimaryAnalyticsResourceEventData eventData)
    {
        if (resourceEvents.Find(held => held.IsCombinePossible(eventData)) is { } like)
        {
            resourceEvents.Remove(like);
            eventData = (IPrimaryAnalyticsResourceEventData)like.CombineWith(eventData);
        }
        resourceEvents.Add(eventData);
    }

    public void ReportBusinessEvent(IPrimaryAnalyticsBusinessEventData eventData) => analytics.NewBusinessEvent(
        eventData.CurrencyCode, eventData.Amount, eventData.ItemType, eventData.ItemId, eventData.CartType);

    public void ReportProgressionEvent(IPrimaryAnalyticsProgressionEventData eventData) =>
        analytics.NewProgressionEvent(eventData.ProgressionStatus, eventData.Country, eventData.Score);

    public void ReportDesignEvent(IPrimaryAnalyticsDesignEventData eventData)
    {
        if (eventData.Value is { } value)
            analytics.NewDesignEvent(eventData.EventName, value);
        else
            analytics.NewDesignEvent(eventData.EventName);
    }

    private void SendResourceEvents()
    {
        // Taken out first: what a service fails at must not be sent again with all that follows.
        var sending = resourceEvents;
        resourceEvents = [];
        foreach (var sum in sending)
            analytics.NewResourceEvent(sum.ResourceFlowType, sum.Currency, (float)sum.Amount, sum.ItemType, sum.ItemId);
    }
}
