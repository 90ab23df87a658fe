using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Effects;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>What one hit sets free: a flash, scraps of paper, dust, and sweets once there are holes. Waits in a pool.</summary>
public sealed class PiniataHitEffect : Component
{
    private const string AnimationName = "animation";

    public required SceneObject Flash { get; init; }

    public required Particles Papers { get; init; }

    public required Particles Sweets { get; init; }

    public required Particles Dust { get; init; }

    public void PlayEffect(Vector2 scale, int sweets)
    {
        Flash.LocalTurn = Stage.Random.Next(360);
        Flash.LocalScale = scale;
        Papers.Throw(7);
        Dust.Throw(3);
        Sweets.Throw(sweets);
        var animator = Flash.Require<Animator>();
        animator.Play(AnimationName);
        StartRoutine(GiveBack());
    }

    private IEnumerator GiveBack()
    {
        while (Papers.Count + Sweets.Count + Dust.Count > 0)
            yield return null;
        Owner.SetActive(false);
    }
}
