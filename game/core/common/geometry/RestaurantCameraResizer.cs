using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Core.Common;

/// <summary>Steps back from the restaurant on narrow screens, until there is room beside the table.</summary>
public sealed class RestaurantCameraResizer : Component
{
    private Camera restaurantCamera = null!;
    private float usualHalfHeight;

    public float MinSpaceBetweenTableAndWall { get; set; } = 165;

    public float BaseOrtographicSize { get; set; } = 568;

    public float PixelsPerUnit { get; set; } = 2;

    /// <summary>Stands at the right edge of the table. Set by the scene.</summary>
    public SceneObject TableEdgeMarker { get; set; } = null!;

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        restaurantCamera = Owner.Require<Camera>();
        usualHalfHeight = restaurantCamera.HalfHeight;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable()
    {
        Stage.Screen.Resized -= Fit;
        base.OnDisable();
    }

    private void Fit()
    {
        restaurantCamera.HalfHeight = usualHalfHeight;
        var rightEdge = (Stage.Screen.MainCamera ?? restaurantCamera).GetWorldPositionBasedOnScreenAnchor(new(1, 0)).X;
        var space = rightEdge - TableEdgeMarker.Position.X;
        if (MinSpaceBetweenTableAndWall > space)
            restaurantCamera.HalfHeight = BaseOrtographicSize + PixelsPerUnit * (MinSpaceBetweenTableAndWall - space);
        RestaurantBoundaries.CalculateRestaurantBoundaries();
    }
}
