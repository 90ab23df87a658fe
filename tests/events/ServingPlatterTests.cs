/*
 * Plays with the cloches a waiter brings: knocking them down, holding them open, leaving them
 * alone and having them served as a breakfast. Await, KnockDown and Hold take one cloche through
 * its life, in that order, while Told lists what was reported of it. The other thread is the day's
 * star limit, which decides between stars and coins, is loaded through DailyStarsLimitManagement
 * and runs out with time. Tests that need a saved state or a breakfast at the start set it up
 * before Open.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

public sealed class ServingPlatterTests : IDisposable
{
    /// <summary>
    /// Two stars are all but certain as long as they fit into the day's limit of 5. The tiny chance
    /// of the coins matters once they no longer fit, since then coins are the only entry left.
    /// </summary>
    private readonly TestRestaurant restaurant = new(replace: bind =>
    {
        bind.Instance(new JsonConverter().ObjectFromJson<KitchenUpDataCollection>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "kitchenups.json"))));
        bind.Instance(new Rules
        {
            sleepModeCooldown = 100000,
            dailyStarsLimit = 5,
            clocheRewards = [new() { rewardType = "StarsReward", value = 2, chance = 1 }, new() { rewardType = "BoilingCoins", value = 30, chance = 1e-6f }],
        });
    });

    private ServingPlatterManager Platters => restaurant.Get<ServingPlatterManager>();

    private IDailyStarsLimitManagement Limit => restaurant.Get<IDailyStarsLimitManagement>();

    /// <summary>
    /// Looked up at each use and null while no cloche is out, so a test that follows one cloche has
    /// to keep the instance.
    /// </summary>
    private ServingPlatter? Platter => restaurant.Stage.Find("ServingPlatter")?.Require<ServingPlatter>();

    private IEnumerable<string> Told => restaurant.Reports.Events.OfType<Sizzlecrest.Core.Analytics.Events.DesignAnalyticsEvent>()
        .Select(told => told.EventName).Where(name => name.StartsWith("Cloche"));

    public void Dispose() => restaurant.Dispose();

    private void Open()
    {
        restaurant.Open();
        restaurant.AddChef();
    }

    /// <summary>
    /// A cloche has to come within about 15 seconds, measured in steps of a tenth.
    /// </summary>
    private ServingPlatter Await()
    {
        var waited = 0d;
        for (; Platter is null; waited += .1)
        {
            Assert.True(waited < 15.2);
            restaurant.Run(.1, .1);
        }
        return Platter!;
    }

    /// <summary>
    /// Returns the cloche that was tapped, so that the caller can tell it from a later one. The
    /// pauses let it arrive before the tap and come to rest after it.
    /// </summary>
    private ServingPlatter KnockDown()
    {
        var platter = Await();
        restaurant.Run(1);
        Tap(platter);
        restaurant.Run(1.2);
        return platter;
    }

    private void Tap(ServingPlatter platter) => restaurant.Tap(platter.RewardPosition.X, platter.RewardPosition.Y);

    /// <summary>
    /// Fingers.Press gets the position shifted by (320, 584), while Tap passes it on as it is. Time
    /// runs between Press and Release, so the seconds make up a single hold.
    /// </summary>
    private void Hold(ServingPlatter platter, double seconds)
    {
        restaurant.Stage.Fingers.Press(platter.RewardPosition + new Vector2(320, 568 + 16));
        restaurant.Run(seconds);
        restaurant.Stage.Fingers.Release();
    }

    /// <summary>
    /// Adds a chop boost that begins in the manager and accepts it in the coffee popup, as a player
    /// would. The tests let 20 seconds pass for it to run out.
    /// </summary>
    private void BoostChops()
    {
        restaurant.Modifiers.AddModifier(
            restaurant.ModifiersFactory.CreateModifier(new PeriodicalModifierSaveLoadData("", "", "", "", 2, 1, ModifierType.CutValue, false, 20, 20, MultiplicationSource.Phone))!,
            InGameEvent.None, startModifierInManager: true);
        restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
    }

    [Fact]
    public void A_cloche_is_knocked_down_and_opened_by_a_long_hold_until_the_day_has_no_stars_left()
    {
        Open();
        for (var opened = 1; opened <= 4; opened++)
        {
            var platter = KnockDown();
            // Half a second is too short: the same cloche must still lie there, and no Open is
            // reported. Two seconds open it.
            Hold(platter, .5);
            restaurant.Run(1);
            Assert.Same(platter, Platter);
            Hold(platter, 2);
            restaurant.Run(1);
            Assert.Null(Platter);
        }
        // Of the five stars of a day, pairs bring four.
        Assert.Equal((4, 4), (Limit.DailyStarsReceived, (int)restaurant.Bank.Stars));
        // Compared as a whole, so the order counts, and a missing or extra report fails.
        Assert.Equal(Enumerable.Repeat(new[] { "Cloche:Show", "Cloche:KnockOff", "Cloche:Open" }, 4).SelectMany(names => names), Told);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void What_nobody_touches_is_taken_away_and_brought_again_all_day_long()
    {
        Open();
        restaurant.Run(3600, .1);
        // Integer division gives 97 to 120 cloches in an hour, which means one every 30 to 37
        // seconds.
        Assert.InRange(Told.Count(name => name == "Cloche:Show"), 3600 / 37, 3600 / 30);
        // They differ by one if the last cloche is still out when the hour ends.
        Assert.InRange(Told.Count(name => name == "Cloche:Show") - Told.Count(name => name == "Cloche:Ignored"), 0, 1);
        Assert.Equal(0, Limit.DailyStarsReceived);
    }

    [Fact]
    public void A_boost_sends_the_waiter_away_but_not_what_lies_on_the_floor()
    {
        Open();
        Await();
        restaurant.Run(1);
        BoostChops();
        restaurant.Run(1);
        Assert.Null(Platter);
        // Lets the boost run out, as no cloche is brought before that.
        restaurant.Run(20);

        var platter = KnockDown();
        BoostChops();
        restaurant.Run(1);
        // Even a long hold opens nothing during a boost. The cloche stays, and the same hold works
        // once the boost is over.
        Hold(platter, 3);
        Assert.Equal(0, Limit.DailyStarsReceived);
        restaurant.Run(20);
        Assert.True(Platter == platter && platter.IsVisible);
        Hold(platter, 3);
        Assert.Equal(2, Limit.DailyStarsReceived);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_breakfast_serves_itself_and_the_usual_cloches_come_again_after_it(int cloches)
    {
        // A saved one goes on before the restaurant has opened.
        var (opened, active) = (0, new List<bool>());
        Platters.ClocheOpenedStream.Subscribe(_ => opened++);
        // Skips the state given on subscribing, so that only changes are collected: on once and
        // off once, even with no cloches at all.
        restaurant.Get<Occupancy>().Watch(Occupant.Breakfast).Skip(1).Subscribe(active.Add);
        Platters.CommenceVipBreakfast(cloches);
        Open();
        // Allows four seconds for each cloche and half a second to finish.
        restaurant.Run(cloches * 4 + .5);
        Assert.Equal((cloches, false), (opened, Platters.VipBreakfastInProgress));
        Assert.Equal([true, false], active);
        // Cloches of a breakfast count in ClocheOpenedStream but aren't reported as opened by
        // hand.
        Assert.DoesNotContain("Cloche:Open", Told);
        KnockDown();
        Assert.Contains("Cloche:KnockOff", Told);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void Hats_raise_the_coins_under_cloches_but_not_the_stars()
    {
        // Bonuses of one kind add up: 1 + .5 + .82 = 2.32, where multiplying 1.5 by 1.82 would
        // give 2.73. The third cloche so pays 30 * 2.32 = 69.6 coins.
        restaurant.Multipliers.AddMultiplier(new(.5, MultiplicationSource.Hat, MultiplicationTarget.CoinsFromCloches, MultiplicatorType.Permanent));
        restaurant.Multipliers.AddMultiplier(new(.82, MultiplicationSource.Hat, MultiplicationTarget.CoinsFromCloches, MultiplicatorType.Permanent));
        Open();
        Platters.CommenceVipBreakfast(3);
        restaurant.Run(14);
        // The second pair is the last that the day has room for.
        Assert.Equal((4, 30 * 2.32), (restaurant.Bank.Stars, Math.Round(restaurant.Bank.Coins, 6)));
        // What was reported has to equal what the bank received, bonus included.
        Assert.Equal(restaurant.Bank.Coins, restaurant.Reports.Told(Currency.coins), 1e-9);
    }

    [Fact]
    public void Developers_read_how_many_stars_the_day_has_left()
    {
        var limit = restaurant.Get<DailyStarsLimitManagement>();
        // Three stars received, and 4000 seconds until the day ends.
        limit.LoadStatisticsData(new(3, 4000));
        Open();
        Assert.Equal("S: 3/5", limit.DebugLine);
        Platters.CommenceVipBreakfast(1);
        restaurant.Run(4);
        // One pair fills the limit, and the line turns into a countdown. 4000 - 4 = 3996 seconds
        // are 01:06:36; the last digit is left out, as it depends on the exact moment.
        Assert.Equal("S: 01:06:3", limit.DebugLine[..^1]);
    }

    [Fact]
    public void A_day_lasts_from_its_first_star_for_24_hours_and_double_stars_raise_its_limit()
    {
        var shown = new List<int>();
        var available = new List<bool>();
        Limit.ReceivedStarsAmountChangeStream.Subscribe(shown.Add);
        Limit.StarsFromClochesAvailabilityChangeStream.Subscribe(available.Add);
        restaurant.Get<DailyStarsLimitManagement>().LoadStatisticsData(new(4, 3600));
        Open();
        Assert.Equal((5, 4, 3600), (Limit.DailyStarsLimit, Limit.DailyStarsReceived, Limit.TimeToDailyStarsLimitReset));
        // Raises the limit from 5 to 10 in the middle of the day and leaves the received stars as
        // they are.
        restaurant.Get<IKitchenUpsManager>().KitchenUps.OfType<DoubleStar>().Single().ActivateKitchenUp();
        Assert.Equal(10, Limit.DailyStarsLimit);

        Platters.CommenceVipBreakfast(4);
        restaurant.Run(14);
        // From 4, three pairs reach 10 exactly; the fourth cloche finds no room and changes
        // nothing.
        Assert.Equal([6, 8, 10], shown);
        Assert.Equal([true, false], available);
        // About 14 of the 3600 seconds have passed, so further stars don't start the day anew.
        Assert.InRange(Limit.TimeToDailyStarsLimitReset, 3580, 3590);
        // Longer than what is left of the day, so it ends while the player is away.
        restaurant.Leave(3600);
        restaurant.Run(2);
        Assert.Equal((0, true), (Limit.DailyStarsReceived, available[^1]));

        Platters.CommenceVipBreakfast(1);
        restaurant.Run(4);
        // The new 24 hours, 86400 seconds, begin with the first star and not with the reset before
        // it.
        Assert.InRange(Limit.TimeToDailyStarsLimitReset, 86390, 86400);
    }

    [Fact]
    public void The_card_of_a_breakfast_says_when_there_are_no_more_stars_in_it()
    {
        restaurant.Get<DailyStarsLimitManagement>().LoadStatisticsData(new(3, 3600));
        Open();
        var kitchenUps = restaurant.Get<IKitchenUpsManager>().KitchenUps;
        var breakfast = kitchenUps.OfType<VipBreakfast>().Single();
        var card = "";
        // StartWith fills the card before the first change; afterwards it is only as fresh as
        // ChangeStream makes it.
        breakfast.ChangeStream.StartWith(Unit.Default).Subscribe(_ => card = breakfast.Description);
        AssertStars(true);
        // A pair on top of three stars fills the limit of 5. Doubling the limit makes room again,
        // and the card has to follow both.
        Platters.CommenceVipBreakfast(1);
        restaurant.Run(4);
        AssertStars(false);
        kitchenUps.OfType<DoubleStar>().Single().ActivateKitchenUp();
        AssertStars(true);
        restaurant.Get<IPopupsManager>().CloseAllActivePopups(null);
        restaurant.Leave(3600);
        restaurant.Run(2);
        // In the new day five pairs fill the raised limit of 10.
        Platters.CommenceVipBreakfast(5);
        restaurant.Run(18);
        AssertStars(false);
        restaurant.Leave(86400);
        restaurant.Run(2);
        AssertStars(true);

        // Goes by the wording of the card. If that phrase changes, the checks for stars left would
        // pass whatever the card says.
        void AssertStars(bool areLeft) => Assert.Equal(areLeft, !card.Contains("no more stars", StringComparison.Ordinal));
    }
}
