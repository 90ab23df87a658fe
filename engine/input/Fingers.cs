using System.Collections.Concurrent;
using System.Numerics;

namespace Sizzlecrest.Engine.Input;

/// <summary>
/// The fingers on the screen and what they do. The window (or a test) says what happens; it is told to the game
/// at the beginning of the next frame, in order, so that no quick tap is lost.
/// </summary>
public sealed class Fingers
{
    private readonly record struct Happening(Act Act, int Finger, Vector2 Point, float Steps = 0);

    private enum Act { Press, Move, Release, Wheel }

    private readonly ConcurrentQueue<Happening> happenings = [];
    private readonly List<Finger> fingers = [];
    private readonly Stage stage;

    internal Fingers(Stage stage) => this.stage = stage;

    /// <summary>A finger came down.</summary>
    public event Action<Finger>? Pressed;

    /// <summary>A finger that is down has moved.</summary>
    public event Action<Finger>? Moved;

    /// <summary>A finger left the screen, or the window lost the focus.</summary>
    public event Action<Finger>? Released;

    /// <summary>Once for each finger that stays down longer than a tap takes.</summary>
    public event Action<Finger>? HoldStarted;

    /// <summary>Each frame for each held finger.</summary>
    public event Action<Finger>? Held;

    /// <summary>A held finger left the screen.</summary>
    public event Action<Finger>? HoldEnded;

    /// <summary>A finger left the screen after a quick, long way.</summary>
    public event Action<Finger>? Swiped;

    /// <summary>The mouse wheel turned over a point; up is positive.</summary>
    public event Action<Vector2, float>? Wheeled;

    /// <summary>The fingers on the screen, the first one first.</summary>
    public IReadOnlyList<Finger> Down => fingers;

    /// <summary>Whether further fingers count while one is down.</summary>
    public bool AllowsSeveral { get; set; } = true;

    /// <summary>Says whether something of the interface catches a point of the screen. The interface sets it.</summary>
    public Func<Vector2, bool>? InterfaceTest { get; set; }

    /// <summary>Seconds after which a finger counts as held.</summary>
    public float HoldDelay { get; set; } = .25f;

    /// <summary>The longest time and the shortest way (as a share of the screen's width) of a swipe.</summary>
    public float SwipeSeconds { get; set; } = .5f;

    public float SwipeWay { get; set; } = .08f;

    // ---- From the window; may be called from any thread

    /// <summary>Says that a finger came down.</summary>
    public void Press(Vector2 point, int finger = 0) => happenings.Enqueue(new(Act.Press, finger, point));

    /// <summary>Says where a finger is; one that isn't down is ignored.</summary>
    public void Move(Vector2 point, int finger = 0) => happenings.Enqueue(new(Act.Move, finger, point));

    /// <summary>Says that a finger was lifted.</summary>
    public void Release(int finger = 0) => happenings.Enqueue(new(Act.Release, finger, default));

    /// <summary>Says that the wheel was turned.</summary>
    public void Wheel(Vector2 point, float steps) => happenings.Enqueue(new(Act.Wheel, 0, point, steps));

    // ---- Frames

    internal void RunFrame(float seconds)
    {
        for (var left = happenings.Count; left > 0 && happenings.TryDequeue(out var happening); left--)
            Take(happening);

        for (var i = 0; i < fingers.Count; i++)
        {
            var finger = fingers[i];
            finger.Age += seconds;
            finger.IsOverInterface = IsOverInterface(finger.Position);
            if (!finger.IsHeld && finger.Age >= HoldDelay)
            {
                finger.IsHeld = true;
                Tell(HoldStarted, finger);
            }
            if (finger.IsHeld && finger.IsDown)
                Tell(Held, finger);
        }
    }

    internal void ReleaseAll()
    {
        happenings.Clear();
        while (fingers.Count > 0)
            Lift(fingers[^1], mayBeSwipe: false);
    }

    private void Take(Happening happening)
    {
        var finger = fingers.Find(finger => finger.Id == happening.Finger);
        switch (happening.Act)
        {
            case Act.Press when finger is null && (AllowsSeveral || fingers.Count == 0):
                finger = new(happening.Finger, happening.Point);
                finger.IsOverInterface = finger.StartedOverInterface = IsOverInterface(happening.Point);
                fingers.Add(finger);
                Tell(Pressed, finger);
                break;
            case Act.Move when finger is not null && finger.Position != happening.Point:
                finger.Position = happening.Point;
                finger.IsOverInterface = IsOverInterface(happening.Point);
                Tell(Moved, finger);
                break;
            case Act.Release when finger is not null:
                Lift(finger, mayBeSwipe: true);
                break;
            case Act.Wheel:
                Wheeled?.Invoke(happening.Point, happening.Steps);
                break;
        }
    }

    private void Lift(Finger finger, bool mayBeSwipe)
    {
        fingers.Remove(finger);
        finger.IsDown = false;
        if (mayBeSwipe && finger.Age <= SwipeSeconds && finger.Way.Length() >= SwipeWay * stage.Screen.Size.X)
            Tell(Swiped, finger);
        if (finger.IsHeld)
            Tell(HoldEnded, finger);
        Tell(Released, finger);
    }

    private bool IsOverInterface(Vector2 point) => InterfaceTest?.Invoke(point) ?? false;

    private void Tell(Action<Finger>? listeners, Finger finger)
    {
        if (listeners is not null)
            stage.Guard((listeners, finger), static told => told.listeners(told.finger));
    }
}
