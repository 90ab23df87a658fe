/*
 * Plays through the helpers menu in a whole game: buying a hat with stars, and announcing unlocked
 * things one by one or around an open card. The tests act by taps and view models, let time pass
 * with Run, and then look at texts, cells and the chef's drawing. The fake device outlives the
 * games made on it, so a second game can show what the first one saved.
 */
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Commentary;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Collection;

public sealed class HelpersTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void A_hat_is_bought_put_on_remarked_on_and_still_worn_tomorrow()
    {
        using (var game = TestGame.New(device))
        {
            var said = new List<string>();
            var commentary = game.Get<CommentaryPopupViewModel>();
            // Subscribed before anything is bought, so the comparison further down also proves
            // that nothing but the hat was remarked on.
            commentary.NewModelStream.Subscribe(_ => said.Add(commentary.TextToDisplay));
            game.Get<IBank>().AddReportedStars(4, "test");
            game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Helpers, (int)FocusableMenuSection.Helpers);
            game.Run(1);
            Assert.Contains($"0/{game.Get<ICKGManager>().PopupModels[0].TotalItemsCount}", game.TextOf("HelpersCell0/CountBadge"));

            game.Tap("HelpersCell0");
            game.Run(1);
            game.Tap("HatsPurchasableCell0/CkgButton");
            game.Run(2);
            // The first tap takes all four stars; a second one on the same button follows before
            // the cap is looked for on the chef.
            Assert.Equal(0, game.Get<IBank>().Stars);

            game.Tap("HatsPurchasableCell0/CkgButton");
            game.Run(1);
            Assert.Contains("BASEBALL_CAP", Chef(game).Skins);
            game.TapText("OKAY");
            game.Run(1);
            Assert.Equal([ScriptLocalization.COMMENTARY_CKG_HATS.BASEBALL_CAP], said);
            Assert.Empty(game.Reports.Errors);
            game.Stage.Quit();
        }
        using var tomorrow = TestGame.New(device);
        Assert.Contains("BASEBALL_CAP", Chef(tomorrow).Skins);
    }

    [Fact]
    public void Earned_things_are_announced_one_after_the_other_and_lead_to_their_cells()
    {
        using var game = TestGame.New(device);
        var collection = game.Get<CKGManager>();
        var popup = game.Get<AchievementBonusPopupViewModel>();
        foreach (var id in new[] { 430, 517 })
        {
            collection.FindCkgById(id)!.SetAvailable(true);
            // Both are announced without a frame between them, so the second has to queue: 430 is
            // shown first, and LATER makes way for 517.
            popup.Announce((CkgObjectUnlockable)collection.FindCkgById(id)!);
        }
        game.Run(1);
        Assert.Contains("Wizard Hat", game.Texts);
        game.TapText("LATER");
        game.Run(1);
        Assert.Contains("Polished Saber", game.Texts);

        game.TapText("SHOW ME");
        // On a slow computer the cell is only made when it is needed.
        game.Run(2, frame: .25);
        // Cell 2 must share the left edge of cell 0, within one unit, and lie wholly beneath it.
        var (above, shown) = (CornersOf("KnivesAchievableCell0"), CornersOf("KnivesAchievableCell2"));
        Assert.Equal(above.LowerLeft.X, shown.LowerLeft.X, 1f);
        Assert.True(shown.UpperLeft.Y < above.LowerLeft.Y);
        game.Tap("KnivesAchievableCell2/CkgButton");
        // Claiming in cell 2 unlocks 517, which proves that SHOW ME led to the right list.
        Assert.True(collection.FindCkgById(517)!.IsUnlocked);
        Assert.Empty(game.Reports.Errors);

        Corners CornersOf(string cell) => game.Find(cell).Require<UiRect>().WorldCorners;
    }

    [Fact]
    public void What_was_just_claimed_is_told_over_the_card_and_before_what_waits_for_its_end()
    {
        using var game = TestGame.New(device);
        var popup = game.Get<AchievementBonusPopupViewModel>();
        game.Tap("AchievementsTabBarItem/Button");
        game.Run(1);
        popup.Announce(Thing(430));
        game.Run(1);
        Assert.False(popup.IsActive);
        // With the card open 430 has to wait, but an urgent announcement is active at once, before
        // another frame has run.
        popup.Announce(Thing(517), isUrgent: true);
        Assert.Equal((true, 517), (popup.IsActive, popup.Unlocked!.Index));
        game.Run(1);
        game.TapText("LATER");
        // The second tap on the tab closes the card, and only then does 430 get its turn.
        game.Tap("AchievementsTabBarItem/Button");
        game.Run(1);
        Assert.Equal((true, 430), (popup.IsActive, popup.Unlocked!.Index));

        CkgObjectUnlockable Thing(int id) => (CkgObjectUnlockable)game.Get<CKGManager>().FindCkgById(id)!;
    }

    private static RigDrawing Chef(TestGame game) => game.Get<Chef>().Owner.Require<RigDrawing>();
}
