/*
 * Checks what modifiers do to a restaurant from the moment they are added: instant ones pay or
 * take at once, boosts of the chops wait for an answer in a popup, and income boosts replace,
 * prolong or queue behind one another. Most tests build data with Instant or Timed, hand it to
 * Add, let time run and read the balances. The constructor sends the manager's streams to one log,
 * which TakeLog reads and empties, so the order of the events counts too. Restarts are played by
 * loading saved modifiers into a second restaurant before it opens.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Economy;

public sealed class ModifiersTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly List<string> log = [];

    /// <summary>
    /// All four streams write to one list, so a test sees in which order a boost was added,
    /// removed, prolonged or made to wait.
    /// </summary>
    public ModifiersTests()
    {
        restaurant.Modifiers.ModifierAddStream.Subscribe(added => log.Add($"+{added.ModifierType}"));
        restaurant.Modifiers.ModifierRemoveStream.Subscribe(removed => log.Add($"-{removed.ModifierType}"));
        restaurant.Modifiers.InvestmentsIncomeBonusModifierTimeLeftExtendedSubject.Subscribe(_ => log.Add("extended"));
        restaurant.Modifiers.IncomeBoostWaitStream.Subscribe(_ => log.Add("waits"));
    }

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// The texts hold the marks #1 and #2, which the modifier fills with its values; that is how
    /// the tests read them back from Description and NameWithValues.
    /// </summary>
    private static ModifierSaveLoadData Instant(ModifierType type, double value, double bonus = 1, bool isNegative = false) =>
        new("Y: #1 #2", "#1 #2", "#1", "", value, bonus, type, isNegative);

    /// <summary>
    /// Without a timeLeft the boost is fresh and has its whole duration before it. A smaller
    /// timeLeft stands for one that has already run for a while.
    /// </summary>
    private static PeriodicalModifierSaveLoadData Timed(ModifierType type, double value, float duration, float? timeLeft = null, double bonus = 1, bool isNegative = false) =>
        new("x#1", "x#1", "x#1 for #2", "", value, bonus, type, isNegative, duration, timeLeft ?? duration, MultiplicationSource.Cloche);

    /// <summary>
    /// Starts the modifier through the manager. Tests that need the other way, or a certain event,
    /// call AddModifier themselves.
    /// </summary>
    private Modifier Add(ModifierSaveLoadData data)
    {
        var modifier = restaurant.ModifiersFactory.CreateModifier(data)!;
        restaurant.Modifiers.AddModifier(modifier, InGameEvent.None, startModifierInManager: true);
        return modifier;
    }

    /// <summary>
    /// Empties the log as it reads, so each check sees just what happened since the one before.
    /// </summary>
    private string TakeLog()
    {
        var text = string.Join(" ", log);
        log.Clear();
        return text;
    }

    /// <summary>
    /// Coins start at 1000 and stars at 3. A loss of .25 leaves 750, while .75 with a bonus of 2
    /// would take 1500 and stops at 0. Three stars with a bonus of 1.5 are 4.5, and the balance is
    /// expected at 7, without the half. The description of coins includes the bonus (60); those of
    /// the statement and the stars don't.
    /// </summary>
    [Theory]
    [InlineData(ModifierType.BankStatement, .5, 1, false, 1500, 3, "1/2")]
    [InlineData(ModifierType.BankStatement, .25, 1, true, 750, 3, "1/4")]
    [InlineData(ModifierType.BankStatement, .75, 2, true, 0, 3, "0.75")]
    [InlineData(ModifierType.BoilingCoins, 30, 1, false, 1030, 3, "30")]
    [InlineData(ModifierType.BoilingCoins, 30, 2, false, 1060, 3, "60")]
    [InlineData(ModifierType.StarsReward, 3, 1.5, false, 1000, 7, "3")]
    public void Instant_rewards_pay_what_they_report_and_leave_at_the_next_step(
        ModifierType type, double value, double bonus, bool isNegative, double coins, double stars, string description)
    {
        restaurant.Open(coins: 1000, stars: 3);
        var modifier = Add(Instant(type, value, bonus, isNegative));
        Assert.Equal((coins, stars, description), (restaurant.Bank.Coins, restaurant.Bank.Stars, modifier.Description));
        // The modifier is paid when added but leaves in the next step, so without this the log
        // would lack its removal.
        restaurant.Run(.1);
        Assert.Equal($"+{type} -{type}", TakeLog());
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_reward_that_no_effect_brings_is_paid_at_once()
    {
        restaurant.Open(coins: 1000);
        var modifier = restaurant.ModifiersFactory.CreateModifier(Instant(ModifierType.BoilingCoins, 30))!;
        restaurant.Modifiers.AddModifier(modifier, InGameEvent.None, startModifierInManager: false);
        // No time has run since AddModifier, so the call itself must have paid.
        Assert.Equal(1030, restaurant.Bank.Coins);
    }

    /// <summary>Two that come together, as prizes do.</summary>
    [Theory]
    [InlineData(ModifierType.BoilingCoins, 30, "platter_coins_big")]
    [InlineData(ModifierType.BoilingCoins, 30, "platter_coins_small", InGameEvent.ServingPlatter)]
    [InlineData(ModifierType.BoilingCoins, 150, "platter_coins_big", InGameEvent.ServingPlatter)]
    [InlineData(ModifierType.StarsReward, 1, "platter_stars")]
    public void Whatever_pays_is_heard_once(ModifierType type, double value, string sound, params InGameEvent[] events)
    {
        restaurant.Open();
        // Without events in the data the case covers each event but None and the serving platter,
        // for which the sound also depends on the amount: 30 coins sound small there and 150 big.
        foreach (var inGameEvent in events.Length > 0 ? events : Enum.GetValues<InGameEvent>().Except([InGameEvent.None, InGameEvent.ServingPlatter]))
        {
            // Lets time pass between events, so that the pair before can't silence the next one.
            // The list is cleared afterwards, so that a late sound isn't counted.
            restaurant.Run(.1);
            restaurant.Audio.Effects.Clear();
            // Both come without time in between, and one sound is expected for the two.
            for (var i = 0; i < 2; i++)
                restaurant.Modifiers.AddModifier(restaurant.ModifiersFactory.CreateModifier(Instant(type, value))!, inGameEvent, startModifierInManager: false);
            Assert.Equal(["Audio/SFXMedium/" + sound], restaurant.Audio.Effects);
        }
    }

    [Fact]
    public void Rewards_read_as_what_they_promise()
    {
        restaurant.Open(coins: 1000);
        Assert.Equal("4.5 stars", restaurant.ModifiersFactory.CreateModifier(Instant(ModifierType.StarsReward, 3, 1.5))!.NameWithValues);
        Assert.Equal("1 star", restaurant.ModifiersFactory.CreateModifier(Instant(ModifierType.StarsReward, 1))!.NameWithValues);
        // Half of the 1000 coins in the bank: the name tells the amount and not the share, so it
        // depends on the balance.
        Assert.Equal("500: #1 #2", restaurant.ModifiersFactory.CreateModifier(Instant(ModifierType.BankStatement, .5))!.NameWithValues);
        // Times of 150 and 90 seconds are 2.5 and 1.5 minutes and both read as 2, as halves
        // rounded to the even number do. The income text leaves out the bonus, while the chops
        // show 2 * 1.5 = 3 and count in seconds.
        Assert.Equal("x2 for 2", restaurant.ModifiersFactory.CreateModifier(Timed(ModifierType.InvestmentsIncome, 2, 150))!.Description);
        Assert.Equal("x2 for 2", restaurant.ModifiersFactory.CreateModifier(Timed(ModifierType.InvestmentsIncome, 2, 90, bonus: 2))!.Description);
        Assert.Equal("x3 for 20", restaurant.ModifiersFactory.CreateModifier(Timed(ModifierType.CutValue, 2, 20, bonus: 1.5))!.Description);
    }

    [Fact]
    public void A_boost_of_the_chops_waits_for_the_players_yes_and_blocks_the_hud()
    {
        restaurant.Open();
        Add(Timed(ModifierType.CutValue, 2.9, 5));
        // Nothing is logged yet, because the boost is not added before the player accepts. The
        // popup shows 2.9 as the whole number 2, but the taps below get the full 2.9.
        Assert.Equal(("", 2, true), (TakeLog(), restaurant.Get<CoffeeTimePopupViewModel>().CutValueMultiplier, restaurant.HudBlocker.ShouldHandleInput));
        restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        Assert.Equal(("+CutValue", 2.9, false), (TakeLog(), restaurant.Chefery.CoinsPerTapWithAllMultipliers, restaurant.HudBlocker.ShouldHandleInput));
        Assert.True(restaurant.Get<Occupancy>().Has(Occupant.Chops));

        // Stops at 4.9 and at 5.1 seconds, so an end that comes too early is caught as well as one
        // too late.
        restaurant.Run(4.9);
        Assert.Equal("", TakeLog());
        restaurant.Run(.2);
        Assert.Equal(("-CutValue", 1, true), (TakeLog(), restaurant.Chefery.CoinsPerTapWithAllMultipliers, restaurant.HudBlocker.ShouldHandleInput));
    }

    [Fact]
    public void Boosts_of_the_chops_are_asked_about_one_after_the_other_and_never_during_one()
    {
        restaurant.Open();
        // All three are added before any answer, so the first is asked about and the others wait
        // in the order they came.
        foreach (var factor in (int[])[5, 2, 3])
            Add(Timed(ModifierType.CutValue, factor, 10));
        var popup = restaurant.Get<CoffeeTimePopupViewModel>();
        Assert.Equal((5, true), (popup.CutValueMultiplier, popup.IsActive));
        popup.CreateViewModelForAcceptButton().OnTap();
        // Just before the end of the ten seconds the next question must not be there yet.
        restaurant.Run(9.9);
        Assert.Equal((5, false), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, popup.IsActive));
        restaurant.Run(.5);
        Assert.Equal((2, true), (popup.CutValueMultiplier, popup.IsActive));
        // Saying no starts no boost, so the next question follows at once, without any time
        // running.
        popup.CreateViewModelForDeclineButton().OnTap();
        Assert.Equal((3, true), (popup.CutValueMultiplier, popup.IsActive));
        popup.CreateViewModelForAcceptButton().OnTap();
        Assert.Equal((3, false), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, popup.IsActive));
        // Longer than the ten seconds of the last boost: the factor is back at 1, and with nobody
        // left waiting no popup opens.
        restaurant.Run(11);
        Assert.Equal((1, false), (restaurant.Chefery.CoinsPerTapWithAllMultipliers, popup.IsActive));
    }

    [Fact]
    public void A_boost_of_the_chops_that_nobody_has_answered_is_offered_at_the_next_touch_also_after_a_restart()
    {
        restaurant.Open();
        Add(Timed(ModifierType.CutValue, 20, 45));
        using var again = new TestRestaurant();
        foreach (var one in (TestRestaurant[])[restaurant, again])
        {
            // The second round starts from the data of the first restaurant, where the boost has
            // been offered again but not answered, so it must still be among the saved ones. The
            // data is loaded before Open, as at a real start.
            if (one == again)
            {
                one.Modifiers.LoadModifiersData(restaurant.Modifiers.SaveModifiersData());
                one.Open();
            }
            var popup = one.Get<CoffeeTimePopupViewModel>();
            // Closing is no answer: the boost stays in waiting, and time alone doesn't bring the
            // popup back.
            one.Popups.CloseAllActivePopups(null);
            one.Run(5);
            Assert.False(popup.IsActive);
            // Any touch will do, so the place doesn't matter.
            one.Stage.Fingers.Press(default);
            one.Run(.1);
            one.Stage.Fingers.Release();
            Assert.Equal((20, true), (popup.CutValueMultiplier, popup.IsActive));
        }
        again.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        Assert.Equal(20, again.Chefery.CoinsPerTapWithAllMultipliers);
        // Either answer takes the boost out of the waiting list: yes in the second restaurant, no
        // in the first.
        Assert.Empty(again.Modifiers.SaveModifiersData().WaitingCutValueModifiersData);
        restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForDeclineButton().OnTap();
        Assert.Empty(restaurant.Modifiers.SaveModifiersData().WaitingCutValueModifiersData);
    }

    [Fact]
    public void A_second_income_boost_prolongs_the_running_one()
    {
        restaurant.Open(coins: 30);
        restaurant.Investments.BuyOnlineInvestment(0);
        Add(Timed(ModifierType.InvestmentsIncome, 2, 900, timeLeft: 200));
        // One unit earns .9, so a factor of 2 gives 1.8.
        Assert.Equal(1.8, restaurant.Investments.RealOnlineInvestmentsIncome, 9);
        Add(Timed(ModifierType.InvestmentsIncome, 3, 600, bonus: 2));
        // The running boost is removed and the prolonged one added in its place. The first entry
        // is from the boost above, since the log was not read in between.
        Assert.Equal("+InvestmentsIncome -InvestmentsIncome extended +InvestmentsIncome", TakeLog());
        // The stronger boost sets the factor for all the time left: 3 with a bonus of 2 is 6, and
        // 6 * .9 is 5.4.
        Assert.Equal(5.4, restaurant.Investments.RealOnlineInvestmentsIncome, 9);

        var saved = Assert.Single(restaurant.Modifiers.SaveModifiersData().ActiveInvestmentIncomeModifiersData);
        // Both times add up, 900 + 600 and 200 + 600, while value and bonus come from the new
        // boost.
        Assert.Equal((1500, 800, 3, 2), (saved.Duration, saved.TimeLeft, saved.Value, saved.BonusMultiplier));
        using var again = new TestRestaurant();
        again.Modifiers.LoadModifiersData(restaurant.Modifiers.SaveModifiersData());
        again.Open(coins: 30);
        // The loaded data holds modifiers and no units, so the unit has to be bought again.
        again.Investments.BuyOnlineInvestment(0);
        Assert.Equal(5.4, again.Investments.RealOnlineInvestmentsIncome, 9);
        // One second more than the 800 that are left; after it the income must be exactly the
        // plain .9, with no trace of the factor.
        again.Run(801, frame: .3);
        Assert.Equal(.9, again.Investments.RealOnlineInvestmentsIncome);
    }

    [Fact]
    public void An_income_boost_of_many_hours_passes_as_fast_as_any()
    {
        restaurant.Open();
        // 146 hours are 525,600 seconds. Single-precision numbers of that size lie 0.0625 apart,
        // so taking off 1/60 of a second at a time would be rounded away and the boost would never
        // end. The tolerance of .1 leaves room for that spacing.
        var boost = Add(Timed(ModifierType.InvestmentsIncome, 2, duration: 146 * 3600));
        restaurant.Run(20);
        Assert.Equal(boost.Duration - 20, boost.TimeLeft, tolerance: .1f);
    }

    [Fact]
    public void A_smaller_income_boost_waits_for_the_end_of_the_running_one_also_after_a_restart()
    {
        restaurant.Open(coins: 30);
        restaurant.Investments.BuyOnlineInvestment(0);
        Add(Timed(ModifierType.InvestmentsIncome, 9, 30, bonus: 2));
        // Uses up 10 of the 30 seconds, so 20 are left at a factor of 9 * 2 = 18.
        restaurant.Run(10);
        TakeLog();
        // Each is weaker than the running 18 and has to wait. The two of factor 3 become one of 20
        // seconds, and the 5 goes before them although it came second.
        foreach (var (factor, seconds) in ((double, float)[])[(3, 10), (5, 20), (3, 10)])
            Add(Timed(ModifierType.InvestmentsIncome, factor, seconds));
        Assert.Equal("waits waits waits", TakeLog());

        using var again = new TestRestaurant();
        // Subscribed before loading, to show that boosts restored from saved data are not
        // announced as waiting a second time.
        again.Modifiers.IncomeBoostWaitStream.Subscribe(_ => log.Add("waits"));
        again.Modifiers.LoadModifiersData(restaurant.Modifiers.SaveModifiersData());
        again.Open(coins: 30);
        again.Investments.BuyOnlineInvestment(0);
        Assert.Equal("", TakeLog());
        foreach (var one in (TestRestaurant[])[restaurant, again])
        {
            var coins = one.Bank.Coins;
            one.Run(70);
            // The 70 seconds are 20 at 18, 20 at 5, 20 at 3 and 10 without a boost: 530 * .9 = 477
            // coins. The tolerance covers the frames in which one boost passes to the next.
            Assert.Equal(.9 * (18 * 20 + 5 * 20 + 3 * 20 + 10), one.Bank.Coins - coins, tolerance: 1);
        }
        // Three waited but two start, since equal ones were joined. The second restaurant adds
        // nothing here, as only its waits are logged.
        Assert.Equal("-InvestmentsIncome +InvestmentsIncome -InvestmentsIncome +InvestmentsIncome -InvestmentsIncome", TakeLog());
    }

    [Fact]
    public void Income_boosts_that_come_together_are_one()
    {
        restaurant.Open();
        // No time runs between them, so neither the equal nor the weaker ones may be told as
        // prolonged or waiting. Once a step has passed, the same boost is told as an extension.
        foreach (var factor in (double[])[3, 5, 3, 5])
            Add(Timed(ModifierType.InvestmentsIncome, factor, 120));
        Assert.DoesNotMatch("extended|waits", TakeLog());
        restaurant.Run(.1);
        Add(Timed(ModifierType.InvestmentsIncome, 5, 120));
        Assert.Contains("extended", TakeLog());
    }

    [Fact]
    public void A_stop_of_the_income_ends_with_its_time_or_with_the_next_boost()
    {
        restaurant.Open();
        Add(Timed(ModifierType.InvestmentsIncome, 0, 60, isNegative: true));
        Assert.True(restaurant.InvestmentsManager.InvestmentsIncomeStopped);
        // The boost ends the stop long before its 60 seconds are over, and it keeps its own 30
        // seconds: nothing of the stop is added.
        Add(Timed(ModifierType.InvestmentsIncome, 2, 30));
        Assert.False(restaurant.InvestmentsManager.InvestmentsIncomeStopped);
        Assert.Equal(30, Assert.Single(restaurant.Modifiers.SaveModifiersData().ActiveInvestmentIncomeModifiersData).TimeLeft);

        // The other way round, a stop during a boost doesn't end it: after five seconds the income
        // flows again and the boost is still active.
        Add(Timed(ModifierType.InvestmentsIncome, 0, 5, isNegative: true));
        restaurant.Run(5.1);
        Assert.False(restaurant.InvestmentsManager.InvestmentsIncomeStopped);
        Assert.True(restaurant.Modifiers.IsModifierActive(typeof(InvestmentsIncomeModifier)));
    }

    [Fact]
    public void Units_are_given_to_one_investment_and_taken_from_the_best()
    {
        restaurant.Open();
        Add(new InvestmentsCountModifierSaveLoadData("", "", "", "", 5, 1, ModifierType.Investment, false, 2));
        Add(new InvestmentsCountModifierSaveLoadData("", "", "", "", 2, 1, ModifierType.Investment, false, 4));
        // There is no investment 99: the error is reported, nothing is thrown, and the units given
        // before stay.
        Add(new InvestmentsCountModifierSaveLoadData("", "", "", "", 1, 1, ModifierType.Investment, false, 99));
        Assert.StartsWith("Unknown investment", Assert.Single(restaurant.Reports.Errors));
        // Investment 4 is the best and loses both its units, then investment 2 loses the third and
        // keeps 4 of its 5.
        Add(Instant(ModifierType.InvestmentLoss, 3));
        Assert.Equal((4, 0), (restaurant.Investments.GetOnlineInvestmentsCount(2), restaurant.Investments.GetOnlineInvestmentsCount(4)));
        // More than the 4 units left: the loss stops at none, and -1 says that there is no best
        // investment.
        Add(Instant(ModifierType.InvestmentLoss, 9));
        Assert.Equal(-1, restaurant.Investments.BestInvestmentID);
    }

    [Fact]
    public void Units_that_are_lost_show_what_they_were_and_go()
    {
        // Needs the whole game and not just a restaurant, because what is drawn on the stage is
        // checked.
        using var game = TestGame.New();
        var investments = game.Get<IInvestmentsDataSource>();
        investments.ChangeInvestmentOnlineCount(1, 2);
        game.Get<IModifiersManager>().AddModifier(
            game.Get<IModifiersFactory>().CreateModifier(Instant(ModifierType.InvestmentLoss, 2, isNegative: true))!, InGameEvent.SpecialOrder, startModifierInManager: false);
        game.Run(.5);
        Assert.Equal((0, "-2"), (investments.GetOnlineInvestmentsCount(1), game.TextOf("InvestmentLost")));
        // The count is already 0, yet the picture must still be that of the investment that lost
        // its units.
        Assert.Contains(game.Find("InvestmentLost").GetAllInChildren<PictureDrawing>(), drawing => drawing.Picture == investments.GetInvestmentIcon(1));
        game.Run(3);
        Assert.DoesNotContain("-2", game.Texts);
        Assert.Empty(game.Reports.Errors);
    }
}
