namespace Sizzlecrest.Tutorial;

/// <summary>
/// One step of the guided first session. Everything in it is a cold stream: it begins when it is subscribed, and ends when
/// its work is done or what it waits for has happened.
/// </summary>
/// <param name="Identifier">The section's and the step's own name. It is saved, and analytics know it.</param>
public sealed record TutorialStep(string Identifier)
{
    /// <summary>Bring the game to where the step needs it, one after another, before anything is shown.</summary>
    public IReadOnlyList<IObservable<Unit>> Requirements { get; init; } = [];

    /// <summary>What guides the player while the step waits.</summary>
    public IReadOnlyList<TutorialExtra> Extras { get; init; } = [];

    /// <summary>What has to happen, one after another, for the step to end.</summary>
    public IReadOnlyList<IObservable<Unit>> Conditions { get; init; } = [];

    /// <summary>Requirements that outlive the step: whoever resumes behind it gets them again.</summary>
    public IReadOnlyList<IObservable<Unit>> LongTermRequirements { get; init; } = [];

    /// <summary>What the step is about is gone at the next start: whoever left here resumes one step earlier.</summary>
    public bool ResumesOneEarlier { get; init; }
}

/// <summary>Something shown while a step waits, and hidden when it ends. The highest priority comes first; all go together.</summary>
public sealed record TutorialExtra(ExtraPriority Priority, IObservable<Unit> Show, IObservable<Unit> Hide);

public enum ExtraPriority
{
    Words = 1,
    Hands = 2,
    DimmerAndChef = 3,
}
