using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Events.Platters;

public sealed class ClocheShowAnalyticsEvent(float showTime) : DesignAnalyticsEvent(Exact("showTime", showTime), "Cloche", "Show");

public sealed class ClocheKnockOffAnalyticsEvent(float knockOffTime) : DesignAnalyticsEvent(Exact("knockOffTime", knockOffTime), "Cloche", "KnockOff");

public sealed class ClocheOpenAnalyticsEvent(float openTime) : DesignAnalyticsEvent(Exact("openTime", openTime), "Cloche", "Open");

public sealed class ClocheIgnoredAnalyticsEvent() : DesignAnalyticsEvent("Cloche", "Ignored");
