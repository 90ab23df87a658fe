namespace Sizzlecrest.Engine.Audio;

/// <summary>Plays one clip at a time. It falls silent with its object, so what shall outlive scenes stands in the lasting one.</summary>
public sealed class Voice : Component
{
    private IPlayingSound? playing;
    private float volume = 1;
    private double start = double.NegativeInfinity;

    /// <summary>What is played next.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>Read when the clip is started.</summary>
    public bool Loops { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 1);
            if (playing is not null)
                playing.Volume = volume;
        }
    }

    /// <summary>Seconds that the clip takes; 0 without one.</summary>
    public double Length => Clip?.Length ?? 0;

    /// <summary>Whether the clip is still running. Time is counted by frames, so it passes without a sound device too.</summary>
    public bool IsPlaying => start + (Loops ? double.PositiveInfinity : Length) > Stage.Time.UnscaledNow;

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || !IsRunning)
            return;
        start = Stage.Time.UnscaledNow;
        playing = Stage.SoundDevice?.Play(Clip, Loops, volume);
    }

    /// <summary>Ends the sound at once.</summary>
    public void Stop()
    {
        playing?.Stop();
        playing = null;
        start = double.NegativeInfinity;
    }

    protected override void OnDisable()
    {
        Stop();
        base.OnDisable();
    }
}
