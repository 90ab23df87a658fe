/*
 * Slides a widget's two anchors towards their targets: SetStart notes where they are, and
 * LerpValue mixes from there by the progress.
 */
using System.Numerics;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Moves both anchors of a widget, which stays on them.</summary>
public sealed class UIRectLerper : Lerper<(Vector2 Min, Vector2 Max)>
{
    private UiRect UiRect => field ??= Owner.Require<UiRect>();

    public void LerpTo(Vector2 targetMin, Vector2 targetMax, Action? onFinish = null) => LerpTo((targetMin, targetMax), onFinish);

    protected override void SetStart() => start = (UiRect.AnchorMin, UiRect.AnchorMax);

    protected override void LerpValue(float progress)
    {
        // Cut off at both ends, so the anchors can't overshoot: 1.2 counts as 1 and gives the
        // targets.
        var share = Math.Clamp(progress, 0, 1);
        UiRect.AnchorMin = Vector2.Lerp(start.Min, target.Min, share);
        UiRect.AnchorMax = Vector2.Lerp(start.Max, target.Max, share);
        UiRect.AnchoredPosition = Vector2.Zero;
    }
}
