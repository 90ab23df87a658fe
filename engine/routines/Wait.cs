namespace Sizzlecrest.Engine;

/// <summary>
/// What a routine may yield: null waits for the next frame; another routine's steps or handle waits for its end;
/// everything else is made here.
/// </summary>
public abstract class Wait
{
    /// <summary>Until this frame has been laid out, just before it is drawn.</summary>
    public static readonly Wait EndOfFrame = new PhaseWait();

    /// <summary>Until the next fixed step.</summary>
    public static readonly Wait FixedStep = new PhaseWait();

    /// <summary>Seconds of frame time, which the time scale stretches.</summary>
    public static Wait Seconds(double seconds) => new TimeWait(seconds, static time => time.Now);

    /// <summary>Seconds of frame time, whatever the time scale.</summary>
    public static Wait RealSeconds(double seconds) => new TimeWait(seconds, static time => time.UnscaledNow);

    /// <summary>Until a condition holds; it is asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    /// <summary>Until the stream ends; its last value and its error can be read from the wait afterwards.</summary>
    public static StreamWait<T> For<T>(IObservable<T> stream) => new(stream);

    internal virtual void Begin(Stage stage) { }

    internal abstract bool IsOver(Stage stage);

    internal virtual void Abandon() { }

    private sealed class PhaseWait : Wait
    {
        internal override bool IsOver(Stage stage) => true;
    }

    private sealed class TimeWait(double seconds, Func<StageTime, double> clock) : Wait
    {
        private double end;

        internal override void Begin(Stage stage) => end = clock(stage.Time) + seconds;

        internal override bool IsOver(Stage stage) => clock(stage.Time) >= end;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver(Stage stage) => condition();
    }
}

/// <summary>Waits for the end of a stream.</summary>
public sealed class StreamWait<T> : Wait
{
    private readonly IObservable<T> stream;
    private IDisposable? subscription;
    private bool isOver;

    internal StreamWait(IObservable<T> stream) => this.stream = stream;

    /// <summary>The last value; the type's default when there was none.</summary>
    public T? Value { get; private set; }

    /// <summary>Whether the stream told anything.</summary>
    public bool HasValue { get; private set; }

    /// <summary>What ended the stream, if it failed.</summary>
    public Exception? Error { get; private set; }

    internal override void Begin(Stage stage) => subscription = stream.Subscribe(
        value => (Value, HasValue) = (value, true),
        error => (Error, isOver) = (error, true),
        () => isOver = true);

    internal override bool IsOver(Stage stage) => isOver;

    internal override void Abandon() => subscription?.Dispose();
}
