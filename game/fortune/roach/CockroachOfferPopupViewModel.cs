using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Fortune.Roach;

/// <summary>Three packs, for whoever can't pay for the cockroach.</summary>
public sealed class CockroachOfferPopupViewModel(
    IStore store, IBank bank, ITransactionHandler transactionHandler, PiniataPopupViewModel piniata, IAudioManager audioManager)
    : StarsOfferPopupViewModel(store, bank, transactionHandler, piniata, audioManager, TransactionSource.Cof)
{
    private readonly BehaviorSubject<IReadOnlyList<CockroachOfferDealPanelViewModel>> dealsSubject = new([]);

    /// <summary>The packs on offer, up to three. Starts with the current ones.</summary>
    public IObservable<IReadOnlyList<CockroachOfferDealPanelViewModel>> DealsUpdateStream => dealsSubject.AsObservable();

    protected override IReadOnlyList<StoreProductModel> Packs => [.. dealsSubject.Value.Select(deal => deal.Pack)];

    public override void PrepareFor(ITransactionItemData itemData)
    {
        base.PrepareFor(itemData);
        var deals = GetProperStoreProducts(store.StoreProductsModels, AmountOfMissingStars);
        dealsSubject.OnNext([.. deals.Select(pack => new CockroachOfferDealPanelViewModel(deals[0], pack))]);
    }

    /// <summary>The first pack that is large enough, the largest one, and the one after the first. A store with fewer offers what it has.</summary>
    public static IReadOnlyList<StoreProductModel> GetProperStoreProducts(IReadOnlyList<StoreProductModel> packs, int starsNeeded)
    {
        if (packs.Count < 2)
            return packs;
        var enough = packs.TakeWhile(pack => pack.StarsAmount < starsNeeded).Count();
        var first = enough == packs.Count ? 0 : Math.Min(enough, packs.Count - 2);
        return [packs[first], packs[^1], packs[first + 1]];
    }

    /// <param name="deal">One of those on offer.</param>
    public void Buy(CockroachOfferDealPanelViewModel deal) => Buy(dealsSubject.Value.TakeWhile(other => other != deal).Count());
}

/// <summary>One pack on offer, compared with the first one.</summary>
public sealed class CockroachOfferDealPanelViewModel
{
    private readonly BehaviorSubject<decimal?> percentMoreSubject = new(null);

    public CockroachOfferDealPanelViewModel(StoreProductModel basePack, StoreProductModel pack)
    {
        Pack = pack;
        StorePriceData? basePrice = null, price = null;
        // The shop calls back with every new answer.
        basePack.Price.GetStorePriceData(answer => Compare(basePrice = answer, price));
        pack.Price.GetStorePriceData(answer => Compare(basePrice, price = answer));

        void Compare(StorePriceData? basePrice, StorePriceData? price) =>
            percentMoreSubject.OnNext(PackComparison.PercentMore(basePack, basePrice, pack, price));
    }

    public StoreProductModel Pack { get; }

    /// <summary>How many percent more stars it brings for the same money: nothing until both prices are known.</summary>
    public IObservable<decimal?> HowManyPercentStarsMoreStream => percentMoreSubject.DistinctUntilChanged();
}
