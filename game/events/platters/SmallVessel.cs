using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Events.Platters;

/// <summary>The cloche under the player's finger: a tap knocks it off its tray, and on the floor a finger that stays on it lifts the lid.</summary>
public sealed class SmallVessel : Component
{
    private const float HoldThreshold = .9f;
    private const float ClosingSpeed = 2.4f;
    private ITimeManager timeManager = null!;
    private InputBlocker inputBlocker = null!;
    private TapHoldDetector holds = null!;
    private float heldShare;
    private bool isHeld;
    private bool isClosing;

    public required BigVessel Lid { get; init; }

    /// <summary>The player knocks it down.</summary>
    public event Action? Tapped;

    /// <summary>A finger begins or ends to pull.</summary>
    public event Action<bool>? Held;

    /// <summary>The lid is off.</summary>
    public event Action? Opened;

    public void ConstructWithInjection(ITimeManager timeManager, InputBlocker inputBlocker) =>
        (this.timeManager, this.inputBlocker) = (timeManager, inputBlocker);

    /// <summary>From now on it can be lifted instead of knocked down.</summary>
    public void EnableOpening()
    {
        holds.IsEnabled = true;
        Lid.Shake();
    }

    /// <summary>A tap alone doesn't open it.</summary>
    public void Wobble()
    {
        if (holds.IsEnabled && Lid.OpeningProgress == 0)
            Lid.Shake();
    }

    /// <param name="share">Of the whole way up.</param>
    public void Lift(float share)
    {
        if (Lid.IsAlreadyOpened)
            return;
        Lid.Lift(share);
        if (!Lid.IsAlreadyOpened)
            return;
        holds.IsEnabled = false;
        Opened?.Invoke();
    }

    /// <summary>Lets go of the lid, which sinks.</summary>
    public void Release()
    {
        if (!isHeld)
            return;
        (isHeld, isClosing) = (false, Lid.OpeningProgress > 0);
        if (Lid.IsAlreadyOpened)
            return;
        if (!isClosing)
            Lid.Shake();
        Held?.Invoke(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TapDetector>().OnTap += () =>
        {
            if (inputBlocker.ShouldHandleInput)
                Tapped?.Invoke();
        };
        holds = Owner.Require<TapHoldDetector>();
        holds.IsEnabled = false;
        holds.Initialize(timeManager, HoldThreshold);
        holds.OnHoldStart += Hold;
        holds.OnHoldProgress += Pull;
        holds.OnHoldEnd += Release;
        holds.OnHoldOverGuiChanged += isOverGui =>
        {
            if (isOverGui)
                Release();
            else
                Hold();
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isClosing)
            return;
        Lid.Lift(-ClosingSpeed * timeManager.DeltaTime);
        if (Lid.OpeningProgress > 0)
            return;
        isClosing = false;
        if (!isHeld)
            Lid.Shake();
    }

    private void Hold()
    {
        (isHeld, heldShare) = (true, 0);
        Held?.Invoke(true);
    }

    /// <param name="share">Rises while the finger is on the cloche, and falls beside it.</param>
    private void Pull(float share)
    {
        var isOnIt = share >= 1 || share > heldShare;
        heldShare = share;
        if (isHeld && !isClosing && inputBlocker.ShouldHandleInput)
            Lift((isOnIt ? 1 : -1) * timeManager.DeltaTime / HoldThreshold);
    }
}
