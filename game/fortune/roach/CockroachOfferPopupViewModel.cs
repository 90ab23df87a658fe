using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Roach;

/// <summary>Offers three packs of stars when the cockroach costs more than there are.</summary>
public sealed class CockroachOfferPopupViewModel : BasePopupViewModel, ITransactionPopup
{
    private const string ReportedName = "BestDealCookiesOfFortune";
    private readonly BehaviorSubject<IReadOnlyList<CockroachOfferDealPanelViewModel>> dealsSubject = new([]);
    private readonly IStore store;
    private readonly IBank bank;
    private readonly ITransactionHandler transactionHandler;

    public CockroachOfferPopupViewModel(
        IStore store, IBank bank, ITransactionHandler transactionHandler, PiniataPopupViewModel piniata, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.store, this.bank, this.transactionHandler) = (store, bank, transactionHandler);
        _ = new TimeInPopupTracker(ReportedName, this);
        piniata.ReadyToShowStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        transactionHandler.ResolvedTransactionsStream
            .Where(output => output.Succeed && dealsSubject.Value.Any(deal => deal.Pack.Price.Id == output.TransactionId))
            .Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    public int AmountOfMissingStars { get; private set; }

    /// <summary>The packs on offer, up to three. Starts with the current ones.</summary>
    public IObservable<IReadOnlyList<CockroachOfferDealPanelViewModel>> DealsUpdateStream => dealsSubject.AsObservable();

    public IObservable<bool> BonusObtainedStream => store.BonusObtainedStream;

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionFailedState { FailReason: TransactionFailReason.NotEnoughResource } && source == TransactionSource.Cof && currency == Currency.stars;

    public void PrepareFor(ITransactionItemData itemData)
    {
        AmountOfMissingStars = (int)(Math.Truncate(((InGamePrice)itemData.Price).Amount) - bank.Stars);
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
    public void Buy(CockroachOfferDealPanelViewModel deal)
    {
        transactionHandler.MakeTransaction(new TransactionItemData(deal.Pack.Price, deal.Pack.Name, deal.Pack.IconPath, TransactionSource.Cof));
        var option = dealsSubject.Value.TakeWhile(other => other != deal).Count() + 1;
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UIOptionSelectedInPopupAnalyticsEvent(ReportedName, option));
    }

    public ReactiveButtonViewModel CreateViewModelForCancelButton()
    {
        var button = new ReactiveButtonViewModel();
        button.ButtonTapStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        return button;
    }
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
