using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Investments;
using static Sizzlecrest.Fortune.Protocol.CofRewardType;

namespace Sizzlecrest.Fortune.Rewards;

/// <summary>Turns what the server sends into what the player reads.</summary>
public sealed class CofRewardDataTranslator(
    CofPuzzlesDataSource puzzles, IInvestmentsDataSource investments, IResourcesLoader resourcesLoader, IScriptLocalization scriptLocalization)
{
    /// <summary>In seconds. From here on, nobody wants to count seconds.</summary>
    private const int LongTime = 600;

    private readonly PriceFormatter priceFormatter = new();
    private readonly TimeFormatter timeFormatter = new();

    /// <summary>What a second of income means in this restaurant. A boost that runs now may be over when the prizes are paid.</summary>
    public string WorthOfSecond =>
        $"{priceFormatter.FormatHudIncome(Math.Max(1, investments.OnlineInvestmentsIncomeWithConstantMultipliers))} {InlineIcons.Coin}";

    public CofCookieModel GetCookieModel(CofRewardData reward) => new(
        Icon(reward), reward.IsPuzzle, DescriptionForItem(reward), reward.Type == investment_income ? Time(reward.duration) : "");

    /// <summary>A row for each kind, in the order in which they were won. Cockroaches make none.</summary>
    public List<CofBonusItemModel> GetBonusItemsWithRewards(IEnumerable<CofRewardData> rewards) =>
        [.. rewards.Where(reward => reward.Type != cockroach).GroupBy(reward => (reward.Type, Id(reward))).Select(kind => Row(kind.Key.Type, [.. kind]))];

    public string IconPathForItem(CofRewardData reward) => reward.Type switch
    {
        boiling_coins => "ModifiersIcons/icon_boiling_coins2",
        investment_income => "ModifiersIcons/icon_investment_income2",
        investment => IsKnown(reward) ? investments.GetInvestmentIconPath(reward.investment_id) : "",
        pet_puzzle or city_puzzle => Puzzle(reward)?.RewardData.iconPath ?? "",
        _ => "Cof/cof_roach",
    };

    public string DescriptionForItem(CofRewardData reward) => reward.Type switch
    {
        cockroach => "",
        boiling_coins => Income(reward.multiplier),
        investment_income => Describe(reward, Number(reward.multiplier)),
        _ => Describe(reward, CountAndName(reward, reward.count)),
    };

    /// <summary>Boosts of several strengths run one after the other, so each is told for itself.</summary>
    private static int Id(CofRewardData reward) => reward.Type switch
    {
        investment => reward.investment_id,
        investment_income => reward.multiplier,
        _ => reward.IsPuzzle ? reward.PuzzleId : 0,
    };

    private static string Term(CofRewardType type) => type switch
    {
        pet_puzzle => "PUZZLE_PET",
        city_puzzle => "PUZZLE_CITY",
        _ => type.ToString().ToUpperInvariant(),
    };

    private static string Number(long number) => number.ToString(CultureInfo.InvariantCulture);

    private CofBonusItemModel Row(CofRewardType type, List<CofRewardData> kind) => new(
        scriptLocalization.Get($"COF/REWARD_NAME/{Term(type)}"),
        Icon(kind[0]),
        Value(type, kind),
        Description(type, kind),
        type switch
        {
            investment => CofBonusItemType.Investment,
            pet_puzzle or city_puzzle => CofBonusItemType.Puzzle,
            _ => CofBonusItemType.Other,
        });

    private string Value(CofRewardType type, List<CofRewardData> kind) => type switch
    {
        boiling_coins => Time(kind.Sum(reward => (float)reward.multiplier)),
        investment_income => $"x{Number(kind[0].multiplier)} {Duration(kind)}",
        _ => Number(kind.Sum(reward => (long)reward.count)),
    };

    private string Description(CofRewardType type, List<CofRewardData> kind) => type switch
    {
        boiling_coins => Income(kind.Sum(reward => (double)reward.multiplier)),
        investment_income => scriptLocalization.Get("COF/CLAIM/INVESTMENT_INCOME").Replace("#1", Number(kind[0].multiplier)).Replace("#2", Duration(kind)),
        _ => Describe(kind[0], CountAndName(kind[0], kind.Sum(reward => (long)reward.count))),
    };

    private string Duration(List<CofRewardData> boosts) => Time(boosts.Sum(boost => boost.duration));

    private string Income(double seconds)
    {
        var (term, amount) = seconds < LongTime ? ("BOILING_COINS", seconds) : ("BOILING_COINS_MINUTES", seconds / 60);
        return scriptLocalization.Get("COF/COOKIE/DESCRIPTION/" + term).Replace("#1", amount.ToString("0.#", CultureInfo.InvariantCulture));
    }

    private string Describe(CofRewardData reward, string what) =>
        scriptLocalization.Get($"COF/COOKIE/DESCRIPTION/{Term(reward.Type)}").Replace("#1", what);

    private string CountAndName(CofRewardData reward, long count) => $"x{Number(count)} {Name(reward)}".TrimEnd();

    private string Name(CofRewardData reward) =>
        reward.Type != investment ? Puzzle(reward) is { } puzzle ? scriptLocalization.Get(puzzle.RewardData.nameTag) : ""
        : IsKnown(reward) ? investments.GetInvestmentName(reward.investment_id) : "";

    private bool IsKnown(CofRewardData reward) => reward.investment_id >= 0 && reward.investment_id < investments.InvestmentsCount;

    private CofPuzzle? Puzzle(CofRewardData reward) => puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == reward.PuzzleId);

    /// <summary>15m: there is no room for seconds.</summary>
    private string Time(float seconds) => timeFormatter.FormatWithHoursMinutesSeconds(seconds).ToLowerInvariant();

    private Picture? Icon(CofRewardData reward) => resourcesLoader.LoadSprite(IconPathForItem(reward));
}
