using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>The look of the button that buys offline levels.</summary>
public enum InvestmentPurchaseWithStarsButtonState
{
    NoOfflineInvestments = 0,
    HasOfflineInvestmentsButNoMaxed = 1,
    HasMaxedOfflineInvestments = 2,
}

/// <summary>What stands over the offline part once its levels are complete.</summary>
public enum OfflineMaxedHandlerViewState
{
    NoMaxed = 0,
    MaxedNoConstant = 1,
    MaxedHasConstant = 2,
}

/// <summary>The offline levels of an investment.</summary>
public sealed class OfflineInvestmentCellPartViewModel(int investmentId, IInvestmentsDataSource model)
{
    private readonly PriceFormatter formatter = new();
    private readonly TimeFormatter timeFormatter = new();
    private readonly Subject<Unit> maxedTapSubject = new();

    /// <summary>The texts or states have changed. Starts at once.</summary>
    public IObservable<Unit> DataChangeStream => model.OfflinePurchaseStream
        .Merge(model.OnlinePurchaseStream)
        .Merge(model.OnlineRemovalStream)
        .Where(id => id == investmentId)
        .Select(_ => Unit.Default)
        .Merge(model.InvestmentOfflineDataChangeStream)
        .StartWith(Unit.Default);

    /// <summary>A level was bought.</summary>
    public IObservable<Unit> PurchaseStream => model.OfflinePurchaseStream.Where(id => id == investmentId).Select(_ => Unit.Default);

    /// <summary>The button was tapped when there was nothing more to buy.</summary>
    public IObservable<Unit> MaxedTapStream => maxedTapSubject.AsObservable();

    /// <summary>The levels survive when the country starts over.</summary>
    public bool AreLevelsKept => model.ConstantOfflineInvestmentsPurchased;

    /// <summary>Without a level nothing is earned: that's so after the country started over.</summary>
    public bool HasLevels => model.GetOfflineInvestmentsCountLevelDependent(investmentId) > 0;

    public InvestmentPurchaseWithStarsButtonState ButtonState => (IsMaxed, model.GetOnlineInvestmentsCount(investmentId)) switch
    {
        (true, _) => InvestmentPurchaseWithStarsButtonState.HasMaxedOfflineInvestments,
        (false, > 0) => InvestmentPurchaseWithStarsButtonState.HasOfflineInvestmentsButNoMaxed,
        _ => InvestmentPurchaseWithStarsButtonState.NoOfflineInvestments,
    };

    public OfflineMaxedHandlerViewState MaxedState => (IsMaxed, model.ConstantOfflineInvestmentsPurchased) switch
    {
        (false, _) => OfflineMaxedHandlerViewState.NoMaxed,
        (true, false) => OfflineMaxedHandlerViewState.MaxedNoConstant,
        _ => OfflineMaxedHandlerViewState.MaxedHasConstant,
    };

    public string LevelText => IsMaxed
        ? ScriptLocalization.GENERAL.MAX
        : model.GetOfflineInvestmentsCountLevelDependent(investmentId).ToString(CultureInfo.CurrentCulture);

    /// <summary>The share of the income, and for how long.</summary>
    public string IncomeText => ShareAndTime(model.GetOfflineInvestmentIncomePercentageBonus(investmentId), model.GetOfflineDuration(investmentId));

    public string CostText => IsMaxed
        ? ScriptLocalization.GENERAL.CONSTANT_INVESTMENT.ToUpperInvariant()
        : PurchaseTexts.Cost(InlineIcons.Star, formatter.FormatPrice(model.GetOfflineInvestmentPrice(investmentId).Amount));

    public string NextLevelText => IsMaxed
        ? ScriptLocalization.GENERAL.MAXED
        : PurchaseTexts.NextLevel(InlineIcons.OfflineArrow, ShareAndTime(model.GetOfflineNextLevelIncomePercentage(investmentId), model.GetOfflineNextLevelDuration(investmentId)));

    /// <summary>Without a unit, or with all levels, nothing can be bought.</summary>
    public void Buy()
    {
        if (IsMaxed)
            maxedTapSubject.OnNext(Unit.Default);
        else
            model.BuyOfflineInvestment(investmentId);
    }

    private bool IsMaxed => model.OfflineInvestmentMaxed(investmentId);

    private string ShareAndTime(double share, double seconds) => $"{share * 100:N0}%, {timeFormatter.FormatInMinutes(seconds)}";
}
