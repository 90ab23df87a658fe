using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Pets;

/// <summary>Flies away from its hen, breaks on the floor, and fades. Switched off, it is ready for its next flight.</summary>
public sealed class FriedEgg : Component
{
    private const float LifeTime = 4;
    private const float FadeTime = .5f;
    private const float Gravity = 450;
    private Vector2 velocity;
    private float floor;
    private float lifeLeft;

    public required Raster Whole { get; init; }

    public required Raster Broken { get; init; }

    public bool IsBroken => Drawing.Picture == Broken;

    private PictureDrawing Drawing => Owner.Require<PictureDrawing>();

    /// <param name="start">Where it leaves the hen.</param>
    /// <param name="speed">Units a second.</param>
    /// <param name="ground">The height at which it breaks.</param>
    public void Fly(Vector2 start, Vector2 speed, float ground)
    {
        (velocity, floor, lifeLeft) = (speed, ground, LifeTime);
        (Owner.Position, Drawing.Picture, Drawing.Alpha) = (start, Whole, 1);
        Lean();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsBroken)
            Fall(Stage.Time.Delta);
        lifeLeft -= Stage.Time.Delta;
        Drawing.Alpha = Math.Clamp(lifeLeft / FadeTime, 0, 1);
        if (lifeLeft <= 0)
            Owner.SetActive(false);
    }

    private void Fall(float seconds)
    {
        velocity.Y -= Gravity * seconds;
        Owner.Position += velocity * seconds;
        Lean();
        if (Owner.Position.Y > floor)
            return;
        Owner.Position = Owner.Position with { Y = floor };
        (Owner.LocalTurn, Drawing.Picture) = (0, Broken);
    }

    /// <summary>Back while it rises, ahead while it falls.</summary>
    private void Lean() => Owner.LocalTurn = MathF.Atan2(velocity.Y, MathF.Abs(velocity.X)) * MathF.Sign(velocity.X) * (180 / MathF.PI);
}
