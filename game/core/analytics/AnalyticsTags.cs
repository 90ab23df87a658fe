/*
 * Gathers the fixed words that analytics events carry, so that the same thing is told under the
 * same spelling everywhere; changing one starts a new name at the services.
 */
namespace Sizzlecrest.Core.Analytics;

/// <summary>Item ids and popup names of analytics events.</summary>
public static class AnalyticsTags
{
    public const string InvestmentOnline = "investment_online";
    public const string InvestmentOffline = "investment_offline";
    public const string SpecialOrderReward = "special_order_reward";
    public const string TutorialEnsurance = "tutorial_ensurance";
    public const string Debug = "debug";
    public const string Tap = "tap";
    public const string Store = "store_";

    /// <summary>
    /// Given to UIMenuCardCloseAnalyticsEvent, this ends its path: "UI:MenuCardCloseSwipeDown".
    /// </summary>
    public const string MotionSwipeDown = "SwipeDown";
    public const string MotionTap = "Tap";

    public const string BestDealWhatsCooking = "BestDealWhatsCooking";
    public const string BestDealCookiesOfFortune = "BestDealCookiesOfFortune";
    public const string MenuCard = "MenuCard";
}
