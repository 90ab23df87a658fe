/*
 * Tests the round in which a curtain falls, the player opens one of three pots and its reward is
 * paid once the restaurant is back. Some tests play a TestGame by strokes and taps with the help
 * of Open and OpenPot; others drive the view models of a TestRestaurant directly, as Choose does.
 * Games opened in one test share its FakeDevice, and so a second game finds what the first one
 * left. Open fixes the reward through the backend's answer and Choose through loaded modifiers, so
 * neither leaves the outcome to chance.
 */
using System.Numerics;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Commentary;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

public sealed class WhatsCookingTests : IDisposable
{
    /// <summary>
    /// A penalty on investment income for 60 seconds. It pays no stars, so Choose recognises it by
    /// the periodical modifier that is active afterwards.
    /// </summary>
    private static readonly ModifierSaveLoadData Strike = new PeriodicalModifierSaveLoadData(
        "", "", "", "", 0, 1, ModifierType.InvestmentsIncome, IsNegative: true, 60, 60, MultiplicationSource.WhatsCooking);

    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    /// <summary>A game in which every pot holds the same: three stars unless the rules say otherwise.</summary>
    private TestGame Open(string reward = """{"starsData": {"chance": 1, "minValue": 3, "maxValue": 3, "valueStep": 1}}""", int price = 2)
    {
        // The backend's answer and the pots are set up before the game opens, so that the first
        // round already follows these rules. A second call in the same test goes on from the state
        // on the device.
        var game = TestGame.Unstarted(device);
        game.Backend.Answer = path => path.EndsWith("whatscooking", StringComparison.Ordinal)
            ? $$"""{"revealCostInStars": 1, "doubleSkipCostInStars": {{price}}, "bonusMultiplier": 2, "modifiersData": {{reward}} }"""
            : null;
        game.HasPots = true;
        game.Open();
        game.RunUntil(() => game.IsReady);
        return game;
    }

    private static void OpenPot(TestGame game, int pot)
    {
        game.RunUntil(() => game.Stage.Find("Pots") is not null);
        game.Run(1.5);
        // None of these may open the pot: the first goes the wrong way along y, the second
        // sideways, and the third the right way but only one unit far. The stroke of (10, 90)
        // below does open it, though it leans a little.
        foreach (var way in new Vector2[] { new(0, -90), new(90, 0), new(0, 1) })
            game.StrokePot(pot, way);
        Assert.Null(game.Stage.Find("Bonus"));
        game.StrokePot(pot, new(10, 90));
        game.RunUntil(() => game.Stage.Find("Bonus") is not null);
        game.Run(2);
    }

    [Fact]
    public void A_stroke_opens_a_pot_and_its_reward_is_paid_in_the_restaurant()
    {
        using var game = Open();
        var pots = game.Get<WhatsCookingManager>();
        game.Run(18);
        Assert.False(pots.IsActive);
        // Otherwise the shop could be opened behind the curtain.
        game.FramePassed = () => Assert.Equal(!game.Get<Occupancy>().Has(Occupant.Pots), game.Get<HUDBlocker>().ShouldHandleInput);
        OpenPot(game, 1);
        Assert.True(pots.IsActive);

        game.Tap("AcceptButton");
        // For the manager the round ends with the choice, but the stars wait for the curtain:
        // there are none after half a second and three once the screen is gone and 3 seconds have
        // passed.
        Assert.False(pots.IsActive);
        game.Run(.5);
        Assert.Equal(0, game.Get<IBank>().Stars);
        game.RunUntil(() => game.Stage.Find("WhatsCooking") is null);
        Assert.True(game.Get<HUDBlocker>().ShouldHandleInput);
        game.Run(3);
        Assert.Equal(3, game.Get<IBank>().Stars);
        Assert.InRange(pots.SaveWhatsCookingData().TimeToWhatsCooking, 50, 210);
        // The pot with index 1 is reported as 2, since the report counts from 1.
        Assert.Equal(
            ["WhatsCooking:PotSelection = 2", "WhatsCooking:ModifierAccept:StarsReward"],
            game.Reports.Events.Select(told => new ToldEvent(told).First).Where(told => told?.StartsWith("WhatsCooking") ?? false));
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void The_chef_speaks_of_the_most_coins_that_a_pot_can_hold_as_soon_as_they_fly()
    {
        // Lowest and highest multiplier are the same, so 150 is sure to be drawn.
        using var game = Open("""{"boilingCoinsData": {"chance": 1, "minMultiplier": 150, "maxMultiplier": 150, "multiplierStep": 30}}""");
        var said = new List<string>();
        var chef = game.Get<CommentaryPopupViewModel>();
        chef.NewModelStream.Subscribe(_ => said.Add(chef.TextToDisplay));
        OpenPot(game, 1);
        game.Tap("AcceptButton");
        game.RunUntil(() => game.Stage.Find("WhatsCooking") is null);
        game.Run(.5);
        Assert.Contains(Assert.Single(said), Enumerable.Range(1, 15).Select(number => Translations.Get($"COMMENTARY/GOOD_MODIFIER_GAIN/RANDOM_{number}")));
        game.Run(3);
        Assert.Single(said);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void What_was_earned_meanwhile_is_told_after_the_reward_has_landed()
    {
        using var game = Open();
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 100);
        game.RunUntil(() => game.Stage.Find("Pots") is not null);
        game.Leave(600);
        OpenPot(game, 1);
        game.Tap("AcceptButton");
        game.RunUntil(() => game.Stage.Find("OfflineInvestmentCollectPopup") is not null);
        // The stars are already in the bank when the popup with the offline earnings appears,
        // which proves the order of the two.
        Assert.Equal(3, game.Get<IBank>().Stars);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>
    /// The player begins with 10 stars; a look into the pots costs 1 and doubling costs 2, both
    /// taken before the game is left. So "revealed" ends with 10 - 1 + 3 = 12, and "thanks" and
    /// "curtain" with 10 - 2 + 6 = 14.
    /// </summary>
    [Theory]
    [InlineData("pots", 10, 13)]
    [InlineData("revealed", 9, 12)]
    [InlineData("bonus", 10, 13)]
    [InlineData("thanks", 8, 14)]
    [InlineData("curtain", 8, 14)]
    public void Whoever_leaves_finds_everything_as_it_was_and_is_paid_once(string stage, double stars, double starsInTheEnd)
    {
        using (var game = Open())
        {
            game.Get<ICreditBank>().AddStars(10);
            game.RunUntil(() => game.Stage.Find("Pots") is not null);
            game.Run(1.5);
            if (stage == "revealed")
                game.Tap("RevealButton");
            if (stage is "bonus" or "thanks" or "curtain")
                OpenPot(game, 0);
            if (stage is "thanks" or "curtain")
            {
                game.Tap("StarsButton");
                game.Run(.5);
            }
            if (stage == "curtain")
            {
                game.Tap("DoubledRewardPopup/CollectButton");
                game.Run(.3);
            }
            game.Stage.Quit();
        }
        using var again = Open();
        var pots = again.Get<WhatsCookingManager>();
        // Even when the reward was collected before the game was left, the round is active again,
        // because the curtain hadn't finished and nothing was paid.
        Assert.Equal((true, stars), (pots.IsActive, again.Get<IBank>().Stars));
        Assert.Equal(stage == "revealed", pots.SaveWhatsCookingData().WhatsCookingProgressData.RevealPurchased);
        // In the later stages the pot is open already and the game returns to the choice or the
        // thanks, so there is nothing to stroke.
        if (stage is "pots" or "revealed")
            OpenPot(again, 2);
        again.Run(1);
        Assert.False(again.Get<HUDBlocker>().ShouldHandleInput);
        again.Tap(stage is "thanks" or "curtain" ? "DoubledRewardPopup/CollectButton" : "AcceptButton");
        again.Run(5);
        Assert.Equal((false, starsInTheEnd), (pots.IsActive, again.Get<IBank>().Stars));
        Assert.True(again.Get<HUDBlocker>().ShouldHandleInput);
        Assert.Empty(again.Reports.Errors);
    }

    /// <summary>What each choice makes of three stars, or of a strike; "stays" when the player may choose again.</summary>
    [Theory]
    [InlineData("accepted", "3 stars", "strike", "ModifierAccept", "ModifierAccept")]
    [InlineData("watched", "6 stars", "nothing", "DoubleWithAd", "SkipWithAd")]
    [InlineData("not watched", "stays", "stays", "DoubleWithAd", "SkipWithAd")]
    [InlineData("paid", "6 stars", "nothing", "DoubleWithStars", "SkipWithStars")]
    [InlineData("too dear", "stays", "stays", "DoubleWithStars", "SkipWithStars")]
    [InlineData("by the ninja", "6 stars", "nothing", "DoubleWithKitchenNinja", "SkipWithKitchenNinja")]
    public void A_reward_is_doubled_and_a_penalty_skipped(string how, string reward, string penalty, string toldOfReward, string toldOfPenalty)
    {
        // The report names the choice and not its success, so "not watched" and "too dear" expect
        // the same names as "watched" and "paid".
        Assert.Equal((reward, toldOfReward + ":StarsReward"), Choose(how, RewardRows.Stars(3)));
        Assert.Equal((penalty, toldOfPenalty + ":InvestmentsIncome"), Choose(how, Strike));
    }

    /// <summary>
    /// Doubling adds as many stars as the pot holds, so it is offered only for a lower price: 3
    /// more for 2 is a gain of 1, 3 for 3 gains nothing, and 1 for 3 would lose 2.
    /// </summary>
    [Theory]
    [InlineData(3, 2, true)]
    [InlineData(3, 3, false)]
    [InlineData(1, 3, false)]
    public void Stars_are_not_sold_for_as_many_stars(int stars, int price, bool isOffered)
    {
        using var game = Open($$$"""{"starsData": {"chance": 1, "minValue": {{{stars}}}, "maxValue": {{{stars}}}, "valueStep": 1}}""", price);
        OpenPot(game, 1);
        Assert.Equal(isOffered, game.Stage.Find("StarsButton") is not null);
        Assert.NotNull(game.Stage.Find("FreeButton"));
    }

    /// <summary>Which choices there are for a reward, by how many investments the player owns.</summary>
    [Theory]
    [InlineData("investmentIncomeData", 0, "KitchenNinja Accept")]
    [InlineData("investmentIncomeData", 1, "Free Stars KitchenNinja Accept")]
    [InlineData("boilingCoinsData", 0, "Free Stars KitchenNinja Accept")]
    public void Twice_nothing_is_not_for_sale(string kind, int investments, string choices)
    {
        using var game = Open($$$"""{"{{{kind}}}": {"chance": 1, "minDuration": 60, "maxDuration": 60, "minMultiplier": 60, "maxMultiplier": 60} }""");
        // Without investments an income boost has nothing to multiply, so its Free and Stars
        // buttons are missing. Boiling coins keep both even then.
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, investments);
        OpenPot(game, 1);
        Assert.Equal(choices, string.Join(' ', new[] { "Free", "Stars", "KitchenNinja", "Accept" }.Where(choice => game.Stage.Find(choice + "Button") is not null)));
    }

    [Fact]
    public void A_pot_names_its_coins_with_all_bonuses_and_its_ninja_when_he_arrives_after_a_restart()
    {
        const int SharpKnife = 517;
        const string Coins = """{"boilingCoinsData": {"chance": 1, "minMultiplier": 120, "maxMultiplier": 120}}""";
        using (var game = Open(Coins))
        {
            game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 100);
            game.Get<ICKGManager>().FindCkgById(SharpKnife)!.SetUnlocked();
            OpenPot(game, 0);
            Assert.Contains(Named(game), game.Texts);
            game.Tap("KitchenNinjaButton");
            game.Run(1);
            game.Tap("BuyKitchenNinjaPopup/AcceptButton");
            game.RunUntil(() => game.Stage.Find("Buy") is not null);
            game.Run(.5);
            game.Tap("Buy");
            game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
            game.Stage.Quit();
        }
        using var again = Open(Coins);
        again.RunUntil(() => again.Get<PiniataPopupViewModel>().IsActive);
        Assert.Contains(Named(again), again.Texts);
        // The button doesn't change to DOUBLE until the popup that brings the ninja is hidden.
        Assert.StartsWith("ALWAYS", again.TextOf("KitchenNinjaButton"));
        again.Get<PiniataPopupViewModel>().HidePopup();
        again.Run(1);
        Assert.StartsWith("DOUBLE", again.TextOf("KitchenNinjaButton"));
        Assert.Empty(again.Reports.Errors);

        // Built from the income at the time of the call, so the bonus of the unlocked item is in
        // the expected text. The 120 is the multiplier that both games draw.
        static string Named(TestGame game) => "120 seconds: " + InlineButtonRewardDescription.GetInlineTagForModifier(
            ModifierType.BoilingCoins, 120 * game.Get<IInvestmentsDataSource>().RealOnlineInvestmentsIncome);
    }

    [Fact]
    public void A_paid_boost_of_the_blender_stands_still_behind_the_curtain()
    {
        using var game = Open();
        var power = game.Get<IKitchenUpsManager>().KitchenUps.OfType<PowerBlender>().Single();
        power.ActivateKitchenUp();
        game.RunUntil(() => game.Get<Occupancy>().Has(Occupant.Pots));
        // Read when the pots already hold the screen. The time must be the same when they leave,
        // and then run down by 2 in 2 seconds.
        var left = power.TimeLeft;
        OpenPot(game, 1);
        game.Tap("AcceptButton");
        game.RunUntil(() => !game.Get<Occupancy>().Has(Occupant.Pots));
        Assert.Equal(left, power.TimeLeft, .1f);
        game.Run(2);
        Assert.Equal(left - 2, power.TimeLeft, .2f);
    }

    /// <summary>
    /// Makes one choice on the view models and returns what came of it, with the reported name. All
    /// three pots hold the same modifier, so it doesn't matter which is open. The ninja is set in
    /// the loaded data, and the stars at the opening decide whether the price of 2 can be paid.
    /// </summary>
    private static (string Outcome, string Told) Choose(string how, ModifierSaveLoadData drawn)
    {
        using var restaurant = new TestRestaurant(replace: bind => bind.Instance(new WhatsCookingData { doubleSkipCostInStars = 2, bonusMultiplier = 2 })) { HasPots = true };
        var pots = restaurant.Get<WhatsCookingManager>();
        pots.LoadWhatsCookingData(new(new([drawn, drawn, drawn], false, 0, false, false), 0, how == "by the ninja"));
        restaurant.Open(stars: how == "too dear" ? 1 : 2);
        var (game, bonus, before) = (restaurant.Get<WhatsCookingViewModel>(), restaurant.Get<WhatsCookingBonusViewModel>(), restaurant.Bank.Stars);
        bonus.Choose(how switch
        {
            "accepted" => WhatsCookingChoice.Accept,
            "paid" or "too dear" => WhatsCookingChoice.Stars,
            "by the ninja" => WhatsCookingChoice.KitchenNinja,
            _ => WhatsCookingChoice.Free,
        });
        // The Free choice waits for its advert here. The two choices made meanwhile must be
        // ignored, or Single below would find more than one report.
        if (restaurant.Advert is { } advert)
        {
            // One payment at a time.
            bonus.Choose(WhatsCookingChoice.Stars);
            bonus.Choose(WhatsCookingChoice.Accept);
            advert.ChangeTransactionState(how == "watched" ? new TransactionToClaimState() : new TransactionToFailState(TransactionFailReason.PurchaseFail));
            Assert.Equal(how == "not watched", restaurant.Get<AdUnavailablePopupViewModel>().IsActive);
        }
        // Whoever paid with stars isn't thanked for watching.
        var thanks = restaurant.Get<DoubledRewardPopupViewModel>();
        Assert.Equal(thanks.IsActive && how == "watched", thanks.ShowingAfterVideo);
        restaurant.Popups.CloseAllActivePopups(null);
        // With the price taken off the earlier balance, the difference at the end is the reward
        // alone: 2 stars become 0, then 6, and 6 are won.
        if (how == "paid")
            before -= 2;
        var told = restaurant.Reports.Events.OfType<WhatsCookingChoiceAnalyticsEvent>().Single().EventName["WhatsCooking:".Length..];
        if (pots.IsActive)
            return ("stays", told);

        // Nothing is paid before the restaurant is back, and nothing that comes later changes it.
        bonus.Choose(WhatsCookingChoice.Stars);
        Assert.Equal(before, restaurant.Bank.Stars);
        // The end of the curtain is signalled by hand, first covered and then over, and only after
        // that is the reward expected.
        game.Appear.CoveredWholeScreen();
        game.Appear.NotifyAnimationOver();
        restaurant.Run(3);
        var won = restaurant.Bank.Stars - before;
        Assert.Empty(restaurant.Reports.Errors);
        return (won > 0 ? $"{won} stars" : restaurant.Modifiers.IsPeriodicalModifierActive ? "strike" : "nothing", told);
    }

    /// <summary>Nothing draws penalties today, but the game knows what to do with them.</summary>
    [Fact]
    public void A_lost_share_of_the_coins_rains_off_the_balance()
    {
        using var game = TestGame.New(device);
        game.Get<IBank>().AddReportedCoins(100, "test");
        // The value is the share that is lost: .25 of 100 coins takes 25 and leaves 75.
        var loss = new ModifierSaveLoadData("", "", "", "ModifiersIcons/icon_lose_coins", .25, 1, ModifierType.BankStatement, IsNegative: true);
        game.Get<IModifiersManager>().AddModifier(game.Get<IModifiersFactory>().CreateModifier(loss)!, InGameEvent.WhatsCooking, startModifierInManager: false);
        game.Run(.3);
        Assert.Equal(75, game.Get<IBank>().Coins);
        Assert.Contains("-25", game.Texts);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void The_curtain_falls_every_two_or_three_minutes_and_never_stays_away()
    {
        using var restaurant = new TestRestaurant { HasPots = true };
        restaurant.Open();
        var (game, rounds) = (restaurant.Get<WhatsCookingViewModel>(), 0);
        for (var hour = 0; hour < 4; hour++)
        {
            for (var second = 0; second < 3600; second++)
            {
                restaurant.Run(1, .2);
                if (!restaurant.Get<WhatsCookingManager>().IsActive)
                    continue;
                rounds++;
                // Plays a whole round by hand without letting time pass: the curtain covers the
                // screen, a pot is picked, steam covers the change to the bonus, the reward is
                // accepted and the curtain covers the way back. So the rounds counted depend only
                // on the waits between them.
                game.Appear.CoveredWholeScreen();
                game.Appear.NotifyAnimationOver();
                game.Pots.SelectPot(rounds % 3);
                game.Steam.DidCoverWholeScreen();
                game.Bonus.Choose(WhatsCookingChoice.Accept);
                game.Appear.CoveredWholeScreen();
                game.Appear.NotifyAnimationOver();
            }
        }
        // 162 seconds from one to the next.
        Assert.InRange(rounds, 78, 102);
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Theory]
    [InlineData("italy", "espresso machine")]
    [InlineData("usa", "kernel")]
    [InlineData("china", "bike")]
    public void Every_reward_has_a_story_about_what_the_player_owns(string country, string first)
    {
        using var restaurant = new TestRestaurant(new() { start_country = country });
        restaurant.Open();
        var stories = restaurant.Get<IWhatsCookingStoryMapper>();
        Assert.Equal(3, Tell(RewardRows.BoilingCoins(30)).Count);
        Assert.Equal(6, Tell(RewardRows.Stars(1)).Count);
        Assert.Equal(6, Tell(RewardRows.CutValue(10, MultiplicationSource.WhatsCooking)).Count);
        // Owning three investments leaves the number of coin stories at three, but now one of them
        // names something the player owns. Once all are owned there are as many stories as
        // investments.
        for (var id = 0; id < 3; id++)
            restaurant.Investments.ChangeInvestmentOnlineCount(id, 1);
        Assert.Equal(3, Tell(RewardRows.BoilingCoins(30)).Count);
        Assert.Contains(Tell(RewardRows.BoilingCoins(30)), story => story.Contains(first));
        var all = restaurant.Investments.InvestmentsCount;
        // Unlike the coins, income has stories for all investments even while only three are
        // owned.
        Assert.Equal(all, Tell(RewardRows.InvestmentsIncome(60, MultiplicationSource.WhatsCooking)).Count);
        Assert.Equal(all, Tell(Strike).Count);
        for (var id = 3; id < all; id++)
        {
            restaurant.Investments.ChangeInvestmentOnlineCount(id, 1);
            Assert.Single(Tell(new("", "", "", "", 1, 1, ModifierType.InvestmentLoss, IsNegative: true)));
        }
        Assert.Equal(all, Tell(RewardRows.BoilingCoins(30)).Count);
        Assert.Empty(restaurant.Reports.Errors);

        // The set keeps each story once, so Count is the number of different ones. With far fewer
        // than 400 calls a story could be missed and the exact counts would fail.
        HashSet<string> Tell(ModifierSaveLoadData data) =>
            [.. Enumerable.Range(0, 400).Select(_ => stories.StoryForModifier(restaurant.ModifiersFactory.CreateModifier(data)!))];
    }
}
