using System.Collections;
using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The prizes fall off the receipt into a bin, beside which a cockroach with a napkin waits.</summary>
public sealed class CofTrashingView : Component
{
    private const float FirstItemTrashingDelay = 1;
    private const string Clips = """
        {
          "clips": {
            "Show": { "time": 0.7, "keys": {
              "Veil": { "alpha": [[0, 0], [0.3, 1]] },
              "Receipt": { "y": [[0, -1200], [0.42, 26, "out"], [0.58, 0]], "turn": [[0, -6], [0.42, 1], [0.58, 0]] },
              "Bin": { "late": 0.1, "y": [[0, 900], [0.34, -24, "out"], [0.5, 0]] } } },
            "Hide": { "time": 0.3, "keys": { "Veil": { "alpha": [[0, 1], [0.3, 0]] } } } },
          "layers": [{ "states": { "Show": {}, "Hide": {} }, "switches": { "Active": ["Show", "Hide"] } }]
        }
        """;

    private readonly DisposeBag disposeBag = new();
    private Routine? firstDrop;
    private Animator trashingAnimator = null!;
    private CofTrashReceiptView trashReceiptView = null!;
    private DisablingLayerView disablingLayerView = null!;

    public static SceneObject Build()
    {
        // The prizes fall between the bin's back and its front.
        var bin = Box(
                Picture("Cof/Receipts/bin_back").At(Align.Centre, 0, 154),
                Box().Named("Prizes").As(out var prizes),
                Picture("Cof/Receipts/lid").Turned(-52).At(Align.Centre, 386, 354),
                Picture("Cof/Receipts/diner").Turned(-8).At(Align.Centre, 456, 24),
                Picture("Cof/Receipts/bin_front").At(Align.Centre, 0, -50))
            .Named("Bin").Sized(740, 440).With<Body>(Walls);
        return Box(
                Box().Named("Veil").With<Image>(veil => veil.Color = Color.Parse("#2B12308C")).With<TouchArea>().With(out DisablingLayerView layer).Filling(),
                CofTrashReceiptView.Build(out var receipt, prizes).At(Align.Centre, 0, 566),
                bin.At(Align.Centre, 0, -778))
            .Named("Trashing").Filling().Hidden()
            .With<PhysicsSpace>(space => (space.UnitsPerMetre, space.Gravity) = (70, new(0, -3600)))
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofTrashingView>(view => (view.trashingAnimator, view.trashReceiptView, view.disablingLayerView) = (animator, receipt, layer));
    }

    public void SetViewModel(CofTrashingViewModel viewModel)
    {
        trashReceiptView.SetViewModel(viewModel.CreateTrashReceiptViewModel());
        disablingLayerView.SetViewModel(viewModel.CreateViewModelForDisablingLayer());
        disposeBag.ClearDisposables();
        viewModel.ActiveStream.Subscribe(active => SetTrashingViewActive(viewModel, active)).AddToDisposeBag(disposeBag);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    /// <summary>A bin that is open at the top, and a floor for whatever misses it.</summary>
    private static void Walls(Body body)
    {
        body.Kind = BodyKind.Kinematic;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector2[] wall = [new(side * 300, 150), new(side * 244, -190), new(side * 300, -190), new(side * 360, 150)];
            body.Polygon(side > 0 ? wall : [.. wall.Reverse()]);
        }
        body.Box(6000, 200, new(0, -290));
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
