using System.Numerics;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Investments;

public enum OfflineInvestmentCollectChoice
{
    Single = 0,
    Double = 1,
    FailedDouble = 2,

    /// <summary>Watches an advert first. Another choice follows.</summary>
    Advert = 3,
}

/// <summary>Offers what was earned offline: as it is, or twice that for watching an advert (accept).</summary>
public sealed class OfflineInvestmentCollectPopupViewModel : TwoOptionsPopupViewModel, IAutomaticallyClosing
{
    private readonly Subject<OfflineInvestmentCollectChoice> choiceSubject = new();
    private readonly ITransactionHandler transactionHandler;
    private readonly ITransactionItemData doubleIncomeTransactionData;
    private bool isWatching;

    public OfflineInvestmentCollectPopupViewModel(ITransactionHandler transactionHandler, IAudioManager audioManager)
        : base(audioManager)
    {
        this.transactionHandler = transactionHandler;
        var placement = new Placements.OfflineIncome();
        doubleIncomeTransactionData = new TransactionItemData(
            new AdPrice(placement.Id, Currency.advertisment, placement), "", "", TransactionSource.Menu);
        TransactionOutputListener.TransactionFinalized(transactionHandler, placement.Id)
            .Subscribe(output => OnAdFinished(output.Succeed)).AddToDisposeBag(disposeBag);
    }

    public string AmountString { get; private set; } = "";

    /// <summary>There is somebody who shows adverts.</summary>
    public bool CanDouble => transactionHandler.DoesSupportCurrency(Currency.advertisment);

    public IObservable<OfflineInvestmentCollectChoice> ChoiceStream => choiceSubject.AsObservable();

    /// <summary>Where the player sees the coins, as a place in the restaurant. The view knows.</summary>
    public Func<Vector2>? SackPlace { get; set; }

    /// <summary>What the popup offers when it opens next.</summary>
    public void SetAmount(double amount) => AmountString = new PriceFormatter().FormatHudIncome(amount);

    public void DismissAutomatically()
    {
        HidePopup();
        if (!isWatching)
            choiceSubject.OnNext(OfflineInvestmentCollectChoice.Single);
    }

    protected override void OnAccept()
    {
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AdDoubleOfflineEarningsAnalyticsEvent());
        isWatching = true;
        choiceSubject.OnNext(OfflineInvestmentCollectChoice.Advert);
        transactionHandler.MakeTransaction(doubleIncomeTransactionData);
    }

    protected override void OnDecline()
    {
        base.OnDecline();
        isWatching = false;
        transactionHandler.Withdraw(doubleIncomeTransactionData);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AcceptSingleOfflineEarningsAnalyticsEvent());
        choiceSubject.OnNext(OfflineInvestmentCollectChoice.Single);
    }

    private void OnAdFinished(bool wasWatched)
    {
        if (!isWatching)
            return;
        isWatching = false;
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(wasWatched ? AdWatchStatusAnalyticsEvent.Success() : AdWatchStatusAnalyticsEvent.Fail());
        HidePopup();
        choiceSubject.OnNext(wasWatched ? OfflineInvestmentCollectChoice.Double : OfflineInvestmentCollectChoice.FailedDouble);
    }
}
