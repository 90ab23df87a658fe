using System.Collections;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Effects;

/// <summary>A text that stays for a moment and then fades. If it is hidden on the way, it is gone at once.</summary>
public sealed class FadingLabel : Component
{
    private Routine? fading;

    public void SetFadingLabel(string text, float fadeDuration, float fadeDelay)
    {
        var label = Owner.Require<Label>();
        fading?.Stop();
        label.Text = text;
        // Of a hidden object, no step is run.
        label.Alpha = 0;
        fading = StartRoutine(Fade(label, fadeDuration, fadeDelay));
    }

    private IEnumerator Fade(Label label, float duration, float delay)
    {
        try
        {
            label.Alpha = 1;
            yield return Wait.Seconds(delay);
            for (var elapsed = 0f; elapsed < duration; elapsed += Stage.Time.Delta)
            {
                // Goes quickly and ends slowly: a text that is neither here nor gone only hides what lies behind it.
                var left = 1 - elapsed / duration;
                label.Alpha = left * left;
                yield return null;
            }
        }
        finally
        {
            label.Alpha = 0;
        }
    }
}
