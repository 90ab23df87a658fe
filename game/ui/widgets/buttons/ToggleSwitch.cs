using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>A switch whose knob slides over. It only shows what it is told: its button says when it was tapped.</summary>
public sealed class ToggleSwitch : UIElement
{
    private const float SlideTime = .14f;
    private float place;

    public bool IsOn { get; private set; }

    /// <summary>Slides from the left end of its parent to the right one.</summary>
    public UiRect Knob { get; set; } = null!;

    /// <summary>Covers the look of a switch that is off.</summary>
    public Drawable? OnLook { get; set; }

    public void SetOn(bool isOn)
    {
        IsOn = isOn;
        if (!IsRunning)
            Show(isOn ? 1 : 0);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Show(IsOn ? 1 : 0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var target = IsOn ? 1 : 0;
        if (place != target)
            Show(Math.Clamp(place + (IsOn ? 1 : -1) * Stage.Time.UnscaledDelta / SlideTime, 0, 1));
    }

    private void Show(float newPlace)
    {
        place = newPlace;
        var eased = place * place * (3 - 2 * place);
        Knob.AnchorMin = Knob.AnchorMax = Knob.Pivot = new(eased, .5f);
        OnLook?.Alpha = eased;
    }
}
