/*
 * Checks how income earned in absence is summed up, offered in a popup and paid once. The
 * constructor leaves one machine and an empty bank, so the coins in the bank can be read as paid
 * seconds. Leave lets time pass while the player is away; the tests then answer the popup, through
 * a plain collect, an advert that doubles or the notice after a failed advert. Time that passes
 * while an offer is open or an advert runs is kept for the next offer. The last tests compare
 * notifications with what the popup will say.
 */
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Idle;

public sealed class OfflineIncomeTests : IDisposable
{
    // One espresso machine: 0.9 coins a second, of which 45 % offline, for 1500 seconds.
    private const double Rate = .9 * .45;
    private readonly TestRestaurant restaurant = new();

    /// <summary>
    /// The 30 coins are just the price of the machine, so the bank starts at 0 and AssertCoins can
    /// count from there.
    /// </summary>
    public OfflineIncomeTests()
    {
        restaurant.Open(coins: 30);
        restaurant.Investments.BuyOnlineInvestment(0);
    }

    private OfflineInvestmentCollectPopupViewModel Popup => restaurant.Get<OfflineInvestmentCollectPopupViewModel>();

    public void Dispose()
    {
        Assert.Empty(restaurant.Reports.Errors);
        restaurant.Dispose();
    }

    /// <summary>
    /// Turns paid seconds into coins, such as 600 x .405 = 243. The last argument is a tolerance,
    /// not a number of decimals.
    /// </summary>
    private void AssertCoins(double seconds) => Assert.Equal(seconds * Rate, restaurant.Bank.Coins, 1e-4);

    [Fact]
    public void What_was_earned_is_offered_in_one_sum_and_paid_once()
    {
        restaurant.Leave(600);
        Assert.Equal((true, "243"), (Popup.IsActive, Popup.AmountString));
        // The second absence joins the open offer: 1000 seconds make 405.
        restaurant.Leave(400);
        Assert.Equal((true, "405"), (Popup.IsActive, Popup.AmountString));
        AssertCoins(0);
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(1000);
        Assert.Contains("Audio/SFXMedium/platter_coins_big", restaurant.Audio.Effects);
        Assert.False(restaurant.Popups.IsPopupsStackPopulated);

        // Only 1500 of the 9000 seconds count. That they are all available again shows that
        // collecting renews the allowance, and closing the popup pays like declining to double.
        restaurant.Leave(9000);
        restaurant.Popups.CloseAllActivePopups(null);
        AssertCoins(2500);
        // Skips the report from the constructor's setup; one report per payment must follow.
        Assert.Equal(["investment_offline", "investment_offline"], restaurant.Reports.Resources.Skip(1).Select(told => told.ItemId));
    }

    [Fact]
    public void A_glance_at_another_window_is_no_absence_but_its_income_counts()
    {
        restaurant.Leave(20);
        Assert.False(restaurant.Popups.IsPopupsStackPopulated);
        // 20 seconds open nothing, yet they are added to these 580 and paid as 600.
        restaurant.Leave(580);
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(600);
    }

    [Fact]
    public void A_glance_while_it_is_offered_is_paid_with_the_next_absence()
    {
        restaurant.Leave(600);
        // The 5 seconds are not in the sum on offer. They wait and make 100 with the 95 that
        // follow.
        restaurant.Leave(5);
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(600);
        Assert.False(Popup.IsActive);
        restaurant.Leave(95);
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(700);
    }

    [Fact]
    public void It_waits_for_an_unanswered_question_and_can_be_doubled_afterwards()
    {
        // There are no coins for this purchase, so it opens the question that holds the offer
        // back.
        restaurant.Investments.BuyOnlineInvestment(3);
        var question = restaurant.Get<YouNeedCoinsPopupViewModel>();
        Assert.True(question.IsActive);
        restaurant.Leave(600);
        restaurant.Leave(400);
        Assert.False(Popup.IsActive);
        question.CreateViewModelForDeclineButton().OnTap();
        // The offer comes up only once the game has gone on after the answer.
        restaurant.Run(1);
        Assert.Equal((true, "405"), (Popup.IsActive, Popup.AmountString));
        Popup.CreateViewModelForAcceptButton().OnTap();
        restaurant.Advert!.ChangeTransactionState(new TransactionToClaimState());
        restaurant.Popups.CloseAllActivePopups(null);
        // 1000 seconds at the rate are 405 coins, doubled 810.
        Assert.Equal(2 * 1000 * Rate, restaurant.Bank.Coins, tolerance: 1);
    }

    [Fact]
    public void What_waits_is_not_paid_to_a_restaurant_that_begins_anew()
    {
        // An occupied restaurant holds the offer back, so the income is still waiting when
        // progress is reset.
        restaurant.Get<Occupancy>().Set(Occupant.Pots, true);
        restaurant.Leave(600);
        restaurant.ProgressReset.ResetProgress();
        restaurant.Get<Occupancy>().Set(Occupant.Pots, false);
        restaurant.Run(1);
        Assert.False(Popup.IsActive);
    }

    [Fact]
    public void Time_away_before_the_first_purchase_is_not_used_up()
    {
        restaurant.Investments.ChangeInvestmentOnlineCount(0, -1);
        restaurant.Leave(9000);
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
        // Had the 9000 seconds without a machine used up the allowance of 1500, nothing would be
        // left to offer here.
        restaurant.Leave(600);
        Assert.Equal("243", Popup.AmountString);
        Popup.CreateViewModelForDeclineButton().OnTap();

        // Earlier versions have saved such used-up time.
        ((InvestmentsDataSource)restaurant.Investments).LoadInvestments(new([1], [30], [39], [1], 5, [new(0, 1500)], false));
        // The whole allowance has to be there after loading, whatever used-up time was saved.
        Assert.Equal(1500, restaurant.Investments.GetOfflineInvestmentsAccumulatedDurationLeft());
    }

    [Fact]
    public void A_watched_advert_doubles_it()
    {
        restaurant.Leave(9000);
        Popup.CreateViewModelForAcceptButton().OnTap();
        // During an advert one looks at something else. It is paid like any other absence, though all time before was used up.
        restaurant.Leave(1000);
        Assert.Equal((true, "607.5"), (Popup.IsActive, Popup.AmountString));
        restaurant.Advert!.ChangeTransactionState(new TransactionToClaimState());
        var doubled = restaurant.Get<DoubledRewardPopupViewModel>();
        // 607.5 doubled is 1215, shown rounded as 1.22 K.
        Assert.Equal((false, true, "COLLECT 1.22 K <sprite name=offline_investments_income>"), (Popup.IsActive, doubled.IsActive, doubled.ButtonText));
        // It is paid once it was seen, and nothing else is offered meanwhile.
        restaurant.Leave(100);
        AssertCoins(0);
        restaurant.Popups.CloseAllActivePopups(null);
        AssertCoins(3000);
        // Hiding the popup once more must not pay a second time.
        doubled.HidePopup();
        AssertCoins(3000);
        // The 1000 seconds during the advert and the 100 after it: 1100 x .405 = 445.5.
        Assert.Equal((true, "445.5"), (Popup.IsActive, Popup.AmountString));
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(4100);
    }

    [Fact]
    public void Once_it_is_collected_no_advert_for_it_begins()
    {
        restaurant.Leave(600);
        // It opens in front, and purchases wait for its answer.
        restaurant.Investments.BuyOnlineInvestment(3);
        Popup.CreateViewModelForAcceptButton().OnTap();
        // Declining pays while the wish for an advert still waits behind the question. Answering
        // the question afterwards must not start an advert for income that is already paid.
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(600);
        restaurant.Get<YouNeedCoinsPopupViewModel>().CreateViewModelForDeclineButton().OnTap();
        Assert.Null(restaurant.Advert);
        // A new absence can be doubled again, so the dropped wish leaves nothing behind.
        restaurant.Leave(600);
        Popup.CreateViewModelForAcceptButton().OnTap();
        Assert.NotNull(restaurant.Advert);
    }

    [Fact]
    public void After_a_failed_advert_the_notice_pays_and_what_came_since_is_offered_anew()
    {
        restaurant.Leave(600);
        Popup.CreateViewModelForAcceptButton().OnTap();
        restaurant.Advert!.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
        var notice = restaurant.Get<AdUnavailablePopupViewModel>();
        Assert.Equal((true, "Collect <sprite name=coin>243"), (notice.IsActive, notice.GetButtonText()));
        // These 100 seconds are kept apart: the notice pays its 600, and 40.5 coins are offered
        // afterwards.
        restaurant.Leave(100);
        AssertCoins(0);
        notice.CreateViewModelForConfirmButton().OnTap();
        AssertCoins(600);
        Assert.Equal((true, "40.5"), (Popup.IsActive, Popup.AmountString));
        Popup.CreateViewModelForDeclineButton().OnTap();
        AssertCoins(700);

        // Opened with nothing waiting, the notice must not pay the old sum again.
        notice.OpenPopup();
        notice.HidePopup();
        AssertCoins(700);
    }

    [Fact]
    public void A_notification_names_what_will_be_offered()
    {
        restaurant.Get<IMultiplicationManager>().AddMultiplier(new(2, MultiplicationSource.KitchenUp, MultiplicationTarget.AllIncome, MultiplicatorType.Permanent));
        restaurant.Get<IMultiplicationManager>().AddMultiplier(new(1.5, MultiplicationSource.Glove, MultiplicationTarget.InvestmentsOffline, MultiplicatorType.Permanent));
        // Asked for before the absence, so the provider has to foresee the sum with all
        // multipliers that the popup shows later.
        var request = Assert.Single(restaurant.Get<InvestmentsOfflineNotificationsProvider>().GetRequestedNotifications());
        restaurant.Leave(9000);
        Assert.NotEqual("607", Popup.AmountString);
        Assert.Equal($"{Popup.AmountString} coins are waiting for you", request.LocalizedTitle);
    }

    [Fact]
    public void A_notification_waits_until_all_that_earn_have_stopped()
    {
        var provider = new InvestmentsOfflineNotificationsProvider(restaurant.Investments, new ScriptLocalizationAdapter(), restaurant.InternalTimer);
        var request = Assert.Single(provider.GetRequestedNotifications());
        // The machine earns for 1500 seconds, and the notification comes when it stops.
        Assert.Equal(restaurant.InternalTimer.CurrentDateTime.AddSeconds(1500), request.DeliveryTime);
        Assert.Equal("607 coins are waiting for you", request.LocalizedTitle);
        // There is no more to come than what is offered already.
        restaurant.Leave(1500);
        Assert.Empty(provider.GetRequestedNotifications());
        // Collecting renews the time to earn, so there is something to announce again; without a
        // machine there is not.
        Popup.CreateViewModelForDeclineButton().OnTap();
        Assert.Single(provider.GetRequestedNotifications());
        restaurant.Investments.ChangeInvestmentOnlineCount(0, -1);
        Assert.Empty(provider.GetRequestedNotifications());
    }
}
