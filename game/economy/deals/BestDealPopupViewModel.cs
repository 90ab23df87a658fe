using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Offers two packs of stars when a reveal in the minigame with the pots costs more stars than there are.</summary>
public sealed class BestDealPopupViewModel : BasePopupViewModel, ITransactionPopup
{
    private const string ReportedName = "BestDealCookiesOfFortune";
    private readonly BehaviorSubject<decimal?> percentMoreSubject = new(null);
    private readonly IStore store;
    private readonly IBank bank;
    private readonly ITransactionHandler transactionHandler;
    private StorePriceData? worsePrice;
    private StorePriceData? bestPrice;

    public BestDealPopupViewModel(IStore store, IBank bank, ITransactionHandler transactionHandler, PiniataPopupViewModel piniata, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.store, this.bank, this.transactionHandler) = (store, bank, transactionHandler);
        _ = new TimeInPopupTracker(ReportedName, this);
        piniata.ReadyToShowStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        transactionHandler.ResolvedTransactionsStream
            .Where(output => output.Succeed && (output.TransactionId == BestDeal?.Price.Id || output.TransactionId == WorseDeal?.Price.Id))
            .Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    public int AmountOfMissingStars { get; private set; }

    public StoreProductModel? WorseDeal => Pack(store.Deal.baseProductId);

    public StoreProductModel? BestDeal => Pack(store.Deal.dealProductId);

    public IObservable<bool> BonusObtainedStream => store.BonusObtainedStream;

    /// <summary>How many percent more stars the better pack brings for the same money: nothing until both prices are known.</summary>
    public IObservable<decimal?> HowManyPercentMoreStream => percentMoreSubject.DistinctUntilChanged();

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency)
    {
        if (state is not TransactionFailedState { FailReason: TransactionFailReason.NotEnoughResource } || source != TransactionSource.Wc || currency != Currency.stars)
            return false;
        if (WorseDeal is not null && BestDeal is not null)
            return true;
        if (store.StoreProductsModels.Count > 0)
            ErrorReporting.ReportException("Store Error", $"The deal compares packs {store.Deal.baseProductId} and {store.Deal.dealProductId}, which are not both sold.", "");
        return false;
    }

    public void PrepareFor(ITransactionItemData itemData)
    {
        AmountOfMissingStars = (int)(Math.Truncate(((InGamePrice)itemData.Price).Amount) - bank.Stars);
        if (worsePrice is not null)
            return;
        // The shop calls back with every new answer from now on.
        WorseDeal?.Price.GetStorePriceData(price => Compare(worsePrice = price, bestPrice));
        BestDeal?.Price.GetStorePriceData(price => Compare(worsePrice, bestPrice = price));
    }

    public void BuyWorseDeal() => Buy(WorseDeal, 1);

    public void BuyBestDeal() => Buy(BestDeal, 2);

    public ReactiveButtonViewModel CreateViewModelForCancelButton()
    {
        var button = new ReactiveButtonViewModel();
        button.ButtonTapStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        return button;
    }

    private StoreProductModel? Pack(int id) => store.StoreProductsModels.FirstOrDefault(pack => pack.Id == id);

    private void Compare(StorePriceData? worse, StorePriceData? best) => percentMoreSubject.OnNext(
        WorseDeal is { } worsePack && BestDeal is { } bestPack ? PackComparison.PercentMore(worsePack, worse, bestPack, best) : null);

    private void Buy(StoreProductModel? pack, int option)
    {
        if (pack is null)
            return;
        transactionHandler.MakeTransaction(new TransactionItemData(pack.Price, pack.Name, pack.IconPath, TransactionSource.Wc));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UIOptionSelectedInPopupAnalyticsEvent(ReportedName, option));
    }
}
