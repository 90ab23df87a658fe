using Sizzlecrest.Idle.Investments;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

public sealed class ChinaAchievementSectionModel(List<Investment> investments) : AchievementsModel(Country.china, "China/Other")
{
    public override IEnumerable<Achievement> Build() =>
    [
        .. Investments(500, investments,
            "STREET_FOOD_BIKES", "HOMEMADE_SESAME_PASTE", "FIVE_SPICE_POWDER_JARS", "FISH_SAUCE", "MANTOU_STALLS", "KIWI_ICE_CREAMS",
            "STARFRUIT_SMOOTHIES", "RICE_PADDIES", "GREEN_TEA_PLANTATION", "CINNAMON_TREES", "PU_ERH_TEA_BALLS", "BAIJIU_DISTRIBUTION",
            "NAPA_CABBAGE_GREENHOUSE", "MOONCAKE_BAKERY", "RICE_PAPER_FACTORY", "MANDARIN_TREE_GARDEN", "KUMQUAT_JAM", "SOYBEAN_FARMING",
            "TOFU_PRODUCTION", "CHOPSTICKS_EXPORT", "FORTUNE_COOKIES_MANUFACTURE", "SPRING_ROLLS_FACTORY", "GOJI_BERRIES_PLANTATION",
            "GINSENG_CULTIVATION", "WOLFBERRY_WINE"),
        new(Terms(625, "CHEFERY", "ALL/UNLOCKS/CHEFERY_LEVEL", "achievements_icon_china_chefery_lev", 19, 47, 75), CheferyLevelUpgrade),
        new InvestmentOfflineAchievement(Terms(628, "INVESTMENTS_OFFLINE", "ITALY/UNLOCKS/ONE_HASH_COM", "achievements_icon_china_all_Investments_to_offline", 5), investments.Count),
        new InvestmentEveryAchievement(Terms(629, "INVESTMENT", "ALL/UNLOCKS/EVERY_INVESTMENT", "achievements_icon_china_x_of_every_investment", 2, 9, 21, 35, 50), investments.Count),
        .. Series(634, "COINS", "ALL/UNLOCKS/COINS", "CHINA/SECRET/MONEY", MoneyStatement, null,
            (1314, "achievements_icon_china_1314_coins"), (22222, "achievements_icon_china_22222_coins"),
            (666666, "achievements_icon_china_666666_coins"), (5211314, "achievements_icon_china_5211314_coins"),
            (88888888, "achievements_icon_china_88888888_coins"), (555555555555555, "achievements_icon_china_555555555555555_coins"),
            (8.888888888888889e18, "achievements_icon_china_8x8_coins"), (8.98989898989899e19, "achievements_icon_china_8989898989_coins"),
            (2.6892689268926893e21, "achievements_icon_china_689268_coins"), (1e22, "achievements_icon_china_9999999_coins")),
        new(Terms(644, "REINVEST", "ALL/UNLOCKS/REINVESTMENT", "achievements_icon_china_restore_x_times", 2, 6, 9, 15, 24), Restoration),
        new(Terms(649, "MISSION", "CHINA/UNLOCKS/MISSIONS", "achievements_icon_china_x_missions_completed_in_china", 111, 333), MissionCompleted),
        new OpenRestaurantInRegionNoInvestmentsAchievement(Terms(651, "OPEN_RESTAURANT_NO_INVEST", "CHINA/UNLOCKS/OPEN_RESTAURANT_NO_INVEST", "achievements_icon_china_open_restaurant_in_hong_kong_with_no_investments", 1), regionId: 131),
        new CheferyWithoutChopsAchievement(Terms(652, "CHEFERY_LEVEL_73_CHOPS", "ALL/UNLOCKS/CHEFERY_LEVEL_73_CHOPS", "achievements_icon_china_reach_chefery_level_75", 75), tapsMax: 100),
        new CheferyCouchPotatoAchievement(Terms(653, "CHEFERY_LEVEL_73_LAZY", "ALL/UNLOCKS/CHEFERY_LEVEL_73_LAZY", "achievements_icon_china_reach_chefery_level_75", 75)),
        new(Terms(654, "COOKIES_PLAY", "GENERAL/UNLOCKS/COOKIES_PLAY", "menu_achievements_icon_CookiesOfFortuneChina", 3, 6), CookiesOfFortunePlay),
        new(Terms(656, "BOILING_POTS", "CHINA/UNLOCKS/BOILING_POTS", "achievements_icon_china_open_boiling_pots", 200) with { Secret = "CHINA/SECRET/BOILING_POTS" }, WhatsCookingPotOpened),
        new(Terms(657, "RESTORATION_PET", "CHINA/UNLOCKS/RESTORATION_PET", "achievements_icon_china_unlock_chinese_restoration_pet", 1) with { Secret = "CHINA/SECRET/RESTORATION_PET" }, RestorationPetUnlock) { Concerns = happened => happened.Value == 306 },
    ];
}
