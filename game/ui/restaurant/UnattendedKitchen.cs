namespace Sizzlecrest.Ui.Restaurant;

/// <summary>Lets the kitchen go on beside the player's work, as long as nothing in it needs them.</summary>
public sealed class UnattendedKitchen : Component
{
    /// <summary>What comes meanwhile, as the nap does, is seen to open before all stands still.</summary>
    private const double SecondsToOpen = 3;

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
            Stage.RunsUnattended = null;
    }

    private bool GoesOn()
    {
        var now = Stage.Time.UnscaledNow;
        if (!restaurant.Has(~Occupant.Elsewhere))
            standsFrom = now + SecondsToOpen;
        // Whatever else has begun waits from its first moment.
        return now < standsFrom && !restaurant.Has(~(Occupant.Elsewhere | Occupant.Popup | Occupant.Card));
    }
}
