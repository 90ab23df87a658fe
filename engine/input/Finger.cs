using System.Numerics;

namespace Sizzlecrest.Engine.Input;

/// <summary>A finger on the screen; the mouse is one while its main button is down. Points are pixels of the play area, y upwards.</summary>
public sealed class Finger
{
    internal Finger(int id, Vector2 point) => (Id, Position, StartPosition) = (id, point, point);

    public int Id { get; }

    public Vector2 Position { get; internal set; }

    public Vector2 StartPosition { get; }

    /// <summary>The way from the start to here.</summary>
    public Vector2 Way => Position - StartPosition;

    /// <summary>Whether something of the interface lies under it now.</summary>
    public bool IsOverInterface { get; internal set; }

    public bool StartedOverInterface { get; internal set; }

    /// <summary>Seconds since it came down.</summary>
    public float Age { get; internal set; }

    /// <summary>Down for longer than a tap takes.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>False once it has left the screen.</summary>
    public bool IsDown { get; internal set; } = true;
}
