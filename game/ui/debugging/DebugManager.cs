using System.Diagnostics;
using System.Globalization;
using System.Reactive.Linq;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui.Debugging;

public static class DebugConfig
{
    public static bool DebugLabelsDisabled => ConfigData.Environment == AppEnvironment.Production;
}

/// <summary>Shows developers how long the start took and what the timers do, and names what they press. Players never see it.</summary>
public sealed class DebugManager : SubscribingComponent
{
    private ITimeManager timeManager = null!;
    private bool initialized;

    public Label DebugTimeToSleepMode { get; private set; } = null!;

    public Label DebugTimeToInactivityCall { get; private set; } = null!;

    public Label DebugTimeToServingPlayer { get; private set; } = null!;

    public Label DebugTimeToPhone { get; private set; } = null!;

    public Label DebugTimeToSpecialOrder { get; private set; } = null!;

    public Label DebugTimeToWhatsCookingLabel { get; private set; } = null!;

    public Label TimeSinceStartup { get; private set; } = null!;

    public static SceneObject Build() => Column(
            Label(out var sleepMode, Theme.Small), Label(out var inactivityCall, Theme.Small),
            Label(out var servingPlatter, Theme.Small), Label(out var phone, Theme.Small),
            Label(out var specialOrder, Theme.Small), Label(out var whatsCooking, Theme.Small),
            Label(out var startup, Theme.Small),
            Label("", Theme.Small).With<FPSLabel>())
        .Named("DebugManager").Aligned(Align.Left).At(Align.Left, 20)
        .With<DebugManager>(labels =>
        {
            (labels.DebugTimeToSleepMode, labels.DebugTimeToInactivityCall, labels.TimeSinceStartup) = (sleepMode, inactivityCall, startup);
            (labels.DebugTimeToServingPlayer, labels.DebugTimeToPhone) = (servingPlatter, phone);
            (labels.DebugTimeToSpecialOrder, labels.DebugTimeToWhatsCookingLabel) = (specialOrder, whatsCooking);
        });

    public void ConstructWithInjection(ITimeManager timeManager, IGameLoading gameLoading, Stopwatch stopwatch)
    {
        this.timeManager = timeManager;
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ =>
        {
            stopwatch.Stop();
            TimeSinceStartup.Text = $"LT: {stopwatch.Elapsed.Seconds}:{stopwatch.Elapsed.Milliseconds}";
            initialized = true;
        }).AddToDisposeBag(disposeBag);
    }

    public void ShowTimeLeft(Label label, string prefix, double seconds)
    {
        if (Owner.IsActive)
            label.Text = prefix + Math.Round(seconds, MidpointRounding.ToEven).ToString(CultureInfo.CurrentCulture);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (DebugConfig.DebugLabelsDisabled)
            Owner.SetActive(false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Touches.Pressed += TellPressed;
    }

    protected override void OnDisable()
    {
        Stage.Touches.Pressed -= TellPressed;
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!initialized)
            return;
        ShowTimeLeft(DebugTimeToSleepMode, "SM: ", timeManager.TimersHolder.SleepModeTimer.TimeLeft);
        ShowTimeLeft(DebugTimeToInactivityCall, "IAC: ", timeManager.TimersHolder.InactivityTimer.TimeLeft);
    }

    private static void TellPressed(TouchArea? pressed)
    {
        if (pressed is not null)
            Log.Info($"pressed: {pressed.Owner}");
    }
}

/// <summary>Counts the frames of each second.</summary>
public sealed class FPSLabel : Component
{
    private float timer;
    private int framesCounter;

    public void ResetVariables() => (timer, framesCounter) = (0, 0);

    protected override void OnFrame()
    {
        base.OnFrame();
        timer += Stage.Time.UnscaledDelta;
        framesCounter++;
        if (timer < 1)
            return;
        Owner.Require<Label>().Text = $"FPS: {framesCounter}";
        ResetVariables();
    }
}
