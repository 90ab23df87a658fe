using System.Numerics;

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
    private const float Acceleration = 1200;

    private float speed;
    private float goal;
    private int lastWay;

    /// <summary>Units a second. Setting it takes effect at once.</summary>
    public float Speed { get => speed; set => (speed, goal) = (value, value); }

    /// <summary>How far behind the edges of the screen it turns; never before it is out of sight.</summary>
    public float BoundOffset { get; set; }

    public MovementDirection Direction
    {
        get => pet.Owner.LocalScale.X < 0 ? MovementDirection.Left : MovementDirection.Right;
        set => pet.Owner.LocalScale = new((float)value, 1);
    }

    /// <summary>Whether the nearer edge of the screen lies ahead.</summary>
    public bool HeadsForClosestWall => pet.X < RestaurantBoundaries.ScreenCenter.X == (Direction == MovementDirection.Left);

    /// <summary>Gathers speed on the way, or loses it.</summary>
    public void ChangeSpeedTo(float wanted) => goal = wanted;

    /// <summary>Goes on for a frame. True if the pet has turned.</summary>
    public bool Step()
    {
        lastWay = (int)Direction;
        Glide();
        if (!HasPassedBound())
            return false;
        TurnRound();
        return true;
    }

    /// <summary>Comes to rest, still on its old way if it has turned for what comes next.</summary>
    public void Brake()
    {
        goal = 0;
        Glide();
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

    private void Glide()
    {
        var seconds = Stage.Current.Time.Delta;
        speed += Math.Clamp(goal - speed, -Acceleration * seconds, Acceleration * seconds);
        pet.Owner.LocalPosition += new Vector2(speed * seconds * lastWay, 0);
    }

    /// <summary>Only the bound ahead counts: who stands behind the other one walks back in.</summary>
    private bool HasPassedBound()
    {
        var offset = Math.Max(BoundOffset, pet.Width / 2);
        return Direction == MovementDirection.Right ? pet.X > RestaurantBoundaries.RightWall + offset : pet.X < RestaurantBoundaries.LeftWall - offset;
    }
}
