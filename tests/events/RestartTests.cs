/*
 * Ends a game in the middle of an event and starts another on the same FakeDevice, to see what
 * survives. Await waits for the event and Play carries it to the wanted step; then the game is
 * either quit or saved and played on. The second game must show neither the event nor a popup,
 * bring the next event in time, and hold the old balance plus the tip of a cooked order.
 */
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Events;

/// <summary>What the restaurant does about an event that was under way when the game ended.</summary>
public sealed class RestartTests
{
    private const double Frame = .1;

    /// <summary>The longest waits are those of the rules, and a second to appear.</summary>
    [Theory]
    [InlineData("ServingPlatter", "shown", 16)]
    [InlineData("ServingPlatter", "knocked off", 16)]
    [InlineData("Telephone", "shown", 101)]
    [InlineData("Telephone", "answered", 101)]
    [InlineData("Telephone", "advert watched", 101)]
    [InlineData("Telephone", "reward seen", 101)]
    [InlineData("SpecialOrder", "shown", 46)]
    [InlineData("SpecialOrder", "begun", 46)]
    [InlineData("SpecialOrder", "cooked", 46)]
    public void What_was_under_way_is_gone_and_pays_nothing_but_an_offered_tip_and_the_next_one_comes(string what, string step, double longestWait)
    {
        // Declared outside the loop, since it carries the saved state from game to game. The
        // killed pass therefore starts from what the quit pass left.
        using var device = new FakeDevice();
        foreach (var isKilled in new[] { false, true })
        {
            (double Coins, double Stars) before;
            double tip;
            using (var game = TestGame.New(device))
            {
                while (game.Get<ICheferyManager>().CheferyLevel < 4)
                    game.Get<ICheferyManager>().UpgradeCheferyLevel();
                game.Run(1);
                game.Get<IPopupsManager>().CloseAllActivePopups(null);
                Await(game, what, longestWait);
                Play(game, what, step);
                // Being killed is played as a save after which nothing more is written on purpose;
                // Quit is the orderly end.
                if (isKilled)
                    Assert.True(game.Get<IGameSaving>().Save());
                else
                    game.Stage.Quit();
                before = Balance(game);
                tip = game.Get<SpecialOrderManager>().SaveCountryData().UncollectedTip;
                // Only a cooked order leaves a tip to collect; for the other steps tip is 0 and
                // the sum below is just the old balance.
                Assert.Equal(step == "cooked", tip > 0);
                if (isKilled)
                {
                    // The coins of the last chops are paid by now. When they land, they aren't paid again.
                    game.Run(2);
                    Assert.Equal(before, Balance(game));
                }
                Assert.Empty(game.Reports.Errors);
            }
            using var again = TestGame.New(device);
            again.Run(2);
            Assert.Null(again.Stage.Find(what));
            Assert.False(again.Get<IPopupsManager>().IsPopupsStackPopulated);
            Await(again, what, longestWait);
            // Compared only after the next event has come, so a late payment for the old one would
            // show too. Both numbers must match exactly.
            Assert.Equal((before.Coins + tip, before.Stars), Balance(again));
            Assert.Empty(again.Reports.Errors);
        }
    }

    private static (double Coins, double Stars) Balance(TestGame game) => (game.Get<IBank>().Coins, game.Get<IBank>().Stars);

    private static void Await(TestGame game, string what, double longestWait)
    {
        // A ticket would take the place of the phone.
        game.Get<Occupancy>()["SO"].TriggerPause(what == "Telephone");
        for (var waited = 0d; game.Stage.Find(what) is null; waited += Frame)
        {
            // Checked before each step, so an event that stays away fails with its name instead of
            // looping for ever.
            Assert.True(waited < longestWait, $"No {what} came.");
            game.Run(Frame, Frame);
        }
        game.Run(1);
    }

    private static void Play(TestGame game, string what, string step)
    {
        if (step == "shown")
            return;
        Tap();
        if (step is "advert watched" or "reward seen")
        {
            game.Get<PhoneCallPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
            // Lets the advert play to its end. The reward then waits at the phone, which needs
            // another tap.
            game.Run(7);
        }
        if (step == "reward seen")
            Tap();
        // Chops until the order's popup opens, at most 170 times. If that isn't enough, the check
        // below fails; for other steps the count is 0.
        for (var chops = step == "cooked" ? 170 : 0; chops > 0 && !game.Get<IPopupsManager>().IsPopupsStackPopulated; chops--)
            game.TapWorld(new(0, 0));
        // After a watched advert, a knocked off cloche or an order just begun, no popup may be
        // open.
        Assert.Equal(step is "answered" or "reward seen" or "cooked", game.Get<IPopupsManager>().IsPopupsStackPopulated);

        void Tap()
        {
            game.TapWorld(game.Stage.Find(what)!.Position);
            game.Run(1);
        }
    }
}
