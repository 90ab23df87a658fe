namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Something that a pet does. It shows one clip, in whole rounds, until it goes on with the next state.</summary>
public class PetState(string clip) : IState
{
    private readonly Dictionary<string, Action> events = [];
    private TapAnswer answer;
    private Next[] answers = [];
    private Next? next;
    private Next? interruption;
    private (float Min, float Max) span;
    private float elapsed;
    private float clipLeft;

    private enum TapAnswer
    {
        AtOnce,
        AfterClip,
        BeforeEnd,
        First,
    }

    public string Clip => clip;

    public string Name { get; private set; } = "";

    /// <summary>All states that may follow.</summary>
    public virtual IEnumerable<string> Followers => answers.Append(interruption).Append(next).OfType<Next>().SelectMany(one => one.Possible);

    protected PetController Pet { get; private set; } = null!;

    /// <summary>Seconds that it lasts, drawn on entering.</summary>
    protected float Duration { get; private set; }

    protected bool IsTimeOver => elapsed >= Duration;

    /// <summary>Whether its movement allows an answer to taps now.</summary>
    protected internal virtual bool CanAnswer => answers.Length > 0 && (answer != TapAnswer.AfterClip || clipLeft <= 0);

    /// <summary>What follows.</summary>
    public PetState Then(Next state)
    {
        next = state;
        return this;
    }

    /// <summary>Repeats the clip until so many seconds have passed; the last round is played to its end.</summary>
    public PetState For(float min, float max)
    {
        span = (min, max);
        return this;
    }

    /// <summary>What one tap does, what two do, and so on; more count as the last.</summary>
    public PetState Taps(params Next[] states) => Answer(TapAnswer.AtOnce, states);

    /// <summary>The same, but the clip is played to its end first.</summary>
    public PetState TapsAfterClip(params Next[] states) => Answer(TapAnswer.AfterClip, states);

    /// <summary>Waits for the end of the tapping, but no longer than two seconds, and nothing else follows before. Nobody hears of these taps.</summary>
    public PetState TapsBeforeEnd(params Next[] states) => Answer(TapAnswer.BeforeEnd, states);

    /// <summary>For <see cref="TapsBeforeEnd"/>: how many seconds it waits for a further tap.</summary>
    public PetState Within(float seconds)
    {
        SecondsBetweenTaps = seconds;
        return this;
    }

    /// <summary>Reacts in the moment of a tap, and counts none. Nobody hears of it.</summary>
    public PetState FirstTap(Next state) => Answer(TapAnswer.First, [state]);

    /// <summary>What may come over it after each round of the clip.</summary>
    public PetState AfterRound(Next state)
    {
        interruption = state;
        return this;
    }

    /// <summary>What happens when the clip passes one of its events.</summary>
    public PetState On(string clipEvent, Action act)
    {
        events[clipEvent] = act;
        return this;
    }

    public virtual void OnEnter()
    {
        elapsed = 0;
        Duration = float.Lerp(span.Min, span.Max, Stage.Current.Random.NextSingle());
        Repeat();
    }

    public virtual void OnUpdate()
    {
        elapsed += Stage.Current.Time.Delta;
        clipLeft -= Stage.Current.Time.Delta;
        var waits = answer == TapAnswer.BeforeEnd && Pet.IsBeingTapped;
        if (clipLeft <= 0 && !waits && !Pet.AnswerTaps() && (interruption is null || !Pet.GoTo(interruption)))
            OnClipEnd();
    }

    public virtual void OnExit() { }

    /// <summary>A round of the clip is over.</summary>
    protected virtual void OnClipEnd()
    {
        if (!IsTimeOver || !End())
            Repeat();
    }

    protected void Repeat() => Show(clip);

    /// <summary>Goes over to another clip; its end counts from now on.</summary>
    protected void Show(string other) => clipLeft = Pet.Show(other);

    /// <summary>Goes on with what follows. False if the pet stays.</summary>
    protected bool End() => next is { } state && Pet.GoTo(state);

    /// <summary>How long it waits for a further tap.</summary>
    internal float SecondsBetweenTaps { get; private set; } = .3f;

    /// <summary>With a mouse nobody clicks three times as quickly as with three fingers.</summary>
    internal bool WaitsForLastTap => answer == TapAnswer.BeforeEnd || answers.Length > 2;

    internal void Join(PetController pet, string name) => (Pet, Name) = (pet, name);

    /// <summary>True if the tap is answered in its own moment, so that nobody has to count it.</summary>
    internal bool TryReact() => answer == TapAnswer.First && Pet.PetIsFullyOnScreen && Pet.GoTo(answers[0]);

    /// <summary>False if the answer was something that it does besides.</summary>
    internal bool Reply(int taps)
    {
        var counted = Math.Min(taps, answers.Length);
        var goesOn = Pet.GoTo(answers[counted - 1]);
        if (answer is TapAnswer.AtOnce or TapAnswer.AfterClip)
            Pet.Report(counted);
        return goesOn;
    }

    internal void OnEvent(string name)
    {
        if (events.TryGetValue(name, out var act))
            act();
    }

    private PetState Answer(TapAnswer how, Next[] states)
    {
        (answer, answers) = (how, states);
        return this;
    }
}
