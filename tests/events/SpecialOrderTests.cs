/*
 * Tests guests' special orders, from the ticket on the stage through the chops that fill it to the
 * tip that reaches the bank. The class binds itself as the IChef, so its chop stream carries only
 * what the Chop helper sends, while Run lets game time pass. xUnit builds a new instance for each
 * test case, so no order or purse is carried from one to the next. A test calls Open first, then
 * usually TakeTicket, which needs the opened restaurant, and after that mixes chops, time and
 * occupancy before it reads the stage, the saved data or the reports.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

public sealed class SpecialOrderTests : IDisposable, IChef
{
    /// <summary>
    /// Seconds within which a ticket must have come: 45 and one more step of .1, the step in which
    /// TakeTicket waits.
    /// </summary>
    private const double LongestWait = 45.1;
    private readonly Subject<Unit> chops = new();
    private readonly TestRestaurant restaurant;

    public SpecialOrderTests() => restaurant = new(replace: bind =>
    {
        bind.Instance<IChef>(this);
        bind.Instance(new Rules { sleepModeCooldown = 600, inactivityCheckInPopupCooldown = 60 });
    });

    public IObservable<double> MoneyFromTapAddedStream => Observable.Never<double>();

    public IObservable<Unit> ChopStream => chops;

    public IObservable<int> TapOnChefStream => Observable.Never<int>();

    public IObservable<bool> ChopFastStream => Observable.Never<bool>();

    private SpecialOrderManager Orders => restaurant.Get<SpecialOrderManager>();

    private CollectSpecialOrderRewardPopupViewModel TipPopup => restaurant.Get<CollectSpecialOrderRewardPopupViewModel>();

    /// <summary>
    /// A ticket that is only hidden and one that is gone look the same here, so some tests ask
    /// Occupancy as well or go on chopping.
    /// </summary>
    private bool IsTicketSeen => restaurant.Stage.Find("SpecialOrder") is not null;

    private IEnumerable<string> Told => restaurant.Reports.Events.OfType<SpecialOrderAnalyticsEvent>().Select(told => told.EventName);

    public void Dispose() => restaurant.Dispose();

    private void Open(int level, params SpecialOrderCountData[] counts)
    {
        // Loaded before the restaurant opens. Null stands for no earlier orders, so the first one
        // takes the full 160 chops.
        Orders.LoadCountryData(counts.Length == 0 ? null : new([.. counts], 0, 0, 0));
        WorldLayers.SetUp(restaurant.Stage.Screen);
        restaurant.Open();
        restaurant.AddChef();
        // The level decides which dishes can be ordered: at 3 there are none, at 4 the first one
        // comes.
        while (restaurant.Chefery.CheferyLevel < level)
            restaurant.Chefery.UpgradeCheferyLevel();
        restaurant.Popups.CloseAllActivePopups(null);
    }

    private void TakeTicket()
    {
        for (var waited = 0d; !IsTicketSeen; waited += .1)
        {
            Assert.True(waited < LongestWait);
            restaurant.Run(.1, .1);
        }
        restaurant.Run(.5);
        for (var taps = 2; taps > 0; taps--)
        {
            restaurant.Tap(-208, 216);
            restaurant.Run(.02);
        }
    }

    /// <summary>For 20 seconds.</summary>
    private void BoostChops()
    {
        // The boost lasts 20 seconds, so tests run 19 to stay within it and at least 21 to be past
        // it.
        restaurant.Modifiers.AddModifier(
            restaurant.ModifiersFactory.CreateModifier(new PeriodicalModifierSaveLoadData("", "", "", "", 2, 1, ModifierType.CutValue, false, 20, 20, MultiplicationSource.Phone))!,
            InGameEvent.None, startModifierInManager: true);
        restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
    }

    private void Chop(int times)
    {
        // No game time passes between chops, so a test can stop exactly one short of a finished
        // order.
        for (; times > 0; times--)
            chops.OnNext(Unit.Default);
    }

    /// <summary>
    /// Each earlier finish takes 40 chops off the first 160, but never below 40: after 2 it is 160
    /// - 80 = 80, and after 9 it is still 40.
    /// </summary>
    [Theory]
    [InlineData(0, 160)]
    [InlineData(1, 120)]
    [InlineData(2, 80)]
    [InlineData(3, 40)]
    [InlineData(9, 40)]
    public void A_practised_dish_takes_fewer_chops_and_pays_for_those(int finishedBefore, int expected)
    {
        Open(level: 4, new SpecialOrderCountData("margherita", 12, 11, finishedBefore));
        // The tip is worth the needed chops and a tenth more, so 160 chops pay like 176 taps.
        var tip = restaurant.Chefery.CoinsPerTapWithAllMultipliers * expected * 1.1;
        TakeTicket();
        Assert.True(restaurant.Get<Occupancy>().Has(Occupant.Order));
        Chop(1);
        Assert.Equal(1f / expected, restaurant.Stage.Find("SpecialOrder")!.GetInChildren<Slider>()!.Value, 1e-4f);
        // With the chop before, this makes one fewer than needed, so the popup must still be
        // missing.
        Chop(expected - 2);
        Assert.False(TipPopup.IsActive);
        Chop(1);
        Assert.True(TipPopup.IsActive);

        // Whoever closes all popups has the tip as well, once.
        restaurant.Popups.CloseAllActivePopups(null);
        restaurant.Run(3);
        Assert.Equal(tip, restaurant.Bank.Coins, tip * 1e-9);
        // The loaded 12 shows and 11 starts are counted on to Show13 and Start12.
        Assert.Equal([$"SpecialOrder:italy:Dish1:Show13", "SpecialOrder:italy:Dish1:Start12", $"SpecialOrder:italy:Dish1:Finish{finishedBefore + 1}"], Told);
        Assert.Equal(finishedBefore + 1, Orders.SaveCountryData().SpecialOrderProgressData[0].FinishedCount);
        Assert.False(IsTicketSeen || restaurant.Get<Occupancy>().Has(Occupant.Order));
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_tip_that_was_still_offered_when_the_game_ended_is_in_the_purse_at_the_next_start()
    {
        Open(level: 4);
        TakeTicket();
        Chop(160);
        // Saved while the popup still offers the tip, so this copy holds it as uncollected. The
        // first restaurant pays it afterwards and gives the amount to compare with.
        var saved = Orders.SaveCountryData();
        restaurant.Popups.CloseAllActivePopups(null);
        restaurant.Run(3);
        Assert.Equal(0, Orders.SaveCountryData().UncollectedTip);

        using var next = new TestRestaurant();
        next.Get<SpecialOrderManager>().LoadCountryData(saved);
        next.Open();
        Assert.Equal(restaurant.Bank.Coins, next.Bank.Coins, 1e-6);
        Assert.Equal(next.Bank.Coins, next.Reports.Resources.Single(told => told.ItemId == AnalyticsTags.SpecialOrderReward).Amount, 1e-6);
        Assert.Equal(0, next.Get<SpecialOrderManager>().SaveCountryData().UncollectedTip);
    }

    [Fact]
    public void Guests_order_the_three_newest_dishes_and_come_again_when_nobody_cooks()
    {
        Open(level: 33);
        // An hour without input would pass the sleep cooldown of 600 seconds, so a finger goes
        // down first and isn't lifted here.
        restaurant.Stage.Fingers.Press(new(10, 10));
        restaurant.Run(3600, .2);
        var shown = Orders.SaveCountryData().SpecialOrderProgressData.Where(dish => dish.ShowCount > 0).ToList();
        Assert.Equal(["lasagne", "risotto", "osso_buco"], shown.Select(dish => dish.SpecialOrderIdentifier));
        // A show every 40 to 56 seconds makes 64 to 90 in an hour, the division being one of
        // integers.
        Assert.InRange(shown.Sum(dish => dish.ShowCount), 3600 / 56, 3600 / 40);
        Assert.Equal(0, Orders.SaveCountryData().TotalOrdersFinished);
    }

    [Fact]
    public void Before_the_first_dish_nobody_orders_and_sleep_forfeits_nothing()
    {
        Open(level: 3);
        restaurant.Run(700, .2);
        Assert.True(restaurant.Get<ISleepModeSystem>().SleepModeActive);
        restaurant.Get<ISleepModeSystem>().DisableSleepMode();
        restaurant.Popups.CloseAllActivePopups(null);
        Assert.Empty(Told);
        restaurant.Chefery.UpgradeCheferyLevel();
        restaurant.Run(LongestWait, .1);
        Assert.Equal(["SpecialOrder:italy:Dish1:Show1"], Told);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void An_order_is_away_during_a_boost_and_lost_in_sleep()
    {
        Open(level: 4);
        while (!IsTicketSeen)
            restaurant.Run(.1);
        // Neither a popup nor the pots take it from the player.
        foreach (var cover in new[] { Occupant.Popup, Occupant.Mirror, Occupant.Pots })
        {
            restaurant.Get<Occupancy>().Set(cover, true);
            restaurant.Run(15);
            Assert.False(IsTicketSeen);
            restaurant.Get<Occupancy>().Set(cover, false);
            restaurant.Run(1);
            Assert.True(IsTicketSeen);
        }
        TakeTicket();
        BoostChops();
        restaurant.Run(1);
        Assert.False(IsTicketSeen);
        // These chops count though the ticket is away. With the 60 after the sleep they would make
        // 160 and finish the order, had it survived.
        Chop(100);
        restaurant.Run(21);
        Assert.True(IsTicketSeen);

        restaurant.Run(601, .2);
        Assert.True(restaurant.Get<ISleepModeSystem>().SleepModeActive);
        restaurant.Run(1);
        Chop(60);
        Assert.False(IsTicketSeen || TipPopup.IsActive);
        Assert.Equal(0, Orders.SaveCountryData().SpecialOrderProgressData[0].FinishedCount);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_tip_waits_for_the_end_of_golden_chops_and_is_saved_until_then()
    {
        Open(level: 4);
        TakeTicket();
        BoostChops();
        Chop(160);
        // One second of the boost is left: the order is finished, but its tip is found only in the
        // saved data.
        restaurant.Run(19);
        Assert.False(TipPopup.IsActive);
        Assert.True(Orders.SaveCountryData().UncollectedTip > 0);
        restaurant.Run(2);
        Assert.True(TipPopup.IsActive);
        restaurant.Popups.CloseAllActivePopups(null);
        Assert.Equal(0, Orders.SaveCountryData().UncollectedTip);
    }

    [Fact]
    public void An_order_that_nobody_cooks_lets_others_come_until_the_next_chop()
    {
        Open(level: 4);
        TakeTicket();
        var occupancy = restaurant.Get<Occupancy>();
        // An order is set aside after 20 seconds without a chop. The chops at 15 start that time
        // anew, the 60 seconds under the popup don't count, and the 19 after it fall just short.
        restaurant.Run(15);
        Chop(100);
        // A popup takes none of the time.
        occupancy.Set(Occupant.Popup, true);
        restaurant.Run(60);
        occupancy.Set(Occupant.Popup, false);
        restaurant.Run(19);
        Assert.True(occupancy.Has(Occupant.Order) && IsTicketSeen);
        restaurant.Run(2);
        Assert.False(occupancy.Has(Occupant.Order) || IsTicketSeen);

        restaurant.Run(60);
        Chop(1);
        restaurant.Run(1);
        Assert.True(occupancy.Has(Occupant.Order) && IsTicketSeen);
        // 100 chops before the order was set aside, 1 that called it back and these 59 make 160,
        // so none was lost.
        Chop(59);
        Assert.True(TipPopup.IsActive);
        Assert.Equal("SpecialOrder:italy:Dish1:Finish1", Told.Last());
    }

    [Fact]
    public void A_restaurant_that_begins_anew_gets_no_tip_from_the_old_one()
    {
        Open(level: 40);
        TakeTicket();
        Chop(1);
        restaurant.ProgressReset.ResetProgress();
        restaurant.Run(1);
        // Enough for a whole first order, so one that outlived the reset would show its popup.
        Chop(160);
        Assert.False(IsTicketSeen || TipPopup.IsActive);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_ticket_makes_room_for_a_vip_breakfast_and_comes_back_with_its_chops()
    {
        Open(level: 4);
        TakeTicket();
        Chop(100);
        var platters = restaurant.Get<IServingPlatterManager>();
        platters.CommenceVipBreakfast(2);
        restaurant.Run(1);
        Assert.True(platters.VipBreakfastInProgress);
        Assert.False(IsTicketSeen);
        // This makes 159 of 160. The single chop after breakfast can finish the order only if
        // those made during it were counted.
        Chop(59);
        restaurant.Run(8);
        Assert.False(platters.VipBreakfastInProgress);
        Assert.True(IsTicketSeen);
        Chop(1);
        Assert.True(TipPopup.IsActive);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void The_average_takes_all_orders_in()
    {
        var done = new SpecialOrdersDone(null, []);
        done.AddDuration(20);
        done.AddDuration(40);
        // (20 + 40) / 2 = 30; keeping only the last duration would give 40.
        Assert.Equal((30f, 2), (done.Save(0).AverageTimeToComplete, done.Save(0).TotalOrdersFinished));
    }

    [Fact]
    public void Every_dish_has_a_name_and_a_picture()
    {
        var dishes = new[] { Country.italy, Country.usa, Country.china }.SelectMany(restaurant.Get<SpecialOrders>().In).ToList();
        Assert.True(dishes.Count >= 24);
        Assert.All(dishes, dish =>
        {
            Assert.NotEqual("", Translations.Get(dish.NameKey));
            Assert.NotNull(restaurant.Stage.Assets.Picture(dish.FoodImage));
        });
        Assert.Empty(restaurant.Reports.Errors);
    }
}
