namespace Sizzlecrest.Ui.Restaurant;

/// <summary>Lets the kitchen go on beside the player's work, as long as nothing in it needs them.</summary>
public sealed class UnattendedKitchen : Component
{
    /// <summary>What comes meanwhile, as the nap does, is seen to open before all stands still.</summary>
    private const double SecondsToOpen = 3;

    /// <summary>A ticket that nobody has taken steps aside, as calls and cloches do, and what flies lands by itself.</summary>
    private const Occupant NeedsNobody = Occupant.Elsewhere | Occupant.Ticket | Occupant.Prize;

    private Occupancy restaurant = null!;
    private double standsFrom;

    public void ConstructWithInjection(Occupancy restaurant)
    {
        this.restaurant = restaurant;
        Stage.RunsUnattended = GoesOn;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The next restaurant may be there already.
        if (Stage.RunsUnattended == GoesOn)
            Stage.RunsUnattended = WithoutRestaurant;
    }

    /// <summary>While the game loads, and between two restaurants, nothing waits for the player.</summary>
    public static bool WithoutRestaurant() => true;

    private bool GoesOn()
    {
        // A journey ends by itself, whoever watches.
        if (restaurant.Has(Occupant.Sky))
            return true;
        var now = Stage.Time.UnscaledNow;
        if (!restaurant.Has(~NeedsNobody))
            standsFrom = now + SecondsToOpen;
        // Whatever else has begun waits from its first moment.
        return now < standsFrom && !restaurant.Has(~(NeedsNobody | Occupant.Popup | Occupant.Card));
    }
}
