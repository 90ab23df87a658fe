using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Scrolling;

/// <summary>Shows one line of text in a window: in the middle if it fits, else running by from right to left, again and again.</summary>
public class MarqueeEffect : UIElement
{
    /// <summary>Until then the text's new size is known.</summary>
    private const float ChoiceDelay = .2f;

    private bool displayMethodChoicePending;
    private bool isEffectActive;

    /// <summary>Units a second.</summary>
    public float ScrollSpeed { get; set; }

    public Color NormalColor { get; set; }

    /// <summary>While it isn't decided yet how the text is shown.</summary>
    public Color TransitionalColor { get; set; }

    private Label TextLabel => field ??= Owner.GetInChildren<Label>(alsoInactive: true)!;

    private float MaskWidth => Owner.Parent!.Require<UiRect>().Width;

    /// <summary>Shows a new text and decides anew how.</summary>
    public void InitializeLabel(string text)
    {
        ReplaceText(text);
        TextLabel.Color = TransitionalColor;
        displayMethodChoicePending = true;
        if (IsRunning)
            StartRoutine(Choose());
    }

    /// <summary>Shows a new text in the same way as the one before.</summary>
    public void ReplaceText(string text) => TextLabel.Text = text;

    protected override void OnEnable()
    {
        base.OnEnable();
        if (displayMethodChoicePending)
            StartRoutine(Choose());
    }

    protected override void OnFrame()
    {
        if (!isEffectActive)
            return;
        var x = UiRect.AnchoredPosition.X - Stage.Time.Delta * ScrollSpeed;
        MoveTo(x <= -MaskWidth ? UiRect.Width : x);
    }

    private IEnumerator Choose()
    {
        yield return Wait.Seconds(ChoiceDelay);
        SelectDisplayMethod();
    }

    private void SelectDisplayMethod()
    {
        displayMethodChoicePending = false;
        isEffectActive = UiRect.Width > MaskWidth;
        UiRect.AnchorMin = UiRect.AnchorMax = UiRect.Pivot = isEffectActive ? Align.Right : Align.Centre;
        MoveTo(isEffectActive ? UiRect.Width : 0);
        TextLabel.Color = NormalColor;
    }

    private void MoveTo(float x) => UiRect.AnchoredPosition = new Vector2(x, UiRect.AnchoredPosition.Y);
}
