/*
 * Turns the data source's numbers for one investment into the texts of the card's online half. No
 * number is stored: each property asks the data source again when read, and DataChangeStream tells
 * the view when to read. That stream isn't filtered by id, so a recalculation refreshes the card
 * whichever investment caused it, while PurchaseStream reports this investment alone.
 */
using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>The units of an investment.</summary>
public sealed class OnlineInvestmentCellPartViewModel(int investmentId, IInvestmentsDataSource model)
{
    private readonly PriceFormatter formatter = new();

    /// <summary>The texts have changed. Starts at once.</summary>
    public IObservable<Unit> DataChangeStream => model.RecalculateOnlineValueStream.StartWith(Unit.Default);

    /// <summary>Units were bought or given.</summary>
    public IObservable<Unit> PurchaseStream => model.OnlinePurchaseStream.Where(id => id == investmentId).Select(_ => Unit.Default);

    public bool IsOwned => model.GetOnlineInvestmentsCount(investmentId) > 0;

    public string CountText => model.GetOnlineInvestmentsCount(investmentId).ToString(CultureInfo.CurrentCulture);

    public string IncomeText => $"{InlineIcons.Coin} {PerSecond(model.GetTotalOnlineIncomeFromSingleInvestment(investmentId))}";

    public string CostText => PurchaseTexts.Cost(InlineIcons.Coin, formatter.FormatPrice(model.GetOnlineInvestmentPrice(investmentId).Amount));

    public string NextLevelText =>
        PurchaseTexts.NextLevel($"{InlineIcons.OnlineArrow} {InlineIcons.Coin}", PerSecond(model.GetNextTotalOnlineIncomeFromSingleInvestment(investmentId)));

    /// <summary>
    /// Passes the wish on without looking at the price or touching a text. The card reacts when the
    /// data source's streams report back.
    /// </summary>
    public void Buy() => model.BuyOnlineInvestment(investmentId);

    private string PerSecond(double coins) => $"{formatter.FormatInvestment(coins)} / {ScriptLocalization.GENERAL.SECONDS_ABBREVIATION}";
}
