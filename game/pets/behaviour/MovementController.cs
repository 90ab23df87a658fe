using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Pets.Behaviour;

/// <summary>The values are factors for a way to the right.</summary>
public enum MovementDirection
{
    Left = -1,
    Right = 1,
}

/// <summary>Takes a pet to and fro along the floor. It looks where it goes, and turns where nobody sees it.</summary>
public sealed class MovementController(PetController pet)
{
    /// <summary>Units a second.</summary>
    public float Speed { get; set; }

    /// <summary>How far behind the edges of the screen it turns; never before it is out of sight.</summary>
    public float BoundOffset { get; set; }

    public MovementDirection Direction
    {
        get => pet.Owner.LocalScale.X < 0 ? MovementDirection.Left : MovementDirection.Right;
        set => pet.Owner.LocalScale = new((float)value, 1);
    }

    /// <summary>Whether the nearer edge of the screen lies ahead.</summary>
    public bool HeadsForClosestWall => pet.X < RestaurantBoundaries.ScreenCenter.X == (Direction == MovementDirection.Left);

    /// <summary>Goes on for a frame. True if the pet has turned.</summary>
    public bool Step()
    {
        pet.Owner.LocalPosition += new Vector2(Speed * Stage.Current.Time.Delta * (int)Direction, 0);
        if (!HasPassedBound())
            return false;
        TurnRound();
        return true;
    }

    /// <summary>Makes room ahead for what comes next.</summary>
    /// <param name="distance">How near the wall must be.</param>
    public void TurnFromWall(float distance)
    {
        if (!HasRoom(distance))
            TurnRound();
    }

    /// <summary>Whether the wall ahead is that far away, or the other one nearer.</summary>
    public bool HasRoom(float distance) => !HeadsForClosestWall || RestaurantBoundaries.GetDistanceFromClosestWall(pet.X) >= distance;

    public void TurnRound() => Direction = (MovementDirection)(-(int)Direction);

    /// <summary>Only the bound ahead counts: who stands behind the other one walks back in.</summary>
    private bool HasPassedBound()
    {
        var offset = Math.Max(BoundOffset, pet.Width / 2);
        return Direction == MovementDirection.Right ? pet.X > RestaurantBoundaries.RightWall + offset : pet.X < RestaurantBoundaries.LeftWall - offset;
    }
}
