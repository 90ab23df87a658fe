using System.Collections;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Lets an object grow or shrink evenly from one size to another.</summary>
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
        (this.startValue, this.endValue, movementDuration, timeElasped) = (startValue, endValue, duration, 0);
        run?.Stop();
        run = StartRoutine(Run());
    }

    private IEnumerator Run()
    {
        while (timeElasped < movementDuration)
        {
            SetScale(float.Lerp(startValue, endValue, timeElasped / movementDuration));
            timeElasped += Stage.Time.Delta;
            yield return null;
        }
        SetScale(endValue);
    }
}
