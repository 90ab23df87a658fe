using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Events.Phone;

/// <summary>A step that every call takes, with the seconds spent in the game until then.</summary>
public abstract class PhoneStepAnalyticsEvent(string step, string parameter, float time) : DesignAnalyticsEvent("Phone", step)
{
    private readonly float wholeSeconds = MathF.Round(time);

    protected override float? Value => wholeSeconds;

    protected override CustomEventParams Parameters => new CustomEventParams().Add(parameter, (double)wholeSeconds);
}

public sealed class PhoneShowAnalyticsEvent(float showTime) : PhoneStepAnalyticsEvent("Show", "showTime", showTime);

public sealed class PhonePickUpAnalyticsEvent(float pickUpTime) : PhoneStepAnalyticsEvent("PickUp", "pickUpTime", pickUpTime);

public sealed class PhoneRewardClaimAnalyticsEvent(float claimTime) : PhoneStepAnalyticsEvent("RewardClaim", "claimTime", claimTime);

public sealed class PhoneEventFinishedAnalyticsEvent(PhoneEventType phoneEventType)
    : DesignAnalyticsEvent("Phone", "EventFinished", phoneEventType.ToString());

public sealed class PhoneEventFailedAnalyticsEvent(PhoneEventType phoneEventType)
    : DesignAnalyticsEvent("Phone", "EventFailed", phoneEventType.ToString());
