namespace Sizzlecrest.Core.Clock;

/// <summary>The countdowns that the game shares. Whoever uses one gives it its length and what happens at its end.</summary>
public sealed class TimersHolder : Component
{
    public ITimer CharacterAnimatorTimer { get; set; } = null!;

    public ITimer CharacterBlendsHandlerTimer { get; set; } = null!;

    public ITimer CharacterCommentaryIdleTimer { get; set; } = null!;

    public ITimer CharacterIdleTimer { get; set; } = null!;

    public ITimer DisplayCommentaryTimer { get; set; } = null!;
}
