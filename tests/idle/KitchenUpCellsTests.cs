/*
 * Drives the kitchen-up cells of the menu in a whole test game: tests tap buttons by their path on
 * the stage, then read labels, the bank and the kitchen-ups manager. The constructor puts 400
 * stars in the bank so that purchases can be paid. Cells are named by position, so tests ask Show
 * for a name, which also focuses the cell. Changes on the stage, such as a new capsule or popup,
 * are looked for after Run has let the game go on.
 */
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Idle;

public sealed class KitchenUpCellsTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public KitchenUpCellsTests() => game.Get<ICreditBank>().AddStars(400);

    public void Dispose()
    {
        // Whatever a test pays in needs no event.
        Assert.DoesNotContain(game.Reports.Errors, error => !error.Contains("Missing resource event report"));
        game.Dispose();
    }

    /// <summary>
    /// The enum value only serves to focus the cell; its name counts the position among the
    /// kitchen-ups that are available now. Positions can move when availability changes, so tests
    /// ask again instead of keeping a name. An unavailable type gives index -1.
    /// </summary>
    private string Show(KitchenUpType type)
    {
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, (int)type);
        game.Run(1);
        var shown = game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp.Available).ToList();
        return "KitchenUpCell" + shown.FindIndex(kitchenUp => kitchenUp.KitchenUpType == type);
    }

    [Fact]
    public void Coffee_is_behind_the_plus_of_the_coins_and_never_runs_out()
    {
        game.Tap("AddCoinsButton");
        game.Run(1);
        var coffee = Show(KitchenUpType.coffee_boost);
        game.Tap(coffee + "/BuyButton");
        game.Tap(coffee + "/BuyButton");
        // Two cups bring 2 x 1200 coins and take 2 x 4 of the 400 stars, so the button must
        // survive its first tap.
        Assert.Equal((2400, 392), (game.Get<IBank>().Coins, game.Get<IBank>().Stars));
    }

    [Fact]
    public void A_running_one_shows_its_time_and_the_restaurant_what_it_does()
    {
        game.Tap(Show(KitchenUpType.power_blender) + "/BuyButton");
        game.Run(3);
        Assert.Null(game.Stage.Find("CutValueCapsule"));
        Assert.NotNull(game.Stage.Find("Blender"));
        var power = Show(KitchenUpType.power_blender);
        // The prefix accepts 4:50 to 4:59, which leaves room for the few seconds run since the
        // purchase of five minutes.
        Assert.StartsWith("4:5", game.TextOf(power + "/Purchased"));

        var horn = Show(KitchenUpType.horn_of_plenty);
        var stars = game.Get<IBank>().Stars;
        Assert.Contains("Buy an investment first.", game.Texts);
        game.Tap(horn + "/BuyButton");
        Assert.Equal(stars, game.Get<IBank>().Stars);
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 1);
        game.Run(1);
        Assert.DoesNotContain("Buy an investment first.", game.Texts);
        game.Tap(horn + "/BuyButton");
        Assert.Equal(stars - 4, game.Get<IBank>().Stars);
        game.Tap(Show(KitchenUpType.slice_and_dice) + "/BuyButton");
        game.Run(2);
        // While the 20x of the chops is shown, the capsule of the running horn has to stay away;
        // it is expected further down, once the chops are over.
        Assert.Null(game.Stage.Find("InvestmentsCapsule"));
        Assert.Contains("20x", game.Texts);
        // Five rounds of 60 seconds outlast the blender's 5 minutes and the 45 seconds of the
        // chops, but not the 10 minutes of the horn.
        for (var minute = 0; minute < 5; minute++)
        {
            // Without a finger now and then the restaurant falls asleep, and boosts wait.
            game.Stage.Fingers.Press(new(100, 300));
            game.Run(60, .1);
            game.Stage.Fingers.Release();
        }
        Assert.Null(game.Stage.Find("CutValueCapsule"));
        Assert.Contains("Investments earn x3", game.TextOf("InvestmentsCapsule"));
        Assert.Null(game.Stage.Find("Blender"));
        Assert.Contains("3", game.TextOf(Show(KitchenUpType.power_blender) + "/BuyButton"));
    }

    [Fact]
    public void Horns_add_up_to_more_than_an_hour()
    {
        var horn = game.Get<IKitchenUpsManager>().KitchenUps.OfType<HornOfPlenty>().Single();
        // Seven activations of 10 minutes make 70; after one second 1h 9m and some seconds are
        // left.
        for (var minutes = 0; minutes < 70; minutes += 10)
            horn.ActivateKitchenUp();
        game.Run(1);
        Assert.Contains("1h 9m", game.Texts);
    }

    [Fact]
    public void Complete_offline_levels_ask_to_be_kept()
    {
        var investments = game.Get<IInvestmentsDataSource>();
        investments.ChangeInvestmentOnlineCount(0, 1);
        for (var level = 1; level < 6; level++)
            investments.BuyOfflineInvestment(0);
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Investments, (int)FocusableMenuSection.Investments);
        game.Run(1);
        game.TapText("KEEP IT");
        game.Run(1);
        game.TapText("SHOW ME");
        game.Run(2);
        // Unlike Show this counts all kitchen-ups, so it names the right cell only while those in
        // front of it are available.
        var kept = "KitchenUpCell" + game.Get<IKitchenUpsManager>().KitchenUps.ToList().FindIndex(kitchenUp => kitchenUp is ConstantInvestment);
        game.Tap(kept + "/BuyButton");
        Assert.Equal("OWNED", game.TextOf(kept + "/Owned"));
        Assert.Null(game.Stage.Labels().FirstOrDefault(label => label.Text == "KEEP IT"));
    }

    [Fact]
    public void The_blender_s_popup_switches_it_and_shows_each_level()
    {
        var blender = game.Get<IKitchenUpsManager>().LevelableBlender!;
        game.Get<BlenderPopupViewModel>().OpenPopup();
        game.Run(1);
        Assert.Equal(["LOCKED", "LOCKED", "LOCKED"], States());
        blender.ActivateKitchenUp();
        blender.ActivateKitchenUp();
        // A second level turns the first from ACTIVE to OWNED, so one level at most is active.
        Assert.Equal(["OWNED", "ACTIVE", "LOCKED"], States());
        game.Tap("BlenderPopup/Toggle");
        Assert.False(blender.IsActive);
        game.Tap("BlenderPopup/Toggle");
        Assert.Equal(11, game.Get<IKitchenUpsManager>().Blender.TicksPerSecond);

        // Reads the stage anew at each call; ToList fixes the result before later taps change the
        // labels.
        IEnumerable<string> States() => game.Stage.Labels().Select(label => label.Text).Where(text => text is "OWNED" or "ACTIVE" or "LOCKED").ToList();
    }
}
