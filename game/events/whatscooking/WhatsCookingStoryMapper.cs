using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Events.Whatscooking;

public interface IWhatsCookingStoryMapper
{
    /// <summary>How the reward, or the penalty, came about. Asked again, it may tell another story.</summary>
    string StoryForModifier(Modifier modifier);
}

/// <summary>Knows a line for each reward, and for each investment that may have brought it.</summary>
public sealed class WhatsCookingStoryMapper(IInvestmentsManager investmentsManager, ITravelAgency travelAgency) : IWhatsCookingStoryMapper
{
    private const string Stories = "WHATS_COOKING/STORY/";

    /// <summary>How the stories call the investments of each country, in the order of the investments.</summary>
    private static readonly Dictionary<Country, string[]> Investments = new()
    {
        [Country.italy] =
        [
            "ESPRESSO_MACHINE", "HERB_GARDENING", "CHICKEN_ECO_FARM", "BREADSICS_MANUFACTURE", "TOMATO_FIELDS", "DESSERT_PRODUCTION", "HERD_OF_SHEEP",
            "PIZZA_DOUGH_FACTORY", "VINEYEARD_IN_VAL_D_ORCIA", "WHEAT_FARMS", "BAKERS_SHOP", "CANDY_STORE", "TORTELLINI_FACTORY", "FISHER_BOATS",
            "PRAWN_FARMING", "PARMESAN_FACTORY", "PINK_PIG_FARM", "PROSCIUTTO_MANUFACTURE", "ICE_CREAM_PARLOR", "DAIRY_COOPERATIVE", "PASTA_PRODUCTION",
            "OLIVE_FARM", "SPARKING_WATER", "EXTRA_VIRGIN_OLIVE_OIL", "TRUFFLE_COMPANY",
        ],
        [Country.usa] =
        [
            "POPCORN_MACHINE", "COTTON_CANDY_STAND", "TACOS_TRUCK", "BEAN_GREENHOUSE", "SOLAR_FOOD_CART", "JAMBALAYA_POT", "BROWNIE_BAKERY",
            "WILD_RICE_FARMS", "CHEFCOLA_COMPANY", "BBQ_SAUCE_MANUFACTURE", "SUNFLOWER_GARDEN", "CATTLE_FARM", "CHEESEBURGER_FRANCHISE",
            "OLD_MISSIONARY_VINEYARD", "CANNABIS_FARM", "CANNED_SOUPS_COMPANY", "CALIFORNIA_ROLL_INC", "HOT_DOG_KINGDOM", "DONUT_SHOP", "CORN_FARM",
            "BLUEBERRY_JAM_FACTORY", "DEEP_DISH_PIZZERIA", "MAPLE_SYRUP_ENTERPRISE", "SALMON_FISHERY", "BIG_APPLE_PIE_BAKEHOUSE",
        ],
        [Country.china] =
        [
            "STREET_FOOD_BIKES", "HOMEMADE_SESAME_PASTE", "5SPICE_POWDER_JARS", "FISH_SAUCE_MANUFACTURE", "MANTOU_STALLS", "KIWI_ICE_CREAMS",
            "STARFRUIT_SMOOTHIES", "RICE_PADDIES", "GREEN_TEA_PLANTATION", "CINNAMON_TREES", "PU-ERH_TEA_BALLS", "BAIJIU_DISTRIBUTION",
            "NAPA_CABBAGE_GREENHOUSE", "MOONCAKE_BAKERY", "RICE_PAPER_FACTORY", "MANDARIN_TREE_GARDEN", "KUMQUAT_JAM", "SOYBEAN_FARMING",
            "TOFU_PRODUCTION", "CHOPSTICKS_EXPORT", "FORTUNE_COOKIES_MANUFACTURE", "SPRING_ROLLS_FACTORY", "GOJI_BERRIES_PLANTATION",
            "GINSENG_CULTIVATION", "WOLFBERRIES_WINE",
        ],
    };

    private IInvestmentsDataSource Owned => investmentsManager.InvestmentsDataSource;

    public string StoryForModifier(Modifier modifier) => modifier.ModifierType switch
    {
        ModifierType.BoilingCoins => Owned.BoughtInvestmentsCount is > 0 and var count ? OfAny("BOILING_COINS", count) : OfNone("BOILING_COINS", 3),
        ModifierType.InvestmentsIncome when modifier.IsNegative => OfAnyOrNone("LOSE_INVESTMENT_INCOME", 4),
        ModifierType.InvestmentsIncome => OfAnyOrNone("INVESTMENT_INCOME_REWARD", 3),
        ModifierType.InvestmentLoss => Of("LOSE_BEST_INVESTMENT", Owned.BestInvestmentID),
        ModifierType.StarsReward => OfNone("GAIN_STARS", 6),
        ModifierType.CutValue => OfNone("CUT_VALUE_REWARD", 6),
        ModifierType.BankStatement => OfNone("COINS_LOSS", 7),
        _ => throw new ArgumentOutOfRangeException(nameof(modifier), modifier.ModifierType, "Nobody tells a story about that."),
    };

    private string OfAnyOrNone(string kind, int withoutInvestment) =>
        Owned.BoughtInvestmentsCount > 0 ? OfAny(kind, Investments[travelAgency.CurrentCountry].Length) : OfNone(kind, withoutInvestment);

    private string OfAny(string kind, int investments) => Of(kind, Stage.Current.Random.Next(investments));

    private string Of(string kind, int investment)
    {
        var country = travelAgency.CurrentCountry;
        return Translations.Get($"{Stories}{kind}/{country.ToString().ToUpperInvariant()}/{Investments[country][investment]}");
    }

    private static string OfNone(string kind, int lines) =>
        Translations.Get($"{Stories}{kind}/NO_INVESTMENT_REQUIRED_{1 + Stage.Current.Random.Next(lines)}");
}
