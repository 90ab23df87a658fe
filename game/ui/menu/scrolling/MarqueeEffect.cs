using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Scrolling;

/// <summary>Shows one line of text in a window: in the middle if it fits, with smaller letters if need be. Else it runs by, and rests whenever its beginning can be read.</summary>
public class MarqueeEffect : UIElement
{
    /// <summary>Until then the text's new size is known.</summary>
    private const float ChoiceDelay = .2f;
    private const float SmallestLetters = .8f;
    private const float SecondsToRead = 2;

    private bool displayMethodChoicePending;
    private bool isEffectActive;
    private double restsUntil;

    /// <summary>Units a second.</summary>
    public float ScrollSpeed { get; set; }

    /// <summary>At both ends of the window, a text that rests keeps this free: what runs by fades there.</summary>
    public float SoftEnd { get; set; }

    public Color NormalColor { get; set; }

    /// <summary>While it isn't decided yet how the text is shown.</summary>
    public Color TransitionalColor { get; set; }

    private Label TextLabel => field ??= Owner.GetInChildren<Label>(alsoInactive: true)!;

    private float MaskWidth => Owner.Parent!.Require<UiRect>().Width;

    /// <summary>Shows a new text and decides anew how.</summary>
    public void InitializeLabel(string text)
    {
        ReplaceText(text);
        TextLabel.FontSize = TextLabel.Style.Size;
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
        if (!isEffectActive || Stage.Time.Now < restsUntil)
            return;
        var before = UiRect.AnchoredPosition.X;
        var x = before - Stage.Time.Delta * ScrollSpeed;
        if (before > SoftEnd && x <= SoftEnd)
            Rest();
        else
            MoveTo(x <= -UiRect.Width ? MaskWidth : x);
    }

    private IEnumerator Choose()
    {
        yield return Wait.Seconds(ChoiceDelay);
        SelectDisplayMethod();
    }

    private void SelectDisplayMethod()
    {
        displayMethodChoicePending = false;
        var fitting = (MaskWidth - 2 * SoftEnd) / TextLabel.PreferredWidth;
        isEffectActive = fitting < SmallestLetters;
        UiRect.AnchorMin = UiRect.AnchorMax = UiRect.Pivot = isEffectActive ? Align.Left : Align.Centre;
        TextLabel.Color = NormalColor;
        if (isEffectActive)
        {
            Rest();
            return;
        }
        TextLabel.FontSize *= Math.Min(1, fitting);
        MoveTo(0);
    }

    private void Rest()
    {
        restsUntil = Stage.Time.Now + SecondsToRead;
        MoveTo(SoftEnd);
    }

    private void MoveTo(float x) => UiRect.AnchoredPosition = new Vector2(x, UiRect.AnchoredPosition.Y);
}
