namespace Sizzlecrest.Core.Clock;

/// <summary>Puts the restaurant to sleep when nobody plays: game time, income and boosts stand still until somebody wakes it.</summary>
public interface ISleepModeSystem
{
    /// <summary>True when it falls asleep, false when it wakes; changes only.</summary>
    IObservable<bool> SleepModeActiveStream { get; }

    bool SleepModeActive { get; }

    /// <summary>Wakes the restaurant, and counts from the start until it falls asleep again.</summary>
    void DisableSleepMode();
}
