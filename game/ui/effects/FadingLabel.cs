using System.Collections;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Effects;

/// <summary>A text that stays for a moment and then fades.</summary>
public sealed class FadingLabel : Component
{
    private Routine? fading;

    public void SetFadingLabel(string text, float fadeDuration, float fadeDelay)
    {
        var label = Owner.Require<Label>();
        label.Text = text;
        label.Alpha = 1;
        fading?.Stop();
        fading = StartRoutine(Fade(label, fadeDuration, fadeDelay));
    }

    private IEnumerator Fade(Label label, float duration, float delay)
    {
        yield return Wait.Seconds(delay);
        for (var elapsed = 0f; elapsed < duration; elapsed += Stage.Time.Delta)
        {
            // Goes quickly and ends slowly: a text that is neither here nor gone only hides what lies behind it.
            var left = 1 - elapsed / duration;
            label.Alpha = left * left;
            yield return null;
        }
        label.Alpha = 0;
    }
}
