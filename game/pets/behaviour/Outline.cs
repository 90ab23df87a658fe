using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Where a finger finds a pet: all that is drawn of it while it stands, but for its shadow.</summary>
internal static class Outline
{
    public static BoxCollider Of(RigDrawing figure)
    {
        var corners = PartsOf(figure).SelectMany(part => new[]
        {
            Vector2.Zero, part.Picture.Size, part.Picture.Size with { X = 0 }, part.Picture.Size with { Y = 0 },
        }.Select(corner => Vector2.Transform(corner, part.Place))).ToList();
        var low = corners.Aggregate(Vector2.Min);
        var high = corners.Aggregate(Vector2.Max);
        return new BoxCollider { Centre = (low + high) / 2, Size = high - low };
    }

    /// <summary>What belongs to its body in this moment.</summary>
    public static IEnumerable<(string Name, Raster Picture, Matrix3x2 Place)> PartsOf(RigDrawing figure) =>
        figure.Parts().Where(part => part.Name != "shadow");
}
