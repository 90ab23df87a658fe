using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

public sealed record SecondaryAnalyticsCustomEventData(string EventName, CustomEventParams? CustomEventParams = null)
    : ISecondaryAnalyticsCustomEventData;

public sealed record SecondaryAnalyticsLevelUpEventData(int Level, IReadOnlyDictionary<string, int>? Resources = null)
    : ISecondaryAnalyticsLevelUpEventData;

public sealed record SecondaryAnalyticsTutorialEventData(int TutorialStep) : ISecondaryAnalyticsTutorialEventData;
