/*
 * Plays the travel animation as a routine on its own component, started through Then, after
 * constructing a Cast whose reference isn't kept.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Countries.Flight;

namespace Sizzlecrest.Gallery.Idle;

internal static class TravelBoards
{
    [Gallery("Travel/Flight")]
    private static SceneObject Flight()
    {
        _ = new Cast();
        var made = TravelAnimation.Build();
        var flight = made.Require<TravelAnimation>();
        return made.Then(() => flight.StartRoutine(flight.StartTravelAnimation()));
    }
}
