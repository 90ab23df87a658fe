/*
 * Tells of the steps of play: levels, investments, travels and pets. The first two classes write
 * both ReportEvent methods themselves, because the two services get different kinds of event from
 * them. The others only give a path to DesignAnalyticsEvent, which tells both services under that
 * one name, without a number.
 */
using System.Globalization;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>A step forward in a country, told at each level of the chefery.</summary>
public sealed class ProgressionAnalyticsEvent(string country, int score) : IPrimaryAnalyticsProgressionEvent, ISecondaryAnalyticsCustomEvent
{
    public string Country { get; } = country;

    public int Score { get; } = score;

    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) =>
        reporter.ReportProgressionEvent(new ProgressionAnalyticsEventData(Country, Score));

    /// <summary>
    /// Here the country itself is the name of the custom event, and the score is its only
    /// parameter.
    /// </summary>
    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) =>
        reporter.ReportCustomEvent(new SecondaryAnalyticsCustomEventData(Country, new Services.Analytics.CustomEventParams().Add("score", Score)));
}

/// <summary>
/// The first service gets a path such as "GameLoop:CheferyLevelUpgrade:italy:3", the second a
/// level-up with the number 3 and no country.
/// </summary>
public sealed class GameLoopCheferyLevelUpgradeAnalyticsEvent(Country country, int cheferyLevel) : IPrimaryAnalyticsDesignEvent, ISecondaryAnalyticsLevelUpEvent
{
    public string EventName { get; } = DesignEventPathCombiner.CombinePathForPrimaryAnalyticsEvent(
        "GameLoop", "CheferyLevelUpgrade", country.ToString(), cheferyLevel.ToString(CultureInfo.InvariantCulture));

    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) => reporter.ReportDesignEvent(new DesignAnalyticsEventData(EventName, null));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) => reporter.ReportLevelUp(new SecondaryAnalyticsLevelUpEventData(cheferyLevel));
}

/// <summary>
/// Id and count are parts of the name, not values, so each pair makes a path of its own: id 2 and
/// count 10 in italy end in ":italy:2:10".
/// </summary>
public sealed class GameLoopInvestmentOnlinePurchaseAnalyticsEvent(Country country, int id, int count)
    : DesignAnalyticsEvent("GameLoop", "InvestmentOnlinePurchase", country.ToString(), $"{id}", $"{count}");

public sealed class GameLoopInvestmentOfflinePurchaseAnalyticsEvent(Country country, int id, int count)
    : DesignAnalyticsEvent("GameLoop", "InvestmentOfflinePurchase", country.ToString(), $"{id}", $"{count}");

/// <summary>
/// The order matters: the country that is left comes before the one travelled to.
/// </summary>
public sealed class GameLoopTravelAnalyticsEvent(Country from, Country to)
    : DesignAnalyticsEvent("GameLoop", "Travel", from.ToString(), to.ToString());

/// <summary>Somebody played with a pet. The makers count it under this spelling.</summary>
public sealed class GameLoopPetInteractionAnalyticsEvent(string petName, int tapCount)
    : DesignAnalyticsEvent("GameLoop", "PetIteraction", petName, $"{tapCount}");
