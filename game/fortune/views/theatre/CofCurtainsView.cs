using System.Collections;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Fortune.Round;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The front of the house with its curtains. Closed, it covers all other parts of the stage; open, it stands behind them.</summary>
public sealed class CofCurtainsView : SubscribingComponent
{
    private const string OpenState = "OpenCurtains";
    private const string ProgressFloat = "Progress";
    private const string TiedState = "Tied";
    private const int TiedLayer = 2;

    /// <summary>For so long the house is let down and the audience settles.</summary>
    private const float StillSeconds = .7f;

    /// <summary>Somebody looks out, then each half runs to its pillar, where it swings out. Closing is the same
    /// backwards. Closed halves overlap a little, or a seam would shine between them.</summary>
    private const string Clips = """
        {
          "clips": {
            "OpenCurtains": { "time": 1.1, "keys": {
              "Peeker": { "turn": [[0, 0], [0.2, 3], [0.4, -2]], "sx": [[0, 1], [0.34, 1.04], [0.48, 0, "in"]] },
              "Left": { "sx": [[0, 1.004], [0.46, 1.004], [0.58, 1.015], [1.08, 0.4, "in"]], "lean": [[0, 0], [0.56, 0], [0.82, -2.4], [1.08, 0]], "alpha": [[0, 1], [1.08, 1], [1.09, 0]] },
              "Right": { "sx": [[0, 1.004], [0.46, 1.004], [0.58, 1.015], [1.08, 0.4, "in"]], "lean": [[0, 0], [0.56, 0], [0.82, 2.4], [1.08, 0]], "alpha": [[0, 1], [1.08, 1], [1.09, 0]] },
              "TiedLeft": { "alpha": [[0, 0], [1.07, 0], [1.08, 1]] },
              "TiedRight": { "alpha": [[0, 0], [1.07, 0], [1.08, 1]] } } },
            "Tied": { "time": 0.6, "keys": {
              "TiedLeft": { "sx": [[0, 1], [0.14, 1.12, "out"], [0.32, 0.96], [0.46, 1]], "lean": [[0, 0], [0.18, -1.6], [0.38, 0.6], [0.6, 0]] },
              "TiedRight": { "sx": [[0, 1], [0.14, 1.12, "out"], [0.32, 0.96], [0.46, 1]], "lean": [[0, 0], [0.18, 1.6], [0.38, -0.6], [0.6, 0]] } } },
            "Murmur": { "time": 3.2, "loop": true, "keys": {
              "BackRow": { "y": [[0, 0], [0.4, -9], [0.8, 0], [2, 0], [2.3, -6], [2.6, 0], [3.2, 0]], "x": [[0, 0], [1.6, 5], [3.2, 0]] },
              "FrontRow": { "y": [[0, 0], [1, 0], [1.35, -10], [1.7, 0], [3.2, 0]], "x": [[0, 0], [1.6, -5], [3.2, 0]] } } }
          },
          "layers": [
            { "states": { "OpenCurtains": { "speed": "Progress" } } },
            { "start": "Murmur", "states": { "Murmur": {} } },
            { "states": { "Tied": {} } }
          ]
        }
        """;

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
        .With<CofCurtainsView>(view => (view.curtainsAnimator, view.CurtainsSwitchAnimationPoint, view.AnimationFinishInfoDelay) = (animator, .95f, .1f));

    public void SetViewModel(CofCurtainsViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.ActiveStream.Subscribe(Owner.SetActive).AddToDisposeBag(disposeBag);
        viewModel.OpenCurtainsStream.Subscribe(OpenCurtains).AddToDisposeBag(disposeBag);
    }

    private void OpenCurtains(bool open)
    {
        movement?.Stop();
        curtainsAnimator.SetFloat(ProgressFloat, open ? 0 : -1);
        curtainsAnimator.Play(OpenState, from: open ? 0 : 1);
        movement = StartRoutine(Follow(open, curtainsAnimator.Length()));
    }

    private IEnumerator Follow(bool open, double length)
    {
        if (open)
        {
            yield return Wait.Seconds(StillSeconds);
            curtainsAnimator.SetFloat(ProgressFloat, 1);
        }
        var untilSwitch = length * (open ? CurtainsSwitchAnimationPoint : 1 - CurtainsSwitchAnimationPoint);
        yield return Wait.Seconds(untilSwitch);
        Owner.SiblingIndex = open ? 1 : int.MaxValue;
        yield return Wait.RealSeconds(length - untilSwitch);
        if (open)
            curtainsAnimator.Play(TiedState, TiedLayer);
        yield return Wait.RealSeconds(AnimationFinishInfoDelay);
        viewModel.OnAnimationFinish(open);
    }
}
