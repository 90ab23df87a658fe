using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Shows a value as a bar, and lets fingers change it where that is wanted.</summary>
public sealed class Slider : TouchArea
{
    private float value;
    private float max = 1;

    /// <summary>Grows with the value within its parent.</summary>
    public UiRect? Bar { get; set; }

    /// <summary>Travels with the value within its parent.</summary>
    public UiRect? Handle { get; set; }

    /// <summary>Whether fingers move the value; a plain progress bar lets them through.</summary>
    public bool IsInteractable { get; set; }

    /// <summary>The value has changed, by a finger or by code.</summary>
    public event Action<float>? Changed;

    /// <summary>From 0 at the left end.</summary>
    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, max));
            if (value == this.value)
                return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>The value at the right end.</summary>
    public float MaxValue
    {
        get => max;
        set
        {
            max = value;
            Value = this.value;
            Show();
        }
    }

    /// <summary>The value as a share of the highest.</summary>
    public float Share => max > 0 ? value / max : 0;

    protected internal override bool Covers(Vector2 place) => IsInteractable && base.Covers(place);

    protected internal override bool WantsPresses => IsInteractable;

    protected internal override bool WantsDrag(Vector2 direction) => IsInteractable;

    protected internal override void OnDown(Touch touch)
    {
        base.OnDown(touch);
        Follow(touch);
    }

    protected internal override void OnDrag(Touch touch)
    {
        base.OnDrag(touch);
        Follow(touch);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Show();
    }

    private void Follow(Touch touch)
    {
        var track = (Handle ?? Bar)?.Owner.Parent?.Get<UiRect>() ?? Rect;
        var share = (track.Owner.ToLocal(touch.ScenePosition).X - track.Area.X) / Math.Max(1, track.Width);
        Value = Math.Clamp(share, 0, 1) * max;
    }

    private void Show()
    {
        if (Bar is { } bar)
            (bar.AnchorMin, bar.AnchorMax) = (new(0, bar.AnchorMin.Y), new(Share, bar.AnchorMax.Y));
        if (Handle is { } handle)
            (handle.AnchorMin, handle.AnchorMax) = (new(Share, handle.AnchorMin.Y), new(Share, handle.AnchorMax.Y));
    }
}
