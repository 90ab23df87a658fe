using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Core.Common;

public static class CameraExtension
{
    /// <summary>The place in the world behind a point of the screen, given as a share of it: (0, 0) is the lower left corner.</summary>
    public static Vector2 GetWorldPositionBasedOnScreenAnchor(this Camera camera, Vector2 anchor) => camera.ToScene(anchor * camera.PixelSize);
}

public static class CameraPositionConverter
{
    /// <summary>Leads from what one camera shows to the same spot seen by another, counted from that camera's middle.</summary>
    public static Vector2 ConvertPosition(Camera sourceCamera, Camera destinationCamera, Vector2 position) =>
        (position - sourceCamera.Owner.Position) * destinationCamera.HalfHeight / sourceCamera.HalfHeight;
}
