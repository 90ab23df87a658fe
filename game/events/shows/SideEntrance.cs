using System.Numerics;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Events.Shows;

/// <summary>Brings its object into the restaurant from beyond the nearer side of the screen, and takes it out again.</summary>
public sealed class SideEntrance : Component
{
    private Action? onEnd;
    private float share;

    /// <summary>Where it rests, as shares of the screen from its lower left corner.</summary>
    public required Vector2 Anchor { get; init; }

    /// <summary>How long the way takes.</summary>
    public required float Seconds { get; init; }

    /// <summary>It has come, or is on its way in.</summary>
    public bool IsInside { get; private set; }

    public void Enter(Action? onArrived = null)
    {
        (IsInside, onEnd) = (true, onArrived);
        if (!Owner.ActiveSelf)
            share = 0;
        Place();
        Owner.SetActive(true);
    }

    /// <summary>The callback also runs when it is out already: whoever waits for the next turn never waits in vain.</summary>
    public void Leave(Action? onGone = null)
    {
        // Asked twice on its way out, it still owes the first answer.
        (IsInside, onEnd) = (false, onGone ?? (IsInside ? null : onEnd));
        if (!Owner.IsActive)
            End();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var goal = IsInside ? 1 : 0;
        share = Math.Clamp(share + (IsInside ? 1 : -1) * Stage.Time.Delta / Seconds, 0, 1);
        // Also at rest: the window may change its shape.
        Place();
        if (share != goal)
            return;
        if (!IsInside)
            Owner.SetActive(false);
        End();
    }

    private void End()
    {
        var ended = onEnd;
        onEnd = null;
        ended?.Invoke();
    }

    private void Place()
    {
        if (Stage.Screen.MainCamera is not { } camera)
            return;
        var inside = camera.GetWorldPositionBasedOnScreenAnchor(Anchor);
        var outside = camera.GetWorldPositionBasedOnScreenAnchor(Anchor with { X = Anchor.X < .5f ? -Anchor.X : 2 - Anchor.X });
        Owner.Position = Vector2.Lerp(outside, inside, Ease.Over.At(share));
    }
}
