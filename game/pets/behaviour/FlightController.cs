namespace Sizzlecrest.Pets.Behaviour;

/// <summary>The values are factors for a way up.</summary>
public enum FlightDirection
{
    Down = -1,
    Up = 1,
}

/// <summary>Lifts a pet off the floor and brings it back, between two heights above the floor.</summary>
public sealed class FlightController(PetController pet)
{
    private float lowest;
    private float highest;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; }

    public FlightDirection Direction { get; private set; }

    /// <summary>How often it still has to reach a bound; it turns at each.</summary>
    public int DistancesLeft { get; private set; }

    public bool HasArrived => DistancesLeft == 0;

    public void Start(FlightDirection direction, float speed, int distances, float lowest, float highest)
    {
        (Direction, Speed, DistancesLeft, this.lowest, this.highest) = (direction, speed, distances, lowest, highest);
    }

    /// <summary>Goes on for a frame.</summary>
    public void Step()
    {
        if (HasArrived)
            return;
        var reached = pet.Height + Speed * Stage.Current.Time.Delta * (int)Direction;
        pet.Height = Math.Clamp(reached, lowest, highest);
        if (Direction == FlightDirection.Up ? reached < highest : reached > lowest)
            return;
        DistancesLeft--;
        Direction = (FlightDirection)(-(int)Direction);
    }

    /// <summary>Arrives at once where it would have ended.</summary>
    public void Finish()
    {
        if (HasArrived)
            return;
        pet.Height = Direction == FlightDirection.Up == (DistancesLeft % 2 == 1) ? highest : lowest;
        DistancesLeft = 0;
    }
}
