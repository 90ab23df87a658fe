using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Ui.Input;

/// <summary>Taps and holds on one object as streams. With four or more fingers down, taps don't count.</summary>
public sealed class InputHandler : Component
{
    // The chef's holds have no goal: they last until the finger is lifted.
    private const float HoldThreshold = 10000;
    private const int MaxTapsAtOnce = 3;

    private readonly Subject<Unit> tapSubject = new();
    private readonly Subject<Unit> holdStartSubject = new();
    private readonly Subject<bool> holdOverGuiChangeSubject = new();
    private readonly Subject<Unit> holdEndSubject = new();

    public IObservable<Unit> TapStream => tapSubject.AsObservable();

    public IObservable<Unit> HoldStartStream => holdStartSubject.AsObservable();

    public IObservable<bool> HoldOverGuiChangeStream => holdOverGuiChangeSubject.AsObservable();

    public IObservable<Unit> HoldEndStream => holdEndSubject.AsObservable();

    /// <summary>Follows the two detectors of its own object.</summary>
    public void Initialize(ITimeManager timeManager)
    {
        Owner.Require<TapDetector>().OnTap += () =>
        {
            if (Stage.Fingers.Down.Count <= MaxTapsAtOnce)
                tapSubject.OnNext(Unit.Default);
        };
        var holds = Owner.Require<TapHoldDetector>();
        holds.Initialize(timeManager, HoldThreshold);
        holds.OnHoldStart += () => holdStartSubject.OnNext(Unit.Default);
        holds.OnHoldOverGuiChanged += holdOverGuiChangeSubject.OnNext;
        holds.OnHoldEnd += () => holdEndSubject.OnNext(Unit.Default);
    }
}
