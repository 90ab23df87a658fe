using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// Finds what lies below each finger, front to back, and tells it what happens to it. Whatever has just come to light takes no
/// taps for a moment: they were meant for what was there before, and are lost.
/// </summary>
public sealed class TouchRouter
{
    /// <summary>A finger that moves farther than this share of the screen's width drags.</summary>
    private const float DragShare = .014f;

    /// <summary>How long the player needs to see that something has come to light.</summary>
    public const double SecondsToNotice = .4;

    /// <summary>The second press of a double click follows within this time, and lands so near, as a share of the screen's width.</summary>
    private const double DoubleClickSeconds = .7;
    private const float DoubleClickShare = .04f;

    private readonly List<TouchArea> areas = [];
    private readonly List<Touch> touches = [];
    private readonly Stage stage;

    /// <summary>The last press that counted, and what it was meant for.</summary>
    private (double Time, Vector2 Place, TouchArea? Target) last = (double.NegativeInfinity, default, null);

    internal TouchRouter(Stage stage)
    {
        this.stage = stage;
        stage.Fingers.InterfaceTest = point => At(point) is not null;
        stage.Fingers.Pressed += Press;
        stage.Fingers.Moved += Move;
        stage.Fingers.Released += Release;
        stage.Fingers.Wheeled += Wheel;
        stage.Keyboard.Escaped += Escape;
    }

    /// <summary>A finger came down somewhere; told before the surface below it (null for none) hears of it.</summary>
    public event Action<TouchArea?>? Pressed;

    /// <summary>The latest press came too soon to be meant for what it hit, in the interface or behind it.</summary>
    public bool IsHasty { get; private set; }

    /// <summary>The frontmost surface at a point of the screen, or null.</summary>
    public TouchArea? At(Vector2 screenPoint) => At(screenPoint, out _);

    /// <summary>Whether a press at this point would come too soon.</summary>
    public bool WouldBeHasty(Vector2 screenPoint) => IsTooSoon(screenPoint, TargetOf(At(screenPoint)));

    private TouchArea? At(Vector2 screenPoint, out Camera? camera)
    {
        for (var i = stage.Screen.Cameras.Count - 1; i >= 0; i--)
        {
            camera = stage.Screen.Cameras[i];
            if (camera.Target is not null)
                continue;
            var place = camera.ToScene(screenPoint);
            TouchArea? found = null;
            foreach (var area in areas)
            {
                if (IsTouched(area, camera, place) && (found is null || stage.Screen.IsInFront(area.Owner, found.Owner)))
                    found = area;
            }
            if (found is not null)
                return found;
        }
        camera = null;
        return null;
    }

    internal void Add(TouchArea area) => areas.Add(area);

    /// <summary>Lets go of a surface that was switched off. A drag on it has ended.</summary>
    internal void Remove(TouchArea area)
    {
        areas.Remove(area);
        foreach (var touch in touches)
        {
            if (touch.Pressed == area)
                touch.Pressed = null;
            if (touch.Dragged != area)
                continue;
            touch.Dragged = null;
            area.OnDragEnd(touch);
        }
    }

    private static bool IsTouched(TouchArea area, Camera camera, Vector2 place)
    {
        if (!area.Covers(area.Owner.ToLocal(place)) || !camera.Shows(area.Owner))
            return false;
        for (var at = area.Owner; at is not null; at = at.Parent)
        {
            for (var i = 0; i < at.Components.Count; i++)
            {
                if (at.Components[i] is UiGroup { IsEnabled: true } group
                    && (!group.IsTouchable || group.ClipArea?.Contains(at.ToLocal(place)) == false))
                    return false;
            }
        }
        return true;
    }

    private void Press(Finger finger)
    {
        var area = At(finger.Position, out var camera);
        Pressed?.Invoke(area);
        var target = TargetOf(area);
        IsHasty = IsTooSoon(finger.Position, target);
        if (!IsHasty)
            last = (stage.Time.UnscaledNow, finger.Position, target);
        if (area is null)
            return;
        var touch = new Touch(camera!) { Finger = finger.Id, Area = area, StartPosition = finger.Position };
        touch.Reach(finger.Position);
        touches.Add(touch);
        // Whoever glides is stopped by the finger, and that is all it does.
        var isCaught = false;
        for (var at = area; at is not null; at = Above(at))
            isCaught |= at.OnHold();
        touch.Pressed = isCaught || IsHasty ? null : target;
        touch.Pressed?.OnDown(touch);
    }

    private void Move(Finger finger)
    {
        if (Find(finger) is not { } touch)
            return;
        var before = touch.Position;
        touch.Reach(finger.Position);
        touch.Delta = finger.Position - before;
        if (!touch.HasMoved)
        {
            var way = touch.Position - touch.StartPosition;
            var slack = DragShare * stage.Screen.Size.X;
            if (way.Length() < slack)
                return;
            touch.HasMoved = true;
            // Whatever it drags away, the next press is no second click.
            last.Time = double.NegativeInfinity;
            touch.Dragged = FirstFrom(touch.Area, static (at, way) => at.WantsDrag(way), way);
            if (touch.Dragged is null)
                return;
            if (touch.Pressed is { } pressed && pressed != touch.Dragged)
            {
                touch.Pressed = null;
                pressed.OnUp(touch);
            }
            // The drag begins where the finger left the slack, so that a quick one loses nothing.
            touch.Delta = default;
            touch.Reach(touch.StartPosition + way * (slack / way.Length()));
            touch.Dragged.OnDragStart(touch);
            touch.Delta = finger.Position - touch.Position;
            touch.Reach(finger.Position);
        }
        touch.Dragged?.OnDrag(touch);
    }

    private void Release(Finger finger)
    {
        if (Find(finger) is not { } touch)
            return;
        touches.Remove(touch);
        touch.Delta = default;
        var wasDragged = touch.Dragged is not null;
        touch.Dragged?.OnDragEnd(touch);
        if (touch.Pressed is not { } pressed)
            return;
        pressed.OnUp(touch);
        // A finger that is taken away with the focus clicks nothing.
        if (!wasDragged && stage.HasFocus && pressed.IsRunning && At(touch.Position) is { } area
            && TargetOf(area) == pressed)
            pressed.OnClick(touch);
    }

    private void Wheel(Vector2 point, float steps)
    {
        for (var at = At(point); at is not null && !at.OnWheel(steps); at = Above(at))
        {
        }
    }

    /// <summary>Presses the foremost way out. Whatever keeps fingers from it keeps the key from it, too.</summary>
    private void Escape()
    {
        Button? way = null;
        foreach (var area in areas)
        {
            if (area is Button { IsWayOut: true } button && (way is null || stage.Screen.IsInFront(button.Owner, way.Owner)) && IsWithinReach(button))
                way = button;
        }
        if (way is null)
            return;
        Pressed?.Invoke(way);
        var (camera, point) = MiddleOf(way);
        var touch = new Touch(camera) { Area = way, StartPosition = point };
        touch.Reach(point);
        way.OnDown(touch);
        way.OnUp(touch);
        if (way.Leave is { } leave)
            leave();
        else
            way.OnClick(touch);
    }

    private bool IsWithinReach(Button button) =>
        button.IsInteractable && stage.Time.UnscaledNow >= button.RestsUntil && TargetOf(At(MiddleOf(button).Point)) == button;

    private (Camera Camera, Vector2 Point) MiddleOf(TouchArea area)
    {
        var camera = stage.Screen.Cameras.Last(camera => camera.Target is null && camera.Shows(area.Owner));
        return (camera, camera.ToScreen(area.Rect.WorldCorners.Centre));
    }

    private bool IsTooSoon(Vector2 place, TouchArea? target)
    {
        var now = stage.Time.UnscaledNow;
        return now < target?.RestsUntil
            || (target != last.Target && target is not { ComesByTaps: true } && now < last.Time + DoubleClickSeconds && Vector2.Distance(place, last.Place) < DoubleClickShare * stage.Screen.Size.X);
    }

    private static TouchArea? TargetOf(TouchArea? area) => FirstFrom(area, static (at, _) => at.WantsPresses, default);

    private Touch? Find(Finger finger) => touches.Find(touch => touch.Finger == finger.Id);

    private static TouchArea? Above(TouchArea area)
    {
        for (var at = area.Owner; at.Parent is { } parent && at.Get<Raised>() is not { IsRunning: true }; at = parent)
        {
            if (parent.Get<TouchArea>() is { } found)
                return found;
        }
        return null;
    }

    private static TouchArea? FirstFrom(TouchArea? area, Func<TouchArea, Vector2, bool> fits, Vector2 way)
    {
        while (area is not null && !(area.IsRunning && fits(area, way)))
            area = Above(area);
        return area;
    }
}
