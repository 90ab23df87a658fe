using System.Numerics;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Ui.Input;

/// <summary>A tap counts as soon as the finger touches, so that quick tapping feels immediate.</summary>
public class TapDetector : FingerDetector
{
    public bool AllowsTapsOverGui { get; set; }

    /// <summary>For what comes and goes: taps that were meant for what was there before don't count.</summary>
    public bool IgnoresHastyTaps { get; set; }

    public event Action? OnTap;

    private bool IsHasty => Stage.Touches.IsHasty || Owner.Get<Collider>() is { HasJustCome: true };

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Fingers.Pressed += OnFingerDown;
    }

    protected override void OnDisable()
    {
        Stage.Fingers.Pressed -= OnFingerDown;
        base.OnDisable();
    }

    protected virtual void Tell(Finger finger) => OnTap?.Invoke();

    private void OnFingerDown(Finger finger)
    {
        if ((!finger.IsOverInterface || AllowsTapsOverGui) && IsHit(finger) && !(IgnoresHastyTaps && IsHasty))
            Tell(finger);
    }
}

/// <summary>A tap with its point on the screen.</summary>
public sealed class PreciseTapDetector : TapDetector
{
    public event Action<Vector2>? OnPreciseTap;

    protected override void Tell(Finger finger)
    {
        base.Tell(finger);
        OnPreciseTap?.Invoke(finger.Position);
    }
}
