namespace Sizzlecrest.Core.Common;

/// <summary>Names and marks that several features share.</summary>
public static partial class Constants
{
    /// <summary>Marks the place of a value in a translated text: #1, #2 …</summary>
    public static string ReplacementTag(int index) => replacementTag + index;

    /// <summary>Opens a highlighted span in a translated text: {1{</summary>
    public static string RichTextBeginingTag(int index) => richTextBeginingTag + index + richTextBeginingTag;

    /// <summary>Closes a highlighted span in a translated text: }1}</summary>
    public static string RichTextEndingTag(int index) => richTextEndingTag + index + richTextEndingTag;

    // ---- Text tags and pictures inside texts

    public const string replacementTag = "#";
    public const string richTextBeginingTag = "{";
    public const string richTextEndingTag = "}";
    public const string InlineCutValue = "<sprite name=cut_value>";
    public const string InlineKitchenNinja = "<sprite name=kitchen_ninja>";
    public const string InlineOnlineInvestmentsIncome = "<sprite name=online_investments_income>";
    public const string InlineOfflineInvestmentsIncome = "<sprite name=offline_investments_income>";
    public const string InlineStar = "<sprite name=star>";
    public const string InlineCoin = "<sprite name=coin>";
    public const string InlineBoilingCoins = "<sprite name=boiling_coins>";
    public const string ArrowUpOnline = "<sprite name=online_arrow_up>";
    public const string ArrowUpOffline = "<sprite name=offline_arrow_up>";

    // ---- Terms and names

    public const string NotAvailableAbbrevation = "N/A";
    public const string PlayerDefaultName = "Player";
    public const string DefaultTypeId = "Default";
    public const string HintKey = "/HINT";
    public const string InvestmentsIncomeBonusNameTag = "REWARDS/NAMES/INVESTMENTS_INCOME";
    public const string InvestmentsIncomeBonusNameWithValuesTag = "REWARDS/NAMES_WITH_VALUES/INVESTMENTS_INCOME";
    public const string InvestmentsIncomeDescriptionTag = "REWARDS/DESCRIPTIONS/INVESTMENTS_INCOME";
    public const string InvestmentIncomeGroupingIdentifier = "InvestmentIncomeGroupingIdentifier";

    // ---- Chef commentary

    public const float CharacterCommentIdleTime = 25;
    public const float CharacterCommentTextDelay = .017f;
    public const float CharacterCommentDisplayTime = 10;
    public const float WaitBeforeComment = .2f;
    public const double MinimumBoilingCoinsForComment = 150;
    public const int MinimumStarsForComment = 1;
    public const int MaxTapPerSecondForComment = 0;
    public const string CommentaryPrefix = "COMMENTARY/";
    public const string StatsTapPerSecondString = " tap / sec";

    // ---- Saved fields of the collection and the achievements

    public const string CkgObjectIndexTag = "CkgObjectIndexTag";
    public const string CkgObjectUnlockedTag = "CKGObjectUnlockedTag";
    public const string CkgObjectUnlockedBeforeTag = "CkgObjectUnlockedBeforeTag";
    public const string CkgObjectDisplayedTag = "CkgObjectDisplayedTag";
    public const string CkgObjectAvailableTag = "CkgObjectAvailableTag";
    public const string CkgObjectDidShowUnlockedPopupTag = "CkgObjectDidShowUnlockedPopupTag";
    public const string AchievementIdentifierTag = "AchievementIdentifierTag";
    public const string AchievementCurrentLevelTag = "AchievementCurrentLevelTag";
    public const string AchievementCurrentLevelProgressTag = "AchievementCurrentLevelProgressTag";
    public const string AchievementDidShowBannerTag = "AchievementDidShowBannerTag";

    // ---- Prices, by which transactions are told apart

    public const string OnlineInvestmentPriceId = "OnlineInvestment";
    public const string OfflineInvestmentPriceId = "OfflineInvestment";
    public const string CustomizationPriceId = "Customization";
    public const string CheferyLevelUpgradePriceId = "CheferyLevelUpgrade";
    public const string RestorationWithStarsPriceId = "RestorationWithStars";
    public const string RevealAllPotsPriceId = "PotsReveal";
    public const string SkipOrDoublePriceId = "SkipOrDouble";
}
