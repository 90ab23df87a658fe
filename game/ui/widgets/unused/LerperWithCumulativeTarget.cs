/*
 * Runs a routine that hands a growing progress to the subclass's LerpValue once a frame. LerpTo
 * starts it or, while it still runs, lengthens its time and leaves the new target to
 * HandleNewTarget. Start, target, elapsed time and progress are shared between the routine and
 * those calls.
 */
using System.Collections;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A lerper whose target can be moved on while it runs, which gives it more time.</summary>
public abstract class LerperWithCumulativeTarget<T> : Component
{
    protected T start = default!;
    protected T target = default!;
    private float duration;
    private float tempDuration;
    private float timeElapsed;
    private float progress;
    private Routine? run;

    public void SetDuration(float duration) => this.duration = duration;

    public void LerpTo(T target)
    {
        if (run is { IsOver: false })
        {
            // The time already used is granted again. With a duration of 2 and a progress of .5,
            // the total grows from 2 to 3, so the next frame's progress is about 1/3.
            tempDuration += duration * progress;
            HandleNewTarget(target);
            return;
        }
        timeElapsed = progress = 0;
        tempDuration = duration;
        run = StartRoutine(Run(target));
    }

    protected abstract void SetStart();

    protected abstract void LerpValue(float progress);

    /// <summary>Decides what a target given during a run means.</summary>
    protected abstract void HandleNewTarget(T target);

    private IEnumerator Run(T target)
    {
        // Runs while the target field still holds the previous run's value.
        SetStart();
        this.target = target;
        do
        {
            // A total of zero or less counts as finished, which avoids the division and ends the
            // loop after one pass.
            progress = tempDuration > 0 ? timeElapsed / tempDuration : 1;
            LerpValue(progress);
            timeElapsed += Stage.Time.Delta;
            yield return null;
        }
        while (progress < 1);
    }
}
