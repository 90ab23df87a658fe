/*
 * Sets up a pet whose states share two helpers, a rainbow and a cloud, which the constructor hands
 * to them and Equip hangs on the pet. Rush and be sick use the rainbow one after the other; jump
 * on cloud calls up the cloud, and LoseCloud, run by a tap on the sleeper, takes it away.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>Gallops when it is challenged, and flies when that isn't enough. Who leaves it alone for long finds it asleep on a cloud.</summary>
public sealed class Unicorn : PetController
{
    private const float JumpHeight = 30;
    private const float FirstFallingSpeed = 20;

    private static readonly Next[] Greeting = ["rear", "gallop"];
    /// <summary>
    /// Rush switches it on at entry, and be sick switches it off on leaving. Another way out of
    /// rush would have to switch it off as well.
    /// </summary>
    private readonly SceneObject rainbow = new("Rainbow") { Order = -1 };
    private readonly UnicornCloudController cloud = new();

    public Unicorn() : base("Unicorn", start: "walk")
    {
        // The function is asked when the whim comes, not here, so it sees where the unicorn is
        // then.
        Whim = new(45, 75, new Next(() => HasRoomForCloud ? "jump on cloud" : null, "jump on cloud")) { From = ["walk"], CountedIn = ["walk"] };
        States = new()
        {
            ["walk"] = Walk("movement", boundOffset: 80).For(5, 10).Taps(Greeting).Then(OneOf("stand", "flick hair")),
            ["stand"] = Play("idle").For(5, 10).Taps(Greeting).Then("walk"),
            ["flick hair"] = Play("idle_hair_flick").Taps(Greeting).Then("walk"),
            ["rear"] = Play("tap_1_rear").Then("walk"),
            ["gallop"] = Walk("tap_2_gallop", boundOffset: 120).For(8, 10).Taps("jump", "rush").Then("walk"),
            ["jump"] = new UnicornLeapState("jump", boundOffset: 200, speed: 300).On("Up", () => Flight.Start(FlightDirection.Up, 100, 2, 0, JumpHeight)).Then("gallop"),
            ["rush"] = new UnicornRushState(rainbow).Then("be sick"),
            ["be sick"] = new UnicornVomitState(rainbow).Then("walk"),
            ["jump on cloud"] = new UnicornJumpOnCloudState(cloud).Then("sleep"),
            ["sleep"] = Play("sleep_unicorn_sleeping").Taps(To("lose cloud").After(LoseCloud)),
            ["lose cloud"] = new UnicornFallState("sleep_unicorn_fall_start").Then("fall"),
            ["fall"] = new UnicornFallState("sleep_unicorn_falling").Then(new Next(() => Flight.HasArrived ? "land" : null, "land")),
            ["land"] = Play("sleep_unicorn_fall_end").Then("walk"),
        };
    }

    private bool HasRoomForCloud
    {
        get
        {
            // With walls at -400 and 400, heading right from X 100 gives 230, within the limit of
            // 270; from X 150 it gives 280, which is too far.
            var place = X + UnicornCloudController.Ahead * (int)Movement.Direction;
            return place >= RestaurantBoundaries.LeftWall + UnicornCloudController.Ahead && place <= RestaurantBoundaries.RightWall - UnicornCloudController.Ahead;
        }
    }

    protected override void Equip(SceneObject pet)
    {
        base.Equip(pet);
        rainbow.Add<Trail>(trail => (trail.Width, trail.LifeTime, trail.Stripes) = (34, .5f,
            [.. new[] { "#F0583F", "#FF9F3A", "#FFD84A", "#6CC644", "#4FB6E8", "#9B7BE0" }.Select(Color.Parse)]));
        rainbow.SetActive(false);
        rainbow.SetParent(pet);
        cloud.Build().SetParent(pet);
    }

    private void LoseCloud()
    {
        cloud.AnimateCloudDestroy();
        // The fall starts from the present Height, at speed 20. UnicornFallState adds 400 a
        // second, which makes 220 after half a second.
        Flight.Start(FlightDirection.Down, FirstFallingSpeed, 1, 0, Height);
    }
}
