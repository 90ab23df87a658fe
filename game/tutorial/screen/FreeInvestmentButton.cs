using System.Reactive.Disposables;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Takes over a button of the first investment until the next step begins: it says FREE, and is.</summary>
public sealed class FreeInvestmentButton : IDisposable
{
    private const int First = 0;
    private const string Cell = "InvestmentCell0";

    /// <summary>Whoever taps twice wants one gift, and doesn't mean to pay for the next one.</summary>
    private static readonly TimeSpan Haste = TimeSpan.FromSeconds(.5);

    private readonly SerialDisposable takeover = new();
    private readonly ITutorialObjectFinder finder;
    private readonly IInvestmentsDataSource investments;
    private readonly ICreditBank bank;
    private readonly ITransactionHandler transactions;
    private readonly IDisposable steps;

    public FreeInvestmentButton(
        ITutorialObjectFinder finder, ITutorialProgress progress, IInvestmentsDataSource investments, ICreditBank bank, ITransactionHandler transactions)
    {
        (this.finder, this.investments, this.bank, this.transactions) = (finder, investments, bank, transactions);
        steps = progress.OnStepEndStream.Subscribe(_ => Release());
    }

    public IObservable<Unit> OfferOnline() => Offer("ButtonOnline", () => true, () =>
    {
        bank.EnsureCoins(bank.Coins + investments.GetOnlineInvestmentPrice(First).Amount);
        investments.BuyOnlineInvestment(First);
    });

    public IObservable<Unit> OfferOffline() => Offer("ButtonOffline", CanBuyOffline, () =>
    {
        bank.EnsureStars(bank.Stars + investments.GetOfflineInvestmentPrice(First).Amount);
        investments.BuyOfflineInvestment(First);
    });

    public void Dispose()
    {
        steps.Dispose();
        takeover.Dispose();
    }

    private bool CanBuyOffline() => investments.GetOnlineInvestmentsCount(First) > 0 && !investments.OfflineInvestmentMaxed(First);

    /// <summary>Nothing is credited unless the purchase goes through at once: it would be dropped while another one runs.</summary>
    private IObservable<Unit> Offer(string buttonName, Func<bool> canBuy, Action buy) => finder.GetReference(Cell, buttonName).Select(found =>
    {
        Release();
        var button = found.Require<PurchaseButtonView>();
        button.Offer = ScriptLocalization.GENERAL.FREE.ToUpperInvariant();
        takeover.Disposable = new CompositeDisposable(
            Disposable.Create(() => button.Offer = null),
            button.Tap.Where(_ => !transactions.ProcessingInProgress && canBuy()).Take(1).Do(_ => buy())
                .Delay(Haste, Stage.Current.Scheduler).Subscribe(_ => Release()));
        return Unit.Default;
    });

    private void Release() => takeover.Disposable = Disposable.Empty;
}
