/*
 * Draws rewards for cloches, calls, pots and the microwave thousands of times and compares their
 * shares with the rules. A test fills rules, pots, microwave or tutorial first; the first use of
 * Restaurant then builds the container around these same objects. Cloche and Spin make the
 * requests, Draw asks the builder for one reward, and Shares turns many draws into one line of
 * text to compare.
 */
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Events;

public sealed class RewardsTests : IDisposable
{
    /// <summary>
    /// Enough for Shares to round reliably: a share of 50% strays by about 0.8 points (one standard
    /// deviation), while rounding forgives 2.5.
    /// </summary>
    private const int Draws = 4000;
    private readonly Rules rules = new();
    private readonly WhatsCookingData pots = new();
    private readonly MicrowaveData microwave = new();
    private readonly Beginner tutorial = new();
    private TestRestaurant? opened;

    /// <summary>It reads the rules as it opens.</summary>
    private TestRestaurant Restaurant => opened ??= new(replace: bind =>
    {
        bind.Instance(rules);
        bind.Instance(pots);
        bind.Instance(microwave);
        bind.Instance<ITutorialStateInfo>(tutorial);
    });

    /// <summary>
    /// Goes by the field, as the property would build a restaurant only to dispose of it.
    /// </summary>
    public void Dispose() => opened?.Dispose();

    /// <summary>
    /// Nothing left, or less than nothing, also sets the flag that the day's limit is reached.
    /// </summary>
    private static RewardsBuilderStrategyData Cloche(int starsLeft) => new ServingPlatterRewardsBuilderStrategyData(InGameEvent.ServingPlatter, starsLeft <= 0, starsLeft);

    private static RewardsBuilderStrategyData Spin(MicrowaveSpinType type) => new MicrowaveRewardsBuilderStrategyData(InGameEvent.Microwave, type);

    private Modifier Draw(RewardsBuilderStrategyData request) => Restaurant.Get<IModifiersBuilder>().GetRandomModifierForEvent(request);

    /// <summary>The rewards by name, each with its share of many draws.</summary>
    private string Shares(RewardsBuilderStrategyData request) => string.Join(", ",
        from reward in Enumerable.Range(0, Draws).Select(_ => Draw(request))
        group reward by (reward.ModifierType, reward.Value, reward.Duration) into same
        orderby same.Key
        select $"{same.Key.ModifierType} {same.Key.Value}{(same.Key.Duration > 0 ? $" for {same.Key.Duration}" : "")}: {Math.Round(20d * same.Count() / Draws) * 5}%");

    [Theory]
    [InlineData(12, "BoilingCoins 30: 20%, InvestmentsIncome 18 for 60: 5%, StarsReward 1: 25%, StarsReward 3: 50%")]
    [InlineData(3, "BoilingCoins 30: 20%, InvestmentsIncome 18 for 60: 5%, StarsReward 1: 25%, StarsReward 3: 50%")]
    [InlineData(2, "BoilingCoins 30: 40%, InvestmentsIncome 18 for 60: 10%, StarsReward 1: 50%")]
    [InlineData(0, "BoilingCoins 30: 80%, InvestmentsIncome 18 for 60: 20%")]
    [InlineData(-1, "BoilingCoins 30: 80%, InvestmentsIncome 18 for 60: 20%")]
    public void Cloches_hide_what_the_rules_say_and_no_more_stars_than_the_day_has_left(int starsLeft, string shares)
    {
        // The chances are weights that add up to 200: 50 gives 25%, 40 gives 20%, 100 gives 50%
        // and 10 gives 5%. With two stars left the three-star entry drops out and the rest share
        // 100; with none, 40 and 10 share 50. The 60 of InvestmentsIncome comes out as its
        // duration, beside a value of 18.
        rules.clocheRewards =
        [
            new() { rewardType = "StarsReward", value = 1, chance = 50 },
            new() { rewardType = "BoilingCoins", value = 30, chance = 40 },
            new() { rewardType = "StarsReward", value = 3, chance = 100 },
            new() { rewardType = "InvestmentsIncome", value = 60, chance = 10 },
        ];
        Assert.Equal(shares, Shares(Cloche(starsLeft)));
    }

    [Fact]
    public void Rules_that_make_no_sense_are_reported_and_there_is_still_something_to_win()
    {
        // Only the fourth entry can be used: two types are unsupported, one chance is negative,
        // one value is negative and one is zero.
        rules.clocheRewards =
        [
            new() { rewardType = "Puzzle", value = 1, chance = 1 }, new() { rewardType = "Moon", value = 1, chance = 1 },
            new() { rewardType = "CutValue", value = 5, chance = -1 }, new() { rewardType = "StarsReward", value = 1, chance = 1 },
            new() { rewardType = "StarsReward", value = -1, chance = 1 }, new() { rewardType = "InvestmentsIncome", value = 0, chance = 1 },
        ];
        // A step of zero would never reach the end, and the next line asks for about 1e18 steps,
        // more than could ever be listed.
        pots.modifiersData.starsData = new() { chance = 1, minValue = 1, maxValue = 3, valueStep = 0 };
        pots.modifiersData.boilingCoinsData = new() { chance = 1, minMultiplier = 1, maxMultiplier = 1e9, multiplierStep = 1e-9 };
        pots.modifiersData.cutValueData = new() { chance = 1, multiplier = 1e16 };
        // Otherwise the pots would give the beginners' stars and never look at these values.
        tutorial.IsTutorialCompleted = true;

        // The one usable entry takes the whole share, however small its chance was.
        Assert.Equal("StarsReward 1: 100%", Shares(Cloche(1)));
        // When no entry is left, 30 seconds of boiling coins are given. Cloche(0) gets there
        // because its last usable entry is a star, which the day has no room for.
        foreach (var request in new[] { Cloche(0), new(InGameEvent.WhatsCooking), Spin(MicrowaveSpinType.Gilded) })
            Assert.Equal("BoilingCoins 30: 100%", Shares(request));
        // Five odd cloche entries and three odd pot values make eight. Thousands of draws don't
        // raise the number, so a wrong rule is told once and not at every draw.
        Assert.Equal(8, Restaurant.Reports.Errors.Count);
        Assert.Contains("Reward left out: Modifier Puzzle is not supported", Restaurant.Reports.Errors);
    }

    [Fact]
    public void Every_draw_makes_a_reward_of_its_own()
    {
        rules.clocheRewards = [new() { rewardType = "CutValue", value = 5, chance = 1 }];
        Restaurant.Open();
        // The first reward is given a bonus and used up. Were it handed out again, the second
        // would show 15 instead of 5, or have no time left.
        var first = Draw(Cloche(0));
        first.SetBonusMultiplier(3);
        first.StartUsingModifier();
        first.EndUsingModifier();
        var second = Draw(Cloche(0));
        Assert.Equal((5, 20, "Chops earn x5 for 20 seconds"), (second.ValueWithBonus, second.TimeLeft, second.Description));
    }

    /// <summary>
    /// Shares are rounded to steps of 5%, so the 0% of two stars means that they were drawn, but in
    /// fewer than 2.5% of the cases.
    /// </summary>
    [Fact]
    public void Callers_offer_mostly_coins() =>
        Assert.Equal("BoilingCoins 180: 75%, CutValue 50 for 20: 20%, StarsReward 1: 5%, StarsReward 2: 0%", Shares(new(InGameEvent.Phone)));

    [Fact]
    public void Pots_hold_stars_for_beginners_and_then_what_the_rules_spread_over_their_values()
    {
        // The chances add up to 20, so coins get 40% and the others 20% each, split evenly over
        // their steps. Coins step through 1.5, 2, 2.5 and 3 at 10% each; fractions are cut off, so
        // 2 and 2.5 together make 20%. The income's multiplier of 5 and the chops' duration of 5
        // don't come through: the results have 18 and 20.
        pots.modifiersData = new()
        {
            boilingCoinsData = new() { chance = 8, minMultiplier = 1.5, maxMultiplier = 3, multiplierStep = .5 },
            investmentIncomeData = new() { chance = 4, multiplier = 5, minDuration = 60, maxDuration = 120, durationStep = 60 },
            starsData = new() { chance = 4, minValue = 1, maxValue = 2, valueStep = 1 },
            cutValueData = new() { chance = 4, multiplier = 10, duration = 5 },
        };
        RewardsBuilderStrategyData request = new(InGameEvent.WhatsCooking);
        Assert.Equal("StarsReward 3: 100%", Shares(request));
        // Changed while the restaurant is in use, so the builder has to ask for the state at each
        // draw and not keep it.
        tutorial.IsTutorialCompleted = true;
        Assert.Equal(
            "BoilingCoins 1: 10%, BoilingCoins 2: 20%, BoilingCoins 3: 10%, CutValue 10 for 20: 20%, "
            + "InvestmentsIncome 18 for 60: 10%, InvestmentsIncome 18 for 120: 10%, StarsReward 1: 10%, StarsReward 2: 10%", Shares(request));
    }

    [Theory]
    [InlineData(MicrowaveSpinType.Free, "CutValue 20 for 20: 20%, StarsReward 2: 80%")]
    [InlineData(MicrowaveSpinType.Chef, "CutValue 20 for 20: 20%, StarsReward 2: 80%")]
    [InlineData(MicrowaveSpinType.Gilded, "StarsReward 30: 80%, StarsReward 50: 20%")]
    public void The_microwave_pays_by_its_odds_and_stars_for_money(MicrowaveSpinType spin, string shares)
    {
        // Odds go by position: the first reward of a spin gets 80%, the second 20%.
        microwave.Odds = [.8f, .2f];
        // 2.9 stars are cut to 2. The Chef spin is expected to give what Free lists, not its own
        // single star. Gilded spins pay stars even where the entry says BoilingCoins, so its 50
        // becomes 50 stars.
        microwave.SpinsData =
        [
            new() { SpinType = "Free", RewardsData = [new() { RewardType = "StarsReward", Value = 2.9f }, new() { RewardType = "CutValue", Value = 20 }] },
            new() { SpinType = "Chef", RewardsData = [new() { RewardType = "StarsReward", Value = 1 }] },
            new() { SpinType = "Gilded", RewardsData = [new() { RewardType = "StarsReward", Value = 30 }, new() { RewardType = "BoilingCoins", Value = 50 }] },
        ];
        Assert.Equal(shares, Shares(Spin(spin)));
    }

    /// <summary>
    /// Starts as not completed, the default of a bool, until a test sets it.
    /// </summary>
    private sealed class Beginner : ITutorialStateInfo
    {
        public bool IsTutorialCompleted { get; set; }
    }
}
