namespace Sizzlecrest.Core.Clock;

/// <summary>The game's own clock. It stands still in sleep mode.</summary>
public interface ITimeManager
{
    /// <summary>How many seconds the player was away, at each return: while all stood still without the focus, while the machine slept, or the restaurant.</summary>
    IObservable<double> TimeSpentInBackgroundStream { get; }

    TimersHolder TimersHolder { get; }

    /// <summary>Seconds between the last save and this load; never negative.</summary>
    double TimeElapsedFromLastSession { get; }

    /// <summary>Seconds between the player's last moment in the current country and this load; never negative.</summary>
    double TimeElapsedFromLastSessionInCountry { get; }

    /// <summary>Seconds of frames since the scene was loaded.</summary>
    double CurrentSessionTime { get; }

    /// <summary>Seconds of frames over all sessions and countries.</summary>
    float TimeSpentInGame { get; }

    /// <summary>Seconds of frames in the current country over all sessions.</summary>
    float TimeSpentInCountry { get; }

    /// <summary>Seconds of game time that this frame lasts; 0 while the game is paused.</summary>
    float DeltaTime { get; }

    float DeltaTimeFactor { get; set; }

    /// <summary>Seconds of a fixed step, whether the game is paused or not.</summary>
    float FixedDeltaTime { get; }

    void SetTimePaused(bool paused);
}

public interface IUpdateBroadcaster
{
    /// <summary>One value a frame, after the clock has advanced; also while the game is paused.</summary>
    IObservable<Unit> UpdateStream { get; }
}
