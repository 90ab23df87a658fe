using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Hurries to the wall that it looks at. Too close to it already, it takes the other one.</summary>
internal sealed class GastromechWayToWallState() : MovingState("movement", boundOffset: 80, speed: 100)
{
    private const float DistanceFromWall = 80.5f;
    private const float Tolerance = 2;

    private float WayLeft => Pet.Movement.Direction == MovementDirection.Right
        ? RestaurantBoundaries.RightWall - DistanceFromWall - Pet.X
        : Pet.X - RestaurantBoundaries.LeftWall - DistanceFromWall;

    public override void OnUpdate()
    {
        // However long the frame was, it doesn't run past.
        var before = WayLeft;
        Pet.Movement.Step();
        if (before >= -Tolerance && WayLeft <= Tolerance)
            End();
    }
}
