using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Events.Platters;

/// <summary>The lid. It rises as far as somebody pulls it; at the top it flies off, and the light below it fades.</summary>
public sealed class BigVessel : Component
{
    private const int Layer = 1;
    private const float LightTurn = 24;
    private const float LightFade = 2.2f;

    public required Animator Animator { get; init; }

    /// <summary>What shines out from under it.</summary>
    public required Group Light { get; init; }

    public bool IsAlreadyOpened { get; private set; }

    /// <summary>From 0, closed, to 1.</summary>
    public float OpeningProgress { get; private set; }

    /// <summary>Something below it wants to get out.</summary>
    public void Shake()
    {
        if (!IsAlreadyOpened)
            Animator.Play("Shake", Layer);
    }

    /// <param name="share">Of the whole way up; below 0 it sinks.</param>
    public void Lift(float share)
    {
        if (IsAlreadyOpened)
            return;
        OpeningProgress = Math.Clamp(OpeningProgress + share, 0, 1);
        IsAlreadyOpened = OpeningProgress >= 1;
        Animator.Play(IsAlreadyOpened ? "ThrowAway" : "LidOpen", Layer, IsAlreadyOpened ? 0 : OpeningProgress);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Light.Alpha = IsAlreadyOpened ? Math.Max(0, Light.Alpha - LightFade * Stage.Time.Delta) : Math.Min(1, OpeningProgress * 1.4f);
        Light.Owner.SetActive(Light.Alpha > 0);
        Light.Owner.LocalTurn += LightTurn * Stage.Time.Delta;
    }
}
