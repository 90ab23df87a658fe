/*
 * Turns the loose parts of a drawn figure into scene objects with bodies of their own. Throw works
 * out where each part stands in this component's space, ThrowOne gives it a picture, a body and a
 * random push, and Remove destroys it after a fixed time.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Physics;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>Lets parts of the piñata fly as bodies of their own and fall out of the picture.</summary>
public sealed class PiniataDebris : Component
{
    private const float Seconds = 4;

    /// <summary>Throws the parts that the figure shows now, away from its middle.</summary>
    public void Throw(RigDrawing figure, Vector2 velocity, Predicate<string> isLoose)
    {
        var middle = Owner.ToLocal(figure.Owner.Position);
        // Row vectors: a place goes through the figure's matrix first, then through the inverse of
        // the owner's. If that can't be inverted, the figure's matrix is used alone.
        var toSpace = figure.Owner.Matrix * (Matrix3x2.Invert(Owner.Matrix, out var inverse) ? inverse : Matrix3x2.Identity);
        foreach (var (name, picture, place) in figure.Parts())
        {
            if (isLoose(name))
                ThrowOne(name, picture, place * toSpace, figure.Scale, middle, velocity);
        }
    }

    private void ThrowOne(string name, Raster picture, in Matrix3x2 place, float scale, Vector2 middle, Vector2 velocity)
    {
        var random = Stage.Random;
        var piece = new SceneObject(name)
        {
            LocalPosition = Vector2.Transform(picture.Size / 2, place),
            LocalTurn = MathF.Atan2(place.M12, place.M11) * (180 / MathF.PI),
        };
        piece.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Scale) = (picture, scale));
        var body = piece.Attach(new Body { IsTrigger = true, Damping = .5f, GravityScale = .42f }).Circle(60);
        piece.SetParent(Owner);

        var away = piece.LocalPosition - middle;
        // A part right at the middle has no direction, and normalizing a zero vector gives NaN; it
        // goes along Y instead.
        away = away.Length() < 1 ? Vector2.UnitY : Vector2.Normalize(away);
        // Outwards at 350 to 900, plus 500 to 1200 along Y, on top of the velocity handed in.
        body.Velocity = velocity + away * (350 + 550 * random.NextSingle()) + new Vector2(0, 500 + 700 * random.NextSingle());
        body.Spin = (random.NextSingle() - .5f) * 900;
        StartRoutine(Remove(piece));
    }

    private static System.Collections.IEnumerator Remove(SceneObject piece)
    {
        yield return Wait.Seconds(Seconds);
        piece.Destroy();
    }
}
