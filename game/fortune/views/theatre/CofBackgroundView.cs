using System.Collections;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The scenery, moved by stage hands that nobody sees.</summary>
public sealed class CofBackgroundView : SubscribingComponent
{
    private const string RoachTrigger = "Animate";
    private const string SignState = "Drop";
    private const int RoachLayer = 0, SignLayer = 2;

    private const string Clips = """
        {
          "clips": {
            "Away": { "time": 0.1, "keys": { "Roach": { "x": [[0, -900]] } } },
            "Run": { "time": 1.3, "keys": { "Roach": {
              "x": [[0, -660], [0.34, -130, "line"], [0.42, -100, "out"], [0.68, -100], [0.76, -124], [1.3, 760, "in"]],
              "y": [[0, 60], [0.18, 20], [0.34, 50], [0.76, 50], [1, -30], [1.3, 20]],
              "turn": [[0, -8], [0.18, 10], [0.34, 0], [0.46, 26, "out"], [0.54, 26], [0.66, -20], [0.76, 0], [1, -14], [1.3, 14]] } } },
            "Weather": { "time": 8, "loop": true, "keys": {
              "CloudLeft": { "turn": [[0, -1.2], [4, 1.2], [8, -1.2]] },
              "CloudRight": { "turn": [[0, 1], [3.4, -1], [8, 1]] },
              "SeaBack": { "x": [[0, -26], [2, 26], [4, -26], [6, 26], [8, -26]], "y": [[0, 0], [1, -6], [2, 0], [3, -6], [4, 0], [5, -6], [6, 0], [7, -6], [8, 0]] },
              "SeaFront": { "x": [[0, 26], [2, -26], [4, 26], [6, -26], [8, 26]], "y": [[0, -5], [1, 3], [2, -5], [3, 3], [4, -5], [5, 3], [6, -5], [7, 3], [8, -5]] },
              "Light": { "alpha": [[0, 1], [2.6, 0.72], [5, 1], [6.4, 0.8], [8, 1]] } } },
            "Drop": { "time": 0.9, "keys": { "Sign": { "y": [[0, -260], [0.3, 18, "in"], [0.42, -14, "out"], [0.56, 0]], "turn": [[0, 0], [0.3, 3], [0.5, -2.4], [0.7, 1.2], [0.9, 0]] } } }
          },
          "layers": [
            { "start": "Away", "states": { "Away": {}, "Run": { "then": "Away" } }, "triggers": { "Animate": "Run" } },
            { "start": "Weather", "states": { "Weather": {} } },
            { "states": { "Drop": {} } }
          ]
        }
        """;

    private Animator cockroachAnimator = null!;
    private SceneObject premiumLevelInfoContainer = null!;

    public static SceneObject Build() => Box(
            Piece("backdrop"),
            Piece("cloud_left", Align.Top).Named("CloudLeft"),
            Piece("cloud_right", Align.Top).Named("CloudRight"),
            Piece("sea_back").Named("SeaBack"),
            Piece("sea_front").Named("SeaFront"),
            Piece("light").Named("Light"),
            Box(RunningRoach().At(Align.Centre)).Named("Roach").At(Align.Centre, 0, -590),
            Piece("sign", Align.Top).Named("Sign").Holding(
                OneLine(out _, Theme.OnColor(62, "#AD2A62"), ScriptLocalization.COF.SPECIAL_LEVEL).Sized(400, 90).At(Align.Centre, 0, -32)).As(out var sign))
        .Named("Background").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
        .With<CofBackgroundView>(view => (view.cockroachAnimator, view.premiumLevelInfoContainer) = (animator, sign.Hidden()));

    public void SetViewModel(CofBackgroundViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        viewModel.StartRoachAnimationStream.Where(starts => starts).Subscribe(_ => Animate(viewModel)).AddToDisposeBag(disposeBag);
        viewModel.ShowPremiumLevelInfoStream.Subscribe(ShowSign).AddToDisposeBag(disposeBag);
    }

    /// <summary>Drawn from above and facing up; the stage is seen from the stalls.</summary>
    private static SceneObject RunningRoach()
    {
        var legs = Box().Named("Legs").With<RigDrawing>(drawing => drawing.Use("Rigs/Roach/roach").Scale = 1.05f)
            .With<RigPlayer>(player => player.Speed = 2).With<RunsOnTheSpot>().At(Align.Centre).Turned(-90);
        var flat = Box(legs);
        flat.LocalScale = new(1, .7f);
        return flat;
    }

    private void Animate(CofBackgroundViewModel viewModel)
    {
        cockroachAnimator.SetTrigger(RoachTrigger);
        StartRoutine(Follow(viewModel));
    }

    private IEnumerator Follow(CofBackgroundViewModel viewModel)
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(cockroachAnimator.Length(RoachLayer));
        viewModel.DidFinishCockroachAnimation();
    }

    private void ShowSign(bool isShown)
    {
        if (isShown == premiumLevelInfoContainer.ActiveSelf)
            return;
        premiumLevelInfoContainer.SetActive(isShown);
        if (isShown)
            cockroachAnimator.Play(SignState, SignLayer);
    }

    private sealed class RunsOnTheSpot : Component
    {
        protected override void OnFirstEnable()
        {
            base.OnFirstEnable();
            Owner.Require<RigPlayer>().Play("walk");
        }
    }
}
