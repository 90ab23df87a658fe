using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Physics;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Lets its object swing: gently at first, then as if it weighed more and more, until it hangs still.</summary>
public sealed class EggbeaterController : Component
{
    /// <summary>Slower than this, in degrees a second, it hangs still.</summary>
    private const float StillSpin = 1;

    private readonly Subject<Unit> eggbeaterEffectFinishedSubject = new();
    private Body? body;
    private Vector2 basePosition;
    private float baseRotation;
    private Routine? swing;

    /// <summary>Seconds before it gets heavier.</summary>
    public float SwingDelay { get; set; } = .5f;

    public float BaseGravity { get; set; } = .5f;

    public float MaxGravity { get; set; } = 100;

    /// <summary>How much heavier it gets with each frame.</summary>
    public float GravityFactor { get; set; } = 2;

    public IObservable<Unit> EggbeaterEffectFinishedStream => eggbeaterEffectFinishedSubject.AsObservable();

    /// <summary>Remembers where it hangs, and holds it there.</summary>
    public void Initialize()
    {
        body = Owner.Require<Body>();
        (basePosition, baseRotation) = (Owner.LocalPosition, Owner.LocalTurn);
        body.IsEnabled = false;
    }

    /// <summary>Hangs it back.</summary>
    public void Reset()
    {
        if (body is null)
            Initialize();
        swing?.Stop();
        (Owner.LocalPosition, Owner.LocalTurn) = (basePosition, baseRotation);
        body!.GravityScale = BaseGravity;
        body.IsEnabled = false;
    }

    public void StartSwing()
    {
        Reset();
        body!.IsEnabled = true;
        swing = StartRoutine(Swing(body));
    }

    private IEnumerator Swing(Body body)
    {
        yield return Wait.Seconds(SwingDelay);
        while (body.GravityScale < MaxGravity)
        {
            body.GravityScale = Math.Min(body.GravityScale * GravityFactor, MaxGravity);
            yield return null;
        }
        while (Math.Abs(body.Spin) >= StillSpin)
            yield return null;
        eggbeaterEffectFinishedSubject.OnNext(Unit.Default);
    }
}
