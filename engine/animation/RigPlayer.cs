namespace Sizzlecrest.Engine.Animation;

/// <summary>Plays the clips of the figure on its own object, one at a time.</summary>
public sealed class RigPlayer : Component
{
    private readonly List<PlayedEvent> happened = [];
    private ClipPlayer? player;
    private bool isOver;

    /// <summary>A clip begins.</summary>
    public event Action<string>? Started;

    /// <summary>Another clip takes over before this one was over.</summary>
    public event Action<string>? Interrupted;

    /// <summary>Another clip takes over, whether this one was over or not.</summary>
    public event Action<string>? Ended;

    /// <summary>A clip has reached its end; a loop does so after every round.</summary>
    public event Action<string>? Completed;

    /// <summary>A clip passes one of its own events.</summary>
    public event Action<PlayedEvent>? Happened;

    /// <summary>1 is as written; below 0 clips run backwards.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Seconds over which one clip goes into the next.</summary>
    public double MixTime { get; set; } = .15;

    /// <summary>The place between the two clips of a mixture, 0 to 1.</summary>
    public float Blend { get; set; }

    /// <summary>The name of the clip that plays; null before the first.</summary>
    public string? Clip => player?.Clip?.Name;

    /// <summary>The share of the clip that has passed.</summary>
    public double Progress => player?.At ?? 0;

    /// <summary>What the clips move.</summary>
    public RigDrawing Figure => Owner.Require<RigDrawing>();

    /// <summary>Seconds that a clip takes at speed 1.</summary>
    public double Length(string clip) => Figure.Rig.Clip(clip).Time;

    /// <summary>Starts a clip. Whether it loops is written in its file, unless it's said here.</summary>
    public void Play(string clip, bool? loops = null)
    {
        player ??= new ClipPlayer(Figure.Map);
        var next = Figure.Rig.Clip(clip);
        var last = Clip;
        player.Blend = Blend;
        player.Play(next, Speed < 0 ? -1 : 1, last is null ? 0 : MixTime, loops);
        if (last is not null)
        {
            if (!isOver)
                Interrupted?.Invoke(last);
            Ended?.Invoke(last);
        }
        isOver = false;
        Figure.Show(player.Pose());
        Started?.Invoke(clip);
    }

    protected override void OnPose()
    {
        base.OnPose();
        if (player?.Clip is not { } clip)
            return;
        player.Speed = Speed;
        player.Blend = Blend;
        happened.Clear();
        player.Step(Stage.Time.Delta, happened);
        Figure.Show(player.Pose());
        for (var i = 0; i < happened.Count && player.Clip == clip; i++)
            Tell(happened[i]);
    }

    private void Tell(PlayedEvent one)
    {
        if (one.Name != PlayedEvent.Completed)
        {
            Happened?.Invoke(one);
            return;
        }
        isOver = !player!.Loops;
        Completed?.Invoke(one.Clip);
    }
}
