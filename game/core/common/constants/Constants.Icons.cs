/*
 * Paths of pictures, written without a file extension in the form IResourcesLoader.LoadSprite
 * takes. The compiler doesn't check them: a wrong path shows only at run time, as the loader's
 * placeholder. A picture that is moved or renamed needs its path changed here too.
 */
namespace Sizzlecrest.Core.Common;

public static partial class Constants
{
    // ---- Rewards and penalties

    public const string InvestmentIncomeBonusIconPath = "ModifiersIcons/icon_investment_income";
    /// <summary>
    /// Differs from the path above only by the 2 at its end, as does the pair for boiling coins.
    /// Mixing them up still loads a picture, just the other one.
    /// </summary>
    public const string InvestmentIncomeBonusNoPlateIconPath = "ModifiersIcons/icon_investment_income2";
    public const string InvestmentIncomeStopIconPath = "ModifiersIcons/icon_lose_investment_income";
    public const string BoilingCoinsIconPath = "ModifiersIcons/icon_boiling_coins";
    public const string BoilingCoinsNoPlateIconPath = "ModifiersIcons/icon_boiling_coins2";
    public const string StarsBonusIconPath = "ModifiersIcons/icon_star";
    public const string CutValueBonusIconPath = "ModifiersIcons/icon_chop_speed";
    public const string BankStatementPenaltyIconPath = "ModifiersIcons/icon_lose_coins";
    /// <summary>
    /// The number at the end belongs to the picture's name; nothing is put in its place.
    /// </summary>
    public const string InvestmentLossBackgroundPenaltyIconPath = "ModifiersIcons/icon_lose_best_investment_4";
    public const string OfflineInvestmentIconPath = "ModifiersIcons/offline_investment_bag";
    public const string CofRoachIconPath = "Cof/cof_roach";
    public const string WhatsCookingKitchenNinjaIconPath = "Popups/KitchenNinjaPopup/icon_buykitchenninja";

    // ---- Achievements and the collection

    public const string AchievementIconLockedPath = "Menu/Achievements/Icons/menu_achievements_icon_locked";
    public const string AchievementIconLockedColoredPath = "Menu/Achievements/Icons/menu_achievements_icon_locked_colored";
    public const string AchievementIconSecretPath = "Menu/Achievements/Icons/menu_achievements_icon_secret";
    /// <summary>
    /// The constant says hats and the picture says cap, so look for both words when changing
    /// either.
    /// </summary>
    public const string HelpersIconPathHats = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_cap";
    public const string HelpersIconPathKnives = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_knife";
    public const string HelpersIconPathGloves = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_glove";
    public const string HelpersIconPathPets = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_pet";
    public const string CkgRecipeSectionCellIconPath = "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_cookbook";
    public const string CkgRecipeLockedIconPath = "Menu/Upgrades/CKG/Cookbook/menu_cookbook_popup_icon_locked";
    /// <summary>
    /// Only the beginning of a path, as the underscore at its end shows: the rest has to be added
    /// before it is loaded.
    /// </summary>
    public const string CkgCookbookFlagIconPath = "Menu/Upgrades/CKG/Cookbook/Flags/cookbook_";
}
