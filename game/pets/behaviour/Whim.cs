namespace Sizzlecrest.Pets.Behaviour;

/// <summary>What comes over a pet that nobody has tapped for some seconds, as soon as it is fully on the screen and has a way to do it.</summary>
public sealed record Whim(float Min, float Max, Next Then)
{
    /// <summary>The states that it may interrupt.</summary>
    public required string[] From { get; init; }

    /// <summary>The states whose time counts; all if none are named.</summary>
    public string[] CountedIn { get; init; } = [];
}
