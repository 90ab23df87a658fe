using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Tutorial;

/// <summary>A moment of the tutorial, for the first service.</summary>
public abstract class TutorialAnalyticsEvent(float time, params string[] path) : IPrimaryAnalyticsDesignEvent
{
    public string EventName { get; } = DesignEventPathCombiner.CombinePathForPrimaryAnalyticsEvent(["Tutorial", .. path]);

    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) =>
        reporter.ReportDesignEvent(new DesignAnalyticsEventData(EventName, MathF.Round(time)));
}

public sealed class TutorialStepStartAnalyticsEvent(string stepName, float stepStartTime) : TutorialAnalyticsEvent(stepStartTime, "StepStart", stepName);

public sealed class TutorialStepEndAnalyticsEvent(string stepName, float stepEndTime)
    : TutorialAnalyticsEvent(stepEndTime, "StepEnd", stepName), ISecondaryAnalyticsTutorialEvent
{
    /// <summary>The second service knows steps by their number: never sort them anew. It doesn't hear of the last three, which have none.</summary>
    private static readonly string[] TutorialSteps =
    [
        "Welcome_WelcomeChef",
        "Welcome_CloseCustomization",
        "Tapping_ChefSadComment",
        "Tapping_TapToEarn",
        "Tapping_ShowTapMission",
        "Tapping_StartTapMission",
        "Tapping_ClaimTapMission",
        "InvestmentOnline_ShowPopupInvestmentOnlineMission",
        "InvestmentOnline_OpenInvestmentsMenu",
        "InvestmentOnline_OpenCoffeeInvestmentCell",
        "InvestmentOnline_BuyInvestmentOnline",
        "InvestmentOnline_ShowPopupOnlineInvestmentCompleted",
        "InvestmentOnline_ChefShowOnlineInvestment",
        "FirstTutorialEarning_ClearUIBeforeEarning",
        "FirstTutorialEarning_ShowPopupEarnCoinsMission",
        "FirstTutorialEarning_EarnCoins",
        "FirstTutorialEarning_ShowPopupEarnCoinsMissionCompleted",
        "InvestmentOffline_ShowPopupInvestmentOfflineMission",
        "InvestmentOffline_OpenInvestmentsMenu",
        "InvestmentOffline_OpenCoffeeInvestmentCell",
        "InvestmentOffline_BuyInvestmentOffline",
        "InvestmentOffline_ShowPopupOfflineInvestmentCompleted",
        "InvestmentOffline_ChefShowOfflineInvestment",
        "SecondTutorialEarning_ClearUIBeforeEarning",
        "SecondTutorialEarning_ShowPopupEarnCoinsMission",
        "SecondTutorialEarning_EarnCoins",
        "SecondTutorialEarning_ShowPopupEarnCoinsMissionCompleted",
        "RaiseChefery_ShowPopupRaiseCheferyMission",
        "RaiseChefery_OpenUpgradesMenu",
        "RaiseChefery_OpenCheferyCell",
        "RaiseChefery_BuyCheferyLevel",
        "RaiseCheferyRewards_ShowCheferyLevelRaiseCompleted",
        "RaiseCheferyRewards_ChefShowCheferyLevel",
        "RaiseCheferyRewards_ShowFlowerDecorEarnedPopup",
        "RaiseCheferyRewards_ClaimFlowerDecor",
        "RaiseCheferyRewards_PlaceFlowerInRestaurant",
    ];

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter)
    {
        if (Array.IndexOf(TutorialSteps, stepName) is >= 0 and var step)
            reporter.ReportTutorialStep(new SecondaryAnalyticsTutorialEventData(step + 1));
    }
}

public sealed class TutorialEndAnalyticsEvent(float tutorialEndTime) : TutorialAnalyticsEvent(tutorialEndTime, "End"), ISecondaryAnalyticsTutorialEvent
{
    private const int End = -2;

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) => reporter.ReportTutorialStep(new SecondaryAnalyticsTutorialEventData(End));
}
