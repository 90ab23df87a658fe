using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Events.Platters;

/// <summary>What has become of a cloche, and after how many seconds of play.</summary>
public abstract class ClocheAnalyticsEvent(string happened, string parameter, float timeSpentInGame) : DesignAnalyticsEvent("Cloche", happened)
{
    protected override float? Value => timeSpentInGame;

    protected override CustomEventParams Parameters => new CustomEventParams().Add(parameter, (double)timeSpentInGame);
}

public sealed class ClocheShowAnalyticsEvent(float showTime) : ClocheAnalyticsEvent("Show", "showTime", showTime);

public sealed class ClocheKnockOffAnalyticsEvent(float knockOffTime) : ClocheAnalyticsEvent("KnockOff", "knockOffTime", knockOffTime);

public sealed class ClocheOpenAnalyticsEvent(float openTime) : ClocheAnalyticsEvent("Open", "openTime", openTime);

public sealed class ClocheIgnoredAnalyticsEvent() : DesignAnalyticsEvent("Cloche", "Ignored");
