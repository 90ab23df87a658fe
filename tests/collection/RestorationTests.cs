/*
 * Checks what a restoration takes away and what it leaves, both when the player starts over and
 * when he pays with stars and keeps everything. Most tests tap through a whole game on a fake
 * device; the last one drives the view models in a test restaurant. AssertRestored holds the state
 * expected after a number of restarts from the beginning, and is asked both in the game that
 * restored and in a new one on the same device, so it covers saving too.
 */
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Collection;

public sealed class RestorationTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void Three_restorations_with_a_restart_after_each_leave_exactly_what_stays()
    {
        // The device is kept from round to round, so the bonus grows while coins, investments and
        // levels have to be built up anew.
        for (var restorations = 1; restorations <= 3; restorations++)
        {
            using (var game = TestGame.New(device, Country.italy))
            {
                game.Get<ICreditBank>().EnsureCoins(1e6);
                // These seven stars have to outlast each round, unlike the million coins.
                game.Get<ICreditBank>().EnsureStars(7);
                game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(2, 5);
                while (!game.Get<ICheferyManager>().CheferyLevelMaxed)
                    game.Get<ICheferyManager>().UpgradeCheferyLevel();
                // Clears away what the many upgrades have opened, so that the restoration's own
                // popup can be reached.
                game.Get<IPopupsManager>().CloseAllActivePopups(null);
                game.Run(1);
                // The coin of the last chop would buy most of the next restaurant.
                game.TapWorld(new(0, 0));
                game.Get<RestoreWithCheferyLevelPopupViewModel>().OpenPopup();
                game.Run(.3);
                game.Tap("RestoreWithCheferyLevelPopup/RestoreButton");
                game.Run(1);
                // Each round adds 20 percent: the texts show 20%, then 40%, then 60%.
                Assert.Contains($"{restorations * 20}%", game.Texts);
                AssertRestored(game, restorations);
                // Saved by itself, and nothing else is done before the power goes.
                game.Run(1);
            }
            using var again = TestGame.New(device);
            AssertRestored(again, restorations);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_starts_over_is_told_what_becomes_of_the_offline_levels_and_the_mission(bool areKept)
    {
        using var game = TestGame.New(device);
        if (areKept)
            game.Get<IInvestmentsDataSource>().EnableConstantOfflineInvestments();
        foreach (var question in (BasePopupViewModel[])[game.Get<RestoreWithCheferyLevelPopupViewModel>(), game.Get<ResetCountryPopupViewModel>()])
        {
            question.OpenPopup();
            // Checked both ways: the sentence has to be there when the levels are kept and absent
            // when they aren't.
            Assert.Equal(areKept, game.Texts.Contains("above 5, they rest until chefery level 75", StringComparison.Ordinal));
            Assert.Contains("unfinished mission", game.Texts);
            question.HidePopup();
            game.Run(1);
        }
    }

    [Fact]
    public void Achievements_wait_until_the_restoration_was_celebrated()
    {
        using var game = TestGame.New(device, Country.italy);
        // Whoever restores has been told long ago what the levels bring.
        game.Get<TravelAgency>().UnlockTraveling();
        game.Get<ICKGManager>().FindCkgById(415)!.SetAvailable(true);
        game.Run(1);
        game.ClosePopups();
        game.Run(1);
        game.Get<IRestorationManager>().Restore(startOver: true);
        game.Run(.2);
        game.Get<YouHaveRestoredPopupViewModel>().OpenPopup(hasStartedOver: true);
        game.Run(6);
        // Even six seconds under the open popup bring no achievement; it appears after YAY and
        // LATER have been tapped.
        Assert.Null(game.Stage.Find("AchievementUnlockedPopup"));
        game.Tap("YouHaveRestoredPopup/YayButton");
        game.Run(1);
        game.TapText("LATER");
        game.Run(1);
        Assert.NotNull(game.Stage.Find("AchievementUnlockedPopup"));

        // It stands far down the list, and the tab leads to it.
        Assert.Equal("1", game.TextOf("AchievementsTabBarItem/Icon"));
        game.Tap("AchievementsTabBarItem/Button");
        game.Run(1);
        game.TapText("COLLECT");
        game.Run(.1);
        // After collecting, the count disappears altogether instead of showing 0, so the icon has
        // no label left.
        Assert.Null(game.Find("AchievementsTabBarItem/Icon").GetInChildren<Label>());
    }

    private static void AssertRestored(TestGame game, int restorations)
    {
        var restoration = game.Get<IRestorationManager>();
        Assert.Equal(restorations, restoration.RestorationsTotalCount);
        // The bonuses add up and don't compound: three restorations give .6 and a cut multiplier
        // of 1.6, not 1.2 * 1.2 * 1.2 = 1.728.
        Assert.Equal(restorations * .2, restoration.CurrentRestorationBonus, 9);
        Assert.Equal(1 + restorations * .2, game.Get<IMultiplicationManager>().CutValueMultiplier.FactorWithConstantMultipliers, 6);
        Assert.Equal(1, game.Get<ICheferyManager>().CheferyLevel);
        Assert.Equal(0, game.Get<IInvestmentsDataSource>().BoughtInvestmentsCount);
        // A few coins may have come in since, but nothing near what was there before.
        Assert.InRange(game.Get<IBank>().Coins, 0, 100);
        Assert.Equal(7, game.Get<IBank>().Stars);
        // The achievement's own count must survive each restoration, or it would fall behind the
        // total.
        Assert.Equal(restorations, game.Get<AchievementManager>().Find(242)!.CurrentValue);
        Assert.Equal(4, game.Get<MissionsManager>().AvailableMissionSkips);
    }

    [Fact]
    public void Paid_with_stars_everything_stays()
    {
        using var restaurant = new TestRestaurant();
        restaurant.Open(coins: 500, stars: 200);
        var restoration = restaurant.Get<RestorationManager>();
        var offer = restaurant.Get<RestoreWithStarsPopupViewModel>();
        restaurant.Chefery.UpgradeCheferyLevel();
        offer.OpenPopup();
        offer.CreateViewModelForAcceptButton().OnTap();
        // The restoration takes 150 of the 200 stars, while the 500 coins and chefery level 2 stay
        // as they were.
        Assert.Equal((1, 50, 500, 2), (restoration.RestorationsTotalCount, restaurant.Bank.Stars, restaurant.Bank.Coins, restaurant.Chefery.CheferyLevel));
        Assert.True(restaurant.Get<YouHaveRestoredPopupViewModel>() is { IsActive: true, HasStartedOver: false });
        Assert.False(offer.IsActive);
        offer.OpenPopup();
        Assert.Contains("from 20% to 40%", offer.Description);
        // The 50 stars left don't cover a second restoration, so the count and the balance must
        // not move.
        offer.CreateViewModelForAcceptButton().OnTap();
        // Whoever lacks stars comes back to it.
        Assert.Equal((1, 50, true), (restoration.RestorationsTotalCount, restaurant.Bank.Stars, offer.IsActive));
        // One event for two attempts: the one that couldn't be paid isn't reported.
        Assert.Equal(
            ["GameLoop:Restoration:WithStars:italy:1"], restaurant.Reports.Events.OfType<GameLoopRestorationAnalyticsEvent>().Select(told => told.EventName));
    }
}
