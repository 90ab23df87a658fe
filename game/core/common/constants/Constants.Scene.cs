/*
 * Texts by which objects, tags, layers, animation steps and menu cells are found. Each has to
 * match the name given elsewhere letter by letter, and the compiler can't tell when one doesn't.
 * ObjectPooler writes the text Dynamics itself and adds the scene's name to it, so changing
 * DynamicsParentName alone doesn't change the parent it looks for.
 */
namespace Sizzlecrest.Core.Common;

public static partial class Constants
{
    // ---- Objects, tags and layers that are looked up

    public const string DynamicsParentName = "Dynamics";
    public const string SceneTapDetectorTag = "SceneTapDetector";
    public const string HudCoinTag = "HudCoin";
    public const string HudStarTag = "HudStar";
    public const string InvestmentIconTag = "InvestmentIcon";
    public const string ChefLayerName = "Chef";

    // ---- Steps of the pots' animation

    public const string WhatsCookingPotFlyLidTrigger = "FlyLid";
    /// <summary>
    /// The value is shorter than the constant's name suggests: the animation has to know the step
    /// as Steam, not ShowSteam.
    /// </summary>
    public const string WhatsCookingShowSteamTrigger = "Steam";
    public const string WhatsCookingRevealBonusesTrigger = "Reveal";
    public const string WhatsCookingHideBonusesTrigger = "Hide";
    public const string WhatsCookingAppearTrigger = "Appear";

    // ---- Menu cells are called by these and their number

    public const string UIElementPrefix = "UIElement";
    /// <summary>
    /// With a number behind it this names one cell: StoreItemCell and 3 give StoreItemCell3.
    /// </summary>
    public const string StoreItemCellPrefix = "StoreItemCell";
    public const string InvestmentCellPrefix = "InvestmentCell";
    public const string PetCellPrefix = "PetCell";
    public const string RestorationCellPrefix = "RestorationCell";
    public const string ExtraSceneriesCellPrefix = "ExtraSceneriesCell";
    public const string CountryAchievementCellPrefix = "CountryAchievementCell";
    public const string HelpersCellPrefix = "HelpersCell";
    public const string CookbookCellPrefix = "CookbookCell";
    public const string RecipeCellPrefix = "RecipeCell";
    public const string KitchenUpCellPrefix = "KitchenUpCell";
    /// <summary>
    /// No prefix here is the beginning of another, so the text before the number tells the kind of
    /// cell. A new one should keep to that, or a search by beginning would find both kinds.
    /// </summary>
    public const string CkgCellPrefix = "CkgCell";
    /// <summary>
    /// Gloves, hats and knives each have two prefixes, one for purchasable and one for achievable
    /// cells, so equal numbers in the two lists don't give equal names.
    /// </summary>
    public const string GlovesPurchasableCellPrefix = "GlovesPurchasableCell";
    public const string HatsPurchasableCellPrefix = "HatsPurchasableCell";
    public const string KnivesPurchasableCellPrefix = "KnivesPurchasableCell";
    public const string KnivesAchievableCellPrefix = "KnivesAchievableCell";
    public const string GlovesAchievableCellPrefix = "GlovesAchievableCell";
    public const string HatsAchievableCellPrefix = "HatsAchievableCell";
    public const string GeneralAchievementCellPrefix = "GeneralAchievementCell";
    public const string RestaurantDecorCellPrefix = "RestaurantDecorCell";
    public const string CheferyCellPrefix = "CheferyCell";
    public const string BlenderCellPrefix = "BlenderCell";
}
