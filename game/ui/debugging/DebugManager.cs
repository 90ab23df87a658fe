/*
 * Stacks developer labels at the left: the loading time, the countdowns with the other debug
 * lines, and the frame rate. Build creates the object and hands over two labels;
 * ConstructWithInjection supplies the data and waits for loading to finish. Until then OnFrame
 * leaves the countdown label alone. In production OnCreate switches the whole object off.
 */
using System.Diagnostics;
using System.Globalization;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui.Debugging;

public static class DebugConfig
{
    public static bool DebugLabelsDisabled => ConfigData.Environment == AppEnvironment.Production;
}

/// <summary>Has a line of its own among what developers see.</summary>
public interface IDebugLine
{
    string DebugLine { get; }
}

/// <summary>Shows developers how long the start took and what the timers do, and names what they press. Players never see it.</summary>
public sealed class DebugManager : SubscribingComponent
{
    private Occupancy restaurant = null!;
    private List<IDebugLine> otherLines = [];
    private bool initialized;

    public Label TimesLeft { get; private set; } = null!;

    public Label TimeSinceStartup { get; private set; } = null!;

    public static SceneObject Build() => Column(Label(out var timesLeft, Theme.Small), Label(out var startup, Theme.Small), Label("", Theme.Small).With<FPSLabel>())
        .Named("DebugManager").Aligned(Align.Left).At(Align.Left, 20)
        .With<DebugManager>(labels => (labels.TimesLeft, labels.TimeSinceStartup) = (timesLeft, startup));

    public void ConstructWithInjection(Occupancy restaurant, IEnumerable<IDebugLine> otherLines, IGameLoading gameLoading, Stopwatch stopwatch)
    {
        this.restaurant = restaurant;
        this.otherLines = [.. otherLines];
        // Only the first finished load stops the watch, so a later one can't overwrite the start
        // time.
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ =>
        {
            stopwatch.Stop();
            TimeSinceStartup.Text = $"LT: {stopwatch.Elapsed.Seconds}:{stopwatch.Elapsed.Milliseconds}";
            initialized = true;
        }).AddToDisposeBag(disposeBag);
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
        // Mirrors OnEnable. Without this, each further enabling would add a handler and log every
        // press once more.
        Stage.Touches.Pressed -= TellPressed;
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (initialized)
            TimesLeft.Text = string.Join('\n', restaurant.Countdowns.Select(TimeLeftOf).Concat(otherLines.Select(other => other.DebugLine)));
    }

    /// <summary>
    /// An overdue countdown reads 0 rather than a negative number. Halves go to the even neighbour:
    /// 2.5 reads 2, 3.5 reads 4.
    /// </summary>
    private static string TimeLeftOf(EventCountdown countdown) =>
        $"{countdown.Label}: {Math.Round(Math.Max(0, countdown.TimeLeft), MidpointRounding.ToEven).ToString(CultureInfo.CurrentCulture)}";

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
        // Unscaled time keeps the rate true when game time is slowed or stopped.
        timer += Stage.Time.UnscaledDelta;
        framesCounter++;
        // With frames of .3 seconds the fourth brings the timer to 1.2, and the label reads 4. The
        // surplus .2 is dropped, not carried over.
        if (timer < 1)
            return;
        Owner.Require<Label>().Text = $"FPS: {framesCounter}";
        ResetVariables();
    }
}
