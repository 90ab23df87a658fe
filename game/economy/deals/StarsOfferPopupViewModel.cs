using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Offers packs of stars side by side when something costs more stars than there are. It closes when one is bought.</summary>
public abstract class StarsOfferPopupViewModel : BasePopupViewModel, ITransactionPopup
{
    /// <summary>The makers know both offers by this name.</summary>
    private const string ReportedName = AnalyticsTags.BestDealCookiesOfFortune;

    protected readonly IStore store;
    private readonly IBank bank;
    private readonly ITransactionHandler transactionHandler;
    private readonly TransactionSource source;

    /// <param name="store">Has the packs.</param>
    /// <param name="bank">Has too few stars.</param>
    /// <param name="transactionHandler">Sells them.</param>
    /// <param name="piniata">Brings what was bought.</param>
    /// <param name="audioManager">Sounds as the popup comes and goes.</param>
    /// <param name="source">What cost too much.</param>
    protected StarsOfferPopupViewModel(
        IStore store, IBank bank, ITransactionHandler transactionHandler, PiniataPopupViewModel piniata, IAudioManager audioManager, TransactionSource source)
        : base(audioManager)
    {
        (this.store, this.bank, this.transactionHandler, this.source) = (store, bank, transactionHandler, source);
        _ = new TimeInPopupTracker(ReportedName, this);
        piniata.ReadyToShowStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        transactionHandler.ResolvedTransactionsStream
            .Where(output => output.Succeed && Packs.Any(pack => pack?.Price.Id == output.TransactionId))
            .Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    public int AmountOfMissingStars { get; private set; }

    public IObservable<bool> BonusObtainedStream => store.BonusObtainedStream;

    /// <summary>What is on offer, from left to right.</summary>
    protected abstract IReadOnlyList<StoreProductModel?> Packs { get; }

    public virtual bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionFailedState { FailReason: TransactionFailReason.NotEnoughResource } && source == this.source && currency == Currency.stars;

    public virtual void PrepareFor(ITransactionItemData itemData) =>
        AmountOfMissingStars = (int)(Math.Truncate(((InGamePrice)itemData.Price).Amount) - bank.Stars);

    public ReactiveButtonViewModel CreateViewModelForCancelButton() => ButtonThat(HidePopup);

    protected void Buy(int index)
    {
        if (Packs[index] is not { } pack)
            return;
        transactionHandler.MakeTransaction(new TransactionItemData(pack.Price, pack.Name, pack.IconPath, source));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UIOptionSelectedInPopupAnalyticsEvent(ReportedName, index + 1));
    }
}
