using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The prizes fall off the receipt into a bin, beside which a cockroach with a napkin waits.</summary>
public sealed class CofTrashingView : SubscribingComponent
{
    private const float FirstItemTrashingDelay = 1;
    private const float PaperHeight = 566;
    private const float BinHeight = -778;
    private const string Clips = """
        {
          "clips": {
            "Show": { "time": 0.7, "keys": {
              "Veil": { "alpha": [[0, 0], [0.3, 1]] },
              "Receipt": { "y": [[0, -1200], [0.42, 26, "out"], [0.58, 0]], "turn": [[0, -6], [0.42, 1], [0.58, 0]] },
              "Prizes": { "y": [[0, -1200], [0.42, 26, "out"], [0.58, 0]], "turn": [[0, -6], [0.42, 1], [0.58, 0]] },
              "Back": { "late": 0.1, "y": [[0, 900], [0.34, -24, "out"], [0.5, 0]] },
              "Bin": { "late": 0.1, "y": [[0, 900], [0.34, -24, "out"], [0.5, 0]] } } },
            "Hide": { "time": 0.3, "keys": { "Veil": { "alpha": [[0, 1], [0.3, 0]] } } } },
          "layers": [{ "states": { "Show": {}, "Hide": {} }, "switches": { "Active": ["Show", "Hide"] } }]
        }
        """;

    private Routine? firstDrop;
    private Animator trashingAnimator = null!;
    private CofTrashReceiptView trashReceiptView = null!;
    private DisablingLayerView disablingLayerView = null!;
    private UiRect floor = null!;
    private BinLid lid = null!;

    public static SceneObject Build()
    {
        var front = Box(
                Picture("Cof/Receipts/lid").With(out BinLid lid).At(Align.Centre),
                Picture("Cof/Receipts/diner").Breathing().Turned(-8).At(Align.Centre, 456, 24),
                Picture("Cof/Receipts/bin_front").At(Align.Centre, 0, -50))
            .Named("Bin").Sized(740, 440).With<Body>(Walls);
        // The prizes lie between the bin's back and its front. While they hang on the receipt, they move with it.
        return Box(
                Box().Named("Veil").With<Image>(veil => veil.Color = Color.Parse("#2B12308C")).With<TouchArea>().With(out DisablingLayerView layer).Filling(-300, -300, -300, -300),
                CofTrashReceiptView.Build(out var receipt, out var prizes).At(Align.Centre, 0, PaperHeight),
                Picture("Cof/Receipts/bin_back").Named("Back").At(Align.Centre, 0, BinHeight + 154),
                prizes.Named("Prizes").At(Align.Centre, 0, PaperHeight),
                Box().Named("Floor").With<Body>(floor => floor.Box(6000, 200).Kind = BodyKind.Kinematic).At(Align.Centre, 0, BinHeight).As(out var floor),
                front.At(Align.Centre, 0, BinHeight))
            .Named("Trashing").Filling().Hidden().With<ShrinksInLowWindow>(shape => shape.NeededHeight = 2100)
            .With<PhysicsSpace>(space => (space.UnitsPerMetre, space.Gravity) = (70, new(0, -3600)))
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofTrashingView>(view =>
                (view.trashingAnimator, view.trashReceiptView, view.disablingLayerView, view.floor, view.lid) =
                (animator, receipt, layer, floor.Require<UiRect>(), lid));
    }

    public void SetViewModel(CofTrashingViewModel viewModel)
    {
        var receipt = viewModel.CreateTrashReceiptViewModel();
        trashReceiptView.SetViewModel(receipt);
        // However few they are, the prizes are to be seen over the rim.
        floor.AnchoredPosition = new(0, BinHeight + Math.Max(-290, 60 - (receipt.ItemCount + 2) / 3 * 150));
        disablingLayerView.SetViewModel(viewModel.CreateViewModelForDisablingLayer());
        disposeBag.ClearDisposables();
        lid.Open();
        receipt.BinFilledStream.Subscribe(_ => lid.Shut(trashReceiptView.ItemsContainer)).AddToDisposeBag(disposeBag);
        viewModel.ActiveStream.Subscribe(active => SetTrashingViewActive(viewModel, active)).AddToDisposeBag(disposeBag);
    }

    /// <summary>A bin that is open at the top, with room for what piles up.</summary>
    private static void Walls(Body body)
    {
        body.Kind = BodyKind.Kinematic;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector2[] wall = [new(side * 300, 150), new(side * 244, -190), new(side * 500, -190), new(side * 500, 150)];
            Vector2[] guard = [new(side * 480, 700), new(side * 300, 150), new(side * 500, 150), new(side * 600, 700)];
            body.Polygon(side > 0 ? wall : [.. wall.Reverse()]).Polygon(side > 0 ? guard : [.. guard.Reverse()]);
        }
    }

    private void SetTrashingViewActive(CofTrashingViewModel viewModel, bool active)
    {
        Owner.SetActive(active);
        trashingAnimator.SetBool("Active", active);
        firstDrop?.Stop();
        if (active)
            firstDrop = StartRoutine(DropFirst(viewModel));
    }

    private IEnumerator DropFirst(CofTrashingViewModel viewModel)
    {
        yield return Wait.Seconds(trashingAnimator.Length() + FirstItemTrashingDelay);
        viewModel.OnTrashIntent();
    }
}
