/*
 * Shows the cookie game's prizes on receipts, in the trash, in the summary and while they are
 * claimed, and also the puzzle popup. Most boards only choose a number of prizes and a state; a
 * helper for each view builds it, gives it a view model and puts it before the evening backdrop
 * with OnStage. Prizes makes the lists by repeating five samples. Button presses are imitated by
 * calling the view model after a delay, and the puzzle board stands apart with its own popup and
 * no backdrop.
 */
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Gallery.Fortune;

/// <summary>What the prizes of the cookies are shown on.</summary>
internal static class ReceiptBoards
{
    /// <summary>
    /// The colour OnStage lays behind the views.
    /// </summary>
    private static readonly Color Evening = Color.Parse("#7C4A78");

    [Gallery("Fortune/Receipt")]
    private static SceneObject Receipt()
    {
        var made = CofReceiptView.Build();
        made.Require<CofReceiptView>().SetViewModel(new(visible: true, CofPopupViewModel.ReceiptRewardMaxCount, Prizes(5)));
        return OnStage(made);
    }

    [Gallery("Fortune/Roaches")]
    private static SceneObject Roaches() => BigReceipt(7);

    [Gallery("Fortune/Roaches", "many prizes")]
    private static SceneObject ManyPrizes() => BigReceipt(12);

    /// <summary>
    /// Answers the first question by giving up, 2 seconds after the receipt appears, which leads to
    /// the next one.
    /// </summary>
    [Gallery("Fortune/Roaches", "second question")]
    private static SceneObject SecondQuestion() => BigReceipt(7, receipt => receipt.GiveUpButtonPressed());

    /// <summary>
    /// The press goes to the first view model; after it, flees swaps in another whose state is
    /// HideKillRoach, so that the view plays the roach's exit.
    /// </summary>
    [Gallery("Fortune/Roaches", "flee")]
    private static SceneObject Flee() => BigReceipt(7, receipt => receipt.KillRoachButtonPressed(), flees: true);

    [Gallery("Fortune/Trashing")]
    private static SceneObject Trashing() => Trashing(7);

    [Gallery("Fortune/Trashing", "many prizes")]
    private static SceneObject MuchTrash() => Trashing(12);

    [Gallery("Fortune/Summary")]
    private static SceneObject Summary() => Summary(7);

    [Gallery("Fortune/Summary", "one prize")]
    private static SceneObject ShortSummary() => Summary(1);

    /// <summary>
    /// The only summary that leaves the normal state.
    /// </summary>
    [Gallery("Fortune/Summary", "last level")]
    private static SceneObject LastSummary() => Summary(12, CofSummaryViewState.VisibleMonster);

    [Gallery("Fortune/Claim")]
    private static SceneObject Claim()
    {
        var made = CofClaimView.Build();
        var claim = new CofClaimViewModel(CofClaimViewState.Visible, Prizes(5));
        made.Require<CofClaimView>().SetViewModel(claim);
        // Imitates the player's tap after 3 seconds, so the claim first stands still and can be
        // looked at.
        made.Later(3, claim.OnClick);
        var chef = CofMiniChefController.Build();
        var host = chef.Require<CofMiniChefController>();
        // The chef is set up first, then put into the hero's mood, and only then reacts to an
        // item; the calls build on each other, so keep their order.
        made.Later(.1, () =>
        {
            host.StartCofMiniChefSetup();
            host.ClaimCofMiniChefStart(CofMiniChefClaimLevel.Hero);
            host.CofMiniChefReactOnNewItem();
        });
        return OnStage(Box(made, chef).Filling());
    }

    [Gallery("Popups/Puzzle")]
    private static SceneObject Puzzle() => Puzzle("fruit_dragon", 30);

    /// <summary>
    /// A puzzle of 5 by 9 has 45 pieces, so 45 wins finish it, while the 30 of the other board
    /// leave 15 open.
    /// </summary>
    [Gallery("Popups/Puzzle", "finished")]
    private static SceneObject FinishedPuzzle() => Puzzle("hill_town", 45);

    /// <summary>
    /// Builds a puzzle from its data, loads its default state and unlocks pieces one call at a
    /// time, all before the popup opens, so that the popup shows the final count.
    /// </summary>
    private static SceneObject Puzzle(string name, int won)
    {
        var puzzle = new CofPuzzle(new()
        {
            puzzleType = nameof(CofPuzzleType.Region),
            country = nameof(Country.italy),
            rewardData = new() { nameTag = "GENERAL/ITALY", iconPath = "Cof/Puzzles/Prizes/hill_town" },
            dimension = new() { x = 5, y = 9 },
            basePuzzleElementSpritePath = $"Cof/Puzzles/{name}",
        });
        // Must come before the unlocking, which works on the loaded state.
        puzzle.LoadDefault();
        for (var i = 0; i < won; i++)
            puzzle.UnlockPuzzle();
        var cast = new Cast();
        var popup = new PuzzlePopupViewModel(cast.Get<IResourcesLoader>(), cast.Get<IScriptLocalization>(), Nobody.As<IAudioManager>());
        var made = PuzzlePopupView.Build();
        made.Require<PuzzlePopupView>().SetViewModel(popup);
        // A finished puzzle gets an action, here an empty one, and an unfinished one gets null;
        // this is how the popup is told whether there is something to act on.
        return made.Then(() => popup.OpenPuzzlePopup(puzzle, puzzle.IsCompleted ? () => { } : null));
    }

    private static SceneObject Trashing(int prizes)
    {
        var made = CofTrashingView.Build();
        // The view model is given a moment after the view is on stage, so its trashing starts in a
        // view that is already shown.
        made.Later(.1, () => made.Require<CofTrashingView>().SetViewModel(new(CofPopupViewModel.ReceiptRewardMaxCount, Prizes(prizes))));
        return OnStage(made);
    }

    private static SceneObject Summary(int prizes, CofSummaryViewState state = CofSummaryViewState.VisibleNormal)
    {
        var made = CofSummaryView.Build();
        // Unlike in Trashing, the view model is set at once, before the view is put on stage.
        made.Require<CofSummaryView>().SetViewModel(new(state, Prizes(prizes)));
        return OnStage(made);
    }

    /// <summary>
    /// The receipt is shown with 25 and a stream that gives 37 stars once. After 2 seconds the
    /// callback, if there is one, acts on the view model; with flees the view then gets a second
    /// view model with the same number of prizes.
    /// </summary>
    private static SceneObject BigReceipt(int prizes, Action<CofBigReceiptViewModel>? then = null, bool flees = false)
    {
        var made = CofBigReceiptView.Build();
        var view = made.Require<CofBigReceiptView>();
        var receipt = new CofBigReceiptViewModel(CofBigReceiptViewState.Show, 25, Prizes(prizes)) { StarsStream = Observable.Return(37.0) };
        view.SetViewModel(receipt);
        made.Later(2, () =>
        {
            then?.Invoke(receipt);
            // Comes after the callback, since replacing the view model first would leave the press
            // acting on one that the view no longer shows.
            if (flees)
                view.SetViewModel(new(CofBigReceiptViewState.HideKillRoach, 25, Prizes(prizes)));
        });
        return OnStage(made);
    }


    /// <summary>
    /// The coloured box comes first among the children and so lies behind the view.
    /// </summary>
    private static SceneObject OnStage(SceneObject shown) => Box(Box().With<Image>(back => back.Color = Evening).Filling(), shown).Filling();

    /// <summary>
    /// Goes round the five samples until count is reached: 7 gives all five and then the first two
    /// again, and 0 gives an empty list. Pictures come from the current stage, so a stage must
    /// exist when this is called.
    /// </summary>
    private static List<CofBonusItemModel> Prizes(int count)
    {
        (string Kind, string Icon, string Value, string Description, CofBonusItemType Type)[] kinds =
        [
            ("Boiling coins", "ModifiersIcons/icon_boiling_coins2", "15m", "15 minutes of income", CofBonusItemType.Other),
            ("Pet puzzle", "Cof/cof_roach", "3", "3 pieces: Fruit Dragon", CofBonusItemType.Puzzle),
            ("Busy investments", "ModifiersIcons/icon_investment_income2", "x3 1h 5m", "x3 income for 1h 5m", CofBonusItemType.Other),
            ("Investment", "Investments/China/mooncake_bakery", "2", "2 Mooncake Bakeries", CofBonusItemType.Investment),
            ("City puzzle", "Countries/symbol_china", "2", "2 pieces: Long Wall", CofBonusItemType.Puzzle),
        ];
        return [.. Enumerable.Range(0, count).Select(i => kinds[i % kinds.Length])
            .Select(kind => new CofBonusItemModel(kind.Kind, Stage.Current.Assets.Picture(kind.Icon), kind.Value, kind.Description, kind.Type))];
    }
}
