namespace Sizzlecrest.Engine.Animation;

/// <summary>
/// A layered state machine that moves the <see cref="IPosable"/> on its own object. A state that is played takes effect at
/// once; its progress counts on below 0 and above 1, while the pose stays at the clip's ends unless it loops.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, float> floats = [];
    private readonly Dictionary<string, bool> switches = [];
    private Playing[] layers = [];
    private IPosable? posable;
    private float[] pose = [];
    private float[] before = [];
    private bool isStale;
    private double mixed = double.MaxValue;
    private double over;

    /// <summary>Clip, event.</summary>
    public event Action<PlayedEvent>? Happened;

    /// <summary>The speed of all layers. At 0 the figure is posed by hand: play its state from the wished share of its time.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Seconds over which a figure goes from one state to the next; menus and popups use 0.</summary>
    public double MixTime { get; set; }

    /// <summary>Goes on while the time scale is 0.</summary>
    public bool IgnoresTimeScale { get; set; }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        SetUp();
        for (var i = 0; i < layers.Length; i++)
        {
            if (layers[i].State is null && layers[i].Layer.Start is { } start)
                Play(start, i);
        }
    }

    /// <summary>Goes to a state now, from a share of its time.</summary>
    public void Play(string state, int layer = 0, double from = 0)
    {
        SetUp();
        var playing = layers[layer];
        if (!playing.Layer.States.TryGetValue(state, out var next))
            throw new KeyNotFoundException($"'{Name}' has no state '{state}' on layer {layer}.");
        if (MixTime > 0 && playing.State is not null && playing.State != next)
        {
            pose.CopyTo(before, 0);
            (mixed, over) = (0, MixTime);
        }
        (playing.State, playing.Progress, playing.IsFresh) = (next, from, true);
        ShowPose();
    }

    /// <summary>Whether a layer knows a state.</summary>
    public bool Has(string state, int layer = 0)
    {
        SetUp();
        return layer < layers.Length && layers[layer].Layer.States.ContainsKey(state);
    }

    /// <summary>The name of the running state, or null.</summary>
    public string? State(int layer = 0) => layer < layers.Length ? layers[layer].State?.Name : null;

    /// <summary>Seconds that the running state takes at speed 1.</summary>
    public double Length(int layer = 0) => layer < layers.Length && layers[layer].State is { } state ? state.Clip.TimeAt(BlendOf(state)) : 0;

    /// <summary>Seconds that a state takes at speed 1, whether it runs or not.</summary>
    public double LengthOf(string state, int layer = 0)
    {
        SetUp();
        var found = layers[layer].Layer.States[state];
        return found.Clip.TimeAt(BlendOf(found));
    }

    /// <summary>The share of the running state's time that has passed; runs on beyond 0 and 1.</summary>
    public double Progress(int layer = 0) => layer < layers.Length ? layers[layer].Progress : 0;

    /// <summary>Sets what states read: their speed, or their place between two clips.</summary>
    public void SetFloat(string name, float value)
    {
        isStale |= GetFloat(name) != value;
        floats[name] = value;
    }

    /// <summary>A value as it was set, else 0.</summary>
    public float GetFloat(string name) => floats.GetValueOrDefault(name);

    /// <summary>Turns a switch; layers that know it go to its other state.</summary>
    public void SetBool(string name, bool value)
    {
        SetUp();
        if (switches.TryGetValue(name, out var old) && old == value)
            return;
        switches[name] = value;
        for (var i = 0; i < layers.Length; i++)
        {
            if (layers[i].Layer.Switches.TryGetValue(name, out var states))
                Play(value ? states.On : states.Off, i);
        }
    }

    /// <summary>Layers that know the trigger go to its state.</summary>
    public void SetTrigger(string name)
    {
        SetUp();
        for (var i = 0; i < layers.Length; i++)
        {
            if (layers[i].Layer.Triggers.TryGetValue(name, out var state))
                Play(state, i);
        }
    }

    protected override void OnPose()
    {
        base.OnPose();
        var seconds = IgnoresTimeScale ? Stage.Time.UnscaledDelta : Stage.Time.Delta;
        var moved = isStale || mixed < over;
        mixed += seconds;
        for (var i = 0; i < layers.Length; i++)
            moved |= Advance(layers[i], i, seconds * Speed);
        if (moved)
            ShowPose();
    }

    private bool Advance(Playing playing, int layer, double seconds)
    {
        if (playing.State is not { } state)
            return false;
        var speed = state.Speed is null ? 1 : floats.GetValueOrDefault(state.Speed);
        var old = playing.Progress;
        playing.Progress += seconds * speed / state.Clip.TimeAt(BlendOf(state));
        Tell(playing, state, old);
        if (state.Then is not null && !state.Clip.Loops && playing.Progress >= 1 && playing.State == state)
            Play(state.Then, layer);
        // A clip that rests at one of its ends needs no new pose.
        return playing.Progress != old && (state.Clip.Loops || Math.Clamp(old, 0, 1) != Math.Clamp(playing.Progress, 0, 1));
    }

    private void Tell(Playing playing, AnimatorState state, double old)
    {
        var events = state.Clip.Events;
        if (events.Length == 0 || Happened is null || playing.Progress <= old)
            return;
        var first = state.Clip.Loops ? Math.Floor(old) : 0;
        var last = state.Clip.Loops ? Math.Floor(playing.Progress) : 0;
        var fresh = playing.IsFresh;
        playing.IsFresh = false;
        for (var turn = first; turn <= last; turn++)
        {
            foreach (var (time, name) in events)
            {
                var place = turn + time / state.Clip.Time;
                if ((old < place || (fresh && old == place)) && place <= playing.Progress)
                    Happened?.Invoke(new PlayedEvent(state.Clip.Name, name));
            }
        }
    }

    private void ShowPose()
    {
        isStale = false;
        posable!.Map.Rest.CopyTo(pose);
        foreach (var playing in layers)
        {
            if (playing.State is not { } state)
                continue;
            var share = state.Clip.Loops ? playing.Progress - Math.Floor(playing.Progress) : Math.Clamp(playing.Progress, 0, 1);
            state.Clip.Pose(share, BlendOf(state), posable.Map, pose);
        }
        if (mixed < over)
            posable.Map.Mix(before, pose, Ease.Smooth.At((float)(mixed / over)));
        posable.Show(pose);
    }

    private float BlendOf(AnimatorState state) => state.Blend is null ? 0 : Math.Clamp(floats.GetValueOrDefault(state.Blend), 0, 1);

    private void SetUp()
    {
        if (posable is not null)
            return;
        posable = Owner.Require<IPosable>();
        layers = [.. posable.Plan.Layers.Select(layer => new Playing(layer))];
        pose = posable.Map.Rest.ToArray();
        before = posable.Map.Rest.ToArray();
    }

    private sealed class Playing(AnimatorLayer layer)
    {
        public readonly AnimatorLayer Layer = layer;
        public AnimatorState? State;
        public double Progress;
        public bool IsFresh;
    }
}
