using System.Collections.Concurrent;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Engine;

/// <summary>Takes a fault.</summary>
/// <param name="fault">What went wrong.</param>
/// <param name="place">What has it: the component, with its object's path.</param>
public delegate void FaultHandler(Exception fault, string place);

/// <summary>
/// Everything that runs: scenes, routines and clocks. A window turns it at the screen's pace, a test by hand.
/// All game code runs inside its calls, on one thread.
/// </summary>
public sealed class Stage : IDisposable
{
    /// <summary>In seconds. If something else holds up a turn for so long, pictures are painted in vain, and that is all.</summary>
    private const double LongestTurn = 2;

    [ThreadStatic]
    private static Stage? current;

    private readonly ConcurrentQueue<Action> posted = [];
    private readonly List<SceneObject> doomed = [];
    private double fixedTime;
    private double lastTurn = double.PositiveInfinity;
    private bool isMinimised;

    /// <summary>Sets up an empty stage and makes it the current one.</summary>
    public Stage(IDevice device, int randomSeed = 0)
    {
        current = this;
        Device = device;
        Random = new Random(randomSeed);
        Hooks = new Hooks();
        Routines = new RoutineRunner(this);
        Fingers = new Fingers(this);
        Colliders = new Colliders(this);
        Touches = new TouchRouter(this);
        Scenes = new SceneSet(this);
    }

    /// <summary>The stage whose code is running on this thread.</summary>
    public static Stage Current => current ?? throw new InvalidOperationException("No stage has been set up on this thread.");

    internal static Stage? Running => current;

    /// <summary>The machine: its uptime, its settings and the player's folder.</summary>
    public IDevice Device { get; }

    /// <summary>The clocks of the frames.</summary>
    public StageTime Time { get; } = new();

    /// <summary>For timed streams: hand it to intervals, delays and timers.</summary>
    public StageScheduler Scheduler { get; } = new();

    /// <summary>Loads and unloads scenes.</summary>
    public SceneSet Scenes { get; }

    /// <summary>Leads fingers to what lies below them in the interface.</summary>
    public TouchRouter Touches { get; }

    /// <summary>Keeps the rectangles of the interface in place.</summary>
    public LayoutQueue Layouts { get; } = new();

    /// <summary>The play area and the cameras.</summary>
    public Screen Screen { get; } = new();

    /// <summary>Fingers and the mouse, on whatever they are.</summary>
    public Fingers Fingers { get; }

    /// <summary>Keys and typed text.</summary>
    public Keyboard Keyboard { get; } = new();

    /// <summary>What fingers can find in the world.</summary>
    public Colliders Colliders { get; }

    /// <summary>Pictures, texts and sounds that come with the game.</summary>
    public Assets Assets { get => field ??= new(Assets.FindFolder(), PaintedPictures.Find()); set; }

    /// <summary>Null where nobody listens.</summary>
    public ISoundDevice? SoundDevice { get; set; }

    /// <summary>Trees of objects that are made again and again.</summary>
    public Templates Templates { get; } = new();

    /// <summary>The fonts, each loaded when it is first used.</summary>
    public FontSet Fonts => field ??= new(() => Assets);

    /// <summary>All running routines. Components start theirs with <see cref="Component.StartRoutine"/>.</summary>
    public RoutineRunner Routines { get; }

    /// <summary>Every chance in the game is drawn here, so that a test can repeat it.</summary>
    public Random Random { get; set; }

    /// <summary>Gives services to objects of scenes that have no injector of their own.</summary>
    public Action<object>? Injector { get; set; }

    /// <summary>Takes the faults of hooks and routines, so that one broken feature doesn't end the game. Without it they are thrown.</summary>
    public FaultHandler? FaultHandler { get; set; }

    /// <summary>Whether the window has the focus. Without it there are frames only as long as <see cref="RunsUnattended"/> says so.</summary>
    public bool HasFocus { get; private set; } = true;

    /// <summary>Says whether frames go on beside the window that has the focus: silent, and deaf to fingers. Nothing does without it.</summary>
    public Func<bool>? RunsUnattended { get; set; }

    /// <summary>Nothing can have changed in the last turn: there was no frame, and no result came.</summary>
    public bool IsStill { get; private set; }

    /// <summary>The end has been announced.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Counts up whenever an object comes, goes, moves in the tree or is switched.</summary>
    public int TreeVersion { get; private set; }

    internal Hooks Hooks { get; }

    /// <summary>The machine has slept: this turn comes seconds after the last one.</summary>
    public event Action? Woken;

    /// <summary>Runs something on the game's thread between two frames; may be called from any thread.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs something on another thread while the frames go on. It knows the stage, but must leave alone what frames change.</summary>
    public Task RunBeside(Action action) => Task.Run(() =>
    {
        var before = current;
        current = this;
        try
        {
            action();
        }
        finally
        {
            current = before;
        }
    });

    /// <summary>One turn: posted results, input, fixed steps, frames, routines, poses, late frames, layout.</summary>
    public void RunFrame(double seconds)
    {
        current = this;
        NoteSleep();
        var hasResults = !posted.IsEmpty;
        RunPosted();
        // What fingers did without focus was not meant for the game.
        if (!HasFocus)
            Fingers.ReleaseAll();
        var isRunning = HasFocus || (!isMinimised && RunsUnattended?.Invoke() == true);
        IsStill = !isRunning && !hasResults;
        if (!isRunning)
            return;

        Time.Advance(seconds);
        Fingers.RunFrame(Time.UnscaledDelta);
        Keyboard.RunFrame();
        for (fixedTime += Time.Delta; fixedTime >= StageTime.FixedDelta - 1e-6; fixedTime -= StageTime.FixedDelta)
        {
            Hooks.RunFixedStep(this);
            Routines.Run(RoutinePhase.FixedStep);
        }
        Time.SinceFixedStep = (float)fixedTime;
        Scheduler.Advance(this, Time.UnscaledDelta);
        Hooks.RunFrame(this);
        Routines.Run(RoutinePhase.Frame);
        Hooks.RunPoses(this);
        Hooks.RunLateFrame(this);
        Layouts.Run();
        Routines.Run(RoutinePhase.EndOfFrame);
        DestroyDoomed();
    }

    private void NoteSleep()
    {
        var now = Device.Uptime;
        if (now > lastTurn + LongestTurn)
            Post(() => Woken?.Invoke());
        lastTurn = now;
    }

    /// <summary>Tells components that the window gained or lost the focus.</summary>
    public void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus)
            return;
        HasFocus = hasFocus;
        current = this;
        if (!hasFocus)
            Fingers.ReleaseAll();
        SoundDevice?.SetPaused(!hasFocus);
        Tell(hasFocus ? ApplicationEvent.FocusGained : ApplicationEvent.FocusLost);
    }

    /// <summary>Tells components that the window was put away or brought back.</summary>
    public void SetMinimised(bool minimised)
    {
        isMinimised = minimised;
        Tell(minimised ? ApplicationEvent.Minimised : ApplicationEvent.Restored);
    }

    /// <summary>Announces the end; whoever must save does so inside this call.</summary>
    public void Quit()
    {
        if (IsQuitting)
            return;
        IsQuitting = true;
        Tell(ApplicationEvent.Quitting);
    }

    private void Tell(ApplicationEvent happened)
    {
        current = this;
        Hooks.Tell(this, happened);
    }

    /// <summary>The first active object of that name, in the order of scenes and tree.</summary>
    public SceneObject? Find(string name) => FindActive(found => found.Name == name);

    /// <summary>The first active object with that tag.</summary>
    public SceneObject? FindByTag(string tag) => FindActive(found => found.Tag == tag);

    private SceneObject? FindActive(Predicate<SceneObject> fits)
    {
        foreach (var root in AllRoots())
        {
            if (FindActive(root, fits) is { } found)
                return found;
        }
        return null;
    }

    private static SceneObject? FindActive(SceneObject at, Predicate<SceneObject> fits)
    {
        if (!at.IsActive)
            return null;
        if (fits(at))
            return at;
        foreach (var child in at.Children)
        {
            if (FindActive(child, fits) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>The top objects of all scenes, in the order in which the scenes were loaded; the lasting ones come first.</summary>
    public IEnumerable<SceneObject> AllRoots() => Scenes.Loaded.Prepend(Scenes.Lasting).SelectMany(scene => scene.Roots);

    internal void NoteTreeChange() => TreeVersion++;

    internal void DestroyLater(SceneObject target) => doomed.Add(target);

    /// <summary>Calls game code so that its fault goes to the handler, if there is one. False when it failed.</summary>
    public bool Guard<T>(T target, Action<T> call)
    {
        try
        {
            call(target);
            return true;
        }
        catch (Exception fault) when (FaultHandler is not null)
        {
            FaultHandler(fault, FaultPlace.Describe(target));
            return false;
        }
    }

    private void RunPosted()
    {
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
            Guard(action, static run => run());
    }

    private void DestroyDoomed()
    {
        for (var i = 0; i < doomed.Count; i++)
            doomed[i].DestroyNow();
        doomed.Clear();
    }

    /// <summary>Takes down all scenes; whatever they own is disposed.</summary>
    public void Dispose()
    {
        var other = current == this ? null : current;
        current = this;
        Scenes.CloseAll();
        Routines.StopAll();
        current = other;
    }
}
