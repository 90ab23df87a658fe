namespace Sizzlecrest.Ui.Widgets;

public enum UiRectAnchorsMode
{
    /// <summary>Spans its anchors and is placed by its distances from them.</summary>
    Stretched,

    /// <summary>Has a place and a size of its own.</summary>
    Tight,
}

/// <summary>A layout for a rectangle. Each direction uses what belongs to its mode.</summary>
public readonly record struct UiRectData(
    UiRectAnchorsMode VerticalAnchorsMode, UiRectAnchorsMode HorizontalAnchorsMode,
    float Width = 0, float Height = 0, float PositionX = 0, float PositionY = 0,
    float BottomOffset = 0, float TopOffset = 0, float LeftOffset = 0, float RightOffset = 0);

/// <summary>Has one layout for ordinary screens and another for those with a notch.</summary>
public sealed class DynamicUiRect : Component
{
    public UiRectData RegularUiRectData { get; set; }

    public UiRectData SafeAreaUiRectData { get; set; }

    public void Initialize(bool isScreenCut) => SetRectProperties(isScreenCut ? SafeAreaUiRectData : RegularUiRectData);

    public void SetRectProperties(UiRectData data)
    {
        var rect = Owner.Require<UiRect>();
        var (isWide, isHigh) = (data.HorizontalAnchorsMode == UiRectAnchorsMode.Stretched, data.VerticalAnchorsMode == UiRectAnchorsMode.Stretched);
        // A distance from the anchors says place and size at once, so only one of both pairs may be written for each direction.
        rect.SizeDelta = new(
            isWide ? data.RightOffset - data.LeftOffset : data.Width,
            isHigh ? data.TopOffset - data.BottomOffset : data.Height);
        rect.AnchoredPosition = new(
            isWide ? data.LeftOffset + rect.SizeDelta.X * rect.Pivot.X : data.PositionX,
            isHigh ? data.BottomOffset + rect.SizeDelta.Y * rect.Pivot.Y : data.PositionY);
    }
}
