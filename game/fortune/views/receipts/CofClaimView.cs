using System.Collections;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>One prize after another in the light, below fireworks. A tap anywhere goes on.</summary>
public sealed class CofClaimView : SubscribingComponent
{
    private const string Clips = """
        {
          "clips": {
            "First": { "time": 1.5, "keys": {
              "Veil": { "alpha": [[0, 0], [0.4, 1]] },
              "Rays": { "alpha": [[0, 0], [0.3, 0], [0.6, 1]], "sx": [[0.3, 0.3], [0.7, 1, "out"]], "sy": [[0.3, 0.3], [0.7, 1, "out"]] },
              "Prize": { "late": 0.3, "alpha": [[0, 0], [0.06, 1]], "y": [[0, 560], [0.34, -50, "out"], [0.52, 0]], "sx": [[0, 0.2], [0.34, 1.18, "out"], [0.52, 0.95], [0.66, 1]], "sy": [[0, 0.2], [0.34, 1.18, "out"], [0.52, 0.95], [0.66, 1]], "turn": [[0, -200], [0.34, 12, "out"], [0.6, 0]] },
              "Banner": { "late": 0.75, "alpha": [[0, 0], [0.05, 1]], "sx": [[0, 0.1], [0.2, 1.08, "out"], [0.32, 1]], "sy": [[0, 0.7], [0.2, 1.04, "out"], [0.32, 1]] },
              "Words": { "late": 1, "alpha": [[0, 0], [0.15, 1]], "y": [[0, 40], [0.25, 0, "out"]] },
              "Hint": { "alpha": [[0, 0]] } } },
            "Next": { "time": 0.9, "keys": {
              "Prize": { "alpha": [[0, 0], [0.06, 1]], "y": [[0, -900], [0.3, 30, "in"], [0.42, -26, "out"], [0.54, 0, "in"]], "sx": [[0, 0.9], [0.28, 0.92], [0.33, 1.2], [0.44, 0.94], [0.56, 1]], "sy": [[0, 1.1], [0.28, 1.1], [0.33, 0.8], [0.44, 1.08], [0.56, 1]] },
              "Banner": { "late": 0.25, "sx": [[0, 1], [0.06, 0.2, "in"], [0.22, 1.08, "out"], [0.32, 1]], "y": [[0, 0], [0.1, 16], [0.3, 0]] },
              "Words": { "late": 0.45, "alpha": [[0, 0], [0.12, 1]], "y": [[0, 40], [0.25, 0, "out"]] },
              "Hint": { "alpha": [[0, 0]] } } },
            "Idle": { "time": 2.4, "loop": true, "keys": {
              "Prize": { "y": [[0, 0], [1.2, -14], [2.4, 0]], "turn": [[0, 0], [0.6, 2], [1.8, -2], [2.4, 0]] },
              "Hint": { "alpha": [[0, 0], [0.8, 1], [1.8, 1], [2.4, 0]] } } } },
          "layers": [{ "states": { "First": { "then": "Idle" }, "Next": { "then": "Idle" }, "Idle": {} } }]
        }
        """;

    private CofClaimViewModel viewModel = null!;
    private Routine? waiting;
    private Animator animator = null!;
    private Image bonusIcon = null!;
    private Label bannerLabel = null!;
    private Label bonusDescriptionLabel = null!;
    private SceneObject puzzleIconContainer = null!;
    private SceneObject rays = null!;

    public static SceneObject Build()
    {
        var prize = Box(
                Picture(out var icon, "UI/Icons/star").With<Image>(icon => icon.KeepsAspect = true).Filling(),
                Picture("Cof/Receipts/piece").At(Align.UpperRight, 40, 20).As(out var piece))
            .Named("Prize").With<UiGroup>().Sized(420, 420);
        return Box(
                Box().Named("Veil").With<Image>(veil => veil.Color = Color.Parse("#2410408F")).Filling(),
                Picture("UI/rays").Named("Rays").Tinted(Color.White.WithAlpha(.3f)).Sized(2400, 2400).At(Align.Centre, 0, 606).As(out var rays),
                CofFireworksView.Build().Sized(560, 1000).At(Align.Centre, -360, 420),
                CofFireworksView.Build().Sized(560, 1000).At(Align.Centre, 360, 420),
                Confetti().At(Align.Top, 0, 60),
                prize.At(Align.Centre, 0, 606),
                Row(OneLine(out var banner, Theme.TitleOn("gold") with { Size = 92 })).Named("Banner").With<UiGroup>().Painted("UI/ribbon_gold")
                    .With<Image>(ribbon => ribbon.BorderScale = 1.2f).Padded(new(140, 0, 140, 50)).Sized(1030, 218).At(Align.Centre, 0, 280),
                OneLine(out var words, Theme.OnColor(66, "#4A2760")).Named("Words").Sized(1180, 100).At(Align.Centre, 0, 126),
                OneLine(out _, Theme.OnColor(50, "#4A2760"), ScriptLocalization.COF_CLAIM.GO_ON).Named("Hint").Sized(1180, 80).At(Align.Centre, 0, -960))
            .Named("Claim").Filling().Hidden().With<TouchArea>()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofClaimView>(view =>
            {
                (view.animator, view.bonusIcon, view.puzzleIconContainer, view.rays) = (animator, icon, piece, rays);
                (view.bannerLabel, view.bonusDescriptionLabel) = (banner, words);
            });
    }

    /// <summary>Scraps of paper that sail down over the whole screen.</summary>
    private static SceneObject Confetti()
    {
        var made = Box().Named("Confetti");
        made.Attach(new Particles
        {
            Rate = 9,
            Loops = true,
            PlaysWhenEnabled = true,
            Look = new()
            {
                Pictures = [.. Enumerable.Range(1, 5).Select(number => Stage.Current.Assets.Picture($"Cof/Receipts/scrap_{number}"))],
                Scale = (.7f, 1.3f),
                Speed = (200, 420),
                Direction = (240, 300),
                Spin = (-260, 260),
                Area = new(1280, 0),
                LifeTime = (5, 8),
            },
        });
        return made;
    }

    public void SetViewModel(CofClaimViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.StateStream.Subscribe(state => Owner.SetActive(state == CofClaimViewState.Visible)).AddToDisposeBag(disposeBag);
        viewModel.NextItemStream.Subscribe(_ => ShowNextItem()).AddToDisposeBag(disposeBag);
        viewModel.FinishAnimationStream.Subscribe(_ => FinishAnimation()).AddToDisposeBag(disposeBag);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TouchArea>().Click += _ => viewModel.OnClick();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        rays.LocalTurn -= 9 * Stage.Time.Delta;
    }

    private void ShowNextItem()
    {
        (bannerLabel.Text, bonusIcon.Picture, bonusDescriptionLabel.Text) = (viewModel.RewardTypeName, viewModel.RewardIcon, viewModel.RewardDescription);
        puzzleIconContainer.SetActive(viewModel.RewardIsPuzzle);
        animator.Play(viewModel.AnimationName);
        viewModel.AnimationStarted();
        waiting?.Stop();
        waiting = StartRoutine(EndAnimation(animator.Length()));
    }

    private IEnumerator EndAnimation(double length)
    {
        yield return Wait.Seconds(length);
        viewModel.AnimationEnded();
    }

    private void FinishAnimation()
    {
        waiting?.Stop();
        animator.Play(viewModel.IdleAnimationName);
        viewModel.AnimationEnded();
    }
}
