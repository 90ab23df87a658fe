/*
 * Checks that coins and stars still flying to the balance are paid exactly once when something
 * interrupts the flight: quitting, saving, losing focus, restoring, resetting or travelling. The
 * tests set payments flying, interrupt them and compare the balance. Most then call StartAgain,
 * which replaces the game by a new one on the same device, so that the balance read afterwards is
 * the saved one.
 */
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition;

/// <summary>What flies to a balance is the player's, once, whatever happens before it lands.</summary>
public sealed class FlyingPaymentsTests : IDisposable
{
    private readonly FakeDevice device = new();
    private TestGame game;

    public FlyingPaymentsTests() => game = TestGame.New(device);

    public void Dispose()
    {
        game.Dispose();
        device.Dispose();
    }

    /// <summary>
    /// The country belongs to the comparison because coins are kept for each restaurant, while
    /// stars go along.
    /// </summary>
    private (Country Country, double Coins, double Stars) Balance =>
        (game.Get<ITravelAgency>().CurrentCountry, game.Get<IBank>().Coins, game.Get<IBank>().Stars);

    [Theory]
    [InlineData("quit")]
    [InlineData("save")]
    [InlineData("look away")]
    public void Quick_chops_are_paid_before_they_land(string what)
    {
        // Who fails when a coin lands keeps no other from landing.
        var faults = 0;
        game.Stage.FaultHandler = (_, _) => faults++;
        for (var chop = 0; chop < 20; chop++)
        {
            // An extra coin whose landing only throws. It accounts for the single fault expected
            // below, and the 20 chops must still bring 20 coins.
            if (chop == 15)
                game.Get<Chef>().Owner.Require<IChopCoinsSpawner>().SpawnCoin(1, () => throw new InvalidOperationException());
            game.TapWorld(new(0, 0));
            game.Run(.02);
        }
        // Some coins have landed and others are still in the air, so the interruption has
        // something left to pay.
        Assert.InRange(game.Get<IBank>().Coins, 1, 19);
        if (what == "quit")
            game.Stage.Quit();
        else if (what == "look away")
            game.Stage.SetFocus(false);
        else
            Assert.True(game.Get<IGameSaving>().Save());
        // No frame has run since, so it was the interruption itself that paid the rest.
        Assert.Equal((1, 20), (faults, game.Get<IBank>().Coins));
        StartAgain();
        Assert.Equal(20, game.Get<IBank>().Coins);
    }

    [Theory]
    [InlineData("a save", 30)]
    [InlineData("a restoration", 0)]
    [InlineData("a new beginning", 0)]
    public void A_reward_that_flies_is_paid_once_and_to_the_restaurant_that_earned_it(string what, double coins)
    {
        LetRewardsFly();
        if (what == "a save")
            Assert.True(game.Get<IGameSaving>().Save());
        else if (what == "a restoration")
            game.Get<IRestorationManager>().Restore(startOver: true);
        else
            game.Get<IProgressReset>().ResetProgress();
        game.Run(.04);
        // The five stars survive all three cases; the 30 coins survive only the save, since the
        // other two start the restaurant over.
        Assert.Equal((Country.italy, coins, 5), Balance);
        // Long enough for everything to land, which must not pay a second time.
        game.Run(2);
        Assert.Equal((Country.italy, coins, 5), Balance);
        StartAgain();
        Assert.Equal((Country.italy, coins, 5), Balance);
    }

    [Fact]
    public void A_reward_does_not_fly_along_to_another_country()
    {
        Fly(to: 1, LetRewardsFly);
        Assert.Equal((Country.usa, 0, 5), Balance);
        Fly(to: 0, () => { });
        // The coins were paid to Italy, where they were earned, and are found there on return.
        Assert.Equal((Country.italy, 30, 5), Balance);

        void Fly(int to, Action before)
        {
            var popup = game.Get<TravelPopupViewModel>();
            popup.OpenPopup();
            // Runs with the popup already open, so that the rewards are still flying when the
            // country is tapped.
            before();
            popup.CreateViewModelsForCountryViews()[to].CountrySelectionButtonViewModel.OnTap();
            // Waits for the travel scene to appear before waiting for it to go; the second wait
            // alone could end before the journey began.
            game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is not null);
            game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is null);
        }
    }

    /// <summary>As a call and an order pay them.</summary>
    private void LetRewardsFly()
    {
        var rewards = game.Get<IModifiersFactory>();
        game.Get<IModifiersManager>().AddModifier(
            rewards.CreateModifier(new("", "", "", "", 5, 1, ModifierType.StarsReward, IsNegative: false))!, InGameEvent.Phone, startModifierInManager: false);
        game.Get<IModifiersManager>().AddModifier(rewards.CreateCoinsChangeModifier(30), InGameEvent.SpecialOrder, startModifierInManager: false);
        game.Run(.3);
        // Makes sure that nothing has landed yet, or the tests would interrupt no flight.
        Assert.Equal((Country.italy, 0, 0), Balance);
    }

    /// <summary>Nothing more is saved before.</summary>
    private void StartAgain()
    {
        // Disposed before its successor is made, because both use the same device.
        game.Dispose();
        game = TestGame.New(device);
    }
}
