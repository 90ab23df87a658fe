using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// A rectangle of the interface. It hangs on two anchors, given as shares of the parent's rectangle: where both are
/// equal it has its own size, where they differ it is stretched with the parent. The object's place is the pivot.
/// </summary>
public sealed class UiRect : Component
{
    private Vector2 anchorMin = new(.5f);
    private Vector2 anchorMax = new(.5f);
    private Vector2 pivot = new(.5f);
    private Vector2 sizeDelta;
    private Vector2 anchoredPosition;
    private Vector2 anchorPoint;
    private Vector2 writtenPlace;
    private Vector2 size;
    private Vector2 ownSize;
    private bool isPlacing;
    private bool knowsWishes;
    private Wish? wishAcross;
    private Wish? wishUp;

    /// <summary>The lower left anchor: 0,0 is the parent's lower left corner, 1,1 the upper right one.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }

    /// <summary>The upper right anchor.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }

    /// <summary>The point that is placed and around which the rectangle turns and grows: 0,0 is its own lower left corner.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value)
                return;
            var position = AnchoredPosition;
            pivot = value;
            anchoredPosition = position;
            Refresh(pivotMoved: true);
        }
    }

    /// <summary>From the anchors' point to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            // Whoever moves the object itself moves the rectangle.
            if (Owner.LocalPosition != writtenPlace)
            {
                writtenPlace = Owner.LocalPosition;
                anchoredPosition = writtenPlace - anchorPoint;
            }
            return anchoredPosition;
        }
        set
        {
            anchoredPosition = value;
            Owner.LocalPosition = writtenPlace = anchorPoint + value;
        }
    }

    /// <summary>How much larger the rectangle is than the area between its anchors; its size where both anchors are equal.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 LowerLeftOffset
    {
        get => AnchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - LowerLeftOffset;
            var position = AnchoredPosition + change * (Vector2.One - pivot);
            SizeDelta -= change;
            AnchoredPosition = position;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 UpperRightOffset
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - UpperRightOffset;
            var position = AnchoredPosition + change * pivot;
            SizeDelta += change;
            AnchoredPosition = position;
        }
    }

    /// <summary>The size as it is. Setting it leaves the anchors and the pivot's place alone.</summary>
    public Vector2 Size
    {
        get => size;
        set => SizeDelta += value - size;
    }

    /// <summary>The width as it is.</summary>
    public float Width
    {
        get => Size.X;
        set => Size = new(value, Size.Y);
    }

    /// <summary>The height as it is.</summary>
    public float Height
    {
        get => Size.Y;
        set => Size = new(Size.X, value);
    }

    /// <summary>The rectangle in the object's own units, in which the pivot is at 0,0.</summary>
    public Rect Area => new(-pivot * Size, Size);

    /// <summary>The corners in the scene, lower left first, then clockwise.</summary>
    public Corners WorldCorners
    {
        get
        {
            var area = Area;
            return new(Owner.ToScene(new(area.X, area.Y)), Owner.ToScene(new(area.X, area.Top)),
                Owner.ToScene(new(area.Right, area.Top)), Owner.ToScene(new(area.Right, area.Y)));
        }
    }

    /// <summary>The size has changed.</summary>
    public event Action? Resized;

    /// <summary>Fills the parent's rectangle, with these distances from its edges.</summary>
    public void Stretch(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        LowerLeftOffset = new(left, bottom);
        UpperRightOffset = new(-right, -top);
    }

    /// <summary>Puts the rectangle onto an area of its parent (in the parent's own units), whatever the anchors are.</summary>
    public void Place(in Rect area)
    {
        Size = area.Size;
        AnchoredPosition = area.Corner + area.Size * pivot - anchorPoint;
    }

    // ---- Layout

    /// <summary>Whether the rectangle waits in the queue of those to be laid out.</summary>
    internal bool IsMarked { get; set; }

    /// <summary>What the layout above was last told.</summary>
    internal (Wish Across, Wish Up) ToldWish { get; set; }

    /// <summary>The layout that places this rectangle, if any.</summary>
    internal LayoutGroup? Placer =>
        Owner.Parent?.Get<LayoutGroup>() is { IsEnabled: true } group && Owner.Get<LayoutElement>() is not { IgnoresLayout: true } ? group : null;

    /// <summary>Has the layouts that depend on this rectangle look again before the next picture.</summary>
    public void MarkLayout()
    {
        // Whoever has reckoned with this rectangle's wish reckons anew.
        for (var at = this; at is { knowsWishes: true }; at = at.Placer?.Rect)
            (at.knowsWishes, at.wishAcross, at.wishUp) = (false, null, null);
        Owner.Scene?.Stage.Layouts.Mark(this);
    }

    /// <summary>Lays out everything below this rectangle at once, also if it is switched off.</summary>
    public void LayOutNow() => Owner.Scene?.Stage.Layouts.RunNow(this);

    /// <summary>How long the rectangle wants to be: what its layout element says, else what its contents need, else as it was set.</summary>
    public Wish WishFor(Axis axis)
    {
        ref var known = ref axis == Axis.Horizontal ? ref wishAcross : ref wishUp;
        if (known is not { } wish)
        {
            known = wish = FindWish(axis);
            knowsWishes = true;
        }
        return wish;
    }

    private Wish FindWish(Axis axis)
    {
        Wish? content = null;
        LayoutElement? element = null;
        // By number: going through the list itself would allocate.
        for (var i = 0; i < Owner.Components.Count; i++)
        {
            var component = Owner.Components[i];
            if (component is LayoutElement found)
                element = found;
            else if (component is ILayoutWish { } wishing && component.IsEnabled && wishing.WishFor(axis) is { } wish)
                content = content is { } other ? Wish.Larger(other, wish) : wish;
        }
        return element?.Over(content, axis) ?? content ?? Wish.Exactly(ownSize.Along(axis));
    }

    internal void PlaceAlong(Axis axis, float from, float length)
    {
        var area = new Rect(Owner.LocalPosition - size * pivot, size);
        var place = axis == Axis.Horizontal ? area with { X = from, Width = length } : area with { Y = from, Height = length };
        if (place == area)
            return;
        isPlacing = true;
        Place(place);
        isPlacing = false;
    }

    // ---- Following the parent

    protected override void OnCreate() => Refresh(pivotMoved: true);

    protected override void OnParentChange() => Refresh(pivotMoved: false);

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        var position = AnchoredPosition;
        field = value;
        anchoredPosition = position;
        Refresh(pivotMoved: false);
        // What a layout gives is not what the rectangle wants.
        if (!isPlacing)
            ownSize = size;
    }

    private void Refresh(bool pivotMoved)
    {
        var position = AnchoredPosition;
        var parent = Owner.Parent?.Get<UiRect>()?.Area ?? default;
        var span = anchorMax - anchorMin;
        anchorPoint = parent.Corner + (anchorMin + span * pivot) * parent.Size;
        AnchoredPosition = position;

        var newSize = sizeDelta + span * parent.Size;
        var resized = size != newSize;
        if (!resized && !pivotMoved)
            return;
        size = newSize;
        for (var i = 0; i < Owner.Children.Count; i++)
            Owner.Children[i].Get<UiRect>()?.Refresh(pivotMoved: false);
        if (!resized)
            return;
        MarkLayout();
        Resized?.Invoke();
    }
}
