using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Fortune;

public sealed class ReceiptViewsTests : WidgetStage
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(12, false)]
    [InlineData(15, true)]
    public void All_lost_prizes_land_and_the_end_is_told_once(int prizes, bool isTapped)
    {
        var shown = Show(CofTrashingView.Build());
        var trashing = new CofTrashingViewModel(CofPopupViewModel.ReceiptRewardMaxCount, Prizes(prizes));
        trashing.TrashingFinishedStream.Subscribe(_ => Seen.Add("finished"));
        shown.Require<CofTrashingView>().SetViewModel(trashing);
        Frames(15);
        Assert.Empty(Seen);
        for (var i = 0; i < 250; i++)
        {
            if (isTapped)
                trashing.OnTrashIntent();
            Frames(1);
        }
        Assert.Equal(["finished"], Seen);
    }

    [Fact]
    public void Squashed_cockroaches_are_replaced_until_all_flee()
    {
        Show(Box(CofReceiptRoachesView.Build(out var swarm).Filling()).Sized(1000, 1500));
        var roaches = swarm.Owner;
        Assert.Equal(10, roaches.Children.Count);
        roaches.Children[0].Require<CofReceiptRoach>().ExplodeRoach();
        Frames(30);
        Assert.Equal(10, roaches.Children.Count);

        // One that dies already counts, and a flight that was cut short is forgotten.
        swarm.ScareRoachesAway(() => Seen.Add("cut short"));
        Frames(10);
        roaches.SetActive(false);
        Frames(1);
        roaches.SetActive(true);
        Frames(20);
        roaches.Children[3].Require<CofReceiptRoach>().ExplodeRoach();
        swarm.ScareRoachesAway(() => Seen.Add("gone"));
        Frames(40);
        Assert.Equal(["gone"], Seen);
    }

    [Fact]
    public void A_paid_cockroach_leaves_before_the_receipt_does()
    {
        var shown = Show(CofBigReceiptView.Build());
        var view = shown.Require<CofBigReceiptView>();
        view.SetViewModel(new(CofBigReceiptViewState.Hide, 0, []));
        Assert.False(shown.ActiveSelf);
        view.SetViewModel(new(CofBigReceiptViewState.Show, 25, Prizes(3)));
        Frames(10);
        var fleeing = new CofBigReceiptViewModel(CofBigReceiptViewState.HideKillRoach, 0, Prizes(3));
        fleeing.DidStartHidingStream.Subscribe(_ => Seen.Add("hides"));
        view.SetViewModel(fleeing);
        Frames(3);
        Assert.Empty(Seen);
        Frames(30);
        Assert.Equal(["hides"], Seen);
        Assert.False(shown.ActiveSelf);
    }

    [Fact]
    public void One_prize_takes_two_taps()
    {
        var shown = Show(CofClaimView.Build());
        var claim = new CofClaimViewModel(CofClaimViewState.Visible, Prizes(1));
        claim.FinishedStream.Subscribe(_ => Seen.Add("finished"));
        shown.Require<CofClaimView>().SetViewModel(claim);
        Frames(3);
        claim.OnClick();
        Assert.Empty(Seen);
        claim.OnClick();
        Assert.Equal(["finished"], Seen);
        Assert.False(shown.ActiveSelf);
    }

    [Fact]
    public void Pieces_fill_the_frame_and_won_ones_lie_on_top()
    {
        var frame = Show(Box().Sized(1024, 1276).With(out PuzzleImageCreator picture));
        var puzzle = Puzzle(rows: 9);
        puzzle.UnlockPuzzle();
        picture.LoadPuzzles(puzzle);
        var last = frame.Child("Puzzle[8,4]")!.Require<UiRect>().AnchoredPosition;
        Assert.Equal(1024, last.X, 2f);
        Assert.Equal(-1276, last.Y, 2f);
        var won = Enumerable.Range(0, 45).Single(index => puzzle.GetPuzzleElementAtIndex(index).IsUnlocked);
        Assert.Equal($"Puzzle[{won / 5},{won % 5}]", frame.Children[^1].Name);

        picture.LoadPuzzles(Puzzle(rows: 8));
        ExpectErrors("Puzzle GENERAL/ITALY does not have sprite for puzzle 8_0");
    }

    private static CofPuzzle Puzzle(int rows)
    {
        var puzzle = new CofPuzzle(new()
        {
            puzzleType = nameof(CofPuzzleType.Region),
            country = nameof(Country.italy),
            rewardData = new() { nameTag = "GENERAL/ITALY" },
            dimension = new() { x = 5, y = rows },
            basePuzzleElementSpritePath = "Cof/Puzzles/harbor",
        });
        puzzle.LoadDefault();
        return puzzle;
    }

    private static List<CofBonusItemModel> Prizes(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new CofBonusItemModel("", Stage.Current.Assets.Picture("UI/Icons/star"), $"{i}", "", CofBonusItemType.Other))];
}
