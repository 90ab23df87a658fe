namespace Sizzlecrest.Engine;

/// <summary>The clocks of the frames. The game's own clock and the device's uptime are kept elsewhere.</summary>
public sealed class StageTime
{
    /// <summary>Seconds of one fixed step.</summary>
    public const float FixedDelta = .02f;

    /// <summary>A frame never counts for more than this, however long the window slept.</summary>
    public const double LongestDelta = 1 / 3d;

    /// <summary>Seconds that this frame lasts, scaled.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds that this frame lasts, whatever the scale.</summary>
    public float UnscaledDelta { get; private set; }

    /// <summary>Seconds of all frames so far, scaled.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds of all frames so far, whatever the scale.</summary>
    public double UnscaledNow { get; private set; }

    /// <summary>Seconds by which this frame is ahead of its last fixed step: what bodies carry is drawn smoothly if it moves on by them.</summary>
    public float SinceFixedStep { get; internal set; }

    /// <summary>1 is real time, 0 stands still.</summary>
    public double Scale { get; set; } = 1;

    /// <summary>The number of the running frame.</summary>
    public long Frame { get; private set; }

    internal void Advance(double seconds)
    {
        seconds = Math.Clamp(seconds, 0, LongestDelta);
        Frame++;
        UnscaledDelta = (float)seconds;
        Delta = (float)(seconds * Scale);
        UnscaledNow += seconds;
        Now += seconds * Scale;
    }
}
