using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Two packs, for whoever can't pay for a reveal in the minigame with the pots.</summary>
public sealed class BestDealPopupViewModel(
    IStore store, IBank bank, ITransactionHandler transactionHandler, PiniataPopupViewModel piniata, IAudioManager audioManager)
    : StarsOfferPopupViewModel(store, bank, transactionHandler, piniata, audioManager, TransactionSource.Wc)
{
    private readonly BehaviorSubject<decimal?> percentMoreSubject = new(null);
    private StorePriceData? worsePrice;
    private StorePriceData? bestPrice;

    public StoreProductModel? WorseDeal => Pack(store.Deal.baseProductId);

    public StoreProductModel? BestDeal => Pack(store.Deal.dealProductId);

    /// <summary>How many percent more stars the better pack brings for the same money: nothing until both prices are known.</summary>
    public IObservable<decimal?> HowManyPercentMoreStream => percentMoreSubject.DistinctUntilChanged();

    protected override IReadOnlyList<StoreProductModel?> Packs => [WorseDeal, BestDeal];

    public override bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency)
    {
        if (!base.DoesWorkForTransaction(state, source, currency))
            return false;
        if (WorseDeal is not null && BestDeal is not null)
            return true;
        if (store.StoreProductsModels.Count > 0)
            ErrorReporting.ReportException("Store Error", $"The deal compares packs {store.Deal.baseProductId} and {store.Deal.dealProductId}, which are not both sold.", "");
        return false;
    }

    public override void PrepareFor(ITransactionItemData itemData)
    {
        base.PrepareFor(itemData);
        if (worsePrice is not null)
            return;
        // The shop calls back with every new answer from now on.
        WorseDeal?.Price.GetStorePriceData(price => Compare(worsePrice = price, bestPrice));
        BestDeal?.Price.GetStorePriceData(price => Compare(worsePrice, bestPrice = price));
    }

    public void BuyWorseDeal() => Buy(0);

    public void BuyBestDeal() => Buy(1);

    private StoreProductModel? Pack(int id) => store.StoreProductsModels.FirstOrDefault(pack => pack.Id == id);

    private void Compare(StorePriceData? worse, StorePriceData? best) => percentMoreSubject.OnNext(
        WorseDeal is { } worsePack && BestDeal is { } bestPack ? PackComparison.PercentMore(worsePack, worse, bestPack, best) : null);
}
