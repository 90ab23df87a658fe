using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Physics;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>Draws the piñata smoothly between the steps of its body, and lets its legs, head and tail lag behind.</summary>
public sealed class PiniataLimbs : Component
{
    private readonly Limb[] limbs =
    [
        new("leg-1", 190, .5f, .03f, 13), new("leg-2", 170, .5f, .03f, 13), new("leg-3", 180, .5f, .03f, 13), new("leg-4", 160, .5f, .03f, 13),
        new("tail", 110, .9f, .05f, 34), new("head", 260, .3f, -.012f, 6),
        new("ear-1", 320, .6f, -.05f, 20), new("ear-2", 280, .6f, -.05f, 20), new("hat", 300, .4f, -.03f, 12),
    ];
    private Vector2 lastVelocity;
    private float lastSpin;

    public required Body Body { get; init; }

    public required RigDrawing Figure { get; init; }

    protected override void OnFrame()
    {
        base.OnFrame();
        var ahead = Stage.Time.SinceFixedStep;
        var turn = -Body.Owner.LocalTurn * (MathF.PI / 180);
        Owner.LocalPosition = Vector2.Transform(Body.Velocity * ahead, Matrix3x2.CreateRotation(turn));
        Owner.LocalTurn = Body.Spin * ahead;

        var (push, twist) = (Body.Velocity.X - lastVelocity.X, Body.Spin - lastSpin);
        (lastVelocity, lastSpin) = (Body.Velocity, Body.Spin);
        foreach (var limb in limbs)
            Figure.Bend(limb.Bone, limb.Move(push, twist, Stage.Time.Delta));
    }

    /// <summary>A part on a spring.</summary>
    /// <param name="Bone">What turns.</param>
    /// <param name="Stiffness">How soon it is back.</param>
    /// <param name="Loose">The share of the body's turning that it doesn't follow at once.</param>
    /// <param name="Sway">Degrees a second for each unit a second by which the body is pushed; below 0 for what stands upright.</param>
    /// <param name="Most">Degrees at which its joint ends.</param>
    private sealed record Limb(string Bone, float Stiffness, float Loose, float Sway, float Most)
    {
        private const float Damping = 5;
        private float angle;
        private float speed;

        public float Move(float push, float twist, float seconds)
        {
            speed += twist * Loose + push * Sway * 10;
            // Long frames in small steps: the spring must not run away.
            for (var left = seconds; left > 0; left -= .01f)
            {
                var step = Math.Min(left, .01f);
                speed -= (angle * Stiffness + speed * Damping) * step;
                angle += speed * step;
            }
            if (MathF.Abs(angle) > Most)
                (angle, speed) = (MathF.Sign(angle) * Most, -speed * .3f);
            return angle;
        }
    }
}
