/*
 * Gives each step in the life of a phone call its own analytics entry, reported by PhoneManager.
 * Showing, picking up and claiming carry a time as a named seconds value; finishing and failing
 * carry the enum name of the call's type instead, so renaming a PhoneEventType member changes what
 * is reported.
 */
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Events.Phone;

public sealed class PhoneShowAnalyticsEvent(float showTime) : DesignAnalyticsEvent(Seconds("showTime", showTime), "Phone", "Show");

public sealed class PhonePickUpAnalyticsEvent(float pickUpTime) : DesignAnalyticsEvent(Seconds("pickUpTime", pickUpTime), "Phone", "PickUp");

public sealed class PhoneRewardClaimAnalyticsEvent(float claimTime) : DesignAnalyticsEvent(Seconds("claimTime", claimTime), "Phone", "RewardClaim");

public sealed class PhoneEventFinishedAnalyticsEvent(PhoneEventType phoneEventType)
    : DesignAnalyticsEvent("Phone", "EventFinished", phoneEventType.ToString());

public sealed class PhoneEventFailedAnalyticsEvent(PhoneEventType phoneEventType)
    : DesignAnalyticsEvent("Phone", "EventFailed", phoneEventType.ToString());
