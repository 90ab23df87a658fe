using Sizzlecrest.Idle.Investments;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

public sealed class UsaAchievementSectionModel(List<Investment> investments) : AchievementsModel(Country.usa, "Usa/Other")
{
    public override IEnumerable<Achievement> Build() =>
    [
        .. Investments(300, investments,
            "POPCORN_MACHINE", "COTTON_CANDY_STAND", "TACOS_TRUCK", "BEAN_GREENHOUSE", "SOLAR_POWERED_FOOD_CART", "JAMBALAYA_POT", "BROWNIE_BAKERY",
            "WILD_RICE_FARMS", "CHEFCOLA_COMPANY", "BBQ_PARTY", "SUNFLOWER_GARDEN", "CATTLE_FARM", "CHEESEBURGER_FRANCHISE",
            "OLD_MISSIONARY_VINEYARD", "CANNABIS_FARM", "CANNED_SOUPS_COMPANY", "CALIFORNIA_ROLL", "HOT_DOG_PRODUCTION", "DONUT_SHOP", "CORN_FARM",
            "BLUEBERRY_JAM_FACTORY", "DEEP_DISH_PIZZERIA", "MAPLE_SYRUP_ENTERPRISE", "SALMON_FISHERY", "BIG_APPLE_PIE_BAKEHOUSE"),
        new(Terms(425, "CHEFERY", "ALL/UNLOCKS/CHEFERY_LEVEL", "menu_achievements_icon_chefery_lev_y", 25, 49, 75), CheferyLevelUpgrade),
        new InvestmentOfflineAchievement(Terms(428, "INVESTMENTS_OFFLINE", "ITALY/UNLOCKS/ONE_HASH_COM", "menu_achievements_icon_all_Investments_to_offline_level_5", 5), investments.Count),
        new InvestmentEveryAchievement(Terms(429, "INVESTMENT", "ALL/UNLOCKS/EVERY_INVESTMENT", "menu_achievements_icon_y_of_every_investment", 4, 8, 16, 32, 50), investments.Count),
        .. Series(434, "COINS", "ALL/UNLOCKS/COINS", "USA/SECRET/MONEY", MoneyStatement, null,
            (1492, "menu_achievements_icon_1492_coins"), (12000, "menu_achievements_icon_12000_coins"),
            (1775419, "menu_achievements_icon_1775419_coins"), (17870917, "menu_achievements_icon_17870917_coins"),
            (1195249054, "menu_achievements_icon_1195249054_coins"), (555555555555555, "menu_achievements_icon_555555555_coins"),
            (9.988776655443322e19, "menu_achievements_icon_99887766554_coins"), (9.119119119119118e20, "menu_achievements_icon_911911_coins"),
            (1.001001001001001e21, "menu_achievements_icon_reach_1001_coins")),
        new(Terms(443, "REINVEST", "ALL/UNLOCKS/REINVESTMENT", "menu_achievements_icon_restore_y_time", 1, 3, 7, 15, 23), Restoration),
        new(Terms(448, "MISSION", "USA/UNLOCKS/MISSIONS", "menu_achievements_icon_x_missions_completed_in_usa", 101, 202), MissionCompleted),
        new OpenRestaurantInRegionNoInvestmentsAchievement(Terms(450, "OPEN_RESTAURANT_NO_INVEST", "USA/UNLOCKS/OPEN_RESTAURANT_NO_INVEST", "menu_achievements_icon_open_restaurant_in_ny_with_no_investments", 1), regionId: 125),
        new CheferyWithoutChopsAchievement(Terms(451, "CHEFERY_LEVEL_73_CHOPS", "ALL/UNLOCKS/CHEFERY_LEVEL_73_CHOPS", "menu_achievements_icon_upgrade_chefery_to_level_75_with_less", 75), tapsMax: 100),
        new CheferyCouchPotatoAchievement(Terms(452, "CHEFERY_LEVEL_73_LAZY", "ALL/UNLOCKS/CHEFERY_LEVEL_73_LAZY", "menu_achievements_icon_reach_chefery_level_75_while_never_leaving_your_starter", 75)),
        new(Terms(453, "COOKIES_PLAY", "GENERAL/UNLOCKS/COOKIES_PLAY", "menu_achievements_icon_CookiesOfFortuneUSA", 4, 7), CookiesOfFortunePlay),
        new(Terms(455, "LOSE_COINS", "USA/UNLOCKS/LOSE_COINS", "menu_achievements_icon_lose_3333S_coins_in_usa", 3.333e21) with { Secret = "USA/SECRET/LOSE_COINS" }, MoneyLoss) { Concerns = Achievement.Nothing },
    ];
}
