using System.Numerics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Scrolling;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Progress.Missions;

/// <summary>The current mission at the top of the screen. It turns gold when there is something to collect.</summary>
public sealed class MissionCapsule : SubscribingComponent
{
    private const string InProgress = "MissionInProgress", Completed = "MissionCompleted";

    private const string Clips = """
        { "clips": {
            "MissionInProgress": { "time": 0.3, "keys": {
              "Work": { "alpha": [[0, 0], [0.15, 1]] }, "Done": { "alpha": [[0, 0]] },
              "Sign": { "sx": [[0, 0.7], [0.18, 1.1, "out"], [0.3, 1]], "sy": [[0, 0.7], [0.18, 1.1, "out"], [0.3, 1]] } } },
            "MissionCompleted": { "time": 0.7, "keys": {
              ".": { "sx": [[0, 1], [0.16, 1.08, "out"], [0.32, 0.98], [0.45, 1]], "sy": [[0, 1], [0.16, 1.12, "out"], [0.32, 0.97], [0.45, 1]] },
              "Work": { "alpha": [[0, 1], [0.1, 0]] }, "Done": { "alpha": [[0, 0], [0.1, 1]] },
              "Done/Check": { "sx": [[0.1, 0], [0.34, 1.25, "out"], [0.5, 1]], "sy": [[0.1, 0], [0.34, 1.25, "out"], [0.5, 1]], "turn": [[0.1, -40], [0.34, 8], [0.5, 0]] },
              "Done/Spark": { "sx": [[0.2, 0], [0.45, 1.3, "out"], [0.7, 1]], "sy": [[0.2, 0], [0.45, 1.3, "out"], [0.7, 1]], "turn": [[0.2, -60], [0.7, 0]] } } } },
          "layers": [{ "start": "MissionInProgress", "states": { "MissionInProgress": {}, "MissionCompleted": {} } }] }
        """;

    /// <summary>Where a title that runs by fades into the paper.</summary>
    private const float SoftEnd = 24;

    private IMissionsManager missionsManager = null!;
    private IResourcesLoader resourcesLoader = null!;
    private MarqueeEffect missionLabel = null!;
    private MissionSliderController sliderController = null!;
    private Image icon = null!;
    private bool isMissionCompleted;

    public static SceneObject Build()
    {
        var words = Row(Label(out var label, Theme.Heading with { Size = 45 })).At(Align.Left).With<MarqueeEffect>(line =>
            (line.ScrollSpeed, line.SoftEnd, line.NormalColor, line.TransitionalColor) = (110, SoftEnd, Theme.Ink, Theme.Ink)).With<MarqueeEffect>(out var marquee);
        label.Wraps = false;
        var bar = ProgressBar(out var slider, isSmall: true).With<MissionSliderController>(made => made.FillSlider = slider).With<MissionSliderController>(out var mover);
        var window = Box(words, Fade(Align.Left, 90), Fade(Align.Right, -90)).Clipped().Sized(624, 60);
        var work = Box(window.At(Align.UpperLeft, 140, -12), bar.Wide(604).At(Align.UpperLeft, 152, -72))
            .Named("Work").Painted("UI/mission_capsule").With<Group>().Filling();
        var done = Box(
                Picture("UI/mission_capsule_done").Filling(-28, -26, -28, -30),
                OneLine(out _, Theme.OnColor(52, "#B4661A"), ScriptLocalization.MISSIONS.MISSION_COMPLETED.ToUpperInvariant()).Filling(146, 8, 40, 18),
                Picture("UI/disc_green").Named("Check").Sized(148, 148).Holding(Picture("UI/Icons/check").Sized(84, 84).At(Align.Centre)).At(Align.Left, -16, 4),
                Picture("UI/sparkle").Named("Spark").Sized(70, 70).At(Align.UpperRight, 8, 22))
            .Named("Done").With<Group>().Filling();
        var sign = Picture("UI/disc_blue").Named("Sign").Sized(148, 148).Holding(Picture(out var icon, "UI/Icons/chop").Sized(98, 98).At(Align.Centre)).At(Align.Left, -16, 4);
        icon.KeepsAspect = true;
        return Box(work, sign, done).Named("MissionCapsule").Sized(800, 138).With<Button>()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<MissionCapsule>(capsule => (capsule.missionLabel, capsule.sliderController, capsule.icon) = (marquee, mover, icon));
    }

    public void ConstructWithInjection(
        IMissionsManager missionsManager,
        MissionPopupsManager missionPopupsManager,
        HUDBlocker hudBlocker,
        Occupancy restaurant,
        ITutorialProgress tutorialProgress,
        IResourcesLoader resourcesLoader)
    {
        (this.missionsManager, this.resourcesLoader) = (missionsManager, resourcesLoader);
        missionsManager.MissionStartStream.Subscribe(_ => ShowMission()).AddToDisposeBag(disposeBag);
        missionsManager.MissionProgressChangeStream.Subscribe(ShowProgress).AddToDisposeBag(disposeBag);
        Owner.Require<Button>().Clicks.Subscribe(_ =>
        {
            // The tutorial takes no player away from a boost.
            if (hudBlocker.ShouldHandleInput && (tutorialProgress.IsTutorialInFreeMode || !restaurant.Has(Occupant.Chops)))
                missionPopupsManager.OpenPopup();
        }).AddToDisposeBag(disposeBag);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Owner.Require<Animator>().Play(isMissionCompleted ? Completed : InProgress);
    }

    private static SceneObject Fade(Vector2 side, float turn) =>
        Picture("UI/list_fade").Tinted(Color.Parse("#FFF6E3")).Sized(64, SoftEnd).At(side, side.X == 0 ? SoftEnd / 2 - 32 : 32 - SoftEnd / 2).Turned(turn);

    private void ShowMission()
    {
        Owner.SetActive(true);
        icon.Picture = resourcesLoader.LoadSprite(missionsManager.CurrentMission.IconPath);
        missionLabel.InitializeLabel(missionsManager.CurrentMission.GetInfoHUD());
        ShowProgress(missionsManager.CurrentMission.Share);
    }

    private void ShowProgress(double progress)
    {
        sliderController.SetProgress((float)progress);
        if (progress < 1)
            missionLabel.ReplaceText(missionsManager.CurrentMission.GetInfoHUD());
        if (isMissionCompleted == progress >= 1)
            return;
        isMissionCompleted = progress >= 1;
        Owner.Require<Animator>().Play(isMissionCompleted ? Completed : InProgress);
    }
}

/// <summary>Fills the bar smoothly. Little steps and the way back to nothing are made at once.</summary>
public sealed class MissionSliderController : Lerper<float>
{
    private const float SmallestMove = .02f;
    private const float Seconds = .15f;
    private float lastValue;

    public Slider FillSlider { get; set; } = null!;

    public void SetProgress(float progress)
    {
        lastValue = progress;
        if (!IsRunning)
            return;
        if (progress - FillSlider.Value < SmallestMove)
        {
            StopLerping();
            FillSlider.Value = progress;
            return;
        }
        // The balance may grow with every frame, and a bar that set out anew each time would never get anywhere.
        if (IsLerping)
        {
            target = progress;
            return;
        }
        SetDuration(Seconds);
        LerpTo(progress);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetProgress(lastValue);
    }

    protected override void SetStart() => start = FillSlider.Value;

    protected override void LerpValue(float progress) => FillSlider.Value = float.Lerp(start, target, Math.Min(1, progress));
}
