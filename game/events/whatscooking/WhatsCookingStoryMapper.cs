/*
 * Explains a modifier in a translated sentence, by putting together a translation key from the
 * kind of modifier and either an investment's name or a random number. StoryForModifier chooses
 * the kind; OfAnyOrNone, OfAny and OfNone then settle how the key ends, from what the player owns
 * at that moment. Nothing is kept between calls, and the numbers given to OfNone have to match the
 * lines in the translations.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Events.Whatscooking;

public interface IWhatsCookingStoryMapper
{
    /// <summary>How the reward, or the penalty, came about. Asked again, it may tell another story.</summary>
    string StoryForModifier(Modifier modifier);
}

/// <summary>Knows a line for each reward, and for each investment that may have brought it.</summary>
public sealed class WhatsCookingStoryMapper(IInvestmentsManager investmentsManager) : IWhatsCookingStoryMapper
{
    private const string Stories = "WHATS_COOKING/STORY/";

    /// <summary>Investments that the stories spell in their own way.</summary>
    private static readonly Dictionary<string, string> Spellings = new()
    {
        ["ITALY/CHICKEN_ECOFARM"] = "ITALY/CHICKEN_ECO_FARM",
        ["ITALY/BREADSTICKS_MANUFACTURE"] = "ITALY/BREADSICS_MANUFACTURE",
        ["ITALY/VINEYARD_IN_VAL_DORCIA"] = "ITALY/VINEYEARD_IN_VAL_D_ORCIA",
        ["ITALY/SPARKLING_WATER"] = "ITALY/SPARKING_WATER",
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
        Owned.BoughtInvestmentsCount > 0 ? OfAny(kind, Owned.InvestmentsCount) : OfNone(kind, withoutInvestment);

    private string OfAny(string kind, int investments) => Of(kind, Stage.Current.Random.Next(investments));

    private string Of(string kind, int investment)
    {
        // Cuts the prefix by its length alone, so each tag has to begin with it.
        // INVESTMENTS/ITALY/SPARKLING_WATER leaves ITALY/SPARKLING_WATER, which Spellings turns
        // into ITALY/SPARKING_WATER; a name it lacks is used as it is.
        var name = Owned.GetInvestmentTag(investment)["INVESTMENTS/".Length..];
        return Translations.Get($"{Stories}{kind}/{Spellings.GetValueOrDefault(name, name)}");
    }

    /// <summary>
    /// The lines are numbered from 1 while Next counts from 0: with 3 lines the key ends in 1, 2 or
    /// 3.
    /// </summary>
    private static string OfNone(string kind, int lines) =>
        Translations.Get($"{Stories}{kind}/NO_INVESTMENT_REQUIRED_{1 + Stage.Current.Random.Next(lines)}");
}
