namespace Sizzlecrest.Engine.Ui;

/// <summary>Makes its rectangle as large as its contents want. Below a layout, the layout does that already.</summary>
public sealed class SizeFitter : Component
{
    private bool fitsWidth = true;
    private bool fitsHeight = true;

    /// <summary>Whether the width follows the contents.</summary>
    public bool FitsWidth { get => fitsWidth; set => Change(ref fitsWidth, value); }

    /// <summary>Whether the height follows the contents.</summary>
    public bool FitsHeight { get => fitsHeight; set => Change(ref fitsHeight, value); }

    protected override void OnEnable() => Owner.Require<UiRect>().MarkLayout();

    internal void Fit(UiRect rect, Axis axis)
    {
        if (!(axis == Axis.Horizontal ? fitsWidth : fitsHeight) || rect.Placer is not null)
            return;
        var length = rect.WishFor(axis).Preferred;
        rect.Size = axis == Axis.Horizontal ? new(length, rect.Height) : new(rect.Width, length);
    }

    private void Change(ref bool field, bool value)
    {
        field = value;
        Owner.Get<UiRect>()?.MarkLayout();
    }
}
