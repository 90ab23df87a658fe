namespace Sizzlecrest.Ui.Restaurant;

/// <summary>Counts down to something that wants the player's attention, as long as nothing else has it.</summary>
public sealed class EventCountdown : Timer
{
    public required string Label { get; init; }

    public required Occupant Holds { get; init; }

    public Occupant Delays { get; init; }

    public required Occupancy Restaurant { private get; init; }

    /// <summary>Somebody is in the way: it doesn't come, and what has come already steps aside.</summary>
    public bool IsAside { get; internal set; }

    /// <summary>Nobody comes to a restaurant that sleeps.</summary>
    protected override bool IsDelayed => IsAside || Restaurant.TimeManager.DeltaTimeFactor == 0;

    protected override bool IsHeld => Restaurant.Has(Holds);

    /// <param name="seconds">How long it takes at least.</param>
    /// <param name="onCome">Called once the time is over and nobody is in the way.</param>
    public void Start(double seconds, Action onCome)
    {
        Initialize(Restaurant.TimeManager, seconds, onCome);
        StartCountdown();
    }
}
