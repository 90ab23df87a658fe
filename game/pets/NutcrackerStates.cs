/*
 * Moves a pet in two ways that need more than a steady walk. LeapState steps for its first second
 * and then lets the clip run on in place. DanceBackState draws a destination on entry, changes
 * speed on clip events, and ends once it has passed that point.
 */
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Gets on for a second, and stays where it lands.</summary>
internal sealed class LeapState(string clip, float boundOffset, float speed) : MovingState(clip, boundOffset, speed)
{
    private float left;

    public override void OnEnter()
    {
        base.OnEnter();
        left = 1;
    }

    public override void OnUpdate()
    {
        // Tested before the frame's time is taken off, so the frame that crosses zero still steps.
        if (left > 0)
            Pet.Movement.Step();
        left -= Stage.Current.Time.Delta;
        base.OnUpdate();
    }
}

/// <summary>Hops back into the room, to where it likes, and stops with its feet on the floor.</summary>
internal sealed class DanceBackState : MovingState
{
    private const float OnFloor = 30;
    private const float InAir = 150;
    private const float FromWall = 80;
    private float destination;

    public DanceBackState(string clip, float boundOffset) : base(clip, boundOffset, OnFloor)
    {
        On("Speedup", () => Pet.Movement.Speed = InAir);
        On("Slowdown", () => Pet.Movement.Speed = OnFloor);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        destination = float.Lerp(RestaurantBoundaries.LeftWall + FromWall, RestaurantBoundaries.RightWall - FromWall, Stage.Current.Random.NextSingle());
    }

    public override void OnUpdate()
    {
        Pet.Movement.Step();
        // The product is 0 or more once the destination is reached or passed: at X 104 with
        // destination 100 it is 4 heading right, but -4 heading left. The test for OnFloor keeps
        // it from stopping in mid-hop.
        if (Pet.PetIsFullyOnScreen && Pet.Movement.Speed == OnFloor && (Pet.X - destination) * (int)Pet.Movement.Direction >= 0)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}
