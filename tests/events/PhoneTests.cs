/*
 * Follows phone calls in a test restaurant from the ring to the reward, through the popups' view
 * models and the analytics events they leave behind. A test usually runs WaitForCall, then
 * TapPhone, then ends the call through a button, through Watch or by letting time pass, and
 * compares Told with the expected steps. A watched call takes a second TapPhone, which opens
 * RewardPopup. Other tests check that the phone gives way to orders and popups, and that a
 * country's phone book is varied.
 */
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

public sealed class PhoneTests : IDisposable
{
    /// <summary>
    /// In seconds. Together with the 74.8 in WaitForCall it places a call about 75 to 100 seconds
    /// after the wait begins, with some room for steps of .1.
    /// </summary>
    private const double LongestWait = 100.1;

    /// <summary>
    /// Popups give up after 60 seconds without a touch, hence the 61 seconds that stand for
    /// somebody who has gone. Sleep mode is put off so far that the long waits don't reach it.
    /// </summary>
    private readonly TestRestaurant restaurant = new(replace: bind =>
        bind.Instance(new Rules { sleepModeCooldown = 1e6f, inactivityCheckInPopupCooldown = 60 }));

    public PhoneTests()
    {
        WorldLayers.SetUp(restaurant.Stage.Screen);
        restaurant.Open();
        restaurant.AddChef();
    }

    private PhoneCallPopupViewModel CallPopup => restaurant.Get<PhoneCallPopupViewModel>();

    private PhoneCallRewardPopupViewModel RewardPopup => restaurant.Get<PhoneCallRewardPopupViewModel>();

    private bool IsPhoneSeen => restaurant.Stage.Find("Telephone") is not null;

    /// <summary>What was told of the calls, without their kind.</summary>
    private string Told => string.Join(' ', restaurant.Reports.Events.OfType<DesignAnalyticsEvent>()
        .Select(told => told.EventName.Split(':')).Where(path => path[0] == "Phone").Select(path => path[1]));

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// Needs a countdown that has just begun, as it checks the shortest wait as well as the
    /// longest.
    /// </summary>
    private void WaitForCall()
    {
        var waited = 0d;
        // Steps of a tenth of a second let the wait be measured that closely; one long run would
        // hide when the phone appeared.
        for (; !IsPhoneSeen; waited += .1)
        {
            Assert.True(waited < LongestWait);
            restaurant.Run(.1, .1);
        }
        Assert.True(waited > 74.8);
        restaurant.Run(.5);
    }

    private void TapPhone()
    {
        restaurant.Tap(-218, 80);
        restaurant.Run(.1);
    }

    /// <summary>
    /// Settles the advert's transaction by hand, so nothing has to play. With false it ends as a
    /// failed purchase, which brings up the popup about an unavailable advert.
    /// </summary>
    private void Watch(bool isWatched)
    {
        CallPopup.CreateViewModelForAcceptButton().OnTap();
        var advert = restaurant.Advert!;
        advert.ChangeTransactionState(isWatched ? new TransactionToClaimState() : new TransactionToFailState(TransactionFailReason.PurchaseFail));
        restaurant.Run(.1);
    }

    [Theory]
    [InlineData("watched and collected", "Show PickUp EventFinished RewardClaim")]
    [InlineData("watched, all closed", "Show PickUp EventFinished RewardClaim")]
    [InlineData("watched, gone with the reward open", "Show PickUp EventFinished RewardClaim")]
    [InlineData("declined", "Show PickUp EventFailed")]
    [InlineData("all closed", "Show PickUp EventFailed")]
    [InlineData("gone", "Show PickUp EventFailed")]
    [InlineData("failed", "Show PickUp EventFailed")]
    public void A_call_ends_once_however_it_ends_and_the_next_one_comes(string how, string told)
    {
        WaitForCall();
        TapPhone();
        Assert.True(CallPopup.IsActive);
        // Kept before the call ends, to tell below whether anything was paid.
        var (coins, stars) = (restaurant.Bank.Coins, restaurant.Bank.Stars);
        if (how == "declined")
            CallPopup.CreateViewModelForDeclineButton().OnTap();
        else if (how == "all closed")
            restaurant.Popups.CloseAllActivePopups(null);
        else if (how == "gone")
            restaurant.Run(61);
        else
            Watch(how != "failed");
        if (how == "failed")
        {
            Assert.True(restaurant.Get<AdUnavailablePopupViewModel>().IsActive);
            restaurant.Get<AdUnavailablePopupViewModel>().CreateViewModelForConfirmButton().OnTap();
        }
        if (how.StartsWith("watched", StringComparison.Ordinal))
        {
            TapPhone();
            Assert.True(RewardPopup.IsActive);
            // An open reward has paid nothing yet. It pays when the popup ends, be it by its
            // button, by closing all popups or by inactivity.
            Assert.Equal((coins, stars), (restaurant.Bank.Coins, restaurant.Bank.Stars));
            if (how.EndsWith("collected", StringComparison.Ordinal))
                RewardPopup.CreateViewModelForConfirmButton().OnTap();
            else if (how.EndsWith("closed", StringComparison.Ordinal))
                restaurant.Popups.CloseAllActivePopups(null);
            else
                restaurant.Run(61);
        }
        restaurant.Run(4);
        // The whole string is compared, so a step told twice fails just like a missing one.
        Assert.Equal(told, Told);
        Assert.False(IsPhoneSeen);
        var reward = RewardPopup.Reward;
        var isCoffee = restaurant.Get<CoffeeTimePopupViewModel>().IsActive;
        // Coins and stars show in the bank, a chop boost only as the coffee popup; any of the
        // three counts as payment. After EventFailed all three must be missing.
        Assert.Equal(told.EndsWith("Claim", StringComparison.Ordinal), isCoffee || restaurant.Bank.Coins > coins || restaurant.Bank.Stars > stars);
        // If there is no reward, null compared with CutValue gives false, and then no coffee popup
        // may be open.
        Assert.Equal(reward?.ModifierType == ModifierType.CutValue, isCoffee);

        restaurant.Popups.CloseAllActivePopups(null);
        restaurant.Run(1);
        // Only the upper bound is checked. At least five seconds have run since the call ended, so
        // the lower bound of WaitForCall needn't hold here.
        for (var waited = 0d; !IsPhoneSeen; waited += .1)
        {
            Assert.True(waited < LongestWait);
            restaurant.Run(.1, .1);
        }
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void The_phone_makes_room_for_an_order_and_comes_back_with_its_call()
    {
        WaitForCall();
        // The order hides a ringing phone without ending its call. Told later holds a single Show
        // for it, so the return isn't reported as a new call.
        restaurant.Get<Occupancy>().Set(Occupant.Order, true);
        restaurant.Run(1);
        Assert.False(IsPhoneSeen);
        restaurant.Get<Occupancy>().Set(Occupant.Order, false);
        restaurant.Run(1);
        TapPhone();
        Assert.True(CallPopup.IsActive);
        CallPopup.CreateViewModelForDeclineButton().OnTap();
        restaurant.Run(1);

        // What comes meanwhile is held back, and isn't told of until it rings.
        restaurant.Get<Occupancy>().Set(Occupant.Order, true);
        // Long enough for the next call to fall due while the order still holds the place.
        restaurant.Run(LongestWait, .1);
        Assert.False(IsPhoneSeen);
        Assert.Equal("Show PickUp EventFailed", Told);
        restaurant.Get<Occupancy>().Set(Occupant.Order, false);
        restaurant.Run(1);
        Assert.True(IsPhoneSeen);
        Assert.Equal("Show PickUp EventFailed Show", Told);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void Behind_a_popup_the_phone_is_silent_and_out_of_reach()
    {
        WaitForCall();
        restaurant.Get<CoffeeTimePopupViewModel>().OpenPopup(2, () => { });
        restaurant.Run(1);
        Assert.False(IsPhoneSeen);
        // The call has outlived the popup: the phone can be answered without waiting for another
        // one.
        restaurant.Get<CoffeeTimePopupViewModel>().HidePopup();
        restaurant.Run(1);
        TapPhone();
        Assert.True(CallPopup.IsActive);
    }

    [Theory]
    [InlineData(Country.italy)]
    [InlineData(Country.usa)]
    [InlineData(Country.china)]
    public void Everybody_in_the_book_calls_and_nobody_twice_in_a_row(Country country)
    {
        var book = new PhoneBook(country);
        var calls = Enumerable.Range(0, 400).Select(_ => book.PickCall()).ToList();
        // Among 400 picks all eight callers of the country have to turn up.
        Assert.Equal(8, calls.Distinct().Count());
        // Pairs each pick with its successor: a, b, c gives (a, b) and (b, c). No pair may hold
        // the same call twice.
        Assert.All(calls.Zip(calls.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.All(calls.Distinct(), call => Assert.True(call.CallerName.Length > 0 && call.Story.Length > 0 && restaurant.Stage.Assets.Picture(call.Portrait).Size.X > 0));
        Assert.Empty(restaurant.Reports.Errors);
    }
}
