using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Progress.Missions;

public sealed class MissionStartAnalyticsEvent(MissionType missionType, float startTime)
    : DesignAnalyticsEvent(Seconds("startTime", startTime), "Mission", "Start", missionType.ToString());

public sealed class MissionCompleteAnalyticsEvent(MissionType missionType, float completeTime)
    : DesignAnalyticsEvent(Seconds("completeTime", completeTime), "Mission", "Complete", missionType.ToString());

public sealed class MissionRewardClaimAnalyticsEvent(float claimTime) : DesignAnalyticsEvent(Seconds("claimTime", claimTime), "Mission", "RewardClaim");

public sealed class MissionSkipAnalyticsEvent(MissionType missionType) : DesignAnalyticsEvent("Mission", "Skip", missionType.ToString());
