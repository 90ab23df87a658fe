using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Economy;

public sealed class TransactionHandlerTests : IDisposable, ITransactionProcessor
{
    private readonly TestRestaurant restaurant;
    private readonly List<string> outcomes = [];
    private ITransaction? waitingForShop;

    public TransactionHandlerTests()
    {
        restaurant = new(replace: bind => bind.Instance<ITransactionProcessor>(this));
        restaurant.Open(100, 3);
        Handler.ResolvedTransactionsStream.Subscribe(output => outcomes.Add($"{output.TransactionId} {(output.Succeed ? "bought" : "failed")}"));
    }

    private BankWithAnalytics Bank => restaurant.Bank;

    private TransactionHandler Handler => restaurant.Transactions;

    private List<string> Errors => restaurant.Reports.Errors;

    public void Dispose() => restaurant.Dispose();

    // A shop that answers when the test says so.
    public bool DoesSupportCurrency(Currency currency) => currency is Currency.real or Currency.restore;

    void ITransactionProcessor.ProcessTransaction(ITransaction transaction)
    {
        waitingForShop = transaction;
        if (transaction.TransactionItemData.Price.Currency == Currency.restore)
            throw new InvalidOperationException("The shop is on fire");
    }

    private void Buy(string id, double amount, Currency currency = Currency.coins, TransactionSource source = TransactionSource.Menu) =>
        Handler.MakeTransaction(new TransactionItemData(new InGamePrice(id, currency, amount), "", "", source));

    private string TakeOutcomes()
    {
        var text = string.Join(", ", outcomes);
        outcomes.Clear();
        return text;
    }

    [Theory]
    [InlineData(Currency.coins, 100, "thing bought", 0, 3)]
    [InlineData(Currency.coins, 100.5, "thing failed", 100, 3)]
    [InlineData(Currency.stars, 3, "thing bought", 100, 0)]
    [InlineData(Currency.stars, 4, "thing failed", 100, 3)]
    [InlineData(Currency.coins, double.NaN, "thing failed", 100, 3)]
    public void A_purchase_is_paid_in_full_or_not_at_all(Currency currency, double amount, string outcome, double coins, double stars)
    {
        Buy("thing", amount, currency, TransactionSource.Wc);
        restaurant.Run(.1);
        restaurant.Run(.1);
        Assert.Equal((outcome, coins, stars), (TakeOutcomes(), Bank.Coins, Bank.Stars));
        Assert.Empty(Errors);
        Assert.False(Handler.ProcessingInProgress);
    }

    [Theory]
    [InlineData(1600, "1.5 K coins short")]
    [InlineData(100.3, "1 coin short")]
    public void A_shortage_in_the_menu_is_explained_before_the_purchase_ends(double price, string title)
    {
        Buy("dear", price);
        Buy("dear", price);
        Buy("cheap", 10);
        Assert.Equal(("", title), (TakeOutcomes(), restaurant.Get<YouNeedCoinsPopupViewModel>().Title));
        restaurant.Get<YouNeedCoinsPopupViewModel>().CreateViewModelForDeclineButton().OnTap();
        Assert.Equal(("dear failed, cheap bought", 90), (TakeOutcomes(), Bank.Coins));
        Assert.False(restaurant.Popups.IsPopupsStackPopulated);
    }

    [Fact]
    public void What_is_short_counts_down_until_there_is_enough()
    {
        var popup = restaurant.Get<YouNeedCoinsPopupViewModel>();
        Buy("dear", 1600);
        var (title, isShown) = (popup.Title, false);
        popup.ContentsChangeStream.Subscribe(_ => (title, isShown) = (popup.Title, popup.IsActive));
        Bank.AddReportedCoins(500, "test");
        Assert.Equal(("1 K coins short", true, ""), (title, isShown, TakeOutcomes()));
        Bank.AddReportedCoins(1000, "test");
        Assert.Equal((false, "dear failed"), (popup.IsActive, TakeOutcomes()));
    }

    [Fact]
    public void Accepting_the_offer_of_coins_leads_into_the_menu()
    {
        var focused = 0;
        var cell = new FocusableElementComponent(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, 6);
        cell.FocusTriggeredStream.Subscribe(_ => focused++);
        restaurant.Get<FocusingCenter>().RegisterMenuItem(cell);
        Buy("dear", 1600);
        restaurant.Get<YouNeedCoinsPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        Assert.Equal(("dear failed", 1), (TakeOutcomes(), focused));
    }

    [Fact]
    public void Later_requests_wait_for_the_shop()
    {
        Buy("pack", 1, Currency.real);
        Buy("cheap", 10);
        Assert.True(restaurant.Get<PurchaseInProgressPopupViewModel>().IsActive);
        Assert.Equal("", TakeOutcomes());

        waitingForShop!.ChangeTransactionState(new TransactionToClaimState());
        Assert.False(restaurant.Get<PurchaseInProgressPopupViewModel>().IsActive);
        Assert.Equal("", TakeOutcomes());
        restaurant.Get<PiniataPopupViewModel>().HidePopup();
        Assert.Equal("pack bought, cheap bought", TakeOutcomes());

        waitingForShop.ChangeTransactionState(new TransactionFailedState(TransactionFailReason.PurchaseFail));
        Assert.Equal(
            ["Transaction Error: Transaction state transition from TransactionClaimedState to TransactionFailedState is not allowed!"],
            Errors);
    }

    [Fact]
    public void A_failed_purchase_is_told_by_its_reason()
    {
        Buy("pack", 1, Currency.real);
        waitingForShop!.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
        Assert.Equal("", TakeOutcomes());
        restaurant.Get<InAppPurchaseFailedPopupViewModel>().CreateViewModelForConfirmButton().OnTap();
        Assert.Equal("pack failed", TakeOutcomes());

        Buy("pack", 1, Currency.real);
        waitingForShop.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.NoInternetConnection));
        Assert.Equal(("pack failed", true), (TakeOutcomes(), restaurant.Get<OfflinePopupViewModel>().IsActive));
        Buy("cheap", 10);
        Assert.Equal(("cheap bought", true), (TakeOutcomes(), restaurant.Get<OfflinePopupViewModel>().IsActive));
    }

    [Fact]
    public void Nothing_that_breaks_blocks_the_next_purchase_or_costs_the_goods()
    {
        restaurant.Stage.FaultHandler = new FaultReporting().Report;
        TransactionOutputListener.TransactionSucceed(Handler, "thing").Subscribe(_ => throw new InvalidOperationException("A broken feature"));
        var received = 0;
        TransactionOutputListener.TransactionSucceed(Handler, "thing").Subscribe(_ => received++);
        Bank.CoinsAmountStream.Subscribe(coins =>
        {
            if (coins == 60)
                throw new InvalidOperationException("A broken label");
        });
        Buy("thing", 40);
        Buy("unpayable", 1, Currency.time);
        Buy("restored", 1, Currency.restore);
        Buy("cheap", 10);
        Assert.Equal(("thing bought, unpayable failed, restored failed, cheap bought", 50, 1), (TakeOutcomes(), Bank.Coins, received));
        Assert.Equal(4, Errors.Count);
    }
}
