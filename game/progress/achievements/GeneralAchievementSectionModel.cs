using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Tracking;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

public sealed class GeneralAchievementSectionModel(IReadOnlyDictionary<Country, List<Investment>> investments)
    : AchievementsModel(Country.none, "General")
{
    public override IEnumerable<Achievement> Build() =>
    [
        new(Terms(1, "TRAVEL", "GENERAL/UNLOCKS/TRAVEL", "menu_achievements_icon_travels", 1, 25, 50, 100), DidTravelToAnotherCountry),
        new(Terms(5, "TAPS", "GENERAL/UNLOCKS/TAPS", "menu_achievements_icon_ChoppingTaps", 15000, 100000, 250000, 500000), Tap),
        new(Terms(9, "FINGER_HERO", "GENERAL/UNLOCKS/FINGER_HERO", "menu_achievements_icon_FingerHero", 3), TapFastEnd),
        new(Terms(10, "INNER_SILENCE", "GENERAL/UNLOCKS/INNER_SILENCE", "menu_achievements_icon_InnerSilence", 3600), TapFastEnd),
        new OneInAMillionAchievement(Terms(11, "MILION_TO_ONE", "GENERAL/UNLOCKS/MILION_TO_ONE_CHANCE", "menu_achievements_icon_Milliontoonechance", 1)),
        new(Terms(12, "CLOCHES", "GENERAL/UNLOCKS/CLOCHES", "menu_achievements_icon_Clochesopened", 200, 1001, 2018, 3413, 12345), ClocheOpen),
        .. Series(17, "INVESTMENTS_LOSE", "GENERAL/UNLOCKS/INVESTMENT_LOSE", "GENERAL/SECRET/INVESTMENT_LOSE", InvestmentLoss, Achievement.Nothing,
            (1, "menu_achievements_icon_lose1investments"), (10, "menu_achievements_icon_lose10investments"),
            (50, "menu_achievements_icon_lose50investments")),
        .. Series(20, "COINS_CHOPPED", "GENERAL/UNLOCKS/COIN_CHOPPED", "GENERAL/SECRET/COIN_CHOPPED", ChopCoins, null,
            (5555555555, "menu_achievements_icon_FifthElement"), (7.777777777777778e16, "menu_achievements_icon_SevenHeavens"),
            (1e24, "menu_achievements_icon_NineDragons")),
        new InvestmentOfflineEveryCountryAchievement(Terms(24, "INVESTMENTS_OFFLINE", "GENERAL/UNLOCKS/INVESTMENTS_OFFLINE", "menu_achievements_icon_DearMe", 20) with { Secret = "GENERAL/SECRET/INVESTMENTS_OFFLINE" }, investments),
        new(Terms(25, "SOCIAL_PAGE", "GENERAL/UNLOCKS/SOCIAL_PAGE", "menu_achievements_icon_50ShadesOfChef", 50) with { Secret = "GENERAL/SECRET/SOCIAL_PAGE" }, SocialFriendAdd) { Concerns = Achievement.Nothing },
        .. Series(26, "OWN_KNIVES", "GENERAL/UNLOCKS/OWN_KNIVES", "GENERAL/SECRET/OWN_KNIVES", CkgOwn, happened => happened.CkgType == CkgType.Knife,
            (2, "menu_achievements_icon_KnifeBeginner"), (12, "menu_achievements_icon_SteelSalute"), (21, "menu_achievements_icon_Sharpened")),
        .. Series(29, "OWN_HATS", "GENERAL/UNLOCKS/OWN_HATS", "GENERAL/SECRET/OWN_HATS", CkgOwn, happened => happened.CkgType == CkgType.Hat,
            (3, "menu_achievements_icon_TheHatter"), (9, "menu_achievements_icon_HatManiac"), (12, "menu_achievements_icon_ForEveryHeadaHat")),
        .. Series(32, "OWN_GLOVES", "GENERAL/UNLOCKS/OWN_GLOVES", "GENERAL/SECRET/OWN_GLOVES", CkgOwn, happened => happened.CkgType == CkgType.Glove,
            (1, "menu_achievements_icon_RevolutionGlove"), (5, "menu_achievements_icon_PutOnYourGloves"), (11, "menu_achievements_icon_ItFitsWell")),
        .. Series(35, "OWN_PETS", "GENERAL/UNLOCKS/OWN_PETS", "GENERAL/SECRET/OWN_PETS", CkgOwn, happened => happened.CkgType == CkgType.Pet,
            (1, "achievements_icon_general_own_1_pets"), (4, "achievements_icon_general_own_4_pets"), (7, "achievements_icon_general_own_7_pets"),
            (11, "achievements_icon_general_own_11_pets")),
        new(Terms(39, "COOKIE_MONSTER", "GENERAL/UNLOCKS/COOKIE_MONSTER", "achievements_icon_general_reach_99_menu_at_cookies_of_fortune", 99), CookiesOfFortuneLevel),
        new(Terms(40, "COOKIES_PLAY", "GENERAL/UNLOCKS/COOKIES_PLAY", "achievements_icon_general_play_x_cookie_of_fortune", 1, 10, 30), CookiesOfFortunePlay),
        new(Terms(44, "PUZZLE_PET", "GENERAL/UNLOCKS/PUZZLE_PET", "achievements_icon_general_unlock_pet_from_cookies_of_fortune", 1), PuzzleUnlock) { Concerns = happened => happened.PuzzleType == CofPuzzleType.Pet },
        new(Terms(45, "PUZZLE_CITY", "GENERAL/UNLOCKS/PUZZLE_CITY", "achievements_icon_general_unlock_city_from_cookies_of_fortune", 1), PuzzleUnlock) { Concerns = happened => happened.PuzzleType == CofPuzzleType.Region },
        new(Terms(46, "COOKIES_ROACHES", "GENERAL/UNLOCKS/COOKIES_ROACHES", "achievements_icon_general_kill_cockroach", 1), CookiesOfFortuneRoachKill),
        new(Terms(47, "CHARACTER_CUSTOMIZATION", "GENERAL/UNLOCKS/CHARACTER_CUSTOMIZATION", "achievements_icon_general_change_clothes", 1) with { Secret = "GENERAL/SECRET/CHARACTER_CUSTOMIZATION" }, CharacterCustomizationApplied),
        new(Terms(48, "SHARE_RESTAURANT", "GENERAL/UNLOCKS/SHARE_RESTAURANT", "achievements_icon_general_share_a_picture_of_your_restaurant", 1), ShareRestaurant),
    ];
}
