using System.Collections;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Lets an object grow or shrink evenly from one size to another. If it is hidden on the way, it has its last size at once.</summary>
public sealed class Scaler : Component
{
    private float movementDuration;
    private float timeElasped;
    private float startValue;
    private float endValue;
    private Routine? run;

    /// <summary>Lets something that has just changed or appeared swing back to its own size.</summary>
    public static void Settle(SceneObject changed, float from, float duration = .25f)
    {
        changed.With<Scaler>(out var scaler);
        scaler.Scale(from, 1, duration);
    }

    public void SetScale(float value) => Owner.LocalScale = new(value);

    public void Scale(float startValue, float endValue, float duration)
    {
        run?.Stop();
        (this.startValue, this.endValue, movementDuration, timeElasped) = (startValue, endValue, duration, 0);
        // Of a hidden object, no step is run.
        SetScale(endValue);
        run = StartRoutine(Run());
    }

    private IEnumerator Run()
    {
        try
        {
            while (timeElasped < movementDuration)
            {
                SetScale(float.Lerp(startValue, endValue, timeElasped / movementDuration));
                timeElasped += Stage.Time.Delta;
                yield return null;
            }
        }
        finally
        {
            SetScale(endValue);
        }
    }
}
