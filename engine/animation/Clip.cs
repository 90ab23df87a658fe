namespace Sizzlecrest.Engine.Animation;

/// <summary>A moment of a clip that the game wants to know of.</summary>
public readonly record struct ClipEvent(double Time, string Name);

/// <summary>A movement of some parts over time, or the mixture of two (then <see cref="Slow"/> and <see cref="Fast"/> are set).</summary>
public sealed class Clip
{
    private readonly KeyRow[] rows;

    internal Clip(string name, double time, bool loops, double pace, ClipEvent[] events, KeyRow[] rows)
    {
        (Name, Time, Loops, Pace, Events, this.rows) = (name, time, loops, pace, events, rows);
    }

    internal Clip(string name, Clip slow, Clip fast)
        : this(name, slow.Time, slow.Loops, slow.Pace, slow.Events, [])
    {
        (Slow, Fast) = (slow, fast);
    }

    /// <summary>As it is written in its file.</summary>
    public string Name { get; }

    /// <summary>Seconds; of a mixture, those of its slow clip.</summary>
    public double Time { get; }

    /// <summary>Whether its end joins its beginning.</summary>
    public bool Loops { get; }

    /// <summary>Units a second by which the game moves the figure on, so that its feet don't slide; 0 for most.</summary>
    public double Pace { get; }

    /// <summary>Told while it plays, in the order of their times.</summary>
    public ClipEvent[] Events { get; }

    /// <summary>What a mixture shows at 0.</summary>
    public Clip? Slow { get; }

    /// <summary>What a mixture shows at 1.</summary>
    public Clip? Fast { get; }

    /// <summary>Seconds at a place between the two clips of a mixture.</summary>
    public double TimeAt(float blend) => Slow is null ? Time : Slow.Time + (Fast!.Time - Slow.Time) * blend;

    /// <summary>Writes what the clip says at a share (0 to 1) of its time over the values of a pose; others stay.</summary>
    public void Pose(double share, float blend, PoseMap map, float[] pose)
    {
        if (Slow is null)
        {
            foreach (var row in rows)
                row.Write(share * Time, Loops ? Time : 0, pose);
            return;
        }
        // What only one of the two says is at rest in the other.
        foreach (var row in Slow.rows)
            row.Rest(map, pose);
        foreach (var row in Fast!.rows)
            row.Rest(map, pose);
        foreach (var row in Slow.rows)
            row.Mix(share * Slow.Time, Loops ? Slow.Time : 0, 1 - blend, blend < .5f, map, pose);
        foreach (var row in Fast.rows)
            row.Mix(share * Fast.Time, Loops ? Fast.Time : 0, blend, blend >= .5f, map, pose);
    }
}
