using Sizzlecrest.Idle.Investments;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

public sealed class ItalyAchievementSectionModel(List<Investment> investments) : AchievementsModel(Country.italy, "Italy/Other")
{
    public override IEnumerable<Achievement> Build() =>
    [
        .. Investments(100, investments,
            "ESPRESSO_MACHINE", "HERB_GARDENING", "CHICKEN_ECOFARM", "BREADSTICKS_MANUFACTURE", "TOMATO_FIELDS", "DESSERT_PRODUCTION",
            "HERD_OF_SHEEP", "PIZZA_DOUGH_FACTORY", "VINEYARD_IN_VAL_DORCIA", "WHEAT_FARMS", "BAKERS_SHOP", "CANDY_STORE", "TORTELLINI_FACTORY",
            "FISHER_BOATS", "PRAWN_FARMING", "PARMESAN_FACTORY", "PINK_PIG_FARM", "PROSCIUTTO_MANUFACTURE", "ICE_CREAM_PARLOR", "DAIRY_COOPERATIVE",
            "PASTA_PRODUCTION", "OLIVE_FARM", "SPARKLING_WATER", "EXTRA_VIRGIN_OLIVE_OIL", "TRUFFLE_COMPANY"),
        new(Terms(225, "CHEFERY_LEVEL", "ALL/UNLOCKS/CHEFERY_LEVEL", "menu_achievements_icon_Cheferylvl", 25, 43, 75), CheferyLevelUpgrade),
        new InvestmentOfflineAchievement(Terms(228, "ONE_HASH_COM", "ITALY/UNLOCKS/ONE_HASH_COM", "menu_achievements_icon_AllInvestments-toOfflineLevel5", 5), investments.Count),
        new InvestmentEveryAchievement(Terms(229, "INVESTMENTS", "ALL/UNLOCKS/EVERY_INVESTMENT", "menu_achievements_icon_3ofEverynvestment", 3, 6, 17, 30, 45), investments.Count),
        .. Series(234, "COINS", "ALL/UNLOCKS/COINS", "ITALY/SECRET/MONEYS", MoneyStatement, null,
            (753, "menu_achievements_icon_753Coins"), (490110, "menu_achievements_icon_AleaIactaEst"), (7777777, "menu_achievements_icon_7777777"),
            (88888888, "menu_achievements_icon_PerfectionofInfinity"), (12345678910, "menu_achievements_icon_Youcancount"),
            (3.141592653589793e19, "menu_achievements_icon_314"), (1.123581321345589e23, "menu_achievements_icon_goldenratio"),
            (1e24, "menu_achievements_icon_SpaghettiWestern")),
        new(Terms(242, "REINVESTMENTS", "ALL/UNLOCKS/REINVESTMENT", "menu_achievements_icon_reinvest", 1, 3, 5, 15, 30), Restoration),
        new(Terms(247, "MISSIONS", "ITALY/UNLOCKS/MISSIONS", "menu_achievements_icon_100MissionsCompletedinItaly", 100, 300), MissionCompleted),
        new OpenRestaurantInRegionNoInvestmentsAchievement(Terms(249, "NO_INVESTMENTS", "ITALY/UNLOCKS/ROMAN_REPUBLIC", "menu_achievements_icon_OpenRestaurantinRomeWithNoInvestments", 1), regionId: 124),
        new CheferyWithoutChopsAchievement(Terms(250, "ALMOST_NO_TAPS", "ALL/UNLOCKS/CHEFERY_LEVEL_73_CHOPS", "menu_achievements_icon_UpgradeCheferytolevel75withLessthan100ChoppingTaps", 75), tapsMax: 100),
        new CheferyCouchPotatoAchievement(Terms(251, "SAME_RESTAURANT", "ALL/UNLOCKS/CHEFERY_LEVEL_73_LAZY", "menu_achievements_icon_ReachCheferylevel75WhileNeverLeavingYourStarterRestaurant", 75)),
        new(Terms(252, "COOKIES_PLAY", "GENERAL/UNLOCKS/COOKIES_PLAY", "menu_achievements_icon_CookiesOfFortuneItaly", 2, 5), CookiesOfFortunePlay),
        new(Terms(254, "MICROWAVE_PLAY", "ITALY/UNLOCKS/MICROWAVE_PLAY", "menu_achievements_icon_beep", 7) with { Secret = "ITALY/SECRET/MICROWAVE_PLAY" }, MicrowavePlay),
    ];
}
