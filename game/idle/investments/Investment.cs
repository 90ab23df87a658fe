using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Idle.Investments;

/// <summary>What the table says of an investment. Percentages are fractions, times are seconds.</summary>
public sealed record InvestmentTerms(
    int Id,
    string NameTag,
    string IconPath,
    double OnlineIncomePerOneInvestment,
    double FirstOnlinePrice,
    double BaseOfflineIncomePercentage,
    double BaseOfflineIncomeDurationInSeconds,
    double OfflinePrice);

/// <summary>
/// A business of the current country. Its units, bought with coins, pay while the game runs; its offline levels, bought with
/// stars, let it pay a share of that for a while when the player is away.
/// </summary>
public sealed class Investment
{
    private const double BasePriceGeneratorFactor = 1.3;
    private const double BaseOfflinePercentage = .4f;
    private const int ExtraStarsOnMaxLevel = 3;
    private const string OnlinePriceId = "OnlineInvestment";
    private const string OfflinePriceId = "OfflineInvestment";

    private readonly InvestmentTerms terms;
    private readonly IResourcesLoader resourcesLoader;
    private readonly ICheferyManager cheferyManager;
    private readonly IScriptLocalization scriptLocalization;

    public Investment(
        InvestmentTerms terms, IResourcesLoader resourcesLoader, ICheferyManager cheferyManager, IScriptLocalization scriptLocalization)
    {
        this.terms = terms;
        this.resourcesLoader = resourcesLoader;
        this.cheferyManager = cheferyManager;
        this.scriptLocalization = scriptLocalization;
        BaseOnlineInvestmentPrice = OnlineInvestmentPrice = OnlinePrice(terms.FirstOnlinePrice);
    }

    public string NameTag => terms.NameTag;

    public string Name => scriptLocalization.Get(NameTag);

    /// <summary>As sentences have it: "an Espresso Machine", but "Wheat Farms".</summary>
    public string NameOfOne => Translations.Find("ARTICLES/" + NameTag) is { } article ? $"{article} {Name}" : Name;

    public string IconPath => terms.IconPath;

    public Picture? Icon => resourcesLoader.LoadSprite(IconPath);

    public int OnlineInvestmentsCount { get; private set; }

    public double OnlineIncomePerOneInvestment => terms.OnlineIncomePerOneInvestment;

    public double TotalOnlineInvestmentIncome => OnlineIncomePerOneInvestment * OnlineInvestmentsCount;

    /// <summary>Coins for the next unit. Every change is a new object with the same id.</summary>
    public InGamePrice OnlineInvestmentPrice { get; private set; }

    public InGamePrice BaseOnlineInvestmentPrice { get; private set; }

    /// <summary>The levels owned, also those that don't count at present.</summary>
    public int OfflineInvestmentsCount { get; set; } = 1;

    public int OfflineInvestmentsCountLevelDependent => Math.Min(OfflineInvestmentsCount, MaxOfflineLevel(cheferyManager));

    public InGamePrice OfflineInvestmentPrice => new(
        OfflinePriceId + terms.Id, Currency.stars, terms.OfflinePrice + (cheferyManager.CheferyLevelMaxed ? ExtraStarsOnMaxLevel : 0));

    public double BaseOfflineIncomePercentage => terms.BaseOfflineIncomePercentage;

    public double BaseOfflineIncomeDurationInSeconds => terms.BaseOfflineIncomeDurationInSeconds;

    public double OfflineIncomePercentage => BaseOfflinePercentage + BaseOfflineIncomePercentage * OfflineInvestmentsCountLevelDependent;

    public double OfflineIncomeDurationInSeconds => BaseOfflineIncomeDurationInSeconds * OfflineInvestmentsCountLevelDependent;

    public InvestmentOfflineIncomeData InvestmentOfflineIncomeData { get; private set; } = new(0, 0);

    /// <summary>Of the seconds that were paid, those that the player is collecting at this moment. They use up nothing any more.</summary>
    public double ClaimedOfflineTime { private get; set; }

    /// <summary>The highest offline level that counts: more once the chefery can't grow any further.</summary>
    public static int MaxOfflineLevel(ICheferyManager cheferyManager) => cheferyManager.CheferyLevelMaxed ? 20 : 5;

    /// <summary>Takes the saved state; whatever the record has no entry for stays as in a new game.</summary>
    public void Load(InvestmentsSaveLoadDataV1 data)
    {
        var id = terms.Id;
        if (id < data.BaseOnlineInvestmentsPrices.Count)
            BaseOnlineInvestmentPrice = OnlinePrice(data.BaseOnlineInvestmentsPrices[id]);
        OnlineInvestmentPrice = id < data.OnlineInvestmentsPrices.Count ? OnlinePrice(data.OnlineInvestmentsPrices[id]) : BaseOnlineInvestmentPrice;
        if (id < data.OnlineInvestmentsCount.Count)
            OnlineInvestmentsCount = data.OnlineInvestmentsCount[id];
        if (id < data.OfflineInvestmentsCount.Count)
            OfflineInvestmentsCount = data.OfflineInvestmentsCount[id];
        if (id < data.OfflineIncomeData.Count)
            InvestmentOfflineIncomeData = data.OfflineIncomeData[id] is { AccumulatedOfflineIncome: > 0 } earned ? earned : new(0, 0);
    }

    /// <summary>Adds or takes away units; each one makes the next dearer or cheaper, by less the more there are.</summary>
    public void ChangeOnlineInvestmentsCountBy(int count)
    {
        OnlineInvestmentsCount = Math.Max(OnlineInvestmentsCount + count, 0);
        var factor = Math.Max(BasePriceGeneratorFactor - .0125 * (OnlineInvestmentsCount - 1), 1.08);
        var amount = OnlineInvestmentPrice.Amount;
        for (var i = 0; i < Math.Abs(count); i++)
            amount = count > 0 ? amount * factor : amount / factor;
        OnlineInvestmentPrice = OnlinePrice(amount);
    }

    /// <summary>
    /// Earns for a time away, as long as the offline levels last, and returns all that waits to be collected. Without units
    /// it uses up none of that time.
    /// </summary>
    public double CalculateOfflineInvestmentIncome(double offlineTimeInSeconds, double multiplier)
    {
        if (OnlineInvestmentsCount == 0)
            return InvestmentOfflineIncomeData.AccumulatedOfflineIncome;
        var seconds = Math.Clamp(offlineTimeInSeconds, 0, PredictLeftOfflineInvestmentDurationInSeconds());
        InvestmentOfflineIncomeData = new(
            InvestmentOfflineIncomeData.AccumulatedOfflineIncome + seconds * TotalOnlineInvestmentIncome * OfflineIncomePercentage * multiplier,
            InvestmentOfflineIncomeData.TimeSpentOnAccumulation + seconds);
        return InvestmentOfflineIncomeData.AccumulatedOfflineIncome;
    }

    public double PredictFullOfflineInvestmentIncomeWithoutMultipliers() =>
        TotalOnlineInvestmentIncome * OfflineIncomePercentage * OfflineIncomeDurationInSeconds;

    public double PredictLeftOfflineInvestmentDurationInSeconds() =>
        Math.Max(0, OfflineIncomeDurationInSeconds - InvestmentOfflineIncomeData.TimeSpentOnAccumulation + ClaimedOfflineTime);

    /// <summary>Takes away what has been collected; what was earned since stays.</summary>
    public void RemoveOfflineIncomeData(InvestmentOfflineIncomeData collected)
    {
        ClaimedOfflineTime = 0;
        InvestmentOfflineIncomeData = new(
            InvestmentOfflineIncomeData.AccumulatedOfflineIncome - collected.AccumulatedOfflineIncome,
            InvestmentOfflineIncomeData.TimeSpentOnAccumulation - collected.TimeSpentOnAccumulation);
    }

    public void ResetInvestment(bool constantOfflineInvestmentsPurchased)
    {
        OnlineInvestmentsCount = 0;
        OnlineInvestmentPrice = BaseOnlineInvestmentPrice;
        InvestmentOfflineIncomeData = new(0, 0);
        ClaimedOfflineTime = 0;
        if (!constantOfflineInvestmentsPurchased)
            OfflineInvestmentsCount = 0;
    }

    private InGamePrice OnlinePrice(double amount) => new(OnlinePriceId + terms.Id, Currency.coins, amount);
}
