namespace Sizzlecrest.Ui.Menu.Scrolling;

/// <summary>Lets a view that scrolls sideways glide on when it is let go, and come to rest only with an item in its middle.</summary>
public sealed class SnappingScroll : Component
{
    /// <summary>Seconds in which most of the way is done: after a push, and to an item close by.</summary>
    private const float GlideTime = .28f;
    private const float SettleTime = .09f;

    /// <summary>Units a second: it doesn't creep at the end.</summary>
    private const float Slowest = 90;

    private ScrollView scroll = null!;
    private float way;
    private float time = SettleTime;
    private bool isDragged;

    /// <summary>From one item to the next.</summary>
    public float ItemWidth { get; set; }

    /// <summary>How far the middle is from the first item, in items.</summary>
    public float MiddleItem
    {
        get
        {
            var content = scroll.Content!;
            return (scroll.Rect.Area.Centre.X - content.Owner.LocalPosition.X - content.Area.X) / ItemWidth - .5f;
        }
    }

    /// <summary>Brings an item to the middle.</summary>
    public void GoTo(int item) => Go((MiddleItem - item) * ItemWidth, SettleTime);

    protected override void OnCreate()
    {
        base.OnCreate();
        scroll = Owner.Require<ScrollView>();
        scroll.DragStart += _ => isDragged = true;
        scroll.DragEnd += _ =>
        {
            isDragged = false;
            var push = scroll.Velocity.X * GlideTime;
            Go(push + WayToRest(MiddleItem - push / ItemWidth), MathF.Abs(push) > ItemWidth ? GlideTime : SettleTime);
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isDragged || Stage.Time.UnscaledDelta <= 0)
            return;
        // A finger has stopped it, or something else has moved it.
        if (scroll.Velocity.X == 0)
            (way, time) = (WayToRest(MiddleItem), SettleTime);
        if (MathF.Abs(way) < .01f)
        {
            scroll.Velocity = default;
            return;
        }
        var length = Math.Max(MathF.Abs(way) * (1 - MathF.Exp(-Stage.Time.UnscaledDelta / time)), Slowest * Stage.Time.UnscaledDelta);
        var step = MathF.CopySign(Math.Min(length, MathF.Abs(way)), way);
        way -= step;
        scroll.Velocity = new(step / Stage.Time.UnscaledDelta, 0);
    }

    private void Go(float length, float seconds)
    {
        (way, time) = (length, seconds);
        scroll.Velocity = new(length / seconds, 0);
    }

    private float WayToRest(float middleItem) => (middleItem - MathF.Round(middleItem)) * ItemWidth;
}
