namespace Sizzlecrest.Idle.Kitchenups;

public interface IBlender
{
    /// <summary>Whether the player's own blender is switched on. Starts at once, then changes only.</summary>
    IObservable<bool> BlenderActivationStream { get; }

    /// <summary>How many taps a second a held finger is worth; 0 without a blender.</summary>
    int TicksPerSecond { get; }
}

/// <summary>How fast the blender runs: what its level gives while it is switched on, and what the power blender adds.</summary>
public sealed class Blender : IBlender
{
    private readonly BehaviorSubject<int> levelableBlenderTicks = new(0);
    private readonly BehaviorSubject<int> powerBlenderTicks = new(0);

    public bool IsLevelableBlenderActive => levelableBlenderTicks.Value > 0;

    public bool IsPowerBlenderActive => powerBlenderTicks.Value > 0;

    public int TicksPerSecond => levelableBlenderTicks.Value + powerBlenderTicks.Value;

    public IObservable<bool> BlenderActivationStream => levelableBlenderTicks.Select(ticks => ticks > 0).DistinctUntilChanged();

    public IObservable<bool> PowerBlenderActivationStream => powerBlenderTicks.Select(ticks => ticks > 0).DistinctUntilChanged();

    /// <summary>The ticks per second. Starts at once.</summary>
    public IObservable<int> BlenderRateChangedStream => levelableBlenderTicks.Merge(powerBlenderTicks.Skip(1)).Select(_ => TicksPerSecond);

    /// <summary>Tells the player how to chop: taps do nothing while there is a blender. Starts at once.</summary>
    public IObservable<string> ReminderStream => BlenderRateChangedStream
        .Select(rate => (rate > 0 ? ScriptLocalization.GENERAL.HOLD_REMINDER : ScriptLocalization.GENERAL.TAP_REMINDER).ToUpperInvariant());

    public void SetBlendRate(int rate) => levelableBlenderTicks.OnNext(rate);

    public void SetPowerBlendRate(int rate) => powerBlenderTicks.OnNext(rate);
}
