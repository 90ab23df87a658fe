/*
 * Checks what kitchen-ups do once bought, without the menu: effects on chops, investments, blender
 * and bank, and what a save carries over. The class itself plays the platter manager and the
 * transaction processor, so purchases in the time currency are claimed at once and commenced
 * breakfasts are recorded. Open builds a restaurant, on request from the saves of an earlier one,
 * and keeps it in a list until Dispose. Several restaurants can thus live side by side in a test,
 * each with its own clock but with the same stream of opened cloches.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Idle;

public sealed class KitchenUpsTests : IDisposable, IServingPlatterManager, ITransactionProcessor
{
    /// <summary>
    /// Shared by the restaurants of a test: one OnNext reaches the breakfasts in all of them that
    /// listen.
    /// </summary>
    private readonly Subject<Unit> openedCloches = new();
    /// <summary>
    /// The cloche counts with which breakfasts were commenced, in order and across all restaurants
    /// of the test.
    /// </summary>
    private readonly List<int> breakfasts = [];
    private readonly List<TestRestaurant> opened = [];

    /// <summary>
    /// A test that provokes error reports on purpose has to remove them from the restaurant before
    /// it ends, or it fails here.
    /// </summary>
    public void Dispose()
    {
        foreach (var restaurant in opened)
        {
            Assert.Empty(restaurant.Reports.Errors);
            restaurant.Dispose();
        }
    }

    /// <summary>A restaurant that goes on where an earlier one was saved.</summary>
    private TestRestaurant Open(TestRestaurant? earlier = null, double coins = 0, KitchenUpDataCollection? data = null)
    {
        // The bindings are given at construction, since the kitchen-ups are made from these rules
        // and report to this class.
        var restaurant = new TestRestaurant(replace: bind =>
        {
            bind.Instance(data ?? Rules());
            bind.Instance(new Rules { dailyStarsLimit = 10 });
            bind.Instance<IServingPlatterManager>(this);
            bind.Instance<ITransactionProcessor>(this);
        });
        // Listed before anything is loaded, so that Dispose also reaches a restaurant whose
        // loading throws.
        opened.Add(restaurant);
        // Without an earlier restaurant the pattern does not match and nothing is loaded. Only
        // kitchen-ups and modifiers are handed over: coins, stars and investment units start
        // afresh, so tests add units again where they need income.
        if (earlier?.Get<KitchenUpsManager>() is { } saved)
        {
            restaurant.Get<KitchenUpsManager>().LoadSharedKitchenUpsData(saved.SaveSharedKitchenUps());
            restaurant.Get<KitchenUpsManager>().LoadCountryKitchenUpsData(saved.SaveCountryKitchenUps());
            restaurant.Modifiers.LoadModifiersData(earlier.Modifiers.SaveModifiersData());
        }
        // Comes after loading, so the restaurant opens with its saved kitchen-ups in place.
        restaurant.Open(coins, stars: 1000);
        return restaurant;
    }

    /// <summary>
    /// Parses the file anew at each call, so a test may edit its copy without changing the rules of
    /// another restaurant. The replacement renames the key of the prices, which lets one test read
    /// both spellings.
    /// </summary>
    private static KitchenUpDataCollection Rules(string prices = "prices") => new JsonConverter().ObjectFromJson<KitchenUpDataCollection>(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "kitchenups.json")).Replace("\"prices\"", $"\"{prices}\""), mayHoldMore: false);

    /// <summary>
    /// Single throws when the rules leave the type out or make two of it, so a wrong set of
    /// kitchen-ups shows up here.
    /// </summary>
    private static T Find<T>(TestRestaurant restaurant) where T : KitchenUp => restaurant.Get<KitchenUpsManager>().KitchenUps.OfType<T>().Single();

    /// <summary>
    /// The price is read at the moment of the call. For the blender it moves on with each level, so
    /// repeated calls buy one level after the other.
    /// </summary>
    private static void Buy(TestRestaurant restaurant, KitchenUp kitchenUp) => Buy(restaurant, kitchenUp.Price);

    // A shop belongs to other tests: here real money is another currency that is always there.
    private static void Buy(TestRestaurant restaurant, BasePrice price) => restaurant.Transactions.MakeTransaction(new TransactionItemData(
        price.Currency == Currency.real ? new SimplifiedPrice(price.Id, Currency.time) : price, "", "", TransactionSource.Menu));

    private static T Buy<T>(TestRestaurant restaurant) where T : KitchenUp
    {
        var kitchenUp = Find<T>(restaurant);
        Buy(restaurant, kitchenUp);
        return kitchenUp;
    }

    [Theory]
    [InlineData("prices")]
    [InlineData("PriceDataCollection")]
    public void All_that_the_rules_name_is_sold_in_its_order_with_their_numbers(string prices)
    {
        var restaurant = Open(data: Rules(prices));
        var sold = restaurant.Get<KitchenUpsManager>().KitchenUps.Select(kitchenUp => kitchenUp.KitchenUpType.ToString()).ToList();
        string[] order =
        [
            "paycheck", "stars", "blender", "constant_investment", "coffee_boost", "power_blender", "vip_breakfast", "slice_and_dice",
            "horn_of_plenty", "debug_stars", "debug_coins",
        ];
        // Intersect keeps the order of what is sold and drops what is not listed, so this checks
        // the relative order of the named types and lets others stand between them.
        Assert.Equal(order, sold.Intersect(order));
        // The blender has one entry per level but is sold as a single kitchen-up, hence Distinct.
        Assert.Equal(Rules().KitchenUpsData.Select(entry => entry.type).Distinct().Order(), sold.Order());
        // The 20 stars are the daily limit of 10 from Open, doubled.
        Assert.Equal("Cloches hide up to 20 stars a day. Bring a napkin.", Find<DoubleStar>(restaurant).Description);
        Assert.StartsWith("Hold your finger down: 20 more chops a second, for 5 minutes.", Find<PowerBlender>(restaurant).Description);
        Assert.StartsWith("Chops earn x20 for 45 seconds.", Find<SliceAndDice>(restaurant).Description);
        Assert.StartsWith("Investments earn x3 for 10 minutes.", Find<HornOfPlenty>(restaurant).Description);
        Assert.StartsWith("12 cloches in a row.", Find<VipBreakfast>(restaurant).Description);
        Assert.StartsWith("1.20 K coins at once", Find<CoffeeBoost>(restaurant).Description);
    }

    [Fact]
    public void What_is_bought_for_good_works_once_and_stays_with_its_country_or_its_player()
    {
        var restaurant = Open();
        var paycheck = Buy<DoublePaycheck>(restaurant);
        // A second activation past the shop must change nothing: a chop stays at 2 coins instead
        // of growing to 4.
        paycheck.ActivateKitchenUp();
        Buy<DoubleStar>(restaurant);
        var changes = 0;
        restaurant.Investments.InvestmentOfflineDataChangeStream.Subscribe(_ => changes++);
        Buy<ConstantInvestment>(restaurant);
        Assert.Equal((2, 1, true), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, changes, restaurant.Investments.ConstantOfflineInvestmentsPurchased));
        // Three purchases were paid, 315 stars in all, which leaves 685; the extra activation
        // above was free.
        Assert.Equal(1000 - 240 - 60 - 15, restaurant.Bank.Stars);

        var again = Open(restaurant);
        var manager = again.Get<KitchenUpsManager>();
        Assert.Equal((2, true), (again.Chefery.CoinsPerTapWithAllMultipliers, again.Investments.ConstantOfflineInvestmentsPurchased));
        // Wait blocks until a value comes, so the stream has to give its present state to a late
        // subscriber.
        Assert.Equal((true, 2, true), (manager.DoubleStarPurchased, manager.DoubleStarMultiplier, manager.DoubleStarActivationStream.FirstAsync().Wait()));
    }

    [Fact]
    public void Timed_ones_run_out_and_those_that_are_saved_go_on()
    {
        var restaurant = Open();
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
        var income = restaurant.Investments.RealOnlineInvestmentsIncome;
        var slices = Buy<SliceAndDice>(restaurant);
        var power = Buy<PowerBlender>(restaurant);
        Buy<HornOfPlenty>(restaurant);
        restaurant.Run(5);
        // A second horn lengthens the time to 20 minutes but does not multiply again: the income
        // stays at 3 times, not 9.
        Buy<HornOfPlenty>(restaurant);
        Assert.Equal((20, false, true), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, slices.IsForSale, restaurant.Get<Occupancy>().Has(Occupant.Chops)));
        Assert.Equal((20, false), (restaurant.Get<KitchenUpsManager>().Blender.TicksPerSecond, power.IsForSale));
        Assert.Equal(3 * income, restaurant.Investments.RealOnlineInvestmentsIncome, 9);

        var again = Open(restaurant);
        again.Investments.ChangeInvestmentOnlineCount(0, 1);
        // The chops are back at 1 coin because their boost is not carried over, while the power
        // blender goes on.
        Assert.Equal((1, 20), (again.Chefery.CoinsPerTapWithAllMultipliers, again.Get<KitchenUpsManager>().Blender.TicksPerSecond));
        // 300 seconds less the 5 that ran before the save.
        Assert.Equal(295, Find<PowerBlender>(again).TimeLeft, .1f);
        again.Run(296, .1);
        Assert.Equal((0, true), (again.Get<KitchenUpsManager>().Blender.TicksPerSecond, Find<PowerBlender>(again).IsForSale));
        // The horns had 1200 seconds; 5 + 296 are gone, so 899 remain and the next 900 end them.
        Assert.Equal(3 * income, again.Investments.RealOnlineInvestmentsIncome, 9);
        again.Run(900, .1);
        Assert.Equal(income, again.Investments.RealOnlineInvestmentsIncome, 9);

        // This restaurant stood still while the other one ran. With 5 + 41 = 46 seconds it is now
        // past the 45 of the chops.
        restaurant.Run(41);
        Assert.Equal((1, true, false), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, slices.IsForSale, restaurant.Get<Occupancy>().Has(Occupant.Chops)));
    }

    [Fact]
    public void Coffee_pays_twenty_minutes_of_income_as_often_as_one_likes()
    {
        var restaurant = Open();
        Buy<CoffeeBoost>(restaurant);
        // Twenty minutes are 1200 seconds. With no investment at all the coffee still pays 1200
        // coins, as if one coin came in per second.
        Assert.Equal(1200, restaurant.Bank.Coins);
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 10);
        Buy<CoffeeBoost>(restaurant);
        Assert.Equal(1200 + 1200 * restaurant.Investments.OnlineInvestmentsIncomeWithConstantMultipliers, restaurant.Bank.Coins, 6);
        Assert.Equal(["BankStatement", "BankStatement"], restaurant.Reports.Resources.Where(told => told.ItemType == "kitchen_ups").Select(told => told.ItemId));
    }

    [Fact]
    public void A_breakfast_is_served_once_nothing_hides_it_and_goes_on_where_it_ended()
    {
        var restaurant = Open();
        restaurant.Get<OfflinePopupViewModel>().OpenPopup();
        var breakfast = Buy<VipBreakfast>(restaurant);
        Assert.Equal((12, false), (breakfast.RemainingCloches, breakfast.IsForSale));
        openedCloches.OnNext(Unit.Default);
        // The breakfast was commenced once, with twelve; the opened cloche takes one off the rest
        // and commences no other.
        Assert.Equal([12], breakfasts);

        Assert.Equal(11, Find<VipBreakfast>(Open(restaurant)).RemainingCloches);
        Assert.Equal([12, 11], breakfasts);
        // More cloches than the 11 that are left: the rest has to stop at 0 and the breakfast to
        // be for sale again.
        for (var i = 0; i < 15; i++)
            openedCloches.OnNext(Unit.Default);
        Assert.Equal((0, true), (breakfast.RemainingCloches, breakfast.IsForSale));
    }

    [Fact]
    public void Each_blender_level_switches_the_blender_on_at_its_own_speed()
    {
        var restaurant = Open();
        var blender = Find<LevelableBlender>(restaurant);
        var rate = restaurant.Get<KitchenUpsManager>().Blender;
        var switched = new List<bool>();
        rate.BlenderActivationStream.Subscribe(switched.Add);
        // Switching on before a level is owned must do nothing, neither to the speed nor to the
        // stream.
        blender.Switch(true);
        Assert.Equal((0, "blender_8"), (rate.TicksPerSecond, blender.Price.Id));

        Buy(restaurant, blender);
        Assert.Equal(8, rate.TicksPerSecond);
        Buy(restaurant, blender);
        Assert.Equal((11, "blender_15"), (rate.TicksPerSecond, blender.Price.Id));
        blender.Switch(false);
        Assert.Equal(0, rate.TicksPerSecond);
        Buy<PowerBlender>(restaurant);
        Buy(restaurant, blender);
        // The third level switches the blender on again although it was switched off before, and
        // the speeds add up: 15 + 20.
        Assert.Equal(35, rate.TicksPerSecond);
        // One false on subscribing, true with the first level, false when switched off, true with
        // the power blender. A mere change of speed sends nothing.
        Assert.Equal([false, true, false, true], switched);

        // The shop delivers the same level again, in this game and in the next.
        Buy(restaurant, blender.Levels[0].Price);
        var again = Open(restaurant);
        Buy(again, blender.Levels[2].Price);
        // Levels delivered twice neither raise nor lower the count: three are owned, and the saved
        // power blender still adds its 20 to their 15.
        Assert.Equal((3, 35), (Find<LevelableBlender>(again).NextBlenderLevel, again.Get<KitchenUpsManager>().Blender.TicksPerSecond));
        Buy(again, Find<LevelableBlender>(again));
        // With all levels owned there is no next one, and the price stays that of the last.
        Assert.Equal((true, "blender_20"), (again.Get<KitchenUpsManager>().BlenderMaxed, Find<LevelableBlender>(again).Price.Id));
    }

    [Fact]
    public void What_the_rules_leave_out_is_not_for_sale_but_stays_with_its_owner()
    {
        var restaurant = Open();
        Buy<DoublePaycheck>(restaurant);
        Buy(restaurant, Find<LevelableBlender>(restaurant));

        var data = Rules();
        // Three ways to be left out: no entry at all, an entry without its price for the country,
        // and an entry of an unknown type.
        data.KitchenUpsData.RemoveAll(entry => entry.type is "paycheck" or "blender");
        data.KitchenUpsData.Find(entry => entry.type == "stars")!.prices.PricesData.Remove("italy");
        data.KitchenUpsData.Add(new KitchenUpData { type = "toaster" });
        var again = Open(restaurant, data: data);
        // Both restaurants are expected to hold the two reports. RemoveAll counts them and clears
        // them away for Dispose.
        Assert.All(opened, game => Assert.Equal(2, game.Reports.Errors.RemoveAll(error => error.StartsWith("Kitchen-up left out"))));
        var manager = again.Get<KitchenUpsManager>();
        // Paycheck, blender and stars are missing; the toaster was never there to be counted.
        Assert.Equal(restaurant.Get<KitchenUpsManager>().KitchenUps.Count - 3, manager.KitchenUps.Count);
        Assert.Equal((true, 1), (manager.SaveCountryKitchenUps().DoublePaycheckPurchased, manager.SaveSharedKitchenUps().NextBlenderLevel));
    }

    [Fact]
    public void A_blender_that_was_paid_for_is_there_again_after_a_day_without_it()
    {
        var restaurant = Open();
        for (var level = 0; level < 4; level++)
            Buy(restaurant, Find<LevelableBlender>(restaurant));
        var data = Rules();
        data.KitchenUpsData.RemoveAll(entry => entry.nameTag.EndsWith("BLENDER_4"));
        var without = Open(restaurant, data: data);
        // Without its entry the fourth level falls back to the speed of the third, which now
        // counts as the last. The save must still remember four, or the next restaurant would not
        // be back at 20.
        Assert.Equal((15, true), (without.Get<KitchenUpsManager>().Blender.TicksPerSecond, without.Get<KitchenUpsManager>().BlenderMaxed));
        var again = Open(without);
        Assert.Equal((20, true), (again.Get<KitchenUpsManager>().Blender.TicksPerSecond, again.Get<KitchenUpsManager>().BlenderMaxed));
    }

    [Theory]
    [InlineData("Seconds", 300)]
    [InlineData("Minutes", 18000)]
    public void A_time_counts_in_its_unit(string unit, float seconds)
    {
        var data = Rules();
        data.KitchenUpsData.Find(entry => entry.type == "power_blender")!.modifierRules.duration.type = unit;
        // The same number in the rules is read as 300 seconds or as 300 minutes, which are 18000
        // seconds.
        Assert.Equal(seconds, Find<PowerBlender>(Open(data: data)).Duration);
    }

    Vector2 IServingPlatterManager.CurrentPlatterPosition => default;

    bool IServingPlatterManager.VipBreakfastInProgress => false;

    IObservable<Unit> IServingPlatterManager.ClocheOpenedStream => openedCloches;

    /// <summary>
    /// Never sends and never completes, so no stars from cloches disturb the sums in the bank.
    /// </summary>
    IObservable<double> IServingPlatterManager.StarsFromClocheStream => Observable.Never<double>();

    void IServingPlatterManager.CommenceVipBreakfast(int numberOfCloches) => breakfasts.Add(numberOfCloches);

    /// <summary>
    /// Only the time currency comes here, which is why Buy turns real money into it.
    /// </summary>
    bool ITransactionProcessor.DoesSupportCurrency(Currency currency) => currency == Currency.time;

    /// <summary>
    /// Goes straight to the claim, so tests can check the effect right after Buy.
    /// </summary>
    void ITransactionProcessor.ProcessTransaction(ITransaction transaction) => transaction.ChangeTransactionState(new TransactionToClaimState());
}
