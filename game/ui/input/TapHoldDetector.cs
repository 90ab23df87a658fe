using Sizzlecrest.Core.Clock;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Ui.Input;

/// <summary>Follows one finger that rests on the object: from the start of the hold until it is lifted.</summary>
public sealed class TapHoldDetector : FingerDetector
{
    private ITimeManager timeManager = null!;
    private float holdThreshold;
    private Finger? fingerOnScreen;
    private bool wasFingerOnScreenOverGui;
    private bool shouldFireEvent;

    public event Action? OnHoldStart;

    public event Action? OnHoldEnd;

    /// <summary>Once a hold, when it has lasted for the threshold.</summary>
    public event Action? OnHoldEnough;

    /// <summary>From 0 to 1, each frame; it falls while the finger is beside the object.</summary>
    public event Action<float>? OnHoldProgress;

    /// <summary>The finger slid onto the interface, or off it again.</summary>
    public event Action<bool>? OnHoldOverGuiChanged;

    /// <summary>Seconds of game time on the object.</summary>
    public float Timer { get; private set; }

    public void Initialize(ITimeManager timeManager, float holdThreshold)
    {
        this.timeManager = timeManager;
        this.holdThreshold = holdThreshold;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Fingers.HoldStarted += OnFingerHeldDown;
        Stage.Fingers.Held += OnFingerHeld;
        Stage.Fingers.HoldEnded += OnFingerHeldUp;
    }

    protected override void OnDisable()
    {
        Stage.Fingers.HoldStarted -= OnFingerHeldDown;
        Stage.Fingers.Held -= OnFingerHeld;
        Stage.Fingers.HoldEnded -= OnFingerHeldUp;
        base.OnDisable();
    }

    private void OnFingerHeldDown(Finger finger)
    {
        if (fingerOnScreen is not null || finger.StartedOverInterface || finger.IsOverInterface || !IsHit(finger))
            return;
        fingerOnScreen = finger;
        wasFingerOnScreenOverGui = false;
        shouldFireEvent = true;
        Timer = 0;
        OnHoldStart?.Invoke();
    }

    private void OnFingerHeld(Finger finger)
    {
        if (finger != fingerOnScreen)
            return;
        if (wasFingerOnScreenOverGui != finger.IsOverInterface)
        {
            wasFingerOnScreenOverGui = finger.IsOverInterface;
            OnHoldOverGuiChanged?.Invoke(finger.IsOverInterface);
        }
        Timer = Math.Clamp(Timer + (IsHit(finger) ? timeManager.DeltaTime : -timeManager.DeltaTime), 0, holdThreshold);
        OnHoldProgress?.Invoke(Timer / holdThreshold);
        if (Timer < holdThreshold || !shouldFireEvent || finger.IsOverInterface)
            return;
        shouldFireEvent = false;
        OnHoldEnough?.Invoke();
    }

    private void OnFingerHeldUp(Finger finger)
    {
        if (finger != fingerOnScreen)
            return;
        fingerOnScreen = null;
        // Sliding onto the interface has ended the hold already.
        if (!finger.IsOverInterface)
            OnHoldEnd?.Invoke();
    }
}
