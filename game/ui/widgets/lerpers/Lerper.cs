using System.Collections;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>
/// Moves one property of its object evenly to a target. The first value, which is the one it has, is written in the calling
/// frame; the callback comes a frame after the target. A new run takes the place of the old one, whose callback never comes.
/// </summary>
public abstract class Lerper<T> : Component
{
    protected T start = default!;
    protected T target = default!;
    private float duration;
    private float timeElapsed;
    private Routine? run;
    private Action? onFinishAction;

    /// <summary>The part of the run that is done; may end a little above 1.</summary>
    public float Progress { get; private set; }

    protected bool IsLerping => run is { IsOver: false } && Progress < 1;

    /// <summary>Seconds that the following runs take.</summary>
    public void SetDuration(float duration) => this.duration = duration;

    public void LerpTo(T target, Action? onFinish = null)
    {
        if (duration <= 0)
        {
            Log.Error("Please set lerp duration");
            return;
        }
        run?.Stop();
        Progress = timeElapsed = 0;
        run = StartRoutine(Run(target));
        onFinishAction = onFinish;
    }

    /// <summary>Leaves the property as it is now. The callback never comes.</summary>
    public void StopLerping() => run?.Stop();

    /// <summary>Reads the property into <see cref="start"/>.</summary>
    protected abstract void SetStart();

    /// <summary>Writes the property's value for a part of the way.</summary>
    protected abstract void LerpValue(float progress);

    private IEnumerator Run(T target)
    {
        SetStart();
        this.target = target;
        while (Progress < 1)
        {
            Progress = timeElapsed / duration;
            LerpValue(Progress);
            timeElapsed += Stage.Time.Delta;
            yield return null;
        }
        onFinishAction?.Invoke();
    }
}
