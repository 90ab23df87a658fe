using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The cookie that was taken: it comes to the middle, waits for the server, and cracks.</summary>
public sealed class CofCookieView : SubscribingComponent
{
    public const float PrizeSize = 470;

    /// <summary>From the middle of the stage.</summary>
    public static readonly Vector2 PrizePlace = new(0, 250);

    private const string WaitingState = "Waiting";
    private const string OpenTrigger = "Open";
    private const float ZoomDuration = .4f;

    /// <summary>When the cookie cracks, and when its prize has come out, in seconds of its clip.</summary>
    private const float CrackTime = .5f, PrizeTime = .95f;

    /// <summary>The cookie rattles for as long as its flight may take, so that it never cracks on the way.</summary>
    private const string Clips = """
        {
          "clips": {
            "Waiting": { "time": 0.4, "keys": {
              "Veil": { "alpha": [[0, 0], [0.4, 0.7]] }, "Rays": { "alpha": [[0, 0]] }, "Glow": { "alpha": [[0, 0], [0.4, 0.5]], "sx": [[0, 0.5]], "sy": [[0, 0.5]] },
              "Left": { "alpha": [[0, 0]] }, "Right": { "alpha": [[0, 0]] }, "Prize": { "alpha": [[0, 0]] } } },
            "Open": { "time": 1.26, "keys": {
              "Veil": { "alpha": [[0, 0.7], [0.5, 1]] },
              "Flight": { "turn": [[0, 0], [0.12, -4], [0.2, 5], [0.27, -6], [0.34, 7], [0.4, -8], [0.46, 8], [0.5, 0]], "sx": [[0, 1], [0.4, 1], [0.5, 1.08]], "sy": [[0, 1], [0.4, 1], [0.5, 0.94]], "alpha": [[0, 1], [0.5, 1], [0.51, 0]] },
              "Glow": { "alpha": [[0, 0.5], [0.46, 0.6], [0.56, 1]], "sx": [[0, 0.5], [0.46, 0.5], [0.66, 1.25, "out"], [1, 1]], "sy": [[0, 0.5], [0.46, 0.5], [0.66, 1.25, "out"], [1, 1]] },
              "Rays": { "alpha": [[0, 0], [0.5, 0], [0.66, 1]], "sx": [[0, 0.3], [0.5, 0.3], [0.8, 1, "out"]], "sy": [[0, 0.3], [0.5, 0.3], [0.8, 1, "out"]] },
              "Left": { "alpha": [[0, 0], [0.49, 0], [0.5, 1]], "x": [[0, 150], [0.5, 150], [0.72, -34, "out"], [0.9, 6], [1.02, 0]], "y": [[0, -70], [0.5, -70], [0.66, -96, "out"], [0.86, 10, "in"], [1, 0]], "turn": [[0, -20], [0.5, -20], [0.74, 9, "out"], [0.92, -3], [1.05, 0]] },
              "Right": { "alpha": [[0, 0], [0.49, 0], [0.5, 1]], "x": [[0, -150], [0.5, -150], [0.72, 34, "out"], [0.9, -6], [1.02, 0]], "y": [[0, -70], [0.5, -70], [0.66, -96, "out"], [0.86, 10, "in"], [1, 0]], "turn": [[0, 20], [0.5, 20], [0.74, -9, "out"], [0.92, 3], [1.05, 0]] },
              "Prize": { "alpha": [[0, 0], [0.51, 0], [0.55, 1]], "y": [[0, 150], [0.51, 150], [0.8, -54, "out"], [1, 10, "in"], [1.12, 0]], "sx": [[0, 0.2], [0.51, 0.2], [0.8, 1.16, "out"], [1, 0.95], [1.14, 1.02], [1.26, 1]], "sy": [[0, 0.2], [0.51, 0.2], [0.8, 1.2, "out"], [1, 0.92], [1.14, 1.03], [1.26, 1]], "turn": [[0, -40], [0.51, -40], [0.84, 7, "out"], [1.06, -3], [1.2, 0]] } } },
            "Shine": { "time": 40, "loop": true, "keys": { "Rays": { "turn": [[0, 0], [40, 360, "line"]] } } },
            "Float": { "time": 2.6, "loop": true, "keys": { "Prize/Inside": { "y": [[0, 0], [1.3, -16], [2.6, 0]], "turn": [[0, -1.5], [1.3, 1.5], [2.6, -1.5]] } } }
          },
          "layers": [
            { "start": "Waiting", "states": { "Waiting": {}, "Open": {} }, "triggers": { "Open": "Open" } },
            { "start": "Shine", "states": { "Shine": {} } },
            { "start": "Float", "states": { "Float": {} } }
          ]
        }
        """;

    private static readonly Vector2 TargetScale = new(2.5f);
    private readonly Subject<Unit> onZoomAnimationOverSubject = new();
    private Image bonusIcon = null!;
    private SceneObject valueContainer = null!;
    private SceneObject descriptionContainer = null!;
    private SceneObject slip = null!;
    private Label valueLabel = null!;
    private Label descriptionLabel = null!;
    private SceneObject puzzleIconContainer = null!;
    private ReactiveButtonView buttonView = null!;
    private Animator cookieAnimator = null!;
    private CofCookieClosedView cookieClosedView = null!;
    private Particles crumbs = null!;
    private CofCookieViewModel viewModel = null!;
    private Routine? reveal;
    private bool zoomAnimationFinished;

    public static SceneObject Build()
    {
        var flight = Box(CofCookieClosedView.Build(out var closed)).Named("Flight").With<Group>().Sized(10, 10).At(Align.Centre, 0, 130);
        var prize = Box(Box(
                Picture(out var icon, "Cof/cof_roach").With<Image>(icon => icon.KeepsAspect = true).Filling(),
                Picture("Cof/Receipts/piece").At(Align.UpperRight, 30, 30).As(out var piece),
                Row(OneLine(out var value, Theme.OnColor(92, "#7A4A30"))).Named("Value").At(Align.Bottom, 0, -46).As(out var valueBox)).Named("Inside").Filling())
            .Named("Prize").With<Group>().Sized(PrizeSize, PrizeSize).At(Align.Centre, PrizePlace.X, PrizePlace.Y);
        var words = Row(OneLine(out var description, Theme.Heading with { Size = 68 }).Sized(880, 150)).Painted(Path("slip")).Sized(1016, 214).Turned(1.5f).At(Align.Centre, 0, -416).As(out var slip);
        var done = Button(out ReactiveButtonView button, Look.Buy, Picture("UI/Icons/check").Sized(120, 120)).Named("DoneButton").Sized(260, 190).At(Align.Centre, 0, -740);
        return Box(
                Box().Named("Veil").With<Image>(veil => veil.Color = Color.Parse("#2B1230B8")).With<TouchArea>().Filling(-400, -400, -400, -400),
                Picture("UI/rays").Named("Rays").Tinted(Color.White.WithAlpha(.45f)).Sized(2600, 2600).At(Align.Centre, 0, 190),
                Picture("UI/glow").Named("Glow").Sized(1300, 1300).At(Align.Centre, 0, 190),
                flight,
                Picture(Path("cookie_left")).Named("Left").Sized(480, 424).At(Align.Centre, -300, -40).Turned(-20),
                Picture(Path("cookie_right")).Named("Right").Sized(480, 424).At(Align.Centre, 300, -40).Turned(20),
                prize,
                Box().Named("Crumbs").At(Align.Centre, 0, 130).As(out var crumbs),
                Box(words, done).Named("Description").Filling().As(out var texts))
            .Named("OpenedCookie").Filling().Hidden().With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator).With<Afterimage>(light => light.Seconds = .16f)
            .With<CofCookieView>(view =>
            {
                (view.bonusIcon, view.puzzleIconContainer, view.valueContainer, view.valueLabel) = (icon, piece, valueBox, value);
                (view.descriptionContainer, view.slip, view.descriptionLabel, view.buttonView) = (texts, slip, description, button);
                (view.cookieAnimator, view.cookieClosedView) = (animator, closed);
                view.crumbs = crumbs.Attach(new Particles
                {
                    Burst = 16,
                    Look = new()
                    {
                        Pictures = [Stage.Current.Assets.Picture(Path("crumb"))],
                        Scale = (.6f, 1.3f),
                        Speed = (500, 1300),
                        Direction = (20, 160),
                        Gravity = new(0, -2600),
                        Spin = (-500, 500),
                        Area = new(420, 120),
                        LifeTime = (.9f, 1.5f),
                    },
                });
            });
    }

    public void SetViewModel(CofCookieViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        onZoomAnimationOverSubject.Subscribe(_ => viewModel.PlayCookieOpenSound()).AddToDisposeBag(disposeBag);
        viewModel.ActiveStream.Subscribe(isActive =>
        {
            if (isActive)
                SetupCookie();
            else
                ResetView();
        }).AddToDisposeBag(disposeBag);
    }

    /// <summary>Brings a cookie from its plate to the middle. One that is still open stays.</summary>
    /// <param name="position">Where the plate is in the scene.</param>
    public void ZoomCookieFromPosition(Vector2 position)
    {
        if (Owner.ActiveSelf)
            return;
        descriptionContainer.SetActive(false);
        Owner.SetActive(true);
        cookieClosedView.Owner.SetActive(true);
        cookieAnimator.Play(WaitingState);
        cookieClosedView.SetInitialPosition(position);
        cookieClosedView.SetTransitionDuration(ZoomDuration);
        cookieClosedView.SetActionOnComplete(() => zoomAnimationFinished = true);
        zoomAnimationFinished = false;
        cookieClosedView.ChangePosition(Vector2.Zero);
        cookieClosedView.ChangeScale(TargetScale);
    }

    public void SetDismissButtonEnabled(bool enabled) => buttonView.SetButtonEnabled(enabled);

    private void SetupCookie()
    {
        buttonView.SetViewModel(viewModel.CreateAndSetupDismissButtonViewModel());
        SetDismissButtonEnabled(false);
        bonusIcon.Picture = viewModel.BonusIcon;
        puzzleIconContainer.SetActive(viewModel.IsPuzzle);
        valueContainer.SetActive(!viewModel.IsPuzzle && viewModel.HasValue);
        valueLabel.Text = viewModel.ValueString;
        descriptionLabel.Text = viewModel.BonusDescription;
        // A cockroach needs no introduction.
        slip.SetActive(viewModel.BonusDescription.Length > 0);
        cookieAnimator.SetTrigger(OpenTrigger);
        reveal?.Stop();
        reveal = StartRoutine(Reveal(cookieAnimator.Length()));
        StartRoutine(Crumble(cookieAnimator.Length()));
    }

    private IEnumerator Reveal(double openTime)
    {
        while (!zoomAnimationFinished)
            yield return null;
        onZoomAnimationOverSubject.OnNext(Unit.Default);
        yield return Wait.Until(() => cookieAnimator.Progress() * openTime >= PrizeTime);
        viewModel.RewardDidShow();
        SetDismissButtonEnabled(true);
        descriptionContainer.SetActive(true);
        Scaler.Settle(descriptionContainer, .8f, .16f);
    }

    private IEnumerator Crumble(double openTime)
    {
        yield return Wait.Until(() => cookieAnimator.Progress() * openTime >= CrackTime);
        crumbs.Play();
    }

    private void ResetView()
    {
        SetDismissButtonEnabled(false);
        descriptionContainer.SetActive(false);
        Owner.SetActive(false);
    }
}

/// <summary>The closed cookie on its way from the plate.</summary>
public sealed class CofCookieClosedView : Component
{
    private UIMovementController movementController = null!;
    private UIScaleController scaleController = null!;
    private Action? onComplete;

    public static SceneObject Build(out CofCookieClosedView view) =>
        Picture(Path("cookie")).Named("Closed").Sized(CofCookieSmallView.Width, CofCookieSmallView.Height).At(Align.Centre)
            .With(out UIMovementController movement).With(out UIScaleController scale)
            .With<CofCookieClosedView>(closed => (closed.movementController, closed.scaleController) = (movement, scale)).With(out view);

    public void SetInitialPosition(Vector2 position) => (Owner.Position, Owner.LocalScale) = (position, Vector2.One);

    public void SetTransitionDuration(float duration)
    {
        movementController.SetDuration(duration);
        scaleController.SetDuration(duration);
    }

    public void SetActionOnComplete(Action action) => onComplete = action;

    public void ChangePosition(Vector2 target) => movementController.LerpTo(target, () => onComplete?.Invoke());

    public void ChangeScale(Vector2 target) => scaleController.LerpTo(target);
}
