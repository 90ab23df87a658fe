using Sizzlecrest.Idle.Hud;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Counts the chops of the last second.</summary>
public sealed class ChoppingStatsProcessor : Component
{
    private const float SecondsBetweenLabels = .1f;

    private readonly Subject<int> chopsPerSecondSubject = new();
    private readonly Queue<double> taps = [];
    private double nextLabelUpdate;
    private IBlender? blending;

    /// <summary>Set by the scene.</summary>
    public ChopsPerSecondLabel? ChopsPerSecondLabel { get; set; }

    public int ChopsPerSecond { get; private set; }

    /// <summary>The count, with every fixed step.</summary>
    public IObservable<int> ChopsPerSecondStream => chopsPerSecondSubject.AsObservable();

    /// <summary>Counts what the blender does in the place of taps.</summary>
    public void StartMockingChopsOnBlending(IBlender blender) => blending = blender;

    public void StopMockingChopsOnBlending()
    {
        blending = null;
        taps.Clear();
    }

    public void HandleTap() => taps.Enqueue(Stage.Time.UnscaledNow);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Stage.Time.Now < nextLabelUpdate)
            return;
        nextLabelUpdate = Stage.Time.Now + SecondsBetweenLabels;
        ChopsPerSecondLabel?.SetCurrentTapPerSecond(ChopsPerSecond);
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        while (taps.TryPeek(out var oldest) && oldest <= Stage.Time.UnscaledNow - 1)
            taps.Dequeue();
        ChopsPerSecond = blending?.TicksPerSecond ?? taps.Count;
        chopsPerSecondSubject.OnNext(ChopsPerSecond);
    }
}

/// <summary>Tells when the chops per second rise above a threshold, and when they are back at it.</summary>
public sealed class ChopFastHandler(int threshold, Action onStart, Action onEnd)
{
    private bool startedFastChop;

    public void SetChopSpeed(int speed)
    {
        if (startedFastChop == speed > threshold)
            return;
        startedFastChop = !startedFastChop;
        (startedFastChop ? onStart : onEnd)();
    }
}
