using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// Shows a part of something larger that hangs directly below it. The content follows the finger, glides on when let go,
/// and springs back at its ends. Code may move the content at any time.
/// </summary>
public sealed class ScrollView : TouchArea
{
    /// <summary>Seconds in which a glide loses most of its speed, and in which the ends pull back.</summary>
    private const float GlideTime = .33f;
    private const float SpringTime = .1f;

    /// <summary>Units a second: below it a glide ends, above the other a finger only stops it.</summary>
    private const float SlowestGlide = 15;
    private const float FastGlide = 250;

    private const float WheelStep = 160;

    /// <summary>The part of the finger's way that the content still follows just beyond its end.</summary>
    private const float Give = .6f;

    private Vector2 velocity;
    private Vector2 grip;
    private Vector2 moved;
    private Vector2 wheelWay;
    private Vector2 toldPlace = new(float.NaN);
    private bool isDragged;

    /// <summary>What is scrolled.</summary>
    public UiRect? Content { get; set; }

    /// <summary>Whether it moves left and right.</summary>
    public bool ScrollsAcross { get; set; }

    /// <summary>Whether it moves up and down.</summary>
    public bool ScrollsUp { get; set; } = true;

    /// <summary>The content has moved; tells the normalised position.</summary>
    public event Action<Vector2>? Moved;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => velocity; set => velocity = value; }

    /// <summary>What is seen: 0,0 is the content's left and lower end, 1,1 its right and upper end.</summary>
    public Vector2 NormalisedPosition
    {
        get
        {
            var (view, content) = (Rect.Area, ContentArea);
            var hidden = content.Size - view.Size;
            var position = (view.Corner - content.Corner) / Vector2.Max(hidden, Vector2.One);
            return new(hidden.X > 0 ? position.X : 0, hidden.Y > 0 ? position.Y : 1);
        }
        set
        {
            var (view, content) = (Rect.Area, ContentArea);
            var hidden = Vector2.Max(content.Size - view.Size, Vector2.Zero);
            var way = view.Corner - hidden * value - content.Corner;
            MoveBy(new(ScrollsAcross ? way.X : 0, ScrollsUp ? way.Y : 0));
            velocity = default;
        }
    }

    private Rect ContentArea => Content is { } content
        ? new(content.Owner.LocalPosition + content.Area.Corner * content.Owner.LocalScale, content.Size * content.Owner.LocalScale)
        : Rect.Area;

    /// <summary>How far the content would have to move to leave no gap at its ends; what is too small stands at the upper left.</summary>
    private Vector2 Gap
    {
        get
        {
            var (view, content) = (Rect.Area, ContentArea);
            var x = content.X > view.X || content.Width <= view.Width ? view.X - content.X : Math.Max(0, view.Right - content.Right);
            var y = content.Top < view.Top || content.Height <= view.Height ? view.Top - content.Top : Math.Min(0, view.Y - content.Y);
            return new(ScrollsAcross ? x : 0, ScrollsUp ? y : 0);
        }
    }

    /// <summary>How much of the content is out of sight.</summary>
    private Vector2 Hidden => ContentArea.Size - Rect.Size;

    /// <summary>What is seen whole doesn't scroll: whoever lies behind may want the finger.</summary>
    protected internal override bool WantsDrag(Vector2 direction) => Content is not null && !isDragged
        && (MathF.Abs(direction.X) > MathF.Abs(direction.Y) ? ScrollsAcross && Hidden.X > 0 : ScrollsUp && Hidden.Y > 0);

    protected internal override bool OnHold()
    {
        var wasGliding = velocity.Length() > FastGlide;
        velocity = wheelWay = default;
        return wasGliding;
    }

    protected internal override void OnDragStart(Touch touch)
    {
        isDragged = true;
        velocity = moved = default;
        grip = Owner.ToLocal(touch.ScenePosition);
        base.OnDragStart(touch);
    }

    protected internal override void OnDrag(Touch touch)
    {
        var place = Owner.ToLocal(touch.ScenePosition);
        var way = place - grip;
        grip = place;
        way = new(ScrollsAcross ? way.X : 0, ScrollsUp ? way.Y : 0);
        MoveBy(way);
        var (gap, size) = (Gap, Rect.Size);
        var held = new Vector2(Resistance(way.X, gap.X, size.X), Resistance(way.Y, gap.Y, size.Y));
        MoveBy(-held);
        moved += way - held;
        base.OnDrag(touch);
    }

    protected internal override void OnDragEnd(Touch touch)
    {
        isDragged = false;
        base.OnDragEnd(touch);
    }

    protected internal override bool OnWheel(float steps)
    {
        if (ScrollsUp ? Hidden.Y <= 0 : !ScrollsAcross || Hidden.X <= 0)
            return false;
        velocity = default;
        wheelWay += ScrollsUp ? new(0, -steps * WheelStep) : new(steps * WheelStep, 0);
        return true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        isDragged = false;
        velocity = wheelWay = default;
    }

    protected override void OnLateFrame()
    {
        if (Content is null)
            return;
        var seconds = Stage.Time.UnscaledDelta;
        if (isDragged)
        {
            // The speed at which the finger lets go, smoothed over a few frames.
            velocity = Vector2.Lerp(velocity, moved / Math.Max(seconds, .001f), Math.Min(1, seconds * 14));
            moved = default;
        }
        else if (seconds > 0)
        {
            Settle(seconds);
        }
        if (Content.Owner.LocalPosition == toldPlace)
            return;
        toldPlace = Content.Owner.LocalPosition;
        Moved?.Invoke(NormalisedPosition);
    }

    private void Settle(float seconds)
    {
        if (wheelWay != default)
        {
            var part = wheelWay * (1 - MathF.Exp(-seconds * 18));
            wheelWay = (wheelWay - part).Length() < .5f ? default : wheelWay - part;
            MoveBy(part);
            var end = Gap;
            MoveBy(end);
            if (end != default)
                wheelWay = default;
            return;
        }
        var gap = Gap;
        if (gap != default)
        {
            var left = new Vector2(Spring(gap.X, ref velocity.X, seconds), Spring(gap.Y, ref velocity.Y, seconds));
            var isThere = left.Length() < .5f && velocity.Length() < SlowestGlide;
            MoveBy(isThere ? gap : gap - left);
            if (isThere)
                velocity = default;
        }
        else if (velocity != default)
        {
            MoveBy(velocity * seconds);
            velocity *= MathF.Exp(-seconds / GlideTime);
            if (velocity.Length() < SlowestGlide)
                velocity = default;
        }
    }

    /// <summary>A spring without overswing: returns what is left of the gap and takes its speed towards closing it.</summary>
    private static float Spring(float gap, ref float speed, float seconds)
    {
        if (gap == 0)
        {
            speed = 0;
            return 0;
        }
        // x is the place relative to rest; it obeys x'' = -2wx' - w²x.
        var w = 1 / SpringTime;
        var (x, fade) = (-gap, MathF.Exp(-w * seconds));
        var pull = speed + w * x;
        speed = (speed - w * pull * seconds) * fade;
        return -(x + pull * seconds) * fade;
    }

    /// <summary>
    /// What is held back of a step that has opened a gap. The farther beyond its end, the less the content follows, and in
    /// however many steps the finger comes, it gets equally far.
    /// </summary>
    private static float Resistance(float way, float gap, float size)
    {
        if (gap == 0 || MathF.Sign(way) == MathF.Sign(gap))
            return 0;
        var beyond = Math.Min(MathF.Abs(way), MathF.Abs(gap));
        var before = Math.Min(MathF.Abs(gap) - beyond, size * .99f);
        var after = size - size / (size / (size - before) + Give * beyond / size);
        return MathF.CopySign(beyond - (after - before), way);
    }

    private void MoveBy(Vector2 way)
    {
        if (Content is { } content && way != default)
            content.Owner.LocalPosition += way;
    }
}
