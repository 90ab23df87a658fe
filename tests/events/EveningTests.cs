using System.Reactive.Linq;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

/// <summary>Everything that happens in a restaurant, at once.</summary>
public sealed class EveningTests
{
    private const int MinutesBetweenFreeSpins = 240;
    private const int FewestSecondsOfIncome = 30;

    [Theory]
    [InlineData(25)]
    [InlineData(24 * 60, Explicit = true)]
    public void Whoever_takes_all_that_comes_never_waits_for_more(int minutes)
    {
        using var game = TestGame.Unstarted();
        (game.HasPots, game.Frame) = (true, .05);
        game.Open();
        game.RunUntil(() => game.IsReady);
        while (game.Get<ICheferyManager>().CheferyLevel < 6)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        var regular = new Regular(game) { TapsPerSecond = 1 };
        var (stars, coins) = (0d, 0d);
        game.Get<IModifiersManager>().ModifierAddStream.Subscribe(added =>
        {
            if (added.ModifierType == ModifierType.StarsReward)
                stars += added.ValueWithBonus;
            // Each is announced again in thirty parts, as its coins land.
            else if (added.ModifierType == ModifierType.BoilingCoins && added.Value >= FewestSecondsOfIncome)
                coins += added.ValueWithBonus;
        });
        var start = game.Stage.Time.Now;
        while (game.Stage.Time.Now < start + minutes * 60)
            regular.PlayOn();

        // Nobody still has the restaurant once all is over.
        game.Run(60);
        Assert.False(game.Get<Occupancy>().Has(Occupant.Undisturbed & ~Occupant.Pots | Occupant.Breakfast));
        Assert.Empty(game.Reports.Errors);
        AssertAbout(25, 100, Count("Cloche:Open"));
        AssertAbout(8, 20, Count("Phone:RewardClaim"));
        AssertAbout(8, 45, Count("SpecialOrder:italy:Dish1:Finish") + Count("SpecialOrder:italy:Dish2:Finish"));
        AssertAbout(3, 12, Count("WhatsCooking:ModifierAccept"));
        Assert.Equal(1 + (minutes - 1) / MinutesBetweenFreeSpins, Count("Microwave:Spin"));
        var achievements = game.Get<AchievementManager>();
        Assert.Equal(Count("Cloche:Open"), achievements.Find(12)!.CurrentValue);
        Assert.Equal(Count("Microwave:Spin"), achievements.Find(254)!.CurrentValue);
        Assert.Equal(stars, game.Get<IBank>().Stars);
        Assert.Equal(1, Told(nameof(ModifierType.BoilingCoins)) / coins, 1e-9);
        Assert.Equal(1, Told(nameof(ModifierType.ChangeCoins)) / Told(AnalyticsTags.SpecialOrderReward), 1e-9);

        void AssertAbout(double fewest, double most, int came) => Assert.InRange(came, fewest * minutes / 25, most * minutes / 25);

        double Told(string income) => game.Reports.Resources.Where(told => told.ItemId == income).Sum(told => told.Amount);

        int Count(string happened) => game.Reports.Events.OfType<DesignAnalyticsEvent>().Count(told => told.EventName.StartsWith(happened));
    }
}
