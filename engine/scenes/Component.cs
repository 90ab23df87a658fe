using System.Collections;

namespace Sizzlecrest.Engine;

/// <summary>
/// Makes a scene object do something. Override the hooks you need and call the base first.
/// Order of life: created (injected, fields filled in), first enabled, enabled, started before the first frame,
/// then fixed steps, frames and late frames, disabled, destroyed.
/// </summary>
public abstract class Component
{
    private bool isEnabled = true;
    private bool isCreated;
    private bool wasEnabled;
    internal bool WasStarted;
    internal bool WaitsForStart;

    /// <summary>The object that the component belongs to.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    /// <summary>Everything that runs: clocks, input, scenes, assets.</summary>
    public Stage Stage => Owner.Scene?.Stage ?? Stage.Current;

    /// <summary>The object's name.</summary>
    public string Name => Owner.Name;

    /// <summary>Gone for good, alone or with its object.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>The component's own switch.</summary>
    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value)
                return;
            isEnabled = value;
            UpdateRunning();
        }
    }

    /// <summary>Switched on, on an active object: it gets frames.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Lower ones get their frames earlier. Read once, when the component is first enabled.</summary>
    protected virtual int FrameOrder => 0;

    // ---- Hooks

    /// <summary>After injection, also on objects that are switched off.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Once, when the component and its object are switched on for the first time.</summary>
    protected virtual void OnFirstEnable() { }

    /// <summary>Whenever the component or its object is switched on, inside the call that does so.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before the first fixed step or frame.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every <see cref="StageTime.FixedDelta"/> seconds, none or several times a frame.</summary>
    protected virtual void OnFixedStep() { }

    /// <summary>Once a frame, after input and fixed steps.</summary>
    protected virtual void OnFrame() { }

    /// <summary>After frames and routines: animations put their figures into pose.</summary>
    protected virtual void OnPose() { }

    /// <summary>When everything has moved; only layout and drawing come after it.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>Whenever the component or its object is switched off, inside the call that does so.</summary>
    protected virtual void OnDisable() { }

    /// <summary>The end, also for a component that was never switched on.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Focus, minimising and quitting of the whole application.</summary>
    protected virtual void OnApplication(ApplicationEvent happened) { }

    /// <summary>The object hangs below another one. Also told to sleeping and switched-off objects.</summary>
    protected virtual void OnParentChange() { }

    /// <summary>A child came, went, changed places or was switched. Also told to sleeping and switched-off objects.</summary>
    protected virtual void OnChildrenChange() { }

    // ---- Routines

    /// <summary>Starts a routine: its first step runs now, then one each frame, until it ends or this object is switched off.</summary>
    public Routine StartRoutine(IEnumerator steps) => Stage.Routines.Start(this, steps);

    /// <summary>Ends a routine. Called from the routine's own step, that step still finishes.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Ends every routine that this component has started.</summary>
    public void StopAllRoutines() => Stage.Routines.StopAllOf(this);

    // ---- Called by the stage

    internal int Rank => FrameOrder;

    internal void CallStart() => OnStart();

    internal void CallFixedStep() => OnFixedStep();

    internal void CallFrame() => OnFrame();

    internal void CallPose() => OnPose();

    internal void CallLateFrame() => OnLateFrame();

    internal void CallApplication(ApplicationEvent happened) => OnApplication(happened);

    internal void CallParentChange() => OnParentChange();

    internal void CallChildrenChange() => OnChildrenChange();

    // ---- Life

    /// <summary>Removes this component at once.</summary>
    public void Remove()
    {
        EndLife();
        Owner.Forget(this);
    }

    internal void Create(Scene scene)
    {
        if (isCreated)
            return;
        isCreated = true;
        // What could not be created stays off, instead of failing in every frame.
        if (!scene.Stage.Guard((component: this, scene), static made => made.component.BeginLife(made.scene)))
            isEnabled = false;
    }

    private void BeginLife(Scene scene)
    {
        scene.Inject(this);
        OnCreate();
    }

    internal void UpdateRunning()
    {
        if (!Owner.IsActive)
            Owner.Scene?.Stage.Routines.StopAllOf(this);
        var running = isEnabled && isCreated && !IsDestroyed && Owner.IsActive;
        if (IsRunning == running)
            return;
        IsRunning = running;
        var stage = Stage;
        stage.NoteTreeChange();
        if (!running)
        {
            stage.Hooks.Remove(this);
            stage.Guard(this, static stopped => stopped.OnDisable());
            return;
        }
        if (!wasEnabled)
        {
            wasEnabled = true;
            stage.Guard(this, static started => started.OnFirstEnable());
            if (!IsRunning)
                return;
        }
        stage.Hooks.Add(this);
        stage.Guard(this, static started => started.OnEnable());
    }

    internal void EndLife()
    {
        if (IsDestroyed)
            return;
        isEnabled = false;
        UpdateRunning();
        IsDestroyed = true;
        if (Owner.Scene is not null)
            Stage.Routines.StopAllOf(this);
        if (isCreated)
            Stage.Guard(this, static ended => ended.OnDestroy());
    }
}
