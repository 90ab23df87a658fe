/*
 * Sends a shower of star pictures from a given point to the star icon of the HUD. Fly starts a
 * routine for each star, each with a slightly longer wait, and FlyOne makes the star, moves it a
 * little each frame and destroys it at the end. Without an icon to fly to, nothing starts.
 */
using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>The stars of a bought pack, on their way to the balance.</summary>
public sealed class PiniataStars : Component
{
    private const int Count = 14;
    private const float SecondsBetween = .02f;
    private const float FlightDuration = .5f;
    private const float Spread = 460;
    private const float Size = 110;
    private readonly HudTarget target = new(HudTarget.Stars);

    public void Fly(Vector2 start)
    {
        if (target.IconIn(Stage) is not { } icon)
            return;
        // The last star sets off .26 seconds after the first: 13 waits of .02.
        for (var star = 0; star < Count; star++)
            StartRoutine(FlyOne(start, Owner.ToLocal(icon.Position), star * SecondsBetween));
    }

    private IEnumerator FlyOne(Vector2 start, Vector2 end, float delay)
    {
        yield return Wait.Seconds(delay);
        var picture = Stage.Assets.Picture("UI/Icons/star");
        var star = new SceneObject("Star") { LocalPosition = start };
        star.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Scale) = (picture, Size / picture.Size.X));
        star.SetParent(Owner);

        var (sin, cos) = MathF.SinCos(Stage.Random.NextSingle() * MathF.Tau);
        var bend = start + new Vector2(cos, sin) * Spread;
        for (var share = 0f; share < 1; share += Stage.Time.Delta / FlightDuration)
        {
            // Two nested blends make a curve that leaves towards the bend but doesn't reach it:
            // halfway, the place is a quarter start, half bend and a quarter end.
            star.LocalPosition = Vector2.Lerp(Vector2.Lerp(start, bend, share), Vector2.Lerp(bend, end, share), share);
            star.LocalTurn = 360 * share * MathF.Sign(cos);
            yield return null;
        }
        star.Destroy();
        target.Resize();
    }
}
