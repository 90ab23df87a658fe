using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Feels fingers on whatever the pet stretches out just now, beyond its usual outline.</summary>
internal sealed class ShownBody : Collider
{
    // In the units of the pictures: a finger is thicker than a nose.
    private const float Tolerance = 16;

    protected override bool HoldsLocal(Vector2 point) => Outline.PartsOf(Owner.Require<RigDrawing>()).Any(part =>
    {
        if (!Matrix3x2.Invert(part.Place, out var toPicture))
            return false;
        var (size, place) = (part.Picture.Size, Vector2.Transform(point, toPicture));
        var outside = Vector2.Abs(place - size / 2) - size / 2;
        return Math.Max(outside.X, outside.Y) <= Tolerance;
    });
}
