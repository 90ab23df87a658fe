using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>An event that is a path of names for the first service and a custom event of the same name for the second, mostly in one line:
/// <code>class PhoneShowAnalyticsEvent(float showTime) : DesignAnalyticsEvent(Seconds("showTime", showTime), "Phone", "Show");</code></summary>
public abstract class DesignAnalyticsEvent : IPrimaryAnalyticsDesignEvent, ISecondaryAnalyticsCustomEvent, IAnalyticsCustomEvent
{
    private readonly EventValue? value;

    protected DesignAnalyticsEvent(params string[] path) => EventName = DesignEventPathCombiner.CombinePathForPrimaryAnalyticsEvent(path);

    protected DesignAnalyticsEvent(EventValue value, params string[] path) : this(path) => this.value = value;

    public string EventName { get; }

    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) =>
        reporter.ReportDesignEvent(new DesignAnalyticsEventData(EventName, value?.Amount));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) =>
        reporter.ReportCustomEvent(new SecondaryAnalyticsCustomEventData(EventName, value?.Parameters));

    protected static EventValue Whole(string parameter, int value) => new(value, new CustomEventParams().Add(parameter, value));

    protected static EventValue Exact(string parameter, float value) => new(value, new CustomEventParams().Add(parameter, (double)value));

    /// <summary>A time, told in whole seconds.</summary>
    protected static EventValue Seconds(string parameter, float value) => Exact(parameter, MathF.Round(value));

    protected readonly record struct EventValue(float Amount, CustomEventParams Parameters);
}
