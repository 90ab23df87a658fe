using Sizzlecrest.Engine;

namespace Sizzlecrest.Core.Clock;

/// <summary>The countdowns that the game shares. Whoever uses one gives it its length and what happens at its end.</summary>
public sealed class TimersHolder : Component
{
    public ITimer CharacterAnimatorTimer { get; set; } = null!;

    public ITimer CharacterBlendsHandlerTimer { get; set; } = null!;

    public ITimer CharacterCommentaryIdleTimer { get; set; } = null!;

    public ITimer CharacterIdleTimer { get; set; } = null!;

    public ITimer DisplayCommentaryTimer { get; set; } = null!;

    public ITimer WhatsCookingTimer { get; set; } = null!;

    public ITimer ServingPlatterTimer { get; set; } = null!;

    public ITimer PhoneTimer { get; set; } = null!;

    public ITimer SleepModeTimer { get; set; } = null!;

    public ITimer InactivityTimer { get; set; } = null!;

    public ITimer SpecialOrderTimer { get; set; } = null!;

    public ITimer SpecialOrderInactivityTimer { get; set; } = null!;
}
