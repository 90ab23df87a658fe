using System.Collections;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Round;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The front of the house with its curtains. Closed, it covers all other parts of the stage; open, it stands behind them.</summary>
public sealed class CofCurtainsView : Component
{
    private const string OpenState = "OpenCurtains";
    private const string ProgressFloat = "Progress";

    /// <summary>Somebody looks out, then each half runs to its pillar, where it is tied up. Closing is the same backwards.</summary>
    private const string Clips = """
        {
          "clips": {
            "OpenCurtains": { "time": 1.7, "keys": {
              "Peeker": { "turn": [[0, -2], [0.3, 2], [0.5, -1]], "sx": [[0, 1], [0.44, 1.04], [0.6, 0, "in"]] },
              "Left": { "sx": [[0, 1], [0.5, 1], [0.62, 1.015], [1.12, 0.4, "in"]], "lean": [[0, 0], [0.6, 0], [0.86, -2.4], [1.12, 0]], "alpha": [[0, 1], [1.1, 1], [1.11, 0]] },
              "Right": { "sx": [[0, 1], [0.5, 1], [0.62, 1.015], [1.12, 0.4, "in"]], "lean": [[0, 0], [0.6, 0], [0.86, 2.4], [1.12, 0]], "alpha": [[0, 1], [1.1, 1], [1.11, 0]] },
              "TiedLeft": { "alpha": [[0, 0], [1.08, 0], [1.09, 1]], "sx": [[0, 0.8], [1.08, 0.8], [1.24, 1.12, "out"], [1.42, 0.96], [1.56, 1]], "lean": [[0, 0], [1.08, 1.6], [1.28, -1.6], [1.48, 0.6], [1.7, 0]] },
              "TiedRight": { "alpha": [[0, 0], [1.08, 0], [1.09, 1]], "sx": [[0, 0.8], [1.08, 0.8], [1.24, 1.12, "out"], [1.42, 0.96], [1.56, 1]], "lean": [[0, 0], [1.08, -1.6], [1.28, 1.6], [1.48, -0.6], [1.7, 0]] } } },
            "Murmur": { "time": 3.2, "loop": true, "keys": {
              "BackRow": { "y": [[0, 0], [0.4, -9], [0.8, 0], [2, 0], [2.3, -6], [2.6, 0], [3.2, 0]], "x": [[0, 0], [1.6, 5], [3.2, 0]] },
              "FrontRow": { "y": [[0, 0], [1, 0], [1.35, -10], [1.7, 0], [3.2, 0]], "x": [[0, 0], [1.6, -5], [3.2, 0]] } } }
          },
          "layers": [
            { "states": { "OpenCurtains": { "speed": "Progress" } } },
            { "start": "Murmur", "states": { "Murmur": {} } }
          ]
        }
        """;

    private readonly DisposeBag disposeBag = new();
    private Animator curtainsAnimator = null!;
    private CofCurtainsViewModel viewModel = null!;
    private Routine? movement;

    /// <summary>The share of the way at which open curtains go behind the other parts, and closing ones before them.</summary>
    public float CurtainsSwitchAnimationPoint { get; set; } = .5f;

    /// <summary>Seconds for which everybody looks at the curtains before the play goes on.</summary>
    public float AnimationFinishInfoDelay { get; set; } = 1;

    public static SceneObject Build() => Box(
            Piece("curtain_left", Align.UpperLeft).Named("Left"),
            Piece("curtain_right", Align.UpperRight).Named("Right"),
            Piece("peeker").Named("Peeker"),
            Piece("gathered_left", Align.UpperLeft).Named("TiedLeft"),
            Piece("gathered_right", Align.UpperRight).Named("TiedRight"),
            Piece("edge"),
            Piece("pillar_left"),
            Piece("pillar_right"),
            Piece("roof"),
            Piece("audience_back").Named("BackRow"),
            Piece("audience_front").Named("FrontRow"))
        .Named("Curtains").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
        .With<CofCurtainsView>(view => (view.curtainsAnimator, view.AnimationFinishInfoDelay) = (animator, .3f));

    public void SetViewModel(CofCurtainsViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.ActiveStream.Subscribe(Owner.SetActive).AddToDisposeBag(disposeBag);
        viewModel.OpenCurtainsStream.Subscribe(OpenCurtains).AddToDisposeBag(disposeBag);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    private void OpenCurtains(bool open)
    {
        movement?.Stop();
        curtainsAnimator.SetFloat(ProgressFloat, open ? 1 : -1);
        curtainsAnimator.Play(OpenState, from: open ? 0 : 1);
        movement = StartRoutine(Follow(open, curtainsAnimator.Length()));
    }

    private IEnumerator Follow(bool open, double length)
    {
        var untilSwitch = length * (open ? CurtainsSwitchAnimationPoint : 1 - CurtainsSwitchAnimationPoint);
        yield return Wait.Seconds(untilSwitch);
        Owner.SiblingIndex = open ? 1 : int.MaxValue;
        yield return Wait.RealSeconds(length - untilSwitch + AnimationFinishInfoDelay);
        viewModel.OnAnimationFinish(open);
    }
}
