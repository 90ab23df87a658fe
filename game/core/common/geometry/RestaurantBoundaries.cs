using System.Numerics;

namespace Sizzlecrest.Core.Common;

/// <summary>The part of the restaurant that the player sees.</summary>
public static class RestaurantBoundaries
{
    private sealed class Walls
    {
        public float Left;
        public float Right;
        public Vector2 Center;
    }

    private static readonly PerRun<Walls> Run = new();

    public static float LeftWall { get => Run.Value.Left; set => Run.Value.Left = value; }

    public static float RightWall { get => Run.Value.Right; set => Run.Value.Right = value; }

    public static Vector2 ScreenCenter { get => Run.Value.Center; set => Run.Value.Center = value; }

    public static void CalculateRestaurantBoundaries()
    {
        var camera = Stage.Current.Screen.MainCamera ?? throw new InvalidOperationException("The restaurant has no camera.");
        var size = camera.PixelSize;
        LeftWall = camera.ToScene(Vector2.Zero).X;
        RightWall = camera.ToScene(size with { Y = 0 }).X;
        ScreenCenter = camera.ToScene(new((int)size.X / 2, (int)size.Y / 2));
    }

    public static float GetRestaurantSize() => RightWall - LeftWall;

    /// <summary>Negative behind a wall.</summary>
    public static float GetDistanceFromClosestWall(float xPosition) => GetRestaurantSize() / 2 - Math.Abs(ScreenCenter.X - xPosition);
}
