namespace Sizzlecrest.Engine.Animation;

/// <summary>What a playing clip tells: one of its own events, or that a round is over.</summary>
public readonly record struct PlayedEvent(string Clip, string Name)
{
    /// <summary>The end of the clip, or its start when it runs backwards; in a loop after every round.</summary>
    public const string Completed = "completed";
}

/// <summary>Plays one clip of a figure at a time. Its place in the clip is a share: 0 is the start, 1 the end.</summary>
public sealed class ClipPlayer(PoseMap map)
{
    private readonly float[] pose = map.Rest.ToArray();
    private readonly float[] before = map.Rest.ToArray();
    private readonly List<(double Place, int Rank, string Name)> passed = [];
    private bool isFresh;
    private double mixed;
    private double over;

    /// <summary>What plays; null before the first.</summary>
    public Clip? Clip { get; private set; }

    /// <summary>The share of the clip that has passed.</summary>
    public double At { get; private set; }

    /// <summary>1 is as written; below 0 it runs backwards.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Whether the clip begins again at its end.</summary>
    public bool Loops { get; private set; }

    /// <summary>The place between the two clips of a mixture.</summary>
    public float Blend { get; set; }

    /// <summary>Starts a clip, mixing from the pose shown now over some seconds.</summary>
    public void Play(Clip clip, double speed = 1, double over = .15, bool? loops = null)
    {
        Pose().CopyTo(before);
        (Clip, Speed, this.over, mixed) = (clip, speed, over, 0);
        Loops = loops ?? clip.Loops;
        At = speed >= 0 ? 0 : 1;
        isFresh = true;
    }

    /// <summary>Goes on by some seconds and adds what happened, in order.</summary>
    public void Step(double seconds, List<PlayedEvent> happened)
    {
        if (Clip is null)
            return;
        var old = At;
        var next = At + seconds * Speed / Clip.TimeAt(Blend);
        if (!Loops)
            next = Math.Clamp(next, 0, 1);
        CollectPassed(old, next);
        foreach (var (_, _, name) in passed)
            happened.Add(new PlayedEvent(Clip.Name, name));
        At = Loops ? next - Math.Floor(next) : next;
        isFresh = false;
        mixed += seconds;
    }

    /// <summary>The pose to show now.</summary>
    public ReadOnlySpan<float> Pose()
    {
        map.Rest.CopyTo(pose);
        Clip?.Pose(At, Blend, map, pose);
        if (mixed < over)
            map.Mix(before, pose, Ease.Smooth.At((float)(mixed / over)));
        return pose;
    }

    private void CollectPassed(double old, double next)
    {
        passed.Clear();
        var forward = Speed >= 0;
        var (first, last) = Loops ? ((int)Math.Floor(Math.Min(old, next)) - 1, (int)Math.Floor(Math.Max(old, next)) + 1) : (0, 1);
        for (var turn = first; turn <= last; turn++)
        {
            Pass(turn, 1, PlayedEvent.Completed);
            if (!Loops && turn > 0)
                continue;
            foreach (var (time, name) in Clip!.Events)
                Pass(turn + time / Clip.Time, time == Clip.Time ? 0 : 2, name);
        }
        if (passed.Count > 1)
            passed.Sort(forward ? static (a, b) => Compare(a, b) : static (a, b) => Compare(b, a));

        void Pass(double place, int rank, string name)
        {
            var isPassed = forward ? old < place && place <= next : next <= place && place < old;
            if (isPassed || (isFresh && place == old && rank == (forward ? 2 : 0)))
                passed.Add((place, rank, name));
        }
    }

    // At one place: an event at the clip's end, then the round's end, then an event at its start.
    private static int Compare((double Place, int Rank, string Name) a, (double Place, int Rank, string Name) b) =>
        a.Place != b.Place ? a.Place.CompareTo(b.Place) : a.Rank.CompareTo(b.Rank);
}
