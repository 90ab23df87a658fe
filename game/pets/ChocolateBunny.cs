/*
 * Describes a bunny that walks, sits and juggles by itself, and answers taps with up to three
 * tricks. The two magic tricks run LookInside on the way, to turn it from a near wall. After
 * "vanish", AppearOutside puts it beyond the wall that it faces, and "walk" follows.
 */
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A conjurer with an egg for trousers. It mostly sits, and juggles when nobody asks for a trick.</summary>
public sealed class ChocolateBunny : PetController
{
    /// <summary>
    /// Serves twice: as the room wanted before a magic trick, and as the distance behind the wall
    /// afterwards. With the right wall at 400, it appears at 500.
    /// </summary>
    private const float RoomForTricks = 100;

    public ChocolateBunny() : base("ChocolateBunny", start: "walk")
    {
        Next[] tricks = ["hop away", To("conjure").After(LookInside), To("vanish").After(LookInside)];
        Whim = new(10, 15, "juggle") { From = ["idle", "walk"], CountedIn = ["idle", "walk"] };
        // While it sits, sits down or gets up, a tap leads only to "get up", so tricks have to
        // wait until it stands. Juggling follows itself with a chance of .7, which makes about 1 /
        // .3 = 3.3 rounds on average if nobody taps.
        States = new()
        {
            ["walk"] = Walk("Move", boundOffset: 80).For(3, 7).Taps(tricks).Then("idle"),
            ["idle"] = Play("Idle").Taps(tricks).Then(ByChance((.2f, "idle"), (.7f, "sit down"), (.1f, "walk"))),
            ["sit down"] = Play("Seat").Taps("get up").Then("sit"),
            ["sit"] = Play("Seat_idle").For(5, 10).Taps("get up").Then("get up"),
            ["get up"] = Play("Seat_go_up").Taps("get up").Then("idle"),
            ["juggle"] = Play("Jugglery").Taps(tricks).Then(ByChance((.7f, "juggle"), (.3f, "idle"))),
            ["hop away"] = RunOutOfScreen("Move_2", boundOffset: 80).Then("walk"),
            ["conjure"] = Play("Magic trick").Then("idle"),
            ["vanish"] = Play("Hole").Then(To("walk").After(AppearOutside)),
        };
    }

    private void LookInside() => Movement.TurnFromWall(RoomForTricks);

    /// <summary>Behind the wall that it looked at. It walks back in.</summary>
    private void AppearOutside() =>
        X = Movement.Direction == MovementDirection.Right ? RestaurantBoundaries.RightWall + RoomForTricks : RestaurantBoundaries.LeftWall - RoomForTricks;
}
