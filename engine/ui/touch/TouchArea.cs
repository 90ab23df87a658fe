using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// An invisible surface that catches fingers: nothing behind it is touched. Events that nobody here listens to go to the
/// next surface above it in the tree, so that a button can be covered with anything.
/// </summary>
public class TouchArea : Component
{
    private UiRect? rect;

    /// <summary>A finger came down here.</summary>
    public event Action<Touch>? Down;

    /// <summary>The finger was lifted, wherever it is, or the press became a drag.</summary>
    public event Action<Touch>? Up;

    /// <summary>Pressed and lifted here, without a drag between.</summary>
    public event Action<Touch>? Click;

    /// <summary>A finger that came down here has set out.</summary>
    public event Action<Touch>? DragStart;

    /// <summary>The dragging finger has moved.</summary>
    public event Action<Touch>? Drag;

    /// <summary>The dragging finger was lifted.</summary>
    public event Action<Touch>? DragEnd;

    /// <summary>Until then it takes no taps: they can't be meant for it yet.</summary>
    internal double RestsUntil { get; private set; }

    /// <summary>One of a row that taps move on: the next one comes to the finger, and quick players go through them all.</summary>
    public bool ComesByTaps { get; set; }

    /// <summary>The surface.</summary>
    public UiRect Rect => rect ??= Owner.Require<UiRect>();

    /// <summary>Takes no taps for a moment, as after it has come to light. For a button that does something else from now on.</summary>
    public void Rest(double seconds = TouchRouter.SecondsToNotice) => RestsUntil = Stage.Time.UnscaledNow + seconds;

    /// <summary>Whether a place, in the object's own units, is on the surface.</summary>
    protected internal virtual bool Covers(Vector2 place) => Rect.Area.Contains(place);

    /// <summary>Whether a press belongs here; otherwise the surface above gets it.</summary>
    protected internal virtual bool WantsPresses => Down is not null || Up is not null || Click is not null;

    /// <summary>Whether a drag that sets out in this direction belongs here.</summary>
    protected internal virtual bool WantsDrag(Vector2 direction) => DragStart is not null || Drag is not null || DragEnd is not null;

    protected internal virtual void OnDown(Touch touch) => Down?.Invoke(touch);

    protected internal virtual void OnUp(Touch touch) => Up?.Invoke(touch);

    protected internal virtual void OnClick(Touch touch) => Click?.Invoke(touch);

    protected internal virtual void OnDragStart(Touch touch) => DragStart?.Invoke(touch);

    protected internal virtual void OnDrag(Touch touch) => Drag?.Invoke(touch);

    protected internal virtual void OnDragEnd(Touch touch) => DragEnd?.Invoke(touch);

    /// <summary>The mouse wheel was turned here; false hands it on to the surface above.</summary>
    protected internal virtual bool OnWheel(float steps) => false;

    /// <summary>A finger came down here or on something in front of it. True takes the press for itself.</summary>
    protected internal virtual bool OnHold() => false;

    protected override void OnEnable()
    {
        Rest();
        Stage.Touches.Add(this);
    }

    protected override void OnDisable() => Stage.Touches.Remove(this);
}
