/*
 * Checks, with one theory and one table, what two analytics services receive for an analytics
 * event. Each row of Events holds an event and the texts expected from the first and the second
 * service. The test wraps the event in a ToldEvent, whose First and Second give what was heard,
 * and compares both in a single assertion. No state is shared between rows, so a new kind of event
 * needs just a new row, or several where its value decides what is sent.
 */
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Fortune;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tutorial;

namespace Sizzlecrest.Tests.Core.Analytics;

/// <summary>
/// In a row, null as the last text means that the second service gets the same as the first, while
/// an empty text means that it gets nothing. So the travel row expects GameLoop:Travel:italy:china
/// twice, and the coins row expects silence from the second service. Numbers are part of the
/// contract: 0.1 stars reach the first service as 0.10000000149011612, a float widened to a double,
/// and an unlock time of 90.4 arrives as 90, but an average duration of 45.5 keeps its fraction.
/// </summary>
public sealed class AnalyticsEventsTests
{
    /// <summary>The event, what the first service gets, and what the second gets if that isn't the same.</summary>
    public static TheoryData<IAnalyticsEvent, string, string?> Events => new()
    {
        { new AddResourceAnalyticsEvent(Currency.coins, 12.5, "gameplay", "tap"), "Source 12.5 coins, gameplay, tap", "" },
        { new AddResourceAnalyticsEvent(Currency.stars, .1, "store", "StarsReward"), "Source 0.10000000149011612 stars, store, StarsReward", "Add-Resource, currency stars, amount 0.1, itemType store, itemId StarsReward" },
        { new RemoveResourceAnalyticsEvent(Currency.stars, 3, "gameplay", "7"), "Sink 3 stars, gameplay, 7", "Remove-Resource, currency stars, amount 3, itemType gameplay, itemId 7" },
        { new ProgressionAnalyticsEvent("italy", 202), "Complete italy, 202", "italy, score 202" },
        { new GameLoopCheferyLevelUpgradeAnalyticsEvent(Country.italy, 3), "GameLoop:CheferyLevelUpgrade:italy:3", "level 3" },
        { new GameLoopInvestmentOnlinePurchaseAnalyticsEvent(Country.usa, 4, 25), "GameLoop:InvestmentOnlinePurchase:usa:4:25", null },
        { new GameLoopInvestmentOfflinePurchaseAnalyticsEvent(Country.china, 0, 1), "GameLoop:InvestmentOfflinePurchase:china:0:1", null },
        { new GameLoopTravelAnalyticsEvent(Country.italy, Country.china), "GameLoop:Travel:italy:china", null },
        { new UnlockHatAnalyticsEvent(Country.usa, "416", 90.4f), "Unlock:Hat:usa:416 = 90", "Unlock:Hat:usa:416, unlockTime 90" },
        { new UnlockKnifeAnalyticsEvent(Country.italy, "501", 1), "Unlock:Knife:italy:501 = 1", "Unlock:Knife:italy:501, unlockTime 1" },
        { new UnlockGloveAnalyticsEvent(Country.italy, "601", 1), "Unlock:Glove:italy:601 = 1", "Unlock:Glove:italy:601, unlockTime 1" },
        { new UnlockPetAnalyticsEvent(Country.china, "306", 1), "Unlock:Pet:china:306 = 1", "Unlock:Pet:china:306, unlockTime 1" },
        { new UnlockRecipeAnalyticsEvent(Country.italy, "701", 1), "Unlock:Recipe:italy:701 = 1", "Unlock:Recipe:italy:701, unlockTime 1" },
        { new SpecialOrderAnalyticsEvent(Country.italy, 2, SpecialOrderEventType.Show, 3), "SpecialOrder:italy:Dish2:Show3", null },
        { new SpecialOrderAverageDurationEvent(Country.usa, 45.5f), "SpecialOrderDuration:usa = 45.5", "SpecialOrderDuration:usa, averageDuration 45.5" },
        { new AcceptSingleOfflineEarningsAnalyticsEvent(), "AcceptSingleOfflineEarnings", null },
        { new AdDoubleOfflineEarningsAnalyticsEvent(), "AdDoubleRewardOfflineEarnings", null },
        { AdWatchStatusAnalyticsEvent.Fail(), "fail:fail", "fail, adStatus fail" },
        { new CookiesOfFortuneStartAnalyticsEvent(12), "CookiesOfFortune:Start = 12", "CookiesOfFortune:Start, numberOfStars 12" },
        { new CookiesOfFortuneLevelPassAnalyticsEvent(4), "CookiesOfFortune:LevelPass = 4", "CookiesOfFortune:LevelPass, level 4" },
        { new CookiesOfFortuneCockroachKillAnalyticsEvent(4), "CookiesOfFortune:CockroachKill = 4", "CookiesOfFortune:CockroachKill, level 4" },
        { new CookiesOfFortuneCockroachAcceptAnalyticsEvent(4), "CookiesOfFortune:CockroachAccept = 4", "CookiesOfFortune:CockroachAccept, level 4" },
        { new CookiesOfFortuneRewardsClaimAnalyticsEvent(4), "CookiesOfFortune:RewardsClaim = 4", "CookiesOfFortune:RewardsClaim, level 4" },

        { new TutorialStepStartAnalyticsEvent("Welcome_WelcomeChef", 2.5f), "Tutorial:StepStart:Welcome_WelcomeChef = 2", "" },
        { new TutorialStepEndAnalyticsEvent("Welcome_WelcomeChef", 3), "Tutorial:StepEnd:Welcome_WelcomeChef = 3", "tutorial 1" },
        { new TutorialStepEndAnalyticsEvent("RaiseCheferyRewards_PlaceFlowerInRestaurant", 3), "Tutorial:StepEnd:RaiseCheferyRewards_PlaceFlowerInRestaurant = 3", "tutorial 36" },
        { new TutorialStepEndAnalyticsEvent("FirstCooking_ShowHowToCook", 3), "Tutorial:StepEnd:FirstCooking_ShowHowToCook = 3", "" },
        { new TutorialEndAnalyticsEvent(400), "Tutorial:End = 400", "tutorial -2" },
        { new UIMenuCardCloseAnalyticsEvent("SwipeDown"), "UI:MenuCardCloseSwipeDown", null },
        { new UIOptionSelectedInPopupAnalyticsEvent("BestDeal", 2), "UI:OptionSelectedInPopup:BestDeal = 2", "UI:OptionSelectedInPopup:BestDeal, optionId 2" },
        { new UITimeSpentInPopupAnalyticsEvent("MenuCard1", 2.5f), "UI:TimeSpentInPopup:MenuCard1 = 2", "UI:TimeSpentInPopup:MenuCard1, timeSpentInPopup 2" },
    };

    /// <summary>
    /// Runs once per row of Events. Several rows may share an event type where the outcome depends
    /// on the value: ending Welcome_WelcomeChef tells the second service tutorial 1, ending
    /// FirstCooking_ShowHowToCook tells it nothing, though the first service hears of both.
    /// </summary>
    [Theory, MemberData(nameof(Events))]
    public void Each_service_gets_the_path_and_value_that_it_knows(IAnalyticsEvent told, string first, string? second)
    {
        // Both texts are taken from the same ToldEvent, so they describe one and the same event.
        var heard = new ToldEvent(told);

        // The two kinds of null are settled on opposite sides. A null in the row falls back to the
        // first text, while a null from the second service becomes an empty text. A row with null
        // therefore fails if the second service stays silent, and a row with an empty text fails
        // if it hears something. Comparing tuples shows both services in one failure message.
        Assert.Equal((first, second ?? first), (heard.First, heard.Second ?? ""));
    }
}
